import { Linking } from 'react-native';

export const WHATSAPP: string = 'whatsapp://send';

/** Rejects when the system has nothing to open the address with. */
export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

import { Share } from 'react-native';

import type { SharedText } from './share.types';

/** Lets the person send a text with another app. */
export async function share({ title, message }: SharedText): Promise<void> {
  await Share.share({ title, message }, { dialogTitle: title });
}

import { Share } from 'react-native';

import type { SharedText } from './share.types';

/** Lets the person send a text with another app. Resolves with false if he changed his mind. */
export async function share({ title, message }: SharedText): Promise<boolean> {
  const { action } = await Share.share({ title, message }, { dialogTitle: title });
  return action !== Share.dismissedAction;
}

import { showDialog } from '../dialogs/browserDialog';
import { copyText } from './clipboard';
import type { SharedText } from './share.types';

function offerCopy({ title, message }: SharedText) {
  showDialog({
    title,
    message,
    buttons: [
      { text: 'Close', style: 'cancel' },
      { text: 'Copy', onPress: () => void copyText(message) },
    ],
    cancelable: true,
    onClose: () => undefined,
  });
}

/**
 * Lets the person send a text with another app, or copy it where the browser can't hand it on.
 * Resolves with false if he changed his mind.
 */
export async function share({ title, message }: SharedText): Promise<boolean> {
  if (!('share' in navigator)) {
    offerCopy({ title, message });
    return true;
  }
  try {
    await navigator.share({ title, text: message });
    return true;
  } catch (error) {
    // That is how a browser tells that nothing was chosen.
    if ((error as Error).name !== 'AbortError') throw error;
    return false;
  }
}

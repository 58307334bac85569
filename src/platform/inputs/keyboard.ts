import { Keyboard } from 'react-native';

/** Tells when the on-screen keyboard comes and goes, until the result is called. */
export function watchKeyboard(listener: (shown: boolean) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', () => listener(true)),
    Keyboard.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

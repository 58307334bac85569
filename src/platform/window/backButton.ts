import { BackHandler } from 'react-native';

/** The latest handler is asked first; one that returns true ends the press. */
export function watchBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

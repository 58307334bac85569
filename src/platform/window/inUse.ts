import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

const isInUse = () => !['inactive', 'background'].includes(AppState.currentState);

/** Acts each time that the person comes back to the app. Gives the way to stop it. */
export function onReturn(act: () => void): () => void {
  let wasInUse = isInUse();
  return subscribe(() => {
    const isBack = isInUse() && !wasInUse;
    wasInUse = isInUse();
    if (isBack) act();
  });
}

/** Whether the person has the app before him. */
export const useInUse = (): boolean => useSyncExternalStore(subscribe, isInUse);

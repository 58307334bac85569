import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

const isInUse = () => !['inactive', 'background'].includes(AppState.currentState);

/** Whether the person has the app before him. */
export const useInUse = (): boolean => useSyncExternalStore(subscribe, isInUse);

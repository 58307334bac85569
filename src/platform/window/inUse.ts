import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Whether the person has the app before him. */
export const isInUse = () => !['inactive', 'background'].includes(AppState.currentState);

/** The day on which the person has the app before him; nothing while he hasn't. */
const visit = () => isInUse() && new Date().toDateString();

const LOOK_EVERY = 60_000;

/**
 * Acts each time that the person comes back to the app, and when a new day begins before his eyes. Gives
 * the way to stop it.
 */
export function onReturn(act: () => void): () => void {
  let last = visit();
  const look = () => {
    const before = last;
    last = visit();
    if (last && last !== before) act();
  };
  const stop = subscribe(look);
  const timer = setInterval(look, LOOK_EVERY);
  return () => {
    stop();
    clearInterval(timer);
  };
}

export const useInUse = (): boolean => useSyncExternalStore(subscribe, isInUse);

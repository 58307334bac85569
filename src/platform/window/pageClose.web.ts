import { hold, isHeld } from './held';

/** Tells that the page is being closed or left, until the result is called. */
export function watchPageClose(listener: () => void): () => void {
  window.addEventListener('pagehide', listener);
  return () => window.removeEventListener('pagehide', listener);
}

function ask(event: BeforeUnloadEvent) {
  if (isHeld()) event.preventDefault();
}

/** The browser asks before it closes the page or loads it anew, until the result is called. */
export function askBeforeClose(): () => void {
  const release = hold();
  window.addEventListener('beforeunload', ask);
  return () => {
    release();
    if (!isHeld()) window.removeEventListener('beforeunload', ask);
  };
}

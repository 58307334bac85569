import { hold, isHeld } from './held';

/** Tells that the page is being closed or left, until the result is called. */
export function watchPageClose(listener: () => void): () => void {
  window.addEventListener('pagehide', listener);
  return () => window.removeEventListener('pagehide', listener);
}

/** A link to another app, such as one that pays by UPI, leaves the page as it is. */
let isToOtherApp = false;

function noteTarget({ destination }: NavigateEvent) {
  isToOtherApp = !destination.url.startsWith('http');
}

function ask(event: BeforeUnloadEvent) {
  if (isHeld() && !isToOtherApp) event.preventDefault();
  isToOtherApp = false;
}

/** The browser asks before it closes the page or loads it anew, until the result is called. */
export function askBeforeClose(): () => void {
  const release = hold();
  window.addEventListener('beforeunload', ask);
  // Older browsers don't tell where they go, and ask each time.
  window.navigation?.addEventListener('navigate', noteTarget);
  return () => {
    release();
    if (isHeld()) return;
    window.removeEventListener('beforeunload', ask);
    window.navigation?.removeEventListener('navigate', noteTarget);
  };
}

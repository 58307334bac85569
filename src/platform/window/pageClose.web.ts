/** Tells that the page is being closed or left, until the result is called. */
export function watchPageClose(listener: () => void): () => void {
  window.addEventListener('pagehide', listener);
  return () => window.removeEventListener('pagehide', listener);
}

/** The browser asks before it closes the page or loads it anew, until the result is called. */
export function askBeforeClose(): () => void {
  const ask = (event: BeforeUnloadEvent) => event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** Tells that the page is being closed or left, until the result is called. */
export function watchPageClose(listener: () => void): () => void {
  window.addEventListener('pagehide', listener);
  return () => window.removeEventListener('pagehide', listener);
}

export async function isConnected(): Promise<boolean> {
  return navigator.onLine;
}

/** Tells the present state soon after the call, then every change, until the result is called. */
export function watchConnection(listener: (connected: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  const first = setTimeout(tell);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    clearTimeout(first);
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}

/** Plays a sound over and over until the result is called. A browser knows sounds by their addresses. */
export function loopSound(sound: number): () => void {
  const player = new Audio(String(sound));
  player.loop = true;
  // Browsers stay silent until the page has been touched.
  player.play().catch(() => undefined);
  return () => player.pause();
}

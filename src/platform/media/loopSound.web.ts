import { Asset } from 'expo-asset';

/** Plays a sound over and over until the result is called. */
export function loopSound(sound: number): () => void {
  const player = new Audio(Asset.fromModule(sound).uri);
  player.loop = true;
  // Browsers stay silent until the page has been touched.
  player.play().catch(() => undefined);
  return () => player.pause();
}

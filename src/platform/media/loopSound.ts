import { createAudioPlayer } from 'expo-audio';

/** Plays a sound over and over until the result is called. */
export function loopSound(sound: number): () => void {
  const player = createAudioPlayer(sound);
  player.loop = true;
  player.play();
  return () => player.remove();
}

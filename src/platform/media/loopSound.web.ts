import { startSound } from './browserSound';

/** Plays a sound over and over until the result is called. A browser knows sounds by their addresses. */
export const loopSound = (sound: number): (() => void) =>
  startSound({ src: String(sound), loop: true });

import { once } from 'es-toolkit/function/once';

/** Enough for a ring, a notice and some voices at the same time. */
const players = Array.from({ length: 4 }, () => new Audio());

/**
 * Safari lets a sound start by itself only in an element that was loaded during a press, so each press
 * loads them, until the result is called.
 */
export function unlockSounds(): () => void {
  const load = () => players.forEach((player) => player.load());
  window.addEventListener('click', load, true);
  return () => window.removeEventListener('click', load, true);
}

type Sound = Partial<Pick<HTMLAudioElement, 'src' | 'srcObject' | 'loop'>>;

/**
 * Plays a sound until it ends or the result is called. Browsers refuse it until somebody has pressed
 * something on the page; a voice, or a sound that repeats, then starts with that press.
 */
export function startSound(sound: Sound): () => void {
  const player = players.pop() ?? new Audio();
  const lasts = Boolean(sound.loop || sound.srcObject);
  const start = () => void player.play().catch(() => lasts || stop());
  const stop = once(() => {
    window.removeEventListener('click', start, true);
    player.onended = null;
    player.removeAttribute('src');
    player.srcObject = null; // Ends what still plays or loads.
    players.push(player);
  });
  Object.assign(player, { loop: false, onended: stop }, sound);
  if (lasts) window.addEventListener('click', start, true);
  start();
  return stop;
}

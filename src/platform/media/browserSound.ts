import { once } from 'es-toolkit/function/once';

/** Enough for a ring, a notice and some voices at the same time. */
const players = Array.from({ length: 4 }, () => new Audio());

/** So many videos can come into view before the next press. */
const SPARE_VIDEOS = 8;

const spareVideos: HTMLVideoElement[] = [];

/** Spare ones that a press has loaded since they were last in use. */
const loaded = new WeakSet<HTMLMediaElement>();

function take<Player extends HTMLMediaElement>(spares: Player[]): Player | undefined {
  const player = spares.pop();
  if (player) loaded.delete(player);
  return player;
}

/** Those on a page that were made after the last press. */
const lockedVideos = new Set<HTMLVideoElement>();

/**
 * Safari lets a sound start by itself only in an element that was loaded or played during a press, so
 * each press does that to all, until the result is called.
 */
export function unlockSounds(): () => void {
  const unlock = () => {
    while (spareVideos.length < SPARE_VIDEOS) spareVideos.push(document.createElement('video'));
    for (const player of [...players, ...spareVideos]) {
      if (!loaded.has(player)) player.load();
      loaded.add(player);
    }
    for (const video of lockedVideos) {
      const { paused } = video;
      void video.play().catch(() => undefined);
      if (paused) video.pause();
    }
    lockedVideos.clear();
  };
  window.addEventListener('click', unlock, true);
  return () => window.removeEventListener('click', unlock, true);
}

/** An element to show a video in, which goes back by `leaveVideo`: it stays unlocked for the next one. */
export function takeVideo(): HTMLVideoElement {
  const spare = take(spareVideos);
  if (spare) return spare;
  const video = document.createElement('video');
  lockedVideos.add(video);
  return video;
}

export function leaveVideo(video: HTMLVideoElement): void {
  video.remove();
  if (!lockedVideos.delete(video)) spareVideos.push(video);
}

type Sound = Partial<Pick<HTMLAudioElement, 'src' | 'srcObject' | 'loop'>>;

/**
 * Plays a sound until it ends or the result is called. Browsers refuse it until somebody has pressed
 * something on the page; a voice, or a sound that repeats, then starts with that press.
 */
export function startSound(sound: Sound): () => void {
  const player = take(players) ?? new Audio();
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

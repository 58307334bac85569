import { leaveVideo, startSound, takeVideo, unlockSounds } from './browserSound';

test('a voice that the browser refuses starts with the next press; a notice stays silent', async () => {
  const play = jest.fn(() => Promise.reject(new DOMException('', 'NotAllowedError')));
  Object.assign(HTMLMediaElement.prototype, { play, load: jest.fn() });
  const endVoice = startSound({ srcObject: {} as MediaStream });
  startSound({ src: 'notice.wav' });
  expect(play).toHaveBeenCalledTimes(2);
  // Lets the refusal reach the notice's catch, which stops it and takes no further press.
  await Promise.resolve();
  document.body.click();
  expect(play).toHaveBeenCalledTimes(3);
  endVoice();
  document.body.click();
  expect(play).toHaveBeenCalledTimes(3);
});

test('a press unlocks the videos in view, and those that come into view later', () => {
  const unlocked = new Set<unknown>();
  function note(this: HTMLMediaElement) {
    unlocked.add(this);
    return Promise.resolve();
  }
  Object.assign(HTMLMediaElement.prototype, { play: note, load: note, pause: jest.fn() });
  const stop = unlockSounds();
  const first = takeVideo();
  document.body.click();
  stop();
  // Comes from the spares that the press loaded, so it needs no press of its own.
  const later = takeVideo();
  expect([first, later].map((video) => unlocked.has(video))).toEqual([true, true]);
  leaveVideo(first);
  expect(takeVideo()).toBe(first);
});

test('a press loads only those spare players that were used since the last one', () => {
  const load = jest.fn();
  const play = () => Promise.resolve();
  Object.assign(HTMLMediaElement.prototype, { play, load, pause: jest.fn() });
  const stop = unlockSounds();
  document.body.click();
  load.mockClear();
  const video = takeVideo();
  startSound({ src: 'notice.wav' })();
  leaveVideo(video);
  document.body.click();
  // One video and one sound player were taken and given back; the other spares still count as
  // loaded.
  expect(load).toHaveBeenCalledTimes(2);
  document.body.click();
  expect(load).toHaveBeenCalledTimes(2);
  stop();
});

import { startSound } from './browserSound';

test('a voice that the browser refuses starts with the next press; a notice stays silent', async () => {
  const play = jest.fn(() => Promise.reject(new DOMException('', 'NotAllowedError')));
  Object.assign(HTMLMediaElement.prototype, { play, load: jest.fn() });
  const endVoice = startSound({ srcObject: {} as MediaStream });
  startSound({ src: 'notice.wav' });
  expect(play).toHaveBeenCalledTimes(2);
  await Promise.resolve();
  document.body.click();
  expect(play).toHaveBeenCalledTimes(3);
  endVoice();
  document.body.click();
  expect(play).toHaveBeenCalledTimes(3);
});

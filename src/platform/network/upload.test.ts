/*
 * Checks uploadWithProgress against a fake XMLHttpRequest: what it resolves with, how progress
 * restarts its time limit, and that it rejects without a reply. Sending reports one progress event
 * and then calls the static "end", which each test sets to decide how the request goes on.
 */
import { uploadWithProgress } from './upload';

class FakeRequest {
  static end: (request: FakeRequest) => void;
  upload: { onprogress?: (event: object) => void } = {};
  status = 0;
  responseText = '';
  onload?: () => void;
  onerror?: () => void;
  open() {}
  abort() {}
  send() {
    // The length is unknown here, so the total of 0 must not be passed on: the listener gets {
    // loaded: 5 } alone.
    this.upload.onprogress?.({ loaded: 5, total: 0, lengthComputable: false });
    FakeRequest.end(this);
  }
}

const reply = (status: number, responseText: string) => (request: FakeRequest) => {
  Object.assign(request, { status, responseText });
  request.onload?.();
};

const upload = (onProgress = jest.fn()) =>
  uploadWithProgress({ url: 'https://tovi.example', form: new FormData(), onProgress });

beforeAll(() => Object.assign(globalThis, { XMLHttpRequest: FakeRequest }));

// A reply of 502 resolves as well, and text that is no JSON comes back as it is.
it.each([
  [200, '{"file_url":"a"}', { file_url: 'a' }],
  [502, '<html>', '<html>'],
])('resolves with the status and data of a reply of %i', async (status, text, data) => {
  FakeRequest.end = reply(status, text);
  const onProgress = jest.fn();
  expect(await upload(onProgress)).toEqual({ status, data });
  expect(onProgress).toHaveBeenCalledWith({ loaded: 5 });
});

it('waits while something moves, and longer for a server that has everything', async () => {
  jest.useFakeTimers();
  let running!: FakeRequest;
  // Keeps the request without ending it, so that the test can move its progress by hand.
  FakeRequest.end = (request) => (running = request);
  const ended = jest.fn();
  const start = (answerMs?: number) =>
    void uploadWithProgress({ url: 'https://tovi.example', form: new FormData(), answerMs }).catch(
      ended,
    );
  const progress = (loaded: number) =>
    running.upload.onprogress?.({ loaded, total: 10, lengthComputable: true });

  start(60_000);
  // The 87 seconds in all exceed the usual limit of 30, but no single gap does, and each progress
  // starts the time anew. At 10 of 10 the server has everything, so the limit becomes the 60
  // seconds passed in: 59 are fine, one more ends it.
  for (const loaded of [2, 4, 10]) {
    await jest.advanceTimersByTimeAsync(29_000);
    progress(loaded);
  }
  await jest.advanceTimersByTimeAsync(59_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledTimes(1);

  // An upload stuck at 4 of 10 gets the usual 30 seconds, counted from its last progress.
  start();
  progress(4);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(ended).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

it('rejects when no reply comes', async () => {
  FakeRequest.end = (request) => request.onerror?.();
  await expect(upload()).rejects.toThrow('Network request failed');
});

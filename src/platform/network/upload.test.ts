import { uploadWithProgress } from './upload';

class FakeRequest {
  static end: (request: FakeRequest) => void;
  upload: { onprogress?: (event: object) => void } = {};
  status = 0;
  responseText = '';
  onload?: () => void;
  onerror?: () => void;
  open() {}
  send() {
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

it.each([
  [200, '{"file_url":"a"}', { file_url: 'a' }],
  [502, '<html>', '<html>'],
])('resolves with the status and data of a reply of %i', async (status, text, data) => {
  FakeRequest.end = reply(status, text);
  const onProgress = jest.fn();
  expect(await upload(onProgress)).toEqual({ status, data });
  expect(onProgress).toHaveBeenCalledWith({ loaded: 5 });
});

it('rejects when no reply comes', async () => {
  FakeRequest.end = (request) => request.onerror?.();
  await expect(upload()).rejects.toThrow('Network request failed');
});

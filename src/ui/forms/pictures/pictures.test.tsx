/*
 * Drives PictureUpload through its render function, with the picker, the network check and the
 * upload replaced by mocks. The test plays the parent form: hold stores each changed value and
 * renders again, while picture takes the newest state that the component hands out. Uploads stay
 * open until a test settles them by index, which lets it check the state in between and finish
 * them in any order.
 */
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import type { FileField, UploadedFile } from '@/model/records/files';
import { pickPicture, type PickedFile } from '@/platform/media/pictures';
import { uploadFile } from '@/services/api/uploads';
import { createToviStore } from '@/state/store';

import { PictureUpload, type PictureState } from './PictureUpload';

// PICK_CANCELLED has to be part of the mock, since picked compares error messages with it.
jest.mock('@/platform/media/pictures', () => ({
  pickPicture: jest.fn(),
  PICK_CANCELLED: 'cancelled',
}));
// Reports a connection, so that no test depends on the network of the machine.
jest.mock('@/platform/network/network', () => ({ isConnected: async () => true }));
jest.mock('@/services/api/uploads', () => ({ uploadFile: jest.fn() }));

const OLD = 'https://tovi.example/old.jpg';
const failed = jest.fn();

const store = createToviStore();
let screen: ReactTestRenderer;
/**
 * Replaced at each render, so read it afresh after every act instead of keeping a copy.
 */
let picture: PictureState;
let value: FileField;

/**
 * Read when field() builds the element, so the change in the last test reaches the component with
 * the render that hold starts.
 */
let isSentLater = false;

const field = () => (
  <Provider store={store}>
    <PictureUpload
      value={value}
      onChange={hold}
      original={OLD}
      isSentLater={isSentLater}
      onFailure={failed}
    >
      {(state) => {
        picture = state;
        return null;
      }}
    </PictureUpload>
  </Provider>
);

/**
 * PictureUpload is controlled: without this second render it would go on seeing the old value.
 */
function hold(chosen: FileField) {
  value = chosen;
  screen.update(field());
}

/** Uploads that end when the test says so. */
const uploads: { done: (stored: UploadedFile) => void; fail: (error: Error) => void }[] = [];

/**
 * The mocked answer serves one call only. The async act lets the promises of the picker settle
 * before the test looks at the state.
 */
const pick = (path: string) => {
  jest.mocked(pickPicture).mockResolvedValueOnce({ path } as PickedFile);
  return act(async () => picture.choose());
};

beforeEach(async () => {
  // Emptied in place so that uploads[0] is the first upload of the current test.
  uploads.length = 0;
  jest
    .mocked(uploadFile)
    .mockImplementation(() => new Promise((done, fail) => void uploads.push({ done, fail })));
  // Must come before create, because field() reads it for the first render.
  value = OLD;
  await act(async () => {
    screen = create(field());
  });
});
afterEach(() => act(() => screen.unmount()));

it('shows a picked picture at once, and sends it again after a failure', async () => {
  await pick('file:///new.jpg');
  expect(picture).toMatchObject({ uri: 'file:///new.jpg', isSending: true, isWaiting: false });
  await act(async () => uploads[0]!.fail(new Error('Too large')));
  expect(picture).toMatchObject({ isSending: false, isWaiting: true });
  expect(failed).toHaveBeenCalledWith('Too large', 'store');

  await act(async () => picture.send());
  await act(async () => uploads[1]!.done({ file_url: 'https://tovi.example/new.jpg' }));
  // The local file stays on display after the upload, although the value now holds the stored
  // address.
  expect(picture).toMatchObject({ uri: 'file:///new.jpg', isSending: false, isWaiting: false });
  expect(value).toMatchObject({ file_url: 'https://tovi.example/new.jpg' });
});

it('keeps the picture that was chosen last, or the one before when that is removed', async () => {
  // Nothing to remove yet: the value is still the original.
  expect(picture.remove).toBeUndefined();
  await pick('file:///one.jpg');
  await pick('file:///two.jpg');
  // The first upload ends after a second picture was chosen, and its late answer must not replace
  // that one.
  await act(async () => uploads[0]!.done({ file_url: 'https://tovi.example/one.jpg' }));
  expect(picture).toMatchObject({ uri: 'file:///two.jpg', isSending: true });
  await act(async () => picture.remove?.());
  // An upload that ends after the removal must not bring its picture back.
  await act(async () => uploads[1]!.done({ file_url: 'https://tovi.example/two.jpg' }));
  expect(value).toBe(OLD);
});

it('keeps a picture on the device that its form will send', async () => {
  isSentLater = true;
  await pick('file:///new.jpg');
  expect(picture).toMatchObject({ uri: 'file:///new.jpg', isSending: false, isWaiting: false });
  expect(uploads).toHaveLength(0);
});

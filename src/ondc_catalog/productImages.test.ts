/*
 * Checks that pictures keep their own addresses while uploads finish late, fail or outlive the
 * product. The network and the upload call are replaced, and each upload waits in a table until a
 * test ends it by the path of its picture. One store serves all tests, so the catalogue state is
 * reset before each.
 */
import { AppConstants } from '@/model/constants';
import type { UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { uploadFile } from '@/services/api/uploads';
import { ondcCatalogSlice, resetOndcCatalogState } from '@/state/slices';
import { createToviStore } from '@/state/store';
import { addressOf } from '@/state/uploads';

import { sendAgain, uploadImages, uploadIssue } from './productImages';

jest.mock('@/platform/network/network', () => ({ isConnected: async () => true }));
jest.mock('@/services/api/uploads', () => ({ uploadFile: jest.fn() }));

const store = createToviStore();
const held = () => ondcCatalogSlice.read(store.getState());
const images = () => held()[AppConstants.ONDC_CATALOG_PRODUCT_IMAGES];
const isLoading = () => held()[AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_LOADING];
const pick = (path: string) => ({ path }) as PickedFile;

/** Uploads that end when the test says so, by the path of their picture. */
const uploads: Record<string, { done: (file: UploadedFile) => void; fail: () => void }> = {};

/**
 * setImmediate fires after the promise callbacks already queued, so the thunks have moved on
 * before the next check.
 */
const settle = () => new Promise(setImmediate);
const finish = (path: string) => {
  uploads[path]?.done({ file_url: `https://tovi.example/${path}` });
  return settle();
};

beforeEach(() => {
  store.dispatch(resetOndcCatalogState());
  jest.mocked(uploadFile).mockImplementation(
    ({ path }) =>
      new Promise((done, fail) => {
        // Sending the same path again overwrites the entry, so finish ends the latest attempt.
        uploads[path] = { done, fail: () => fail(new Error('Too large')) };
      }),
  );
});

it('an address stays with its picture, whatever the order of replies and deletions', async () => {
  store.dispatch(uploadImages(['one', 'two', 'three'].map(pick)));
  await settle();
  await finish('three');
  expect(images().map(addressOf)).toEqual(['', '', 'https://tovi.example/three']);
  // The pictures kept are the same objects the state already holds, so they are not uploaded a
  // second time.
  store.dispatch(uploadImages(images().filter((_, index) => index !== 1)));
  await finish('one');
  expect(isLoading()).toBe(false);
  // The second picture was deleted meanwhile, so its reply finds nothing to replace and the list
  // stays at two.
  await finish('two');
  expect(images().map(addressOf)).toEqual([
    'https://tovi.example/one',
    'https://tovi.example/three',
  ]);
});

it('a picture that failed to arrive can be sent again', async () => {
  store.dispatch(uploadImages([pick('one')]));
  await settle();
  uploads.one?.fail();
  await settle();
  expect([uploadIssue(images()[0]!), isLoading()]).toEqual(['Upload image issue', false]);
  // A copy without the message takes the place of the failed picture. Being new to the list, it is
  // uploaded again.
  store.dispatch(sendAgain(images()[0]!));
  await settle();
  expect(isLoading()).toBe(true);
  await finish('one');
  expect(images().map(addressOf)).toEqual(['https://tovi.example/one']);
});

it('a late picture stays out of the next product', async () => {
  store.dispatch(uploadImages([pick('one')]));
  await settle();
  // Empties the list while the upload is still under way, so the reply must not bring the picture
  // back.
  store.dispatch(resetOndcCatalogState());
  await finish('one');
  expect(images()).toEqual([]);
});

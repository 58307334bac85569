/*
 * Checks the rules of the upload form as plain functions, with no screen and no store. One group
 * of cases moves a valid file just across each limit, the next looks at which fields are reported
 * as missing, and the last compares the whole record that would be sent.
 */
import type { PickedFile } from '@/platform/media/pictures';

import { findUploadErrors, findVideoProblem, recordOf, uploadForm } from './uploadForm';

const MB = 1024 * 1024;
/**
 * Lies exactly on both limits, 200 MB and 120,000 ms, so a row of the table needs to change only
 * what it is about.
 */
const video: PickedFile = {
  path: 'file:///clip.mp4',
  mime: 'video/mp4',
  size: 200 * MB,
  duration: 120_000,
  width: 720,
  height: 1280,
};
const empty = uploadForm.read({});

// One millisecond or one byte too many is refused. An unknown duration passes, whereas a size of 0
// is refused with the same message as a file that is too large.
it.each<[Partial<PickedFile>, string | undefined]>([
  [{}, undefined],
  [{ mime: 'VIDEO/MP4', duration: undefined }, undefined],
  [{ mime: 'video/quicktime' }, 'Video should be in mp4 format.'],
  [
    { duration: 120_001 },
    'Video duration should be lower or equal than 2 minutes, please try again.',
  ],
  [{ size: 200 * MB + 1 }, 'Video size should be lower or equal than 200MB, please try again.'],
  [{ size: 0 }, 'Video size should be lower or equal than 200MB, please try again.'],
])('takes a video of two minutes and 200 MB at most, but %j', (difference, problem) => {
  expect(findVideoProblem({ ...video, ...difference })).toBe(problem);
});

// The product title alone brings in the other product fields. The arrays are compared in order, so
// the order of the checks counts too.
it('asks for all of a product once a part of it is there', () => {
  expect(Object.keys(findUploadErrors(empty))).toEqual(['video', 'title', 'category']);
  const values = { ...empty, video, title: 'Lamps', category: 'Music', productTitle: 'Lamp' };
  expect(Object.keys(findUploadErrors(values))).toEqual([
    'productDescription',
    'buttonLink',
    'productImage',
  ]);
});

// The third argument of recordOf, the stored image, is what selects the product's button; without
// it a name such as Join Us goes through unchanged.
it('hands in a product with its own button', () => {
  const stored = { file_url: '/v.mp4', thumb_url: '/v.png', hls_url: '/v.m3u8' };
  const values = { ...empty, title: 'Lamps', category: 'Music', tags: ['#a', '#b'] };
  const common = {
    category: 'Entertainment',
    video_path: '/v.mp4',
    title: 'Lamps',
    subcategories: 'Music',
    thumb_url: '/v.png',
    gif_url: '/v.png',
    videoPathHls: '/v.m3u8',
    status: 'Waiting for review',
    productsTaggedUrl: '#a,#b',
  };
  expect(recordOf(values, stored)).toEqual(common);
  expect(recordOf({ ...values, buttonName: 'Join Us' }, stored)).toEqual({
    ...common,
    buttonName: 'Join Us',
  });
  const product = { productTitle: 'Lamp', productDescription: 'Clay', buttonLink: 'https://x' };
  expect(recordOf({ ...values, ...product }, stored, { file_url: '/lamp.jpg' })).toEqual({
    ...common,
    buttonImage: '/lamp.jpg',
    buttonTitle: 'Lamp',
    buttonDescription: 'Clay',
    buttonName: 'BUY',
    buttonLink: 'https://x',
  });
});

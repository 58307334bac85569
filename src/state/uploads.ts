import type { HeldFile, UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { isConnected } from '@/platform/network/network';
import { ApiService } from '@/services/api';
import { uploadFile, type UploadOptions } from '@/services/api/uploads';

import { signedIn } from './signedIn';
import type { AppThunk } from './store';

/** In bytes. */
export const LARGEST_VIDEO = 200 * 1024 * 1024;

/** Whether a file waits to be stored on the server. */
export const isUnsent = (file: HeldFile): file is PickedFile =>
  typeof file === 'object' && file !== null && 'path' in file && !file.file_url;

/** Where the server keeps a file; '' while it doesn't. */
export const addressOf = (file: HeldFile): string =>
  typeof file === 'object' ? (file?.file_url ?? '') : (file ?? '');

/** What shows a file: on the device or, if it was not picked there, on the server. */
export const uriOf = (file: HeldFile): string | undefined => {
  if (typeof file !== 'object' || !file) return file || undefined;
  return 'path' in file ? file.path : file.file_url;
};

const uploads = new WeakMap<PickedFile, Promise<UploadedFile>>();

/**
 * Stores a picked file on the server: once, however often it is asked for, and again after a failure,
 * which rejects. Offline, nothing is sent.
 */
export const storeFile =
  (
    file: PickedFile,
    options?: Omit<UploadOptions, 'token'>,
  ): AppThunk<Promise<UploadedFile | undefined>> =>
  async (_, getState) => {
    const running = uploads.get(file);
    if (running) return running;
    if (!(await isConnected())) return undefined;
    const upload =
      uploads.get(file) ??
      uploadFile(file, { ...options, token: signedIn(getState()).token ?? '' });
    uploads.set(file, upload);
    upload.catch(() => uploads.delete(file));
    return upload;
  };

/** Stores a video where it is made ready for streaming. */
export const storeVideo = (video: PickedFile, onPercent: (percent: string) => void) =>
  storeFile(video, { type: 'video', through: ApiService.UploadHLSVideoAPI, onPercent });

import { Platform } from 'react-native';

import type { UploadedFile } from '@/model/records/files';
import { formFile } from '@/platform/network/formFile';
import type { PickedFile } from '@/platform/media/pictures';
import { uploadWithProgress, type UploadProgress } from '@/platform/network/upload';

import { EnvironmentConfig } from '../config';
import { Utils } from '../utils';
import { Refusal } from './failures';

/** An endpoint function that uploads with progress, such as `ApiService.UploadHLSVideoAPI`. */
type UploadEndpoint = (
  form: FormData,
  token: string,
  onProgress: (progress: UploadProgress) => void,
) => Promise<{ data?: unknown }>;

export interface UploadOptions {
  type?: 'image' | 'video';
  token: string;
  through?: UploadEndpoint;
  /** Gets the share that was sent so far, as a percentage with two decimals. */
  onPercent?: (percent: string) => void;
}

/** The servers know videos by one name, but for those from iPhones. */
const fileName = ({ path, filename }: PickedFile, type: string) =>
  type === 'video' && Platform.OS !== 'ios'
    ? 'test.mp4'
    : (filename ?? `filename.${path.slice(path.lastIndexOf('.') + 1)}`);

const sendToProducts: UploadEndpoint = (form, token, onProgress) =>
  uploadWithProgress({
    url: `${EnvironmentConfig.base_url}/products/upload`,
    form,
    headers: { Authorization: token },
    onProgress,
  });

async function send(file: PickedFile, options: UploadOptions) {
  const { type = 'image', token, through = sendToProducts, onPercent } = options;
  const form = new FormData();
  form.append('file', await formFile(file.path, fileName(file, type), file.mime));
  form.append('type', type);
  const { data } = await through(form, token, ({ loaded, total }) => {
    if (total) onPercent?.(((loaded / total) * 100).toFixed(2));
  });
  return data as Partial<UploadedFile> | undefined;
}

/**
 * Stores a picked file on the server. An upload is done only when the reply names the stored file's
 * address; anything else rejects, with the server's message where there is one.
 */
export async function uploadFile(file: PickedFile, options: UploadOptions): Promise<UploadedFile> {
  const stored = await send(file, options).catch((error: unknown) => {
    Utils.log('Upload ===> error ', error);
    return undefined;
  });
  if (!stored?.file_url) throw new Refusal(stored?.message);
  return { ...stored, file_url: stored.file_url };
}

import { loadOrTell } from '../device/missingPart';
import { element } from '../dialogs/browserDialog';
import type { Area } from '../dialogs/cropDialog';
import {
  jpegName,
  PICK_CANCELLED,
  type Frame,
  type PickedFile,
  type PictureOptions,
  type PicturesOptions,
} from './pictures.types';
import { readPictures } from './readPictures';

export { PICK_CANCELLED, type PickedFile, type PictureOptions } from './pictures.types';

const JPEG = 'image/jpeg';
/** Some phones' browsers leave a larger canvas blank. */
const LONGEST_SIDE = 4096;

function chooseFiles(fields: Partial<HTMLInputElement>): Promise<File[]> {
  return new Promise((resolve, reject) => {
    const input = element('input', { type: 'file', hidden: true, ...fields });
    input.onchange = () => {
      input.remove();
      resolve(Array.from(input.files ?? []));
    };
    input.oncancel = () => {
      input.remove();
      reject(new Error(PICK_CANCELLED));
    };
    document.body.append(input);
    input.click();
  });
}

async function chooseFile(fields: Partial<HTMLInputElement>): Promise<File> {
  const [file] = await chooseFiles(fields);
  if (!file) throw new Error(PICK_CANCELLED);
  return file;
}

/** Rejects for a kind of file that this browser can't show. */
function loaded<Media extends HTMLImageElement | HTMLVideoElement>(
  media: Media,
  event: 'load' | 'loadedmetadata',
): Promise<Media> {
  return new Promise((resolve, reject) => {
    media.addEventListener(event, () => resolve(media));
    media.addEventListener('error', () => reject(new Error('This file can not be shown')));
  });
}

function describe(file: File, path: string, width: number, height: number): PickedFile {
  return { path, mime: file.type, filename: file.name, size: file.size, width, height };
}

/** The area of the picture, as large as the frame or else as it is. */
function drawn(image: HTMLImageElement, { x, y, width, height }: Area, frame?: Frame) {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const canvas = element('canvas', frame ?? size);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser can not change pictures');
  context.fillStyle = '#fff'; // JPEG would show see-through parts in black.
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height);
  return canvas;
}

/**
 * Meant for what was just cropped: made at once, it is on its form before anything else can be pressed,
 * such as the button that saves the form.
 */
function encodedAtOnce(canvas: HTMLCanvasElement, quality?: number): BlobPart | undefined {
  const [, code] = canvas.toDataURL(JPEG, quality).split(',');
  return code && Uint8Array.from(atob(code), (byte) => byte.charCodeAt(0));
}

async function asPicture(file: File, { crop, quality }: PictureOptions): Promise<PickedFile> {
  const path = URL.createObjectURL(file);
  const image = await loaded(element('img', { src: path }), 'load');
  const { naturalWidth: width, naturalHeight: height } = image;
  if (!crop && quality === undefined && file.type === JPEG) {
    return describe(file, path, width, height);
  }

  const frame = typeof crop === 'object' ? crop : undefined;
  let area = { x: 0, y: 0, width, height };
  if (crop) {
    const dialog = await loadOrTell(() => import('../dialogs/cropDialog'));
    if (!dialog) throw new Error(PICK_CANCELLED);
    area = await dialog.chooseArea(image, frame && frame.width / frame.height);
  }
  const canvas = drawn(image, area, frame);
  URL.revokeObjectURL(path);
  const content = crop
    ? encodedAtOnce(canvas, quality)
    : await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, JPEG, quality));
  if (!content) throw new Error('This browser can not change pictures');
  const jpeg = new File([content], jpegName(file.name), { type: JPEG });
  return describe(jpeg, URL.createObjectURL(jpeg), canvas.width, canvas.height);
}

/** Pictures come as JPEG. Every picker rejects with `PICK_CANCELLED` when the person closes it. */
export async function pickPicture(options: PictureOptions = {}): Promise<PickedFile> {
  return asPicture(await chooseFile({ accept: 'image/*' }), options);
}

export async function pickPictures({ quality }: PicturesOptions = {}): Promise<PickedFile[]> {
  const files = await chooseFiles({ accept: 'image/*', multiple: true });
  return readPictures(files, (file) => asPicture(file, { quality }));
}

/** Opens the camera on phones; a desktop's browser lets the person choose a file. */
export async function takePicture(options: PictureOptions = {}): Promise<PickedFile> {
  return asPicture(await chooseFile({ accept: 'image/*', capture: 'environment' }), options);
}

export async function pickVideo(): Promise<PickedFile> {
  const file = await chooseFile({ accept: 'video/*' });
  const path = URL.createObjectURL(file);
  const video = await loaded(
    element('video', { preload: 'metadata', src: path }),
    'loadedmetadata',
  );
  return {
    ...describe(file, path, video.videoWidth, video.videoHeight),
    duration: Math.round(video.duration * 1000),
  };
}

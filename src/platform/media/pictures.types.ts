export interface Frame {
  width: number;
  height: number;
}

export interface PictureOptions {
  /** Lets the person cut the picture, freely or to a frame of this size in pixels. */
  crop?: boolean | Frame;
  /** Quality of the JPEG, from 0 to 1. Left out, a JPEG stays as it is. */
  quality?: number;
}

/** For several pictures at once, which aren't cropped. */
export interface PicturesOptions extends Pick<PictureOptions, 'quality'> {
  most?: number;
}

export interface PickedFile {
  path: string;
  mime: string;
  filename?: string;
  /** In bytes. */
  size: number;
  width: number;
  height: number;
  /** Of a video, in milliseconds. */
  duration?: number;
}

/** Message of the error that a picker rejects with when the person closes it. */
export const PICK_CANCELLED = 'User cancelled image selection';

export const jpegName = (name: string) => name.replace(/(\.\w+)?$/, '.jpg');

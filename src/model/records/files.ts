import type { PickedFile } from '@/platform/media/pictures';

/** A stored file. */
export interface UploadedFile {
  file_url: string;
  thumb_url?: string;
  hls_url?: string;
  message?: string;
}

/** A form's picture or video: a picked file, which gets its address once it is stored; '' for none. */
export type FileField = (PickedFile & Partial<UploadedFile>) | string;

/** As the slices hold it: some begin with an empty record, others with nothing. */
export type HeldFile = FileField | Partial<UploadedFile> | null | undefined;

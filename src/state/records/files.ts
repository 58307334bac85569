import type { PickedFile } from '@/platform/media/pictures';

/** A form's picture or video: the picked file, then the stored file's address; '' for none. */
export type FileField = PickedFile | string;

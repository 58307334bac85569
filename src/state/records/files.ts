import type { PickedFile } from '@/services/api/uploads';

/** A form's picture or video: the picked file, then the stored file's address; '' for none. */
export type FileField = PickedFile | string;

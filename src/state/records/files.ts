import type { PickedFile } from '@/platform/media/pictures';
import type { UploadedFile } from '@/services/api/uploads';

/** A form's picture or video: a picked file, which gets its address once it is stored; '' for none. */
export type FileField = (PickedFile & Partial<UploadedFile>) | string;

/** As the slices hold it: some begin with an empty record, others with nothing. */
export type HeldFile = FileField | Partial<UploadedFile> | null | undefined;

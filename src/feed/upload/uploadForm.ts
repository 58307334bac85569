/*
 * Keeps the upload form as one record inside the upload slice and holds the rules that apply to
 * it. Changes are merged into that record by a thunk, and uploadForm gives its stored keys the
 * short names that the rest of the code uses. The values read through it feed findUploadErrors,
 * which says what is still missing, and recordOf, which builds what is sent; findVideoProblem
 * judges a picked file by itself.
 */
import { AppConstants } from '@/model/constants';
import type { UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import type { VideoUpload } from '@/services/api/endpoints/videos';
import type { SliceOf } from '@/state/fields';
import { defineForm, type ValuesOf } from '@/state/forms';
import {
  updateUploadVideoUIConstraints,
  uploadVideoSlice,
  type UploadVideoForm,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { LARGEST_VIDEO } from '@/state/uploads';
import { findMissing, type FieldsOf } from '@/ui/forms';

const readForm = (state: object) => uploadVideoSlice.read(state)[AppConstants.UPLOAD_VIDEO_FORM];

/**
 * The whole form is stored under one key, so the untouched fields have to be spread in again. The
 * state is read when the thunk runs, not when it is made, so a later change builds on an earlier
 * one.
 */
export const updateUploadVideoFormData =
  (changes: Partial<UploadVideoForm>): AppThunk =>
  (dispatch, getState) => {
    const form = { ...readForm(getState()), ...changes };
    dispatch(updateUploadVideoUIConstraints({ [AppConstants.UPLOAD_VIDEO_FORM]: form }));
  };

/** The form is a record of its own within the slice. */
const formRecord: SliceOf<UploadVideoForm> = {
  read: readForm,
  update: updateUploadVideoFormData,
};

/**
 * The names on the left are the keys of the values and of the errors; the constants are the keys
 * in the stored record.
 */
export const uploadForm = defineForm(formRecord, {
  video: AppConstants.UPLOAD_VIDEO_FORM_VIDEO_LINK,
  title: AppConstants.UPLOAD_VIDEO_FORM_VIDEO_TITLE,
  category: AppConstants.UPLOAD_VIDEO_FORM_CATEGORY,
  tags: AppConstants.UPLOAD_VIDEO_FORM_TAGS,
  buttonName: AppConstants.UPLOAD_VIDEO_BUTTON_NAME,
  productTitle: AppConstants.UPLOAD_VIDEO_PRODUCT_TITLE,
  productDescription: AppConstants.UPLOAD_VIDEO_PRODUCT_DESCRIPTION,
  buttonLink: AppConstants.UPLOAD_VIDEO_BUTTON_LINK,
  productImage: AppConstants.UPLOAD_VIDEO_PRODUCT_IMAGE,
});

type UploadValues = ValuesOf<typeof uploadForm>;
export type UploadFields = FieldsOf<UploadValues>;

/** The inputs of the link that a video's button opens. */
export const linkInput = {
  is_icon: false,
  keyboardType: 'url',
  autoCapitalize: 'none',
  placeholder: 'Button Link',
} as const;

/**
 * The link does not count, because a video without a product may have a button link too.
 */
export const hasProduct = (values: UploadValues) =>
  Boolean(values.productTitle || values.productDescription || values.productImage);

export function findUploadErrors(values: UploadValues) {
  // The literal types let these names be checked against the fields of the form; a plain array
  // would widen them to string.
  const ofProduct = ['productTitle', 'productDescription', 'buttonLink', 'productImage'] as const;
  return findMissing(values, [
    'video',
    'title',
    'category',
    ...(hasProduct(values) ? ofProduct : []),
  ]);
}

/**
 * In milliseconds, so two minutes.
 */
const LONGEST = 120_000;

/** Why the server would not take a video. */
export function findVideoProblem({ mime, duration = 0, size }: PickedFile): string | undefined {
  // The first problem found is the one reported: format, then duration, then size. Lower-casing
  // lets VIDEO/MP4 pass.
  if (!mime.toLowerCase().includes('mp4')) return 'Video should be in mp4 format.';
  // An unknown duration has become 0 by now and passes; exactly 120,000 passes as well, 120,001
  // does not.
  if (duration > LONGEST) {
    return 'Video duration should be lower or equal than 2 minutes, please try again.';
  }
  // Put as a negated range so that a size that is not a number fails too, since comparisons with
  // NaN are false.
  if (!(size > 0 && size <= LARGEST_VIDEO)) {
    return 'Video size should be lower or equal than 200MB, please try again.';
  }
  return undefined;
}

/** What is handed in for review, once its files are stored. */
export function recordOf(
  values: UploadValues,
  { file_url = '', thumb_url = '', hls_url = '' }: Partial<UploadedFile>,
  productImage?: Partial<UploadedFile>,
): VideoUpload {
  const { tags, buttonName, buttonLink } = values;
  // The image argument, not hasProduct, decides between the two kinds of button: with it the name
  // is BUY whatever buttonName says, without it name and link are each sent only if filled in.
  // Spreading false or an empty string adds no key, so an empty list of tags leaves
  // productsTaggedUrl out, while #a and #b become "#a,#b".
  return {
    category: 'Entertainment',
    video_path: file_url,
    title: values.title,
    subcategories: values.category ?? '',
    thumb_url,
    gif_url: thumb_url,
    videoPathHls: hls_url,
    status: 'Waiting for review',
    ...(tags.length > 0 && { productsTaggedUrl: tags.join(',') }),
    ...(productImage
      ? {
          buttonImage: productImage.file_url ?? '',
          buttonTitle: values.productTitle,
          buttonDescription: values.productDescription,
          buttonName: 'BUY',
          buttonLink,
        }
      : { ...(buttonName && { buttonName }), ...(buttonLink && { buttonLink }) }),
  };
}

import { AppConstants } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { ondcCatalogSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { isUnsent, storeFile } from '@/state/uploads';

const { ONDC_CATALOG_PRODUCT_IMAGES, ONDC_CATALOG_PRODUCT_IMAGES_LOADING } = AppConstants;

export const MOST_IMAGES = 9;
export const TOO_MANY_IMAGES = `Sorry! You Can Upload Maximum ${MOST_IMAGES} Images`;

/** A picture that has not reached the server says why. */
export const uploadIssue = (image: FileField): string | undefined =>
  isUnsent(image) ? image.message : undefined;

export const isUploading = (image: FileField): image is PickedFile =>
  isUnsent(image) && !uploadIssue(image);

/** Holds these pictures of the product, and brings the new ones to the server. */
export const uploadImages =
  (images: FileField[]): AppThunk =>
  (dispatch, getState) => {
    const held = ondcCatalogSlice.read(getState())[ONDC_CATALOG_PRODUCT_IMAGES];
    dispatch(
      ondcCatalogSlice.update({
        [ONDC_CATALOG_PRODUCT_IMAGES]: images,
        [ONDC_CATALOG_PRODUCT_IMAGES_LOADING]: images.some(isUploading),
      }),
    );
    images
      .filter((image) => !held.includes(image))
      .filter(isUploading)
      .forEach((image) => void dispatch(uploadImage(image)));
  };

const replaceImage =
  (image: FileField, changed: FileField): AppThunk =>
  (dispatch, getState) => {
    const images = ondcCatalogSlice.read(getState())[ONDC_CATALOG_PRODUCT_IMAGES];
    // It can be deleted by then, or stand in another place.
    if (!images.includes(image)) return;
    dispatch(uploadImages(images.map((one) => (one === image ? changed : one))));
  };

const uploadImage =
  (image: PickedFile): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const stored = await dispatch(storeFile(image)).catch(() => undefined);
    const outcome = stored ?? { message: 'Upload image issue' };
    dispatch(replaceImage(image, { ...image, ...outcome }));
  };

/** Tries again to bring a picture to the server. */
export const sendAgain = (image: FileField) =>
  replaceImage(image, typeof image === 'object' ? { ...image, message: undefined } : image);

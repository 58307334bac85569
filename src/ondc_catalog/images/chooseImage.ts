/*
 * Puts a picked and cropped photo into a copy of the product's image list and hands the whole list
 * to uploadImages.
 */
import { AppConstants } from '@/model/constants';
import { pickPicture } from '@/platform/media/pictures';
import { ondcCatalogSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { uploadImages } from '../productImages';

const IMAGES = AppConstants.ONDC_CATALOG_PRODUCT_IMAGES;

/** Has a photo put at a place among the product's, or behind them. */
export const chooseImage =
  (place?: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const product = ondcCatalogSlice.read(getState());
    const photo = await pickPicture({ crop: true, quality: 0.3 }).catch(() => undefined);
    // The store may have moved on while the picker was open; the photo is then dropped.
    const isLeft = ondcCatalogSlice.read(getState()) !== product;
    if (!photo || isLeft) return;

    const images = [...product[IMAGES]];
    // With three images and no place, splice(3, 1, photo) appends.
    images.splice(place ?? images.length, 1, photo);
    dispatch(uploadImages(images));
  };

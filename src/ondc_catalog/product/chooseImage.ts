import { pickPicture } from '@/platform/media/pictures';
import { AppConstants } from '@/state/constants';
import { ondcCatalogSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { MOST_IMAGES, uploadImages } from '../productImages';

const IMAGES = AppConstants.ONDC_CATALOG_PRODUCT_IMAGES;

/** Has a photo put at a place among the product's, or behind them. Tells whether it had room there. */
export const chooseImage =
  (place?: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const product = ondcCatalogSlice.read(getState());
    const photo = await pickPicture({ crop: true, quality: 0.3 }).catch(() => undefined);
    const isLeft = ondcCatalogSlice.read(getState()) !== product;
    if (!photo || isLeft) return true;

    const images = [...product[IMAGES]];
    if (place === undefined && images.length >= MOST_IMAGES) return false;
    images.splice(place ?? images.length, 1, photo);
    dispatch(uploadImages(images));
    return true;
  };

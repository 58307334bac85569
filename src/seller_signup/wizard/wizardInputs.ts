/*
 * Gathers what the wizard reads from the store, and numbers its tabs. wizardInputs feeds the
 * connected component's props, while firstOpenTab is dispatched once the record is filled, to
 * choose where a seller goes on.
 */
import { AppConstants } from '@/model/constants';
import { signedIn } from '@/state/signedIn';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { isBankComplete, isSellerComplete, isShopComplete } from '../completeness';

/** The tabs. */
export const SHOP = 0;
/**
 * These numbers serve as indexes into the titles, the tabs and the list of complete steps, so they
 * have to run from 0 without a gap.
 */
export const SELLER = 1;
export const BANK = 2;

const {
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR: FROM_BECOME_VENDOR,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING: IMAGE_LOADING,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IS_AGREEMENT_ACCEPTED: IS_AGREEMENT_ACCEPTED,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE: PINCODE,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING: REQUEST_LOADING,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK: SHOW_BACK,
} = AppConstants;

/** What the wizard knows of the seller, and of its tabs. */
export function wizardInputs(state: RootState) {
  const { role, customerListedSeller = false } = signedIn(state);
  const wizard = sellerProfileLoginSlice.read(state);
  // The object is new on each call, but connect compares its fields one by one, so equal values
  // cause no new render.
  return {
    role,
    customerListedSeller,
    loading: wizard[REQUEST_LOADING],
    image_loading: wizard[IMAGE_LOADING],
    pincode: wizard[PINCODE],
    is_agreement_accepted: wizard[IS_AGREEMENT_ACCEPTED],
    show_back_arrow: wizard[SHOW_BACK],
    from_apply_for_seller: wizard[FROM_BECOME_VENDOR],
    is_store_detail_btn_enable: isShopComplete(state),
    is_seller_detail_btn_enable: isSellerComplete(state),
    is_bank_detail_btn_enable: isBankComplete(state),
  };
}

/** Who goes on later begins with what is still to be filled in. */
export const firstOpenTab = (): AppThunk<number> => (_, getState) => {
  // The later step is tested first: complete seller details give 2 whatever the shop lacks, a
  // complete shop alone gives 1, and neither gives 0.
  if (isSellerComplete(getState())) return BANK;
  return isShopComplete(getState()) ? SELLER : SHOP;
};

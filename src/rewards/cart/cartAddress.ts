/*
 * Binds short field names to the keys of the address slice. AddressSheet requires each field
 * listed here, so a new entry becomes mandatory there too.
 */
import { AppConstants } from '@/model/constants';
import { defineForm } from '@/state/forms';
import { cartAddressSlice } from '@/state/slices';

export const cartAddress = defineForm(cartAddressSlice, {
  name: AppConstants.CART_ADDRESS_NAME,
  house: AppConstants.CART_HOUSE_NO,
  street: AppConstants.CART_STREET_NAME,
  address: AppConstants.CART_ADDRESS_DETAILS,
  landmark: AppConstants.CART_ADDRESS_LANDMARK,
  pincode: AppConstants.CART_ADDRESS_PINCODE,
  city: AppConstants.CART_ADDRESS_CITY,
  state: AppConstants.CART_ADDRESS_STATE,
});

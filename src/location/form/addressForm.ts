/*
 * Ties the fields of the address form to their keys in the address slice and finds what is wrong
 * with their values. What is typed thus shares its state with the place chosen before.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { addressSlice } from '@/state/slices';
import { findErrors, mobileError, pincodeError, REQUIRED } from '@/ui/forms';

/** The address that is being entered. Its place is chosen before, on a map or by a search. */
export const addressForm = defineForm(addressSlice, {
  name: AppConstants.ADDRESS_NAME,
  mobile: AppConstants.ADDRESS_NUMBER,
  address: AppConstants.ADDRESS_FORMATTED_ADDRESS,
  flat: AppConstants.ADDRESS_DETAILS,
  landmark: AppConstants.ADDRESS_LANDMARK,
  pincode: AppConstants.ADDRESS_PIN_CODE,
  label: AppConstants.ADDRESS_TYPE,
});

/**
 * Flat and landmark are never required. The label is required only on request, and then an empty
 * one counts as missing.
 */
export const findAddressErrors = (
  values: ValuesOf<typeof addressForm>,
  { isLabelRequired }: { isLabelRequired: boolean },
) =>
  findErrors(values, ['name', 'mobile', 'address', 'pincode'], {
    mobile: mobileError(values.mobile),
    pincode: pincodeError(values.pincode),
    label: isLabelRequired && !values.label ? REQUIRED : undefined,
  });

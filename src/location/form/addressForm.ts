import { pick } from 'es-toolkit/object/pick';

import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { addressSlice, type AddressState } from '@/state/slices';
import type { AppThunk } from '@/state/store';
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

const entered = [
  AppConstants.ADDRESS_NAME,
  AppConstants.ADDRESS_NUMBER,
  AppConstants.ADDRESS_FORMATTED_ADDRESS,
  AppConstants.ADDRESS_DETAILS,
  AppConstants.ADDRESS_LANDMARK,
  AppConstants.ADDRESS_PIN_CODE,
  AppConstants.ADDRESS_TYPE,
  AppConstants.ADDRESS_CITY_NAME,
  AppConstants.ADDRESS_STATE_NAME,
  AppConstants.ADDRESS_CURRENT_TITLE,
  AppConstants.ADDRESS_CURRENT_REGION,
] as const;

/** All that is sent of it, and its title. */
export const readEnteredAddress = (): AppThunk<Partial<AddressState>> => (_dispatch, getState) =>
  pick(addressSlice.read(getState()), entered);

export const findAddressErrors = (
  values: ValuesOf<typeof addressForm>,
  { isLabelRequired }: { isLabelRequired: boolean },
) =>
  findErrors(values, ['name', 'mobile', 'address', 'pincode'], {
    mobile: mobileError(values.mobile),
    pincode: pincodeError(values.pincode),
    label: isLabelRequired && !values.label ? REQUIRED : undefined,
  });

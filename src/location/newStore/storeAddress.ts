/*
 * Turns the place held in the search slice into the address, name and phone fields of the new
 * store form, and tells the caller how the place stands with the list of served PIN codes in the
 * settings. It reads the search, settings and store slices in turn and dispatches one update to
 * the last. The search slice must therefore hold the chosen place before this runs.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import {
  searchAddressSlice,
  settingsSlice,
  userAddNewStoreSlice,
  updateUserAddNewStoreUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Whether orders are fetched at a place. One without a PIN code doesn't tell. */
type Service = 'served' | 'unserved' | 'unknown';

/** Hands the chosen place to the store form, unless no orders are fetched there. */
export const fillStoreForm =
  (shop?: StoreRecord): AppThunk<Service> =>
  (dispatch, getState) => {
    const place = searchAddressSlice.read(getState());
    const zipcode = place[AppConstants.SEARCH_ADDRESS_PINCODE];
    const served = settingsSlice.read(getState())[AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES];
    // This comes before the look at the form, so an unserved place leaves the form as it was, even
    // if its address is already there. An empty PIN code skips the check and ends as 'unknown',
    // but the form is still filled.
    if (zipcode && !served.includes(zipcode)) return 'unserved';
    const service = zipcode ? 'served' : 'unknown';

    const city = place[AppConstants.SEARCH_ADDRESS_CITY];
    const address = place[AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS];
    const region = place[AppConstants.SEARCH_ADDRESS_REGION];
    const held =
      userAddNewStoreSlice.read(getState())[AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS];
    // Somebody comes back to what he has typed.
    if (held?.address_line2 === address && isEqual(held.region, region)) return service;

    const landmark = place[AppConstants.SEARCH_ADDRESS_LANDMARK];
    // A given shop supplies the name, phone and nickname; otherwise the found place does, which
    // has no nickname, so that field ends up as ''.
    const { storeName, mobile, nickName } = shop ?? {
      storeName: place[AppConstants.SEARCH_ADDRESS_NAME],
      mobile: place[AppConstants.SEARCH_ADDRESS_PHONE_NUMBER],
    };
    dispatch(
      updateUserAddNewStoreUIConstraints({
        [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]: {
          address_title: place[AppConstants.SEARCH_ADDRESS_TITLE],
          address_line1: city || zipcode,
          address_line2: address,
          city,
          state: place[AppConstants.SEARCH_ADDRESS_STATE],
          zipcode,
          region,
          contactName: '',
          contactPhone: '',
          landmark,
        },
        [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_DETAIL]: address,
        [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_PINCODE]: zipcode,
        [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_LANDMARK]: landmark,
        [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS_SHOP_NUMBER]: '',
        [AppConstants.USER_ADD_NEW_STORE_STORE_NAME]: storeName ?? '',
        [AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER]: mobile ?? '',
        [AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME]: nickName ?? '',
      }),
    );
    return service;
  };

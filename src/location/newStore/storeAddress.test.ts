/*
 * Checks how fillStoreForm turns the place in the search state into the form for a shop, and what
 * it returns about the service there. The tests run against a real store: they dispatch the place,
 * run the thunk and read the form back.
 */
import { AppConstants } from '@/model/constants';
import {
  updateSearchAddressUIConstraints,
  updateSettingsUIConstraints,
  updateUserAddNewStoreUIConstraints,
  userAddNewStoreSlice,
} from '@/state/slices';
import { createToviStore } from '@/state/store';

import { fillStoreForm } from './storeAddress';

/**
 * Its PIN code is the second of the two served ones set up below, so this place counts as served.
 */
const BAKERY = {
  [AppConstants.SEARCH_ADDRESS_NAME]: 'Blue Kettle Bakery',
  [AppConstants.SEARCH_ADDRESS_PHONE_NUMBER]: '5300000001',
  [AppConstants.SEARCH_ADDRESS_PINCODE]: '122592',
};
/**
 * Its name and number differ from the bakery's, so the result shows which of the two the form
 * took.
 */
const MOVED = { _id: 'shop', storeName: 'Corner Shop', mobile: '5300000002', nickName: 'Corner' };

// Each row gives the place, the shop, the expected service and the form's name, number and
// nickname. A shop that moves keeps its own texts. A missing PIN code still fills the form, while
// '122594', which isn't in the list, leaves it empty.
test.each([
  ['a new shop', BAKERY, undefined, 'served', ['Blue Kettle Bakery', '5300000001', '']],
  ['a shop that moves', BAKERY, MOVED, 'served', ['Corner Shop', '5300000002', 'Corner']],
  [
    'a place without a PIN code',
    { ...BAKERY, [AppConstants.SEARCH_ADDRESS_PINCODE]: '' },
    undefined,
    'unknown',
    ['Blue Kettle Bakery', '5300000001', ''],
  ],
  [
    'a place that is not served',
    { ...BAKERY, [AppConstants.SEARCH_ADDRESS_PINCODE]: '122594' },
    undefined,
    'unserved',
    ['', '', ''],
  ],
])('the store form for %s', (_name, place, shop, service, texts) => {
  // Each row gets a new store, so no form is carried over from the row before.
  const store = createToviStore();
  store.dispatch(
    updateSettingsUIConstraints({
      [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: ['122591', '122592'],
    }),
  );
  store.dispatch(updateSearchAddressUIConstraints(place));

  expect(store.dispatch(fillStoreForm(shop))).toBe(service);
  const form = userAddNewStoreSlice.read(store.getState());
  expect([
    form[AppConstants.USER_ADD_NEW_STORE_STORE_NAME],
    form[AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER],
    form[AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME],
  ]).toEqual(texts);
});

test('the same place once more leaves what was typed of the shop', () => {
  const store = createToviStore();
  // The place has no PIN code and no served list is set; the form is filled all the same, as the
  // 'unknown' row shows.
  const place = { ...BAKERY, [AppConstants.SEARCH_ADDRESS_PINCODE]: '' };
  store.dispatch(updateSearchAddressUIConstraints(place));
  store.dispatch(fillStoreForm());
  const typed = { [AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME]: 'Blue' };
  store.dispatch(updateUserAddNewStoreUIConstraints(typed));
  // Nothing about the place has changed since the first call, so this one must not overwrite the
  // typed nickname.
  store.dispatch(fillStoreForm());
  expect(userAddNewStoreSlice.read(store.getState())).toMatchObject(typed);

  // Only the formatted address is new, and that is enough to count as another place: the form is
  // filled afresh and the nickname goes.
  const other = { [AppConstants.SEARCH_ADDRESS_FORMATTED_ADDRESS]: 'Mint Lane' };
  store.dispatch(updateSearchAddressUIConstraints(other));
  store.dispatch(fillStoreForm());
  expect(userAddNewStoreSlice.read(store.getState())).not.toMatchObject(typed);
});

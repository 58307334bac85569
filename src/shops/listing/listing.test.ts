/*
 * Runs the listing thunks and form checks against a real store, with just the sending call
 * replaced. Before each test the store gets a signed-in buyer, one served pincode, an address
 * draft and a valid form, and the cases then change single values. Results are read back from the
 * slices, the way the pages see them.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';

import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { ApiService } from '@/services/api';
import {
  shoppingSlice,
  updateSettingsUIConstraints,
  updateShoppingUIConstraints,
  updateUserAddNewStoreUIConstraints,
  updateUserUIConstraints,
  userAddNewStoreSlice,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { addNewStore, chooseListedShop, editListedShop, SHOP_PAGE } from './AddNewStoreActions';
import { completeDraft, draftOf, findRefusal, findStoreErrors, storeForm } from './storeForm';

// The mocked ApiService has this one method, so a test that needs another call has to add it here.
jest.mock('@/services/api', () => ({ ApiService: { UserAddNewStoreAPI: jest.fn() } }));
const send = ApiService.UserAddNewStoreAPI as unknown as jest.Mock;

let store: ToviStore;
const status = () =>
  userAddNewStoreSlice.read(store.getState())[AppConstants.USER_ADD_NEW_STORE_REQUEST_STATUS];
const pickUpShop = () =>
  shoppingSlice.read(store.getState())[AppConstants.SHOPPING_NEARME_VENDOR_DATA];

/**
 * Passes the checks as it stands, with a pincode that beforeEach declares served. Cases overwrite
 * parts of it, so making it invalid would upset the whole table.
 */
const complete = {
  name: 'Kiran & Sons',
  number: '5300000002',
  address: 'Signal Street',
  pincode: '122593',
};

beforeEach(() => {
  store = createToviStore();
  // Drops the reply and the recorded calls of the test before.
  send.mockReset();
  // The id decides whether a known shop is the buyer's own, and the mobile number is the one
  // refused as 'own number'.
  store.dispatch(
    updateUserUIConstraints({ [AppConstants.USER_DATA]: { _id: 'meera', mobile: '5000000001' } }),
  );
  store.dispatch(
    updateSettingsUIConstraints({
      [AppConstants.SETTINGS_DATA_SERVICEABLE_PINCODES]: [complete.pincode],
    }),
  );
  store.dispatch(
    updateUserAddNewStoreUIConstraints({
      [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]: { city: 'Sundarpur' },
    }),
  );
  store.dispatch(storeForm.write(complete));
});

// Holds the order of the checks. An empty name together with the number '53' reports just the
// name, and '53' with the pincode '12' just the number. In the fifth row both refusals would
// apply, and 'unserved' comes first.
it.each([
  [{}, {}, undefined],
  [{ name: '', number: '53' }, { name: 'Required!' }, undefined],
  [{ number: '53', pincode: '12' }, { number: 'Mobile number must be of 10 digit' }, undefined],
  [{ pincode: '12259' }, { pincode: 'Please Enter Valid Pincode!' }, undefined],
  [{ pincode: '122594', number: '5000000001' }, {}, 'unserved'],
  [{ number: '5000000001' }, {}, 'own number'],
])('a form with %j has the errors %j and is refused as %s', (typed, errors, refusal) => {
  store.dispatch(storeForm.write(typed));
  expect(findStoreErrors(storeForm.read(store.getState()), true)).toEqual(errors);
  // Asked just for a form without errors, the order that the page keeps as well.
  if (isEmptyObject(errors)) expect(store.dispatch(findRefusal())).toBe(refusal);
});

/**
 * A refusal for a shop that exists already; who created it is what the cases vary.
 */
const known = (createdBy: string) => ({
  storeAlreadyExists: true,
  message: 'Known',
  data: { _id: 'shop', createdBy },
});

// The last column is the shop that an order would start from. It is undefined where the buyer's
// own listing or an error leaves nothing newly chosen.
it.each([
  ['a new shop', { success: true, data: { _id: 'shop' } }, 'success', 'shop'],
  ['a shop that the buyer listed', known('meera'), 'AlreadyListed', undefined],
  ['a shop that another buyer listed', known('dev'), 'FreeDeliveryUnavailableStore', 'shop'],
  ['a refusal', { message: 'No' }, 'error', undefined],
  ['a known shop without its record', { storeAlreadyExists: true }, 'error', undefined],
  ['a lost connection', { status: 'error' }, 'error', undefined],
])('%s is told to the form, and orders start from a shop that is there', async (...row) => {
  const [, reply, word, shopId] = row;
  send.mockResolvedValue(reply);
  await store.dispatch(addNewStore('', ''));
  expect(status()).toMatchObject({ status: word });
  expect(pickUpShop()._id).toBe(shopId);
  if (!shopId) return;
  // Stands for another page choosing a shop in the meantime. chooseListedShop must bring the
  // listed one back.
  const other = { [AppConstants.SHOPPING_NEARME_VENDOR_DATA]: { _id: 'other' } };
  store.dispatch(updateShoppingUIConstraints(other));
  expect(store.dispatch(chooseListedShop())).toBe(shopId);
  expect(pickUpShop()._id).toBe(shopId);
});

it('a changed shop keeps what was not touched, and tells only the page that asked', async () => {
  // The pincode is a number and the latitude a string here, and the request must carry '122592'
  // and 28.43, so both conversions are covered.
  const shop: StoreRecord = {
    _id: 'shop',
    storeName: 'Panhala Kirana',
    mobile: '5100000011',
    mainCategory: 'Grocery',
    storeAddress: {
      address1: 'Shop 11',
      address2: 'Lotus Avenue',
      city: 'Sundarpur',
      pincode: 122592,
      latitude: '28.43',
      longitude: 76.85,
    },
  };
  store.dispatch(editListedShop(shop));
  // Changes the name alone. The contact person's name is expected to follow it, while category and
  // address lines must come through as they were.
  store.dispatch(storeForm.write({ name: 'Panhala Stores' }));
  store.dispatch(completeDraft());
  send.mockResolvedValue({ success: true, data: shop });
  const callback = jest.fn();
  await store.dispatch(addNewStore(SHOP_PAGE, 'shop', callback));

  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({
      _id: 'shop',
      storeName: 'Panhala Stores',
      mainCategory: 'Grocery',
      storeAddress: expect.objectContaining({
        address1: 'Shop 11',
        address2: 'Lotus Avenue',
        pincode: '122592',
        latitude: 28.43,
        contactPersonName: 'Panhala Stores',
      }) as object,
    }),
  );
  expect(callback).toHaveBeenCalledWith('StoreUpdated');
  // No status is announced for a known shop, so the slice keeps its initial one and no outcome
  // alert would open.
  expect(status()).toEqual({ status: 'empty', message: '' });
});

// An address line that merely repeats the city or the pincode is not taken for a shop number, so
// the field starts empty.
it.each([
  ['Shop 11', 'Shop 11'],
  ['Sundarpur', ''],
  ['122592', ''],
])('an address that begins with %j has the shop number %j', (address1, shopNumber) => {
  const storeAddress = { address1, city: 'Sundarpur', pincode: 122592 };
  store.dispatch(editListedShop({ _id: 'shop', storeAddress }));
  expect(storeForm.read(store.getState())).toMatchObject({ shopNumber });
  store.dispatch(completeDraft());
  // With no shop number the completed draft has the city as its first line, even in the third row,
  // where that line was the pincode before.
  expect(draftOf(store.getState()).address_line1).toBe(shopNumber || 'Sundarpur');
});

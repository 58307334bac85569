/*
 * Dispatches the address thunks on a real store, with the server, the position and the permission
 * question mocked, and reads the slices afterwards. Several tests hold a reply back, change the
 * store or the page while the thunk waits, and then let the reply come. This shows which outcome
 * wins when the user acts during a request. The helpers read the shared `store` at the time of the
 * call, so a test may put a new store in its place halfway.
 */
import { Platform } from 'react-native';

import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import { ToviCommon } from '@/platform/device/locationService';
import { getPosition, PositionError } from '@/platform/device/position';
import { ApiService } from '@/services/api';
import { navigationRef } from '@/services/navigation';
import {
  addOrderSlice,
  addressSlice,
  cartAddressSlice,
  deviceSlice,
  shopAddressSlice,
  updateAddOrderUIConstraints,
  updateAddressUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import {
  addAddress,
  addDefaultAddress,
  checkAppLocation,
  checkGPSLocationAndroid,
  deleteAddress,
  getAddress,
  getCurrentLocation,
  updateAdress,
} from './AddressActions';
import { mayLocate } from './device/mayLocate';
import { DEFAULT_REGION, SPANS } from './regions';

// The factory replaces the whole module, so the types module is spread in to keep the real
// PositionError, which the timeout case constructs.
jest.mock('@/platform/device/position', () => ({
  ...jest.requireActual<object>('@/platform/device/position.types'),
  getPosition: jest.fn(),
}));

jest.mock('./device/mayLocate', () => ({ mayLocate: jest.fn() }));

/**
 * The coordinates are strings here, while the default address test expects them as numbers, after
 * toRegion.
 */
const HOME: SavedAddress = {
  _id: 'address-1',
  tag: 'HOME',
  address_line1: 'Flat 4',
  address_line2: 'Lotus Avenue',
  city: 'Sundarpur',
  zipcode: 122592,
  region: { latitude: '28.43', longitude: '76.85' },
};

let store: ToviStore;
beforeEach(() => {
  store = createToviStore();
});

const address = () => addressSlice.read(store.getState());
const customerAddress = () =>
  addOrderSlice.read(store.getState())[AppConstants.ADD_ORDER_CUSTOMER_ADDRESS];

/**
 * No PIN code is entered, which the first test relies on. The region is a fresh copy on every
 * call, because addDefaultAddress compares regions by identity to notice that another was chosen.
 */
const enter = () =>
  store.dispatch(
    updateAddressUIConstraints({
      [AppConstants.ADDRESS_NAME]: 'Meera',
      [AppConstants.ADDRESS_NUMBER]: '5000000001',
      [AppConstants.ADDRESS_TYPE]: 'work',
      [AppConstants.ADDRESS_CURRENT_REGION]: { ...DEFAULT_REGION },
    }),
  );

/** A reply that comes when the test says so. */
function replyLater(method: 'GetAddressApi' | 'AddAddressApi' | 'UpdateAddressApi') {
  // The promise runs its executor at once, so `reply` is set before replyLater returns. Repeated
  // calls of the method share this one promise and its one reply.
  let reply!: (book: SavedAddress[]) => void;
  jest.spyOn(ApiService, method).mockReturnValue(
    new Promise((resolve) => {
      reply = (data) => resolve({ data });
    }),
  );
  return (data: SavedAddress[]) => reply(data);
}

test('an entered address is saved, in place of an earlier one if it has its id', async () => {
  const add = jest.spyOn(ApiService, 'AddAddressApi').mockResolvedValue({ data: [HOME] });
  // An empty list still counts as success, since the request only checks that `data` is there.
  const update = jest.spyOn(ApiService, 'UpdateAddressApi').mockResolvedValue({ data: [] });
  // What enteredAddress makes of the fields: '5000000001' gets the prefix +91, and 'work' becomes
  // 'WORK'.
  const entered = {
    contactName: 'Meera',
    contactPhone: '+915000000001',
    tag: 'WORK',
    region: DEFAULT_REGION,
  };
  enter();
  await store.dispatch(addAddress());
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ ...entered, zipcode: '' }));
  expect(address()).toMatchObject({
    [AppConstants.ADDRESS_DATA]: [HOME],
    [AppConstants.ADDRESS_REQUEST_STATUS]: { status: 'success', message: '' },
  });
  expect(customerAddress()).toMatchObject(entered);

  await store.dispatch(updateAdress('address-1'));
  const [body] = update.mock.calls[0]!;
  expect(body).toMatchObject({ ...entered, addressId: 'address-1' });
  // changeOf leaves an empty PIN code out, so the saved address keeps the one it has. Adding sends
  // it as '' instead.
  expect(body).not.toHaveProperty('zipcode');
});

test('a new address is never taken for an older one at the same place', async () => {
  // It has the place and the empty lines of the entered address, so nothing but the id can tell
  // the two apart.
  const older = { ...HOME, region: DEFAULT_REGION, address_line1: '', address_line2: '' };
  jest.spyOn(ApiService, 'GetAddressApi').mockResolvedValue({ data: [older] });
  const added = { ...older, _id: 'address-2' };
  // The book read before adding holds address-1. Taking that from this reply leaves address-2,
  // whose id becomes `addedId`.
  const add = jest.spyOn(ApiService, 'AddAddressApi').mockResolvedValue({ data: [older, added] });
  enter();
  // Nobody has read the address book before.
  expect(await store.dispatch(addAddress())).toMatchObject({ addedId: 'address-2' });

  add.mockClear();
  // The new store has an empty book, so addAddress must read it first. Without that list an older
  // address could pass for the new one, so a failed reading ends the attempt before anything is
  // sent.
  store = createToviStore();
  enter();
  jest.spyOn(ApiService, 'GetAddressApi').mockResolvedValue({ status: 'error' });
  expect(await store.dispatch(addAddress())).toBeUndefined();
  expect(add).not.toHaveBeenCalled();
});

test('a customer address that was chosen while another was saved stays', async () => {
  const reply = replyLater('AddAddressApi');
  enter();
  const ended = store.dispatch(addAddress());
  // HOME is neither the earlier customer address nor at the entered region object, and both must
  // hold to count as another choice.
  store.dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: HOME }));
  reply([HOME]);
  await ended;
  expect(customerAddress()).toBe(HOME);
});

test('a failure keeps the address book and tells the reason', async () => {
  jest.spyOn(ApiService, 'GetAddressApi').mockResolvedValue({ data: [HOME] });
  await store.dispatch(getAddress());
  // This message differs from NOT_FOUND, so writeFailure changes nothing and the text only reaches
  // the status.
  jest.spyOn(ApiService, 'DeleteAddressApi').mockResolvedValue({ message: 'Try later.' });
  await store.dispatch(deleteAddress('address-1'));
  expect(address()).toMatchObject({
    [AppConstants.ADDRESS_DATA]: [HOME],
    [AppConstants.ADDRESS_REQUEST_LOADING]: false,
    [AppConstants.ADDRESS_REQUEST_STATUS]: { status: 'error', message: 'Try later.' },
  });
});

test('addresses that another device has deleted leave the address book', async () => {
  const work = { ...HOME, _id: 'address-2' };
  const get = jest.spyOn(ApiService, 'GetAddressApi').mockResolvedValue({ data: [HOME, work] });
  await store.dispatch(getAddress());
  // This text equals NOT_FOUND. For a deletion it removes just the one id, and for a reading it
  // empties the book.
  const gone = { message: 'Address not found.' };
  jest.spyOn(ApiService, 'DeleteAddressApi').mockResolvedValue(gone);
  await store.dispatch(deleteAddress('address-1'));
  expect(address()[AppConstants.ADDRESS_DATA]).toEqual([work]);
  get.mockResolvedValue(gone);
  await store.dispatch(getAddress());
  expect(address()[AppConstants.ADDRESS_DATA]).toEqual([]);
});

test('an address book that was read before a change does not undo it', async () => {
  const reply = replyLater('GetAddressApi');
  // getAddress notes the change count when it is called. The deletion raises it, so the late reply
  // no longer matches and the current list is kept.
  const ended = store.dispatch(getAddress());
  jest.spyOn(ApiService, 'DeleteAddressApi').mockResolvedValue({ data: [] });
  await store.dispatch(deleteAddress('address-1'));
  reply([HOME]);
  await ended;
  expect(address()[AppConstants.ADDRESS_DATA]).toEqual([]);
});

test('the default address becomes the chosen one, unless another was chosen meanwhile', async () => {
  // The missing state is skipped when the details are joined, and '28.43' becomes 28.43 with SPANS
  // added.
  const chosen = {
    [AppConstants.ADDRESS_TYPE]: 'HOME',
    [AppConstants.ADDRESS_DETAILS]: 'Flat 4, Lotus Avenue, Sundarpur, 122592',
    [AppConstants.ADDRESS_CURRENT_REGION]: { latitude: 28.43, longitude: 76.85, ...SPANS },
  };
  const mark = async (meanwhile: () => void) => {
    const reply = replyLater('UpdateAddressApi');
    const ended = store.dispatch(addDefaultAddress('address-1'));
    // By now the thunk has noted the chosen region, and the reply is still open. A call of `enter`
    // here replaces that region, so only the book is written.
    meanwhile();
    reply([HOME]);
    await ended;
  };
  await mark(enter);
  expect(address()).toMatchObject({
    [AppConstants.ADDRESS_TYPE]: 'work',
    [AppConstants.ADDRESS_DATA]: [HOME],
  });
  await mark(() => undefined);
  expect(address()).toMatchObject(chosen);
  // A quiet request announces no success, so the status stays empty.
  expect(address()[AppConstants.ADDRESS_REQUEST_STATUS]).toMatchObject({ status: 'empty' });
});

test("the reward cart gets the device's region, then the address there", async () => {
  // The street number has no field of its own, yet it counts for the title, which is the first
  // name, and for the joined details.
  const components = [
    { long_name: '17', types: ['street_number'] },
    { long_name: 'Jhelani', types: ['administrative_area_level_2', 'political'] },
    { long_name: '122592', types: ['postal_code'] },
  ];
  const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    json: async () => ({ results: [{ address_components: components }] }),
  } as Response);
  jest.mocked(getPosition).mockResolvedValue({ latitude: 28.43, longitude: 76.85 });
  const told = jest.fn();
  await store.dispatch(getCurrentLocation(told, 'cart'));

  const region = { latitude: 28.43, longitude: 76.85, ...SPANS };
  expect(getPosition).toHaveBeenCalledWith(5000);
  // The callback gets the region before the geocoder is asked, and just once.
  expect(told.mock.calls).toEqual([['success', region]]);
  expect(ask.mock.calls[0]![0]).toContain('latlng=28.43%2C76.85');
  expect(cartAddressSlice.read(store.getState())[AppConstants.CART_ADDRESS_REGION]).toEqual(region);
  expect(address()).toMatchObject({
    [AppConstants.ADDRESS_CURRENT_TITLE]: '17',
    [AppConstants.ADDRESS_CURRENT_DETAILS]: '17, Jhelani, 122592',
    [AppConstants.ADDRESS_CITY_NAME]: 'Jhelani',
    [AppConstants.ADDRESS_PIN_CODE]: '122592',
  });

  // The thunk catches the rejection and tells an error without a region. The loader must go off on
  // this path too.
  jest.mocked(getPosition).mockRejectedValue(new PositionError('timeout', 'Too late'));
  await store.dispatch(getCurrentLocation(told, 'cart'));
  expect(told).toHaveBeenLastCalledWith('error', null);
  expect(shopAddressSlice.read(store.getState())).toMatchObject({
    [AppConstants.SHOP_ADDRESS_SEARCH_LOADER]: false,
  });
});

test('the prompt for the location service follows the service', async () => {
  const isOpen = () =>
    deviceSlice.read(store.getState())[AppConstants.DEVICE_TURN_ON_GPS_LOCTION_POPUP];
  const service = jest.spyOn(ToviCommon, 'isLocationPermissionEnabled');
  expect(await store.dispatch(checkGPSLocationAndroid())).toBeUndefined();

  jest.replaceProperty(Platform, 'OS', 'android');
  service.mockResolvedValue('disabled');
  expect(await store.dispatch(checkGPSLocationAndroid())).toBe(false);
  expect(isOpen()).toBe(true);
  // A failed question gives undefined, which is neither on nor off, so the prompt stays open as
  // the answer 'disabled' left it.
  service.mockRejectedValue(new Error('No answer'));
  expect(await store.dispatch(checkGPSLocationAndroid())).toBeUndefined();
  expect(isOpen()).toBe(true);
  service.mockResolvedValue('enabled');
  expect(await store.dispatch(checkGPSLocationAndroid())).toBe(true);
  expect(isOpen()).toBe(false);
});

it.each([
  [true, 'order', true],
  [true, 'notice', false],
  [false, 'order', false],
])('who allows the position (%s) on the page "%s" goes on: %s', async (isAllowed, page, goesOn) => {
  // The route name is the same throughout, so only the key can show that another page has opened.
  const inView = jest.spyOn(navigationRef, 'getCurrentRoute');
  inView.mockReturnValue({ key: 'order', name: 'UserPickUpOrder' });
  let allow!: (isAllowed: boolean) => void;
  jest.mocked(mayLocate).mockReturnValue(new Promise((resolve) => (allow = resolve)));
  // checkAppLocation reads the key before its first await. The next line can therefore change the
  // page while the permission is still being asked for.
  const check = store.dispatch(checkAppLocation());
  inView.mockReturnValue({ key: page, name: 'UserPickUpOrder' });
  allow(isAllowed);
  expect(await check).toBe(goesOn);
});

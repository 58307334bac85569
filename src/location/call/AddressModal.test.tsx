/*
 * Plays the address modal through as a call uses it, with a real store and with the device's
 * position, the map and the server's answers faked. A small host component switches the modal's
 * steps, while helpers press buttons by their label and wait for what follows. The tests then look
 * at what was sent to the server and at what the address slice holds. Each test starts from a new
 * store with a signed-in buyer and one saved address.
 */
import { useState } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import type { PlaceResult, SavedAddress } from '@/model/records/locations';
import { getPosition } from '@/platform/device/position';
import { NoAnswer } from '@/platform/network/inTime';
import { ApiService } from '@/services/api';
import {
  addressSlice,
  updateAddressUIConstraints,
  updateShoppingUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { Problem } from '@/ui/forms';
import { WTouchable } from '@/ui/widgets';

import { CustomAddress } from '../book/CustomAddress';
import { AddressModal } from './AddressModal';

// Jest lifts these calls above the imports, so the modal's own modules get the fakes too. The
// position has no answer of its own here; it is given one before each test.
jest.mock('@/session/signOut', () => ({ logout: jest.fn() }));
jest.mock('@/platform/device/position', () => ({ getPosition: jest.fn() }));
jest.mock('@/platform/map/MapView', () => ({ MapView: () => null }));

/**
 * The phone number has its dial code and the coordinates are strings, so the tests can tell the
 * saved form from the one that is sent.
 */
const WORK: SavedAddress = {
  _id: 'address-2',
  tag: 'WORK',
  contactName: 'Ravi',
  contactPhone: '+915300000001',
  address_line1: 'Second floor',
  address_line2: 'Mint Lane',
  city: 'Sundarpur',
  state: 'Haryana',
  zipcode: '122591',
  region: { latitude: '28.4232', longitude: '76.8493' },
};

/**
 * What a lookup of the device's place answers. It shares no text with the saved address, so a
 * mix-up of the two would show.
 */
const LAKE: PlaceResult = {
  formatted_address: 'Lotus Avenue',
  address_components: [{ long_name: 'Lake Colony', types: ['sublocality_level_1'] }],
};

const navigation = { navigate: jest.fn(), goBack: jest.fn() };

/** Answers the modal as the call does. */
function Call() {
  // The modal never changes its own step. Choosing an address and closing do nothing here, so what
  // the tests see of them is the work of the modal and the components in it.
  const [modalType, setType] = useState<'choose' | 'add' | 'search'>('choose');
  return (
    <AddressModal
      visible
      isVideoCall
      modalTitle="Select delivery location"
      modalType={modalType}
      navigation={navigation}
      onClose={() => undefined}
      onSelectAddress={() => undefined}
      onAddNewAddress={() => setType('search')}
      onSelectSearchedAddress={() => setType('add')}
      onSaveButtonPress={() => setType('choose')}
      onChangeAddress={() => setType('search')}
    />
  );
}

let store: ToviStore;
let screen: ReactTestRenderer;
/**
 * Reads the store anew at each call; a value kept from before a press would be out of date.
 */
const address = () => addressSlice.read(store.getState());
const place = (found: PlaceResult) => ({ data: { results: [found] } });

/**
 * The async act lets the promises started by the press settle before the test goes on. A label
 * that isn't on the screen makes the test fail here, as there is no button to read props from.
 */
const press = (label: string) =>
  act(async () => {
    const button = screen.root
      .findAllByType(WTouchable)
      .find(({ props }) => props.accessibilityLabel === label);
    (button!.props.onPress as () => void)();
  });

/**
 * The address cards are the touchables that are given a selected prop, be it true or false; the
 * first of them is pressed.
 */
const choose = () =>
  act(async () => {
    const [card] = screen.root
      .findAllByType(WTouchable)
      .filter(({ props }) => props.selected !== undefined);
    (card!.props.onPress as () => void)();
  });

beforeEach(() => {
  store = createToviStore();
  store.dispatch(
    updateUserUIConstraints({
      [AppConstants.USER_DATA]: { _id: 'buyer', token: 't', role: 'user', name: 'Meera' },
    }),
  );
  store.dispatch(updateAddressUIConstraints({ [AppConstants.ADDRESS_DATA]: [WORK] }));
  // Set again each time, because one of the tests makes it reject.
  jest.mocked(getPosition).mockResolvedValue({ latitude: 28.43, longitude: 76.85 });
});

/** With a new key, the modal is closed and opened again. */
const call = (key = 'first') => (
  <Provider store={store}>
    <Call key={key} />
  </Provider>
);

const open = () =>
  act(async () => {
    screen = create(call());
  });

afterEach(() => act(() => screen.unmount()));

// The lookup is held back until a card has been pressed, so its answer arrives last. The call in
// the store has type 'vendor' and the token 'room key', yet the payload must carry 'user' and the
// buyer's own 't'. The phone number goes out without its dial code: '+915300000001' becomes
// '5300000001'.
test('a chosen address goes to the shop, and a late answer about the device leaves it', async () => {
  let answer: (reply: object) => void = () => undefined;
  const pending = new Promise<object>((resolve) => (answer = resolve));
  jest.spyOn(ApiService, 'GetLocationDetail').mockReturnValue(pending);
  const call = { room: 'tovi_1', vendorId: 'shop', agentId: 'agent', userId: 'buyer' };
  const held = { ...call, event: 'connected', type: 'vendor', token: 'room key' } as const;
  store.dispatch(
    updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: held }),
  );
  const post = jest.spyOn(ApiService, 'CreateCall').mockResolvedValue({});
  await open();
  await choose();
  await act(async () => answer(place(LAKE)));

  const sent = { latitude: '28.4232', longitude: '76.8493', contactPhone: '5300000001' };
  expect(post).toHaveBeenCalledWith(
    expect.objectContaining({
      ...call,
      event: 'address',
      type: 'user',
      token: 't',
      address: expect.objectContaining(sent) as object,
    }),
  );
  expect(address()[AppConstants.ADDRESS_ID]).toBe(WORK._id);
});

test('an address book that did not load when the call began is asked for again', async () => {
  store.dispatch(updateAddressUIConstraints({ [AppConstants.ADDRESS_DATA]: [] }));
  jest.spyOn(ApiService, 'GetAddressApi').mockResolvedValue({ data: [WORK] });
  await open();
  expect(address()[AppConstants.ADDRESS_DATA]).toEqual([WORK]);
});

// Without a position nothing from the device can fill the fields. Editing WORK first puts its
// values into the store, and the second key then mounts a new modal over that same store. Only the
// name is filled in afterwards, from the signed-in user.
test('a new address takes nothing from the others, and leaves the chosen one chosen', async () => {
  jest.mocked(getPosition).mockRejectedValue(new NoAnswer('No position'));
  await open();
  await choose();
  await press('Edit WORK');
  await act(async () => void screen.update(call('second')));
  const { onAddNewAddress } = screen.root.findByType(CustomAddress).props;
  await act(async () => (onAddNewAddress as () => void)());
  expect(address()).toMatchObject({
    [AppConstants.ADDRESS_ID]: WORK._id,
    [AppConstants.ADDRESS_NAME]: 'Meera',
    [AppConstants.ADDRESS_DETAILS]: '',
    [AppConstants.ADDRESS_FORMATTED_ADDRESS]: '',
    [AppConstants.ADDRESS_PIN_CODE]: '',
  });
});

// The steps run from the form to the map and back, then through two saves. The lookup would answer
// 'Lotus Avenue', but address_line2 has to stay 'Mint Lane', since nobody moved the pin.
test('an edited address starts where it is, and stays in its form until it is saved under its id', async () => {
  jest.spyOn(ApiService, 'GetLocationDetail').mockResolvedValue(place(LAKE));
  const put = jest.spyOn(ApiService, 'UpdateAddressApi').mockResolvedValue({ data: [WORK] });
  // Holds for the first save only: a reply with a message and no data keeps the form open. The
  // second save gets the data set above.
  put.mockResolvedValueOnce({ message: 'Try later.' });
  await open();
  await press('Edit WORK');
  await press('CHANGE');
  await press('CONFIRM LOCATION');
  await press('CONFIRM ADDRESS');
  expect(screen.root.findByType(Problem).props.text).toBe('Try later.');
  await press('CONFIRM ADDRESS');

  const { contactName, contactPhone, address_line1, address_line2, tag } = WORK;
  const same = { contactName, contactPhone, address_line1, address_line2, tag };
  expect(put).toHaveBeenLastCalledWith(expect.objectContaining({ ...same, addressId: WORK._id }));
  // The shop doesn't know of it yet.
  expect(address()[AppConstants.ADDRESS_ID]).toBe('');
});

/*
 * Mounts the address page on a store of its own, with the API calls, the navigation and the map
 * replaced. One helper signs a buyer in, sets a customer and a place, presses the button and gives
 * back the recorded moves and the final state. The tests compare where each flow leads and whose
 * contact ends up in the address, for saves that succeed and for saves that fail.
 */
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import type { RouteParams } from '@/services/navigation';
import {
  addOrderSlice,
  updateAddressUIConstraints,
  updateAddOrderUIConstraints,
  updateUserUIConstraints,
  userPickUpOrderSlice,
} from '@/state/slices';
import { createToviStore } from '@/state/store';
import { WButton } from '@/ui/widgets';

import { AddressDetailsConfirm } from './AddressDetailsConfirm';

// No test here looks at the map, so an empty component takes its place.
jest.mock('@/platform/map/MapView', () => ({ MapView: () => null }));

const SAVED = {
  _id: 'address-9',
  tag: 'HOME',
  contactName: 'Meera',
  contactPhone: '+915000000001',
  address_line2: 'Mint Lane',
  zipcode: 122591,
};
/**
 * The API answers with the whole address book, not with the one address, which is why `data` is a
 * list.
 */
const SAVED_REPLY = { data: [SAVED] };

// Clearing drops the recorded calls but keeps the spies. Without it the count of one
// `AddAddressApi` call in the last test would include the calls of the tests before.
beforeEach(() => jest.clearAllMocks());

/** Confirms the address of a chosen place, as it is filled in. */
async function confirm(
  params: RouteParams['AddressDetailsConfirm'],
  reply: object = SAVED_REPLY,
  presses = 1,
) {
  const store = createToviStore();
  const account = { token: 't', name: 'Meera', mobile: '5000000001' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  // The customer differs from the account on purpose: Ravi in an address shows that the customer's
  // contact was used, Meera that the account's was.
  store.dispatch(
    updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_CUSTOMER_NAME]: 'Ravi',
      [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '5300000001',
    }),
  );
  // The page fills in the contact when it mounts, but not the place. These two fields are required
  // by the form, so without them the press would stop at the check.
  store.dispatch(
    updateAddressUIConstraints({
      [AppConstants.ADDRESS_FORMATTED_ADDRESS]: 'Mint Lane',
      [AppConstants.ADDRESS_PIN_CODE]: '122591',
    }),
  );
  jest.spyOn(ApiService, 'AddAddressApi').mockResolvedValue(reply);
  const moves: unknown[] = [];
  // Only what these flows call is there. The cast below hides the gaps from the type check, so a
  // further navigation call in the page needs its stub here.
  const navigation = {
    isFocused: () => true,
    getState: () => ({ routes: [] }),
    addListener: () => () => undefined,
    navigate: (route: string) => moves.push(route),
    pop: (count: number) => moves.push(count),
  };
  const props = { navigation, route: { params } } as unknown as ComponentProps<
    typeof AddressDetailsConfirm
  >;
  let screen!: ReactTestRenderer;
  await act(async () => {
    screen = create(
      <Provider store={store}>
        <AddressDetailsConfirm {...props} />
      </Provider>,
    );
  });
  // Looked up anew for each press, as a render in between can replace the handler.
  const button = () =>
    screen.root.findAllByType(WButton).find(({ props: { label } }) => label === 'CONFIRM ADDRESS');
  for (let press = 0; press < presses; press++) {
    // The asynchronous `act` lets the replies settle before the next press, so that the second
    // press already knows the id of the added address.
    await act(async () => (button()!.props.onPress as () => void)());
  }
  act(() => screen.unmount());
  return { moves, state: store.getState() };
}

test.each([
  ['is saved closes its form', SAVED_REPLY, [2]],
  ['could not be saved stays in its form', { message: 'Try later.' }, []],
])('a new address that %s', async (_, reply, expected) => {
  const { moves } = await confirm({ screenType: 'AddNewAddress', addressAddedBy: 'buyer' }, reply);
  expect(moves).toEqual(expected);
});

test("a buyer's pick-up is brought to the new address, which joins the list", async () => {
  const { moves, state } = await confirm({
    screenType: 'UserPickUpOrder',
    addressAddedBy: 'buyer',
  });
  // The account's name is expected, and the list comes from the reply: `SAVED` is its only entry.
  const order = userPickUpOrderSlice.read(state);
  expect(moves).toEqual(['UserPickUpOrder']);
  expect(order[AppConstants.USER_PICK_UP_ORDER_DROP_ADDRESS]).toMatchObject({
    contactName: 'Meera',
    address_line2: 'Mint Lane',
  });
  expect(order[AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS]).toEqual([SAVED]);
});

test("a seller's order goes to its customer", async () => {
  const { moves, state } = await confirm({
    screenType: AppConstants.OFFLINE_ORDER,
    addressAddedBy: 'seller',
  });
  expect(moves).toEqual(['DrawerCreateOrder']);
  const address = addOrderSlice.read(state)[AppConstants.ADD_ORDER_CUSTOMER_ADDRESS];
  expect(address).toMatchObject({ contactName: 'Ravi', address_line2: 'Mint Lane' });
});

test.each([
  ['Order updated successfully!', ['DeepLinkOrderPayment']],
  ['Order updated.', []],
])('a link order that answers "%s" leads to %j', async (message, expected) => {
  // Both answers are resolved promises without an error. Only the wording decides whether the flow
  // goes on to the payment.
  const put = jest.spyOn(ApiService, 'UpdateOfflineOrder').mockResolvedValue({ message });
  const { moves } = await confirm({
    screenType: AppConstants.OFFLINE_ORDER,
    addressAddedBy: 'buyer',
    OrderID: '7001',
  });
  expect(put).toHaveBeenCalledWith(
    expect.objectContaining({
      userAddress: expect.objectContaining({ contactName: 'Meera' }) as object,
    }),
    '7001',
  );
  expect(moves).toEqual(expected);
});

// The first press adds `address-9`, and the order then fails, which leaves the page open. The
// second press has to change that same address, hence one add and one update.
test('an order that could not be updated is tried again without a second address', async () => {
  jest.spyOn(ApiService, 'UpdateOfflineOrder').mockResolvedValue({ message: 'Try later.' });
  const update = jest.spyOn(ApiService, 'UpdateAddressApi').mockResolvedValue(SAVED_REPLY);
  const flow = { screenType: AppConstants.OFFLINE_ORDER, addressAddedBy: 'buyer' } as const;
  await confirm({ ...flow, OrderID: '7001' }, SAVED_REPLY, 2);
  expect(ApiService.AddAddressApi).toHaveBeenCalledTimes(1);
  expect(update).toHaveBeenCalledWith(expect.objectContaining({ addressId: SAVED._id }));
});

/*
 * Checks the reward actions against a real store and a faked API: placing an order, changing its
 * status, cancelling it and reading a product. Each test signs an account in, queues the replies
 * it needs, dispatches, and then looks at the calls made or at the reward slice. Several tests
 * hold a promise open to look at the state halfway through an action.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { isPageKept } from '@/state/requests';
import {
  rewardSlice,
  updateCartAddressUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { GetRewardProductDetails } from './RewardActions';
import {
  cancelRewardDetailOrder,
  RewardOrderPlace,
  updateRewardOrderStatus,
} from './RewardOrderActions';

// Jest lifts this call above the imports, so the actions already get the fakes when they load. An
// endpoint that isn't listed here is undefined, and calling it would throw.
jest.mock('@/services/api', () => ({
  ApiService: {
    CancelOrder: jest.fn(),
    CancelRewardOrder: jest.fn(),
    GetOrders: jest.fn(),
    RedeemProductDetailsApi: jest.fn(),
    RewardPlaceOrderAPI: jest.fn(),
    WalletApi: jest.fn(),
    updateOrderVendor: jest.fn(),
  },
}));

const placeOrder = jest.mocked(ApiService.RewardPlaceOrderAPI);

let store: ToviStore;
/**
 * Replaces the account in the store; a test can call it again to change the role or to become a
 * guest.
 */
const signIn = (account: object) =>
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));

beforeEach(() => {
  // This also removes the fakes' replies, so the wallet's default reply has to be set after it.
  jest.resetAllMocks();
  jest.mocked(ApiService.WalletApi).mockResolvedValue({});
  // A new store for each test keeps coupon codes and loading flags from leaking into the next.
  store = createToviStore();
  signIn({ _id: 'account-meera', token: 'T', mobile: '5000000001', role: 'user' });
});

// Both rows expect only '12 Mint Lane' of the details, after the house and the street. The first
// falls back to the account's mobile, while the second sends the number entered with the address.
it.each([
  ['12 Mint Lane, Lake Colony, 560001', '', 'Flat 4, North Road, 12 Mint Lane', '5000000001'],
  ['12 Mint Lane', '5000000009', 'Flat 4, North Road, 12 Mint Lane', '5000000009'],
])('sends the address %j to %j', async (details, number, address_line1, contactPhone) => {
  store.dispatch(
    updateCartAddressUIConstraints({
      [AppConstants.CART_HOUSE_NO]: 'Flat 4',
      [AppConstants.CART_STREET_NAME]: 'North Road',
      [AppConstants.CART_ADDRESS_DETAILS]: details,
      [AppConstants.CART_ADDRESS_NUMBER]: number,
      [AppConstants.CART_ADDRESS_LANDMARK]: 'Water tower',
    }),
  );
  placeOrder.mockResolvedValueOnce({ message: 'Order has been placed successfully.' });
  await store.dispatch(RewardOrderPlace('product-1'));
  expect(placeOrder).toHaveBeenCalledWith({
    token: 'T',
    productId: 'product-1',
    address: {
      latitude: '',
      longitude: '',
      contactName: '',
      contactPhone,
      city: '',
      state: '',
      zipcode: '',
      address_line1,
      address_line2: 'Water tower',
    },
  });
});

// The lost reply is an Error that the call resolves with, not a rejection. The coupon code must
// then come from the list of orders, which holds a fresh order for the same product.
it('takes the coins once, also when the reply was lost', async () => {
  const order = {
    _id: 'order-1',
    orderId: 'tovi_1',
    productDetails: { _id: 'coupon-1' },
    couponCode: 'TOVI-1',
    createdAt: new Date().toISOString(),
  };
  placeOrder.mockResolvedValueOnce(new Error());
  jest.mocked(ApiService.GetOrders).mockResolvedValueOnce({ data: { docs: [order] } });
  // Not awaited, so that the second dispatch meets the first one still running. It must yield
  // undefined and send nothing.
  const first = store.dispatch(RewardOrderPlace('coupon-1'));
  expect(await store.dispatch(RewardOrderPlace('coupon-1'))).toBeUndefined();
  expect((await first)?.data?.couponCode).toBe('TOVI-1');
  expect(placeOrder).toHaveBeenCalledTimes(1);
  // The loading flag must be cleared on this path too.
  expect(rewardSlice.read(store.getState())).toMatchObject({
    [AppConstants.REWARD_REDEEM_COUPON_UNLOCK_DATA]: 'TOVI-1',
    [AppConstants.REWARD_CART_ORDER_LOADING]: false,
  });
});

it('keeps the page of a placed order until the payment can begin', async () => {
  placeOrder.mockResolvedValueOnce({ message: 'Order has been placed successfully.' });
  // The `!` is needed because the compiler can't tell that a promise runs its executor at once,
  // which sets `begin` before it is used.
  let begin!: () => void;
  const ready = new Promise<void>((resolve) => (begin = resolve));
  const placing = store.dispatch(RewardOrderPlace('product-1', ready));
  // Lets the waiting promise steps run, so the action gets as far as it can without `ready`.
  await new Promise(setImmediate);
  expect(isPageKept()).toBe(true);
  begin();
  expect(await placing).toBeDefined();
  expect(isPageKept()).toBe(false);
});

// The second reply has data but no code. If the action skipped the write, the second coupon would
// show 'TOVI-1'.
it('keeps no code of an earlier coupon when one comes without', async () => {
  const message = 'Order has been placed successfully.';
  placeOrder.mockResolvedValueOnce({ message, data: { couponCode: 'TOVI-1' } });
  placeOrder.mockResolvedValueOnce({ message, data: {} });
  await store.dispatch(RewardOrderPlace('coupon-1'));
  await store.dispatch(RewardOrderPlace('coupon-2'));
  const { REWARD_REDEEM_COUPON_UNLOCK_DATA: code } = AppConstants;
  expect(rewardSlice.read(store.getState())[code]).toBe('');
});

// The role picks the endpoint, and both get the same arguments. `as const` keeps the endpoint
// names literal, so they can index `ApiService`.
it.each([
  ['user', 'CancelOrder'],
  ['vendor', 'updateOrderVendor'],
] as const)('a %s changes the order by %s', async (role, endpoint) => {
  signIn({ token: 'T', role });
  const data = { _id: 'order-1', orderId: 'tovi_1', orderStatus: 'payment-completed' } as const;
  const message = 'Order updated successfully!';
  jest.mocked(ApiService[endpoint]).mockResolvedValueOnce({ message, data });
  // The transaction id goes out under another key, `razorPayTransactionId`, and the order's id
  // travels as a separate second argument.
  const payment = { orderId: 'order-1', razor_pay_trasaction_id: 'pay_1' };
  await store.dispatch(updateRewardOrderStatus(payment, 'payment-completed'));
  expect(ApiService[endpoint]).toHaveBeenCalledWith(
    { token: 'T', orderStatus: 'payment-completed', razorPayTransactionId: 'pay_1' },
    'order-1',
  );
  // The message kept in the slice is the app's own, not the server's 'Order updated
  // successfully!'.
  const { REWARD_CART_ORDER_STATUS_REQUEST_STATUS: status } = AppConstants;
  expect(rewardSlice.read(store.getState())[status]).toMatchObject({
    status: 'success',
    message: 'Payment successfully completed.',
  });
});

it('takes no payment for an order that is being cancelled', async () => {
  // Holding the reply back keeps the cancellation under way while the payment is tried.
  let cancel!: (reply: object) => void;
  const reply = new Promise<object>((resolve) => (cancel = resolve));
  jest.mocked(ApiService.CancelRewardOrder).mockReturnValueOnce(reply);
  const cancelling = store.dispatch(cancelRewardDetailOrder({ orderId: 'order-1' }));
  await store.dispatch(updateRewardOrderStatus({ orderId: 'order-1' }, 'payment-initiated'));
  // For a user, status changes go through `CancelOrder`, as the test of the roles shows. No call
  // means that the payment's start never reached the server.
  expect(ApiService.CancelOrder).not.toHaveBeenCalled();
  // Without this reply the last line would wait for ever.
  cancel({ message: 'Orders has been cancelled successfully!' });
  expect(await cancelling).toBeDefined();
});

// A guest here is an account without a token. Both actions must stop before they reach the API.
it('asks nothing for a guest', async () => {
  signIn({});
  await store.dispatch(GetRewardProductDetails('product-1'));
  await store.dispatch(RewardOrderPlace('product-1'));
  expect(ApiService.RedeemProductDetailsApi).not.toHaveBeenCalled();
  expect(placeOrder).not.toHaveBeenCalled();
});

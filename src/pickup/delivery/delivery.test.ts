/*
 * Checks the delivery actions against a mocked API and a real store, and courierCharge as a plain
 * function. The action tests dispatch to a seller's store, then look at what was sent and at what
 * the slice holds afterwards. The last test runs one table of wallets and answers through
 * courierCharge and compares the title of the refusal.
 */
import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { answer, sellerStore } from '@/orders/orders.testing';
import { updateUserPickUpOrderUIConstraints, userPickUpOrderSlice } from '@/state/slices';

import { courierCharge } from './courierCharge';
import { updateSelfDelieryOrderStatus, websiteOrdersDeliveryEstimate } from './DeliveryActions';

// Jest lifts this above the imports, so the actions are loaded with the mocked API.
jest.mock('@/services/api');

const {
  USER_PICK_UP_GET_ORDER_DETAIL_DATA: ORDER,
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF: PROOF,
  USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS: STEP,
} = AppConstants;

/**
 * The const assertion keeps the status a literal, as the tracker's type wants it, instead of
 * widening it to string.
 */
const out = { status: 'parcel_picked_up', createdAt: '2027-01-01T08:00:00.000Z' } as const;
const order: Partial<OrderRecord> = { _id: 'order-1', toviDeliveryStatusTracker: [out] };

test('a step goes to the end of the tracker; a refused one can be picked again', async () => {
  const store = sellerStore();
  const fields = () => userPickUpOrderSlice.read(store.getState());
  store.dispatch(updateUserPickUpOrderUIConstraints({ [ORDER]: order, [STEP]: 'Order Delivered' }));
  // Two replies, used in turn: the first has a message and no data and counts as a refusal, the
  // second carries the order and counts as success.
  const send = answer('EditOrder', { message: 'Upload a proof.' }, { data: { _id: 'order-1' } });
  await store.dispatch(updateSelfDelieryOrderStatus(false));
  // The time is made when the step is sent, so only its being a string is checked.
  const delivered = { status: 'parcel_delivered', createdAt: expect.any(String) as string };
  expect(send).toHaveBeenCalledWith('order-1', {
    token: 'T',
    deliveryVendorStatus: 'parcel_delivered',
    toviDeliveryStatusTracker: [out, delivered],
  });
  // After the refusal the order still has its old tracker, while the picked step is emptied, so
  // that the same step can be picked anew.
  expect(fields()).toMatchObject({
    [ORDER]: order,
    [STEP]: '',
    [AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS]: {
      status: AppConstants.ERROR,
      message: 'Upload a proof.',
    },
  });

  const photo = { path: 'a.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1, file_url: 'u' };
  store.dispatch(updateUserPickUpOrderUIConstraints({ [PROOF]: photo }));
  await store.dispatch(updateSelfDelieryOrderStatus(true));
  // With true the photo's file_url goes out alone: the match is exact, so a status or a tracker in
  // this request would fail the test.
  expect(send).toHaveBeenLastCalledWith('order-1', { token: 'T', productDeliveryImage: 'u' });
  expect(fields()).toMatchObject({ [ORDER]: { _id: 'order-1' }, [PROOF]: '' });
});

test('the courier is asked for six kilograms at most, and not without a place to go to', async () => {
  const store = sellerStore();
  const ask = answer('offlineOrderToviDeliveryStatus', { success: true }, {});
  // An address without coordinates must stop the action before any request.
  await store.dispatch(websiteOrdersDeliveryEstimate({ totalWeight: 9, userAddress: {} }));
  expect(ask).not.toHaveBeenCalled();
  const userAddress = { latitude: 28.5, longitude: 77.1 };
  await store.dispatch(websiteOrdersDeliveryEstimate({ totalWeight: 9, userAddress }));
  // The weight of 9 is cut to 6 on its way out.
  expect(ask).toHaveBeenCalledWith(expect.objectContaining({ totalWeight: 6, vendorId: 'kusum' }));
});

// The columns are the case's name, the wallet balance, the courier's answer and the expected
// title, undefined where the courier comes. Rows without an answer fall back on the order's charge
// of 45: a balance of 45 is refused and 46 passes. The dear delivery has its own price of 50,
// which beats 46 although the courier is willing.
test.each([
  ['a wallet that holds just the charge', 45, undefined, 'INSUFFICIENT WALLET BALANCE'],
  ['a wallet that holds more', 46, undefined, undefined],
  [
    'a refusal',
    46,
    { success: true, data: { toviDelivery: false, reason: 'Too far.' } },
    'Too far.',
  ],
  [
    'a dear delivery',
    46,
    { success: true, data: { toviDelivery: true, price: '50' } },
    'INSUFFICIENT WALLET BALANCE',
  ],
  ['a failure', 46, { message: 'Try later.' }, 'Try later.'],
])('%s decides whether the courier comes', (_, walletBalance, reply, refusal) => {
  const sent = { shippingAmount: 45, vendorId: { _id: 'asha', walletBalance } };
  expect(courierCharge(sent, reply).refusal?.title).toBe(refusal);
});

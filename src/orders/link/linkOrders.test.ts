/*
 * Runs the actions for orders by link against a real store, with the API and the device id mocked.
 * `fill` puts the form into a state, `answer` sets what an endpoint replies, and the tests compare
 * the request sent with the form left behind. Several tests leave a request hanging on purpose, to
 * check what a late or overtaken reply may still change.
 */
import { AppConstants } from '@/model/constants';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { ToviStore } from '@/state/store';

import { cancelOrder, updateOrderDetail } from '../OrderChangeActions';
import { answer, HOME, rows, sellerStore } from '../orders.testing';
import { addOrderDeliveryEstimate } from './EstimateActions';
import { createOrder } from './LinkOrderActions';
import { updateOrderAmount } from './PaymentOrderActions';

// A fixed id spares the tests the device and keeps the requests the same at each run.
jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'device' }));
jest.mock('@/services/api');

const { ERROR, SUCCESS } = AppConstants;

let store: ToviStore;
const form = () => addOrderSlice.read(store.getState());
const fill = (changes: Parameters<typeof updateAddOrderUIConstraints>[0]) =>
  store.dispatch(updateAddOrderUIConstraints(changes));

// A new store for each test, so that no form, status or pending request carries over.
beforeEach(() => {
  store = sellerStore();
});

describe('an order by link', () => {
  const address = { ...HOME, region: { latitude: 28, longitude: 76 } };
  // Writes the price straight into the form, as if the courier had already answered.
  const estimate = (price: string | number) =>
    fill({ [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE]: { toviDelivery: true, price } });
  // Creates the order, checks that the callback got the reply, and returns the body of the
  // request, so that tests can judge what was sent.
  const create = async () => {
    const send = answer('CreateOrderAPI', { data: { _id: 'order-8' } });
    const callback = jest.fn();
    await store.dispatch(createOrder({}, callback));
    expect(callback).toHaveBeenCalledWith(SUCCESS, { _id: 'order-8' });
    const [order] = send.mock.lastCall as [object];
    return order;
  };

  beforeEach(() => {
    // The third row has a price but no name, which makes the amount differ from the sum of the
    // listed products.
    fill({
      [AppConstants.ADD_ORDERS]: [...rows('10', '20'), { index: 2, price: '5' }],
      [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '5000000001',
      [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address,
    });
  });

  // A price of 60 is still within the share, while 60.5 is over it even as text and although the
  // seller is paid directly. For an address by the buyer, a price of 90 has no effect on the
  // status.
  it.each([
    ['seller', 'self', 60, 'payment-completed'],
    // The screen shows whole paise.
    ['seller', 'self', 60.003, 'payment-completed'],
    ['seller', 'self', '60.5', 'drafted'],
    ['seller', 'tovi', 45, 'order-place'],
    ['seller', 'tovi', 61, 'drafted'],
    ['buyer', 'self', 90, 'order-place'],
  ] as const)('of a %s, paid to %s, courier %s', async (by, mode, price, orderStatus) => {
    fill({ [AppConstants.ADD_ORDER_ADD_ADDRESS]: by, [AppConstants.ADD_ORDER_PAYMENT_MODE]: mode });
    estimate(price);
    const order = await create();
    // All three rows count and add up to 35, but only the two with names are listed.
    expect(order).toMatchObject({ orderStatus, orderQuantity: 3, orderAmount: 35 });
    expect(order).toHaveProperty('productItemList.length', 2);
    expect('userAddress' in order).toBe(by === 'seller');
  });

  it('waits for no other customer’s', async () => {
    // The first request never settles; its mock only signals that it was sent. Awaiting its
    // dispatch would hang the test, so the outer promise waits for the signal alone.
    await new Promise<void>((isSent) => {
      answer('CreateOrderAPI').mockImplementationOnce(() => new Promise(() => isSent()));
      void store.dispatch(createOrder({}));
    });
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '5000000002' });
    // The second customer's order has to be sent and answered while the first is still hanging.
    expect(await create()).toMatchObject({ buyerPhoneNumber: '5000000002' });
  });

  it('is not made for the seller himself', async () => {
    // This is the seller's own number in the test store. The action has to stop before the API is
    // called.
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '51' });
    const send = answer('CreateOrderAPI');
    await store.dispatch(createOrder({}));
    expect(send).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS].status).toBe(ERROR);
  });

  it('never keeps the courier’s price for another address or after a failure', async () => {
    const held = () => form()[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE];
    // An old price has to vanish although the reply says `success: true`, because the courier
    // declined.
    estimate(45);
    answer('offlineOrderToviDeliveryStatus', {
      success: true,
      data: { toviDelivery: false, reason: 'Too far' },
    });
    await store.dispatch(addOrderDeliveryEstimate());
    expect(held()).toBeUndefined();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS]).toMatchObject({ message: 'Too far' });

    estimate(45);
    // Neither a new name nor an equal copy of the address may drop the price. The clone is a
    // different object with the same values, so a comparison by reference would fail here.
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_NAME]: 'Meera' });
    // The address book answers late, with what is known already.
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: structuredClone(address) });
    expect(held()?.price).toBe(45);
    answer('offlineOrderToviDeliveryStatus', {
      success: true,
      data: { toviDelivery: true, price: 50 },
    });
    // Not awaited, so that the address changes while the question is under way. The reply of 50
    // belongs to longitude 76 and must not be kept for 77, yet the loading flag still has to be
    // cleared.
    const asked = store.dispatch(addOrderDeliveryEstimate());
    const elsewhere = { ...address, region: { latitude: 28, longitude: 77 } };
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: elsewhere });
    await asked;
    expect(held()).toBeUndefined();
    expect(form()[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING]).toBe(false);
  });

  // The text '0' is a real price and is sent as 0, whereas the number 0 gives way to the order's
  // own 40. A fraction of a paisa is rounded off.
  it.each([
    ['0', 0],
    [0, 40],
    ['62.5', 62.5],
    [60.003, 60],
  ])('books the courier: estimate %p', async (price, shippingAmount) => {
    const order = { _id: 'order-8', orderId: 'tovi_8', shippingAmount: 40 };
    fill({ [AppConstants.ADD_ORDER_DATA]: order });
    estimate(price);
    const send = answer('UpdateOrderDetailAPI', { message: 'Order updated successfully!' });
    await store.dispatch(updateOrderDetail(undefined, jest.fn()));
    expect(send).toHaveBeenCalledWith({ orderId: 'tovi_8', token: 'T', shippingAmount });
  });

  // The new store holds no order, so both actions stop with a message and call nobody back.
  it('without an id is neither changed nor cancelled', async () => {
    const callback = jest.fn();
    await store.dispatch(cancelOrder(callback));
    await store.dispatch(updateOrderDetail('payment-completed', callback));
    expect(callback).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS].message).toBe(
      'Order ID is not available.',
    );
  });

  it('is not cancelled once it was paid on another device', async () => {
    const order = { _id: 'order-8', orderId: 'tovi_8', orderStatus: 'order-place' } as const;
    // The form still holds the unpaid state while the server already reports the payment, so the
    // cancellation has to go by the server's answer.
    fill({ [AppConstants.ADD_ORDER_DATA]: order });
    answer('singleOrderDetail', { data: { ...order, orderStatus: 'payment-completed' } });
    const cancel = answer('CancelOrderAPI');
    await store.dispatch(cancelOrder(jest.fn()));
    expect(cancel).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS]).toMatchObject({
      status: ERROR,
      message: 'This order was placed meanwhile, so it was not cancelled.',
    });
  });

  it('can be paid by the newest of the gateway’s orders', async () => {
    const gatewayOrder = (razorPayOrderId: string) => ({
      data: { _id: 'order-8', razorPayOrderId },
    });
    // Assigned inside the promise below, whose executor runs at once; TypeScript can't see that
    // and needs the `!`.
    let replyLate!: (reply: object) => void;
    answer('UpdateOrderAmountAPI')
      .mockReturnValueOnce(new Promise((resolve) => (replyLate = resolve)))
      .mockResolvedValueOnce(gatewayOrder('new'));
    const payment = { _id: 'order-8', payableAmount: 180, paymentMode: 'ToviPayment' } as const;
    const [onEarly, onNew] = [jest.fn(), jest.fn()];
    // Has to start first to get the pending reply, and can't be awaited yet. The newer request
    // finishes before the old reply is released, and the older callback must then stay silent.
    const early = store.dispatch(updateOrderAmount(payment, onEarly));
    await store.dispatch(updateOrderAmount(payment, onNew));
    expect(onNew).toHaveBeenCalledWith(SUCCESS, gatewayOrder('new').data);
    replyLate(gatewayOrder('old'));
    await early;
    expect(onEarly).not.toHaveBeenCalled();
  });
});

/*
 * Tests the thunks that read an order, ask for its courier and change its status, against a mocked
 * API and a real store. Replies are queued with `answer`, a thunk is dispatched, and then the
 * slices or the callback are examined.
 */
import { AppConstants } from '@/model/constants';
import { addOrderSlice, userPickUpOrderSlice } from '@/state/slices';
import type { ToviStore } from '@/state/store';

import { getSingleOrderDetail, getSingleOrderDunzoStatus, updateOrderStatus } from './OrderActions';
import { answer, sellerStore } from './orders.testing';

// Jest hoists this above the imports, so the actions get the mocked API when they load.
jest.mock('@/services/api');

const { ERROR, SUCCESS } = AppConstants;

let store: ToviStore;
/**
 * A function, because the state has to be read again after each dispatch.
 */
const form = () => addOrderSlice.read(store.getState());

// A new store for each test keeps the order and statuses of one from reaching the next.
beforeEach(() => {
  store = sellerStore();
});

describe('an order on its screen', () => {
  const FETCHED = 'Order fetched successfully!';

  it('stays when the reply for an earlier one comes late', async () => {
    // Assigned as soon as the promise below is constructed, which is why the `!` holds by the time
    // it is called.
    let replyLate!: (reply: object) => void;
    answer('singleOrderDetail')
      .mockReturnValueOnce(new Promise((resolve) => (replyLate = resolve)))
      .mockResolvedValueOnce({ message: FETCHED, data: { _id: 'new', orderAmount: 5 } });
    // Not awaited here: its reply is held back until the newer request is done, so waiting would
    // never end.
    const early = store.dispatch(getSingleOrderDetail('old'));
    await store.dispatch(getSingleOrderDetail('new'));
    replyLate({ message: FETCHED, data: { _id: 'old' } });
    await early;
    expect(form()[AppConstants.ORDER_DETAIL_DATA]._id).toBe('new');
    // The late reply must neither replace the newer order nor leave the screen loading.
    expect(form()[AppConstants.ORDER_DETAIL_REQUEST_LOADING]).toBe(false);
  });

  it('says so when it can’t be read', async () => {
    answer('singleOrderDetail', new Error('Network request failed'));
    await store.dispatch(getSingleOrderDetail('old'));
    expect(form()).toMatchObject({
      [AppConstants.ORDER_DETAIL_REQUEST_LOADING]: false,
      [AppConstants.ORDER_DETAIL_REQUEST_STATUS]: {
        status: ERROR,
        message: 'Please try again',
      },
    });
  });

  it('can have no courier yet', async () => {
    // This message stands for an order without a courier, and the callback is to get success with
    // an empty object, not an error.
    answer('GetDunzoStatus', { message: "Cannot read property 'data' of undefined" });
    const callback = jest.fn();
    await store.dispatch(getSingleOrderDunzoStatus('order-8', callback));
    expect(callback).toHaveBeenCalledWith(SUCCESS, {});
  });

  it('changes its status; failures of pick-ups depend on where they come from', async () => {
    const change = { orderId: 'order-8', deliveryType: 'ToviDelivery', deliveryAmount: 0 } as const;
    const orderData = { createdFrom: 'microwebsite' };
    // Three replies for the three changes below, in order. The empty ones lack `success` and so
    // count as failures.
    const send = answer('updateOrderVendor', { success: true }, {}, {});
    const callback = jest.fn();
    const pickUp = () =>
      userPickUpOrderSlice.read(store.getState())[AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS]
        .status;
    await store.dispatch(
      updateOrderStatus({ ...change, orderData }, 'order-ready-to-pickup', callback),
    );
    expect(send).toHaveBeenCalledWith(
      { token: 'T', orderStatus: 'order-ready-to-pickup', orderDeliveryMode: 'ToviDelivery' },
      'order-8',
    );
    expect(callback).toHaveBeenCalledWith(SUCCESS);

    // Forgets the first call, without which the check that nothing was called would fail.
    callback.mockReset();
    await store.dispatch(updateOrderStatus({ ...change, pickUpBy: 'User' }, '', callback));
    expect(pickUp()).toBe(ERROR);
    expect(callback).not.toHaveBeenCalled();
    // The same failure, but coming from 'PaymentMethod': it gets a status of its own and the
    // callback hears of it, while above the status is a plain error and the callback stays silent.
    await store.dispatch(
      updateOrderStatus({ ...change, pickUpBy: 'User', from: 'PaymentMethod' }, '', callback),
    );
    expect(pickUp()).toBe('AUTOPICKUPFAILED');
    expect(callback).toHaveBeenCalledWith(ERROR);
  });
});

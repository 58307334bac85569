import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import type { CallConfirmationMessage } from '@/state/records/calls';
import type { OrderChoice, OrderItem, OrderRecord } from '@/state/records/orders';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateShoppingUIConstraints,
  updateUserUIConstraints,
  userPickUpOrderSlice,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import {
  addOrder,
  addOrderDeliveryEstimate,
  cancelOrder,
  confirmOrder,
  createInventoryList,
  createOrder,
  editOrder,
  getSingleOrderDetail,
  getSingleOrderDunzoStatus,
  removeInventoryList,
  updateOrderDetail,
  updateOrderStatus,
} from './OrderActions';
import { goodsAmount } from './rules';

jest.mock('@/platform/device/device', () => ({ deviceId: async () => 'device' }));
jest.mock('@/services/api', () => ({
  ApiService: new Proxy({} as Record<string, jest.Mock>, {
    get: (mocks, name: string) => (mocks[name] ??= jest.fn()),
  }),
}));

type Endpoint = keyof typeof ApiService;
const answer = (name: Endpoint, ...replies: object[]) => {
  const mock = (ApiService[name] as unknown as jest.Mock).mockReset();
  replies.forEach((reply) => mock.mockResolvedValueOnce(reply));
  return mock;
};

const { ERROR, SUCCESS } = AppConstants;
const ADDED = { message: 'Order created successfully!' };
const HOME = { address_line1: '', address_line2: 'Lotus Avenue', city: 'Sundarpur', state: 'X' };
const byTovi: OrderChoice = { deliveryType: 'tovi', paymentType: 'self' };

let store: ToviStore;
const form = () => addOrderSlice.read(store.getState());
const shopping = () => shoppingSlice.read(store.getState());
const fill = (changes: Parameters<typeof updateAddOrderUIConstraints>[0]) =>
  store.dispatch(updateAddOrderUIConstraints(changes));
const rows = (...prices: string[]) =>
  prices.map((price, index) => ({ index, product_description: `Sweet ${index}`, price }));

beforeEach(() => {
  store = createToviStore();
  store.dispatch(
    updateUserUIConstraints({
      [AppConstants.USER_DATA]: { _id: 'kusum', token: 'T', agentVendor: 'gopal', mobile: '51' },
    }),
  );
});

test('money is added up exactly', () => {
  expect(goodsAmount([{ price: '10' }, { price: '' }, { price: 0 }, { price: '2.5' }])).toBe(12.5);
  expect(goodsAmount([{ price: '0.1' }, { price: 0.2 }, {}])).toBe(0.3);
});

test('rows of goods', () => {
  const add = () => store.dispatch(createInventoryList({ product_description: '', price: 0 }));
  const indexes = () => form()[AppConstants.ADD_ORDERS]?.map(({ index }) => index);
  const complete = (index: number) =>
    store.dispatch(createInventoryList({ index, product_description: 'Fudge', price: '10' }));

  add();
  add();
  expect(indexes()).toEqual([0]);
  [0, 1, 2].forEach((index) => {
    complete(index);
    add();
  });
  store.dispatch(removeInventoryList(1));
  store.dispatch(removeInventoryList(3));
  add();
  expect(indexes()).toEqual([0, 2, 3]);
  expect(form()[AppConstants.ADD_ORDER_COUNT]).toBe('3');

  fill({ [AppConstants.ADD_ORDER_COUNT]: '9' });
  complete(3);
  expect(form()[AppConstants.ADD_ORDER_COUNT]).toBe('9');
});

describe('an order of a call', () => {
  const confirmation = () => shopping()[AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT];

  beforeEach(() => {
    store.dispatch(
      updateShoppingUIConstraints({
        [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: {
          event: 'connected',
          room: 'tovi_1',
          userId: 'meera',
          token: 'room key',
          type: 'vendor',
        },
        [AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]: { address: HOME },
      }),
    );
    fill({
      [AppConstants.ADD_ORDERS]: rows('10.5', '20.25'),
      [AppConstants.ADD_ORDER_COUNT]: '5',
      [AppConstants.ADD_ORDER_WEIGHT]: 2,
    });
  });

  const ask = async () => {
    const send = answer('CreateCall', { data: { event: 'orderconfirmation' } });
    await store.dispatch(confirmOrder(byTovi));
    return send;
  };

  /** What the message handler stores when the buyer says yes. */
  const accept = (items: OrderItem[]) => {
    const message: CallConfirmationMessage = {
      orderConfirmationStatus: AppConstants.ORDER_CONFIRMATION_ACCEPTED,
      order: { productItemList: items },
    };
    store.dispatch(
      updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: message }),
    );
  };

  const close = () =>
    fill({
      [AppConstants.ADD_ORDERS]: undefined,
      [AppConstants.ADD_ORDER_COUNT]: 0,
      [AppConstants.ADD_ORDER_WEIGHT]: undefined,
      [AppConstants.ADD_ORDER_EDIT_DATA]: undefined,
    });

  it('goes to the buyer, with the seller’s shop and the address as it is', async () => {
    expect(await ask()).toHaveBeenCalledWith(
      expect.objectContaining({
        event: 'orderconfirmation',
        orderConfirmationStatus: 'order_confirmation_pending',
        room: 'tovi_1',
        token: 'T',
        order: expect.objectContaining({
          vendorId: 'gopal',
          orderAmount: 30.75,
          orderQuantity: 2,
          orderAddress: expect.objectContaining({ address_line1: '' }) as object,
        }) as object,
      }),
    );
    expect(confirmation()).toBe('order_confirmation_pending');
  });

  it.each([
    ['refused', { message: 'No' }],
    ['not reached', { status: 'error' }],
  ])('leaves the form usable when the call service was %s', async (_, reply) => {
    answer('CreateCall', reply);
    await store.dispatch(confirmOrder(byTovi));
    expect(confirmation()).toBeUndefined();
  });

  it('keeps an answer that comes before the question counts as sent', async () => {
    answer('CreateCall').mockImplementation(async () => {
      store.dispatch(
        updateShoppingUIConstraints({
          [AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: 'order_confirmation_accepted',
        }),
      );
      return { data: { event: 'orderconfirmation' } };
    });
    await store.dispatch(confirmOrder(byTovi));
    expect(confirmation()).toBe('order_confirmation_accepted');
  });

  it('is recorded as it was asked for, pieces counted', async () => {
    await ask();
    accept([
      { name: 'Sweet 0', price: '10.5' },
      { name: 'Sweet 1', price: '20.25' },
    ]);
    const send = answer('AddOrder', ADDED);
    const onAdded = jest.fn();
    await store.dispatch(addOrder(byTovi, onAdded));
    expect(send).toHaveBeenCalledWith(
      expect.objectContaining({
        vendorId: 'kusum',
        orderAmount: 30.75,
        orderQuantity: 5,
        totalWeight: 2,
        orderRoomId: 'tovi_1',
        orderAddress: expect.objectContaining({ address_line1: 'Sundarpur' }) as object,
      }),
    );
    expect(onAdded).toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS].status).toBe(SUCCESS);
  });

  it.each([
    ['right after an item was taken out', () => fill({ [AppConstants.ADD_ORDERS]: [] })],
    ['after the form was closed', close],
  ])('is recorded as it was accepted %s', async (_, change) => {
    await ask();
    change();
    accept([{ name: 'Sweet 1', price: '20.25' }]);
    const send = answer('AddOrder', ADDED);
    await store.dispatch(addOrder(byTovi));
    expect(send).toHaveBeenCalledWith(
      expect.objectContaining({
        orderAmount: 20.25,
        orderQuantity: 1,
        totalWeight: 2,
        productItemList: [{ name: 'Sweet 1', price: '20.25' }],
      }),
    );
  });

  it('is changed and not added when the form that changes it was closed', async () => {
    fill({ [AppConstants.ADD_ORDER_EDIT_DATA]: { _id: 'order-7' } as OrderRecord });
    await ask();
    close();
    accept([{ name: 'Sweet 1', price: '20.25' }]);
    const send = answer('EditOrder', { message: 'Order updated successfully!' });
    await store.dispatch(editOrder({ deliveryType: 'self', paymentType: 'self' }));
    expect(send).toHaveBeenCalledWith(
      'order-7',
      expect.objectContaining({ orderAmount: 20.25, orderDeliveryMode: 'SelfDelivery' }),
    );
  });

  it('is looked for among the orders of the call when no answer came', async () => {
    answer('AddOrder', new TypeError('Failed to fetch'));
    const ask = answer('CreateCall', { data: { event: 'orders' } });
    const onAdded = jest.fn();
    await store.dispatch(addOrder(byTovi, onAdded));
    expect(onAdded).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_LOADING]).toBe(false);
    await new Promise((resolve) => setTimeout(resolve));
    expect(ask).toHaveBeenCalledWith(expect.objectContaining({ event: 'orders', room: 'tovi_1' }));
  });
});

describe('an order by link', () => {
  const address = { ...HOME, region: { latitude: 28, longitude: 76 } };
  const estimate = (price: string | number) =>
    fill({ [AppConstants.ADD_ORDER_DELIVERY_ESTIMATE]: { toviDelivery: true, price } });
  const create = async () => {
    const send = answer('CreateOrderAPI', { data: { _id: 'order-8' } });
    const callback = jest.fn();
    await store.dispatch(createOrder({}, callback));
    expect(callback).toHaveBeenCalledWith(SUCCESS, { _id: 'order-8' });
    const [order] = send.mock.lastCall as [object];
    return order;
  };

  beforeEach(() => {
    fill({
      [AppConstants.ADD_ORDERS]: [...rows('10', '20'), { index: 2, price: '5' }],
      [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '5000000001',
      [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address,
    });
  });

  it.each([
    ['seller', 'self', 60, 'payment-completed'],
    ['seller', 'self', '60.5', 'drafted'],
    ['seller', 'tovi', 45, 'order-place'],
    ['seller', 'tovi', 61, 'drafted'],
    ['buyer', 'self', 90, 'order-place'],
  ] as const)('of a %s, paid to %s, courier %s', async (by, mode, price, orderStatus) => {
    fill({ [AppConstants.ADD_ORDER_ADD_ADDRESS]: by, [AppConstants.ADD_ORDER_PAYMENT_MODE]: mode });
    estimate(price);
    const order = await create();
    expect(order).toMatchObject({ orderStatus, orderQuantity: 3, orderAmount: 35 });
    expect(order).toHaveProperty('productItemList.length', 2);
    expect('userAddress' in order).toBe(by === 'seller');
  });

  it('is not made for the seller himself', async () => {
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: '51' });
    const send = answer('CreateOrderAPI');
    await store.dispatch(createOrder({}));
    expect(send).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS].status).toBe(ERROR);
  });

  it('never keeps the courier’s price for another address or after a failure', async () => {
    const held = () => form()[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE];
    estimate(45);
    answer('offlineOrderToviDeliveryStatus', {
      success: true,
      data: { toviDelivery: false, reason: 'Too far' },
    });
    await store.dispatch(addOrderDeliveryEstimate());
    expect(held()).toBeUndefined();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS]).toMatchObject({ message: 'Too far' });

    estimate(45);
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_NAME]: 'Meera' });
    expect(held()?.price).toBe(45);
    answer('offlineOrderToviDeliveryStatus', {
      success: true,
      data: { toviDelivery: true, price: 50 },
    });
    const asked = store.dispatch(addOrderDeliveryEstimate());
    fill({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: { ...address, city: 'Elsewhere' } });
    await asked;
    expect(held()).toBeUndefined();
    expect(form()[AppConstants.ADD_ORDER_DELIVERY_ESTIMATE_LOADING]).toBe(false);
  });

  it.each([
    ['0', 0],
    [0, 40],
    ['62.5', 62.5],
  ])('books the courier: estimate %p', async (price, shippingAmount) => {
    const order = { _id: 'order-8', orderId: 'tovi_8', shippingAmount: 40 };
    fill({ [AppConstants.ADD_ORDER_DATA]: order });
    estimate(price);
    const send = answer('UpdateOrderDetailAPI', { message: 'Order updated successfully!' });
    await store.dispatch(updateOrderDetail(undefined, jest.fn()));
    expect(send).toHaveBeenCalledWith({ orderId: 'tovi_8', token: 'T', shippingAmount });
  });

  it('without an id is neither changed nor cancelled', async () => {
    const callback = jest.fn();
    await store.dispatch(cancelOrder(callback));
    await store.dispatch(updateOrderDetail('payment-completed', callback));
    expect(callback).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS].message).toBe(
      'Order ID is not available.',
    );
  });
});

describe('an order on its screen', () => {
  const FETCHED = 'Order fetched successfully!';

  it('stays when the reply for an earlier one comes late', async () => {
    let replyLate!: (reply: object) => void;
    answer('singleOrderDetail')
      .mockReturnValueOnce(new Promise((resolve) => (replyLate = resolve)))
      .mockResolvedValueOnce({ message: FETCHED, data: { _id: 'new', orderAmount: 5 } });
    const early = store.dispatch(getSingleOrderDetail('old'));
    await store.dispatch(getSingleOrderDetail('new'));
    replyLate({ message: FETCHED, data: { _id: 'old' } });
    await early;
    expect(form()[AppConstants.ORDER_DETAIL_DATA]._id).toBe('new');
    expect(form()[AppConstants.ORDER_DETAIL_REQUEST_LOADING]).toBe(false);
  });

  it('says so when it can’t be read', async () => {
    answer('singleOrderDetail', new Error('Network request failed'));
    await store.dispatch(getSingleOrderDetail('old'));
    expect(form()).toMatchObject({
      [AppConstants.ORDER_DETAIL_REQUEST_LOADING]: false,
      [AppConstants.ORDER_DETAIL_REQUEST_STATUS]: {
        status: ERROR,
        message: 'Network request failed',
      },
    });
  });

  it('can have no courier yet', async () => {
    answer('GetDunzoStatus', { message: "Cannot read property 'data' of undefined" });
    const callback = jest.fn();
    await store.dispatch(getSingleOrderDunzoStatus('order-8', callback));
    expect(callback).toHaveBeenCalledWith(SUCCESS, {});
  });

  it('changes its status; failures of pick-ups depend on where they come from', async () => {
    const change = { orderId: 'order-8', deliveryType: 'ToviDelivery', deliveryAmount: 0 } as const;
    const orderData = { createdFrom: 'microwebsite' };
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

    callback.mockReset();
    await store.dispatch(updateOrderStatus({ ...change, pickUpBy: 'User' }, '', callback));
    expect(pickUp()).toBe(ERROR);
    expect(callback).not.toHaveBeenCalled();
    await store.dispatch(
      updateOrderStatus({ ...change, pickUpBy: 'User', from: 'PaymentMethod' }, '', callback),
    );
    expect(pickUp()).toBe('AUTOPICKUPFAILED');
    expect(callback).toHaveBeenCalledWith(ERROR);
  });
});

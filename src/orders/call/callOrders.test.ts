/*
 * Plays the shop's side of an order in a call, with a new store for each test and a mocked API.
 * The set-up puts a connected call and a filled form into the state, confirmOrder sends the
 * question, accept writes the buyer's answer, and the test then dispatches addOrder or editOrder
 * itself. The form can change between question and answer, so several tests check that the
 * recorded order follows what was asked and accepted.
 */
import { AppConstants } from '@/state/constants';
import type { CallConfirmationMessage } from '@/state/records/calls';
import type { OrderChoice, OrderItem, OrderRecord } from '@/state/records/orders';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { ToviStore } from '@/state/store';

import { answer, HOME, rows, sellerStore } from '../orders.testing';
import { addOrder, confirmOrder, editOrder } from './CallOrderActions';

jest.mock('@/platform/device/device', () => ({ deviceId: async () => 'device' }));
// A method becomes a mock when it is first read and stays the same one afterwards, so a reply set
// by a test reaches the code that calls the method later.
jest.mock('@/services/api', () => ({
  ApiService: new Proxy({} as Record<string, jest.Mock>, {
    get: (mocks, name: string) => (mocks[name] ??= jest.fn()),
  }),
}));

const ADDED = { message: 'Order created successfully!' };
const byTovi: OrderChoice = { deliveryType: 'tovi', paymentType: 'self' };

let store: ToviStore;
const form = () => addOrderSlice.read(store.getState());
const shopping = () => shoppingSlice.read(store.getState());
const fill = (changes: Parameters<typeof updateAddOrderUIConstraints>[0]) =>
  store.dispatch(updateAddOrderUIConstraints(changes));

beforeEach(() => {
  store = sellerStore();
});

describe('an order of a call', () => {
  const confirmation = () => shopping()[AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT];

  // Runs after the outer beforeEach, which must have replaced the store first.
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
    // The typed count of 5 differs from the two rows, which lets the tests tell pieces from rows.
    // The prices add up to 10.5 + 20.25 = 30.75.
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
    // Nothing is recorded by storing this message: that waits until the test dispatches an action.
    const message: CallConfirmationMessage = {
      orderConfirmationStatus: AppConstants.ORDER_CONFIRMATION_ACCEPTED,
      order: { productItemList: items },
    };
    store.dispatch(
      updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]: message }),
    );
  };

  // Clears the fields of the form but not the order that was asked, which a later acceptance still
  // needs.
  const close = () =>
    fill({
      [AppConstants.ADD_ORDERS]: undefined,
      [AppConstants.ADD_ORDER_COUNT]: 0,
      [AppConstants.ADD_ORDER_WEIGHT]: undefined,
      [AppConstants.ADD_ORDER_EDIT_DATA]: undefined,
    });

  it('goes to the buyer, with the seller’s shop and the address as it is', async () => {
    // The question carries a quantity of 2, the number of rows, though 5 is typed in the form.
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
    // The acceptance is stored while the request is still under way. When the request resolves,
    // confirmOrder must not write pending over it.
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
    // Both rows were accepted, so the typed 5 holds here, where the question said 2.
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
    expect(form()[AppConstants.ADD_ORDER_REQUEST_STATUS].status).toBe(AppConstants.SUCCESS);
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
    // One of two items is left, so the typed 5 gives way to 1. After close the form has no weight
    // any more, and the 2 has to come from what was asked.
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
    // Has to be set before the question: close clears it in the form, and order-7 must then come
    // from what was asked.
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
    // A fetch that throws leaves open whether the server made the order, so onAdded must not run
    // yet.
    answer('AddOrder', new TypeError('Failed to fetch'));
    const ask = answer('CreateCall', { data: { event: 'orders' } });
    const onAdded = jest.fn();
    await store.dispatch(addOrder(byTovi, onAdded));
    expect(onAdded).not.toHaveBeenCalled();
    expect(form()[AppConstants.ADD_ORDER_REQUEST_LOADING]).toBe(false);
    // One turn of the timer queue lets pending promise callbacks finish before the request is
    // checked.
    await new Promise((resolve) => setTimeout(resolve));
    expect(ask).toHaveBeenCalledWith(expect.objectContaining({ event: 'orders', room: 'tovi_1' }));
  });
});

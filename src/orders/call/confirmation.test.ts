/*
 * Drives the talk about an order from both ends of a call, on a faked clock and with a mocked API.
 * On the shop's side ask sends a question and hear delivers an answer, which hearConfirmation
 * matches with the asked order, trims to the items left and, if accepted, records without a
 * further step by the test. On the buyer's side no question is asked first, so hear stores the
 * message as an open question for answerOrder. The asked order outlives the form, and the refill
 * of the form runs on a timer, so the order of these steps and the time between them matter.
 */
import { applyCallMessage } from '@/calls/events/callMessages';
import { AppConstants } from '@/model/constants';
import type { CallPayload, OrderConfirmationStatus } from '@/model/records/calls';
import type { OrderChoice, OrderItem, OrderRecord } from '@/model/records/orders';
import { showAlert } from '@/platform/dialogs/alerts';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  updateShoppingUIConstraints,
} from '@/state/slices';
import type { ToviStore } from '@/state/store';

import { answer, HOME, rows, sellerStore } from '../orders.testing';
import { finishAgreed } from './CallOrderActions';
import {
  answerOrder,
  confirmOrder,
  hearConfirmation,
  leaveOrder,
  resetAddOrdersData,
} from './confirmation';

jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'device' }));
jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/api');

const {
  ADD_ORDERS,
  ADD_ORDER_COUNT,
  ADD_ORDER_EDIT_DATA,
  ADD_ORDER_REQUEST_STATUS,
  ADD_ORDER_WEIGHT,
  ORDER_CONFIRMATION_ACCEPTED,
  ORDER_CONFIRMATION_CANCELLED,
  ORDER_CONFIRMATION_PENDING,
} = AppConstants;

const ADDED = { message: 'Order created successfully!' };
/**
 * Names the event that was sent, as a delivered message does; REFUSED and OFFLINE stand for
 * replies after which the message counts as not sent.
 */
const SENT = { data: { event: 'orderconfirmation' } };
const REFUSED = { success: false, message: 'No' };
const OFFLINE = { status: 'error' };
const byTovi: OrderChoice = { deliveryType: 'tovi', paymentType: 'self' };
const bySeller: OrderChoice = { deliveryType: 'self', paymentType: 'self' };
const items: OrderItem[] = [
  { name: 'Sweet 0', price: '10.5' },
  { name: 'Sweet 1', price: '20.25' },
];

let store: ToviStore;
const form = () => addOrderSlice.read(store.getState());
const confirmation = () =>
  shoppingSlice.read(store.getState())[AppConstants.SHOPPING_VENDOR_CALLING_CONFIRM_ALERT];
const fill = (changes: Parameters<typeof updateAddOrderUIConstraints>[0]) =>
  store.dispatch(updateAddOrderUIConstraints(changes));

beforeEach(() => {
  // Fakes Date as well as the timers, so question ids, which come from Date.now(), change only
  // when a test moves the clock.
  jest.useFakeTimers();
  // The mock is shared by the whole file, and calls from an earlier test would spoil a check that
  // nothing was shown.
  jest.mocked(showAlert).mockClear();
  store = sellerStore();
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
  fill({ [ADD_ORDERS]: rows('10.5', '20.25'), [ADD_ORDER_COUNT]: '5', [ADD_ORDER_WEIGHT]: 2 });
});

afterEach(() => jest.useRealTimers());

/** Resolves with the id of the question. */
async function ask(choice = byTovi) {
  // Without this step two questions in one test would get the same id, and an answer to the first
  // would pass for one to the second.
  jest.advanceTimersByTime(1);
  const send = answer('CreateCall', SENT);
  await store.dispatch(confirmOrder(choice));
  // Takes the first recorded call, so calls of an earlier question must be gone from the mock by
  // now.
  const [[{ order }]] = send.mock.calls as [[CallPayload]];
  return order?.questionId;
}

async function hear(
  orderConfirmationStatus: OrderConfirmationStatus,
  productItemList = items,
  questionId?: string,
) {
  // Without a questionId the answer is taken for the current question, since hearConfirmation
  // compares ids only when the message has one.
  const order = { productItemList, questionId };
  store.dispatch(hearConfirmation({ orderConfirmationStatus, order }));
  // Lets the promises started by an acceptance settle without moving the clock, so a refill due in
  // 1000 ms stays pending.
  await jest.advanceTimersByTimeAsync(0);
}

it('goes to the buyer, with the seller’s shop and the address as it is', async () => {
  const send = answer('CreateCall', SENT);
  await store.dispatch(confirmOrder(byTovi));
  expect(send).toHaveBeenCalledWith(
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
  expect(confirmation()).toBe(ORDER_CONFIRMATION_PENDING);
});

it('is not overwritten by what an earlier message of the call held', async () => {
  // The empty order of this message must not replace the proposed one, whose two rows give the
  // quantity 2.
  store.dispatch(applyCallMessage('socket', { event: 'connected', room: 'tovi_1', order: '' }));
  const send = answer('CreateCall', SENT);
  await store.dispatch(confirmOrder(byTovi));
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({ order: expect.objectContaining({ orderQuantity: 2 }) as object }),
  );
});

it.each([
  ['refused', REFUSED],
  ['not reached', OFFLINE],
])('leaves the form usable, with a word, when the call service was %s', async (_, reply) => {
  answer('CreateCall', reply);
  await store.dispatch(confirmOrder(byTovi));
  // The question is still the current one and still pending, so confirmOrder takes the pending
  // status back and puts the message into the form's request status.
  expect(confirmation()).toBeUndefined();
  expect(form()[ADD_ORDER_REQUEST_STATUS].message).toBe('Please try again');
});

it('is recorded as it was asked for, pieces counted, also when the answer is the faster one', async () => {
  const send = answer('AddOrder', ADDED);
  // The answer arrives inside the request that asks. It is heard because confirmOrder stores the
  // asked order and the pending status before it sends anything.
  answer('CreateCall').mockImplementation(async () => {
    await hear(ORDER_CONFIRMATION_ACCEPTED);
    return SENT;
  });
  await store.dispatch(confirmOrder(byTovi));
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
  expect(confirmation()).toBe(ORDER_CONFIRMATION_ACCEPTED);
  expect(form()[ADD_ORDER_REQUEST_STATUS].status).toBe(AppConstants.SUCCESS);
  // hearConfirmation passes a repeated acceptance on to addOrder as well, so it is there that the
  // second post has to be held back.
  await hear(ORDER_CONFIRMATION_ACCEPTED);
  expect(send).toHaveBeenCalledTimes(1);
});

it('is recorded, and fills the form, as the buyer has left it', async () => {
  await ask();
  const [, left] = items;
  await hear(ORDER_CONFIRMATION_PENDING, [left!]);
  // A pending answer empties the rows at once and puts the remaining ones back 1000 ms later.
  expect(form()[ADD_ORDERS]).toEqual([]);
  const send = answer('AddOrder', ADDED);
  await hear(ORDER_CONFIRMATION_ACCEPTED, [left!]);
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({ orderAmount: 20.25, orderQuantity: 1, productItemList: [left] }),
  );
  // The acceptance has restarted the refill timer, so the full 1000 ms count from that message.
  jest.advanceTimersByTime(1000);
  // One item against two asked rows makes trim drop the typed 5 and count the items: '1'.
  expect(form()).toMatchObject({
    [ADD_ORDERS]: [{ product_description: 'Sweet 1', price: '20.25' }],
    [ADD_ORDER_COUNT]: '1',
  });
});

describe('withdrawn', () => {
  const begun = { [ADD_ORDERS]: rows('99'), [ADD_ORDER_COUNT]: '1' };

  beforeEach(async () => {
    // Must come before the question, which copies the edit data into the asked order; the reset
    // then clears it in the form.
    fill({ [ADD_ORDER_EDIT_DATA]: { _id: 'order-7' } as OrderRecord });
    await ask(bySeller);
    // Takes back the pending status but leaves the asked order, so a late answer can still be
    // recorded without touching the form.
    store.dispatch(resetAddOrdersData());
    fill(begun);
  });

  it.each([ORDER_CONFIRMATION_PENDING, ORDER_CONFIRMATION_CANCELLED])(
    'changes nothing in the next form when the answer is %s',
    async (status) => {
      await hear(status, items.slice(1));
      // Goes past the refill delay, so that a refill started by the withdrawn question would show
      // up in the form.
      jest.advanceTimersByTime(1000);
      expect(form()).toMatchObject(begun);
      expect(confirmation()).toBeUndefined();
    },
  );

  it('is recorded all the same when the buyer accepts it, even after a refusal', async () => {
    const send = answer('EditOrder', { message: 'Order updated successfully!' });
    await hear(ORDER_CONFIRMATION_CANCELLED);
    await hear(ORDER_CONFIRMATION_ACCEPTED, items.slice(1));
    jest.advanceTimersByTime(1000);
    // Both the id and the delivery mode come from the asked order, as the form now holds another
    // one. The refusal before has not removed it.
    expect(send).toHaveBeenCalledWith(
      'order-7',
      expect.objectContaining({ orderAmount: 20.25, orderDeliveryMode: 'SelfDelivery' }),
    );
    expect(form()).toMatchObject(begun);
  });
});

it('does not take the answer to an earlier question for its own', async () => {
  const earlier = await ask();
  store.dispatch(leaveOrder());
  const newest = await ask();
  const send = answer('AddOrder', ADDED);
  // The id differs from that of the newest question, so hearConfirmation returns before it changes
  // or records anything.
  await hear(ORDER_CONFIRMATION_ACCEPTED, items, earlier);
  expect(send).not.toHaveBeenCalled();
  expect(confirmation()).toBe(ORDER_CONFIRMATION_PENDING);
  await hear(ORDER_CONFIRMATION_ACCEPTED, items, newest);
  expect(send).toHaveBeenCalledTimes(1);
});

it('is told when the call ends, though it was refused before, and isn’t sent again', async () => {
  await ask();
  const send = answer('AddOrder', { message: 'Wallet is empty.' });
  await hear(ORDER_CONFIRMATION_ACCEPTED);
  expect(showAlert).not.toHaveBeenCalled();
  // During the call the refusal raised no alert. Ending it must show the stored outcome without a
  // second post.
  finishAgreed();
  await jest.advanceTimersByTimeAsync(0);
  expect(send).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message: 'Wallet is empty.' }));
});

it.each([
  ['stands', AppConstants.SUCCESS, [{ _id: 'order-8' }]],
  ['does not', AppConstants.ERROR, []],
])(
  'is looked for among the orders of the call when no answer came: it %s',
  async (_, end, order) => {
    await ask();
    answer('AddOrder', new TypeError('Failed to fetch'));
    // Replaces the reply to the question, which ask needed, with one that also fills the list of
    // the call's orders: with order-8 the request ends in success, with an empty list in an error.
    answer('CreateCall').mockImplementation(async ({ event }: CallPayload) => {
      store.dispatch(
        updateShoppingUIConstraints({
          [AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]: { order: [...order] as OrderRecord[] },
        }),
      );
      return { data: { event } };
    });
    await hear(ORDER_CONFIRMATION_ACCEPTED);
    expect(form()[ADD_ORDER_REQUEST_STATUS].status).toBe(end);
    expect(form()[AppConstants.ADD_ORDER_REQUEST_LOADING]).toBe(false);
  },
);

it.each([
  ['is there, and is not made twice', 1],
  ['is missing, and is made', 2],
])('is looked for after the call when its answer was lost: it %s', async (_, posts) => {
  await ask();
  const made = {
    orderMode: 'VideoCall',
    userId: { _id: 'meera' },
    createdAt: new Date().toISOString(),
  };
  // The first post loses its reply and the second succeeds. The second is made only if GetOrders
  // doesn't find the order, hence 1 or 2 posts.
  const send = answer('AddOrder', new TypeError('Failed to fetch'), ADDED);
  answer('GetOrders', { data: { docs: posts === 1 ? [made] : [] } });
  answer('CreateCall');
  await hear(ORDER_CONFIRMATION_ACCEPTED);
  // Without calling data the call is over, and the search has to go through GetOrders.
  store.dispatch(
    updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: undefined }),
  );
  await jest.advanceTimersByTimeAsync(3000);
  expect(send).toHaveBeenCalledTimes(posts);
  expect(showAlert).toHaveBeenLastCalledWith({ title: 'Order placed successfully.' });
});

describe('the buyer’s answer', () => {
  const LOST = new TypeError('Failed to fetch');
  const [fudge] = items;

  // A numbered question ends only on a reply that counts as sent. Without a number, a YES or NO
  // whose reply was lost also ends it, because an older shop would take a repeated YES for another
  // order. Taking an item out keeps the question open. That row comes last because it leaves
  // answerOrder waiting on a timer of this test's clock, and a YES in a later row would wait for
  // it.
  it.each<['ends' | 'leaves', string, OrderConfirmationStatus, string | undefined, object]>([
    ['leaves', 'YES, which was lost', ORDER_CONFIRMATION_ACCEPTED, '1', LOST],
    ['ends', 'YES, whose reply names no event', ORDER_CONFIRMATION_ACCEPTED, '1', {}],
    ['ends', 'YES to an older shop, without a reply', ORDER_CONFIRMATION_ACCEPTED, undefined, LOST],
    ['ends', 'NO to an older shop, without a reply', ORDER_CONFIRMATION_CANCELLED, undefined, LOST],
    ['leaves', 'YES to an older shop, offline', ORDER_CONFIRMATION_ACCEPTED, undefined, OFFLINE],
    ['leaves', 'YES to an older shop, refused', ORDER_CONFIRMATION_ACCEPTED, undefined, REFUSED],
    ['leaves', 'an item less, without a reply', ORDER_CONFIRMATION_PENDING, undefined, LOST],
  ])('%s the question: %s', async (effect, _, status, questionId, reply) => {
    await hear(ORDER_CONFIRMATION_PENDING, items, questionId);
    answer('CreateCall', reply);
    const removed = status === ORDER_CONFIRMATION_PENDING ? fudge : undefined;
    expect(await store.dispatch(answerOrder(status, removed))).toBe(effect === 'ends');
    expect(confirmation()).toBe(effect === 'ends' ? undefined : ORDER_CONFIRMATION_PENDING);
  });

  it('YES waits until an older shop has filled in what was left', async () => {
    await hear(ORDER_CONFIRMATION_PENDING);
    const send = answer('CreateCall', SENT, SENT);
    // The item must be the very object held in the question, because answerOrder filters by
    // identity.
    await store.dispatch(answerOrder(ORDER_CONFIRMATION_PENDING, fudge));
    // Not awaited: it resolves only after the clock has moved, which the next lines do.
    void store.dispatch(answerOrder(ORDER_CONFIRMATION_ACCEPTED));
    await jest.advanceTimersByTimeAsync(990);
    expect(send).toHaveBeenCalledTimes(1);
    // 990 + 20 = 1010 ms is just past the delay of 1000 ms, so the YES goes out now.
    await jest.advanceTimersByTimeAsync(20);
    expect(send).toHaveBeenCalledTimes(2);
  });
});

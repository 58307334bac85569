/*
 * Runs the connected order page against a real store with mocked endpoints and fake time, to check
 * when it reads the order and what its countdowns show. Each test sets up its replies, opens the
 * page, lets seconds pass and looks at the calls or the rendered text. The tests share the screen
 * variable and the connection mock, so each unmounts its page before it ends.
 */
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { isConnected } from '@/platform/network/network';
import { ApiService } from '@/services/api';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { OrderPayment } from './OrderPayment';

// Connected unless a test says otherwise; the page's periodic reading depends on this answer.
jest.mock('@/platform/network/network', () => ({ isConnected: jest.fn(async () => true) }));

afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, so replies are in the state before the
 * next check.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

let screen: ReactTestRenderer;

/** Opens the order for its buyer. */
async function open() {
  const store = createToviStore();
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { role: 'user' } }));
  // Just enough of the navigation for a page that counts as focused and subscribes to events.
  const navigation = { isFocused: () => true, addListener: () => () => undefined };
  const route = { params: { id: 'order-9', store_orders: true } };
  const props = { navigation, route } as unknown as ComponentProps<typeof OrderPayment>;
  // Awaited so that the first reading has been answered and drawn before open returns.
  await act(async () => {
    screen = create(
      <Provider store={store}>
        <OrderPayment {...props} />
      </Provider>,
    );
  });
}

test('an order is read anew every 30 s while there is a connection, and when its time is over', async () => {
  jest.useFakeTimers();
  // 3555 s ago leaves 45 s of an hour. The refresh at 30 s falls within the first 31 s, and the
  // end of the countdown within the 16 s after them.
  const createdAt = new Date(Date.now() - 3_555_000).toISOString();
  const data = { _id: 'order-9', orderId: 'tovi_9', orderMode: 'Offline' as const, createdAt };
  const read = jest
    .spyOn(ApiService, 'singleOrderDetail')
    .mockResolvedValue({ message: 'Order fetched successfully!', data });
  jest.spyOn(ApiService, 'GetDunzoStatus').mockResolvedValue({});
  await open();
  expect(read).toHaveBeenCalledTimes(1);
  await pass(31);
  expect(read).toHaveBeenCalledTimes(2);

  // Offline, the periodic refresh pauses. The third reading therefore comes from the countdown's
  // end, and the next 60 s add none.
  jest.mocked(isConnected).mockResolvedValue(false);
  await pass(16);
  expect(read).toHaveBeenCalledTimes(3);
  await pass(60);
  expect(read).toHaveBeenCalledTimes(3);

  act(() => screen.unmount());
  // The connection is back, so a repeat that had outlived the page would show up as a fourth
  // reading. It also leaves later tests connected.
  jest.mocked(isConnected).mockResolvedValue(true);
  await pass(60);
  expect(read).toHaveBeenCalledTimes(3);
});

test('that a courier gave up stays on the page until there is another one', async () => {
  jest.useFakeTimers();
  const order = { _id: 'order-9', orderId: 'tovi_9' };
  const read = jest.spyOn(ApiService, 'singleOrderDetail');
  const message = 'Order fetched successfully!';
  read.mockResolvedValue({ message, data: order });
  // 3595 s ago leaves 5 s, which is the first time the notice has to show.
  const createdAt = new Date(Date.now() - 3_595_000).toISOString();
  jest.spyOn(ApiService, 'GetDunzoStatus').mockResolvedValue({
    message: 'Delivery status recived successfully.',
    data: { OrderStatus: 'cancelled', createdAt },
  });
  // Picks the time out of the rendered text and gives undefined when the notice is not there.
  const notice = () =>
    JSON.stringify(screen.toJSON()).match(/updated within (00:00:0\d) mins/)?.[1];
  await open();
  expect(notice()).toBe('00:00:05');
  // Goes past the end on purpose: the reading made then must not remove the notice, which stays at
  // zero.
  await pass(8);
  expect(notice()).toBe('00:00:00');
  // A courier with a name is what takes the notice away, at the next refresh.
  read.mockResolvedValue({ message, data: { ...order, courierinfo: { name: 'Kiran' } } });
  await pass(30);
  expect(notice()).toBeUndefined();
  act(() => screen.unmount());
});

test('an order that could not be read is not called paid, and has its time once it is there', async () => {
  jest.useFakeTimers();
  const read = jest.spyOn(ApiService, 'singleOrderDetail');
  // A reply without data leaves the page with no order, so it must offer the failure card and no
  // facts.
  read.mockResolvedValue({ message: 'Order not found.' });
  await open();
  const texts = () => JSON.stringify(screen.toJSON());
  expect(texts()).toContain('This order could not be loaded.');
  expect(texts()).not.toContain('PAID');

  const createdAt = new Date().toISOString();
  const data = {
    _id: 'order-9',
    orderId: 'tovi_9',
    orderMode: 'Offline' as const,
    orderPaymentMode: 'ToviPayment' as const,
    orderStatus: 'order-place' as const,
    createdAt,
  };
  read.mockResolvedValue({ message: 'Order fetched successfully!', data });
  // As nothing was read before, this refresh does a full reading, which is what starts the
  // countdown.
  await pass(31);
  expect(texts()).toContain('Order expires in');
  act(() => screen.unmount());
});

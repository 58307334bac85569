/*
 * Runs the order network on fake timers with a mocked push, and checks that one order comes, and
 * only after the seller has a session.
 */
import { OrderNetwork } from './orderNetwork';
import { createTown } from './town';

test('one more order comes a minute after the seller has signed in, with a notice', () => {
  jest.useFakeTimers();
  const town = createTown();
  const push = jest.fn();
  const network = new OrderNetwork(town, push);
  // Two minutes without a session bring nothing: the 45 orders are those of a new town.
  jest.advanceTimersByTime(120_000);
  expect(town.ondcOrders).toHaveLength(45);

  town.sessions.set('T', { account: town.seller });
  jest.advanceTimersByTime(55_000);
  expect(push).not.toHaveBeenCalled();
  // Passes the due time by more than a minute, to show that no second order follows.
  jest.advanceTimersByTime(120_000);
  network.close();
  expect(town.ondcOrders).toHaveLength(46);
  const [order] = town.ondcOrders;
  const body = expect.stringContaining(`₹${order?.quote?.price?.value}.`) as string;
  const notice = { type: 'ONDC_ORDER', id: order?._id, body };
  expect(push.mock.calls).toEqual([
    [town.seller, { data: expect.objectContaining(notice) as object }],
  ]);
  jest.useRealTimers();
});

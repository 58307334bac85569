import { countDown } from './countDown';

it('goes by the clock, and is never longer than its whole', () => {
  jest.useFakeTimers();
  const tell = jest.fn();
  countDown(60, tell);
  jest.advanceTimersByTime(1000);
  expect(tell).toHaveBeenLastCalledWith(59);

  jest.setSystemTime(Date.now() - 86_400_000);
  jest.advanceTimersByTime(2000);
  expect(tell).toHaveBeenLastCalledWith(58);

  // Timers stood still for a while.
  jest.setSystemTime(Date.now() + 50_000);
  jest.advanceTimersByTime(1000);
  expect(tell).toHaveBeenLastCalledWith(7);
  jest.advanceTimersByTime(20_000);
  expect(tell).toHaveBeenLastCalledWith(0);
  expect(tell).toHaveBeenCalledTimes(11);
});

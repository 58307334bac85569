/*
 * Drives onReturn with a fake clock and hand-fired app states, counting how often it acts.
 */
import { AppState } from 'react-native';

import { onReturn } from './inUse';

const HOUR = 3_600_000;

test('a return and a new day are told once, and only to who is there', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 1, 23, 30) });
  const act = jest.fn();
  const stop = onReturn(act);
  const [, tell] = jest.mocked(AppState).addEventListener.mock.lastCall!;
  const turn = (state: 'active' | 'background') => {
    Object.assign(AppState, { currentState: state });
    tell(state);
  };

  // From 23:30 to 00:30, so one of the checks made each minute finds a new date.
  jest.advanceTimersByTime(HOUR);
  expect(act).toHaveBeenCalledTimes(1);
  turn('background');
  jest.advanceTimersByTime(24 * HOUR);
  expect(act).toHaveBeenCalledTimes(1);
  turn('active');
  // From 00:30 to 01:30 of the same day: the return itself was the second call, and the checks add
  // none.
  jest.advanceTimersByTime(HOUR);
  expect(act).toHaveBeenCalledTimes(2);

  stop();
  jest.advanceTimersByTime(24 * HOUR);
  expect(act).toHaveBeenCalledTimes(2);
});

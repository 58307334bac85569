/*
 * Checks the status feed against a real store: what watchers hear, in which order, and what is
 * left out. `publish` writes a login status through the normal update, and `listen` registers a
 * watcher and returns the array that fills as statuses arrive. The feed tells its watchers inside
 * the dispatch, so the tests can compare right after publishing, without waiting.
 */
import { AppConstants } from '@/model/constants';

import { loginSlice, resetLoginState, updateLoginUIConstraints } from '../slices';
import { createToviStore, type ToviStore } from '../store';
import { watchStatus } from './statusFeed';

const FIELD = AppConstants.LOGIN_REQUEST_STATUS;

let store: ToviStore;
// The feed's set of watches outlives a test. Each watch reads the store it was made with, though,
// so those of earlier tests see no change in a new store.
beforeEach(() => {
  store = createToviStore();
});

const publish = (status: string, message = '') =>
  store.dispatch(updateLoginUIConstraints({ [FIELD]: { status, message } }));

/** The status words that a watcher hears; `then` runs after each. */
function listen(then?: (status: string) => void): string[] {
  const heard: string[] = [];
  watchStatus(store, loginSlice, FIELD, ({ status }) => {
    heard.push(status);
    then?.(status);
  });
  return heard;
}

test('a status that is cleared in the same turn is heard, in order, by every watcher', () => {
  const watchers = [listen(), listen()];
  publish('navigate');
  publish('empty');
  for (const heard of watchers) expect(heard).toEqual(['navigate', 'empty']);
});

// The inner publish comes while the feed is telling, so it only joins the queue. After the first
// watcher heard 'navigate', the queue holds 'navigate' for the second, then 'empty' for both.
test('every watcher hears the statuses in order when one of them publishes', () => {
  const first = listen((status) => status === 'navigate' && publish('empty'));
  const second = listen();
  publish('navigate');
  expect(first).toEqual(['navigate', 'empty']);
  expect(second).toEqual(['navigate', 'empty']);
});

test('a subscriber of the store that dispatches hides no status', () => {
  // Subscribed after the feed, which has noted 'navigate' by the time this one replaces it.
  store.subscribe(() => {
    const { status } = loginSlice.read(store.getState())[FIELD];
    if (status === 'navigate') publish('empty');
  });
  const heard = listen();
  publish('navigate');
  expect(heard).toEqual(['navigate', 'empty']);
});

// A change of status or message counts. The second 'a' equals the one before and is skipped; 'b'
// differs by message, and the last 'b' differs from 'empty', which makes four.
test('the same status again is heard once, and again after another one', () => {
  const heard = listen();
  publish('error', 'a');
  publish('error', 'a');
  publish('error', 'b');
  publish('empty');
  publish('error', 'b');
  expect(heard).toEqual(['error', 'error', 'empty', 'error']);
});

test('an unset status reads as empty texts, and a reset is a change', () => {
  const heard = jest.fn();
  watchStatus(store, loginSlice, FIELD, heard);
  publish('');
  expect(heard).not.toHaveBeenCalled();
  publish('error', 'a');
  store.dispatch(resetLoginState());
  // The status also carries `isOutcome: undefined`, which this comparison treats as absent.
  expect(heard).toHaveBeenLastCalledWith({ status: '', message: '' }, expect.anything());
});

test('a listener gets the fields that were written with the status', () => {
  const titles: unknown[] = [];
  watchStatus(store, loginSlice, FIELD, (_, fields) =>
    titles.push(fields[AppConstants.OTHER_ROLE_ERROR].msg1),
  );
  store.dispatch(
    updateLoginUIConstraints({
      [FIELD]: { status: 'error', message: 'a' },
      [AppConstants.OTHER_ROLE_ERROR]: { msg1: 'Wrong side' },
    }),
  );
  expect(titles).toEqual(['Wrong side']);
});

test('a failing listener keeps nobody else from hearing, and a gone one hears nothing', () => {
  const trace = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The callback may use `stop` because a watcher that isn't late is never called before
  // `watchStatus` returns.
  const stop = watchStatus(store, loginSlice, FIELD, () => {
    stop();
    throw new Error('broken screen');
  });
  const heard = listen();
  publish('error');
  publish('empty');
  expect(heard).toEqual(['error', 'empty']);
  // Once: the watcher was removed before 'empty' came.
  expect(trace).toHaveBeenCalledTimes(1);
});

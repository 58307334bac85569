/*
 * Runs `request` against a real store to pin down how it settles. Tests dispatch it with a `send`
 * whose reply they choose or hold back, then check the promise's result, the fields of the slice
 * and the callback. The store is made anew before each test, so no flag, status or pending change
 * carries over from one to the next. Later groups cover lost replies, changes that wait for one
 * another and refusals nobody is there to read, and the last test is settled by the type checker.
 */
import { AppConstants } from '@/model/constants';
import type { StoreRewardsInfo } from '@/model/records/earnings';
import * as alertsModule from '@/platform/dialogs/alerts';
import { NoAnswer } from '@/platform/network/inTime';
import { Refusal, type ApiResult } from '@/services/api';

import {
  homeSlice,
  resetRewardsWithdrawState,
  rewardsWithdrawSlice,
  updateUserUIConstraints,
} from '../slices';
import { watchStatus } from '../statuses';
import { createToviStore, type ToviStore } from '../store';
import { request } from '.';

const {
  REWARDS_WITHDRAW_STORE_REQUEST_LOADING: LOADING,
  REWARDS_WITHDRAW_REQUEST_STATUS: STATUS,
  REWARDS_WITHDRAW_STORE_DATA: DATA,
} = AppConstants;
/**
 * Helpers pass `{ message: DONE }` as `success`, so a reply with any other message, or with none,
 * counts as a failure.
 */
const DONE = 'User has been updated successfully.';

type InfoReply = ApiResult<{ data: StoreRewardsInfo }>;

let store: ToviStore;
const callback = jest.fn();
/**
 * Calls to `console.error` are counted here: the table of failures expects one for a mistake and
 * none for an ordinary failure.
 */
const trace = jest.spyOn(console, 'error');
beforeEach(() => {
  store = createToviStore();
  callback.mockClear();
  trace.mockReset();
});

const read = () => rewardsWithdrawSlice.read(store.getState());

/**
 * Without `announce` a success leaves the status empty; failures write theirs either way.
 */
const getStoreInfo = (send: () => Promise<InfoReply>, announce?: string) =>
  store.dispatch(
    request(rewardsWithdrawSlice, {
      loading: LOADING,
      status: STATUS,
      fills: DATA,
      send,
      success: { message: DONE },
      announce,
      // A reply with the right message but no `data` makes this line throw. The table of failures
      // relies on that for its success that lacks its record.
      write: ({ data }) => ({ [DATA]: { storeName: data!.storeName } }),
      callback,
    }),
  );

/** A request that is answered when the test says so. */
function sendStoreInfo() {
  // The executor of a promise runs at once, so `answer` is set before anybody can call it. The
  // compiler can't see this, hence the `!`.
  let answer!: (reply: InfoReply) => void;
  const reply = new Promise<InfoReply>((resolve) => {
    answer = resolve;
  });
  const ended = getStoreInfo(() => reply);
  // Handing back `ended` rather than the reply lets a test wait until the request has finished
  // with the store too.
  return (value: InfoReply) => {
    answer(value);
    return ended;
  };
}

const info = (storeName: string): InfoReply => ({ message: DONE, data: { storeName } });

test('a success writes what it brought in the update that ends the loading flag', async () => {
  const answer = sendStoreInfo();
  expect(read()).toMatchObject({ [LOADING]: true, [STATUS]: { status: 'empty', message: '' } });

  // Subscribing after the dispatch leaves out the update that raised the flag. Exactly one entry
  // may follow: with two, a screen could draw a list that is no longer loading and still has no
  // data.
  const writes: object[] = [];
  store.subscribe(() => writes.push({ ...read() }));
  expect(await answer(info('Asha'))).toEqual(info('Asha'));
  expect(writes).toEqual([
    expect.objectContaining({
      [LOADING]: false,
      [STATUS]: { status: 'empty', message: '' },
      [DATA]: { storeName: 'Asha' },
    }),
  ]);
  expect(callback).toHaveBeenCalledWith('success', info('Asha'));
});

test('a success is announced with its message where that is asked for', async () => {
  await getStoreInfo(async () => info('Asha'), AppConstants.SUCCESS);
  expect(read()[STATUS]).toEqual({ status: 'success', message: DONE });
});

// Each row fails by another route: a reply that doesn't match `success`, a value that is no parsed
// reply, a rejection or a throw. `message` is the text the status must end with. `isMistake` marks
// the rows where one of the request's own functions throws, `write` or `send`, and these must also
// leave a trace in the console.
test.each<[what: string, send: () => Promise<unknown>, message: string, isMistake?: boolean]>([
  ['a refusal', async () => ({ message: 'No such shop.' }), 'No such shop.'],
  ['a refusal without a text', async () => ({ success: true, data: {} }), 'Please try again'],
  ['a refusal with a record as its text', async () => ({ message: {} }), 'Please try again'],
  [
    'a reply that was not parsed',
    async () => new Response('', { status: 502 }),
    'Please try again',
  ],
  ['an empty reply', async () => null, 'Please try again'],
  ['an offline device, which was told already', async () => ({ status: 'error' }), ''],
  ['a success that lacks its record', async () => ({ message: DONE }), 'Please try again', true],
  ['a lost connection', async () => new Error('Failed to fetch'), 'Please try again'],
  ['an error page', () => Promise.reject(new NoAnswer("Unexpected token '<'")), 'Please try again'],
  [
    'an upload that the server refused',
    () => Promise.reject(new Refusal('Too large.')),
    'Too large.',
  ],
  [
    'a request that can not be built',
    () => {
      // Thrown before there is a promise, so catching rejections alone would miss it and leave the
      // loading flag up.
      throw new Error('"." can\'t be part of an address');
    },
    'Please try again',
    true,
  ],
])('%s ends the loading flag and tells why', async (_, send, message, isMistake = false) => {
  expect(await getStoreInfo(send as () => Promise<InfoReply>)).toBeUndefined();
  expect(read()).toMatchObject({ [LOADING]: false, [STATUS]: { status: 'error', message } });
  expect(callback).toHaveBeenCalledWith('error', expect.anything());
  // `Number` turns the mark into a count: 1 for a mistake, 0 otherwise.
  expect(trace).toHaveBeenCalledTimes(Number(isMistake));
});

test.each([
  ['a parsed reply', { status: 7 }, true],
  ['the record of an offline device', { status: 'error' }, false],
  ['a response that was not parsed', new Response('', { status: 403 }), false],
])('%s can be a success only when it was parsed', async (_, reply, isSuccess) => {
  const outcome = store.dispatch(
    request(rewardsWithdrawSlice, {
      send: async () => reply as ApiResult,
      // True for all three rows, since 7, 'error' and 403 are all truthy. Only the kind of reply
      // can therefore make the last two fail.
      success: ({ status }) => Boolean(status),
    }),
  );
  expect(Boolean(await outcome)).toBe(isSuccess);
});

test('only the newest request fills a field, whichever reply comes first', async () => {
  const [first, second] = [sendStoreInfo(), sendStoreInfo()];
  expect(await first(info('Old'))).toBeUndefined();
  // The first request is over, but the flag belongs to the second as well, which is still out.
  expect(read()[LOADING]).toBe(true);
  await second(info('New'));
  expect(read()).toMatchObject({ [LOADING]: false, [DATA]: { storeName: 'New' } });

  const [third, fourth] = [sendStoreInfo(), sendStoreInfo()];
  await fourth(info('Newest'));
  // Now the older reply comes last, and as a failure. It may touch neither the data nor the
  // status, which stays empty.
  await third({ message: 'Late failure' });
  expect(read()).toMatchObject({ [DATA]: { storeName: 'Newest' }, [STATUS]: { status: 'empty' } });
});

test('a reply that comes after a reset fills nothing', async () => {
  const answer = sendStoreInfo();
  // The reset comes while the request is out. Awaiting the answer afterwards gives a late write
  // its chance to show.
  store.dispatch(resetRewardsWithdrawState());
  await answer(info('Gone'));
  expect(read()).toMatchObject({ [LOADING]: false, [DATA]: {} });
});

test('requests that share a loading flag end it together', async () => {
  // It names no `fills`, so the next request doesn't replace it; the two have only the flag in
  // common.
  const other = store.dispatch(
    request(rewardsWithdrawSlice, {
      loading: LOADING,
      send: async () => ({ success: true }),
      success: { success: true },
    }),
  );
  const answer = sendStoreInfo();
  await other;
  expect(read()[LOADING]).toBe(true);
  await answer(info('Asha'));
  expect(read()[LOADING]).toBe(false);
});

test('what makes no sense twice is refused while it is under way, and possible afterwards', async () => {
  // Holds one entry for each time `send` ran, so its length counts what went out, not what was
  // pressed. Three presses give 2, because the second 'withdraw' is refused; once the first is
  // answered, the same key goes out again and makes 3.
  const replies: ((reply: InfoReply) => void)[] = [];
  const press = (once: string) =>
    store.dispatch(
      request(rewardsWithdrawSlice, {
        loading: LOADING,
        once,
        send: () => new Promise<InfoReply>((resolve) => void replies.push(resolve)),
        success: { message: DONE },
        callback,
      }),
    );
  const [first, second] = [press('withdraw'), press('withdraw')];
  void press('something else');
  expect(await second).toBeUndefined();
  expect(replies).toHaveLength(2);
  replies[0]!(info('Asha'));
  expect(await first).toEqual(info('Asha'));
  // The refused press reports nothing, not even an error.
  expect(callback).toHaveBeenCalledTimes(1);
  void press('withdraw');
  expect(replies).toHaveLength(3);
});

describe('a change whose reply is lost', () => {
  // Plays the server's records: what is in here was done, whether or not its reply arrived.
  const made: string[] = [];
  let isCut: boolean;
  const find = jest.fn<Promise<InfoReply>, []>();

  const change = (storeName: string) =>
    store.dispatch(
      request(rewardsWithdrawSlice, {
        status: STATUS,
        once: 'change',
        async send(): Promise<InfoReply> {
          // Comes before the throw, so that the change is made and only its reply is lost.
          made.push(storeName);
          if (isCut) throw new Error('Network request failed');
          return info(storeName);
        },
        find,
        success: { message: DONE },
      }),
    );

  beforeEach(() => {
    made.length = 0;
    isCut = true;
    // Finds 'Asha' as soon as anything was made; the empty reply before that doesn't match
    // `success`. `mockReset` also drops one-time answers that a test left unused.
    find.mockReset().mockImplementation(async () => (made.length ? info('Asha') : {}));
  });

  test('succeeds when the record is there, and the next one is another', async () => {
    expect(await change('Asha')).toEqual(info('Asha'));
    isCut = false;
    // Must be sent under the same key without a look first: `find` would still bring 'Asha' and
    // pass it off as this change.
    expect(await change('Bela')).toEqual(info('Bela'));
    expect(made).toEqual(['Asha', 'Bela']);
  });

  test('fails, and is looked for before it is sent again, when nobody can tell', async () => {
    // The first press loses its reply and the look finds the device offline. The second press
    // looks again, fails, and sends nothing. The third look finds the record, so `made` still has
    // one entry although the connection is back.
    find.mockResolvedValueOnce({ status: 'error' }).mockRejectedValueOnce(new Error());
    expect(await change('Asha')).toBeUndefined();
    expect(await change('Asha')).toBeUndefined();
    isCut = false;
    expect(await change('Asha')).toEqual(info('Asha'));
    expect(made).toEqual(['Asha']);
  });

  test('is sent again when the server did not act', async () => {
    // Here the look does get an answer, and it says the record isn't there. That settles the
    // doubt, so the next press may send: one entry for each press, two in all.
    find.mockResolvedValue({ message: 'Nothing yet' });
    expect(await change('Asha')).toBeUndefined();
    expect(read()[STATUS]).toMatchObject({ status: 'error', message: 'Please try again' });
    isCut = false;
    await change('Asha');
    expect(made).toHaveLength(2);
  });
});

test.each([
  ['still there', false, []],
  ['gone', true, [{ title: 'Oops!', message: 'Asha Sweets: Not now.' }]],
])('a refusal whose page is %s is told once', async (_, isGone, alerts) => {
  const tell = jest.spyOn(alertsModule, 'showAlert').mockImplementation(() => undefined);
  const heard: string[] = [];
  const leave = watchStatus(store, rewardsWithdrawSlice, STATUS, ({ message }) => {
    heard.push(message);
  });
  // Set only when `send` runs. The test calls it right after the dispatch, so `request` has to
  // send within the dispatch itself.
  let refuse!: (reply: InfoReply) => void;
  const ended = store.dispatch(
    request(rewardsWithdrawSlice, {
      status: STATUS,
      once: 'close the shop',
      about: 'Asha Sweets',
      send: () => new Promise<InfoReply>((resolve) => (refuse = resolve)),
      success: { message: DONE },
    }),
  );
  // With its watcher gone, the status has no reader, and the refusal must come as an alert that
  // puts `about` before the message.
  if (isGone) leave();
  refuse({ message: 'Not now.' });
  await ended;
  expect(tell.mock.calls.flat()).toEqual(alerts);
  // Empty texts are left out, as they tell the user nothing.
  expect(heard.filter(Boolean)).toEqual(isGone ? [] : ['Not now.']);
  leave();
});

test('a page that was opened anew can bring a correction before the first change is answered', async () => {
  const send = jest.fn(async () => info('Asha'));
  const save = () =>
    store.dispatch(
      request(rewardsWithdrawSlice, {
        once: 'save',
        isRepeatable: true,
        send,
        success: { message: DONE },
      }),
    );
  // The second save repeats one that is under way and gets `undefined`. After the reset the same
  // key is accepted, though the first save is still unanswered.
  const saved = [save(), save()];
  store.dispatch(resetRewardsWithdrawState());
  saved.push(save());
  expect(await Promise.all(saved)).toEqual([info('Asha'), undefined, info('Asha')]);
});

describe('changes of one record', () => {
  const LOST = new Error('Network request failed');
  const sent: string[] = [];
  beforeEach(() => {
    sent.length = 0;
    // Signs somebody in, so that a test can put another in their place while changes wait.
    store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'T' } }));
  });

  /** Its replies come in this order, and then successes. */
  const change = (storeName: string, replies: unknown[] = [], changes = 'store') =>
    store.dispatch(
      request(rewardsWithdrawSlice, {
        status: STATUS,
        loading: LOADING,
        once: storeName,
        changes,
        isRepeatable: true,
        async send(): Promise<InfoReply> {
          sent.push(storeName);
          // Takes the next reply from the list, waiting for it if it is held; an empty list or an
          // `undefined` reply becomes a success.
          return ((await replies.shift()) as InfoReply) ?? info(storeName);
        },
        success: { message: DONE },
        callback,
      }),
    );

  /** What the test lets come. */
  function held(value?: unknown) {
    let come!: () => void;
    const reply = new Promise((resolve) => (come = () => resolve(value)));
    return { reply, come };
  }

  test('go out one after another, though a reply is lost', async () => {
    const { reply, come } = held(LOST);
    // The third change equals the first but isn't a repeat, because 'Usha' lies between them and
    // it has to win in the end. Pressing it once more directly afterwards is one.
    const changes = [change('Asha', [reply]), change('Usha'), change('Asha')];
    // Pressed twice.
    expect(await change('Asha')).toBeUndefined();
    // Another `changes` value means another line, so this one overtakes all that wait.
    expect(await change('Ira', [], 'x')).toEqual(info('Ira'));
    expect(sent).toEqual(['Asha', 'Ira']);
    expect(read()[LOADING]).toBe(true);
    come();
    expect(await Promise.all(changes)).toEqual(['Asha', 'Usha', 'Asha'].map(info));
    // 'Asha' is there twice after 'Ira': first the retry of the lost one, then the third change,
    // in the order of the presses.
    expect(sent).toEqual(['Asha', 'Ira', 'Asha', 'Usha', 'Asha']);
    expect(read()[LOADING]).toBe(false);
  });

  test('wait also for what somebody has given up', async () => {
    // Has to come before the changes, so that the timers they start are the fake ones.
    jest.useFakeTimers();
    const { reply, come } = held();
    const first = change('Asha', [LOST, reply]);
    const second = change('Usha');
    // The first reply was lost and the retry hangs. After ten seconds its caller is told
    // `undefined`, yet 'Usha' stays unsent until the hanging retry is answered, as it might still
    // reach the server after her.
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await first).toBeUndefined();
    expect(sent).toEqual(['Asha', 'Asha']);
    come();
    expect(await second).toEqual(info('Usha'));
    jest.useRealTimers();
  });

  test('are tried once if a file is refused, which holds up no other', async () => {
    const refused = change('Asha', [Promise.reject(new Refusal('Too large.'))]);
    const next = change('Usha');
    expect(await refused).toBeUndefined();
    expect(callback).toHaveBeenCalledWith('error', new Error('Too large.'));
    expect(await next).toEqual(info('Usha'));
    // A refusal is an answer, so unlike a lost reply it brings no second try, and the next change
    // goes out.
    expect(sent).toEqual(['Asha', 'Usha']);
  });

  test('stay behind with who has signed out by their turn', async () => {
    const { reply, come } = held();
    const changes = [change('Asha', [reply]), change('Usha')];
    await change('Ira', [], 'x');
    // 'Asha' went out under the old token and still gets her result. The turn of 'Usha' comes
    // under the new one, so she is never sent, and the flag ends without a message.
    store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'U' } }));
    come();
    expect(await Promise.all(changes)).toEqual([info('Asha'), undefined]);
    expect(sent).toEqual(['Asha', 'Ira']);
    expect(read()).toMatchObject({ [LOADING]: false, [STATUS]: { message: '' } });
  });
});

test('a wrong name fails the type check', () => {
  const options = {
    send: async (): Promise<InfoReply> => info('Asha'),
    success: { message: DONE },
  };
  // Never called: the proof lies in the type check, where an expected error that doesn't occur is
  // an error itself. The assertion below only gives the function a use.
  const wrongNames = () => [
    // @ts-expect-error the flag of another slice
    request(homeSlice, { ...options, loading: LOADING }),
    // @ts-expect-error a status is no flag
    request(rewardsWithdrawSlice, { ...options, loading: STATUS }),
    // @ts-expect-error the field of another slice
    request(homeSlice, { ...options, write: () => ({ [DATA]: {} }) }),
    // @ts-expect-error nothing that the reply holds
    request(homeSlice, { ...options, success: { mesage: DONE } }),
    // @ts-expect-error would be made twice after a lost reply
    request(homeSlice, { ...options, once: 'order', keepsPage: true }),
    // @ts-expect-error the same
    request(homeSlice, { ...options, creates: { record: {}, find: options.send } }),
  ];
  expect(wrongNames).toBeDefined();
});

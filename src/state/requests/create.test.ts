import * as inTime from '@/platform/network/inTime';
import { storage } from '@/platform/storage/storage';

import { create, type Creation } from './create';

jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

interface Reply {
  made?: string;
  message?: string;
}

/** What gets lost of a press: its request, the reply, the app with it, or what is asked to find out. */
type Loss = 'request' | 'reply' | 'app' | 'look';
type Press = [record: string, ...Loss[]];

const MINUTE = 60_000;
const NO_ANSWER = '';
const gone = new inTime.NoAnswer();

/** Starts the app anew: it knows only what the device has stored. */
function restart() {
  jest.resetModules();
  jest.doMock('@/platform/storage/secureStorage', () => ({ secureStorage: storage }));
  jest.doMock('@/platform/network/inTime', () => inTime);
  return require('./create') as typeof import('./create');
}

/** Presses every minute. Gives what the server has by then, and what each press heard. */
async function pressAll(presses: Press[], handling: 'tells' | 'replaces' | undefined) {
  const stored: { record: string; at: number }[] = [];
  const heard: (string | undefined)[] = [];
  let app = { create };
  let losses: Loss[];
  const isLost = (loss: Loss) => losses.includes(loss) && losses.splice(losses.indexOf(loss), 1);
  for (const [record, ...ofPress] of presses) {
    jest.advanceTimersByTime(MINUTE);
    losses = ofPress;
    let endApp: (reply: Reply) => void;
    const end = new Promise<Reply>((resolve) => {
      endApp = resolve;
    });
    const post = async (place = stored.length): Promise<Reply> => {
      if (isLost('request')) throw gone;
      if (record === 'bad') return { message: 'No.' };
      stored[place] = { record, at: Date.now() };
      if (isLost('reply')) throw gone;
      if (isLost('app')) {
        app = restart();
        endApp({ message: NO_ANSWER });
        return new Promise(() => undefined);
      }
      return { made: record };
    };
    const creation: Creation<Reply> = {
      record: { record },
      async find(_account, since, _lastMade, sent: { record: string } = { record }) {
        if (isLost('look')) throw gone;
        return stored.some((one) => one.record === sent.record && one.at >= since)
          ? { made: sent.record }
          : undefined;
      },
      ...(handling === 'tells' && { tell: ({ made }) => `There is ${made}.` }),
      ...(handling === 'replaces' && { replace: () => () => post(0) }),
    };
    const pressing = app.create(expect.getState().currentTestName!, creation, {
      account: {},
      send: () => post(),
      isMade: ({ made }) => Boolean(made),
      isNoted: true,
    });
    const reply = await Promise.race([pressing, end]);
    heard.push(reply.made ?? reply.message);
  }
  return { stored: stored.map(({ record }) => record), heard };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const unheard: Press = ['tea', 'reply', 'look'];
const endedApp: Press = ['tea', 'app'];
const waiting = Array.from({ length: 10 }, (): Press => ['tea', 'look']);

test.each<[string, 'tells' | 'replaces' | undefined, Press[], string[], string[]]>([
  ['a lost reply', undefined, [['tea', 'reply']], ['tea'], ['tea']],
  ['a lost request', undefined, [['tea', 'request'], ['tea']], ['tea'], [NO_ANSWER, 'tea']],
  [
    'both in a row',
    undefined,
    [
      ['tea', 'request'],
      ['tea', 'reply'],
    ],
    ['tea'],
    [NO_ANSWER, 'tea'],
  ],
  [
    'a lost connection',
    undefined,
    [unheard, ['tea', 'look'], ['tea']],
    ['tea'],
    [NO_ANSWER, NO_ANSWER, 'tea'],
  ],
  [
    'the same as before, which does not arrive',
    undefined,
    [['tea'], ['tea', 'request']],
    ['tea'],
    ['tea', NO_ANSWER],
  ],
  [
    'something else by then',
    undefined,
    [unheard, ['milk', 'request'], ['milk']],
    ['tea', 'milk'],
    [NO_ANSWER, NO_ANSWER, 'milk'],
  ],
  [
    'the same again much later',
    undefined,
    [unheard, ...waiting, ['tea']],
    ['tea', 'tea'],
    [NO_ANSWER, ...waiting.map(() => NO_ANSWER), 'tea'],
  ],
  [
    'something else, after a word about the first',
    'tells',
    [unheard, ['milk'], ['milk']],
    ['tea', 'milk'],
    [NO_ANSWER, 'There is tea.', 'milk'],
  ],
  [
    'something else in its place, refused and lost before',
    'replaces',
    [unheard, ['bad'], ['milk', 'request', 'request'], ['tea', 'reply']],
    ['tea'],
    [NO_ANSWER, 'No.', NO_ANSWER, 'tea'],
  ],
  ['an app that ended', undefined, [endedApp, ['tea']], ['tea'], [NO_ANSWER, 'tea']],
  [
    'something else after the app ended',
    'tells',
    [endedApp, ['milk'], ['milk']],
    ['tea', 'milk'],
    [NO_ANSWER, 'There is tea.', 'milk'],
  ],
  [
    'the same much later, after a word about what the ended app has sent',
    'tells',
    [endedApp, ...waiting, ['tea'], ['tea']],
    ['tea', 'tea'],
    [NO_ANSWER, ...waiting.map(() => NO_ANSWER), 'There is tea.', 'tea'],
  ],
])('%s makes one record for each that is wanted', async (_, handling, presses, stored, heard) => {
  expect(await pressAll(presses, handling)).toEqual({ stored, heard });
});

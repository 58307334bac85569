/*
 * Runs whole calls of `ApiService` against a fake `fetch` or `XMLHttpRequest` and pins down how
 * each outcome reaches the caller. Most failures resolve instead of rejecting: offline, explained
 * refusals, a 403, timeouts and lost connections each have a result of their own. Side effects are
 * watched too: the alert, the logout event, the server clock and the log. The mocks are shared by
 * all tests, so the setup before each one clears their calls and puts the connection back.
 */
import { showAlert } from '@/platform/dialogs/alerts';
import { isConnected } from '@/platform/network/network';

import { serverNow } from '../serverClock';
import { ToviEventEmitter, Utils } from '../utils';
import { ApiService } from './ApiService';

// Jest hoists these calls above the imports, so `ApiService` already loads with the fakes.
jest.mock('@/platform/network/network', () => ({ isConnected: jest.fn() }));
jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));

const connected = jest.mocked(isConnected);
const fetchMock = jest.fn<Promise<unknown>, [string, RequestInit]>();
const logOut = jest.fn();
const consoleLog = jest.spyOn(console, 'log');

/**
 * The real emitter stands between the request code and `logOut`, so the tests cover the event's
 * name as well. Clearing mocks doesn't detach the listener, hence one registration is enough.
 */
const emitter = new ToviEventEmitter();
emitter.on('logout', logOut);
Utils.setTOVIEventEmitter(emitter);

/** Like the phones' own replies, which are not of the global class `Response`. */
const reply = (status: number, text: string, date = '') => ({
  ok: status >= 200 && status < 300,
  status,
  headers: new Headers(date ? { Date: date } : {}),
  // Parses only when the body is read, so a text such as `<html>` fails there with a SyntaxError,
  // as a real reply would.
  json: async () => JSON.parse(text) as unknown,
});

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing forgets calls but keeps implementations; without this line the offline tests would
  // leave later ones offline.
  connected.mockResolvedValue(true);
  consoleLog.mockImplementation(() => undefined);
  globalThis.fetch = fetchMock as unknown as typeof fetch;
});

/**
 * The token isn't empty, which a logout on a 401 depends on. Each call builds a new object,
 * because a POST removes the token from the one it gets.
 */
const getOrder = () => ApiService.singleOrderDetail({ token: 'secret', order_id: 'o1' });

test('a success resolves with the parsed reply', async () => {
  fetchMock.mockResolvedValue(reply(200, '{"data":{"_id":"o1"}}'));
  expect(await getOrder()).toEqual({ data: { _id: 'o1' } });
});

test.each([200, 422])('what a reply of status %s holds as null is missing', async (status) => {
  // The null address and the null `id` vanish, the null item leaves the list, and 0 stays because
  // it is a value.
  const text = '{"data":{"userAddress":null,"orderAmount":0,"productItemList":[null,{"id":null}]}}';
  fetchMock.mockResolvedValue(reply(status, text));
  const { data } = await getOrder();
  // Strict, since `toEqual` would also accept keys that are present but undefined.
  expect(data).toStrictEqual({ orderAmount: 0, productItemList: [{}] });
});

test('offline, one alert is shown and nothing is sent', async () => {
  connected.mockResolvedValue(false);
  // The record thrown for lack of a connection comes back as the result, so callers need no catch
  // for it.
  expect(await getOrder()).toEqual({ status: 'error' });
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith({
    title: 'No internet connection.',
    message: '',
    buttons: [{ text: 'Got it!' }],
  });
  expect(fetchMock).not.toHaveBeenCalled();
});

test.each([true, false])(
  "POST takes the token out of its caller's object (online: %s)",
  async (online) => {
    connected.mockResolvedValue(online);
    fetchMock.mockResolvedValue(reply(200, '{}'));
    const body = { token: 'secret', _token: 'search', search: 'Main' };
    await ApiService.GetAutocomplete(body);
    // `secret` is taken out and `_token` moves into its place. This holds offline too, because the
    // token is taken before the call is refused.
    expect(body).toEqual({ token: 'search', search: 'Main' });
  },
);

test('a 401 signs out once and resolves with what the server says', async () => {
  fetchMock.mockResolvedValue(reply(401, '{"message":"Please sign in"}'));
  expect(await getOrder()).toEqual({ success: false, message: 'Please sign in' });
  expect(logOut).toHaveBeenCalledTimes(1);
});

test('other explained failures resolve with the explanation and stay signed in', async () => {
  fetchMock.mockResolvedValue(reply(422, '{"message":"No such order"}'));
  expect(await getOrder()).toEqual({ success: false, message: 'No such order' });
  expect(logOut).not.toHaveBeenCalled();
});

test('a 401 signs nobody out when the request carried no token', async () => {
  fetchMock.mockResolvedValue(reply(401, '{"message":"Please sign in"}'));
  // An empty token counts as none.
  await ApiService.SettingsApi({ token: '' });
  expect(logOut).not.toHaveBeenCalled();
});

test('replies tell the time by the clock of the servers, unless a browser hides it', async () => {
  jest.useFakeTimers({ now: Date.parse('2027-01-02T10:15:00Z') });
  // The phone says 10:15 and the server 10:00, so the clock is 15 minutes ahead. Even a 404 tells
  // the time. The second reply has no date and must leave that difference alone: a minute later
  // the phone says 10:16 and the servers' time is 10:01.
  fetchMock.mockResolvedValueOnce(reply(404, '{}', 'Sat, 02 Jan 2027 10:00:00 GMT'));
  fetchMock.mockResolvedValueOnce(reply(200, '{}'));
  await getOrder();
  await getOrder();
  jest.advanceTimersByTime(60_000);
  expect(new Date(serverNow()).toISOString()).toBe('2027-01-02T10:01:00.000Z');
  jest.useRealTimers();
});

test('a silent server is given up after 30 s', async () => {
  jest.useFakeTimers();
  const signals: (AbortSignal | null | undefined)[] = [];
  fetchMock.mockImplementation((_url, { signal }) => {
    signals.push(signal);
    // Never settles, not even on abort, so the call can end only by its own time limit.
    return new Promise(() => undefined);
  });
  const asked = getOrder();
  // The async variant lets promises run between timers; the connection check has to finish before
  // `fetch` is called at all.
  await jest.advanceTimersByTimeAsync(29_000);
  expect(signals[0]?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await asked).toBeInstanceOf(Error);
  expect(signals[0]?.aborted).toBe(true);
  jest.useRealTimers();
});

test('a 403 resolves with the response itself', async () => {
  const response = reply(403, '{"message":"Forbidden"}');
  fetchMock.mockResolvedValue(response);
  // `toBe` asks for the very same object, not a parsed copy.
  expect(await getOrder()).toBe(response);
});

test('a request that does not get through resolves with an error that has no text', async () => {
  const cause = new TypeError('Failed to fetch');
  fetchMock.mockRejectedValue(cause);
  // The technical text moves into `cause`, as screens show the message.
  expect(await getOrder()).toMatchObject({ message: '', cause });
});

test('a 500 with a page in place of JSON rejects', async () => {
  fetchMock.mockResolvedValue(reply(500, '<html>'));
  await expect(getOrder()).rejects.toMatchObject({ cause: expect.any(SyntaxError) as SyntaxError });
});

test('the log of a failure never holds the token', async () => {
  const config = { headers: { Authorization: 'secret' } };
  // Mimics an error that carries its request along, header included.
  fetchMock.mockRejectedValue(Object.assign(new Error('Timed out'), { config }));
  await getOrder();
  // Compares the whole log, so any further argument or field would fail the test.
  expect(consoleLog.mock.calls).toEqual([
    ['api response ===> error', { status: undefined, message: 'Timed out' }],
  ]);
});

test('an upload tells its progress and resolves with status and data alone', async () => {
  const request = {
    open: jest.fn(),
    setRequestHeader: jest.fn(),
    upload: {} as { onprogress?: (progress: object) => void },
    status: 200,
    responseText: '{"file_url":"https://files.example/1.mp4"}',
    onload: () => undefined,
    // Reports half the file and then finishes at once, calling whatever handler has replaced the
    // empty `onload` by then.
    send() {
      this.upload.onprogress?.({ loaded: 5, total: 10, lengthComputable: true });
      this.onload();
    },
  };
  // A constructor that returns an object makes `new` yield that object, so the test can inspect
  // the request.
  globalThis.XMLHttpRequest = jest.fn(() => request) as unknown as typeof XMLHttpRequest;
  const onProgress = jest.fn();

  const result = await ApiService.UploadVideoAPI(new FormData(), 'secret', onProgress);

  expect(result).toEqual({ status: 200, data: { file_url: 'https://files.example/1.mp4' } });
  // `lengthComputable` must not get through to the caller.
  expect(onProgress).toHaveBeenCalledWith({ loaded: 5, total: 10 });
  // No content type is set by hand, as it would lack the form's boundary.
  expect(request.setRequestHeader.mock.calls).toEqual([['Authorization', 'secret']]);
});

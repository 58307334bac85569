import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';

const mockRestart = jest.fn(async () => undefined);
const mockDeletePushToken = jest.fn(async () => undefined);
const mockGetPushToken = jest.fn(async () => 'new');
const mockRemoveNotices = jest.fn(async () => undefined);
const mockShowAlert = jest.fn();
let mockIsConnected = true;

jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: mockShowAlert }));
jest.mock('@/platform/network/network', () => ({ isConnected: async () => mockIsConnected }));
jest.mock('@/platform/messages/notices', () => ({ removeNotices: mockRemoveNotices }));
jest.mock('@/platform/messages/push', () => ({
  deletePushToken: mockDeletePushToken,
  getPushToken: mockGetPushToken,
}));
jest.mock('@/platform/device/restart', () => ({ restart: mockRestart }));
jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

const LOGOUT = '/accounts/logout';
const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const requestsTo = (path: string) => fetchMock.mock.calls.filter(([url]) => url.endsWith(path));

/** Answers the sign-out; every other request succeeds. */
const answerLogout = (status: number, body: object | string) =>
  fetchMock.mockImplementation(async (url) =>
    url.endsWith(LOGOUT)
      ? new Response(typeof body === 'string' ? body : JSON.stringify(body), { status })
      : new Response('{}'),
  );

/** A freshly started app with a signed-in buyer, since a sign-out lasts until the restart. */
async function startApp() {
  jest.resetModules();
  const { createToviStore } = require('@/state/store') as typeof import('@/state/store');
  const slices = require('@/state/slices') as typeof import('@/state/slices');
  const { signedIn } = require('@/state/signedIn') as typeof import('@/state/signedIn');
  const { plainRecords, ToviStorage } =
    require('@/services/storage') as typeof import('@/services/storage');
  const { keptContacts } =
    require('@/platform/contacts/keptContacts') as typeof import('@/platform/contacts/keptContacts');
  const { ToviEventEmitter, Utils } =
    require('@/services/utils') as typeof import('@/services/utils');
  const { hold } = require('@/platform/window/held') as typeof import('@/platform/window/held');
  const { followRefusal, logout } = require('./signOut') as typeof import('./signOut');
  const { storeAccount } =
    require('@/accounts/storeAccount') as typeof import('@/accounts/storeAccount');
  const { readPushToken, updateDeviceTokenUser } =
    require('./pushToken') as typeof import('./pushToken');

  globalThis.fetch = fetchMock as typeof fetch;
  const store = createToviStore();
  const emitter = new ToviEventEmitter();
  Utils.setTOVIEventEmitter(emitter);
  emitter.on('logout', () => void store.dispatch(followRefusal()));

  const record = { token: 'token', _id: 'u1' };
  await ToviStorage.storeToviLoginData(record);
  await ToviStorage.storeToviSkipWelcomeScreenData({
    [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]: true,
  });
  await plainRecords.screenType.set('buyer');
  await plainRecords.callData.set('{}');
  await plainRecords.sentOrders.set('{}');
  await keptContacts.write([{ id: 'c1', firstName: 'Kiran', lastName: '', numbers: [] }]);
  store.dispatch(slices.updateUserUIConstraints({ [AppConstants.USER_DATA]: record }));
  store.dispatch(
    slices.updateDeviceUIConstraints({
      [AppConstants.DEVICE_IS_LOGGED_IN]: true,
      [AppConstants.DEVICE_FCM_TOKEN]: 'push',
    }),
  );

  return {
    hold,
    logout: (...args: Parameters<typeof logout>) => store.dispatch(logout(...args)),
    readPushToken,
    registerPushToken: (token: string) => store.dispatch(updateDeviceTokenUser(token)),
    store: ToviStorage.storeToviLoginData,
    saveProfile: (reply: LoginRecord) => store.dispatch(storeAccount(reply)),
    setInCall: (isInCall: boolean) =>
      store.dispatch(
        slices.updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_VIDEO_CALL]: isInCall }),
      ),
    emitter,
    token: () => signedIn(store.getState()).token,
    device: () => slices.deviceSlice.read(store.getState()),
    stored: async () => ({
      login: (await ToviStorage.getToviLoginData()).response,
      screenType: await plainRecords.screenType.get(),
      call: await plainRecords.callData.get(),
      orders: await plainRecords.sentOrders.get(),
      contacts: await keptContacts.read(),
      welcome: (await ToviStorage.getToviSkipWelcomeScreenData()).response,
    }),
    /** Forgets the account in the running app only. */
    forget: () => store.dispatch(slices.resetUserState()),
  };
}

const NOBODY_STORED = {
  login: {},
  screenType: null,
  call: null,
  orders: null,
  contacts: [],
  welcome: { [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]: true },
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  mockIsConnected = true;
  answerLogout(200, { success: true });
});

test('a sign-out on the device only talks to no server', async () => {
  const app = await startApp();
  await app.logout();
  expect(await app.stored()).toEqual(NOBODY_STORED);
  expect(app.device()).toMatchObject({
    [AppConstants.DEVICE_IS_LOGGED_IN]: true,
    [AppConstants.DEVICE_FCM_TOKEN]: '',
  });
  expect(mockRemoveNotices).toHaveBeenCalledTimes(1);
  expect(fetchMock).not.toHaveBeenCalled();
  expect(mockRestart).not.toHaveBeenCalled();
});

test.each([
  ['accepted', 200, { success: true }, 1, 0],
  ['answered with an explanation', 409, { message: 'Signed out before.' }, 1, 0],
  ['refused, since the token has expired', 401, { status: 'error' }, 1, 0],
  ['refused by a page', 401, '<html>', 1, 0],
  ['failed', 500, { status: 'error', message: 'Database down' }, 0, 1],
  ['answered by an error page', 500, '<html>', 1, 0],
  ['never answered by the server itself', 502, '<html>', 1, 0],
])('a sign-out that was %s', async (_how, status, body, restarts, alerts) => {
  answerLogout(status, body);
  const app = await startApp();
  await app.logout(true);

  expect(requestsTo(LOGOUT)).toHaveLength(1);
  expect(requestsTo(LOGOUT)[0]?.[1].headers).toMatchObject({ Authorization: 'token' });
  expect(mockRestart).toHaveBeenCalledTimes(restarts);
  expect(mockShowAlert).toHaveBeenCalledTimes(alerts);
  expect(app.device()[AppConstants.DEVICE_IS_LOGGED_IN]).toBe(!restarts);
  expect(app.token()).toBe(restarts ? undefined : 'token');
  expect(await app.stored()).toEqual(NOBODY_STORED);
});

test.each([
  ['without a connection', false, 200],
  ['that the server failed', true, 500],
])('a sign-out %s is finished later', async (_how, connected, status) => {
  answerLogout(status, { status: 'error' });
  mockIsConnected = connected;
  const app = await startApp();
  await app.logout(true);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(mockRestart).not.toHaveBeenCalled();
  expect(app.token()).toBe('token');
  expect(await app.stored()).toEqual(NOBODY_STORED);

  mockIsConnected = true;
  answerLogout(200, {});
  await jest.advanceTimersByTimeAsync(10_000);
  expect(mockRestart).toHaveBeenCalledTimes(1);
  expect(app.token()).toBeUndefined();
  await jest.advanceTimersByTimeAsync(5000);
  expect(jest.getTimerCount()).toBe(0);
});

test('what comes while a sign-out waits signs nobody in again, and ends no call or payment', async () => {
  mockIsConnected = false;
  const app = await startApp();
  await app.logout(true);
  mockIsConnected = true;
  app.setInCall(true);
  fetchMock.mockClear();

  await app.saveProfile({ _id: 'u1', name: 'Meera' });
  await app.registerPushToken('new');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await app.stored()).toEqual(NOBODY_STORED);
  expect(fetchMock).not.toHaveBeenCalled();

  const endPayment = app.hold();
  app.setInCall(false);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(mockRestart).not.toHaveBeenCalled();

  endPayment();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(mockRestart).toHaveBeenCalledTimes(1);
});

test('a refused account ends no call, nor what another tab has signed in to meanwhile', async () => {
  answerLogout(401, { status: 'error' });
  const app = await startApp();
  app.setInCall(true);
  app.emitter.emit('logout');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockRestart).not.toHaveBeenCalled();
  expect(app.token()).toBe('token');

  await app.store({ token: 'new', _id: 'u1' });
  app.setInCall(false);
  await jest.advanceTimersByTimeAsync(2000);
  expect(mockRestart).toHaveBeenCalledTimes(1);
  expect((await app.stored()).login).toEqual({ token: 'new', _id: 'u1' });
});

test('a sign-out leaves the account alone that another tab has signed in to', async () => {
  const app = await startApp();
  await app.store({ token: 'other', _id: 'u2' });
  await app.saveProfile({ _id: 'u1', name: 'Meera' });
  await app.logout(true);
  expect(mockRestart).toHaveBeenCalledTimes(1);
  expect(await app.stored()).toMatchObject({
    login: { token: 'other', _id: 'u2' },
    screenType: 'buyer',
  });
});

test('a push token that outlasts its account goes before the next one is read', async () => {
  mockDeletePushToken.mockRejectedValueOnce(new Error('Offline'));
  const app = await startApp();
  await app.logout(true);
  mockDeletePushToken.mockClear();

  mockDeletePushToken.mockRejectedValueOnce(new Error('Offline'));
  await expect(app.readPushToken()).rejects.toThrow('Offline');
  expect(mockGetPushToken).not.toHaveBeenCalled();
  expect(await app.readPushToken()).toBe('new');
  await app.readPushToken();
  expect(mockDeletePushToken).toHaveBeenCalledTimes(2);
});

test.each([
  ['fails', true],
  ['can not be reached', false],
])('after a deletion the app starts anew, even when the server %s', async (_how, connected) => {
  answerLogout(500, { status: 'error', message: 'Database down' });
  mockIsConnected = connected;
  const app = await startApp();
  await app.logout(true, { isAccountDeleted: true });
  expect(mockRestart).toHaveBeenCalledTimes(1);
  expect(app.token()).toBeUndefined();
  expect(await app.stored()).toEqual(NOBODY_STORED);
});

test('many refused requests sign out once, also those that come before the restart', async () => {
  answerLogout(401, { status: 'error' });
  const app = await startApp();
  app.emitter.emit('logout');
  app.emitter.emit('logout');
  await app.logout(true);
  await jest.advanceTimersByTimeAsync(0);
  app.emitter.emit('logout');
  await app.logout(true);
  expect(requestsTo(LOGOUT)).toHaveLength(1);
  expect(mockRestart).toHaveBeenCalledTimes(1);
});

test('a push service that fails, or notices that stay, keep nobody signed in', async () => {
  mockRemoveNotices.mockRejectedValueOnce(new Error('No notices'));
  mockDeletePushToken.mockRejectedValueOnce(new Error('No push service'));
  const app = await startApp();
  await app.logout(true);
  expect(mockRestart).toHaveBeenCalledTimes(1);
});

test('only a signed-in device registers its push token', async () => {
  const app = await startApp();
  await app.registerPushToken('');
  expect(fetchMock).not.toHaveBeenCalled();

  await app.registerPushToken('new');
  expect(requestsTo('/user/updateDeviceToken')[0]?.[1]).toMatchObject({
    headers: { Authorization: 'token' },
    body: '{"deviceToken":"new"}',
  });

  fetchMock.mockClear();
  app.forget();
  await app.registerPushToken('new');
  expect(fetchMock).not.toHaveBeenCalled();
});

test('a push token that did not get through is sent again, until its account signs out', async () => {
  const app = await startApp();
  const sent = () => requestsTo('/user/updateDeviceToken').length;
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  await app.registerPushToken('push');
  expect(sent()).toBe(1);
  mockIsConnected = false;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(sent()).toBe(1);
  mockIsConnected = true;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent()).toBe(2);
  answerLogout(200, {});
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent()).toBe(3);

  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  await app.registerPushToken('push');
  await app.logout();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent()).toBe(4);
});

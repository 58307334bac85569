import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { isConnected } from '@/platform/network/network';
import { recordTelemetry } from '@/platform/telemetry/telemetry.testing';
import { plainRecords, ToviStorage } from '@/services/storage';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, editProfileSlice, loginSlice } from '@/state/slices';
import { watchStatus } from '@/state/statuses';
import { createToviStore } from '@/state/store';

import { getOtp, LoginUser } from '../SessionActions';

jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/network/network', () => ({ isConnected: jest.fn() }));
jest.mock('@/platform/messages/push', () => ({ getPushToken: async () => 'push' }));
jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const signIn = { countryCode: '+91', mobile: '9876543210', code: '123456', isSeller: false };

const answer = (status: number, body: object, token?: string) =>
  fetchMock.mockResolvedValue(
    new Response(JSON.stringify(body), { status, headers: token ? { authorization: token } : {} }),
  );

const sentBody = () => JSON.parse(fetchMock.mock.lastCall?.[1].body as string) as object;

beforeEach(async () => {
  jest.clearAllMocks();
  globalThis.fetch = fetchMock as typeof fetch;
  jest.mocked(isConnected).mockResolvedValue(true);
  await ToviStorage.clearToviLoginData();
});

/** Signs in and tells what everybody who waits for the outcome gets. */
async function signInAs(changes: Partial<typeof signIn> = {}) {
  const store = createToviStore();
  const heard: (string | undefined)[] = [];
  watchStatus(store, loginSlice, AppConstants.LOGIN_REQUEST_STATUS, ({ status, message }) =>
    heard.push(message ? `${status}: ${message}` : status),
  );
  const callback = jest.fn();
  await store.dispatch(LoginUser({ ...signIn, ...changes }, callback));

  const state = store.getState();
  expect(loginSlice.read(state)[AppConstants.LOGIN_REQEUST_LOADING]).toBe(false);
  const device = deviceSlice.read(state);
  return {
    state,
    callback,
    heard,
    isLoggedIn: device[AppConstants.DEVICE_IS_LOGGED_IN],
    side: device[AppConstants.DEVICE_LOGIN_SCREEN_TYPE],
    stored: (await ToviStorage.getToviLoginData()).response,
  };
}

test.each([
  ['an existing buyer', { role: 'user' }, false, [], true, 'buyer'],
  ['a new buyer', { role: 'user', isNew: true }, false, ['navigate'], false, 'buyer'],
  ['a shop', { role: 'vendor' }, true, [], true, 'seller'],
  ['a seller without a shop yet', { role: 'semivendor' }, true, ['new_seller_navigate'], false, ''],
  [
    'a new seller listed by a buyer',
    { role: 'semivendor', isNew: true, customerListedSeller: true },
    true,
    [],
    true,
    'seller',
  ],
])('%s', async (_who, account, isSeller, routes, isLoggedIn, side) => {
  answer(200, account, 'token');
  const outcome = await signInAs({ isSeller });

  expect(outcome).toMatchObject({ isLoggedIn, side });
  expect(outcome.heard).toEqual(['empty', ...routes, '']);
  expect(outcome.callback.mock.calls).toEqual([['success']]);
  const record = { ...account, token: 'token', loginType: 'phone' };
  expect(signedIn(outcome.state)).toEqual(record);
  expect(outcome.stored).toEqual(record);
});

const notice = { msg1: 'You are a seller', msg2: 'Login as a seller.' };

test.each([
  [
    'a wrong code',
    400,
    { message: 'Please enter valid OTP.' },
    'Please enter valid OTP.',
    ['Please enter valid OTP.', 'Oops!'],
    {},
  ],
  [
    'the wrong side',
    400,
    { message: 'Please login through valid screen.', data: notice },
    'Please login through valid screen.',
    [notice.msg2, notice.msg1],
    notice,
  ],
  [
    'a reply without a token',
    200,
    { message: 'Success', role: 'user' },
    'Please try again',
    ['Please try again', 'Oops!'],
    {},
  ],
  ['another status than 200', 201, {}, 'Please try again', ['Please try again', 'Oops!'], {}],
])('%s signs nobody in', async (_why, status, body, message, alert, otherRole) => {
  answer(status, body, status === 200 ? undefined : 'token');
  const { heard, callback, isLoggedIn, state, stored } = await signInAs();

  expect(heard).toEqual(['empty', `error: ${message}`]);
  expect(callback.mock.calls).toEqual([['error', ...alert]]);
  expect(loginSlice.read(state)[AppConstants.OTHER_ROLE_ERROR]).toEqual(otherRole);
  expect(isLoggedIn).toBe(false);
  expect(signedIn(state)).toEqual({});
  expect(stored).toEqual({});
});

test('the analytics services hear of a sign-in step by step', async () => {
  const calls = recordTelemetry();
  answer(400, { message: 'Please enter valid OTP.' });
  await signInAs();
  const attempt = [
    ['analytics.logEvent', 'loglogin_phone'],
    ['analytics.logEvent', 'verify'],
  ];
  expect(calls).toEqual(attempt);

  const account = { _id: 'account', userId: 'u1', role: 'user', name: 'Asha Rao', mobile: '98' };
  answer(200, account, 'token');
  await signInAs();
  expect(calls.slice(attempt.length)).toEqual([
    ...attempt,
    ['crashes.log', 'User Logged in.'],
    ['crashes.setUserId', 'u1'],
    ['crashes.setAttributes', { role: 'user', email: '', username: '' }],
    ['engagement.signIn', 'account'],
    ['engagement.setUser', { phone: '+9198', firstName: 'Asha', lastName: 'Rao' }],
  ]);
});

test('offline, nothing is sent and the sign-in screens stay as they are', async () => {
  jest.mocked(isConnected).mockResolvedValue(false);
  const { heard } = await signInAs();
  expect(showAlert).toHaveBeenCalledWith({ title: 'No Internet Connection' });
  expect(heard).toEqual([]);
  expect(fetchMock).not.toHaveBeenCalled();
});

test('a new account finds its profile form filled in', async () => {
  const account = { role: 'user', isNew: true, name: 'Asha', mobile: '9876543210', isSMS: true };
  answer(200, account, 'token');
  const { state } = await signInAs();
  expect(editProfileSlice.read(state)).toMatchObject({
    [AppConstants.EDIT_PROFILE_NAME]: 'Asha',
    [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: '9876543210',
    [AppConstants.EDIT_PROFILE_IS_NOTIFY_ON_NUMBER]: true,
    [AppConstants.EDIT_PROFILE_EMAIL]: '',
  });
});

test('the referral of the chosen side goes along until a sign-in succeeds', async () => {
  await plainRecords.referredBy.set('a friend');
  await plainRecords.referredByVodaZaRiza.set('a shop');

  answer(500, {});
  await signInAs({ isSeller: true });
  expect(sentBody()).toMatchObject({ referredBy: 'a shop', screenType: 'semivendor' });
  expect(await plainRecords.screenType.get()).toBe('seller');

  answer(200, { role: 'user' }, 'token');
  await signInAs();
  expect(sentBody()).toMatchObject({ referredBy: 'a friend', screenType: 'user' });
  expect(await plainRecords.referredBy.get()).toBeNull();
  expect(await plainRecords.referredByVodaZaRiza.get()).toBeNull();
});

test('a number that the caller-id service knows needs no code', async () => {
  answer(200, { role: 'user' }, 'token');
  const callerProfile = { name: 'Asha', email: '', photo: '' };
  await createToviStore().dispatch(LoginUser({ ...signIn, code: '', callerProfile }));
  expect(sentBody()).toMatchObject({
    phone: '+919876543210',
    deviceToken: 'push',
    code: '',
    name: 'Asha',
    truecallerVerified: true,
  });
  expect(sentBody()).not.toHaveProperty('email');
});

test.each([
  [{ success: true }, '', 1],
  [{ success: false, message: 'Try tomorrow.' }, 'Try tomorrow.', 0],
  [{ success: false, message: { status: 1 } }, 'Something went wrong please try again later.', 0],
  [{}, 'Please try again later.', 0],
])('a code request answered with %j', async (reply, message, opened) => {
  answer(200, reply);
  const store = createToviStore();
  const navigation = { navigate: jest.fn() };
  const number = { selectedDialCode: '+91', mobil_num: '9876543210', isSeller: true };
  await store.dispatch(getOtp(number, navigation));

  expect(loginSlice.read(store.getState())).toMatchObject({
    [AppConstants.LOGIN_REQUEST_STATUS]: { message },
    [AppConstants.LOGIN_REQEUST_LOADING]: false,
  });
  expect(navigation.navigate).toHaveBeenCalledTimes(opened);
  if (opened) {
    expect(navigation.navigate).toHaveBeenCalledWith('VerifyOtpScreen', {
      ...number,
      phoneNumber: '+919876543210',
    });
  }
});

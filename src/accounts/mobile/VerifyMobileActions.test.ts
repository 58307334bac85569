import { AppConstants } from '@/model/constants';
import { push } from '@/services/navigation';
import { ToviStorage } from '@/services/storage';
import { signedIn } from '@/state/signedIn';
import {
  mobileSlice,
  toviBuddySlice,
  updateEditProfileUIConstraints,
  updateMobileNumberUIConstraints,
  updateUserUIConstraints,
  verifyMobileOtpSlice,
  type VerificationFlow,
} from '@/state/slices';
import { createToviStore } from '@/state/store';

import { checkValidMobileNumber, stopVerification, verifyOtp } from './VerifyMobileActions';

jest.mock('@/services/navigation', () => ({ push: jest.fn() }));
jest.mock('@/platform/network/network', () => ({ isConnected: async () => true }));
jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'device' }));
jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const sent = () => fetchMock.mock.calls.map(([, { body }]) => JSON.parse(body as string) as object);
const answers = (...bodies: object[]) =>
  bodies.forEach((body) => fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body))));

function createStore() {
  const store = createToviStore();
  const account = { token: 'token', _id: 'id-1', userId: 'u1' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  return store;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  globalThis.fetch = fetchMock as typeof fetch;
});

async function verify(flow: VerificationFlow, number: string, store = createStore()) {
  const account = { _id: 'id-1', userId: 'u1', mobile: '9876543210' };
  await ToviStorage.storeToviLoginData(signedIn(store.getState()));
  answers({ message: 'Available' }, { success: true });
  answers({ message: 'Verify successfully.', data: account });
  await store.dispatch(checkValidMobileNumber(number, flow));
  const check = store.dispatch(verifyOtp('123456'));
  store.dispatch(updateMobileNumberUIConstraints({ product: { _id: 'later' } }));
  await check;
  return store.getState();
}

test('a number for the reward store becomes that of the account and of the cart', async () => {
  const store = createStore();
  const product = { _id: 'product-1' };
  store.dispatch(updateMobileNumberUIConstraints({ product }));
  const state = await verify('reward_store', '9876543210', store);
  const account = { _id: 'id-1', userId: 'u1', mobile: '9876543210', token: 'token' };
  expect(sent()).toEqual([
    { phone: '+919876543210' },
    { phone: '+919876543210', deviceId: 'device' },
    { phone: '9876543210', countryCode: '+91', code: '123456', type: 'reward', userId: 'id-1' },
  ]);
  expect(signedIn(state)).toEqual(account);
  expect((await ToviStorage.getToviLoginData()).response).toEqual(account);
  expect(push).toHaveBeenCalledWith('CouponCart', { number: '9876543210', product });
});

test('the buddy form hears of its verified number, and the account stays as it is', async () => {
  const state = await verify('apply_for_buddy', '+919876543210');
  expect(sent()[0]).toEqual({ phone: '+919876543210' });
  expect(sent()[2]).toEqual({ phone: '9876543210', countryCode: '+91', code: '123456' });
  expect(toviBuddySlice.read(state)[AppConstants.TOVI_BUDDY_VERIFIED_NUMBER]).toBe('verified');
  expect(signedIn(state).mobile).toBeUndefined();
});

test('the profile form has the number of the chosen country verified', async () => {
  const store = createStore();
  const country = { [AppConstants.EDIT_PROFILE_COUNTRY_CODE]: '+44' };
  store.dispatch(updateEditProfileUIConstraints(country));
  await verify('edit_profile', '7911123456', store);
  expect(sent()).toMatchObject([
    { phone: '+447911123456' },
    { phone: '+447911123456' },
    { phone: '7911123456', countryCode: '+44' },
  ]);
});

test('who leaves while the number is checked gets no code, and is asked anew', async () => {
  const store = createStore();
  answers({ message: 'Available' });
  const checking = store.dispatch(checkValidMobileNumber('9876543210', 'reward_store'));
  store.dispatch(stopVerification());
  store.dispatch(updateMobileNumberUIConstraints({ [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true }));
  await checking;
  expect(mobileSlice.read(store.getState())[AppConstants.MOBILE_MODAL_IS_VISIBLE]).toBe(true);
  expect(sent()).toEqual([{ phone: '+919876543210' }]);
  expect(verifyMobileOtpSlice.read(store.getState())).toMatchObject({
    [AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE]: false,
    [AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING]: false,
  });
});

test('a second press leaves the question for the number open until the check has its answer', async () => {
  const store = createStore();
  const isAsked = () => mobileSlice.read(store.getState())[AppConstants.MOBILE_MODAL_IS_VISIBLE];
  store.dispatch(updateMobileNumberUIConstraints({ [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true }));
  answers({ message: 'Taken' });
  const checking = store.dispatch(checkValidMobileNumber('9876543210', 'reward_store'));
  await store.dispatch(checkValidMobileNumber('9876543210', 'reward_store'));
  expect(isAsked()).toBe(true);
  await checking;
  expect(isAsked()).toBe(false);
  expect(sent()).toHaveLength(1);
});

test.each([
  [{}, 'This Number is already in use, please enter another number.'],
  [{ message: 'available' }, 'available'],
])('a number is free only when the server says so: %j', async (reply, message) => {
  const store = createStore();
  answers(reply);
  await store.dispatch(checkValidMobileNumber('9876543210', 'apply_for_buddy'));
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(verifyMobileOtpSlice.read(store.getState())).toMatchObject({
    [AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE]: false,
    [AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS]: { status: 'error', message },
  });
});

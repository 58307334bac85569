/*
 * Runs the two sign-in screens against mocked phone services: the caller id and the reader of code
 * messages. Each test renders a screen with a fresh store, lets the service answer, and then looks
 * at the arguments of LoginUser and at the props the page received. No request is made, since the
 * session actions are mocked too.
 */
import type { ComponentType } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { findCallerId, type Caller } from '@/platform/messages/callerId';
import { watchCodeMessages } from '@/platform/messages/smsCode';
import { LoginUser } from '@/session/SessionActions';
import { createToviStore, injectStore } from '@/state/store';
import { BackgroundView, type BackgroundViewProps } from '@/ui/pages';

import { CodeInput } from '../code/CodeInput';
import { SigninScreen } from './SigninScreen';
import { VerifyOtpScreen } from './VerifyOtpScreen';

jest.mock('@/platform/messages/callerId');
jest.mock('@/platform/messages/smsCode');
// The mocks have to return a function, because the screens dispatch what these creators give back.
jest.mock('@/session/SessionActions', () => ({
  getOtp: jest.fn(() => async () => undefined),
  LoginUser: jest.fn(() => async () => undefined),
}));

const navigation = { isFocused: () => true, addListener: () => () => undefined };

let screen: ReactTestRenderer;

/**
 * The asynchronous act lets the promises started on mounting settle, so the caller id is already
 * in state when show resolves.
 */
const show = (Screen: unknown, params?: object) =>
  act(async () => {
    const Page = injectStore(Screen as ComponentType<object>, createToviStore());
    const handles = { navigation, route: { params } };
    screen = create(<Page {...handles} />);
  });

// Clears the recorded calls but keeps the implementations; a full reset would leave LoginUser
// returning nothing to dispatch.
beforeEach(() => jest.clearAllMocks());
afterEach(() => act(() => screen.unmount()));

describe('caller id', () => {
  const callerId = { authenticate: jest.fn<Promise<Caller>, []>() };
  // Looked up anew on each call, because the props change with every render.
  const page = () => screen.root.findByType(BackgroundView).props as BackgroundViewProps;

  // Asserts on the way that the number field is hidden before the press and that the loader is
  // gone after it.
  const signInAs = async (ask: () => Promise<Caller>) => {
    jest.mocked(findCallerId).mockResolvedValue(callerId);
    callerId.authenticate.mockImplementation(ask);
    await show(SigninScreen);
    expect(page().enableSignInView).toBe(false);
    await act(async () => page().onGetStartedPress?.());
    expect(page().loader).toBe(false);
  };

  it("signs in with the phone's own number", async () => {
    await signInAs(async () => ({ phoneNumber: '+919876543210', firstName: 'Meera' }));
    expect(LoginUser).toHaveBeenCalledWith({
      countryCode: '+91',
      mobile: '9876543210',
      code: '',
      isSeller: true,
      callerProfile: { name: 'Meera', email: '', photo: '' },
    });
  });

  // The last column tells whether the number field returns. Only the refusal keeps the caller id,
  // as it may be asked again.
  it.each([
    ['a number of another country', async () => ({ phoneNumber: '+14155552671' }), true],
    ['no number', async () => ({}), true],
    ['a failure', async () => ({ error: 'ERROR_PROFILE_NOT_FOUND' }), true],
    ['a rejected call', () => Promise.reject(new Error('No activity')), true],
    ['a refusal', async () => ({ error: 'ERROR_TYPE_USER_DENIED' }), false],
  ])('after %s nobody is signed in', async (_, ask: () => Promise<Caller>, isNumberAskedFor) => {
    await signInAs(ask);
    expect(LoginUser).not.toHaveBeenCalled();
    expect(page().enableSignInView).toBe(isNumberAskedFor);
  });
});

describe("the code's message", () => {
  const stop = jest.fn();
  // Plays the phone's part by calling the callback that the screen handed to its latest watch.
  const arrives = (message: string) =>
    act(async () => jest.mocked(watchCodeMessages).mock.lastCall?.[0](message));

  beforeEach(async () => {
    jest.mocked(watchCodeMessages).mockReturnValue(stop);
    await show(VerifyOtpScreen, {
      phoneNumber: '+919876543210',
      selectedDialCode: '+91',
      mobil_num: '9876543210',
      isSeller: false,
    });
  });

  it('fills in the code and signs in with it', async () => {
    await arrives('Timeout Error.');
    expect(LoginUser).not.toHaveBeenCalled();
    expect(stop).not.toHaveBeenCalled();

    // The longer run of digits, 1800111222, must not be mistaken for the code.
    await arrives('123456 is your code for Tovi. Call 1800111222 for help.');
    expect(screen.root.findByType(CodeInput).props.value).toBe('123456');
    expect(LoginUser).toHaveBeenCalledWith(
      expect.objectContaining({ mobile: '9876543210', code: '123456' }),
    );
    // One stop comes from the code's arrival; opening the screen had no earlier watch to end.
    expect(stop).toHaveBeenCalledTimes(1);
  });

  it('is not waited for once the screen is closed', () => {
    act(() => screen.unmount());
    expect(stop).toHaveBeenCalled();
  });
});

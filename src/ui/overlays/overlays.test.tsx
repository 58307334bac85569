/*
 * Tests the two overlays as the app sees them, through the text on the screen and the callbacks
 * they are given. The banner runs on fake timers with a mocked `isConnected`; the prompt runs
 * against a real store. Both are mounted by `show` and removed after each test.
 */
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { isConnected } from '@/platform/network/network';
import { mobileSlice, updateMobileNumberUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { ConnectionInfo, MobileNumberInput } from '.';

jest.mock('@/platform/network/network');

let screen: ReactTestRenderer;
const show = (element: React.ReactElement) =>
  act(() => {
    screen = create(element);
  });
afterEach(() => act(() => screen.unmount()));
/**
 * Lists what each `Text` was given as children, in the order of the tree.
 */
const texts = () => screen.root.findAllByType(Text).map(({ props }) => props.children as unknown);

describe('connection banner', () => {
  const ask = jest.mocked(isConnected);
  const report = jest.fn();
  // The async form lets promises settle between timers. The banner needs that, since it plans a
  // question only after the last one was answered.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  beforeEach(() => {
    // Must come before `show`: the banner sets its first timer as it mounts.
    jest.useFakeTimers();
    jest.clearAllMocks();
    ask.mockResolvedValue(true);
    show(<ConnectionInfo onConnectionStatusChange={report} />);
  });
  afterEach(() => jest.useRealTimers());

  it('tells of a lost connection until it is back, and of its return for 4 seconds', async () => {
    await pass(3);
    expect(texts()).toEqual([]);
    expect(report).not.toHaveBeenCalled();

    ask.mockResolvedValue(false);
    // Ten answers of offline make a single report, as the calls checked below prove.
    await pass(10);
    expect(texts()).toEqual(['No Connection']);

    ask.mockResolvedValue(true);
    await pass(1);
    expect(texts()).toEqual(['Back Online']);
    expect(report.mock.calls).toEqual([[false], [true]]);
    // The strip came with the last answer, so 3.9 seconds are just short of its 4 and the next 0.1
    // ends them.
    await pass(3.9);
    expect(texts()).toEqual(['Back Online']);
    await pass(0.1);
    expect(texts()).toEqual([]);
  });

  it('keeps telling of a connection that is lost again at once', async () => {
    // Online comes at second 2 and would hide the strip at second 6. The ten seconds after the
    // loop run well past that, so a timer left over would show.
    for (const isOnline of [false, true, false]) {
      ask.mockResolvedValue(isOnline);
      await pass(1);
    }
    await pass(10);
    expect(texts()).toEqual(['No Connection']);
    expect(report.mock.calls).toEqual([[false], [true], [false]]);
  });

  it('goes on asking after a question that failed, until it is removed', async () => {
    // Fails the first question alone; the second can be asked only if the loop outlived it.
    ask.mockRejectedValueOnce(new Error('no answer'));
    await pass(1);
    ask.mockResolvedValue(false);
    await pass(1);
    expect(texts()).toEqual(['No Connection']);

    await act(async () => screen.unmount());
    // Forgets the questions asked before, so that any call counted now was made after the removal.
    ask.mockClear();
    await pass(5);
    expect(ask).not.toHaveBeenCalled();
  });
});

describe('mobile number prompt', () => {
  // One store serves all the cases, so a number typed in one is still there in the next. Each case
  // therefore types its own before it sends.
  const store = createToviStore();
  const check = jest.fn();
  const stop = jest.fn();
  const state = () => mobileSlice.read(store.getState());
  // Hands over the whole text in one go, as pasting would.
  const type = (text: string) =>
    act(() =>
      (screen.root.findByType(TextInput).props.onChangeText as (text: string) => void)(text),
    );
  const send = () =>
    act(() =>
      (screen.root.findByProps({ accessibilityLabel: 'Send' }).props.onPress as () => void)(),
    );

  beforeEach(() => {
    jest.clearAllMocks();
    store.dispatch(
      updateMobileNumberUIConstraints({ [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true }),
    );
    show(
      <Provider store={store}>
        <MobileNumberInput checkValidMobileNumber={check} stopVerification={stop} />
      </Provider>,
    );
  });

  // Nothing at all, nine digits, and nine digits with a space: the space must not count as the
  // tenth. The single 9 typed later is no valid number either, yet it takes the error away.
  it.each(['', '987654321', '98765 4321'])('refuses %j until more is typed', (text) => {
    type(text);
    send();
    expect(texts()).toContain('Enter a valid mobile number');
    expect(check).not.toHaveBeenCalled();
    type('9');
    expect(texts()).not.toContain('Enter a valid mobile number');
  });

  // A space, a leading 91 and a leading 0 are all dropped, which leaves the same ten digits to be
  // checked.
  it.each(['98765 43210', '919876543210', '09876543210'])('has %j checked', (text) => {
    type(text);
    send();
    expect(check).toHaveBeenCalledWith('9876543210', 'reward_store');
    expect(state()[AppConstants.MOBILE_REQUEST_LOADING]).toBe(true);
  });
});

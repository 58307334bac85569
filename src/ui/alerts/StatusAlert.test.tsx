/*
 * Runs StatusAlert and CustomAlert against a real store and checks what a user would be told. A
 * test publishes a status, reads the props that reach CustomAlert, and presses buttons by calling
 * those props. `store` and `screen` are shared: the store is new for each test, and `show` has to
 * run before anything reads the screen. Page focus and the system's own alert are replaced by
 * fakes, so that the tests can decide when a page comes into view or closes.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import {
  addressSlice,
  otherUserProfileSlice,
  updateAddressUIConstraints,
  updateUserUIConstraints,
} from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { CustomAlert, failureAlert, StatusAlert, type CustomAlertProps } from '.';

const FIELD = AppConstants.ADDRESS_REQUEST_STATUS;
const addresses = { slice: addressSlice, field: FIELD } as const;

let store: ToviStore;
let screen: ReactTestRenderer;
beforeEach(() => {
  store = createToviStore();
});
// Unmounting inside `act` lets the effects clean up before the next test gets its store.
afterEach(() => act(() => screen.unmount()));

/**
 * A second call in one test mounts another tree and points `screen` at it; the helpers then look
 * at the new tree only.
 */
const show = (element: React.ReactNode) =>
  act(() => {
    screen = create(<Provider store={store}>{element}</Provider>);
  });
const publish = (status: string, message = '') =>
  act(() => store.dispatch(updateAddressUIConstraints({ [FIELD]: { status, message } })));
/**
 * findByType throws unless exactly one CustomAlert is mounted, so this can't be used where a test
 * shows several.
 */
const alert = () => screen.root.findByType(CustomAlert).props as CustomAlertProps;
/** While it fades out, it lets every press through. */
const isInTheWay = () =>
  screen.root.findAllByProps({ accessibilityViewIsModal: true, pointerEvents: 'auto' }).length > 0;

test('a failure opens the alert; closing it empties the status, so that the same failure shows again', () => {
  show(<StatusAlert {...addresses} />);
  expect(alert().isModalVisible).toBe(false);
  // An error without a message, followed by a success, has to leave no alert open.
  publish('error');
  publish('success', 'Saved');
  expect(alert().isModalVisible).toBe(false);

  // Run twice with the same text on purpose: the second round opens only because closing the first
  // has emptied the status. The description has to outlast the close, as the card still shows it
  // while fading.
  const failAndClose = () => {
    publish('error', 'No such street');
    expect(alert()).toMatchObject({
      isModalVisible: true,
      title: 'Oops!',
      description: 'No such street',
    });
    act(() => alert().onPressSingleClose?.());
    expect(alert()).toMatchObject({ isModalVisible: false, description: 'No such street' });
    expect(addressSlice.read(store.getState())[FIELD]).toEqual({ status: 'empty', message: '' });
  };
  failAndClose();
  failAndClose();
});

test('an alert that loads late shows the failure that it missed', () => {
  // Dispatched before anything is mounted, so the alert can't see the change itself and has to
  // read the status on arrival.
  store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'error', message: 'Taken' } }));
  show(<StatusAlert {...addresses} isLate />);
  expect(alert()).toMatchObject({ isModalVisible: true, description: 'Taken' });
});

test('an open alert keeps its form, also against a status of the same turn', () => {
  const onPressProceed = jest.fn();
  show(
    <StatusAlert
      {...addresses}
      alertFor={(status) =>
        status.status === AppConstants.CONFIRMATION
          ? { title: 'Sure?', alertType: AppConstants.DELETE, onPressProceed }
          : failureAlert(status)
      }
    />,
  );
  // The outer `act` holds back rendering until both statuses are in, so the confirmation and the
  // failure fall into one turn. The confirmation has to win, as it came first.
  act(() => {
    publish('confirmation');
    publish('error', 'Late failure');
  });
  publish('error', 'Later failure');
  expect(alert()).toMatchObject({ isModalVisible: true, title: 'Sure?', alertType: 'DELETE' });
  expect(alert().description).toBeUndefined();

  act(() => alert().onPressProceed?.());
  expect(onPressProceed).toHaveBeenCalledTimes(1);
  // What came meanwhile is told now, if it still holds.
  expect(alert()).toMatchObject({ isModalVisible: true, description: 'Later failure' });
  // Withdrawn by the empty status while the previous failure is still open, so closing that one
  // must not bring up another alert.
  publish('error', 'Latest failure');
  publish('empty');
  act(() => alert().onPressSingleClose?.());
  expect(alert().isModalVisible).toBe(false);
});

test('parts of a page that fail alike are told of once, changes each by itself', () => {
  const { OTHER_USER_PROFILE_REQUEST_STATUS: person, OTHER_USER_VIDEOS_REQUEST_STATUS: videos } =
    AppConstants;
  // Emptying both fields before failing makes each round a new failure, even with the same text.
  // Both fields change in one dispatch, as when a whole page fails to load.
  const failBoth = (details: object) =>
    act(() => {
      const failure = { status: 'error', message: 'Please try again', ...details };
      for (const status of [{ status: 'empty' }, failure]) {
        store.dispatch(otherUserProfileSlice.update({ [person]: status, [videos]: status }));
      }
    });
  const close = () => act(() => alert().onPressSingleClose?.());
  show(<StatusAlert slice={otherUserProfileSlice} field={[person, videos]} />);

  // Two equal failures of plain loading need a single close.
  failBoth({});
  expect(alert().isModalVisible).toBe(true);
  close();
  expect(alert().isModalVisible).toBe(false);

  // Marked as outcomes of changes, the same two failures count one by one: the first close reveals
  // the second alert, and only the second close ends it.
  failBoth({ isOutcome: true });
  close();
  expect(alert().isModalVisible).toBe(true);
  close();
  expect(alert().isModalVisible).toBe(false);
});

/**
 * Stands in for a page's events: `tell` calls those listeners that were added under the given
 * name. The function returned for unsubscribing does nothing, so listeners stay on the list after
 * an unmount.
 */
function listening() {
  const listeners: [event: string, listener: () => void][] = [];
  const addListener = (event: string, listener: () => void) => {
    listeners.push([event, listener]);
    return () => undefined;
  };
  const tell = (name: string) =>
    act(() => listeners.forEach(([event, listener]) => event === name && listener()));
  return { addListener, tell };
}

test('a page tells when it is in view, and only what still holds by then', () => {
  let isFocused = false;
  const { addListener, tell } = listening();
  // Has only the few members that these tests need, hence the cast. `isFocused` reads the variable
  // at each call, so a test has to set that before it tells of 'focus' or 'blur'.
  const page = {
    isFocused: () => isFocused,
    getParent: () => undefined,
    addListener,
  } as unknown as NavigationProp<ParamListBase>;
  const alerts = (isAboveAll: boolean) => (
    <NavigationContext.Provider value={page}>
      <StatusAlert {...addresses} isAboveAll={isAboveAll} />
    </NavigationContext.Provider>
  );
  show(alerts(false));
  // Out of view nothing opens. The empty status withdraws the first failure, which leaves "No such
  // house" as the one to tell.
  publish('error', 'No such street');
  publish('empty');
  publish('error', 'No such house');
  expect(alert().isModalVisible).toBe(false);

  isFocused = true;
  // The page reads anew what it shows.
  publish('empty');
  // The status was emptied before this event but after the page came into view, and the failure
  // still has to be told.
  tell('focus');
  expect(alert()).toMatchObject({ isModalVisible: true, description: 'No such house' });
  expect(isInTheWay()).toBe(true);
  // Something else opens above it.
  isFocused = false;
  tell('blur');
  expect(isInTheWay()).toBe(false);

  // The page is still out of focus here, so it is `isAboveAll` alone that lets the alert take
  // presses.
  show(alerts(true));
  publish('error', 'No such town');
  expect(isInTheWay()).toBe(true);
});

test('a page that closes in the dark tells what became of a change, and nothing else', () => {
  // Replaces the system's alert, which is where last words end up, and records each call for
  // `told` and `read`.
  const system = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  const covered = { isFocused: () => false, addListener: listening().addListener };
  // Empty at first, so the page has no parent. getParent looks here at each call, which lets the
  // test add a tab later.
  const tabs: (typeof covered)[] = [];
  const page = { ...covered, getParent: () => tabs[0] };
  // Beside the status alert stand one open alert and one that never opens; "Closed" must not
  // appear in any result.
  const open = (isOutcome: boolean) =>
    show(
      <NavigationContext.Provider value={page as unknown as NavigationProp<ParamListBase>}>
        <StatusAlert {...addresses} />
        <CustomAlert isOutcome={isOutcome} isModalVisible title="Placed" />
        <CustomAlert isOutcome={isOutcome} title="Closed" />
      </NavigationContext.Provider>,
    );
  const fail = (isOutcome: boolean) => {
    publish('empty');
    const status = { status: 'error', message: 'No such street', isOutcome };
    act(() => store.dispatch(updateAddressUIConstraints({ [FIELD]: status })));
  };
  // An alert without a message is listed by its title, as "Placed" is.
  const told = () => system.mock.calls.map(([title, message]) => message ?? title);
  // Presses the first button of each system alert recorded so far, as a user dismissing them
  // would.
  const read = () => system.mock.calls.forEach(([, , buttons]) => buttons?.[0]?.onPress?.());
  // The result is read after unmounting, since closing the page is what sets off the last words.
  // Recorded calls add up over several rounds until mockClear.
  const closeWith = (isOutcome: boolean) => {
    open(isOutcome);
    fail(isOutcome);
    act(() => screen.unmount());
    return told();
  };
  // Whoever did it has signed out.
  expect(closeWith(true)).toEqual([]);
  // A token in the user data makes somebody signed in; the first round ran without one and had to
  // stay silent.
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'T' } }));
  expect(closeWith(false)).toEqual([]);
  expect(closeWith(true)).toEqual(['No such street', 'Placed']);
  // Where another tab is open, it doesn't wait for that, nor is it told again.
  read();
  // Has to follow `read`, which walks the recorded calls. Without it the two alerts told before
  // would be counted again.
  system.mockClear();
  tabs.push(covered);
  expect(closeWith(true)).toEqual(['Placed', 'No such street']);

  // Back there, somebody tries once more, and leaves again.
  const { addListener, tell } = listening();
  // Swapped in before the page opens again, so that its listeners land where `tell` can reach
  // them.
  tabs[0] = { ...covered, addListener };
  open(true);
  fail(true);
  read();
  system.mockClear();
  // The first failure has been read by now. Coming back, failing again and leaving has to tell the
  // new failure once, and not the old one again.
  tell('focus');
  fail(true);
  tell('blur');
  expect(told()).toEqual(['No such street']);
});

test('what no alert can say fails the type check', () => {
  // @ts-expect-error no input of the alert
  expect(<StatusAlert {...addresses} alertFor={() => ({ titel: 'Oops!' })} />).toBeDefined();
});

/*
 * Renders the popup over a real store and presses its buttons, with navigation and sign-out
 * replaced by recorders. Each case checks that the popup is hidden again and which calls were
 * made.
 */
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { skipLoginSlice, updateSkipLoginUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { WTouchable } from '@/ui/widgets';

import { SkipLoginPopup } from './SkipLoginPopup';

/**
 * Jest lets lifted mock factories use outer variables only if their names start with "mock".
 */
const mockNavigate = jest.fn<void, [string]>();
const mockLogout = jest.fn<void, [boolean]>();

jest.mock('@/services/navigation', () => ({ onNavigate: (route: string) => mockNavigate(route) }));
// Like the real one it returns a function for the store to run, so a call is recorded only when it
// was dispatched.
jest.mock('@/session/signOut', () => ({
  logout:
    (alsoOnServer = false) =>
    () =>
      mockLogout(alsoOnServer),
}));

let store: ToviStore;
let popup: ReactTestRenderer;

function raise(isFull: boolean) {
  store = createToviStore();
  store.dispatch(
    updateSkipLoginUIConstraints({
      [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: true,
      [AppConstants.SKIP_LOGIN_IS_FULL_MODAL_VISIBLE]: isFull,
    }),
  );
  act(() => {
    popup = create(
      <Provider store={store}>
        <SkipLoginPopup />
      </Provider>,
    );
  });
}

afterEach(() => {
  act(() => popup.unmount());
  jest.clearAllMocks();
});

/**
 * Positions among the touchables in the order they are rendered; moving a button changes them.
 */
const SIGN_IN = 0;
const LATER = 1;

it.each([
  ['signs in', SIGN_IN, false, [[false]], []],
  ['stays a guest', LATER, false, [], []],
  ['stays a guest, on the home tab', LATER, true, [], [['HomeTab']]],
])('goes away when the guest %s', (_, button, isFull, logouts, moves) => {
  raise(isFull);
  act(() => (popup.root.findAllByType(WTouchable)[button]?.props.onPress as () => void)());
  const state = skipLoginSlice.read(store.getState());
  expect(state[AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]).toBe(false);
  expect(mockLogout.mock.calls).toEqual(logouts);
  expect(mockNavigate.mock.calls).toEqual(moves);
});

/*
 * Checks the rules that hold for every slice, and how the store treats updates, resets, unknown
 * actions and failures. An update changes the live record in place and renews only the entry
 * around it, so the tests compare identities as well as values. Each test gets its own store,
 * since a write would otherwise show up in the next one. The last test follows a change through to
 * a rendered component.
 */
import { useSelector } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';

import {
  deviceSlice,
  homeSlice,
  mobileSlice,
  resetDeviceState,
  resetHomeState,
  resetSocketState,
  socketSlice,
  updateDeviceUIConstraints,
  updateHomeUIConstraints,
  updateSocketUIConstraints,
  updateUserUIConstraints,
  userSlice,
} from './slices';
import { createToviStore, everySlice, injectStore, type RootState, type ToviStore } from './store';

let store: ToviStore;
beforeEach(() => {
  store = createToviStore();
});

// The roots are the keys of the state: of two slices with the same root, the later would overwrite
// the entry of the earlier.
test('no two slices have the same root', () => {
  const roots = everySlice.map((slice) => slice.root);
  expect(new Set(roots).size).toBe(roots.length);
});

test('each slice goes by the names that the constants have for it', () => {
  const names = new Map(Object.entries<unknown>(AppConstants));
  for (const slice of everySlice) {
    // Looks the constant up by its value, as a slice knows its root but not the constant's name.
    const isItsRoot = (name: string) => name.endsWith('_ROOT') && names.get(name) === slice.root;
    const rootName = [...names.keys()].find(isItsRoot);
    // Newer slices have none.
    if (!rootName) continue;
    // Swaps the ending: SUPPORT_CENTER_ROOT leads to SUPPORT_CENTER_UPDATE, SUPPORT_CENTER_RESET
    // and SUPPORT_CENTER_KEY. A missing constant gives undefined and fails the comparison.
    const named = (word: string) => names.get(rootName.replace(/ROOT$/, word));
    expect(slice.actionTypes).toEqual([named('UPDATE'), named('RESET')]);
    // An entry has exactly one key, and the record lies under it.
    expect(Object.keys(slice.start())).toEqual([named('KEY')]);
  }
});

test('a fresh store holds every slice with its initial record', () => {
  const state = store.getState();
  expect(state).toEqual(Object.fromEntries(everySlice.map((slice) => [slice.root, slice.start()])));

  // Written out as plain texts, so that a renamed root, key or field fails here even if its
  // constant changed along with it.
  expect(state.user).toEqual({ user_key: { user_logged_in_from_apple: false } });
  expect(state.device?.device_key).toMatchObject({
    device_route_data: true,
    device_is_internet_connected: true,
    device_video_call_loading: true,
    device_is_logged_in: false,
  });
  expect(state.video_list).toHaveProperty('video_list_key');
  expect(state.seller_profile_login_root).toHaveProperty('seller_profile_login_key');
  expect(mobileSlice.read(state)[AppConstants.MOBILE_REQUEST_STATUS]).toEqual({
    status: 'empty',
    message: '',
  });
});

test('stores share no records', () => {
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'a' } }));
  expect(userSlice.read(createToviStore().getState())[AppConstants.USER_DATA]).toBeUndefined();
});

test('an update merges into the live record and touches no other slice', () => {
  const before = store.getState();
  const live = homeSlice.read(before);
  store.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_PAGE_NUMBER]: 4 }));

  const after = store.getState();
  // The same object as before the update. Code that compares records by identity sees no change;
  // the entry is what differs.
  expect(homeSlice.read(after)).toBe(live);
  expect(live[AppConstants.HOME_PAGE_NUMBER]).toBe(4);
  expect(live[AppConstants.HOME_DATA]).toEqual([]);
  expect(Object.keys(after).filter((root) => after[root] !== before[root])).toEqual(['home']);
});

test('an update without changes still publishes the slice', () => {
  const seen = jest.fn();
  const { home } = store.getState();
  store.subscribe(seen);
  store.dispatch(updateHomeUIConstraints({}));
  expect(seen).toHaveBeenCalledTimes(1);
  // The entry is new even though no field changed, so a selector that returns the entry sees a
  // change.
  expect(store.getState().home).not.toBe(home);
});

// Merging goes one level deep: `name` is gone after the second update, so a caller that wants to
// keep it has to pass it again.
test('a nested record is replaced, not merged', () => {
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'a', name: 'b' } }));
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: { token: 'c' } }));
  expect(userSlice.read(store.getState())[AppConstants.USER_DATA]).toEqual({ token: 'c' });
});

test('a reset drops added fields and leaves the old record to those who hold it', () => {
  store.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_REQUEST_FOOTER_LOADING]: true }));
  const held = homeSlice.read(store.getState());
  store.dispatch(resetHomeState());
  // Written after the reset, so 9 goes to the new record and the held one keeps its page 1.
  store.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_PAGE_NUMBER]: 9 }));

  const live = homeSlice.read(store.getState());
  expect(live).not.toHaveProperty(AppConstants.HOME_REQUEST_FOOTER_LOADING);
  expect(held[AppConstants.HOME_REQUEST_FOOTER_LOADING]).toBe(true);
  expect(held[AppConstants.HOME_PAGE_NUMBER]).toBe(1);
});

test('a reset record may differ from the initial one', () => {
  // Set to true first, so that the false below can only come from the reset.
  store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGGED_IN]: true }));
  store.dispatch(resetDeviceState());
  expect(deviceSlice.read(store.getState())).toMatchObject({
    [AppConstants.DEVICE_IS_LOGGED_IN]: false,
    [AppConstants.DEVICE_IS_LOCTION_POPUP]: true,
  });
});

test('what sockets delivered survives a reset', () => {
  store.dispatch(updateSocketUIConstraints({ [AppConstants.REPORT_REASON]: 'kept' }));
  const before = store.getState();
  store.dispatch(resetSocketState());
  // The state itself is the same object: the reducer got the former entry back and had nothing to
  // replace.
  expect(store.getState()).toBe(before);
  expect(socketSlice.read(before)[AppConstants.REPORT_REASON]).toBe('kept');
});

test('an unknown action leaves the state as it was', () => {
  const before = store.getState();
  // No slice lists this type, so the reducer returns the state it was given.
  store.dispatch({ type: 'COUNTRY_CODE', payload: '+91' });
  expect(store.getState()).toBe(before);
});

test('a failing update is logged and not thrown', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  store.subscribe(() => {
    // Redux calls subscribers within the dispatch, after the reducer. The error therefore comes up
    // in the update that caused it, when the state has already changed.
    throw new Error('broken screen');
  });
  expect(() => store.dispatch(updateHomeUIConstraints({}))).not.toThrow();
  expect(log).toHaveBeenCalledWith(expect.stringContaining('===> error'), expect.any(Error));
});

test('a component that was given the store follows it', () => {
  const PageNumber = ({ label }: { label: string }) => {
    // Selects the number, not the record: the record stays the same object after an update, and
    // `useSelector` would not draw again for it.
    const page = useSelector(
      (state: RootState) => homeSlice.read(state)[AppConstants.HOME_PAGE_NUMBER],
    );
    return `${label} ${page}`;
  };
  const WithStore = injectStore(PageNumber, store);

  // Assigned inside the callback, where the compiler can't follow it; hence the `!`.
  let view!: ReactTestRenderer;
  act(() => {
    view = create(<WithStore label="Page" />);
  });
  expect(view.toJSON()).toBe('Page 1');
  // `act` lets React finish drawing before the text is read.
  act(() => store.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_PAGE_NUMBER]: 2 })));
  expect(view.toJSON()).toBe('Page 2');
});

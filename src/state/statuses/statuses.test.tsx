/*
 * Checks `OnStatus` inside a rendered tree, and the types that tie a field name to its slice. The
 * screen publishes while it mounts, which is the earliest moment a status can come from it, and
 * again after it is gone. React's order of effects decides the outcome: a child's layout effect
 * runs before its parent's `componentDidMount`.
 */
import { Component } from 'react';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';

import { addressSlice, searchSlice, updateAddressUIConstraints } from '../slices';
import { createToviStore, type ToviStore } from '../store';
import { OnStatus, watchStatus } from '.';

const FIELD = AppConstants.ADDRESS_REQUEST_STATUS;

let store: ToviStore;
let screen: ReactTestRenderer;
beforeEach(() => {
  store = createToviStore();
});

const show = (element: React.ReactNode) =>
  act(() => {
    screen = create(<Provider store={store}>{element}</Provider>);
  });

test('a class screen hears of statuses while it is shown, its own first one included', () => {
  const heard: string[] = [];
  class Screen extends Component {
    override componentDidMount() {
      // Both statuses are published in one turn, so no render in between could show the first.
      store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'navigate' } }));
      store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'empty' } }));
    }
    override render() {
      return (
        <OnStatus slice={addressSlice} field={FIELD} do={({ status }) => heard.push(status)} />
      );
    }
  }
  show(<Screen />);
  expect(heard).toEqual(['navigate', 'empty']);
  // Unmounting runs the effect's cleanup, which removes the watch before the next dispatch.
  act(() => screen.unmount());
  store.dispatch(updateAddressUIConstraints({ [FIELD]: { status: 'error' } }));
  expect(heard).toHaveLength(2);
});

test('a wrong name fails the type check', () => {
  // Never called: the compiler does the checking, and an expected error that doesn't occur fails
  // the type check.
  const wrongNames = () => [
    // @ts-expect-error a loading flag is no status
    watchStatus(store, searchSlice, AppConstants.SEARCH_REQUEST_LOADING, jest.fn()),
    // @ts-expect-error the status of another slice
    watchStatus(store, searchSlice, FIELD, jest.fn()),
  ];
  expect(wrongNames).toBeDefined();
});

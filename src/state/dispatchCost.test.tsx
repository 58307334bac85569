/*
 * Measures what the store and its status watchers add to a dispatch, as a ratio to plain redux
 * with the same number of connected screens. The dispatches change a page number that no screen
 * selects, so the screens must not draw again either.
 */
import type { ComponentType } from 'react';
import { connect, Provider } from 'react-redux';
import { act, create } from 'react-test-renderer';
import { legacy_createStore, type Store } from 'redux';

import { AppConstants } from '@/model/constants';

import { homeSlice, shoppingSlice, updateHomeUIConstraints } from './slices';
import { OnStatus } from './statuses';
import { createToviStore, type RootState } from './store';

const draw = jest.fn();

const connectToShops = connect((state: RootState) => {
  const shopping = shoppingSlice.read(state);
  return {
    shops: shopping[AppConstants.SHOPPING_VENDOR_NEARME_LIST],
    isLoading: shopping[AppConstants.SHOPPING_REQUEST_LOADING],
  };
});
const PlainScreen = connectToShops(() => null);
const WatchingScreen = connectToShops(() => {
  draw();
  return <OnStatus slice={homeSlice} field={AppConstants.HOME_REQUEST_STATUS} do={() => {}} />;
});

const mountHundred = (store: Store, Screen: ComponentType) =>
  act(() => {
    create(
      <Provider store={store}>
        {Array.from({ length: 100 }, (_, index) => (
          <Screen key={index} />
        ))}
      </Provider>,
    );
  });

function timeOf(dispatch: (page: number) => void): number {
  const start = performance.now();
  for (let page = 0; page < 500; page += 1) dispatch(page);
  return performance.now() - start;
}

test('a hundred screens that watch statuses cost a dispatch little more than redux itself does', () => {
  const store = createToviStore();
  mountHundred(store, WatchingScreen);

  const start = store.getState();
  // Copying the state gives a new root object on each "next", so the selectors of the hundred
  // screens run here as well and the comparison stays even.
  const bareStore = legacy_createStore((state: RootState = start, { type }) =>
    type === 'next' ? { ...state } : state,
  );
  mountHundred(bareStore, PlainScreen);

  const rounds = Array.from({ length: 9 }, () => {
    const bare = timeOf(() => bareStore.dispatch({ type: 'next' }));
    const own = timeOf((page) =>
      store.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_PAGE_NUMBER]: page })),
    );
    return own / bare;
  });
  // Other work on the machine can distort a round, so the best of nine counts.
  expect(Math.min(...rounds)).toBeLessThan(2);
  // One draw for each screen at mounting, and none from the 4500 dispatches after it.
  expect(draw).toHaveBeenCalledTimes(100);
});

/*
 * Offers two timed runs on `window`, which draw the same thousand connected views over the app's
 * own store and over a bare Redux one. Each run sends 200 updates and returns how many
 * milliseconds they took, so the two can be compared. The stores outlive the runs: a repeated run
 * starts from the count that the last one left.
 */
import 'expo';

import type { ComponentType } from 'react';
import { createRoot } from 'react-dom/client';
import { flushSync } from 'react-dom';
import { connect, Provider } from 'react-redux';
import { legacy_createStore, type Store } from 'redux';

import { AppConstants } from '@/model/constants';
import { homeSlice } from '@/state/slices';
import { createToviStore } from '@/state/store';

const VIEWS = 1000;
const UPDATES = 200;

interface View {
  index: number;
}

/** One view in a thousand changes with an update, as on most screens. */
const viewOf = (coins: (state: object) => number) =>
  connect((state: object, { index }: View) => ({ isCounted: coins(state) % VIEWS === index }))(
    ({ isCounted }: { isCounted: boolean }) => (isCounted ? 'x' : null),
  ) as ComponentType<View>;

/** Milliseconds that the updates take until everything is drawn. */
function measure(
  store: Store,
  ConnectedView: ComponentType<View>,
  update: (coins: number) => void,
) {
  // The element never joins the document, so layout and painting stay out of the time.
  const root = createRoot(document.createElement('div'));
  const views = Array.from({ length: VIEWS }, (_, index) => (
    <ConnectedView key={index} index={index} />
  ));
  // The first drawing is flushed before the clock starts, and so isn't counted.
  flushSync(() => root.render(<Provider store={store}>{views}</Provider>));
  const start = performance.now();
  // Flushing each update keeps React from drawing several at once. From 1 to 2, view 1 loses its x
  // and view 2 gets one.
  for (let coins = 1; coins <= UPDATES; coins++) flushSync(() => update(coins));
  const duration = performance.now() - start;
  // Drops the subscriptions, which would otherwise slow later runs on the same store.
  root.unmount();
  return duration;
}

const toviStore = createToviStore();
const ToviView = viewOf((state) => homeSlice.read(state)[AppConstants.REDEEM_COINS_COUNTS]);

const bareStore = legacy_createStore((state: { coins: number } = { coins: 0 }, action) =>
  action.type === 'count' ? { ...state, ...action } : state,
);
const BareView = viewOf((state) => (state as { coins: number }).coins);

const runs = {
  tovi: () =>
    measure(toviStore, ToviView, (coins) =>
      toviStore.dispatch(homeSlice.update({ [AppConstants.REDEEM_COINS_COUNTS]: coins })),
    ),
  bare: () => measure(bareStore, BareView, (coins) => bareStore.dispatch({ type: 'count', coins })),
};

Object.assign(window, { runs });

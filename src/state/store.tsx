import { memo, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Reducer, type UnknownAction } from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';

import type { Entry, Owner } from './slice';
import * as exported from './slices';
import { startStatusFeed } from './statuses/statusFeed';

/** What the store needs to know of a slice, whatever its fields are. */
export interface StoredSlice {
  owner: Owner;
  common: readonly string[];
  root: string;
  actionTypes: string[];
  start(): Entry;
  reducer(entry: Entry, action: UnknownAction): Entry;
}

/** By the slices' roots. What an entry holds is known to its slice, which reads it. */
export type RootState = Record<string, Entry>;

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

/** An asynchronous action: it gets the store's dispatch and its state reader. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

/** The index hands on what writes them as well. */
export const everySlice: StoredSlice[] = Object.values(exported).filter(
  (value) => 'reducer' in value,
);
const sliceByAction = new Map(
  everySlice.flatMap((slice) => slice.actionTypes.map((type) => [type, slice])),
);

const startState = (): RootState =>
  Object.fromEntries(everySlice.map((slice) => [slice.root, slice.start()]));

/** Hands an action to the one slice that knows it. */
export const reducers: Reducer<RootState> = (state = startState(), action) => {
  const slice = sliceByAction.get(action.type);
  if (!slice) return state;

  const former = state[slice.root]!;
  const entry = slice.reducer(former, action);
  return entry === former ? state : { ...state, [slice.root]: entry };
};

export function createToviStore() {
  const created = legacy_createStore(reducers, applyMiddleware<AppDispatch>(thunk));
  startStatusFeed(created);
  return created;
}

export type ToviStore = ReturnType<typeof createToviStore>;

export const store = createToviStore();

export function injectStore<Props extends object>(
  Component: ComponentType<Props>,
  appStore: ToviStore,
) {
  return memo(function WithStore(props: Props) {
    return (
      <Provider store={appStore}>
        <Component {...props} />
      </Provider>
    );
  });
}

import { memo, type ComponentType } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Reducer, type UnknownAction } from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';

import type { Owner } from './slice';
import { lateSlices, slices } from './slices';
import { startStatusFeed } from './statuses/statusFeed';

/** What the store needs to know of a slice, whatever its fields are. */
export interface StoredSlice {
  owner: Owner;
  common: readonly string[];
  root: string;
  actionTypes: string[];
  start(): object;
  reducer(entry: object | undefined, action: UnknownAction): object | undefined;
}

type Entries<Slice extends StoredSlice> = {
  [One in Slice as One['root']]: ReturnType<One['start']>;
};

export type RootState = Entries<(typeof slices)[number]> &
  Partial<Entries<(typeof lateSlices)[number]>>;

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

/** An asynchronous action: it gets the store's dispatch and its state reader. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

const startState = () => {
  const entries: object = Object.fromEntries(slices.map((slice) => [slice.root, slice.start()]));
  return entries as RootState;
};

export const everySlice: StoredSlice[] = [...slices, ...lateSlices];
const sliceByAction = new Map(
  everySlice.flatMap((slice) => slice.actionTypes.map((type) => [type, slice])),
);

/** Hands an action to the one slice that knows it. */
export const reducers: Reducer<RootState> = (state = startState(), action) => {
  const slice = sliceByAction.get(action.type);
  if (!slice) return state;

  const entries: Record<string, object | undefined> = state;
  const entry = slice.reducer(entries[slice.root], action);
  return entry === entries[slice.root] ? state : { ...state, [slice.root]: entry };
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

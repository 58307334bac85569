import { mapValues } from 'es-toolkit/object/mapValues';
import type { UnknownAction } from 'redux';

import type { SliceOf } from './fields';
import type { Entry } from './slice';
import { everySlice, type RootState, type StoredSlice, type ToviStore } from './store';

interface PageSlice extends StoredSlice, SliceOf<Record<string, unknown>> {}

const pageSlices = everySlice.filter(({ owner }) => owner === 'page') as PageSlice[];

const sliceByAction = new Map(
  pageSlices.flatMap((slice) => slice.actionTypes.map((type) => [type, slice])),
);

export interface PageStore extends ToviStore {
  /**
   * What was pressed goes on with what was on the page. Its records are copies from now on, so that
   * late replies find others than those that they were asked for.
   */
  close: () => void;
}

/** Lets the common fields of a page's record lead to the app's. */
function share(app: ToviStore, slice: PageSlice, entry: Entry) {
  const record = slice.read({ [slice.root]: entry });
  for (const field of slice.common) {
    Object.defineProperty(record, field, {
      configurable: true,
      enumerable: true,
      get: () => slice.read(app.getState())[field],
      set: (value: unknown) => app.dispatch(slice.update({ [field]: value })),
    });
  }
  return entry;
}

/** The app's store as one page sees it: with own records of the pages' slices. */
export function createPageStore(app: ToviStore): PageStore {
  const shareAll = (entryOf: (slice: PageSlice) => Entry): RootState =>
    Object.fromEntries(pageSlices.map((slice) => [slice.root, share(app, slice, entryOf(slice))]));
  let own = shareAll((slice) => slice.start());
  const look = () => ({ app: app.getState(), own, state: { ...app.getState(), ...own } });
  let seen = look();

  const getState = () => {
    if (seen.app !== app.getState() || seen.own !== own) seen = look();
    return seen.state;
  };

  const write = (action: UnknownAction) => {
    const slice = sliceByAction.get(action.type);
    if (!slice) return app.dispatch(action);
    own = { ...own, [slice.root]: share(app, slice, slice.reducer(own[slice.root]!, action)) };
    // It tells the subscribers, which all stores share.
    return app.dispatch({ type: 'page_update' });
  };

  const dispatch = ((action: UnknownAction | ((...store: unknown[]) => unknown)) =>
    typeof action === 'function'
      ? action(dispatch, getState)
      : write(action)) as ToviStore['dispatch'];

  return {
    ...app,
    getState,
    dispatch,
    // There is nobody left on the page to be told.
    close: () => {
      const held = own;
      own = shareAll(({ root }) => mapValues(held[root]!, (record) => ({ ...record })));
    },
  };
}

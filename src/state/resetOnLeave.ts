import type { AppThunk } from './store';

interface ResettableSlice {
  read: (state: object) => object;
  reset: () => AppThunk;
}

/** The open pages that share a record, each by its own way to read the store. */
const sharing = new WeakMap<object, Set<unknown>>();

/**
 * For pages that have a slice to themselves: the result resets the slice when the last of them closes,
 * unless that was done for the next page by then. On phones a page slides away before it closes.
 */
export const resetOnLeave =
  (slice: ResettableSlice): AppThunk<() => void> =>
  (dispatch, getState) => {
    const record = slice.read(getState());
    const pages = sharing.get(record) ?? new Set();
    sharing.set(record, pages.add(getState));
    return () => {
      pages.delete(getState);
      if (!pages.size && slice.read(getState()) === record) dispatch(slice.reset());
    };
  };

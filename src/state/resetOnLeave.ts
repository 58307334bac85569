import type { AppThunk } from './store';

interface ResettableSlice {
  read: (state: object) => object;
  reset: () => AppThunk;
}

/**
 * For a page that has a slice to itself: the result resets the slice when the page closes, unless that
 * was done for the next page by then. On phones a page slides away before it closes.
 */
export const resetOnLeave =
  (slice: ResettableSlice): AppThunk<() => void> =>
  (dispatch, getState) => {
    const record = slice.read(getState());
    return () => {
      if (slice.read(getState()) === record) dispatch(slice.reset());
    };
  };

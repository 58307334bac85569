import type { SliceOf } from '../fields';
import type { AppThunk } from '../store';
import { forget } from './running';

/** For a field that got a newer value: the replies on their way may not overwrite it. */
export const dropReplies =
  <Fields extends object>(slice: SliceOf<Fields>, field: keyof Fields): AppThunk =>
  (dispatch, getState) =>
    dispatch(slice.update(forget(slice.read(getState()), field) as Partial<Fields>));

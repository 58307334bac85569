import type { SliceOf } from '../fields';
import type { AppThunk } from '../store';
import { forget } from './running';

/**
 * The replies on their way may not overwrite a field any more: it got a newer value, or the page that
 * showed it has closed. Then it gets an empty `value`, so that the next page doesn't begin with it.
 */
export const dropReplies =
  <Fields extends object, Name extends keyof Fields>(
    slice: SliceOf<Fields>,
    field: Name,
    value?: Fields[Name],
  ): AppThunk =>
  (dispatch, getState) => {
    const flags = forget(slice.read(getState()), field) as Partial<Fields>;
    dispatch(slice.update(value === undefined ? flags : { ...flags, [field]: value }));
  };

import type { SliceOf } from '../fields';
import { forget } from '../requests/running';
import type { AppThunk } from '../store';

/**
 * The update of a slice that holds a courier's price. The price is for one address and one weight:
 * another value of these fields ends it, and the answers to earlier questions are not wanted any more.
 */
export const updatePriced =
  <Fields extends object>(
    slice: SliceOf<Fields>,
    price: keyof Fields,
    pricedFor: (keyof Fields)[],
  ) =>
  (changes: Partial<Fields>): AppThunk =>
  (dispatch, getState) => {
    const held = slice.read(getState());
    const isOther = pricedFor.some((name) => name in changes && changes[name] !== held[name]);
    const noPrice = isOther ? { ...forget(held, price), [price]: undefined } : {};
    dispatch(slice.update({ ...noPrice, ...changes }));
  };

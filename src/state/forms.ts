import { mapKeys } from 'es-toolkit/object/mapKeys';
import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { SliceOf } from './fields';
import type { AppThunk } from './store';

/** The values of a form by the names of its fields. */
export type ValuesOf<Form> = Form extends FormOf<infer Values> ? Values : never;

export interface FormOf<Values extends object> {
  /** In the order in which they are checked. */
  names: (keyof Values)[];
  read: (state: object) => Values;
  write: (values: Partial<Values>) => AppThunk;
  /**
   * Fills the whole form. Fields without a value are as in a new one. With what it was filled with
   * before, `former`, it leaves alone what was edited since.
   */
  start: (values?: Partial<Values>, former?: Partial<Values>) => AppThunk;
}

/** Gives the fields of a slice that are filled in on a form short names of their own. */
export function defineForm<
  Fields extends object,
  const Names extends Record<string, keyof Fields>,
  Values extends object = { [Name in keyof Names]: Fields[Names[Name]] },
>(slice: SliceOf<Fields>, names: Names): FormOf<Values> {
  const read = (state: object) => {
    const held = slice.read(state);
    return mapValues(names, (field) => held[field]) as Values;
  };
  // A state without the slice reads as its first record.
  const blank = read({});
  const whole = (values: Partial<Values>) =>
    mapValues(blank, (value, name) =>
      values[name] === undefined ? value : values[name],
    ) as Values;
  const write = (values: Partial<Values>) =>
    slice.update(mapKeys(values, (_, name) => names[name as keyof Names]) as Partial<Fields>);
  return {
    names: Object.keys(names) as (keyof Values)[],
    read,
    write,
    start:
      (values = {}, former) =>
      (dispatch, getState) => {
        const held = read(getState());
        const begun = former ? whole(former) : held;
        const isUnedited = (_: unknown, name: PropertyKey) =>
          isEqual(held[name as keyof Values], begun[name as keyof Values]);
        dispatch(write(pickBy(whole(values), isUnedited)));
      },
  };
}

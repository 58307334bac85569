import { mapKeys } from 'es-toolkit/object/mapKeys';
import { mapValues } from 'es-toolkit/object/mapValues';

import type { SliceOf } from './fields';
import { withNews, type Units } from './news';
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
  /** Writes what is no edit, such as a proposal: news of the record can take its place. */
  settle: (values: Partial<Values>) => AppThunk;
  /**
   * Keeps the form as it is now, for a save that reads first. Gives what `start` would make of it with a
   * record and the former one.
   */
  keep: (state: object) => (values: Partial<Values>, former: Partial<Values>) => Values;
}

/**
 * Gives the fields of a slice that are filled in on a form short names of their own. `units` names those
 * that are taken from a newer record, or kept, together.
 */
export function defineForm<
  Fields extends object,
  const Names extends Record<string, keyof Fields>,
  Values extends object = { [Name in keyof Names]: Fields[Names[Name]] },
>(slice: SliceOf<Fields>, names: Names, units?: Units<NoInfer<Values>>): FormOf<Values> {
  /** What was written as no edit, by the slice's record. */
  const settled = new WeakMap<object, Partial<Values>>();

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

  const keep: FormOf<Values>['keep'] = (state) => {
    const held = read(state);
    const unedited = settled.get(slice.read(state));
    return (values, former) =>
      withNews(held, { former: whole(former), now: whole(values), units, settled: unedited });
  };

  return {
    names: Object.keys(names) as (keyof Values)[],
    read,
    write,
    keep,
    start:
      (values = {}, former) =>
      (dispatch, getState) => {
        dispatch(write(former ? keep(getState())(values, former) : whole(values)));
        if (!former) settled.delete(slice.read(getState()));
      },
    settle: (values) => (dispatch, getState) => {
      dispatch(write(values));
      const record = slice.read(getState());
      settled.set(record, { ...settled.get(record), ...values });
    },
  };
}

import { pickBy } from 'es-toolkit/object/pickBy';
import { isEqual } from 'es-toolkit/predicate/isEqual';

/** Values that make sense only together, such as an account's number and its bank's code. */
export type Units<Values> = readonly (readonly (keyof Values)[])[];

/** Forms hold numbers as texts, and servers send either. */
const plain = (value: unknown) => (typeof value === 'number' ? String(value) : value);

const isSame = (one: unknown, other: unknown) => isEqual(plain(one), plain(other));

interface News<Values> {
  /** The record that the work began with. */
  former: Values;
  /** The same record by now: another device or page can have changed it. */
  now: Values;
  /** Each of them is taken over, or kept, as one. */
  units?: Units<Values> | undefined;
  /** What nobody has edited, though the record said otherwise. */
  settled?: Partial<Values> | undefined;
}

/** Brings what somebody works on up to date. What was edited there stays. */
export function withNews<Values extends object>(
  held: Values,
  { former, now, units = [], settled = former }: News<Values>,
): Values {
  const isNew = (name: keyof Values) => !isSame(former[name], now[name]);
  const isEdited = (name: keyof Values) =>
    ![former, settled].some((values) => isSame(held[name], values[name]));
  const isTaken = (_: unknown, key: PropertyKey) => {
    const name = key as keyof Values;
    const unit = units.find((names) => names.includes(name)) ?? [name];
    return unit.some(isNew) && !unit.some(isEdited);
  };
  return { ...held, ...pickBy(now, isTaken) };
}

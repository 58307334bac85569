import { isEqual } from 'es-toolkit/predicate/isEqual';

/** A request on its way. */
export interface Run {
  slice: { read: (state: object) => object };
  /** The slice's record that it was sent for: a reset puts another in its place, and pages have their own. */
  record: object;
  /** Reads the store of the page that sent it, or the app's. */
  getState: () => object;
  /** Whether the account that sent it is still signed in. */
  isOwn: () => boolean;
  /** The flag that is true while it runs. */
  loading: PropertyKey | undefined;
  /** The field that its reply fills. */
  fills: PropertyKey | undefined;
  /** What it does, if that makes no sense twice. */
  once: string | undefined;
  /** What the record is made of that it creates: another one is no repetition. */
  creates: object | undefined;
  /** The record that it changes, if it does no harm twice. */
  changed: string | undefined;
  /** Nobody leaves its page before the answer. */
  keepsPage: boolean | undefined;
}

const runs = new Set<Run>();

const isLoading = (record: object, flag: PropertyKey) =>
  [...runs].some((run) => run.record === record && run.loading === flag);

/** The loading flags of ended runs: a flag stays up while another request holds it. */
const flagsAfter = (record: object, ended: Run[]): Record<PropertyKey, boolean> =>
  Object.fromEntries(
    ended.flatMap(({ loading }) => (loading ? [[loading, isLoading(record, loading)]] : [])),
  );

const runsThatFill = (record: object, field: PropertyKey | undefined) =>
  [...runs].filter((run) => field && run.record === record && run.fills === field);

export const isAwaited = (record: object, field: PropertyKey) =>
  runsThatFill(record, field).length > 0;

/**
 * Whichever page does it, and even after it was left and opened anew. Only a change can be a correction
 * by then: it is repeated on the same page, unless the record was changed otherwise in between.
 */
export function isRepeated({ slice, record, once, changed, creates }: Run) {
  const others = [...runs];
  if (changed) {
    const newest = others.filter((run) => run.changed === changed).at(-1);
    return newest?.record === record && newest.once === once;
  }
  return others.some(
    (run) => once && run.slice === slice && run.once === once && isEqual(run.creates, creates),
  );
}

/**
 * Whether a request with this `once` is on its way; without a name, any that has one. For selectors:
 * the store changes when one begins and when it ends.
 */
export const isUnderWay = (slice: Run['slice'], once?: string) =>
  [...runs].some((run) => run.slice === slice && (once ? run.once === once : run.once));

/** Whether the page with this store, or any page, sends what nobody may leave alone. */
export const isPageKept = (store?: Pick<Run, 'getState'>) =>
  [...runs].some(
    ({ keepsPage, getState, isOwn }) =>
      keepsPage && isOwn() && (!store || store.getState === getState),
  );

/** Replies that would fill the field are not wanted any more. Gives the loading flags to write. */
export function forget(record: object, field: PropertyKey | undefined) {
  const unwanted = runsThatFill(record, field);
  unwanted.forEach((run) => runs.delete(run));
  return flagsAfter(record, unwanted);
}

/** Gives the loading flags to write. */
export function begin(run: Run) {
  const flags = forget(run.record, run.fills);
  runs.add(run);
  return { ...flags, ...flagsAfter(run.record, [run]) };
}

/** Gives the loading flags to write, or nothing when the reply came too late to be wanted. */
export function end(run: Run, record: object) {
  const isWanted = runs.delete(run) && (!run.fills || run.record === record);
  return isWanted ? flagsAfter(record, [run]) : undefined;
}

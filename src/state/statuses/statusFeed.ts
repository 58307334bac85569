import type { Store } from 'redux';

import type { FieldFor, SliceOf } from '../fields';
import type { RequestStatus } from '../requestStatus';

/** A status as screens read it: what is missing is an empty text. */
export interface SeenStatus extends Pick<RequestStatus, 'isOutcome'> {
  status: string;
  message: string;
}

/** The status that a field holds. */
export function seenStatus<Fields extends object>(
  fields: Readonly<Fields>,
  field: FieldFor<Fields, RequestStatus>,
): SeenStatus {
  const { status, message, isOutcome } = (fields[field] || {}) as RequestStatus;
  return { status: status ?? '', message: message ?? '', isOutcome };
}

/** Gets a newly published status, and the slice's fields as they are by then. */
export type StatusListener<Fields> = (status: SeenStatus, fields: Readonly<Fields>) => void;

interface Watch {
  seen: SeenStatus;
  look: () => SeenStatus;
  tell: (status: SeenStatus) => void;
}

const watchesOf = new WeakMap<Store, Set<Watch>>();

/** Whether a status of this record is heard, by its slice and field. */
type Hearing = (slice: object, field: PropertyKey, record: object) => boolean;

const hearings = new Set<Hearing>();

export const isHeard: Hearing = (...status) => [...hearings].some((hears) => hears(...status));

/**
 * Looks at the watched statuses after every dispatch. What a listener publishes itself waits until
 * every listener has heard of the status before it. The feed has to be the store's first subscriber:
 * one that dispatches would hide from later ones what the store held before.
 */
export function startStatusFeed(store: Store): Set<Watch> {
  const watches = new Set<Watch>();
  const news: { watch: Watch; status: SeenStatus }[] = [];
  let isTelling = false;

  const tellAll = () => {
    isTelling = true;
    for (let next = news.shift(); next; next = news.shift()) {
      try {
        if (watches.has(next.watch)) next.watch.tell(next.status);
      } catch (error) {
        console.error('Status listener ===> error', error);
      }
    }
    isTelling = false;
  };

  store.subscribe(() => {
    for (const watch of watches) {
      const status = watch.look();
      if (status.status === watch.seen.status && status.message === watch.seen.message) continue;
      watch.seen = status;
      news.push({ watch, status });
    }
    if (!isTelling) tellAll();
  });
  watchesOf.set(store, watches);
  return watches;
}

/** A page's store has the subscribers of the app's: one feed tells of all statuses in their order. */
export const shareStatusFeed = (app: Store, page: Store) =>
  void watchesOf.set(page, watchesOf.get(app) ?? startStatusFeed(app));

/**
 * Tells the listener of every status that the field gets from now on, each once and in order; one
 * that comes late also of the status that the field has.
 */
export function watchStatus<Fields extends object>(
  store: Store,
  slice: SliceOf<Fields>,
  field: FieldFor<Fields, RequestStatus>,
  listener: StatusListener<Fields>,
  isLate = false,
): () => void {
  const watches = watchesOf.get(store) ?? startStatusFeed(store);
  const fields = () => slice.read(store.getState() as object);
  const look = () => seenStatus(fields(), field);
  const watch: Watch = { seen: look(), look, tell: (status) => listener(status, fields()) };
  const hears: Hearing = (of, name, record) =>
    of === slice && name === field && record === fields();
  watches.add(watch);
  hearings.add(hears);
  if (isLate && watch.seen.status) watch.tell(watch.seen);
  return () => {
    watches.delete(watch);
    hearings.delete(hears);
  };
}

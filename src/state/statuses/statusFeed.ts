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
  slice: object;
  field: PropertyKey;
  fields: () => object;
  look: () => SeenStatus;
  seen: SeenStatus;
  tell: (status: SeenStatus) => void;
}

/** The watched statuses of all pages. */
const watches = new Set<Watch>();
const news: { watch: Watch; status: SeenStatus }[] = [];
let isTelling = false;

function tellAll() {
  isTelling = true;
  for (let next = news.shift(); next; next = news.shift()) {
    try {
      if (watches.has(next.watch)) next.watch.tell(next.status);
    } catch (error) {
      console.error('Status listener ===> error', error);
    }
  }
  isTelling = false;
}

/**
 * Looks at the watched statuses after every dispatch. What a listener publishes itself waits until
 * every listener has heard of the status before it. The feed has to be the store's first subscriber:
 * one that dispatches would hide from later ones what the store held before.
 */
export const startStatusFeed = (store: Store) =>
  store.subscribe(() => {
    for (const watch of watches) {
      const status = watch.look();
      if (status.status === watch.seen.status && status.message === watch.seen.message) continue;
      watch.seen = status;
      news.push({ watch, status });
    }
    if (!isTelling) tellAll();
  });

/** Whether anybody hears a status of this record, by its slice and field. */
export const isHeard = (slice: object, field: PropertyKey, record: object) =>
  [...watches].some(
    (watch) => watch.slice === slice && watch.field === field && watch.fields() === record,
  );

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
  const fields = () => slice.read(store.getState() as object);
  const look = () => seenStatus(fields(), field);
  const tell = (status: SeenStatus) => listener(status, fields());
  const watch: Watch = { slice, field, fields, look, seen: look(), tell };
  watches.add(watch);
  if (isLate && watch.seen.status) tell(watch.seen);
  return () => void watches.delete(watch);
}

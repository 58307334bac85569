import { useEffectEvent, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import type { FieldFor, SliceOf } from '../fields';
import type { RequestStatus } from '../requestStatus';
import { watchStatus, type StatusListener } from './statusFeed';

interface OnStatusProps<Fields extends object> {
  slice: SliceOf<Fields>;
  field: FieldFor<Fields, RequestStatus>;
  do: StatusListener<Fields>;
  /** For what loads after the start: it also acts on the status that was published meanwhile. */
  isLate?: boolean | undefined;
}

/**
 * Calls `do` with every status published while it is on the screen. Comparing props would miss some:
 * a status that is published and cleared in one turn is never drawn.
 */
export function OnStatus<Fields extends object>({
  slice,
  field,
  do: act,
  isLate,
}: OnStatusProps<Fields>) {
  const store = useStore();
  const listener = useEffectEvent(act);
  // Before the parent's componentDidMount, which may publish the first status.
  useLayoutEffect(
    () => watchStatus(store, slice, field, (status, fields) => listener(status, fields), isLate),
    [store, slice, field, isLate],
  );
  return null;
}

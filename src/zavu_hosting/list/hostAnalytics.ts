/*
 * Turns an act in the host's list and the role of the signed-in account into one analytics event.
 * The names table decides both what is recorded and for whom: a pair without an entry is passed
 * over silently.
 */
import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import type { ZavuEvent } from '@/model/records/events';
import { signedIn } from '@/state/signedIn';
import type { AppThunk } from '@/state/store';

type Role = 'vendor' | 'agent' | 'influencer';

/**
 * An influencer has no name for tap or add, so those acts go unrecorded for that role. The
 * satisfies clause checks each name without widening the keys that logHost accepts.
 */
const names = {
  tap: { vendor: 'vendor_events_list_tap', agent: 'agent_events_list_tap' },
  goLive: {
    vendor: 'vendor_events_golive',
    agent: 'agent_events_golive',
    influencer: 'tovi_buddy_events_golive',
  },
  edit: {
    vendor: 'vendor_events_edit',
    agent: 'agent_events_edit',
    influencer: 'tovi_buddy_events_edit',
  },
  delete: {
    vendor: 'vendor_events_delete',
    agent: 'agent_events_delete',
    influencer: 'tovi_buddy_events_trash',
  },
  add: { vendor: 'vendor_events_add', agent: 'agent_events_add' },
} satisfies Record<string, Partial<Record<Role, AnalyticsName>>>;

/** Records what a host did in the list, under a name for each role. */
export const logHost =
  (act: keyof typeof names, event?: Partial<ZavuEvent>): AppThunk =>
  (dispatch, getState) => {
    // Widened to string keys, because the role is looked up as a plain string and may have no
    // entry.
    const byRole: Partial<Record<string, AnalyticsName>> = names[act];
    const name = byRole[signedIn(getState()).role ?? ''];
    if (name) dispatch(firebaseAnalyticsAction(name, 'event', event?._id, event?.eventType));
  };

import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { vendorEventSlice } from '@/state/slices';

const now = () => new Date().toISOString();

/**
 * Marks an event as live or as ended. Resolves with the reply once the server has accepted that; the
 * status tells why not.
 */
export const toggleZavuStatus = (isZavu: boolean, eventId: string) => {
  const change = isZavu ? { hostAttended: true } : { eventEndTime: now() };
  const send = ({ token }: { token?: string }) =>
    ApiService.CreateUserEvent({ token, _id: eventId, isZavu, ...change });
  return request(vendorEventSlice, {
    status: AppConstants.VENDOR_ZAVU_EVENT_REQUEST_STATUS,
    fills: AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID,
    once: `${isZavu ? 'start' : 'end'} event ${eventId}`,
    changes: `broadcast of ${eventId}`,
    send,
    find: send,
    success: { success: true },
    write: ({ data }) => ({
      [AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID]: data?.currentSlotId ?? '',
    }),
  });
};

/** Keeps an event on air: the server ends one whose host has fallen silent. */
export const updateEventHeartBeatStatus = (eventId: string) =>
  request(vendorEventSlice, {
    send: ({ token }) =>
      ApiService.CreateUserEvent({ token, _id: eventId, lastModifiedHearBeat: now() }),
    success: { success: true },
  });

/** Claims the host's reward for a minute on air. */
export const perMinuteEventRewrds = (eventId: string) =>
  request(vendorEventSlice, {
    send: ({ token }, state) => {
      const slot_id = vendorEventSlice.read(state)[AppConstants.VENDOR_ZAVU_EVENT_SLOT_ID] ?? '';
      return ApiService.updatePerMinuteEventRewards({ token, slot_id, eventId });
    },
    success: { success: true },
  });

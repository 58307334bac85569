import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { repeatOnline } from '@/services/repeatOnline';
import { serverNow } from '@/services/serverClock';
import { answer, isAnswer, request, TRY_AGAIN } from '@/state/requests';
import { emptyStatus } from '@/state/requestStatus';
import { signedIn } from '@/state/signedIn';
import { updateVendorEventUIConstraints, vendorEventSlice } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

const { VENDOR_ZAVU_EVENT_REQUEST_STATUS: STATUS, VENDOR_ZAVU_EVENT_SLOT_ID: SLOT } = AppConstants;

const now = () => new Date(serverNow()).toISOString();

/**
 * Marks an event as live or as ended. Resolves with whether the server has accepted that, whoever has
 * left meanwhile, or with nothing while nobody knows. Of a start, the status tells why not; whoever ends
 * an event leaves it.
 */
export const toggleZavuStatus =
  (
    isZavu: boolean,
    eventId: string,
    eventEndTime = now(),
  ): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch) => {
    const change = {
      _id: eventId,
      isZavu,
      ...(isZavu ? { hostAttended: true } : { eventEndTime }),
    };
    let isAccepted: boolean | undefined;
    await dispatch(
      request(vendorEventSlice, {
        status: isZavu ? STATUS : undefined,
        fills: SLOT,
        once: `${isZavu ? 'start' : 'end'} event ${eventId}`,
        changes: `broadcast of ${eventId}`,
        isRepeatable: true,
        async send({ token }) {
          isAccepted = undefined;
          const reply = await ApiService.CreateUserEvent({ token, ...change });
          if (isAnswer(reply)) isAccepted = Boolean(reply.success);
          return reply;
        },
        success: { success: true },
        write: ({ data }) => ({ [SLOT]: data?.currentSlotId ?? '' }),
        writeFailure: () => (isAccepted === undefined ? { [STATUS]: emptyStatus() } : {}),
      }),
    );
    return isAccepted;
  };

const ASK_EVERY = 3000;

/** Resolves after a moment, once there is a connection. */
const connection = () =>
  new Promise<void>((resolve) => {
    const stop = repeatOnline(ASK_EVERY, () => {
      stop();
      resolve();
    });
  });

/** The event as the servers have it; nothing if they don't answer. */
const read =
  (eventId: string): AppThunk<Promise<Partial<ZavuEvent> | undefined>> =>
  async (_dispatch, getState) => {
    const { token } = signedIn(getState());
    const reply = await answer(() => ApiService.getUserEventByIdApi({ token, eventId }));
    return isAnswer(reply) ? (reply.event ?? {}) : undefined;
  };

/** The same as soon as they do; nothing if the host signs out first. */
const readSoon =
  (eventId: string): AppThunk<Promise<Partial<ZavuEvent> | undefined>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    let event: Partial<ZavuEvent> | undefined;
    while (!event) {
      await connection();
      if (signedIn(getState()).token !== token) return undefined;
      event = await dispatch(read(eventId));
    }
    return event;
  };

/** The page that has started each event last, by its store. No other page ends that broadcast. */
const hosts = new Map<string, () => RootState>();

/**
 * Takes an event off the air, for who has no connection as soon as he has one. If it was started anew by
 * then, here or on another device, it stays.
 */
export const endBroadcast =
  (eventId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const endTime = now();
    const { [SLOT]: slot } = vendorEventSlice.read(getState());
    while ((hosts.get(eventId) ?? getState) === getState) {
      const isAccepted = await dispatch(toggleZavuStatus(false, eventId, endTime));
      if (isAccepted !== undefined) return void hosts.delete(eventId);
      const event = await dispatch(readSoon(eventId));
      if (!event || (slot && event.currentSlotId !== slot)) return;
    }
  };

/**
 * Puts an event on air, and resolves with whether it is. Without an answer it may be, with nothing to
 * see for its viewers: that is found out as soon as there is a connection.
 */
export const startBroadcast =
  (eventId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    hosts.set(eventId, getState);
    const isAccepted = await dispatch(toggleZavuStatus(true, eventId));
    if (isAccepted !== undefined) return isAccepted;

    const event = await dispatch(readSoon(eventId));
    if (!event) return false;
    const { isZavu = false, currentSlotId = '' } = event;
    dispatch(
      updateVendorEventUIConstraints(
        isZavu
          ? { [SLOT]: currentSlotId }
          : { [STATUS]: { status: AppConstants.ERROR, message: TRY_AGAIN } },
      ),
    );
    return isZavu;
  };

/** For a host who has only looked in: an event is over if its time has come and nobody has held it. */
export const endIfMissed =
  (eventId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { eventTime = '', hostAttended, eventEndTime } = (await dispatch(read(eventId))) ?? {};
    const isMissed = Date.parse(eventTime) <= serverNow() && !hostAttended && !eventEndTime;
    if (isMissed) await dispatch(endBroadcast(eventId));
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

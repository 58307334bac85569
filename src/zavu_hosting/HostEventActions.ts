/*
 * Loads, creates, edits and deletes the host's events, and keeps progress and outcomes in
 * vendorEventSlice. Creating and editing share handIn: it stores the form's files, sends the
 * record together with what came of them, then starts the form afresh and reloads the list.
 * Deleting doesn't touch the form, but reloads the list too.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { VideoMeta, ZavuEvent } from '@/model/records/events';
import { ApiService, type ServerReply } from '@/services/api';
import { checkConnection } from '@/services/checkConnection';
import { pagedList, request, silence } from '@/state/requests';
import { updateVendorEventUIConstraints, vendorEventSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { NO_PERMISSION, type PictureStep } from '@/ui/forms/pictures';

import { creationOf, EVENT } from './creationOf';
import { IMAGE_ISSUE, step, storeFiles } from './eventFiles';
import { eventTimeOf } from './eventTimes';
import { eventForm, recordOf, type EventFiles, type EventValues } from './hostForm';

/** All events that the signed-in host has made. They come as one page. */
export const hostEvents = pagedList(vendorEventSlice, {
  rows: AppConstants.VENDOR_EVENT_DATA,
  page: AppConstants.VENDOR_EVENT_PAGE_NUMBER,
  pages: AppConstants.VENDOR_EVENT_PAGE_NUMBER,
  loading: AppConstants.VENDOR_EVENT_REQUEST_LOADING,
  refreshing: AppConstants.VENDOR_EVENT_PULL_TO_REFRESH_LOADING,
  status: AppConstants.VENDOR_EVENT_REQUEST_STATUS,
  query: ({ token, userId = '' }) => ({ token, userId }),
  send: ApiService.GetVendorEventList,
  success: { success: true },
  // A reply counts as the whole list, so the number of pages is fixed at 1.
  read: ({ events }) => ({ rows: events, pages: 1 }),
});
export const getVendorEvents = hostEvents.load;

const outcome = (status: string, message: string) => ({ [step.status]: { status, message } });

/** Tells what keeps an event from being made. */
const refuse = (message: string) =>
  updateVendorEventUIConstraints(outcome(AppConstants.ERROR, message));

/** A picture could not be picked or stored. */
export const reportPicture = (_message: string, failed: PictureStep) =>
  refuse(failed === 'store' ? IMAGE_ISSUE : NO_PERMISSION);

/**
 * Gets the values as they were before the files were stored, and returns the thunk that sends
 * them.
 */
type Send<Reply> = (values: EventValues, files: EventFiles) => AppThunk<Promise<Reply | undefined>>;

/** Stores the files of the form, then sends the rest. Further presses do nothing meanwhile. */
const handIn =
  <Reply>(send: Send<Reply>): AppThunk<Promise<Reply | undefined>> =>
  async (dispatch, getState) => {
    const isConnected = await checkConnection();
    // The flag is read after the wait for the connection, so one that was set during that wait
    // counts too.
    if (!isConnected || vendorEventSlice.read(getState())[step.loading]) return undefined;
    // A snapshot: the files, the record and the comparison below all use it, even if the host
    // types on during the upload. That comparison goes by content, so an equal form in a new
    // object still counts as the same.
    const values = eventForm.read(getState());
    const files = await dispatch(storeFiles(values));
    // Without stored files nothing is sent, and the form is not started afresh.
    const reply = files && (await dispatch(send(values, files)));
    if (!reply) return undefined;
    // Another event may be on the form by now.
    if (isEqual(eventForm.read(getState()), values)) dispatch(eventForm.start());
    // Not awaited, so the caller has its reply before the list is reloaded.
    void dispatch(hostEvents.loadQuietly());
    return reply;
  };

/**
 * Later keys win: what creationOf returns may replace those of `step`, and `write` below replaces
 * either's.
 */
const create = (record: Partial<ZavuEvent>) =>
  request(vendorEventSlice, {
    ...step,
    ...creationOf(record),
    // A reply without data leaves an empty object in the slice, although createNewEvent then
    // resolves with undefined.
    write: ({ data = {} }) => ({
      ...outcome(AppConstants.SUCCESS, 'Successfully created event.'),
      [AppConstants.VENDOR_GO_ZAVU_DATA]: data,
    }),
  });

interface Creation {
  /** Of an event without a recorded video. */
  videoMeta?: VideoMeta | null;
  isScheduled?: boolean;
}

/** Makes an event of what is on the form, and resolves with it. */
export const createNewEvent =
  ({ videoMeta = null, isScheduled = false }: Creation): AppThunk<Promise<ZavuEvent | undefined>> =>
  async (dispatch) => {
    // Metadata from the files just stored goes before that of the caller; with neither it is null.
    // The event's time is put together from the separate day and time of the form.
    const send: Send<{ data?: ZavuEvent }> = (values, files) =>
      create({
        ...recordOf(values, files),
        videoMeta: files.videoMeta ?? videoMeta,
        eventTime: eventTimeOf(values.date, values.startTime),
        isScheduled,
      });
    const reply = await dispatch(handIn(send));
    return reply?.data;
  };

/** Changes an event to what is on the form. Its end follows from the video that it has. */
export const editEvent = (eventId: string, videoMeta?: VideoMeta) =>
  handIn((values, files) => {
    // `videoMeta` overwrites that of the files even when it is undefined, because the key is
    // written after the spread.
    const record = recordOf(values, { ...files, videoMeta });
    return request(vendorEventSlice, {
      ...step,
      once: `edit event ${eventId}`,
      about: EVENT,
      isRepeatable: true,
      send: ({ token, userId }) => ApiService.EditEvent({ token, userId, eventId, ...record }),
      success: { success: true },
      write: () => outcome(AppConstants.SUCCESS, 'Successfully edited event.'),
    });
  });

export const deleteEvent =
  (eventId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(vendorEventSlice, {
        status: AppConstants.VENDOR_EVENT_REQUEST_STATUS,
        once: `delete event ${eventId}`,
        send: ({ token, userId = '' }): Promise<ServerReply> =>
          ApiService.DeleteEvent({ token, userId, eventId }),
        // Learns from the host's list whether the event is gone. A reply without a list would also
        // make `isGone` true, but whatever `silence` returns for the reply goes first.
        async find({ token, userId = '' }) {
          const reply = await ApiService.GetVendorEventList({ token, userId });
          const isGone = !reply.events?.some(({ _id }) => _id === eventId);
          return silence(reply) ?? { success: isGone };
        },
        success: { success: true },
      }),
    );
    // Awaited here, unlike in handIn, so whoever waits for the deletion also waits for the reload.
    // Without a reply the list isn't loaded again.
    if (reply) await dispatch(hostEvents.loadQuietly());
  };

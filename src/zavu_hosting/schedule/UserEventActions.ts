import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { updateUserEventUIConstraints, userEventSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { creationOf, EVENT } from '../creationOf';
import { uploadEventImage } from '../eventFiles';
import { recordOf, userEventForm, valuesOf } from './userEventForm';

const upload = {
  loading: AppConstants.USER_EVENT_REQUEST_LOADING,
  status: AppConstants.USER_CREATE_EVENT_REQUEST_STATUS,
} as const;

const step = {
  ...upload,
  // A form that was left wants no reply any more.
  fills: AppConstants.USER_EVENT_DATA,
} as const;

const outcome = (status: string, message: string) => ({ [step.status]: { status, message } });

/** Tells what keeps an event from being made, also if the form closes first. */
export const refuse = (message: string) =>
  updateUserEventUIConstraints({
    [step.status]: { status: AppConstants.ERROR, message, isOutcome: true },
  });

/** Puts an event on the form, and resolves with whether it could be loaded. */
export const getEventById =
  (eventId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(userEventSlice, {
        ...step,
        status: AppConstants.USER_EVENT_REQUEST_STATUS,
        send: ({ token }) => ApiService.getUserEventByIdApi({ token, eventId }),
        success: ({ success, event }) => Boolean(success && event),
        write: ({ event }) => ({ [AppConstants.USER_EVENT_DATA]: event }),
      }),
    );
    if (reply?.event) dispatch(userEventForm.start(valuesOf(reply.event)));
    return Boolean(reply);
  };

/** The form as the server takes it, once its pictures are stored; nothing when that has failed. */
const readForm =
  (): AppThunk<Promise<Partial<ZavuEvent> | undefined>> => async (dispatch, getState) => {
    const values = userEventForm.read(getState());
    const event = userEventSlice.read(getState())[AppConstants.USER_EVENT_DATA];
    const imageLink = await dispatch(uploadEventImage(userEventSlice, upload, values.image));
    if (imageLink === undefined) return undefined;
    const hostImage = await dispatch(uploadEventImage(userEventSlice, upload, values.hostImage));
    if (hostImage === undefined) return undefined;
    return { ...recordOf(values, event), imageLink, hostImage };
  };

/** Makes an event of what is on the form, and resolves with it. */
export const createNewUserEvent =
  (): AppThunk<Promise<ZavuEvent | undefined>> => async (dispatch, getState) => {
    const record = await dispatch(readForm());
    if (!record) return undefined;
    const hostImage = record.hostImage || signedIn(getState()).photo || '';
    const reply = await dispatch(
      request(userEventSlice, {
        ...step,
        ...creationOf({ ...record, hostImage, isScheduled: true }),
        write: () => outcome(AppConstants.SUCCESS, 'Successfully created event.'),
      }),
    );
    return reply?.data;
  };

/** Changes an event to what is on the form, and resolves with it. */
export const editUserEvent =
  (_id: string): AppThunk<Promise<ZavuEvent | undefined>> =>
  async (dispatch) => {
    const record = await dispatch(readForm());
    if (!record) return undefined;
    const reply = await dispatch(
      request(userEventSlice, {
        ...step,
        once: `edit event ${_id}`,
        about: EVENT,
        isRepeatable: true,
        send: ({ token, userId, _id: uId }) =>
          ApiService.CreateUserEvent({ token, userId, uId, ...record, _id }),
        success: { success: true },
        write: () => outcome(AppConstants.SUCCESS, 'Successfully Edited event.'),
      }),
    );
    return reply?.data;
  };

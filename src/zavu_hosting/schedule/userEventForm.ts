import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { ZavuEvent } from '@/model/records/events';
import { EnvironmentConfig } from '@/services/config';
import { defineForm, type ValuesOf } from '@/state/forms';
import { userEventSlice } from '@/state/slices';
import { findMissing, type FieldsOf, type FormErrors } from '@/ui/forms';

import { dayOf, endTimeOf, eventTimeOf, isDue, isToCome, storedDay } from '../eventTimes';
import { isWhatsapp } from '../hostForm';

/** Filled in by anybody who is signed in. */
export const userEventForm = defineForm(userEventSlice, {
  hostImage: AppConstants.USER_EVENT_PROFILE_IMAGE,
  hostName: AppConstants.USER_EVENT_USERNAME,
  title: AppConstants.USER_EVENT_TITLE,
  image: AppConstants.USER_EVENT_IMAGE,
  purpose: AppConstants.USER_EVENT_PURPOSE,
  buttonName: AppConstants.USER_EVENT_BUTTON_NAME,
  buttonLink: AppConstants.USER_EVENT_BUTTON_LINK,
  date: AppConstants.USER_EVENT_DATE,
  startTime: AppConstants.USER_EVENT_START_TIME,
});

type UserEventValues = ValuesOf<typeof userEventForm>;
export type UserEventFields = FieldsOf<UserEventValues>;

/** The names of buttons: where they lead to follows from them. */
export const BUY_NOW = 'Buy Now';
export const FOLLOW_ME = 'followme';
export const WHATSAPP = 'whatsapp';

/** Brings viewers to a profile in the app. */
export const profileLink = ({ userId = '' }: LoginRecord) =>
  `${EnvironmentConfig.deep_link_base_url}/users/?id=${userId}`;

export const newValues = (user: LoginRecord): Partial<UserEventValues> => ({
  hostName: user.name || user.userName,
  hostImage: user.photo ?? '',
  buttonName: FOLLOW_ME,
  buttonLink: profileLink(user),
});

/** Fills the form with an event that is to be changed. */
export const valuesOf = (event: ZavuEvent): Partial<UserEventValues> => ({
  hostName: event.hostName,
  hostImage: event.hostImage ?? '',
  title: event.title ?? '',
  image: event.imageLink ?? '',
  purpose: event.purpose ?? '',
  buttonName: isWhatsapp(event.buttonName ?? '') ? WHATSAPP : (event.buttonName ?? ''),
  buttonLink: event.buttonLink ?? '',
  date: storedDay(event),
  startTime: event.startTime ?? '',
});

const TOO_LATE = 'This time has passed.';

/** Nobody could start the event any more. */
const isMissed = ({ date, startTime }: UserEventValues) => {
  const eventTime = eventTimeOf(date, startTime);
  return !isToCome({ eventTime }) && !isDue({ eventTime });
};

/** What is left to fill in. An event that goes live at once needs no start. */
export const findUserEventErrors =
  (isScheduled: boolean) =>
  (values: UserEventValues): FormErrors<UserEventValues> => {
    const required: (keyof UserEventValues)[] = ['hostName', 'title', 'image', 'purpose'];
    if (values.buttonName !== BUY_NOW) required.push('buttonName', 'buttonLink');
    if (isScheduled) required.push('date', 'startTime');
    const isLate = isScheduled && values.startTime && isMissed(values);
    return { ...(isLate && { startTime: TOO_LATE }), ...findMissing(values, required) };
  };

/** What the server keeps of the form, but for its pictures. One that is changed keeps its kind. */
export function recordOf(values: UserEventValues, event: Partial<ZavuEvent>): Partial<ZavuEvent> {
  const { title, hostName, purpose, buttonName, buttonLink, date, startTime } = values;
  const { eventType = 'zavu', serviceType = 'product', sessionType = 'once' } = event;
  const { videoLink = '', videoMeta = null } = event;
  return {
    title,
    hostName,
    purpose,
    buttonName,
    buttonLink,
    eventType,
    serviceType,
    sessionType,
    videoLink,
    videoMeta,
    date: dayOf(date),
    startTime,
    endTime: endTimeOf(startTime, videoMeta),
    eventTime: eventTimeOf(date, startTime),
  };
}

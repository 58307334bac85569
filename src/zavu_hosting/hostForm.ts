/*
 * Defines the values of the event form, and translates between them and the event that the server
 * keeps. `valuesOf` fills the form from an event, `findEventErrors` judges what the host has
 * entered, and `recordOf` joins the values with the addresses of the stored files. The two
 * translations have to mirror each other: a field changed in one needs the same change in the
 * other, or an edited event loses it.
 */
import { AppConstants } from '@/model/constants';
import type { VideoMeta, ZavuEvent } from '@/model/records/events';
import { optionsOf } from '@/services/options';
import { defineForm, type ValuesOf } from '@/state/forms';
import { vendorEventSlice } from '@/state/slices';
import { findMissing, type FieldsOf, type FormErrors } from '@/ui/forms';

import { dayOf, endTimeOf, storedDay } from './eventTimes';

/** Made by a seller, an agent or a buddy. */
export const eventForm = defineForm(vendorEventSlice, {
  image: AppConstants.VENDOR_EVENT_IMAGE,
  title: AppConstants.VENDOR_EVENT_TITLE,
  eventType: AppConstants.VENDOR_EVENT_CATEGORY,
  serviceType: AppConstants.VENDOR_EVENT_SERVICE_TYPE,
  sessionType: AppConstants.VENDOR_EVENT_SESSION_TYPE,
  date: AppConstants.VENDOR_EVENT_DATE,
  startTime: AppConstants.VENDOR_EVENT_START_TIME,
  buttonName: AppConstants.VENDOR_EVENT_BOTTON_NAME,
  buttonLink: AppConstants.VENDOR_EVENT_BOTTON_LINK,
  number: AppConstants.VENDOR_EVENT_WHATSAPP_NUMBER,
  video: AppConstants.VENDOR_EVENT_VIDEO_LINK,
});

export type EventValues = ValuesOf<typeof eventForm>;
export type EventFields = FieldsOf<EventValues>;

export const buttonNames = optionsOf(['Buy Now', 'Visit Page', 'Follow Me', 'Join Us', 'Whatsapp']);

/** Buddies' buttons have it in small letters. */
const isSameName = (name: string) => (button: { value: string }) =>
  button.value.toLowerCase() === name.toLowerCase();

/**
 * Ignores case, so "whatsapp" from a stored event counts as well as "Whatsapp" from the list.
 */
export const isWhatsapp = (name: string) => isSameName(name)({ value: 'Whatsapp' });

export const MOBILE_LENGTH = 10;

/** Fills the form with an event that is to be changed. */
export function valuesOf(event: Partial<ZavuEvent>): Partial<EventValues> {
  // A WhatsApp button keeps its number in the event's link, so the link goes to `number` here and
  // `recordOf` puts it back. A stored "buy now" becomes "Buy Now" to match an option; an unknown
  // name stays as it is.
  const { buttonName = '', buttonLink = '' } = event;
  return {
    image: event.imageLink ?? '',
    title: event.title ?? '',
    eventType: event.eventType ?? '',
    serviceType: event.serviceType ?? '',
    sessionType: event.sessionType ?? '',
    date: storedDay(event),
    startTime: event.startTime ?? '',
    buttonName: buttonNames.find(isSameName(buttonName))?.value ?? buttonName,
    ...(isWhatsapp(buttonName) ? { number: buttonLink } : { buttonLink }),
    video: event.videoLink ?? '',
  };
}

/** A number counts only where the form shows it. */
export const findNumberError = ({ buttonName, number }: EventValues): FormErrors<EventValues> =>
  isWhatsapp(buttonName) && number.length < MOBILE_LENGTH
    ? { number: '*Mobile number is not valid.' }
    : {};

export function findEventErrors(values: EventValues): FormErrors<EventValues> {
  // The category and the session type aren't required, because `recordOf` has defaults for them:
  // 'zavu' and 'once'.
  const required: (keyof EventValues)[] = ['title', 'serviceType', 'date', 'startTime'];
  if (values.eventType === 'video') required.push('video');
  return {
    image: values.image ? undefined : 'required',
    ...findMissing(values, required),
    ...findNumberError(values),
  };
}

/** The addresses of stored files. */
export interface EventFiles {
  imageLink: string;
  videoLink: string;
  /**
   * `storeFiles` gives it only for a video it has just uploaded. Without it `recordOf` counts no
   * duration, and the end equals the start.
   */
  videoMeta?: VideoMeta;
}

/** What the server keeps of the form. */
export function recordOf(values: EventValues, files: EventFiles): Partial<ZavuEvent> {
  const { title, serviceType, startTime, date, buttonName } = values;
  // A number left over from an earlier choice of button is dropped here, so that it can't take the
  // place of the link below.
  const number = isWhatsapp(buttonName) ? values.number : '';
  return {
    title,
    imageLink: files.imageLink,
    videoLink: files.videoLink,
    eventType: values.eventType || 'zavu',
    startTime,
    endTime: endTimeOf(startTime, files.videoMeta),
    date: dayOf(date, 'DD-MM-YYYY'),
    serviceType,
    sessionType: values.sessionType || 'once',
    buttonName,
    // Viewers write to the number that the link holds.
    buttonLink: number || values.buttonLink,
    number,
  };
}

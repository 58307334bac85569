import dayjs from 'dayjs';

import type { VideoMeta, ZavuEvent } from '@/model/records/events';
import { serverNow } from '@/services/serverClock';

/** The day on the phone's calendar, '' for none. */
export const dayOf = (date: Date | string, pattern = 'YYYY-MM-DD') =>
  date && dayjs(date).format(pattern);

/** The day of a stored event: some servers add a time to it, which would mean another day elsewhere. */
export const storedDay = ({ date = '' }: Partial<ZavuEvent>) => date.slice(0, 10);

/** The start as an instant: now, unless a day and a time "HH:mm:ss" are chosen. */
export function eventTimeOf(date: Date | string, startTime: string): string {
  const start = date && startTime ? dayjs(`${dayOf(date)}T${startTime}`) : dayjs(serverNow());
  return start.toISOString();
}

/** "18:30:00" as "06:30 PM" */
export const clockTime = (time = '', pattern = 'hh:mm A') =>
  time && dayjs(`2000-01-01T${time}`).format(pattern);

/** The time of day at which a video is over that begins at `startTime`. */
export function endTimeOf(startTime: string, video?: VideoMeta | null): string {
  const seconds = Math.floor((video?.duration ?? 0) / 1000);
  return startTime && dayjs(`2000-01-01T${startTime}`).add(seconds, 'second').format('HH:mm:ss');
}

/** Its host can still change it: viewers have come for what a live one says. */
export const isToCome = ({ eventTime = '', isZavu }: Partial<ZavuEvent>) =>
  !isZavu && Date.parse(eventTime) > serverNow();

const WINDOW = 10 * 60_000;

/**
 * Whether the host can go live: from ten minutes before the start to ten minutes after it, and back
 * to an event that is on air.
 */
export const isDue = ({ eventTime, isZavu }: Partial<ZavuEvent>) =>
  isZavu || !eventTime || Math.abs(Date.parse(eventTime) - serverNow()) <= WINDOW;

import dayjs from 'dayjs';

const ISO_DATE = /^\d{4}-\d\d-\d\d/;

/**
 * The moment that an ISO 8601 text names, on the phone's clock and with English names. The pattern
 * is made of YYYY, MMMM, MMM, DD, h, mm, A and the like; what names no moment gives an empty text.
 */
export function formatDate(text: string | undefined, pattern: string): string {
  if (!text || !ISO_DATE.test(text)) return '';
  const moment = dayjs(text);
  return moment.isValid() ? moment.format(pattern) : '';
}

/** "00:59:07" */
export function formatSeconds(seconds: number): string {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}

const DAY = 24 * 3600;

/**
 * How long it was from one moment to another, without whole days: "01:05:09". What is over before its
 * time, as live events can be, took none of it.
 */
export function formatSpan(start = '', end = '', unknown = '00:00'): string {
  const seconds = (Date.parse(end) - Date.parse(start)) / 1000;
  return Number.isNaN(seconds) ? unknown : formatSeconds(Math.max(seconds, 0) % DAY);
}

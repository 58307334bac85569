import { formatDate } from '@/services/dates';
import type { CallLogEntry } from '@/state/records/calls';

const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** As hours, minutes and seconds. */
function durationOf({ callStartAt = '', callEndAt = '' }: CallLogEntry): string {
  const seconds = (Date.parse(callEndAt) - Date.parse(callStartAt)) / 1000;
  if (!(seconds >= 0)) return '00:00';
  return [(seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}

/** When a call was and how long, as its row says it. */
export const callTimes = (call: CallLogEntry) => ({
  time: formatDate(call.createdAt, 'h:mm A'),
  date: formatDate(call.createdAt, 'DD-MMM-YYYY').toUpperCase(),
  duration: durationOf(call),
});

import type { CallLogEntry } from '@/model/records/calls';
import { formatDate, formatSpan } from '@/services/dates';

/** When a call was and how long, as its row says it. */
export const callTimes = (call: CallLogEntry) => ({
  time: formatDate(call.createdAt, 'h:mm A'),
  date: formatDate(call.createdAt, 'DD-MMM-YYYY').toUpperCase(),
  duration: formatSpan(call.callStartAt, call.callEndAt),
});

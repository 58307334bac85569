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

import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(customParseFormat);
dayjs.extend(relativeTime);

/** How phones write the time of a comment: "Sunday, December 20, 2026 4:47 AM" */
export const COMMENT_TIME = 'dddd, MMMM D, YYYY h:mm A';

const WEEKDAY = /^\w+, /;

/** "5 minutes ago"; an empty text for a time that can't be read. */
export function commentAge(time = ''): string {
  const written = dayjs(time.replace(WEEKDAY, ''), COMMENT_TIME.replace(WEEKDAY, ''));
  const moment = written.isValid() ? written : dayjs(time);
  return moment.isValid() ? moment.fromNow() : '';
}

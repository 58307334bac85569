import dayjs, { type Dayjs } from 'dayjs';

const secondOfDay = (moment: Dayjs) =>
  moment.hour() * 3600 + moment.minute() * 60 + moment.second();

interface Playback {
  /** Seconds from the beginning. */
  startAt: number;
  hasEnded: boolean;
}

/**
 * How far a recording has come that began today at the clock time of `eventTime`: it plays daily as
 * if it were live. Without that time it starts at its beginning.
 */
export function playbackAt(now: Date, eventTime?: string, milliseconds = 0): Playback {
  const elapsed = eventTime ? secondOfDay(dayjs(now)) - secondOfDay(dayjs(eventTime)) : NaN;
  return {
    startAt: Math.max(elapsed, 0) || 0,
    hasEnded: Math.round(milliseconds / 1000) < elapsed,
  };
}

/*
 * Works out how long something lasted from two date texts.
 */
import { formatSeconds } from '@/services/dates';

const DAY = 24 * 60 * 60;

/** "00:01:30"; whole days are left out. */
export function durationOf(start: string | undefined, end: string | undefined): string {
  const span = (Date.parse(end ?? '') - Date.parse(start ?? '')) / 1000;
  // An end before its start wraps around midnight: -86310 seconds become 90.
  return Number.isNaN(span) ? '00:00' : formatSeconds(((span % DAY) + DAY) % DAY);
}

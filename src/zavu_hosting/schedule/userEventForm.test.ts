/*
 * Checks when a start counts as missed and which event fields survive an edit.
 */
import dayjs from 'dayjs';

import { findUserEventErrors, recordOf, userEventForm } from './userEventForm';

/**
 * Date and time come from one moment, so a start that crosses midnight gets the matching day.
 */
const valuesFor = (minutes: number) => {
  const start = dayjs().add(minutes, 'minute');
  return { ...userEventForm.read({}), date: start.toDate(), startTime: start.format('HH:mm:ss') };
};

// Nine minutes late still passes and eleven does not; without scheduling, the start is not judged.
it.each([
  [-11, true, 'This time has passed.'],
  [-9, true, undefined],
  [60, true, undefined],
  [-11, false, undefined],
])('a start in %d minutes, chosen for an event to plan: %s', (minutes, isScheduled, text) => {
  expect(findUserEventErrors(isScheduled)(valuesFor(minutes)).startTime).toBe(text);
});

it('keeps the lead form of an event that is changed', () => {
  const values = valuesFor(60);
  expect(recordOf(values, { serviceType: 'service' }).serviceType).toBe('service');
  expect(recordOf(values, {}).serviceType).toBe('product');
});

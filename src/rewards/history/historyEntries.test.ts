/*
 * Checks the texts that describeEntry gives for the kinds of entry that differ in title, details
 * or sign, down to an unknown activity. Each row pairs an entry with its title, details and
 * amount, and the entry's JSON names the test.
 */
import { describeEntry } from './historyEntries';

/**
 * The start is fixed at 10:00:00, so the end alone sets the duration: 11:05:09 on the same day
 * gives 01:05:09.
 */
const event = (eventEndTime: string) => ({
  title: 'Diwali Sale',
  eventTime: '2026-11-07T10:00:00',
  eventEndTime,
});
const createdAt = '2026-11-12T21:30:00';

it.each([
  [
    { activity: 'signUp', coins: 500 },
    ['Coins earned in Log-in/Sign up', 'On 1st log-in/sign up', '+500'],
  ],
  [
    { activity: 'heartCount', coins: 10, createdAt, eventId: event('2026-11-07T11:00:00') },
    ['Coins used for gifting hearts', 'Event : Diwali Sale\nNov,12    9:30 pm', '-10'],
  ],
  [
    { activity: 'zavuStreamView', coins: 2, eventId: event('2026-11-07T11:05:09') },
    ['Coins earned in Riri stream view', '01:05:09', '+2'],
  ],
  // Whole days are left out.
  [
    { activity: 'zavuStreamView', coins: 2, eventId: event('2026-11-08T12:00:00') },
    ['Coins earned in Riri stream view', '02:00:00', '+2'],
  ],
  [
    { activity: 'refundCustomerOrder', coins: 3, activityMessage: 'Cancelled' },
    ['Cancelled', '', '+3'],
  ],
  [
    { activity: 'customerOrder', coins: 3, activityMessage: 'A delivery' },
    ['A delivery', '', '-3'],
  ],
  [{ activity: 'somethingNew' }, ['', '', '-0']],
])('%j', (entry, texts) => {
  // The icon is left out of the comparison; only the texts are checked.
  const { title, details, amount } = describeEntry(entry);
  expect([title, details, amount]).toEqual(texts);
});

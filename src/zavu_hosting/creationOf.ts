import { differenceBy } from 'es-toolkit/array/differenceBy';

import type { LoginRecord } from '@/model/records/accounts';
import type { ZavuEvent } from '@/model/records/events';
import { ApiService } from '@/services/api';
import type { RootState } from '@/state/store';

interface Created {
  success?: boolean;
  data?: ZavuEvent;
}

const NEARBY = 10 * 60_000;

/** The event that the server made though its reply was lost. */
const findCreated = (
  events: readonly ZavuEvent[],
  known: readonly ZavuEvent[],
  { title, eventTime = '' }: Partial<ZavuEvent>,
) =>
  differenceBy(events, known, ({ _id }) => _id).find(
    (event) =>
      event.title === title &&
      !event.hostAttended &&
      Math.abs(Date.parse(event.eventTime ?? '') - Date.parse(eventTime)) < NEARBY,
  );

/** What a request needs to make an event, and only one. `known` are those that the host had before. */
export const creationOf = (
  record: Partial<ZavuEvent>,
  known: (state: RootState) => readonly ZavuEvent[] = () => [],
) => ({
  once: `create event ${record.title}`,
  send: ({ token, userId, _id: uId }: LoginRecord): Promise<Created> =>
    ApiService.CreateEvent({ token, userId, uId, ...record }),
  async find({ token, userId = '' }: LoginRecord, state: RootState): Promise<Created> {
    const { events = [] } = await ApiService.GetVendorEventList({ token, userId });
    const data = findCreated(events, known(state), record);
    return { success: Boolean(data), data };
  },
  success: { success: true },
});

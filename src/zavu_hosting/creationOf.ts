import type { LoginRecord } from '@/model/records/accounts';
import type { ZavuEvent } from '@/model/records/events';
import { ApiService } from '@/services/api';
import { says } from '@/services/storedTexts';
import { silence, type Creation } from '@/state/requests';

/** What people who have left its form are told of. */
export const EVENT = 'Event';

interface Created {
  success?: boolean;
  data?: ZavuEvent;
}

const isAt = (event: ZavuEvent, { eventTime = '' }: Partial<ZavuEvent>) =>
  Date.parse(event.eventTime ?? '') === Date.parse(eventTime);

/**
 * What a request needs to make an event, and only one. Whoever presses again after a lost reply means
 * the event that was made, as long as it has the picture of the form: it is changed to what he wants now.
 */
export function creationOf(record: Partial<ZavuEvent>) {
  const save = async (
    { token, userId, _id: uId }: LoginRecord,
    event?: ZavuEvent,
  ): Promise<Created> => {
    // Whether it is on air is no matter of what it says.
    const target = event ? { _id: event._id } : { isZavu: false };
    const reply = await ApiService.CreateEvent({ token, userId, uId, ...record, ...target });
    return event && reply.data ? { ...reply, data: { ...event, ...reply.data } } : reply;
  };
  const creates: Creation<Created> = {
    record,
    async find({ token, userId = '' }, _since, lastMade) {
      const reply = await ApiService.GetVendorEventList({ token, userId });
      if (!reply.events) return silence(reply) as Created | undefined;
      const data = reply.events.find(
        (event) =>
          says(event, record, ['title']) &&
          isAt(event, record) &&
          !event.hostAttended &&
          event._id !== lastMade?.data?._id,
      );
      return data && { success: true, data };
    },
    replace: ({ data }) =>
      data && says(data, record, ['imageLink']) ? (account) => save(account, data) : undefined,
  };
  return {
    once: 'create event',
    about: EVENT,
    send: (account: LoginRecord) => save(account),
    creates,
    success: { success: true },
  };
}

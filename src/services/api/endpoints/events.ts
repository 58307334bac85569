import type { EventCounters, ZavuEvent } from '@/state/records/events';

import { openParams, params, service, value } from '../endpoint';

const { del, get, post, put } = service('base_url');
const version2 = service('base_url_v2');

type EventFields = Partial<ZavuEvent>;

interface EventFilter {
  filter: { isZavu: boolean };
}

export const eventEndpoints = {
  GetZavuEventsByIdV2Api: version2.get('/events/zavu?userId={userId}'),
  GetUpcomingEventsByIdV2Api: version2.get('/events/upcoming?userId={userId}'),
  GetEventList: post('/events/filtersearch', params<EventFilter & { userId: string }>()),
  GetEventListById: post('/events/filtersearch?userId={userId}', params<EventFilter>()),
  GetSingleEvent: get('/events/list/{eventId}', params(), value('eventId')),
  getUserEventByIdApi: get('/events/getEventById/{eventId}'),
  GetVendorEventList: get('/events/listbyuserid/{userId}'),
  GetEventByUserIdAPI: post(
    '/events/getEventsByUserId',
    params<{ eventType: 'upcoming' | 'past'; limit: number; page?: number }>(),
  ),

  CreateEvent: post('/events/create', params<EventFields>()),
  /** With `_id` it changes that event. */
  CreateUserEvent: post('/events/create', params<EventFields>()),
  EditEvent: put('/events/edit/{eventId}', params<EventFields>()),
  DeleteEvent: del('/events/delete/{eventId}', params<{ userId: string }>()),
  validateLink: post('/events/validate-url', openParams<{ url: string }>()),

  UpdateViewCounts: post(
    '/events/updatecounter/{eventId}',
    params<{ type: 'view'; userId: string; action: string }>(),
  ),
  SubmitZavuEventActivitiesApi: post(
    '/events/eventActivities',
    params<{
      userId: string;
      eventId: string;
      activity: Exclude<keyof EventCounters, 'liked' | 'flaged'>;
      action: string;
    }>(),
  ),
  ZavuCommentsApi: post('/events/listcomment', params<{ eventId: string; page: number }>()),
  AddZavuCommentsApi: post(
    '/events/addcomment',
    params<{ eventId: string; userId: string; comment: string }>(),
  ),
  EventLead: post(
    '/eventLead',
    params<{
      message: string;
      name: string;
      phone: string;
      eventId: string;
      currentSlotId: string;
    }>(),
  ),

  createNotificationApi: post('/user/notifyMe', params<{ eventId: string }>()),
  getupcomingeventvideos: get('/user/notifyMe/{userId}'),
  DeleteNotifiedEvents: del(
    '/user/notifyMe/{eventId}',
    params<{ userId: string }>(),
    value('eventId'),
  ),
};

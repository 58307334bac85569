/*
 * Declares the calls that list, change and follow events, with their comments, leads and
 * reminders. Two lists come from the second version of the main service and the rest from the
 * first. The versions wrap their answers differently, so a reader of one cannot take the other's
 * reply as it stands.
 */
import type { EventActivity, ZavuComment, ZavuEvent } from '@/model/records/events';
import type { EventReminder } from '@/model/records/profiles';

import { openParams, params, service, value, type Page } from '../endpoint';

const { del, get, post, put } = service('base_url');
const version2 = service('base_url_v2');

/**
 * All fields are optional because creating and editing share this type; the compiler will not
 * point out a field that a new event lacks.
 */
type EventFields = Partial<ZavuEvent>;

/**
 * GetEventList adds the user id to this body type, whereas GetEventListById has it in the query of
 * the same path.
 */
interface EventFilter {
  filter: { isZavu: boolean };
}

export interface EventLeadRequest {
  message: string;
  name: string;
  /** With the dial code. */
  phone: string;
  eventId: string;
  currentSlotId: string;
}

/**
 * The shape of the first version's lists: the events stand at the top level of the reply.
 */
interface Events {
  events: ZavuEvent[];
}

/**
 * The second version puts its events one level down, in responseBody.data, which may be missing,
 * so a reader has to allow for undefined there.
 */
interface WrappedEvents {
  httpCode: number;
  responseBody: { message?: string; data?: ZavuEvent[] };
}

/**
 * The order of params() and value() is the order of the caller's arguments: GetSingleEvent({ token
 * }, 'e1') reads /events/list/e1, while getUserEventByIdApi takes eventId within its object.
 */
export const eventEndpoints = {
  GetZavuEventsByIdV2Api: version2.get('/events/zavu?userId={userId}').answers<WrappedEvents>(),
  GetUpcomingEventsByIdV2Api: version2
    .get('/events/upcoming?userId={userId}')
    .answers<WrappedEvents>(),
  GetEventList: post(
    '/events/filtersearch',
    params<EventFilter & { userId: string }>(),
  ).answers<Events>(),
  GetEventListById: post(
    '/events/filtersearch?userId={userId}',
    params<EventFilter>(),
  ).answers<Events>(),
  GetSingleEvent: get('/events/list/{eventId}', params(), value('eventId')).answers<Events>(),
  getUserEventByIdApi: get('/events/getEventById/{eventId}').answers<{ event: ZavuEvent }>(),
  GetVendorEventList: get('/events/listbyuserid/{userId}').answers<Events>(),
  GetEventByUserIdAPI: post(
    '/events/getEventsByUserId',
    params<{ eventType: 'upcoming' | 'past'; limit: number; page?: number }>(),
  ).answers<{ eventList: Page<ZavuEvent> }>(),

  /** With `_id`, it and the next one change that event. */
  CreateEvent: post('/events/create', params<EventFields>()).answers<{ data: ZavuEvent }>(),
  CreateUserEvent: post('/events/create', params<EventFields>()).answers<{ data: ZavuEvent }>(),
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
      activity: EventActivity;
      action: string;
    }>(),
  ).answers<{ httpCode: number }>(),
  ZavuCommentsApi: post(
    '/events/listcomment',
    params<{ eventId: string; page: number }>(),
  ).answers<{ data: Page<ZavuComment> }>(),
  AddZavuCommentsApi: post(
    '/events/addcomment',
    params<{ eventId: string; userId: string; comment: string }>(),
  ),
  EventLead: post('/eventLead', params<EventLeadRequest>()),

  createNotificationApi: post('/user/notifyMe', params<{ eventId: string }>()),
  getupcomingeventvideos: get('/user/notifyMe/{userId}').answers<{ data: EventReminder[] }>(),
  DeleteNotifiedEvents: del(
    '/user/notifyMe/{eventId}',
    params<{ userId: string }>(),
    value('eventId'),
  ),
};

/** "zavu" is a camera broadcast, "video" a recorded one that plays as if it were live. */
export type EventType = 'zavu' | 'video';

/** What the viewer's button does: open a link, open the lead form, or only chat. */
export type EventServiceType = 'product' | 'service' | 'entertainment';

export type EventSessionType = 'once' | 'daily';

export interface EventOwner {
  _id?: string;
  /** The public id. */
  userId?: string;
  name?: string;
  photo?: string;
  userName?: string;
  email?: string;
  followCount?: number;
  followingCount?: number;
}

export interface VideoMeta {
  /** Milliseconds. */
  duration?: number;
  size?: number;
  height?: number;
  width?: number;
}

/** The counters and marks that change while an event is watched. */
export interface EventCounters {
  viewsCounts?: number;
  /** Wows. */
  likeCounts?: number;
  heartCount?: number;
  flowerCount?: number;
  cakeCount?: number;
  crakersCount?: number;
  /** Whether this viewer has sent a wow. */
  liked?: boolean;
  /** Whether this viewer has flagged the event. */
  flaged?: boolean;
}

export interface ZavuEvent extends EventCounters {
  _id: string;
  /** The owner: a record in the live and upcoming lists, else the account's `_id`. */
  uId?: EventOwner | string;
  /** The owner's public id. */
  userId?: string;
  user_info?: EventOwner;
  hostName?: string;
  hostImage?: string;
  title?: string;
  imageLink?: string;
  eventType?: EventType;
  videoLink?: string;
  videoMeta?: VideoMeta | null;
  /** Where the host's camera sends the stream. */
  rtmpLink?: string;
  serviceType?: EventServiceType | '';
  sessionType?: EventSessionType | '';
  purpose?: string;
  buttonName?: string;
  buttonLink?: string;
  /** The WhatsApp number. */
  number?: string;
  date?: string;
  /** Local time, "HH:mm:ss". */
  startTime?: string;
  endTime?: string;
  /** The start as an ISO 8601 instant. */
  eventTime?: string;
  eventEndTime?: string;
  isScheduled?: boolean;
  /** Whether the event is on air. */
  isZavu?: boolean;
  hostAttended?: boolean;
  lastModifiedHearBeat?: string;
  /** The session on air, to which rewards and leads are credited. */
  currentSlotId?: string;
}

export interface ZavuComment {
  _id: string;
  comment?: string;
  /** The writer. */
  userId?: { _id?: string; name?: string; photo?: string };
  eventId?: { _id?: string; uId?: string; hostName?: string; hostImage?: string };
}

/** What viewers do to an event: a gift, a wow or a view. */
export type EventActivity = Exclude<keyof EventCounters, 'liked' | 'flaged'>;

/** Pushed to everybody who watches any event; its marks are those of whoever caused it. */
export interface FetchEventPayload {
  event?: { _id?: string } & EventCounters;
  /** A counter that has changed, or what else has happened. */
  actionType?: EventActivity | 'add-comment' | 'end-event' | 'event-blocked' | 'insufficient-coins';
  /** The new comment, or whose coins ran out. */
  data?: ZavuComment | { userId: string };
  userInfo?: { name?: string };
}

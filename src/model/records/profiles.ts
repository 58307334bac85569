import type { AccountProfile } from './accounts';
import type { ZavuEvent } from './events';

/** A user's public profile. */
export interface ProfileRecord extends AccountProfile {
  followers_count?: number;
  followings_count?: number;
  /** The account may not create live events. */
  blockCreateEvent?: boolean;
}

/** A user as entries of lists show them. */
export interface UserSummary {
  /** The public id. */
  userId?: string;
  userName?: string;
  name?: string;
  photo?: string;
}

/** An entry of a followers or followings list. */
export interface FollowRecord {
  user?: UserSummary;
  /** The signed-in user follows the listed account. */
  isFollow?: boolean;
  /** The followed account, in a followings list. */
  otherUserId?: string;
}

export interface BlockedUserRecord {
  /** What the server unblocks the user by. */
  otherUserId: string;
  user?: UserSummary;
}

/** An upcoming live event that a user asked to be reminded of, with its owner. */
export interface EventReminder {
  eventData?: ZavuEvent;
  userData?: UserSummary;
}

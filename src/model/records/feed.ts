import type { SelectOption } from './forms';

export interface VideoCreator {
  _id?: string;
  /** The public id. */
  userId?: string;
  name?: string;
  photo?: string;
  role?: string;
  isFollow?: boolean;
}

export interface FeedVideo {
  _id: string;
  /** The short public id. */
  videoId: string;
  video_path?: string;
  videoPathHls?: string;
  thumb_url?: string;
  title?: string;
  /** Tags, separated by commas. */
  productsTaggedUrl?: string;
  /** The review state, "Published" once the video is in the feed. */
  status?: string;
  user_info?: VideoCreator;
  viewsCounts?: number;
  likeCounts?: number;
  commentsCount?: number;
  isLiked?: boolean;
  /** Whether the user follows the creator, in a video that was read alone. */
  isFollow?: boolean;
  buttonTitle?: string;
  buttonDescription?: string;
  buttonImage?: string;
  buttonName?: string;
  buttonLink?: string;
}

export interface VideoComment {
  _id?: string;
  comment?: string;
  /** The writer's local time, as in "Sunday, December 20, 2026 4:47 AM". */
  time?: string;
  /** Holds the writer alone. */
  user?: { name?: string; photo?: string }[];
}

/** What the user made of a video's like, shown in place of the feed's own values. */
export interface LikeListEntry {
  videoId: string;
  likeCount: number;
  like_status: boolean;
}

/** What the user made of a follow, shown in place of the feed's own value. */
export interface FollowListEntry {
  userId: string;
  otherUserId: string;
  followStatus: boolean;
  /** When it was pressed or asked for, counted: the latest tells the truth. */
  moment: number;
}

export interface VideoCategory extends SelectOption {
  title: string;
}

import { uniqBy } from 'es-toolkit/array/uniqBy';
import { Platform } from 'react-native';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { FeedVideo, LikeListEntry } from '@/model/records/feed';
import { learnFollows } from '@/profiles/follow/FollowActions';
import { ApiService } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { homeSlice, updateHomeUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Why a page of the feed is asked for, with the flag that is true meanwhile. */
const loads = {
  first: AppConstants.HOME_REQUEST_LOADING,
  more: AppConstants.HOME_REQUEST_FOOTER_LOADING,
  refresh: AppConstants.HOME_PULL_TO_REFRESH_LOADING,
} as const;

const withoutRepeats = (videos: FeedVideo[]) =>
  Platform.OS === 'ios' ? videos : uniqBy(videos, ({ video_path, _id }) => video_path ?? _id);

/** Which of the videos' makers the user follows. */
export const followsOfMakers = (videos: Partial<FeedVideo>[]) =>
  videos.flatMap(({ user_info, isFollow: followStatus = user_info?.isFollow }) => {
    const otherUserId = user_info?.userId;
    return otherUserId && followStatus !== undefined ? [{ otherUserId, followStatus }] : [];
  });

/** Each request brings other videos: the server knows which ones it has sent. */
export const getHomeData = (load: keyof typeof loads, callback?: (outcome: Outcome) => void) =>
  learnFollows(
    request(homeSlice, {
      loading: loads[load],
      status: AppConstants.HOME_REQUEST_STATUS,
      fills: AppConstants.HOME_DATA,
      send: ({ token, userId = '' }) =>
        ApiService.HomeVideoHLSListing({
          token,
          page_no: 0,
          userId,
          ...(userId && { selfUserId: userId }),
        }),
      success: { success: true },
      write: ({ videos = [] }, { [AppConstants.HOME_DATA]: shown }) => ({
        [AppConstants.HOME_DATA]: withoutRepeats(
          load === 'refresh' ? videos : [...shown, ...videos],
        ),
      }),
      callback,
    }),
    ({ videos = [] }) => followsOfMakers(videos),
  );

/** Counts a view of the video. */
export const getVideoTracking = (videoId = '') =>
  request(homeSlice, {
    send: ({ token }) => ApiService.VideoTrackingApi({ token }, videoId),
    success: {},
  });

export const isFeedLoading = (state: object): boolean => {
  const home = homeSlice.read(state);
  return Object.values(loads).some((flag) => home[flag]);
};

/** For what a person without an account can't do: the feed's alert leads to the sign-in. */
export const refuseSignedOut = () =>
  updateHomeUIConstraints({
    [AppConstants.HOME_REQUEST_STATUS]: {
      status: AppConstants.ERROR,
      message: AppConstants.LOGIN_TO_CONTINUE,
    },
  });

/** What the user has made of a video's like, or what came with the video. */
export function likeOf(state: object, video: FeedVideo): LikeListEntry {
  const { videoId, likeCounts = 0, isLiked = false } = video;
  const pressed = homeSlice.read(state)[AppConstants.HOME_LIKE_POST_ARRAY];
  return (
    pressed.find((entry) => entry.videoId === videoId) ?? {
      videoId,
      likeCount: likeCounts,
      like_status: isLiked,
    }
  );
}

export const updateHomeLikeData =
  (entry: LikeListEntry): AppThunk =>
  (dispatch, getState) => {
    const pressed = homeSlice.read(getState())[AppConstants.HOME_LIKE_POST_ARRAY];
    const others = pressed.filter(({ videoId }) => videoId !== entry.videoId);
    dispatch(updateHomeUIConstraints({ [AppConstants.HOME_LIKE_POST_ARRAY]: [...others, entry] }));
  };

interface Likes {
  /** What the server has last confirmed, and by which press. */
  confirmed: LikeListEntry;
  press: number;
  presses: number;
  underway: number;
}

/** The likes on their way, by the ids of their videos. */
const likes = new Map<string, Likes>();

/** Likes the video, or takes the like back. Hearts show it at once, until it is refused. */
export const videoLikeAndDislike =
  (video: FeedVideo): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { _id, videoId } = video;
    dispatch(firebaseAnalyticsAction('like', '/videos/like', _id, 'video'));
    if (!signedIn(getState()).token) {
      dispatch(refuseSignedOut());
      return;
    }
    const before = likeOf(getState(), video);
    const isLike = !before.like_status;
    const wish = { videoId, like_status: isLike, likeCount: before.likeCount + (isLike ? 1 : -1) };
    const all = likes.get(videoId) ?? { confirmed: before, press: 0, presses: 0, underway: 0 };
    likes.set(videoId, all);
    all.underway++;
    const press = ++all.presses;
    dispatch(updateHomeLikeData(wish));
    const reply = await dispatch(
      request(homeSlice, {
        status: AppConstants.HOME_REQUEST_STATUS,
        send: ({ token, userId = '' }) =>
          ApiService.LikeDislikeVideo({ token, videoId, isLike, userId, video_id: _id }),
        success: { success: true },
      }),
    );
    if (reply && press > all.press) Object.assign(all, { confirmed: wish, press });
    // Until then, a newer press stays.
    if (--all.underway) return;
    likes.delete(videoId);
    dispatch(updateHomeLikeData(all.confirmed));
  };

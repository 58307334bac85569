import { AppConstants } from '@/model/constants';
import type { FollowListEntry } from '@/model/records/feed';
import { ApiService } from '@/services/api';
import { isGranted, request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  eventSlice,
  homeSlice,
  updateEventUIConstraints,
  updateHomeUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { refreshFollowers } from '../other/OtherUserProfileActions';

const entries = (state: object) => homeSlice.read(state)[AppConstants.HOME_FOLLOW_USER_LIST] ?? [];

/** Whether the user follows the account, as far as he has pressed or a server was asked. */
export function followStatusOf(state: object, otherUserId: string): boolean | undefined {
  const { userId = '' } = signedIn(state);
  return entries(state).find(
    (entry) => entry.userId === userId && entry.otherUserId === otherUserId,
  )?.followStatus;
}

/** Whether the user follows an account, as a press or a server says. */
type FollowStatus = Omit<FollowListEntry, 'userId' | 'moment'>;

let moments = 0;

/** Makes every follow button of the accounts show it. */
export const updateHomeFollowUserData =
  (moment: number, ...news: FollowStatus[]): AppThunk =>
  (dispatch, getState) => {
    const { userId = '' } = signedIn(getState());
    const changed = new Set(news.map(({ otherUserId }) => otherUserId));
    const others = entries(getState()).filter(
      (entry) => entry.userId !== userId || !changed.has(entry.otherUserId),
    );
    const list = [...others, ...news.map((status) => ({ userId, moment, ...status }))];
    dispatch(updateHomeUIConstraints({ [AppConstants.HOME_FOLLOW_USER_LIST]: list }));
  };

/** Takes over whom the user follows from a reply that tells it, but for what was pressed or asked later. */
export const learnFollows =
  <Reply>(
    load: AppThunk<Promise<Reply | undefined>>,
    followsIn: (reply: Reply) => FollowStatus[],
  ): AppThunk<Promise<Reply | undefined>> =>
  async (dispatch, getState) => {
    const moment = ++moments;
    const reply = await dispatch(load);
    if (reply && signedIn(getState()).token) {
      const later = entries(getState()).filter((entry) => entry.moment > moment);
      const settled = new Set(later.map(({ otherUserId }) => otherUserId));
      const told = followsIn(reply).filter(({ otherUserId }) => !settled.has(otherUserId));
      dispatch(updateHomeFollowUserData(moment, ...told));
    }
    return reply;
  };

/** Asks the server whether the user follows the account. Without an answer it stays as it is known. */
export const checkFollowStatus = (otherUserId: string) =>
  learnFollows(
    request(homeSlice, {
      once: `see whether ${otherUserId} is followed`,
      send: ({ token, userId = '' }) => ApiService.CheckIsFollowed({ token, userId, otherUserId }),
      success: isGranted,
    }),
    ({ isFollowd = false }) => [{ otherUserId, followStatus: isFollowd }],
  );

/** The live viewer shows its host's followers. */
const countFollower =
  (change: number): AppThunk =>
  (dispatch, getState) => {
    const count = eventSlice.read(getState())[AppConstants.EVENT_FOLLOWER_COUNT];
    dispatch(updateEventUIConstraints({ [AppConstants.EVENT_FOLLOWER_COUNT]: count + change }));
  };

/** The server has one request to follow and to unfollow, so a lost reply must not repeat it. */
const sendFollow = (otherUserId: string, isWanted: boolean) =>
  request(homeSlice, {
    once: `follow ${otherUserId}`,
    send: ({ token, userId = '' }) => ApiService.FollowUser({ token, userId, follow: otherUserId }),
    find: async ({ token, userId = '' }) => {
      const found = await ApiService.CheckIsFollowed({ token, userId, otherUserId });
      return isGranted(found) ? { success: Boolean(found.isFollowd) === isWanted } : found;
    },
    success: { success: true },
  });

/** Follows the account, or ends that. Buttons show it at once, until it is refused. */
export const changeFollow =
  (otherUserId: string, isFollowed: boolean, isCounted = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const show = (followStatus: boolean) =>
      dispatch(updateHomeFollowUserData(++moments, { otherUserId, followStatus }));
    const turn = (isNowFollowed: boolean) => {
      show(isNowFollowed);
      if (isCounted) dispatch(countFollower(isNowFollowed ? 1 : -1));
    };
    turn(!isFollowed);
    if (await dispatch(sendFollow(otherUserId, !isFollowed))) {
      // What was asked before this counts no more.
      show(!isFollowed);
      dispatch(refreshFollowers(otherUserId));
    } else {
      turn(isFollowed);
    }
  };

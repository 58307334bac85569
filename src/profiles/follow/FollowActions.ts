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

export const updateHomeFollowUserData =
  (entry: FollowListEntry): AppThunk =>
  (dispatch, getState) => {
    const others = entries(getState()).filter(
      ({ userId, otherUserId }) => userId !== entry.userId || otherUserId !== entry.otherUserId,
    );
    dispatch(updateHomeUIConstraints({ [AppConstants.HOME_FOLLOW_USER_LIST]: [...others, entry] }));
  };

/** Makes every follow button of the account show it. */
const show =
  (otherUserId: string, followStatus: boolean): AppThunk =>
  (dispatch, getState) => {
    const { userId = '' } = signedIn(getState());
    dispatch(updateHomeFollowUserData({ userId, otherUserId, followStatus }));
  };

/** Asks the server whether the user follows the account. Without an answer it stays unknown. */
export const checkFollowStatus =
  (otherUserId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reply = await dispatch(
      request(homeSlice, {
        send: ({ token, userId = '' }) =>
          ApiService.CheckIsFollowed({ token, userId, otherUserId }),
        success: isGranted,
      }),
    );
    const isKnown = followStatusOf(getState(), otherUserId) !== undefined;
    if (reply && !isKnown) dispatch(show(otherUserId, Boolean(reply.isFollowd)));
  };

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
    const turn = (isNowFollowed: boolean) => {
      dispatch(show(otherUserId, isNowFollowed));
      if (isCounted) dispatch(countFollower(isNowFollowed ? 1 : -1));
    };
    turn(!isFollowed);
    if (await dispatch(sendFollow(otherUserId, !isFollowed))) {
      dispatch(refreshFollowers(otherUserId));
    } else {
      turn(isFollowed);
    }
  };

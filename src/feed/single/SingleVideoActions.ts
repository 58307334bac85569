/*
 * Fetches one video into its slice and hands the reply to `learnFollows`, which gets the maker of
 * that video from it.
 */
import { AppConstants } from '@/model/constants';
import { learnFollows } from '@/profiles/follow/FollowActions';
import { ApiService } from '@/services/api';
import { request, TRY_AGAIN, type Outcome } from '@/state/requests';
import { singleVideoSlice } from '@/state/slices';

import { followsOfMakers } from '../FeedActions';

const STATUS = AppConstants.SINGLE_VIDEO_REQUEST_STATUS;

/** Reads a video by its short id. */
export const getVideoData = (videoId: string, callback: (outcome: Outcome) => void) =>
  learnFollows(
    request(singleVideoSlice, {
      loading: AppConstants.SINGLE_VIDEO_REQUEST_LOADING,
      status: STATUS,
      fills: AppConstants.SINGLE_VIDEO_DATA,
      // With a token the user id goes along too; without one the other endpoint is asked, which
      // takes no user id.
      send: ({ token, userId = '' }) =>
        token
          ? ApiService.GetSingleVideoById({ token }, videoId, userId)
          : ApiService.GetSingleVideo({ token }, videoId),
      // A reply of `success: true` without a video id is still a failure, and `writeFailure` then
      // puts TRY_AGAIN in place of its message.
      success: ({ success, video }) => success === true && Boolean(video?.videoId),
      write: ({ video = {} }) => ({ [AppConstants.SINGLE_VIDEO_DATA]: video }),
      // Without its video, the message of a success is none for a person.
      writeFailure: ({ success }) =>
        success ? { [STATUS]: { status: AppConstants.ERROR, message: TRY_AGAIN } } : {},
      callback,
    }),
    ({ video = {} }) => followsOfMakers([video]),
  );

/*
 * Loads, clears and posts the comments of a video. The list lives in the home slice, while the
 * status of a post goes to the video slice. A post that succeeds raises the video's comment count
 * wherever that video is held, and it doesn't add the comment to the list itself: an open sheet
 * sees the new count and loads the list again.
 */
import dayjs from 'dayjs';
import { differenceBy } from 'es-toolkit/array/differenceBy';

import { AppConstants } from '@/model/constants';
import type { FeedVideo, VideoComment } from '@/model/records/feed';
import { oneByOne } from '@/platform/network/oneByOne';
import { ApiService } from '@/services/api';
import { says } from '@/services/storedTexts';
import { dropReplies, request, silence, type Outcome } from '@/state/requests';
import { homeSlice, singleVideoSlice, videoSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { COMMENT_TIME } from './commentAge';

/** The newest comments on the video whose sheet is open. */
export const getVideoCommentData = (videoId: string, callback?: (outcome: Outcome) => void) =>
  request(homeSlice, {
    loading: AppConstants.HOME_COMMENT_REQUEST_LOADING,
    status: AppConstants.HOME_REQUEST_STATUS,
    fills: AppConstants.HOME_COMMENT_DATA,
    send: ({ token }) => ApiService.GetVideoComments({ token, video_id: videoId, page_no: 0 }),
    success: { success: true },
    // The reply replaces the list rather than adding to it, since only page 0 is ever asked for.
    write: ({ reviews = [] }) => ({ [AppConstants.HOME_COMMENT_DATA]: reviews }),
    callback,
  });

export const clearComments = () => dropReplies(homeSlice, AppConstants.HOME_COMMENT_DATA, []);

/** One more comment, wherever the video is shown. */
const countComment =
  (videoId: string): AppThunk =>
  (dispatch, getState) => {
    // Other videos are returned as the same object, so memoized views of them needn't change. A
    // missing count is taken as 0 and becomes 1.
    const count = <Video extends Partial<FeedVideo>>(video: Video): Video =>
      video.videoId === videoId
        ? { ...video, commentsCount: (video.commentsCount ?? 0) + 1 }
        : video;
    // The video may be in the feed, shown singly, or both, so both places are updated; where it
    // isn't, count changes nothing.
    const feed = homeSlice.read(getState())[AppConstants.HOME_DATA];
    const single = singleVideoSlice.read(getState())[AppConstants.SINGLE_VIDEO_DATA];
    dispatch(homeSlice.update({ [AppConstants.HOME_DATA]: feed.map(count) }));
    dispatch(singleVideoSlice.update({ [AppConstants.SINGLE_VIDEO_DATA]: count(single) }));
  };

/**
 * The time stands in for comments that came without an id, so that they can still be told apart.
 */
const idOf = ({ _id, time }: VideoComment) => _id ?? time;

/** In the order in which they were written. */
const sendComment = oneByOne();

/** Resolves with whether the comment is there. */
export const postCommentOnVideo =
  (videoId: string, comment: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Taken before sending, so that find can tell the new comment from an equal one written
    // earlier.
    const earlier = homeSlice.read(getState())[AppConstants.HOME_COMMENT_DATA];
    const reply = await dispatch(
      request(videoSlice, {
        status: AppConstants.VIDEO_REQUEST_STATUS,
        once: `comment on ${videoId}: ${comment}`,
        // The queue wraps only the call itself, so the comment's time is set when its turn comes,
        // not when it was pressed.
        send: ({ token, userId = '' }) =>
          sendComment(() =>
            ApiService.PostComment({
              token,
              userId,
              productId: videoId,
              comment,
              time: dayjs().format(COMMENT_TIME),
              rating: '5',
            }),
          ),
        creates: {
          record: { comment },
          // Looks on the server for a comment whose own reply didn't settle whether it was
          // created.
          async find({ token, name }) {
            const reply = await ApiService.GetVideoComments({
              token,
              video_id: videoId,
              page_no: 0,
            });
            // Without a list nothing can be concluded, neither that the comment is there nor that
            // it is missing.
            if (!reply.reviews) return silence(reply);
            // Say "Nice" was there with id 1 and the server now lists ids 1 and 2, both "Nice" by
            // this user: only 2 is left after the difference, so the post counts as done. With id
            // 1 alone the result is undefined.
            const isThere = differenceBy(reply.reviews, earlier, idOf).some(
              (one) => says(one, { comment }, ['comment']) && one.user?.[0]?.name === name,
            );
            return isThere ? { success: true } : undefined;
          },
        },
        success: { success: true },
      }),
    );
    if (reply) dispatch(countComment(videoId));
    return Boolean(reply);
  };

import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { blockUserSlice } from '@/state/slices';

/** Neither side sees the other any more; the person is named by the public id. */
export const BlockThisUser = (userId: string) =>
  request(blockUserSlice, {
    loading: AppConstants.BLOCK_USER_REQUEST_LOADING,
    status: AppConstants.BLOCK_USER_REQUEST_STATUS,
    once: `block ${userId}`,
    changes: `blocking of ${userId}`,
    isRepeatable: true,
    send: ({ token }) => ApiService.blockUserApi({ token, userId }),
    success: ({ data }) => Boolean(data),
    announce: AppConstants.SUCCESS,
    write: ({ data }) => ({ [AppConstants.BLOCK_USER_ID]: data?.otherUserId ?? '' }),
  });

/** The user doesn't want to see the video again; it is named by its short public id. */
export const BlockThisVideo = (videoId: string) =>
  request(blockUserSlice, {
    status: AppConstants.BLOCK_USER_REQUEST_STATUS,
    send: ({ token }) => ApiService.blockVideoApi({ token, videoId }),
    success: ({ data }) => Boolean(data),
  });

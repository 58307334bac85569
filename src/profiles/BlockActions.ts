import { ApiService } from '@/services/api';
import { AppConstants } from '@/state/constants';
import { request } from '@/state/requests';
import { blockUserSlice } from '@/state/slices';

/** The user doesn't want to see the video again; it is named by its short public id. */
export const BlockThisVideo = (videoId: string) =>
  request(blockUserSlice, {
    status: AppConstants.BLOCK_USER_REQUEST_STATUS,
    send: ({ token }) => ApiService.blockVideoApi({ token, videoId }),
    success: ({ data }) => Boolean(data),
  });

import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { dropReplies, request } from '@/state/requests';
import { singleVideoSlice } from '@/state/slices';

/** Reads a video by its short id. */
export const getVideoData = (videoId: string) =>
  request(singleVideoSlice, {
    loading: AppConstants.SINGLE_VIDEO_REQUEST_LOADING,
    status: AppConstants.SINGLE_VIDEO_REQUEST_STATUS,
    fills: AppConstants.SINGLE_VIDEO_DATA,
    send: ({ token, userId = '' }) =>
      token
        ? ApiService.GetSingleVideoById({ token }, videoId, userId)
        : ApiService.GetSingleVideo({ token }, videoId),
    success: ({ success, video }) => success === true && Boolean(video?.videoId),
    write: ({ video = {} }) => ({ [AppConstants.SINGLE_VIDEO_DATA]: video }),
  });

export const clearVideo = () => dropReplies(singleVideoSlice, AppConstants.SINGLE_VIDEO_DATA, {});

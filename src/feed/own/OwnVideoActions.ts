/*
 * Loads and deletes the user's own videos. Each state of a review has its own paged list, built by
 * `videosInState` over one shared slice. `hasOwnVideo` goes past the store and asks the server
 * page by page, which lets `getDeleteVideos` find out whether a video is really gone.
 */
import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import { ApiService, type ServerReply } from '@/services/api';
import { pagedList, request } from '@/state/requests';
import { videoListSlice } from '@/state/slices';

/** How servers call the states of a review: it is passed, still to come, or failed. */
type ReviewState = 'published' | 'waiting' | 'blocked';

/**
 * The fields of the slice that each state has to itself: its rows, the page it has reached and the
 * number of pages.
 */
interface ListFields {
  rows:
    | typeof AppConstants.VIDEOS_LIST_APPROVED_VIDEOS
    | typeof AppConstants.VIDEOS_LIST_UPCOMING_VIDEOS
    | typeof AppConstants.VIDEOS_LIST_REJECTED_VIDEOS;
  page:
    | typeof AppConstants.VIDEOS_LIST_APPROVED_PAGE_NUMBER
    | typeof AppConstants.VIDEOS_LIST_UPCOMING_PAGE_NUMBER
    | typeof AppConstants.VIDEOS_LIST_REJECTED_PAGE_NUMBER;
  pages:
    | typeof AppConstants.VIDEOS_LIST_APPROVED_TOTAL_PAGE
    | typeof AppConstants.VIDEOS_LIST_UPCOMING_TOTAL_PAGE
    | typeof AppConstants.VIDEOS_LIST_REJECTED_TOTAL_PAGE;
}

/**
 * The loading flags and the status are shared by all three lists, so they don't tell which of them
 * is loading.
 */
const videosInState = (video_type: ReviewState, fields: ListFields) =>
  pagedList(videoListSlice, {
    ...fields,
    loading: AppConstants.VIDEOS_LIST_REQUEST_LOADING,
    refreshing: AppConstants.VIDEOS_LIST_REQUEST_LOADING,
    loadingMore: AppConstants.VIDEOS_LIST_FOOTER_LOADING,
    status: AppConstants.VIDEOS_LIST_REQUEST_STATUS,
    query: ({ token }) => ({ token, video_type }),
    send: ApiService.getVideosApi,
    success: { success: true },
    // A reply without `videos` gives undefined for both values instead of throwing.
    read: ({ videos }) => ({ rows: videos?.docs, pages: videos?.totalPages }),
  });

export const ownVideos = {
  published: videosInState('published', {
    rows: AppConstants.VIDEOS_LIST_APPROVED_VIDEOS,
    page: AppConstants.VIDEOS_LIST_APPROVED_PAGE_NUMBER,
    pages: AppConstants.VIDEOS_LIST_APPROVED_TOTAL_PAGE,
  }),
  waiting: videosInState('waiting', {
    rows: AppConstants.VIDEOS_LIST_UPCOMING_VIDEOS,
    page: AppConstants.VIDEOS_LIST_UPCOMING_PAGE_NUMBER,
    pages: AppConstants.VIDEOS_LIST_UPCOMING_TOTAL_PAGE,
  }),
  blocked: videosInState('blocked', {
    rows: AppConstants.VIDEOS_LIST_REJECTED_VIDEOS,
    page: AppConstants.VIDEOS_LIST_REJECTED_PAGE_NUMBER,
    pages: AppConstants.VIDEOS_LIST_REJECTED_TOTAL_PAGE,
  }),
};

/** The lists of the three states, each loaded on its own. */
export const getVideosApiData = (state: ReviewState) => ownVideos[state].load();

/** Looks through all of the user's own videos: nobody may have more than 50. */
export async function hasOwnVideo(
  token: string | undefined,
  isMeant: (video: FeedVideo) => boolean,
): Promise<boolean> {
  for (const video_type of ['waiting', 'published', 'blocked'] as const) {
    // `pages` starts at 1 so that the first page is always read; the reply then sets the real
    // number. A total of 3 reads pages 1, 2 and 3, and a missing total ends the loop after the
    // current page.
    for (let page = 1, pages = 1; page <= pages; page++) {
      const { success, videos } = await ApiService.getVideosApi({ token, video_type, page });
      // An unread page can't show that a video is absent. Returning false here would make a video
      // that still exists look deleted.
      if (!success) throw new Error('The videos could not be read');
      if (videos?.docs?.some(isMeant)) return true;
      pages = videos?.totalPages ?? 0;
    }
  }
  return false;
}

const DELETED = 'Video is deleted.';

export const getDeleteVideos = (videoId: string) =>
  request(videoListSlice, {
    status: AppConstants.VIDEOS_LIST_DELETE_REQUEST_STATUS,
    once: `delete ${videoId}`,
    send: ({ token }): Promise<ServerReply> => ApiService.deleteMyVideos({ token, videoId }),
    // Answers in the form of a server reply: a video that is no longer found yields the message
    // that `success` looks for, and one that is still there yields an empty reply, which doesn't
    // match.
    find: async ({ token }) =>
      (await hasOwnVideo(token, (video) => video.videoId === videoId)) ? {} : { message: DELETED },
    success: { message: DELETED },
    announce: AppConstants.SUCCESS,
  });

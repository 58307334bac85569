/*
 * Ties names to the requests about videos: feeds, single videos, likes, comments, reports and
 * uploads. Publishing takes two kinds of request: an upload sends the file as a form, and
 * `CreteVideoAPI` sends the record that describes the video as JSON. Except for one upload,
 * everything goes to the same service.
 */
import type { FeedVideo, VideoComment } from '@/model/records/feed';

import { openParams, params, service, value, type Page } from '../endpoint';

const { del, get, post, upload, uploadWithProgress } = service('base_url');
/**
 * Serves `UploadHLSVideoAPI` alone; the other two uploads stay with `base_url`.
 */
const streaming = service('call_base_url');

/** A video as its maker hands it in for review. */
export interface VideoUpload {
  category: string;
  subcategories: string;
  title: string;
  video_path: string;
  /**
   * Required beside `video_path`: the type accepts no video that has only one of the two.
   */
  videoPathHls: string;
  thumb_url: string;
  gif_url: string;
  status: string;
  /** Tags, separated by commas. */
  productsTaggedUrl?: string;
  /**
   * The button's fields are optional one by one, so the compiler accepts a title without a link. A
   * caller that needs a whole button has to see to it.
   */
  buttonImage?: string;
  buttonTitle?: string;
  buttonDescription?: string;
  buttonName?: string;
  buttonLink?: string;
}

export interface FlagReport {
  /** The `_id` of what is reported, whatever its kind. */
  eventId: string;
  /**
   * Has to fit the record that `eventId` points to; the compiler can't check the pair.
   */
  flagType: 'video' | 'user' | 'zavuEvent';
  /** The reason. */
  message: string;
}

/**
 * Shared by the entries that look up one video; the name must stay equal to `{videoId}` in their
 * paths.
 */
const videoId = value('videoId');

export const videoEndpoints = {
  HomeVideoHLSListing: post(
    '/videos/filterhls',
    params<{ page_no: number; userId: string; selfUserId?: string }>(),
  ).answers<{ videos: FeedVideo[] }>(),
  HomeVideoListing: post('/videos/filter', openParams()),
  GetSingleVideo: get('/videos/detail/{videoId}', params(), videoId).answers<{
    video: FeedVideo;
  }>(),
  GetSingleVideoById: get(
    '/videos/detail/{videoId}?userId={userId}',
    params(),
    videoId,
    value('userId'),
  ).answers<{ video: FeedVideo }>(),
  VideoTrackingApi: get('/videos/tracking/{videoId}', params(), videoId),
  LikeDislikeVideo: post(
    '/videos/like',
    params<{ videoId: string; video_id: string; isLike: boolean; userId: string }>(),
  ),
  GetVideoComments: get('/reviews/get/{video_id}/{page_no}').answers<{ reviews: VideoComment[] }>(),
  /** `productId` is the video's short id. */
  PostComment: post(
    '/reviews/create',
    params<{ userId: string; productId: string; comment: string; time: string; rating: string }>(),
  ),
  FlagApi: post('/events/flagEvent', params<FlagReport>()),

  getVideosApi: get('/video/user/{video_type}/{page}').answers<{ videos: Page<FeedVideo> }>(),
  deleteMyVideos: del('/video/{videoId}'),
  CreteVideoAPI: post('/video', params<VideoUpload>()),

  UploadHLSVideoAPI: streaming.uploadWithProgress('/upload'),
  UploadVideoAPI: uploadWithProgress('/products/upload'),
  UploadResources: upload('/products/upload'),
};

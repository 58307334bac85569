/*
 * Lets a signed-in account list its uploads by review state, add a video and delete one. Every
 * route works on the town's one `videos` array and changes it in place, so whoever else holds that
 * array sees the change. An upload goes to the front at once, and a timer judges it a minute
 * later.
 */
import { pull } from 'es-toolkit/array/pull';
import { Router } from 'express';

import type { VideoUpload } from '@/services/api/endpoints/videos';

import type { Town } from '../../town';
import { newVideo, type TownVideo } from '../../town/watching/videos';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';

const LIMIT = 50;
const REVIEW_MS = 60_000;

/** The review states as the app asks for them. */
const states: Record<string, string> = {
  published: 'Published',
  waiting: 'Waiting for review',
  blocked: 'Blocked',
};

/** Refuses a video that asks for it in its title. */
export function review(video: TownVideo) {
  // The word counts anywhere in the title and in either case: "Rejected kites" is blocked.
  video.status = /reject/i.test(video.title ?? '') ? 'Blocked' : 'Published';
}

/** What people upload, and what becomes of it. */
export function ownVideosApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { videos } = town;
  const api = Router();

  api.get(
    '/video/user/:state/:page',
    signedIn(({ _id }, { params }) => {
      const own = videos.filter(
        ({ madeBy, status }) => madeBy === _id && status === states[params.state ?? ''],
      );
      return { success: true, videos: paged(own, params.page, 12) };
    }),
  );

  api.post(
    '/video',
    signedIn<VideoUpload>((account, { body }) => {
      const own = videos.filter(({ madeBy }) => madeBy === account._id);
      // Videos in every state count. With 49 of them the 50th is still accepted, and the next is
      // refused.
      if (own.length >= LIMIT) throw new Refusal(`User can only upload ${LIMIT} videos.`);
      const video = newVideo(town.newId('own'), account, body);
      videos.unshift(video);
      // `unref` lets the process exit while a review is pending. A video deleted meanwhile is
      // merely marked, as it has left the list.
      setTimeout(() => review(video), REVIEW_MS).unref();
      return { success: true, message: 'Your video will be published after its review.' };
    }),
  );

  api.delete(
    '/video/:videoId',
    signedIn(({ _id }, { params }) => {
      const video = videos.find(
        ({ madeBy, videoId }) => madeBy === _id && videoId === params.videoId,
      );
      if (!video) throw new Refusal('Video not found.', 404);
      // Takes the video out of the shared array itself; a filtered copy would leave the town's
      // list as it was.
      pull(videos, [video]);
      return { success: true, message: 'Video is deleted.' };
    }),
  );

  return api;
}

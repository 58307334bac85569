/*
 * Serves the video feed, single videos, likes and comments from the lists of the town. Videos
 * leave through `shown`, which works out maker, comment count and the viewer's own marks for each
 * request, so that none of these is stored. The feed remembers in memory how far each viewer has
 * come. Guests can read, while liking and commenting need an account.
 */
import { union } from 'es-toolkit/array/union';
import { without } from 'es-toolkit/array/without';
import { Router } from 'express';

import type { FeedVideo, VideoComment } from '@/model/records/feed';

import type { Account, Town } from '../../town';
import type { TownComment, TownVideo } from '../../town/watching/videos';
import { isFollowing } from '../people/follows';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';

const AT_ONCE = 10;

export function videosApi(town: Town): Router {
  const { open, signedIn, accountOf } = handlersFor(town);
  const { accounts, comments, likes, videos } = town;
  const api = Router();

  /** How many videos of the feed a viewer has been given. */
  const given = new Map<string, number>();

  function find(id: string | undefined): TownVideo {
    const video = videos.find(({ videoId }) => videoId === id);
    if (!video) throw new Refusal('Video not found.', 404);
    return video;
  }

  /** A video as the viewer gets it, who is nobody for a guest. */
  function shown({ madeBy, ...video }: TownVideo, viewer?: Account): FeedVideo {
    const maker = accounts.find(({ _id }) => _id === madeBy);
    const isFollow = isFollowing(town, viewer?.userId, maker?.userId);
    // `madeBy` was taken out in the parameter list and does not go out. Of the maker's account
    // only the named fields do, and a maker who is not found leaves `user_info` undefined.
    return {
      ...video,
      user_info: maker && {
        _id: maker._id,
        userId: maker.userId,
        name: maker.name,
        photo: maker.photo,
        role: maker.role,
        isFollow,
      },
      commentsCount: comments.filter(({ productId }) => productId === video.videoId).length,
      isLiked: !!likes[viewer?.userId ?? '']?.includes(video.videoId),
      isFollow,
    };
  }

  api.post(
    '/videos/filterhls',
    open<{ selfUserId?: string }>((request) => {
      const viewer = accountOf(request);
      const hidden = town.hiddenVideos[viewer?.userId ?? ''] ?? [];
      const feed = videos.filter(
        ({ status, videoId }) => status === 'Published' && !hidden.includes(videoId),
      );
      // Guests have no id and so share one position.
      const start = given.get(viewer?._id ?? '') ?? 0;
      // The position wraps round: a feed of 20 gives the starts 0, 10 and 0 again. `Math.max`
      // matters for an empty feed, since a remainder by 0 is NaN; `??` would not replace a stored
      // NaN, and this viewer would get empty pages from then on.
      given.set(viewer?._id ?? '', (start + AT_ONCE) % Math.max(feed.length, 1));
      const page = feed.slice(start, start + AT_ONCE).map((video) => shown(video, viewer));
      return { success: true, message: 'Videos found successfully.', videos: page };
    }),
  );

  api.get(
    '/videos/detail/:videoId',
    open((request) => {
      const video = shown(find(request.params.videoId), accountOf(request));
      return { success: true, message: 'Video found successfully.', video };
    }),
  );

  api.post(
    '/videos/like',
    signedIn<{ videoId: string; isLike: boolean }>(({ userId }, { body: { videoId, isLike } }) => {
      const video = find(videoId);
      const others = without(likes[userId] ?? [], videoId);
      // `without` returns a new list, so a shorter one shows that the video was in the old.
      const wasLiked = others.length < (likes[userId] ?? []).length;
      likes[userId] = isLike ? union(others, [videoId]) : others;
      // Counts changes, not requests: a first like adds 1 - 0 = 1, a repeated one 1 - 1 = 0, and
      // taking it back 0 - 1 = -1.
      video.likeCounts += Number(isLike) - Number(wasLiked);
      return { success: true, message: 'Video updated successfully.' };
    }),
  );

  api.get(
    '/reviews/get/:videoId/:page',
    open(({ params: { videoId, page } }) => {
      const ofVideo = comments.filter(({ productId }) => productId === videoId);
      const reviews = paged(ofVideo, page, 20).docs.map(
        ({ _id, comment, time, userId }): VideoComment => {
          // A comment whose writer is not found is still listed, without name and photo.
          const { name, photo } = accounts.find((account) => account.userId === userId) ?? {};
          return { _id, comment, time, user: [{ name, photo }] };
        },
      );
      return { success: true, message: 'Reviews found successfully.', reviews };
    }),
  );

  api.post(
    '/reviews/create',
    signedIn<TownComment>(({ userId }, { body: { productId, comment, time } }) => {
      // Called for its refusal alone: an unknown video throws here, before a comment is stored.
      find(productId);
      // The writer comes from the session and not from the body. New comments go first, which is
      // the order in which they are listed.
      comments.unshift({ _id: town.newId('comment'), productId, userId, comment, time });
      return { success: true, message: 'Review created successfully.' };
    }),
  );

  return api;
}

/*
 * Runs the feed's actions against a real store while jest mocks stand in for the four server
 * calls. Each test queues the replies it wants, dispatches an action and reads the outcome back
 * from the store, so the reducers are tested along with the requests. The store is made anew
 * before every test with a signed-in account. The last test needs no store: it fixes the clock and
 * checks the text for a comment's age.
 */
import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import { ApiService } from '@/services/api';
import { homeSlice, updateHomeUIConstraints, updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { postCommentOnVideo } from './comments/CommentActions';
import { commentAge } from './comments/commentAge';
import { getHomeData, likeOf, videoLikeAndDislike } from './FeedActions';

// Jest lifts this call above the imports, so the actions imported above already get the mocked
// service.
jest.mock('@/services/api', () => ({
  ApiService: {
    GetVideoComments: jest.fn(),
    HomeVideoHLSListing: jest.fn(),
    LikeDislikeVideo: jest.fn(),
    PostComment: jest.fn(),
  },
}));
const endpoint = (name: keyof typeof ApiService) => ApiService[name] as unknown as jest.Mock;

const video = (id: string, details?: Partial<FeedVideo>): FeedVideo => ({
  _id: `video-${id}`,
  videoId: id,
  video_path: `/${id}.mp4`,
  ...details,
});

let store: ToviStore;
beforeEach(() => {
  store = createToviStore();
  const account = { token: 'T', userId: 'meera', name: 'Meera' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
});

const home = () => homeSlice.read(store.getState());
const shown = () => home()[AppConstants.HOME_DATA].map(({ videoId }) => videoId);

test('videos join the feed, and a refresh replaces them unless it fails', async () => {
  const load = (why: Parameters<typeof getHomeData>[0], ...videos: FeedVideo[]) => {
    // Calling `load` without videos stands for a refused request: the reply then has `success:
    // false` and no list.
    const reply = videos.length ? { success: true, videos } : { success: false };
    endpoint('HomeVideoHLSListing').mockResolvedValueOnce(reply);
    return store.dispatch(getHomeData(why));
  };
  await load('first', video('a'), video('b'));
  await load('more', video('c'));
  expect(shown()).toEqual(['a', 'b', 'c']);
  await load('refresh');
  expect(shown()).toEqual(['a', 'b', 'c']);
  await load('refresh', video('d'));
  expect(shown()).toEqual(['d']);
});

test('a heart shows the newest press, and once that is refused what the server has last confirmed', async () => {
  const liked = video('a', { likeCounts: 4 });
  const like = () => store.dispatch(videoLikeAndDislike(liked));
  const heart = () => likeOf(store.getState(), liked);
  const send = endpoint('LikeDislikeVideo').mockResolvedValueOnce({ success: false });
  const first = like();
  expect(heart()).toMatchObject({ like_status: true, likeCount: 5 });
  await first;
  expect(heart()).toMatchObject({ like_status: false, likeCount: 4 });

  // Three presses from an unliked heart ask for like, unlike and like. The first is refused and
  // the others succeed, so the heart ends liked with 4 + 1 = 5, and the last call carries `isLike:
  // true`.
  send.mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  await Promise.all([like(), like(), like()]);
  expect(heart()).toMatchObject({ like_status: true, likeCount: 5 });
  expect(send.mock.lastCall).toEqual([expect.objectContaining({ isLike: true, videoId: 'a' })]);

  // In the order of their answers, which may be another than that of the presses.
  const answers: ((success: boolean) => void)[] = [];
  // Each request leaves its resolver in `answers`, so the index there is the number of the press.
  // The requests must be sent while `like` runs: a resolver that came later would be passed over
  // by `?.`, and the wait for the presses would never end.
  send.mockImplementation(
    () => new Promise((resolve) => answers.push((success) => resolve({ success }))),
  );
  const after = async (...outcomes: [press: number, success: boolean][]) => {
    answers.length = 0;
    const presses = outcomes.map(like);
    outcomes.forEach(([press, success]) => answers[press]?.(success));
    await Promise.all(presses);
    return heart().like_status;
  };
  // The heart starts out liked here. Both presses are refused, so it stays liked. Next, unlike is
  // confirmed and the later like refused, which leaves it unliked. Last, like, unlike and like are
  // confirmed in reverse order, and the newest press still decides.
  expect(await after([0, false], [1, false])).toBe(true);
  expect(await after([1, false], [0, true])).toBe(false);
  expect(await after([2, true], [1, true], [0, true])).toBe(true);
});

test('a comment counts for its own video, and one whose reply is lost is not sent again', async () => {
  const videos = [video('a', { commentsCount: 7 }), video('b', { commentsCount: 1 })];
  store.dispatch(updateHomeUIConstraints({ [AppConstants.HOME_DATA]: videos }));
  // The call resolves with an Error instead of rejecting. The comment then turns up in the list of
  // comments under the account's own name, which is enough for a result of `true` after a single
  // post.
  const post = endpoint('PostComment').mockResolvedValue(new Error('Network request failed'));
  const reviews = [{ comment: 'Nice', user: [{ name: 'Meera' }] }];
  endpoint('GetVideoComments').mockResolvedValue({ success: true, reviews });
  expect(await store.dispatch(postCommentOnVideo('a', 'Nice'))).toBe(true);
  expect(post).toHaveBeenCalledTimes(1);
  const counts = home()[AppConstants.HOME_DATA].map(({ commentsCount }) => commentsCount);
  expect(counts).toEqual([8, 1]);
});

test.each([
  ['Friday, January 1, 2027 12:30 PM', '5 hours ago'],
  ['Friday, January 1, 2027 12:30 AM', '17 hours ago'],
  ['Thursday, December 31, 2026 5:29 PM', 'a day ago'],
  ['yesterday', ''],
  [undefined, ''],
])('a comment of %s was written %s', (time, age) => {
  // Months count from 0, so this is January 1, 2027, 5:30 PM local time. 12:30 PM is 5 hours
  // earlier and 12:30 AM 17 hours, which shows that AM and PM are told apart; 5:29 PM the day
  // before is 24 hours and a minute away.
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 17, 30) });
  expect(commentAge(time)).toBe(age);
  jest.useRealTimers();
});

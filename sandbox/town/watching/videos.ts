/*
 * Makes the videos of the town's feed and the comments on the first of them. videosOf deals a
 * short list of topics and the given makers out in turn until the feed is full, and hands each
 * result to newVideo, which ties it to its maker and fills in what is missing. Everything follows
 * from the index, so the same makers in the same order give the same feed. The comments refer to
 * their video by its short id, `clip1`.
 */
import type { FeedVideo } from '@/model/records/feed';

import type { Account } from '../people/accounts';
import { pageAddress } from '../pages';
import { picture } from '../pictures';

/**
 * A feed video with what the servers keep about it. It has two ids: for `clip1` as videoId, the
 * `_id` is `video-clip1`.
 */
export interface TownVideo extends FeedVideo {
  /** The `_id` of its maker. */
  madeBy: string;
  /**
   * newVideo has no default for this, so its callers must name one; the feed's videos are all
   * `Published`.
   */
  status: string;
  likeCounts: number;
}

/**
 * A comment on a video. It names the writer by the bare id, such as `dev`, where an event's
 * comment has `account-dev`.
 */
export interface TownComment {
  /**
   * Counted from the newest, which is `comment-0`.
   */
  _id: string;
  /** The short id of the video. */
  productId: string;
  /** The public id of the writer. */
  userId: string;
  comment: string;
  /** As the writer's phone has put it. */
  time: string;
}

/**
 * The thing names both the film and the picture, so a new topic needs a file for each. Tags are
 * one text, parted by commas. The details hold what only some videos have, such as a button with
 * its link.
 */
type Topic = [thing: string, title: string, tags: string, details?: Partial<FeedVideo>];

/**
 * The order matters: topic 0 becomes `clip1`, the video that the comments below belong to.
 */
const topics: Topic[] = [
  ['diya-lamp', 'Two hundred lamps on the ghats, lit in one go', 'festival,lamps'],
  [
    'candy',
    'How a gift box is packed: milk sweets below, savouries above, a ribbon around it all. Call us while we pack yours and choose piece by piece. We close at nine, on Sundays at two, and deliver in the whole town.',
    'sweets,giftbox,oldbazaar',
    {
      buttonTitle: 'Gift box, 1 kg',
      buttonDescription: 'Twelve kinds of sweets, made this morning',
      buttonImage: picture('wrapped-gift'),
      buttonName: 'SEE IT',
      buttonLink: pageAddress('giftBox'),
    },
  ],
  ['kite', 'Kites above Lake Colony this morning', 'kites,sky'],
  ['teapot', 'Strong tea needs a second boil', 'tea'],
  ['sari', 'One silk, five ways to drape it', 'fashion,silk,saree'],
  ['books', 'Covers that last a school year', ''],
  ['bouquet', 'A garland in under a minute', 'flowers'],
  [
    'teddy-bear',
    'Stitched by hand, stuffed with cotton',
    'toys,handmade',
    {
      buttonTitle: 'Cotton bear',
      buttonDescription: 'Washable, for the smallest ones',
      buttonName: 'BUY',
      buttonLink: pageAddress('bear'),
    },
  ],
  ['auto-rickshaw', 'The longest short cut to the station', 'town'],
  ['mango', 'Which mango is ripe? Smell the stalk.', 'fruit,mango'],
  ['drum', 'Practice for the wedding season', 'music,wedding'],
  ['cricket-game', 'Oil a new bat before its first match', 'cricket,sports'],
  ['long-drum', 'Rain on the roof, rhythm below', 'music'],
  ['pot-of-food', 'Lentils as my grandmother made them', 'cooking,home'],
  ['peacock', 'A visitor at the flower shop', ''],
  ['toolbox', 'Mend a dripping tap without a plumber', 'home,repair'],
  ['elephant', 'The procession turns into Mint Lane', 'festival'],
  ['lotus', 'Lotus season has begun', 'flowers,lake'],
  ['mobile-phone', 'Three settings that spare your battery', 'phones,tips'],
  ['leafy-green', 'Keep coriander fresh for a week', 'kitchen,tips'],
  ['bicycle', 'From the lake to the bazaar in ten minutes', 'town,cycling'],
];

/**
 * Ten rounds of the 21 topics.
 */
const COUNT = 210;

/** A video before anybody has seen it. */
export const newVideo = (
  id: string,
  { _id }: Account,
  details: Partial<FeedVideo> & { status: string },
): TownVideo => ({
  _id: `video-${id}`,
  videoId: id,
  madeBy: _id,
  viewsCounts: 0,
  likeCounts: 0,
  ...details,
});

/** The feed's videos: those of one topic share a film, and each has its own maker. */
export const videosOf = (makers: Account[]): TownVideo[] =>
  Array.from({ length: COUNT }, (_, index) => {
    // Index 22 is `clip23`: 22 % 21 gives topic 1, the candy.
    const [thing, title, productsTaggedUrl, details] = topics[index % topics.length]!;
    const id = `clip${index + 1}`;
    const film = `/files/videos/${thing}`;
    // The list of makers must not be empty, as newVideo would then read the `_id` of undefined and
    // throw. The id behind the question mark gives videos that share a film different addresses.
    // Odd indexes get a playlist for videoPathHls, even ones the plain film; with an odd number of
    // topics, each topic meets both kinds from round to round. The counts only look random: index
    // 22 has 8338 % 4000 = 338 views and 2134 % 1500 = 634 likes.
    return newVideo(id, makers[index % makers.length]!, {
      status: 'Published',
      video_path: `${film}.mp4?${id}`,
      videoPathHls: index % 2 ? `${film}.m3u8` : `${film}.mp4?${id}`,
      thumb_url: picture(thing),
      title,
      productsTaggedUrl,
      viewsCounts: (index * 379) % 4000,
      likeCounts: (index * 97) % 1500,
      ...details,
    });
  });

/** Newest first. */
export const comments: TownComment[] = (
  [
    ['dev', 'Where is this?', 'Thursday, December 31, 2026 8:12 PM'],
    ['tara', 'So many! Who lights them all?', 'Thursday, December 31, 2026 5:40 PM'],
    ['farida', 'We were there, on the left.', 'Wednesday, December 30, 2026 9:05 PM'],
    ['gopal', 'Beautiful.', 'Wednesday, December 30, 2026 12:30 PM'],
    ['meera', 'My favourite evening of the year', 'Tuesday, December 29, 2026 7:58 AM'],
    ['leela', 'The marigolds are from our shop!', 'Monday, December 28, 2026 12:30 AM'],
    ['nazneen', 'Next year I will come too.', 'Sunday, December 20, 2026 4:47 AM'],
  ] as const
).map(([userId, comment, time], index) => ({
  _id: `comment-${index}`,
  productId: 'clip1',
  userId,
  comment,
  time,
}));

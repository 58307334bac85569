/*
 * Turns a kind and an id into the arguments of a navigation call. The notice handler first checks
 * that the kind is a key here, then spreads the returned tuple into `onNavigate`.
 */
import type { LoginRecord } from '@/model/records/accounts';
import type { Destination } from '@/services/navigation';

type Target = 'levent' | 'order' | 'reward' | 'rproduct' | 'store' | 'uevent' | 'user' | 'video';

export type PageOf = (id: string, account: LoginRecord) => Destination;

const eventPage: PageOf = (id) => ['EventSinglePage', { id }];

/** The pages that notices and links open, by the kind of what they are about. */
export const targets: Record<Target, PageOf> = {
  levent: eventPage,
  order: (id) => ['OrderPayment', { id }],
  reward: () => ['RewardsTab'],
  rproduct: (id) => ['CouponOrder', { product_id: id }],
  store: (id) => ['SellerDetails', { vendorId: id }],
  uevent: eventPage,
  // With `userId` "a", the id "a" opens `Profile` without params, while "b" opens
  // `OtherUserProfile` with `user_id` "b".
  user: (id, { userId }) => (id === userId ? ['Profile'] : ['OtherUserProfile', { user_id: id }]),
  video: (id) => ['SingleVideoScreen', { video_id: id }],
};

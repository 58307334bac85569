/*
 * Lets buyers read the reviews of a shop, and lets signed-in users write, change and delete their
 * own. The routes share the town's list of reviews, which is changed in place and holds the newest
 * first. Changing and deleting both go through findOwn, which settles whose review it is.
 */
import { Router } from 'express';

import type { Account, Town } from '../../town';
import type { ShopReview } from '../../town/shops/reviews';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';

type Opinion = Pick<ShopReview, 'review' | 'rating'>;

export function reviewsApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const { reviews } = town;
  const api = Router();

  // Somebody else's review gets the same 404 as a missing one. The result is the stored object, so
  // what the PUT route assigns to it changes the list itself.
  function findOwn(account: Account, id: string | undefined): ShopReview {
    const review = reviews.find(({ _id, reviewBy }) => _id === id && reviewBy === account._id);
    if (!review) throw new Refusal('Review not found.', 404);
    return review;
  }

  api.get(
    '/review/reviewlistNew/:vendorId',
    open(({ params, query }) => {
      const ofShop = reviews.filter(({ reviewOn }) => reviewOn === params.vendorId);
      const isOwn = ({ reviewBy }: ShopReview) => reviewBy === query.userId;
      // The app looks for the reader's own review in the first place only.
      const ordered = [...ofShop.filter(isOwn), ...ofShop.filter((review) => !isOwn(review))];
      // Paging comes after the reordering, so the reader's own review is on the first page however
      // old it is.
      const data = paged(ordered, query.page_no).docs;
      return { success: true, message: 'Reviews find successfully!', data };
    }),
  );

  api.post(
    '/review',
    signedIn<Opinion & { reviewOn: string }>((account, { body }) => {
      const { _id, name, photo } = account;
      // The body is spread first, so that the id, the writer and the time set below win over
      // fields of the same name in the request.
      const review: ShopReview = {
        ...body,
        _id: town.newId('review'),
        reviewBy: _id,
        reviewByUserData: { name, photo },
        createdAt: new Date().toISOString(),
      };
      reviews.unshift(review);
      return { success: true, message: 'review created successfully.', data: review };
    }),
  );

  api.put(
    '/review',
    signedIn<Opinion & { reviewId: string }>((account, { body: { reviewId, ...opinion } }) => {
      const data = Object.assign(findOwn(account, reviewId), opinion);
      return { success: true, message: 'review updated successfully!', data };
    }),
  );

  api.delete(
    '/review/:reviewId',
    signedIn((account, { params }) => {
      // findOwn throws before splice runs, so indexOf finds the review. A -1 here would delete the
      // last review of the list.
      reviews.splice(reviews.indexOf(findOwn(account, params.reviewId)), 1);
      return { success: true, message: 'review has been deleted successfully!' };
    }),
  );

  return api;
}

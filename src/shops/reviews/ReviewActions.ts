import { AppConstants } from '@/model/constants';
import { ApiService, type ServerReply } from '@/services/api';
import { pagedList, request } from '@/state/requests';
import { agentSlice, shoppingSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { Successes } from '../successes';

/** What was bought where the review is written: a shop's page or an order. */
export type ReviewType = 'vendor' | 'product';

/** The reviews of the shop on show, the reader's own one first. */
export const shopReviews = pagedList(shoppingSlice, {
  rows: AppConstants.SHOPPING_VENDOR_REVIEWS,
  page: AppConstants.SHOPPING_VENDOR_REVIEWS_PAGE,
  loading: AppConstants.SHOPPING_VENDOR_REVIEWS_REQUEST_LOADING,
  loadingMore: AppConstants.SHOPPING_VENDOR_REVIEWS_FOOTER_LOADING,
  refreshing: AppConstants.SHOPPING_VENDOR_REVIEWS_PULL_TO_REFRESH,
  status: AppConstants.SHOPPING_VENDOR_REVIEWS_REQUEST_STATUS,
  query: ({ token, _id: userId = '' }, _state, vendorId: string) => ({ token, userId, vendorId }),
  isOfRecord: true,
  // The server knows the first page as 0 and the second as 2.
  send: ({ page, ...query }) => ApiService.GetReviewApi({ ...query, page: page > 1 ? page : 0 }),
  success: { message: Successes.reviews },
  announce: AppConstants.SUCCESS,
  read: ({ data }) => ({ rows: Array.isArray(data) ? data : [] }),
  write: ({ data }) => ({ [AppConstants.SHOPPING_VENDOR_HAS_MORE_REVIEW]: Boolean(data?.length) }),
});
export const { load: GetVendorReviews } = shopReviews;

/** Adding and changing a review share their flag and their status. */
const saving = {
  loading: AppConstants.SHOPPING_VENDOR_ADD_REVIEW_LOADING,
  status: AppConstants.SHOPPING_VENDOR_ADD_REVIEW_STATUS,
  announce: AppConstants.SUCCESS,
} as const;

export const AddReview = (review: string, rating: number, reviewOn: string, type: ReviewType) =>
  request(agentSlice, {
    ...saving,
    once: `review ${reviewOn}`,
    send: ({ token }): Promise<ServerReply> =>
      ApiService.AddReviewApi({ token, review, rating, reviewOn, type }),
    async find({ token, _id: userId = '' }) {
      const reply = await ApiService.GetReviewApi({ token, userId, vendorId: reviewOn, page: 0 });
      const isThere = reply.data?.some(
        (other) =>
          other.reviewBy === userId && other.review === review && Number(other.rating) === rating,
      );
      return isThere ? { message: Successes.reviewAdded } : reply;
    },
    success: { message: Successes.reviewAdded },
  });

export const EditReview = (reviewId: string, review: string, rating: number) =>
  request(agentSlice, {
    ...saving,
    once: `change ${reviewId}`,
    send: ({ token }) => ApiService.UpdateReviewApi({ token, review, rating, reviewId }),
    success: { message: Successes.reviewChanged },
  });

/** Deletes a review of the shop on show. */
export const delete_review =
  (review_id: string): AppThunk<Promise<ServerReply | undefined>> =>
  (dispatch, getState) => {
    // By the time that the review is looked for, another shop can be on show.
    const { shopDetails } = shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_DETAILS];
    const vendorId = shopDetails?._id ?? '';
    return dispatch(
      request(agentSlice, {
        loading: AppConstants.SHOPPING_VENDOR_DELETE_REVIEW_LOADING,
        status: AppConstants.SHOPPING_VENDOR_DELETE_REVIEW_STATUS,
        once: `delete ${review_id}`,
        send: ({ token }): Promise<ServerReply> => ApiService.RemoveReviewApi({ token, review_id }),
        async find({ token, _id: userId = '' }) {
          // The reader's own review is on the first page.
          const { data } = await ApiService.GetReviewApi({ token, userId, vendorId, page: 0 });
          const isGone = data && !data.some(({ _id }) => _id === review_id);
          return isGone ? { message: Successes.reviewDeleted } : {};
        },
        success: { message: Successes.reviewDeleted },
        announce: AppConstants.SUCCESS,
      }),
    );
  };

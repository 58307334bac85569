/*
 * Keeps in the shopping slice whether a courier can deliver the order of a call. A request first
 * empties the last result, then stores either the estimate with a message drawn from it or a
 * message about the failure. forgetDeliveryAvailability empties the same fields for a new call,
 * unless the stored address already belongs to that call.
 */
import { AppConstants } from '@/model/constants';
import type { Coordinate } from '@/model/records/locations';
import type { DeliveryEstimate } from '@/model/records/orders';
import { ApiService } from '@/services/api';
import { answer, dropReplies, isAnswer, request } from '@/state/requests';
import { shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { untilHeard } from './callService';
import { currentCall } from './currentCall';

/**
 * The state before anything is known. Both the forgetting and each new request write it, so a
 * field added to the result belongs here too.
 */
const noAnswer = {
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]: undefined,
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_IS_BALANCE_INSUFFICIENT]: false,
  [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]: '',
};

/** For a call, which begins without what was said before it. Its own address can come ahead of its page. */
export const forgetDeliveryAvailability = (): AppThunk => (dispatch, getState) => {
  const { room } =
    shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA] ?? {};
  // The room must be set as well as equal: with neither an address nor a call both are undefined,
  // and the old result would be kept.
  if (room && room === currentCall(getState())?.room) return;
  dispatch(dropReplies(shoppingSlice, AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA));
  dispatch(updateShoppingUIConstraints(noAnswer));
};

/**
 * A short balance goes before any other reason, so a minimum of 200 gives "a minimum balance of
 * ₹200". Otherwise an empty reason gives way to the message, and without either the text is empty.
 */
const messageOf = (estimate: DeliveryEstimate) =>
  estimate.insufficientBalance
    ? `You require a minimum balance of ₹${estimate.minBalanceForDelivery ?? ''} to place an order with tovi delivery`
    : estimate.reason || estimate.message || '';

/**
 * Asks whether a courier can bring an order from the shop to the buyer. "Offline" asks for a shop
 * alone, before its customer's address is known.
 */
export const getToviDeliveryAvailability =
  (
    userId: string | undefined,
    vendorId = '',
    agentId = '',
    userLatitude?: Coordinate,
    userLongitude?: Coordinate,
    orderType?: 'Offline',
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Emptied before asking, so that the result for another shop or address doesn't stand while
    // this one loads.
    dispatch(updateShoppingUIConstraints(noAnswer));
    await dispatch(
      request(shoppingSlice, {
        loading: AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA_LOADING,
        fills: AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA,
        // Without an answer the shop could take no order in the call.
        send: ({ token }) =>
          untilHeard(() =>
            answer(() =>
              ApiService.dunzoToviDeliveryStatus({
                token,
                vendorId,
                agentId,
                ...(orderType ? { orderType } : { userId, userLatitude, userLongitude }),
              }),
            ),
          ),
        // Any data counts as success, even if it tells of a short balance; that is then read from
        // the estimate itself.
        success: ({ data }) => Boolean(data),
        write: ({ data = {} }) => ({
          [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]: data,
          [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_IS_BALANCE_INSUFFICIENT]:
            data.insufficientBalance,
          [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]: messageOf(data),
        }),
        // A reply without data is taken as a no for the area, while no answer at all says nothing
        // about it and asks for another try.
        writeFailure: (reply) => ({
          [AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]: isAnswer(reply)
            ? 'Currently, we are not serving in this area.'
            : 'Tovi delivery could not be checked. Please try again later.',
        }),
      }),
    );
  };

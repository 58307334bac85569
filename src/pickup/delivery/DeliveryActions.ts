/*
 * Sends a seller's delivery news for the shown order to the server, and asks the courier for an
 * estimate. The update reads the picked step or the uploaded photo from the store, so callers must
 * write those there before dispatching. Its reply then replaces the held order. The estimate
 * leaves the order alone and hands the reply to its caller.
 */
import isMatch from 'es-toolkit/compat/isMatch';

import { AppConstants } from '@/model/constants';
import type { CourierStatus, OrderRecord } from '@/model/records/orders';
import { findChanged } from '@/orders/OrderChangeActions';
import { ApiService, type ReplyOf } from '@/services/api';
import { dropReplies, request } from '@/state/requests';
import { userPickUpOrderSlice, type UserPickUpOrderState } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { addressOf } from '@/state/uploads';

import { courierQuestion } from '../courierQuestion';

const {
  USER_PICK_UP_GET_ORDER_DETAIL_DATA: ORDER,
  USER_PICK_UP_GET_ORDER_DETAIL_DELIVERY_IMAGE_PROOF: PROOF,
  USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS: STEP,
} = AppConstants;

/**
 * The keys must equal the values that the seller's dropdown writes into the store as a step.
 */
const courierStatuses = {
  'Out For Delivery': 'parcel_picked_up',
  'Order Delivered': 'parcel_delivered',
} as const satisfies Record<string, CourierStatus>;

/** The step that the seller has picked, in the words that couriers use. */
function stepTaken({ [ORDER]: order, [STEP]: step }: Readonly<UserPickUpOrderState>) {
  // With no step picked there is nothing to change, and no status is looked up.
  if (!step) return {};
  const status = courierStatuses[step];
  // The entry goes to the end of a copy of the tracker, so the held order isn't mutated: a tracker
  // of one entry is sent as two, and a missing one as a list of one.
  const entry = { status, createdAt: new Date().toISOString() };
  return {
    deliveryVendorStatus: status,
    toviDeliveryStatusTracker: [...(order.toviDeliveryStatusTracker ?? []), entry],
  };
}

/** Notes on the shown order the photo that proves its delivery, or how far the seller has brought it. */
export const updateSelfDelieryOrderStatus =
  (isProof: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Read once, before sending: the id and the changes stay those of this moment, even if another
    // order is shown before the reply comes.
    const fields = userPickUpOrderSlice.read(getState());
    const { _id: id = '' } = fields[ORDER];
    const changes = isProof
      ? { productDeliveryImage: addressOf(fields[PROOF]) }
      : stepTaken(fields);
    const reply = await dispatch(
      request(userPickUpOrderSlice, {
        loading: AppConstants.USER_PICK_UP_GET_ORDER_DETAIL_ORDER_STATUS_LOADING,
        status: AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS,
        fills: AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS,
        once: `deliver ${id}`,
        // The same changes object is sent here and compared in find, where isMatch ignores fields
        // of the order that are not among the changes.
        send: ({ token }) => ApiService.EditOrder(id, { token, ...changes }),
        find: findChanged(id, (order) => isMatch(order, changes)),
        success: ({ data }) => Boolean(data),
        // By the time of the reply another order may be shown, and it must not be overwritten;
        // hence the check of the id. A false condition spreads to nothing. After a proof the held
        // photo is emptied, since the order now carries it.
        write: ({ data = {} }, held) => ({
          ...(held[ORDER]._id === id && { [ORDER]: data }),
          ...(isProof && { [PROOF]: '' }),
        }),
        // The same step can be picked again.
        writeFailure: (): Partial<UserPickUpOrderState> => ({ [STEP]: '' }),
      }),
    );
    // What was asked for meanwhile is older.
    if (reply) dispatch(dropReplies(userPickUpOrderSlice, ORDER));
  };

/** Asks what the courier takes for an order from the seller's catalogue. A refusal is an answer, too. */
export const websiteOrdersDeliveryEstimate =
  ({
    userAddress = {},
    userId,
    totalWeight = 0,
  }: Partial<OrderRecord>): AppThunk<
    Promise<Partial<ReplyOf<'offlineOrderToviDeliveryStatus'>> | undefined>
  > =>
  async (dispatch) => {
    // Returns before any request, in the shape of a reply with just a message, so a caller can
    // treat it like the courier's own refusal.
    if (!userAddress.latitude || !userAddress.longitude)
      return { message: 'The address of this order is not on the map.' };
    return dispatch(
      request(userPickUpOrderSlice, {
        loading: AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING,
        // The buyer's id comes from the order, the vendor's from what request passes in.
        // courierQuestion caps the weight: 8 is asked as 6, 4 stays 4.
        send: ({ token, _id: vendorId = '' }) =>
          ApiService.offlineOrderToviDeliveryStatus({
            token,
            userId: userId?._id ?? '',
            vendorId,
            ...courierQuestion(userAddress, totalWeight),
          }),
        // Accepts whatever reply arrives, which lets a refusal reach the caller with its message.
        success: () => true,
      }),
    );
  };

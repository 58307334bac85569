import { AppConstants } from '@/model/constants';
import type { RequestStatus } from '@/state/requestStatus';
import { isAnswer } from '@/state/requests';
import { addOrderSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { addOrderDeliveryEstimate } from '../link/EstimateActions';
import { createOrder } from '../link/LinkOrderActions';
import type { OwnPlace } from '../OwnPlace';

/** What the servers made of a step towards an order. */
export interface Attempt extends RequestStatus {
  /** Otherwise it didn't get that far, or nobody knows: the step can be repeated. */
  isAnswered: boolean;
}

type Step = (callback: (outcome: string, reply?: object | string) => void) => AppThunk<unknown>;

/** Orders of a call share the form's status. The outcome is that of this step alone. */
const attempt =
  (step: Step): AppThunk<Promise<Attempt>> =>
  async (dispatch, getState) => {
    let isAnswered = false;
    await dispatch(
      step((outcome, reply) => {
        const isFailure = outcome === AppConstants.ERROR && typeof reply === 'object';
        isAnswered = !isFailure || isAnswer(reply);
      }),
    );
    const outcome = addOrderSlice.read(getState())[AppConstants.ADD_ORDER_REQUEST_STATUS];
    // Left and begun anew, the same step is still under way.
    if (!isAnswered && !outcome.message) {
      return { status: AppConstants.ERROR, message: '', isAnswered };
    }
    return { ...outcome, isAnswered };
  };

/** Creates the order of the form. */
export const placeOrder = (place: OwnPlace) =>
  attempt((callback) => createOrder(place.current, callback));

/** Asks what the courier takes from the seller's shop to the address of the form. */
export const priceDelivery = () =>
  attempt((callback) => addOrderDeliveryEstimate(undefined, true, callback));

import { getPosition } from '@/platform/device/position';
import { log } from '@/services/utils/log';
import { AppConstants } from '@/state/constants';
import type { DeliveryAddress } from '@/state/records/locations';
import type { RequestStatus } from '@/state/requestStatus';
import { isOffline, isUnanswered } from '@/state/requests';
import { addOrderSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { addOrderDeliveryEstimate } from '../link/EstimateActions';
import { createOrder } from '../link/LinkOrderActions';

const POSITION_TIMEOUT = 30_000;

const NOWHERE: DeliveryAddress = {
  city: '',
  state: '',
  zipcode: '',
  contactName: '',
  contactPhone: '',
  addressType: '',
  address_line1: '',
  landmark: '',
  address_line2: '',
  latitude: 0,
  longitude: 0,
};

/** Where the seller is, as orders take it: without an address, and 0, 0 until that is known. */
export class SellersPlace {
  current = NOWHERE;

  async find() {
    try {
      const { latitude, longitude } = await getPosition(POSITION_TIMEOUT);
      this.current = { ...NOWHERE, latitude: String(latitude), longitude: String(longitude) };
    } catch (error) {
      log('No position of the seller ===> ', error);
    }
  }
}

/** What the servers made of a step towards an order. */
export interface Attempt extends RequestStatus {
  /** Otherwise nobody knows, and the step can be repeated. */
  isAnswered: boolean;
}

type Step = (callback: (outcome: string, reply?: object | string) => void) => AppThunk<unknown>;

/** Orders of a call share the form's status. The outcome is that of this step alone. */
const attempt =
  (step: Step): AppThunk<Promise<Attempt>> =>
  async (dispatch, getState) => {
    let isAnswered = true;
    await dispatch(
      step((outcome, reply) => {
        if (outcome !== AppConstants.ERROR || typeof reply !== 'object') return;
        isAnswered = !isOffline(reply) && !isUnanswered(reply);
      }),
    );
    const { status, message } =
      addOrderSlice.read(getState())[AppConstants.ADD_ORDER_REQUEST_STATUS];
    return { status, message, isAnswered };
  };

/** Creates the order of the form. */
export const placeOrder = (place: SellersPlace) =>
  attempt((callback) => createOrder(place.current, callback));

/** Asks what the courier takes from the seller's shop to the address of the form. */
export const priceDelivery = () =>
  attempt((callback) => addOrderDeliveryEstimate(undefined, true, callback));

/*
 * Makes the requests of the pick-up form: the buyer's addresses, the coin balance, the courier's
 * estimate and the order itself. They share `userPickUpOrderSlice`, which supplies the form's
 * values and receives the results. The order of calls matters: an estimate needs a drop address
 * with a place on the map, and the order takes its price fields from the state as it is then.
 * Outcomes that a page must tell apart are published as the exported status words.
 */
import { NOT_FOUND } from '@/location/AddressActions';
import { asSaved, currentAddresses, orderAddress } from '@/location/book/savedAddress';
import { isKnown } from '@/location/regions';
import { AppConstants } from '@/model/constants';
import type { DeliveryAddress } from '@/model/records/locations';
import type { OrderItem } from '@/model/records/orders';
import { orderCreation } from '@/orders/orderCreation';
import { sendOrder } from '@/payments/notes/earlierPayments';
import { deviceId } from '@/platform/device/deviceId';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { emptyStatus } from '@/state/requestStatus';
import {
  settingsSlice,
  updateUserPickUpOrderUIConstraints,
  userPickUpOrderSlice,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { pricedFields } from './request/pickUpPrice';

const {
  USER_PICK_UP_ORDER_DATA,
  USER_PICK_UP_ORDER_DROP_ADDRESS,
  USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST,
  USER_PICK_UP_ORDER_REQUEST_LOADING,
  USER_PICK_UP_ORDER_REQUEST_STATUS,
} = AppConstants;

/** What `createOrder` publishes besides a success. */
export const ORDER_EXISTS = 'OrderAlreadyExists';
/**
 * Becomes the status of a failed order instead of the usual error word. Estimates write to the
 * same status key, so the word tells the two failures apart.
 */
export const SERVER_ERROR = 'SERVERERROR';

/** The estimate's word for an address that is too far away for the shop's free delivery. */
export const OUTSIDE_RADIUS = 'FreeDeliveryUnavailable';

/** Loads the buyer's addresses. The first one is the drop address, if he chose none. */
export const getUserSavedAddress = () =>
  request(userPickUpOrderSlice, {
    loading: USER_PICK_UP_ORDER_REQUEST_LOADING,
    fills: AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS,
    send: ({ token }) => ApiService.GetAddressApi({ token }),
    // A buyer without addresses can be answered with a message and no data. That is a success as
    // well, and the form then gets an empty list.
    success: ({ data, message }) => Boolean(data) || message === NOT_FOUND,
    // `fields` has the form as it is when the reply arrives, so a choice made in the meantime
    // counts. A zipcode marks an address as chosen, and it is then looked up in the fresh list;
    // without one the first current address is taken, or an empty record if there is none.
    write({ data = [] }, fields) {
      const addresses = currentAddresses(data);
      const chosen = fields[USER_PICK_UP_ORDER_DROP_ADDRESS];
      return {
        [AppConstants.USER_PICK_UP_ORDER_USER_ADDRESS]: addresses,
        [USER_PICK_UP_ORDER_DROP_ADDRESS]: chosen.zipcode
          ? asSaved(addresses, chosen)
          : (addresses[0] ?? {}),
      };
    },
  });

export const getUsersCoinsBalance = () =>
  request(userPickUpOrderSlice, {
    loading: USER_PICK_UP_ORDER_REQUEST_LOADING,
    fills: AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE,
    send: ({ token }) => ApiService.GetUsersCoinsBalance({ token }),
    // A balance of 0 is a valid answer, so the test is for `undefined` and not for truthiness.
    success: ({ data }) => data !== undefined,
    write: ({ data }) => ({ [AppConstants.USER_PICK_UP_ORDER_COIN_BALANCE]: data }),
  });

/**
 * Shared by the estimate and the order, so that both name the shop in the same way. A form without
 * a shop gives an empty `vendorId` instead of throwing.
 */
const pickedShop = (state: RootState) => {
  const { shop, isDeliveryFree = false } = userPickUpOrderSlice.read(state);
  return { vendorId: shop?._id ?? '', freeDelivery: isDeliveryFree };
};

/**
 * Does not check the address itself. `userPickUpDeliveryEstimate` does so first and is the one for
 * pages to dispatch.
 */
const estimateRequest = () =>
  request(userPickUpOrderSlice, {
    loading: AppConstants.USER_PICK_UP_ORDER_DELIVERY_ESTIMATE_LOADING,
    status: USER_PICK_UP_ORDER_REQUEST_STATUS,
    fills: USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST,
    // Address, weight and shop are all read from the one `state` passed in, so they belong
    // together even though the device id is awaited on the way.
    async send({ token, _id: userId }, state) {
      const form = userPickUpOrderSlice.read(state);
      const { region, address_line2, zipcode } = form[USER_PICK_UP_ORDER_DROP_ADDRESS];
      return ApiService.offlineOrderToviDeliveryStatus({
        ...pickedShop(state),
        token,
        userId,
        userLatitude: region?.latitude,
        userLongitude: region?.longitude,
        usersAddress: address_line2,
        requestByVendor: false,
        totalWeight: form[AppConstants.USER_PICK_UP_ORDER_WEIGHT],
        userPincode: zipcode,
        orderCreatedBy: 'buyer',
        deviceId: await deviceId(),
      });
    },
    // A reply can succeed and still offer no courier. It counts as a failure here, so that it is
    // not held as a price and its reason can be shown.
    success: ({ success, data }) => success === true && data?.toviDelivery === true,
    // The estimate is held with or without free delivery. The status is added only if free
    // delivery is unavailable; otherwise the spread of a falsy value adds no key.
    write: ({ data }) => ({
      [USER_PICK_UP_ORDER_ESTIMATE_DELIVERY_COST]: data,
      ...(data?.freeDeliveryUnavailable && {
        [USER_PICK_UP_ORDER_REQUEST_STATUS]: {
          status: OUTSIDE_RADIUS,
          message:
            'The distance limit for free delivery is 3kms. Kindly place the delivery order within the given range.',
        },
      }),
    }),
    // Shows the service's own reason if it gave one; without a reason nothing is added to the
    // failure.
    writeFailure: ({ data }) =>
      data?.reason
        ? {
            [USER_PICK_UP_ORDER_REQUEST_STATUS]: {
              status: AppConstants.ERROR,
              message: data.reason,
            },
          }
        : {},
  });

/** Asks what the courier takes from the shop to the drop address, if that has a place on the map. */
export const userPickUpDeliveryEstimate =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const { region } = userPickUpOrderSlice.read(getState())[USER_PICK_UP_ORDER_DROP_ADDRESS];
    // Without a place the status is emptied, so that an error or a distance notice about an
    // earlier address does not stay on the page.
    if (isKnown(region)) await dispatch(estimateRequest());
    else
      dispatch(
        updateUserPickUpOrderUIConstraints({ [USER_PICK_UP_ORDER_REQUEST_STATUS]: emptyStatus() }),
      );
  };

/** The order that the request page describes. */
function pickUpOrder(state: RootState) {
  // Missing details of the buyer become empty texts, so the order's fields are not undefined.
  const { _id: createdBy = '', name = '', mobile = '' } = signedIn(state);
  const form = userPickUpOrderSlice.read(state);
  const address = form[USER_PICK_UP_ORDER_DROP_ADDRESS];
  const { vendorId } = pickedShop(state);
  const { buyerOrderExpiresTime = 0 } = settingsSlice.read(state)[AppConstants.SETTINGS_DATA];
  // There are no items and the quantity is 0: weight, amount and description stand for the goods.
  // The shop is both agent and vendor. `pricedFields` comes after the plain fields and would win
  // over one of the same name. In the address, `addressType` follows the spread for the same
  // reason: the address's own type, then its tag, then "HOME".
  return {
    agentId: vendorId,
    buyerName: name,
    buyerPhoneNumber: mobile,
    orderAmount: form[AppConstants.USER_PICK_UP_ORDER_AMOUNT] || 0,
    orderDeliveryMode: 'ToviDelivery',
    orderExpiresTime: buyerOrderExpiresTime,
    orderMode: 'Offline',
    orderPaymentMode: 'SelfPayment',
    orderQuantity: 0,
    productItemList: [] as OrderItem[],
    totalWeight: form[AppConstants.USER_PICK_UP_ORDER_WEIGHT],
    vendorId,
    addressAddedBy: 'buyer',
    createdBy,
    orderDescription: form[AppConstants.USER_PICK_UP_ORDER_DESCRIPTION],
    coinAmount: String(form[AppConstants.USER_PICK_UP_ORDER_COIN_PAYMENT_AMOUNT] || 0),
    ...pricedFields(state),
    userAddress: {
      ...orderAddress(address),
      addressType: address.addressType || address.tag || 'HOME',
    },
  } as const;
}

/** Makes the order of the request page. The buyer orders from `orderLocation`. */
export const createOrder =
  (orderLocation: DeliveryAddress): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // Built once, before the request, and then used for the `once` name, for sending and for
    // `orderCreation`. Were it built again in `send`, a change of the form in between could make
    // the sent order differ from the one that is looked for when a reply is lost.
    const order = pickUpOrder(getState());
    return dispatch(
      request(userPickUpOrderSlice, {
        loading: USER_PICK_UP_ORDER_REQUEST_LOADING,
        status: USER_PICK_UP_ORDER_REQUEST_STATUS,
        fills: USER_PICK_UP_ORDER_DATA,
        once: `create pick-up order at ${order.vendorId}`,
        keepsPage: true,
        // `sendOrder` is dispatched as an action of its own. The buyer's location is added only
        // here, so `orderCreation` gets the order without it.
        send: async ({ token }) =>
          dispatch(
            sendOrder('User', { deviceId: await deviceId(), token, ...order, orderLocation }),
          ),
        creates: orderCreation(order),
        // Data is needed in both cases: a success without an order record fails, and so does an
        // order in process that comes without one.
        success: ({ success, data, orderAlreadyInProcess }) =>
          Boolean(data && (success || orderAlreadyInProcess)),
        // The order that exists already is held as if it were new, and the service's message goes
        // with it so that the page can explain the difference.
        write: ({ data, message, orderAlreadyInProcess }) => ({
          [USER_PICK_UP_ORDER_DATA]: data,
          [USER_PICK_UP_ORDER_REQUEST_STATUS]: orderAlreadyInProcess
            ? { status: ORDER_EXISTS, message }
            : { status: AppConstants.SUCCESS, message: '' },
        }),
        announceFailure: SERVER_ERROR,
        fallback: 'Server Error',
        // Clears the order of an earlier attempt, so that it cannot be taken for the one that has
        // just failed.
        writeFailure: () => ({ [USER_PICK_UP_ORDER_DATA]: null }),
      }),
    );
  };

/*
 * Builds the requests that change or read a seller's shop status, all kept in the seller zone
 * slice. `changeStoreStatus` chains the two status requests and copies the result into the
 * dashboard slice, which is where the dashboard's switch gets its position. The other requests
 * each stand alone and write only to their own slice.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { takesCalls } from '@/shops/shopFacts';
import { Successes } from '@/shops/successes';
import { request, type RequestOptions } from '@/state/requests';
import {
  sellerZoneSlice,
  updateSellerDashboardUIConstraints,
  type SellerZoneState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';

export type StoreStatus = 'online' | 'offline';

/**
 * Holds what the two status requests share. `once` differs by kind and direction, such as `store
 * online` and `calling offline`. The options are spread last, but their type admits only four
 * keys, so a caller can't replace the shared ones.
 */
const changeStatus = <Reply extends object>(
  name: 'store' | 'calling',
  status: StoreStatus,
  options: Pick<
    RequestOptions<SellerZoneState, Reply>,
    'send' | 'success' | 'write' | 'writeFailure'
  >,
) =>
  request(sellerZoneSlice, {
    loading: AppConstants.SELLER_ZONE_REQUEST_LOADING,
    status: AppConstants.SELLER_ZONE_REQUEST_STATUS,
    once: `${name} ${status}`,
    about: 'Shop status',
    changes: name,
    isRepeatable: true,
    ...options,
  });

/**
 * The first of the two steps in `changeStoreStatus`.
 */
export const updateSemiVendorCallingStatus = (status: StoreStatus) =>
  changeStatus('store', status, {
    send: ({ token, _id: storeId = '' }) =>
      ApiService.updateVendorStoreCallingStatus({ token, status, storeId }),
    success: { message: 'Store status updated successfully.' },
    write: () => ({ [AppConstants.SELLER_ZONE_STORE_STATUS]: status === 'online' }),
    // A failure writes false whichever status was asked for, so after a failed closing this field
    // reads as closed too.
    writeFailure: () => ({ [AppConstants.SELLER_ZONE_STORE_STATUS]: false }),
  });

/**
 * Writes no field of its own. `changeStoreStatus` shows the outcome on the dashboard.
 */
export const updateVendorCallingStatus = (callingStatus: StoreStatus) =>
  changeStatus('calling', callingStatus, {
    send: ({ token, _id: userId = '' }) =>
      ApiService.updateCallingStatus({ token, callingStatus }, userId),
    success: { message: 'Status updated successfully!' },
  });

/**
 * Opens or closes the shop, and resolves with whether that is done. Buyers can call and order only
 * while its store status and its calling status are both online.
 */
export const changeStoreStatus =
  (status: StoreStatus): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isOnline = status === 'online';
    const show = () =>
      dispatch(
        updateSellerDashboardUIConstraints({
          [AppConstants.SELLER_DASHBOARD_STORE_STATUS]: isOnline,
        }),
      );

    // The steps run one after the other, and a failed first step leaves both the calling status
    // and the dashboard untouched.
    if (!(await dispatch(updateSemiVendorCallingStatus(status)))) return false;
    // One status being offline is enough to close the shop, so closing shows right after the first
    // step, even if the second then fails. Opening needs both, so it shows only at the end.
    if (!isOnline) show();
    if (!(await dispatch(updateVendorCallingStatus(status)))) return false;
    show();
    return true;
  };

/** Reads the seller's own shop. */
export const getDashboardData = () =>
  request(sellerZoneSlice, {
    loading: AppConstants.SELLER_ZONE_REQUEST_LOADING,
    status: AppConstants.SELLER_ZONE_REQUEST_STATUS,
    fills: AppConstants.SELLER_ZONE_SEMI_VENDOR_DETAILS,
    // The seller's account id serves as the shop's id as well.
    send: ({ _id = '' }) => ApiService.VendorDetailsApiById({ storeId: _id, userId: _id }),
    // Success is judged by the reply's message, so a reply with any other text counts as a
    // failure.
    success: ({ responseBody }) => responseBody?.message === Successes.shopDetails,
    write: ({ responseBody: { data = {} } = {} }) => ({
      [AppConstants.SELLER_ZONE_SEMI_VENDOR_DETAILS]: data.shopDetails ?? {},
      [AppConstants.SELLER_ZONE_STORE_STATUS]: takesCalls(data.shopDetails ?? {}),
    }),
  });

/** Reads what became of the account's request to be a seller. */
export const vendorAppliedStatus = () =>
  request(sellerZoneSlice, {
    status: AppConstants.SELLER_ZONE_REQUEST_STATUS,
    send: ({ token }) => ApiService.applyForVendorStatusApi({ token }),
    success: { message: 'Your vendor request found successfully!' },
    write: ({ data }) => ({ [AppConstants.SELLER_ZONE_VENDOR_APPLIED_STATUS]: data?.status ?? '' }),
    // The server's status text becomes the error message, or an empty one if the reply has none.
    writeFailure: ({ data }) => ({
      [AppConstants.SELLER_ZONE_REQUEST_STATUS]: {
        status: AppConstants.ERROR,
        message: data?.status ?? '',
      },
    }),
  });

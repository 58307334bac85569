import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { takesCalls } from '@/shops/shopFacts';
import { request, type Outcome } from '@/state/requests';
import { sellerDashboardSlice, updateVendorPermissionUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** Reads the seller's shop and the numbers of its orders in the ranges that are chosen. */
export const SellerDashboardDetails =
  (
    isFirst: boolean,
    callback?: (outcome: Outcome) => void,
    isUnasked = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(sellerDashboardSlice, {
        loading: isFirst
          ? AppConstants.SELLER_DASHBOARD_REQUEST_LOADING
          : AppConstants.SELLER_DASHBOARD_ACTIVITY_INDICATOR_LOADING,
        status: isUnasked ? undefined : AppConstants.SELLER_DASHBOARD_REQUEST_STATUS,
        fills: AppConstants.SELLER_DASHBOARD_VENDOR_DETAILS,
        send: ({ token, _id: userId = '' }, state) => {
          const fields = sellerDashboardSlice.read(state);
          return ApiService.ONDCSellerDashboardAPI({
            token,
            userId,
            day: fields[AppConstants.SELLER_DASHBOARD_SELECTED_DROPDOWN_OPTION],
            graphLimit: fields[AppConstants.SELLER_DASHBOARD_SELECTED_GRAPH_OPTION],
          });
        },
        success: { success: true },
        fallback: '',
        announce: AppConstants.SUCCESS,
        write: ({ data = {} }) => ({
          [AppConstants.SELLER_DASHBOARD_VENDOR_DETAILS]: data,
          [AppConstants.SELLER_DASHBOARD_STORE_STATUS]: takesCalls(data.shopDetails ?? {}),
        }),
        callback,
      }),
    );
    if (!reply) return;
    dispatch(
      updateVendorPermissionUIConstraints({
        [AppConstants.VENDOR_PERMISSION_DATA]: reply.data?.shopDetails?.vendorPermissions ?? {},
      }),
    );
  };

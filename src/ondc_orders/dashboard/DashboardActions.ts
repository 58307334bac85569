import { storeAccount } from '@/accounts/storeAccount';
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { storedAccount } from '@/session/storedRecords';
import { takesCalls } from '@/shops/shopFacts';
import { answer, request, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { sellerDashboardSlice, updateVendorPermissionUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/**
 * The operator can approve a shop while its owner stays signed in. Only the shop's own record has the
 * new role, without which he can't take money through Tovi.
 */
const followApproval = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { token, role, _id = '' } = signedIn(getState());
  if (role !== 'semivendor') return;
  const reply = await answer(() => ApiService.VendorDetailsApiById({ storeId: _id, userId: _id }));
  if (reply.responseBody?.data?.shopDetails?.role !== 'vendor') return;
  // It has what the registration saves on its way. By now it can be somebody else's.
  const account = await storedAccount();
  if (account.token === token) await dispatch(storeAccount({ ...account, role: 'vendor' }));
};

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
    const permissions = reply.data?.shopDetails?.vendorPermissions ?? {};
    dispatch(
      updateVendorPermissionUIConstraints({ [AppConstants.VENDOR_PERMISSION_DATA]: permissions }),
    );
    if (permissions.toviPayment) await dispatch(followApproval());
  };

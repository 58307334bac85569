import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import { ApiService, type ReplyOf } from '@/services/api';
import { isUnanswered, request } from '@/state/requests';
import { vendorPermissionSlice } from '@/state/slices';

const permissionsOf = ({ data = {} }: Partial<ReplyOf<'VendorPermissionApi'>>) => ({
  [AppConstants.VENDOR_PERMISSION_DATA]: data,
});

/** Fetches what the signed-in seller's shop may do, for an agent that of the shop he works for. */
export const getVendorPermission = (role?: UserRole) =>
  request(vendorPermissionSlice, {
    loading: AppConstants.VENDOR_PERMISSION_REQUEST_LOADING,
    status: AppConstants.VENDOR_PERMISSION_REQUEST_STATUS,
    fills: AppConstants.VENDOR_PERMISSION_DATA,
    send: ({ token, _id, agentVendor }) => {
      const vendorId = (role === 'agent' ? agentVendor : _id) ?? '';
      return ApiService.VendorPermissionApi({ token, vendorId });
    },
    success: { message: 'Vendor permissions!' },
    write: permissionsOf,
    writeFailure: (reply) => (isUnanswered(reply) ? {} : permissionsOf(reply)),
  });

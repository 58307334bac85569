/*
 * Deletes one stored variant by its id, and gives the request a way to find out from the product's
 * stored variants whether the deletion took place.
 */
import { AppConstants } from '@/model/constants';
import { ApiService, type ServerReply } from '@/services/api';
import { request } from '@/state/requests';
import { inventorySlice } from '@/state/slices';

import { readVariants } from '../OndcCatalogActions';

/** Deletes a stored variant of the product on the form. */
export const deleteVariant = (_id: string) =>
  request(inventorySlice, {
    loading: AppConstants.INVENTORY_CATALOG_DELETE_LOADING,
    status: AppConstants.INVENTORY_CATALOG_REQUEST_STATUS,
    once: `deleteVariant ${_id}`,
    send: ({ token }) => ApiService.DeleteVariantApi({ token, _id }),
    find: async (account, state): Promise<ServerReply> => {
      const { result } = await readVariants(account, state);
      // An empty list counts as deleted, but a reply without a result proves nothing and gives
      // false.
      return { success: result?.every((variant) => variant._id !== _id) ?? false };
    },
    success: { success: true },
  });

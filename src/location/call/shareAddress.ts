import { sendCallPayload } from '@/calls/CallActions';
import { currentCall } from '@/calls/currentCall';
import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import { shoppingSlice, updateAddressUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { callAddress } from '../book/savedAddress';

/**
 * Tells the shop in a call where the goods are to go. Gives whether it did: an order that stands is for
 * the address that it was made for.
 */
export const shareAddress =
  (address: SavedAddress): AppThunk<boolean> =>
  (dispatch, getState) => {
    const orders = shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST];
    if (orders?.order?.length) return false;
    dispatch(updateAddressUIConstraints({ [AppConstants.ADDRESS_ID]: address._id }));
    const told = { event: 'address', type: 'user', address: callAddress(address) } as const;
    void dispatch(sendCallPayload({ ...currentCall(getState()), ...told }));
    return true;
  };

/*
 * Reaches out of the app for an order: calls one of its parties or shares its link. A failed call
 * goes through the store as a status, which orderAlert turns into a notice; a failed share shows
 * its alert at once, without the store.
 */
import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { showAlert } from '@/platform/dialogs/alerts';
import { dial } from '@/platform/outside/links';
import { share } from '@/platform/outside/share';
import { updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { orderMessage } from '../link/orderMessage';
import { localNumber } from './orderRules';

/** Every alert of the order's page arrives through this status. */
export const tellOfOrder = (status: string, message: string) =>
  updateAddOrderUIConstraints({
    [AppConstants.ORDER_DETAIL_REQUEST_STATUS]: { status, message },
  });

/**
 * Party is derived from these keys, so a new party needs its text here first.
 */
const UNREACHED = {
  seller: 'Currently Seller is not available.',
  customer: 'Currently Customer is not available.',
  courier: 'Phone number is not available',
};

/** Who can be called about an order. */
export type Party = keyof typeof UNREACHED;

export const callParty =
  (party: Party, phone = ''): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Only the seller's number is dialled as it is stored. For the others '+915000000001' becomes
    // '5000000001'.
    const isOpened = await dial(party === 'seller' ? phone : localNumber(phone));
    if (!isOpened) dispatch(tellOfOrder(AppConstants.PHONE_ERROR, UNREACHED[party]));
  };

/** Hands on the link by which an order is confirmed. */
export async function shareOrder(order: Partial<OrderRecord>): Promise<void> {
  // Building the message is inside the try as well, so its errors end in the alert, too, and
  // callers get no rejection from either step.
  try {
    await share({ title: 'Order Link', message: orderMessage(order) });
  } catch (error) {
    showAlert({ title: (error as Error).message });
  }
}

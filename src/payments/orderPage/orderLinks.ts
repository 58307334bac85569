/*
 * Holds the actions of an order's page that lead out of the app: calling somebody and sharing the
 * order's link. callParty is a thunk and must be dispatched, since a failed call is reported
 * through the store; shareOrder is an ordinary function and shows its own alert.
 */
import { showAlert } from '@/platform/dialogs/alerts';
import { dial } from '@/platform/outside/links';
import { share } from '@/platform/outside/share';
import { formatDate } from '@/services/dates';
import { AppConstants } from '@/state/constants';
import type { OrderRecord } from '@/state/records/orders';
import { updateAddOrderUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

import { localNumber } from './orderRules';

/** Every alert of the order's page arrives through this status. */
export const tellOfOrder = (status: string, message: string) =>
  updateAddOrderUIConstraints({
    [AppConstants.ORDER_DETAIL_REQUEST_STATUS]: { status, message },
  });

/**
 * The keys also define the Party type, so a new party cannot be called before it has a text here.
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
    // The seller's number is dialled as it stands, the others go through localNumber first.
    const isOpened = await dial(party === 'seller' ? phone : localNumber(phone));
    if (!isOpened) dispatch(tellOfOrder(AppConstants.PHONE_ERROR, UNREACHED[party]));
  };

/** When an order that nobody has paid ends. */
function expiryOf({ createdAt = '', orderExpiresTime = 0 }: Partial<OrderRecord>): string {
  const created = Date.parse(createdAt);
  // A missing or unreadable creation date ends here with an empty text, because toISOString below
  // would throw on an invalid date.
  if (Number.isNaN(created)) return '';
  // The span is in minutes: 30 becomes 1,800,000 milliseconds, so an order created at 10:00 ends
  // at 10:30.
  const end = new Date(created + orderExpiresTime * 60_000);
  return formatDate(end.toISOString(), 'hh:mm A');
}

/** Hands on the link by which an order is confirmed. */
export async function shareOrder(order: Partial<OrderRecord>): Promise<void> {
  const message =
    `Thanks for ordering from TOVI STORE ${order.vendorId?.storeName ?? ''}. ` +
    `If unpaid, order will cancel at ${expiryOf(order)}. ` +
    `CLICK HERE to confirm order: \n${order.orderLink ?? ''}`;
  // A failed share ends in the alert, so callers need not catch it.
  try {
    await share({ title: 'Order Link', message });
  } catch (error) {
    showAlert({ title: (error as Error).message });
  }
}

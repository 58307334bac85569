import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ApiService } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { sellerCatalogSlice } from '@/state/slices';

interface CataloguePayment {
  /** The payment gateway's id of the payment. */
  razorpayId: string;
  /** Rupees. */
  transactionFee: number;
  orderId: string;
}

/** Records the gateway's payment on a catalogue order. */
export function updateOrder(
  { razorpayId, transactionFee, orderId }: CataloguePayment,
  callback?: (outcome: Outcome) => void,
) {
  const payment = { razorPayTransactionId: razorpayId, transactionFee };
  const send = ({ token }: LoginRecord) =>
    ApiService.UpdateOfflineOrder({ token, ...payment }, orderId);
  return request(sellerCatalogSlice, {
    loading: AppConstants.SELLER_CATALOG_REQUEST_LOADING,
    status: AppConstants.SELLER_CATALOG_REQUEST_STATUS,
    once: `record ${razorpayId}`,
    keepsPage: true,
    send,
    // To record a payment twice changes nothing.
    find: send,
    success: ({ data }) => Boolean(data),
    announce: AppConstants.SUCCESS,
    callback,
  });
}

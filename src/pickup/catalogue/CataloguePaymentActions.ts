/*
 * Sends the gateway's payment id and fee for an order that already exists, under a once key made
 * from the payment id, and stores nothing of the reply's data through a write of its own.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { request, type Outcome } from '@/state/requests';
import { sellerCatalogSlice } from '@/state/slices';

interface CataloguePayment {
  /** The payment gateway's id of the payment. */
  razorpayId: string;
  /** Rupees. */
  transactionFee: number;
  /**
   * Passed beside the body and not in it, as it names the order to update.
   */
  orderId: string;
}

/** Records the gateway's payment on a catalogue order. */
export const updateOrder = (
  { razorpayId, transactionFee, orderId }: CataloguePayment,
  callback?: (outcome: Outcome) => void,
) =>
  request(sellerCatalogSlice, {
    loading: AppConstants.SELLER_CATALOG_REQUEST_LOADING,
    status: AppConstants.SELLER_CATALOG_REQUEST_STATUS,
    once: `record ${razorpayId}`,
    keepsPage: true,
    isRepeatable: true,
    send: ({ token }) =>
      ApiService.UpdateOfflineOrder(
        { token, razorPayTransactionId: razorpayId, transactionFee },
        orderId,
      ),
    // The reply must carry data to count as recorded.
    success: ({ data }) => Boolean(data),
    announce: AppConstants.SUCCESS,
    callback,
  });

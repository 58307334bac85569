/*
 * Builds the requests that load the wallet with its history and that start a top-up. Each gives
 * `request` a slice, the keys to fill, a way to send, a test for success and what to write.
 * Screens dispatch them and read the outcome from the slice.
 */
import { AppConstants } from '@/model/constants';
import type { WalletTransaction } from '@/model/records/payments';
import { ApiService } from '@/services/api';
import { request } from '@/state/requests';
import { addMoneySlice, ruduRaduzuSlice } from '@/state/slices';

/** Which movements of the wallet are wanted; the empty text stands for all. */
export type WalletFilter = WalletTransaction['status'] | '';

/**
 * The replies for all filters go under the same key, each replacing the one before, so a reader
 * cannot tell from the key which tab a history belongs to.
 */
export const getWalletDATA = ({ status }: { status: WalletFilter }) =>
  request(ruduRaduzuSlice, {
    loading: AppConstants.RUDURADUZU_REQUEST_LOADING,
    status: AppConstants.RUDURADUZU_REQUEST_STATUS,
    fills: AppConstants.RUDURADUZU_DATA,
    send: ({ token }) => ApiService.WalletDataApi({ token, status }),
    success: ({ data }) => Boolean(data),
    write: ({ data }) => ({ [AppConstants.RUDURADUZU_DATA]: data }),
  });

interface TopUp {
  paymentType: 'addwallet';
  /** Rupees, as are the others. */
  amount: number;
  /**
   * Not worked out here: the caller's figures are sent as they are.
   */
  bonusAmount: number;
  transactionFee: number;
}

/** Has the payment gateway's order made with which the top-up is paid. */
export const addMoneyToWallet = (topUp: TopUp) =>
  request(addMoneySlice, {
    loading: AppConstants.ADDMONEY_REQUEST_LOADING,
    status: AppConstants.ADDMONEY_REQUEST_STATUS,
    once: 'top up',
    send: ({ token, _id: sellerId = '' }) => ApiService.AddMoneyApi({ token, sellerId, ...topUp }),
    success: ({ data }) => Boolean(data),
    // The success, the data and the gateway's order id are written together, so whoever sees the
    // success finds the id as well.
    write: ({ data }) => ({
      [AppConstants.ADDMONEY_REQUEST_STATUS]: { status: AppConstants.SUCCESS, message: '' },
      [AppConstants.ADDMONEY_DATA]: data,
      [AppConstants.ADDMONEY_ORDER_KEY]: data?.razorPayOrderId,
    }),
    // Empties the id, so that a failed top-up does not leave the order of an earlier one to be
    // paid.
    writeFailure: () => ({ [AppConstants.ADDMONEY_ORDER_KEY]: '' }),
  });

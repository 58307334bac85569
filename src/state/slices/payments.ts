/*
 * Declares the state of two money flows, the seller's prepaid wallet and a top-up of it, as
 * separate slices tagged 'app'. Both shapes follow one pattern: a loading flag, a record and a
 * request status. An `initial` factory builds the starting values, and the update and reset
 * functions of either slice are handed out under names of their own, so callers need not touch the
 * slice object.
 */
import { AppConstants } from '@/model/constants';
import type { WalletDetails, WalletTopUp } from '@/model/records/payments';

import { noRecord } from '../noRecord';
import { unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** The seller's prepaid wallet. */
interface RuduRaduzuState {
  [AppConstants.RUDURADUZU_REQUEST_LOADING]: boolean;
  [AppConstants.RUDURADUZU_DATA]: WalletDetails;
  [AppConstants.RUDURADUZU_REQUEST_STATUS]: RequestStatus;
  /** Filters of the history, read by the wallet screen and never written. */
  [AppConstants.RUDURADUZU_TRANSACTION_HISTORY_TYPE]?: string;
  /**
   * Optional and left out of `initial`, so a read gives undefined and not ''.
   */
  [AppConstants.RUDURADUZU_TRANSACTION_HISTORY_YEAR]?: string;
  [AppConstants.RUDURADUZU_TRANSACTION_HISTORY_STARTDATE]?: string;
  [AppConstants.RUDURADUZU_TRANSACTION_HISTORY_ENDDATE]?: string;
}

export const ruduRaduzuSlice = defineSlice('app', AppConstants.RUDURADUZU_ROOT, {
  initial: (): RuduRaduzuState => ({
    [AppConstants.RUDURADUZU_REQUEST_LOADING]: false,
    [AppConstants.RUDURADUZU_DATA]: noRecord(),
    [AppConstants.RUDURADUZU_REQUEST_STATUS]: unsetStatus(),
  }),
});
export const { update: updateRuduRaduzuUIConstraints, reset: resetRuduRaduzuState } =
  ruduRaduzuSlice;

/** A top-up of that wallet. */
interface AddMoneyState {
  [AppConstants.ADDMONEY_REQUEST_LOADING]: boolean;
  [AppConstants.ADDMONEY_DATA]: WalletTopUp;
  [AppConstants.ADDMONEY_REQUEST_STATUS]: RequestStatus;
  /** The payment gateway's order. */
  [AppConstants.ADDMONEY_ORDER_KEY]: string;
}

export const addMoneySlice = defineSlice('app', AppConstants.ADDMONEY_ROOT, {
  // The order key starts as '', which is falsy, so a truthiness test tells whether an order is
  // held.
  initial: (): AddMoneyState => ({
    [AppConstants.ADDMONEY_REQUEST_LOADING]: false,
    [AppConstants.ADDMONEY_DATA]: noRecord(),
    [AppConstants.ADDMONEY_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.ADDMONEY_ORDER_KEY]: '',
  }),
});
export const { update: updateAddMoneyUIConstraints, reset: resetAddMoneyState } = addMoneySlice;

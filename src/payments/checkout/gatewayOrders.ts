import { AppConstants } from '@/model/constants';
import type { OrderPaymentMode, OrderRecord } from '@/model/records/orders';
import { updateOrderAmount } from '@/orders/OrderActions';
import { roundedToPaise } from '@/orders/rules';
import type { PaymentOrderRequest } from '@/services/api/endpoints/orders';
import { addMoneySlice, ruduRaduzuSlice, settingsSlice } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { addMoneyToWallet } from '../wallet/WalletActions';

export interface Payment {
  /** Rupees, without the fee. */
  amount: number;
  transactionFee: number;
}

/** What the payment gateway waits to be paid. */
export interface GatewayOrder {
  /** The key id of its account. */
  key: string;
  order_id: string;
  /** What is paid, unless it is a top-up. */
  order?: OrderRecord;
}

/**
 * Resolves with the gateway's order, or with the reason why there is none. When it is asked for anew
 * meanwhile, it resolves with nothing.
 */
export type AskForPayment = (
  payment: Payment,
) => AppThunk<Promise<GatewayOrder | string | undefined>>;

/** The gateway has an account for what is paid to sellers, and one for what is paid through Tovi. */
function keyFor(account: PaymentOrderRequest['razorpayAccount'], state: RootState): string {
  const { razor_key_id = '', razorpay_noddle_key = '' } =
    settingsSlice.read(state)[AppConstants.SETTINGS_DATA];
  return account === 'old-account' ? razor_key_id : razorpay_noddle_key;
}

interface OrderPayment {
  orderOf: (state: RootState) => Partial<OrderRecord>;
  requestedBy?: PaymentOrderRequest['requestedBy'];
  /** Otherwise the order's own. */
  mode?: OrderPaymentMode;
  /** Stands in for the reason of a refusal. */
  refusal?: string;
}

export const orderPayment =
  ({ orderOf, requestedBy, mode, refusal }: OrderPayment): AskForPayment =>
  ({ amount, transactionFee }) =>
  async (dispatch, getState) => {
    const { _id = '', orderPaymentMode } = orderOf(getState());
    const paymentMode = mode ?? orderPaymentMode;
    const account = paymentMode === 'SelfPayment' ? 'old-account' : 'noddle-account';
    const payment = {
      _id,
      payableAmount: amount + transactionFee,
      paymentMode,
      transactionFee,
      requestedBy,
      razorpayAccount: account,
    } as const;
    let asked: GatewayOrder | string | undefined;
    await dispatch(
      updateOrderAmount(payment, (outcome, answer) => {
        if (outcome === AppConstants.ERROR) {
          asked = refusal ?? answer;
          return;
        }
        // Sellers pay for the courier alone, and so do buyers who pay the seller himself.
        const isForGoods = paymentMode === 'ToviPayment' && requestedBy !== 'vendor';
        const { razorPayOrderId, deliveryRazorPayOrderId } = answer;
        const order_id = (isForGoods ? razorPayOrderId : deliveryRazorPayOrderId) ?? '';
        asked = { key: keyFor(account, getState()), order_id, order: answer };
      }),
    );
    return asked;
  };

export const addMoneyForWallet: AskForPayment =
  ({ amount, transactionFee }) =>
  async (dispatch, getState) => {
    const { appSettings } = ruduRaduzuSlice.read(getState())[AppConstants.RUDURADUZU_DATA];
    const reply = await dispatch(
      addMoneyToWallet({
        paymentType: 'addwallet',
        amount,
        bonusAmount: roundedToPaise(amount * (appSettings?.bonusFrequency ?? 0)),
        transactionFee: roundedToPaise(transactionFee),
      }),
    );
    const order_id = reply?.data?.razorPayOrderId;
    if (order_id) return { key: keyFor('old-account', getState()), order_id };
    const { message } = addMoneySlice.read(getState())[AppConstants.ADDMONEY_REQUEST_STATUS];
    return message || 'Please try again';
  };

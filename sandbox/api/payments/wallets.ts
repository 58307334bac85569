/*
 * Keeps the sellers' wallets: top-ups through the gateway, and the money for couriers, which is
 * held first and then paid or refunded. Balance and history change together in move, which puts
 * the newest movement in front. The courier functions read an order's state from its newest
 * movement and keep no flag besides, so calling one of them twice in a row changes nothing more.
 */
import { groupBy } from 'es-toolkit/array/groupBy';
import { Router } from 'express';

import type { WalletTransaction } from '@/model/records/payments';
import { isMadeBySeller, roundedToPaise } from '@/orders/rules';
import { formatDate } from '@/services/dates';

import type { Account, Town } from '../../town';
import type { StoredOrder } from '../../town/orders';
import { changeOf, type StoredMovement } from '../../town/payments/wallets';
import { askForPayment } from './gateway';
import { handlersFor, Refusal } from '../handlers';
import { findShop } from '../shops/shops';

type Movement = Omit<StoredMovement, '_id' | 'shopId' | 'createdAt'>;

/** What a wallet knows of the orders that it pays a courier for. */
type ChargedOrder = Pick<StoredOrder, '_id' | 'vendorId'>;

function move(town: Town, shop: Account, details: Movement) {
  const movement: StoredMovement = {
    ...details,
    _id: town.newId('movement'),
    shopId: shop._id,
    createdAt: new Date().toISOString(),
  };
  // Number guards against a balance kept as text: '250' and a change of 50 make 300, not '25050'.
  shop.walletBalance = roundedToPaise(Number(shop.walletBalance ?? 0) + changeOf(movement));
  // Has to go in front, because bookedCharge takes the first movement it finds for the newest.
  town.walletMovements.unshift({ ...movement, closingBalance: shop.walletBalance });
}

/** What an order's shop has put aside or paid for its courier, and did not get back. */
function bookedCharge({ walletMovements }: Town, { _id }: ChargedOrder) {
  // After a debit of 60 the newest movement is that debit. After its refund it is a credit, so
  // nothing is booked and the order can be charged again.
  const last = walletMovements.find(({ orderId }) => orderId === _id);
  return last?.status === 'debit' ? last : undefined;
}

/** Puts money of the order's shop aside for its courier, once; refuses when there is too little. */
export function holdCharge(town: Town, order: ChargedOrder, amount: number): void {
  // While a debit stands, a second call books nothing, even with another amount.
  if (amount <= 0 || bookedCharge(town, order)) return;
  const shop = findShop(town, order.vendorId?._id);
  if (Number(shop.walletBalance ?? 0) < amount) {
    throw new Refusal('Your wallet balance is too low for the delivery.', 409);
  }
  move(town, shop, { status: 'debit', paymentType: 'onhold', amount, orderId: order._id });
}

/** The courier has the parcel: what was put aside is his. */
export function payCharge(town: Town, order: ChargedOrder): void {
  const held = bookedCharge(town, order);
  // The balance already fell when the money was held, so the stored movement just changes its
  // type. Its status stays 'debit', and refundCharge can still find it later.
  if (held) held.paymentType = 'deliverycharge';
}

/** Nothing is delivered: the shop gets its money back. */
export function refundCharge(town: Town, order: ChargedOrder): void {
  const booked = bookedCharge(town, order);
  if (!booked) return;
  // Gives back the amount that was booked, whatever the order says by now. The credit becomes the
  // newest movement, so a second call stops above.
  const { amount, orderId } = booked;
  const shop = findShop(town, order.vendorId?._id);
  move(town, shop, { status: 'credit', paymentType: 'refund', amount, orderId });
}

/** What of an order's courier its shop pays; buyers pay for the orders that they make. */
export function shopsShare(order: StoredOrder): number {
  const { deductedFromWallet = 0 } = order.shippingDetails ?? {};
  return isMadeBySeller(order) ? deductedFromWallet : 0;
}

const CARRIED = ['order-pickup', 'order-delivered'];
const GIVEN_UP = ['order-cancelled', 'orderCancelled', 'order-expired'];

/** Pays what was put aside for an order's courier, or gives it back, as far as the order is. */
export function settleCharge(town: Town, order: StoredOrder): void {
  const { orderStatus = '', deliveryVendorStatus } = order;
  // Asked first, so an order marked as picked up whose runner cancelled is refunded and not paid.
  // A status in neither list leaves the booking as it is.
  const isGivenUp = GIVEN_UP.includes(orderStatus) || deliveryVendorStatus === 'runner_cancelled';
  if (isGivenUp) refundCharge(town, order);
  else if (CARRIED.includes(orderStatus)) payCharge(town, order);
}

export function walletsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  /** With what the history shows of its order. */
  function withOrder({ shopId: _, ...movement }: StoredMovement): WalletTransaction {
    const isPaidFor = ({ _id }: ChargedOrder) => _id === movement.orderId;
    const order = town.orders.find(isPaidFor);
    if (!order) {
      const ondcOrder = town.ondcOrders.find(isPaidFor);
      // Top-ups belong to no order and end up here as well; they are shown without one.
      if (!ondcOrder) return { ...movement, orderId: undefined };
      const { _id, orderId, address, customerName, phone } = ondcOrder;
      const userId = { _id: '', name: customerName, mobile: phone };
      return { ...movement, orderId: { _id, orderId, userAddress: address, userId } };
    }
    const { _id, orderId, userAddress, userId } = order;
    // Looked up anew, so the history shows the buyer's present name and number, and no buyer once
    // the account is removed.
    const buyer = town.accounts.find((account) => account._id === userId?._id);
    return {
      ...movement,
      orderId: {
        _id,
        orderId,
        userAddress,
        userId: buyer && { _id: buyer._id, name: buyer.name, mobile: buyer.mobile },
      },
    };
  }

  api.post(
    '/wallet/get-wallet-details',
    signedIn<{ status: WalletTransaction['status'] | '' }>((seller, { body }) => {
      const movements = town.walletMovements
        .filter(({ shopId }) => shopId === seller._id)
        .filter(({ status }) => !body.status || status === body.status);
      const days = groupBy(movements, ({ createdAt }) => formatDate(createdAt, 'DD MMM YYYY'));
      return {
        success: true,
        message: 'Wallet details fetched successfully!',
        data: {
          vendorDetails: findShop(town, seller._id),
          appSettings: town.walletSettings,
          paymentHistories: Object.entries(days).map(([date, ofDay]) => ({
            date,
            data: ofDay.map(withOrder),
          })),
        },
      };
    }),
  );

  api.post(
    '/wallet/add-wallet',
    signedIn<{ amount: number; transactionFee: number }>((seller, { body }) => {
      const { amount, transactionFee } = body;
      const { minimumRechargeAmount = 0 } = town.settings;
      // The negation also refuses a missing amount, since comparing undefined is false either way
      // round.
      if (!(amount >= minimumRechargeAmount)) {
        throw new Refusal(`Please add at least ₹${minimumRechargeAmount}.`, 422);
      }
      // The fee is paid on top: 500 with a fee of 10 asks for 510, while the movement in onPaid is
      // booked with 500.
      const razorPayOrderId = askForPayment(town, {
        account: 'old-account',
        rupees: amount + transactionFee,
        reference: `wallet of ${seller._id}`,
        onPaid(transactionId) {
          // A share of the amount without the fee: 500 at a bonusFrequency of 0.05 gives 25. The
          // setting is read when the payment arrives, not when it is asked for.
          const bonusAmount = roundedToPaise(amount * (town.walletSettings.bonusFrequency ?? 0));
          const topUp = { status: 'credit', paymentType: 'addwallet' } as const;
          move(town, seller, { ...topUp, amount, bonusAmount, transactionId });
        },
      });
      return { success: true, message: 'Wallet added successfully!', data: { razorPayOrderId } };
    }),
  );

  return api;
}

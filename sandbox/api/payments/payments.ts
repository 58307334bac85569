import { Router } from 'express';

import type { OrderRecord } from '@/model/records/orders';
import { hasAddressOfSeller, PAISE, roundedToPaise, rupees } from '@/orders/rules';
import type { PaymentOrderRequest } from '@/services/api/endpoints/orders';

import type { Town } from '../../town';
import { spendCoins } from '../../town/payments/coins';
import { askForPayment } from './gateway';
import { handlersFor, Refusal } from '../handlers';
import { sendLink } from '../orders/linkOrders';
import { findOrder } from '../orders/orders';
import { countStock } from '../shops/catalogue';

const PAYABLE: OrderRecord['orderStatus'][] = [
  'drafted',
  'order-place',
  'payment-initiated',
  'payment-failed',
];

function checkPayable({ orderStatus }: OrderRecord) {
  if (!PAYABLE.includes(orderStatus))
    throw new Refusal('This order can not be paid any more.', 409);
}

export function paymentsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  api.post(
    '/order/update-razorpayid-v2',
    signedIn<PaymentOrderRequest>((account, { body }) => {
      const order = findOrder(town, account, body._id);
      checkPayable(order);
      const { shippingAmount = order.shippingAmount, transactionFee = 0 } = body;
      const isBySeller = body.requestedBy === 'vendor';
      const isThroughTovi = body.paymentMode === 'ToviPayment';
      // What is paid to the seller himself, and what he pays, is for the courier alone.
      const isForGoods = isThroughTovi && !isBySeller;
      const goods = isForGoods ? rupees(order.orderAmount) : 0;
      const shipping = Math.max(body.payableAmount - transactionFee - goods, 0);
      const total = rupees(shippingAmount);

      const id = askForPayment(town, {
        account: body.razorpayAccount ?? 'noddle-account',
        // Apps show the fee in whole paise.
        rupees: body.payableAmount - transactionFee + roundedToPaise(transactionFee),
        reference: order._id,
        onPaid(paymentId) {
          // It can have been cancelled while the gateway waited, which takes the money all the same.
          if (!PAYABLE.includes(order.orderStatus)) return;
          const coins = Number(order.coinAmount ?? 0);
          const hasCoins = spendCoins(town, account, coins, {
            activityMessage: 'Coins used for a delivery',
          });
          if (!hasCoins) throw new Refusal('You have too few coins.', 409);
          countStock(town, order, -1);
          order.orderStatus = isBySeller && isThroughTovi ? 'order-place' : 'payment-completed';
          // The way to an address of the seller is paid before the buyer gets the order.
          if (isBySeller || !hasAddressOfSeller(order)) {
            order.shippingDetails = {
              totalShippingCharges: total,
              deductedFromWallet: roundedToPaise(total - shipping - coins / PAISE),
              paidThroughRazorpay: shipping,
            };
          }
          if (isBySeller) sendLink(town, order);
          if (!isForGoods) return;
          const createdAt = new Date().toISOString();
          order.orderTracking = [{ status: 'payment-completed', createdAt }];
          order.razorPayTransactionId = paymentId;
        },
      });
      order.shippingAmount = total;
      order[isForGoods ? 'razorPayOrderId' : 'deliveryRazorPayOrderId'] = id;
      return { success: true, message: 'Order updated successfully!', data: order };
    }),
  );

  return api;
}

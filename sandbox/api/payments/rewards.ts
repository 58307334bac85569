/*
 * Sells rewards for coins and follows their orders up to payment. Placing an order takes the coins
 * first; settle then finishes it at once when there is no shipping to pay, or else asks the
 * gateway for the charge. The app's later status report is checked against the gateway's entries,
 * with the order's _id as the reference that ties them together. Before a status is judged,
 * catchUp runs on the order.
 */
import { Router } from 'express';

import type { DeliveryAddress } from '@/model/records/locations';
import type { OrderStatus } from '@/model/records/orders';
import type { RewardItem, RewardOrderResult } from '@/model/records/rewards';
import type { OrderStatusUpdate } from '@/services/api/endpoints/orders';

import type { Account, Town } from '../../town';
import { spendCoins } from '../../town/payments/coins';
import { orderIds, type StoredOrder } from '../../town/orders';
import { catchUp, payReward } from '../orders/deliveries';
import { askForPayment } from './gateway';
import { handlersFor, Refusal } from '../handlers';
import { findOrder } from '../orders/orders';
import { paged } from '../paging';

/** Minutes after its last change at which an unpaid order is cancelled. */
const PAYABLE_FOR = 30;

const OPEN: StoredOrder['orderStatus'][] = ['order-place', 'payment-initiated'];
/**
 * What the app may report; cancelling has a route of its own. Typed as plain strings so that
 * includes accepts whatever status a request brings, while satisfies still checks the names.
 */
const NEXT: string[] = [
  'order-place',
  'payment-initiated',
  'payment-failed',
  'payment-completed',
] satisfies OrderStatus[];

/**
 * A missing time gives an invalid date, whose text never equals today's, so it doesn't count. Days
 * are those of the server's time zone.
 */
const isToday = (time = '') => new Date(time).toDateString() === new Date().toDateString();

/** The reward store: what it has, and the orders made there. */
export function rewardsApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { gatewayOrders, orders, rewards } = town;
  const api = Router();

  api.post(
    '/wallet/reward',
    signedIn<{ type: string; page: number }>((_account, { body }) => {
      const data = paged(
        rewards.filter(({ type }) => type === body.type),
        body.page,
      );
      return { success: true, message: 'Reward Products List.', data };
    }),
  );

  const find = (id: string | undefined) => {
    const reward = rewards.find(({ _id }) => _id === id);
    if (!reward) throw new Refusal('This reward is not available any more.', 404);
    return reward;
  };

  api.get(
    '/wallet/reward/:id',
    signedIn((_account, { params }) => ({
      success: true,
      message: 'Reward Products List.',
      data: find(params.id),
    })),
  );

  // Goes by the day of ordering and not by the status, so a product order that was cancelled today
  // still uses up the day's turn.
  const hasProductOfToday = ({ _id }: Account) =>
    orders.some(
      ({ isNew, rewardType, userId, createdAt }) =>
        isNew && rewardType === 'product' && userId?._id === _id && isToday(createdAt),
    );

  function orderOf(account: Account, item: RewardItem, userAddress: DeliveryAddress): StoredOrder {
    const now = new Date().toISOString();
    return {
      ...orderIds(town.newNumber()),
      isNew: true,
      orderMode: 'Reward',
      orderStatus: 'order-place',
      orderExpiresTime: PAYABLE_FOR,
      rewardType: item.type,
      productDetails: item,
      coinAmount: item.coinPrice,
      shippingAmount: item.shippingCharge,
      userAddress,
      userId: account,
      createdBy: account._id,
      addressAddedBy: account._id,
      createdAt: now,
      updatedAt: now,
    };
  }

  /** Only what has to be brought costs money besides. */
  function settle(order: StoredOrder): RewardOrderResult {
    // A coupon needs neither payment nor delivery, so its order ends here. An orderId ending in
    // 4821 gives the code TOVI-4821.
    const { _id, orderId, rewardType, shippingAmount = 0 } = order;
    if (rewardType === 'coupon') {
      const couponCode = `TOVI-${orderId.slice(-4)}`;
      Object.assign(order, { orderStatus: 'payment-completed', couponCode });
      return { couponCode };
    }
    // A charge that is missing or 0 leaves nothing for the gateway, so the reply has no
    // razorpayorderId.
    if (!shippingAmount) {
      payReward(order);
      return { orderId: _id };
    }
    // The reference must be the order's _id, because isPaidBy compares it with the id from the
    // route. onPaid notes the payment and its time but leaves the status alone.
    order.razorPayOrderId = askForPayment(town, {
      account: 'old-account',
      rupees: shippingAmount,
      reference: _id,
      // The order goes on once the app reports the payment, or else the gateway itself.
      onPaid: (id) => void (order.gatewayPayment = { id, at: Date.now() }),
    });
    return { orderId: _id, razorpayorderId: order.razorPayOrderId };
  }

  api.post(
    '/wallet/reward/placeOrder',
    signedIn<{ productId: string; address: DeliveryAddress }>((account, { body }) => {
      const item = find(body.productId);
      if (item.type === 'product' && hasProductOfToday(account)) {
        throw new Refusal('You can only redeem one product per day.', 409);
      }
      // Comes after the other checks and before the order is made: a refusal above costs no coins,
      // and too few coins leave no order behind.
      if (!spendCoins(town, account, item.coinPrice, { activityMessage: item.name })) {
        throw new Refusal('You have too few coins.', 409);
      }
      const order = orderOf(account, item, body.address);
      // settle changes this same object afterwards, so the stored order also gets the new status,
      // the coupon code or the gateway's id.
      orders.unshift(order);
      return { success: true, message: 'Order has been placed successfully.', data: settle(order) };
    }),
  );

  function findOpen(account: Account, id: string | undefined) {
    const order = findOrder(town, account, id);
    catchUp(order);
    if (!OPEN.includes(order.orderStatus)) {
      throw new Refusal('This order can not be changed any more.', 409);
    }
    return order;
  }

  // Payment and order must stand in the same gateway entry, so one order's payment doesn't
  // complete another. Without a payment id nothing matches.
  const isPaidBy = (paymentId: string | undefined, id: string | undefined) =>
    gatewayOrders.some(
      (each) => paymentId && each.paymentId === paymentId && each.reference === id,
    );

  function change(account: Account, id: string | undefined, update: OrderStatusUpdate) {
    const { orderStatus, razorPayTransactionId: paymentId } = update;
    const known = findOrder(town, account, id);
    catchUp(known);
    // The gateway was faster.
    const isKnown = orderStatus === known.orderStatus && isPaidBy(paymentId, id);
    // An order that catchUp has already completed is no longer open, and findOpen would refuse it.
    // A report with the same status and a payment known to the gateway is therefore let through.
    const order = isKnown ? known : findOpen(account, id);
    if (!NEXT.includes(orderStatus)) throw new Refusal('There is no such status.', 422);
    if (orderStatus !== 'payment-completed') {
      order.orderStatus = orderStatus as OrderStatus;
    } else if (isPaidBy(paymentId, id)) {
      payReward(order, paymentId);
    } else throw new Refusal('This order has not been paid.', 409);
    order.updatedAt = new Date().toISOString();
    return { success: true, message: 'Order updated successfully!', data: order };
  }

  const update = signedIn<OrderStatusUpdate>((account, { params, body }) =>
    change(account, params.id, body),
  );
  // Buyers have a path of their own. On the others', all kinds of orders are changed.
  api.put('/order/user/:id', update);
  // For an order that is no reward, next('route') skips the update, so that a handler registered
  // later for this path can answer.
  api.put(
    '/order/:id',
    ({ params: { id } }, _response, next) => {
      const isReward = orders.some(({ _id, rewardType }) => _id === id && rewardType);
      next(isReward ? undefined : 'route');
    },
    update,
  );

  api.get(
    '/order/ordercancelled/:id',
    signedIn((account, { params }) => {
      // The coins are gone.
      Object.assign(findOpen(account, params.id), {
        orderStatus: 'order-cancelled',
        cancelledBy: 'toviuser',
      });
      return { success: true, message: 'Orders has been cancelled successfully!' };
    }),
  );

  api.post(
    '/order/update-tracking-status',
    signedIn<{ orderId: string; orderStatus: OrderStatus }>((account, { body }) => {
      const order = findOrder(town, account, body.orderId);
      const step = { status: body.orderStatus, createdAt: new Date().toISOString() };
      order.orderTracking = [...(order.orderTracking ?? []), step];
      return { success: true, message: 'Orders tracking status updated successfully!' };
    }),
  );

  return api;
}

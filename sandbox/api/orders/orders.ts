import { Router } from 'express';

import type {
  CallOrderRequest,
  OrderDeliveryMode,
  OrderListType,
  OrderStatus,
} from '@/model/records/orders';
import { goodsAmount, rupees } from '@/orders/rules';
import { isPaid } from '@/orders/vocabulary';

import type { Account, Town } from '../../town';
import { refundCoins } from '../../town/payments/coins';
import { orderIds, type StoredOrder } from '../../town/orders';
import { courierCheck } from './courier';
import { bringOrder, catchUp, courierStatus, type OwnDelivery } from './deliveries';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';
import { countStock } from '../shops/catalogue';
import { findShop } from '../shops/shops';
import { holdCharge, settleCharge, shopsShare } from '../payments/wallets';

interface PickUpRequest {
  orderStatus: OrderStatus;
  /** The seller of a catalogue order chooses, and pays the courier. */
  orderDeliveryMode?: OrderDeliveryMode;
  deliveryAmount?: number;
}

/** Kilograms. */
const HEAVIEST = 7;

/** Which orders a list holds for an account. */
const lists: Record<OrderListType, (order: StoredOrder, id: string) => boolean> = {
  'seller-my-orders': ({ vendorId, createdBy }, id) => vendorId?._id === id && createdBy === id,
  'seller-customer-orders': ({ vendorId, createdBy }, id) =>
    vendorId?._id === id && createdBy !== id,
  // A draft of the shop's is not with its buyer yet.
  'customer-sellers-orders': ({ userId, createdBy, orderStatus }, id) =>
    userId?._id === id && createdBy !== id && orderStatus !== 'drafted',
  'customer-my-orders': ({ userId, createdBy }, id) => userId?._id === id && createdBy === id,
};

const OVER: string[] = [
  'order-pickup',
  'order-delivered',
  'order-returned',
  'order-cancelled',
  'orderCancelled',
  'order-expired',
] satisfies OrderStatus[];

/** An agent acts for the shop that employs it. */
const actingFor = ({ _id, agentVendor }: Account) => agentVendor ?? _id;

export const isSideOf = ({ vendorId, userId }: StoredOrder, account: Account) =>
  [vendorId?._id, userId?._id].includes(actingFor(account));

/** Both sides of an order see it. */
export function findOrder({ orders }: Town, account: Account, id: string | undefined): StoredOrder {
  const order = orders.find(({ _id, orderId }) => id === _id || id === orderId);
  if (!order || !isSideOf(order, account)) {
    throw new Refusal('Order not found.', 404);
  }
  return order;
}

/** What an order of a call says of its goods and of its way to the buyer. */
function checked(order: CallOrderRequest) {
  const { productItemList = [], orderAmount, orderQuantity, totalWeight = 0 } = order;
  if (orderAmount !== goodsAmount(productItemList)) {
    throw new Refusal('The amount of the order is not that of its items.', 422);
  }
  if (Number(orderQuantity) < productItemList.length) {
    throw new Refusal('The order has more items than it counts.', 422);
  }
  if (totalWeight > HEAVIEST) throw new Refusal(`We carry up to ${HEAVIEST} kgs.`, 422);
  return {
    productItemList,
    orderAmount,
    orderQuantity: Number(orderQuantity),
    orderDeliveryMode: order.orderDeliveryMode,
    orderPaymentMode: order.orderPaymentMode,
    userAddress: order.orderAddress,
    updatedAt: new Date().toISOString(),
  };
}

export function ordersApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { accounts, orders } = town;
  const find = (account: Account, id: string | undefined) => findOrder(town, account, id);
  const api = Router();

  /** A single order tells where its shop is, and what it has in its wallet. */
  function withShop(order: StoredOrder) {
    if (!order.vendorId) return order;
    const { storeAddress, walletBalance } = findShop(town, order.vendorId._id);
    return { ...order, vendorId: { ...order.vendorId, storeAddress, walletBalance } };
  }

  api.use((_request, _response, next) => {
    orders.forEach((order) => {
      catchUp(order);
      settleCharge(town, order);
    });
    next();
  });

  api.post(
    '/order/',
    signedIn<CallOrderRequest>((seller, { body }) => {
      const shop = findShop(town, actingFor(seller));
      const buyer = accounts.find(({ _id }) => _id === body.userId);
      if (body.vendorId !== seller._id || !buyer || !body.orderRoomId) {
        throw new Refusal('Orders are taken in calls with buyers.', 422);
      }
      const content = checked(body);
      const { latitude, longitude } = body.orderAddress ?? {};
      const shipping = Number(courierCheck(town, shop, { latitude, longitude }).price ?? 0);
      orders.unshift({
        ...content,
        ...orderIds(town.newNumber()),
        orderStatus: 'order-place',
        orderMode: body.orderMode,
        orderDescription: body.orderDescription,
        orderRoomId: body.orderRoomId,
        totalWeight: body.totalWeight,
        shippingAmount: shipping,
        shippingDetails: { totalShippingCharges: shipping, deductedFromWallet: shipping },
        vendorId: shop,
        userId: buyer,
        buyerName: buyer.name,
        buyerPhoneNumber: buyer.mobile,
        createdBy: shop._id,
        addressAddedBy: buyer._id,
        createdAt: content.updatedAt,
      });
      return { success: true, message: 'Order created successfully!' };
    }),
  );

  api.put(
    '/order/updateorder/:id',
    signedIn<CallOrderRequest | OwnDelivery>((seller, { params, body }) => {
      const order = find(seller, params.id);
      if ('productItemList' in body) Object.assign(order, checked(body));
      else bringOrder(order, body as OwnDelivery);
      return { success: true, message: 'Order updated successfully!', data: withShop(order) };
    }),
  );

  api.put(
    '/order/:id',
    signedIn<PickUpRequest>((account, { params, body }) => {
      const order = find(account, params.id);
      const isReady = ['payment-completed', 'order-place'].includes(order.orderStatus ?? '');
      if (body.orderStatus !== 'order-ready-to-pickup' || !isReady) {
        throw new Refusal('This order can not be changed any more.', 409);
      }
      const { orderStatus, orderDeliveryMode = order.orderDeliveryMode, deliveryAmount } = body;
      const isByCourier = orderDeliveryMode !== 'SelfDelivery';
      if (isByCourier) holdCharge(town, order, rupees(deliveryAmount) || shopsShare(order));
      Object.assign(order, {
        orderStatus,
        orderDeliveryMode,
        pickUpAskedAt: isByCourier ? Date.now() : undefined,
      });
      catchUp(order);
      return { success: true, message: 'Order updated successfully!', data: order };
    }),
  );

  api.post(
    '/dunzo/deliverystatus',
    signedIn<{ tid: string }>((account, { body }) => {
      const order = find(account, body.tid);
      // That is how the operator's servers say that no courier is booked.
      if (!order.deliveryVendorStatus) {
        return { success: false, message: "Cannot read property 'data' of undefined" };
      }
      return {
        success: true,
        message: 'Delivery status recived successfully.',
        data: courierStatus(order),
      };
    }),
  );

  api.delete(
    '/order/:id',
    signedIn((seller, { params }) => {
      orders.splice(orders.indexOf(find(seller, params.id)), 1);
      return { success: true, message: 'Order deleted successfully!' };
    }),
  );

  api.post(
    '/order/get-orders',
    signedIn<{ page: number; requestType?: OrderListType }>((account, { body }) => {
      const id = actingFor(account);
      const { requestType, page } = body;
      const isWanted = requestType
        ? lists[requestType]
        : ({ vendorId, userId }: StoredOrder) => [vendorId?._id, userId?._id].includes(id);
      return {
        success: true,
        message: 'Orders listed successfully!',
        data: paged(
          orders.filter((order) => isWanted(order, id)),
          page,
        ),
      };
    }),
  );

  api.get(
    '/order/:id',
    signedIn((account, { params }) => ({
      success: true,
      message: 'Order fetched successfully!',
      data: withShop(find(account, params.id)),
    })),
  );

  api.post(
    '/order/cancel-order',
    signedIn<{ orderId: string }>((account, { body }) => {
      const order = find(account, body.orderId);
      if (OVER.includes(order.orderStatus ?? '')) {
        throw new Refusal('This order can not be cancelled any more.', 409);
      }
      const buyer = accounts.find(({ _id }) => _id === order.userId?._id);
      if (isPaid(order)) countStock(town, order, 1);
      if (buyer && isPaid(order)) {
        refundCoins(town, buyer, Number(order.coinAmount ?? 0), 'Your order was cancelled');
      }
      Object.assign(order, {
        orderStatus: 'order-cancelled',
        cancelledBy: 'toviuser',
        pickUpAskedAt: undefined,
      });
      return { success: true, message: 'Order cancelled successfully!', data: order };
    }),
  );

  return api;
}

/*
 * Creates orders in one of three kinds, which differ in who the buyer is, what is checked and what
 * follows. The route picks the kind from the request, settles shop and buyer, and looks through
 * their new orders: a live one may be returned in place of another, and unpaid drafts lapse. Then
 * the order goes to the front of town.orders, and the kind's follow does the rest, such as sending
 * the link, spending coins or counting stock. A failed check throws a Refusal before the order is
 * stored.
 */
import { pick } from 'es-toolkit/object/pick';
import { Router } from 'express';

import type { OrderStatus } from '@/model/records/orders';
import { goodsAmount, rupees, WALLET_SHARE } from '@/orders/rules';
import type { OfflineOrderRequest } from '@/services/api/endpoints/orders';

import type { Account, Town } from '../../town';
import { COUNTRY_CODE, person } from '../../town/people/accounts';
import { spendCoins } from '../../town/payments/coins';
import { orderIds, type StoredOrder } from '../../town/orders';
import { catalogueOrder, countStock } from '../shops/catalogue';
import { handlersFor, Refusal } from '../handlers';
import { lapse } from './deliveries';
import { sendLink } from './linkOrders';
import { findEmployer, isShop } from '../shops/shops';

export interface OrderRequest {
  town: Town;
  /** Whoever asks: the buyer himself, or for an order by link somebody of the shop. */
  maker: Account;
  shop: Account;
  body: OfflineOrderRequest;
}

interface OrderKind {
  buyer: (request: OrderRequest) => Account;
  /** Refused while the buyer waits for another parcel of this shop. */
  isRefusedWhileLive?: boolean;
  /** What such an order holds beside what all have; throws a `Refusal` for what can't be. */
  details?: (request: OrderRequest, buyer: Account) => Partial<StoredOrder>;
  /** Done once the order is there. */
  follow?: (order: StoredOrder, request: OrderRequest) => void;
}

/**
 * drafted is not among them, so an unpaid attempt doesn't block a new order and can be replaced by
 * it.
 */
const LIVE: StoredOrder['orderStatus'][] = [
  'order-place',
  'payment-completed',
  'order-ready-to-pickup',
  'order-pickup',
  'order-processing',
  'order-dispatch',
] satisfies OrderStatus[];

/** A new phone number gets an account, which waits there for its owner. */
function customer({ town, body }: OrderRequest): Account {
  // The number has to come as exactly ten digits without the country code, whereas accounts are
  // searched with the code in front, hence the join in the look-up.
  const mobile = body.buyerPhoneNumber;
  if (!/^\d{10}$/.test(mobile)) throw new Refusal('Please enter a valid mobile number', 422);
  const known = town.accounts.find(({ phone }) => phone === COUNTRY_CODE + mobile);
  if (known && isShop(known)) throw new Refusal('This number belongs to a Tovi seller.', 409);
  if (known) return known;
  const details = { name: body.buyerName, isNew: true, isProfileComplete: false };
  const account = person(town.newId('tovi_user'), 'user', mobile, details);
  town.accounts.push(account);
  return account;
}

const byLink: OrderKind = {
  buyer: customer,
  isRefusedWhileLive: true,
  details({ shop, body }, buyer) {
    const { productItemList, orderAmount, addressAddedBy, shippingAmount } = body;
    // An amount that rupees turns into 0 is refused, and the comparison is strict, so orderAmount
    // has to equal the result of goodsAmount in type as well.
    if (!rupees(orderAmount) || orderAmount !== goodsAmount(productItemList)) {
      throw new Refusal('The amount of the order is not that of its items.', 422);
    }
    // The wallet bears the smaller of the shipping charge and WALLET_SHARE, so not more than the
    // charge itself.
    const totalShippingCharges = rupees(shippingAmount);
    // These fields are spread last into the new order and so replace its defaults: createdBy
    // becomes the shop in place of the buyer.
    return {
      createdBy: shop._id,
      addressAddedBy: addressAddedBy === 'seller' ? shop._id : buyer._id,
      shippingDetails: {
        totalShippingCharges,
        deductedFromWallet: Math.min(totalShippingCharges, WALLET_SHARE),
      },
    };
  },
  follow(order, { town }) {
    // A draft waits until its seller has paid for the delivery.
    if (order.orderStatus !== 'drafted') sendLink(town, order);
  },
};

const pickUp: OrderKind = {
  buyer: ({ maker }) => maker,
  isRefusedWhileLive: true,
  details({ body }, buyer) {
    const { coinAmount = 0, freeDelivery, actualShippingAmount, shippingAmountDiscount } = body;
    // The whole balance may be used: of 50 coins, 50 pass and 51 are refused. Nothing is taken
    // yet; follow spends them once the order is stored.
    if (Number(coinAmount) > buyer.coins.balance) throw new Refusal('You have too few coins.', 409);
    return {
      coinAmount,
      freeDelivery,
      actualShippingAmount: rupees(actualShippingAmount),
      shippingAmountDiscount: rupees(shippingAmountDiscount),
    };
  },
  follow({ orderStatus, coinAmount }, { maker, town }) {
    // Those of a draft are spent with the payment of the rest.
    if (orderStatus === 'payment-completed')
      spendCoins(town, maker, Number(coinAmount), { activityMessage: 'Coins used for a delivery' });
  },
};

const kinds = {
  byLink,
  pickUp,
  catalogue: {
    // This kind sets no isRefusedWhileLive, so a buyer can have several live catalogue orders at
    // one shop.
    buyer: ({ maker }) => maker,
    details: catalogueOrder,
    follow(order, { town }) {
      if (order.orderStatus === 'payment-completed') countStock(town, order, -1);
    },
  },
} satisfies Record<string, OrderKind>;

/**
 * createdFrom goes first, so an order from microwebsite is a catalogue order even if createdBy
 * equals vendorId. The ids are compared as they were sent, not with the account that findEmployer
 * returns.
 */
function kindOf({ createdFrom, createdBy, vendorId }: OfflineOrderRequest): OrderKind {
  if (createdFrom === 'microwebsite') return kinds.catalogue;
  return createdBy === vendorId ? kinds.byLink : kinds.pickUp;
}

/** Orders that are made outside of calls. */
export function createdOrdersApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const { orders } = town;

  const newOrders = (shop: Account, buyer: Account) =>
    orders.filter(
      ({ isNew, vendorId, userId }) =>
        isNew && vendorId?._id === shop._id && userId?._id === buyer._id,
    );

  return Router().post(
    '/order/create-order-offline-v2',
    signedIn<OfflineOrderRequest>((maker, { body }) => {
      if (body.createdBy !== maker._id) throw new Refusal('Please login to continue.', 401);
      const kind = kindOf(body);
      const shop = findEmployer(town, body.vendorId);
      const request = { town, maker, shop, body };
      const buyer = kind.buyer(request);
      const earlier = newOrders(shop, buyer);
      const live = earlier.find(({ orderStatus }) => LIVE.includes(orderStatus));
      // Answers with success and the order that is there already; nothing is created and no draft
      // lapses.
      if (live && kind.isRefusedWhileLive) {
        const message = 'An order of this customer is in process already.';
        return { success: true, orderAlreadyInProcess: true, message, data: live };
      }
      const now = new Date().toISOString();
      // Later entries win: the picked fields of the body, then ids and defaults, then the kind's
      // details. As details runs here, its Refusal comes before any draft lapses.
      const order: StoredOrder = {
        ...pick(body, [
          'buyerName',
          'buyerPhoneNumber',
          'orderAmount',
          'orderDeliveryMode',
          'orderDescription',
          'orderExpiresTime',
          'orderMode',
          'productItemList',
          'userAddress',
        ]),
        ...orderIds(town.newNumber()),
        isNew: true,
        orderStatus: body.orderStatus as OrderStatus,
        orderPaymentMode: body.orderPaymentMode || undefined,
        orderQuantity: Number(body.orderQuantity),
        totalWeight: Number(body.totalWeight),
        shippingAmount: rupees(body.shippingAmount),
        vendorId: shop,
        userId: buyer,
        createdBy: buyer._id,
        addressAddedBy: buyer._id,
        createdAt: now,
        updatedAt: now,
        ...kind.details?.(request, buyer),
      };
      // It takes the place of an attempt that was not paid.
      earlier
        .filter(
          ({ orderStatus, createdBy }) =>
            orderStatus === 'drafted' && createdBy === order.createdBy,
        )
        .forEach(lapse);
      // The earlier orders were gathered before this, so a new draft can't lapse itself. It has to
      // be stored before follow runs, which acts on an order that exists.
      orders.unshift(order);
      kind.follow?.(order, request);
      return { success: true, message: 'Order created successfully!', data: order };
    }),
  );
}

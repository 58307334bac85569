/*
 * Makes the orders between one customer and one shop, with their times counted back from a given
 * moment. A base order holds the defaults, and narrower helpers for calls, payments, couriers,
 * pick-ups, rewards and catalogue carts add their own details on top. The lists of these carry no
 * ids; ordersAt adds them at the very end, from each order's position. Parts that do not depend on
 * the time, such as the address, the shop and the courier, are made once at module level and
 * shared by the orders.
 */
import { pick } from 'es-toolkit/object/pick';

import type { CourierStatus, OrderItem, OrderRecord } from '@/model/records/orders';
import { goodsAmount } from '@/orders/rules';

import type { Account } from './people/accounts';
import { addressBooks } from './people/addresses';
import { pageAddress } from './pages';
import { picture } from './pictures';
import { rewards } from './payments/rewards';
import { sellers } from './shops/shops';

export interface StoredOrder extends OrderRecord {
  /** The call that it was taken in. */
  orderRoomId?: string;
  /** Made while the servers run. The orders of the beginning keep nobody from a new one. */
  isNew?: boolean;
  /** When the shop asked for the courier, in milliseconds. */
  pickUpAskedAt?: number;
  /** What the gateway took for a reward, and when, in milliseconds. */
  gatewayPayment?: { id: string; at: number };
}

const MINUTE = 60_000;
/**
 * Mind the units: MINUTE is in milliseconds, but HOUR and DAY are in minutes, 60 and 1440, because
 * the helpers below take ages in minutes.
 */
const HOUR = 60;
const DAY = 24 * HOUR;

const home = addressBooks['account-meera']?.[0];
/**
 * Stays undefined if the customer has no address book or an empty one. Otherwise the tag is
 * repeated as addressType and the coordinates are lifted out of the region to the top level.
 */
const userAddress = home && {
  ...home,
  addressType: home.tag,
  latitude: home.region?.latitude,
  longitude: home.region?.longitude,
};

/**
 * The cast claims that there is a first seller, and nothing checks it. That seller must remain
 * 'account-asha', since the orders below name this id as their creator.
 */
const [asha] = sellers as [Account];

const fromAshaToMeera = {
  vendorId: pick(asha, ['_id', 'storeName', 'phone', 'photo', 'storeAddress']),
  userId: { _id: 'account-meera', name: 'Meera Talvadi', phone: '+915000000001' },
  buyerName: 'Meera Talvadi',
  buyerPhoneNumber: '5000000001',
  userAddress,
};

/**
 * Network orders show this same courier, by name and phone, so a change here reaches both kinds of
 * orders.
 */
export const courier = {
  name: 'Kiran Dhole',
  phone: '+915200000001',
  profilePicture: picture('man-medium-dark'),
};

const fudge = { name: 'Milk fudge squares', price: 380 };
const laddoo = { name: 'Saffron laddoo', price: 330 };
const cookies = { name: 'Coconut cookies', price: 180 };
const giftBox = { name: 'Wedding gift box, 24 pieces, with a card and a ribbon', price: 1249.5 };

/**
 * Whole product records for carts, unlike the plain name and price above. The cart totals further
 * down are written by hand and must match: two laddoo at 330 and one fudge at 1140.5 make 1800.5
 * and three pieces, and twice 500 grams plus 1.5 kilograms make 2.5.
 */
const sweets = {
  laddoo: {
    _id: 'product-asha-1',
    productName: 'Saffron laddoo',
    productImages: [picture('cookie')],
    weight: 500,
    weightUnit: 'GRAMS',
    quantity: 0,
    status: 'active' as const,
  },
  fudge: {
    _id: 'product-asha-2',
    productName: 'Milk fudge squares',
    productImages: [picture('custard')],
    weight: 1.5,
    weightUnit: 'KG',
    quantity: 0,
    status: 'active' as const,
  },
};

/**
 * The status is the one field without a default in the base order, so the type demands it.
 */
type Details = Partial<StoredOrder> & Pick<StoredOrder, 'orderStatus'>;

/** The ids of an order with this number, and the link by which it opens. */
export function orderIds(number: number | string) {
  // 102 gives 'order-102' and 'tovi_100102'. A string goes into _id as it stands but is converted
  // for orderId, so '007' and '7' would differ in _id and share an orderId. Text that is no number
  // ends as 'tovi_NaN'.
  const orderId = `tovi_${100_000 + Number(number)}`;
  return { _id: `order-${number}`, orderId, orderLink: `/oo?id=${orderId}` };
}

/** Each order as of the moment at which the servers start. */
export function ordersAt(now: number): StoredOrder[] {
  const ago = (minutes: number) => new Date(now - minutes * MINUTE).toISOString();

  // Details are spread last and shallowly, so they win over every default, and a shippingDetails
  // given there replaces the whole object. Whoever passes no goods has to set the amount in the
  // details if it should not come from an empty list.
  const order = (minutes: number, goods: OrderItem[], details: Details) => ({
    ...fromAshaToMeera,
    orderMode: 'Offline' as const,
    orderPaymentMode: 'ToviPayment' as const,
    orderDeliveryMode: 'ToviDelivery' as const,
    orderAmount: goodsAmount(goods),
    orderQuantity: goods.length,
    productItemList: goods,
    totalWeight: 1,
    orderExpiresTime: 3 * HOUR,
    shippingAmount: 45,
    shippingDetails: { totalShippingCharges: 45, deductedFromWallet: 45, paidThroughRazorpay: 0 },
    createdBy: 'account-asha',
    addressAddedBy: 'account-asha',
    createdAt: ago(minutes),
    updatedAt: ago(minutes),
    ...details,
  });

  // The call ends two minutes after the order is made: one of 12 minutes ago has a call that ended
  // 10 minutes ago. Ages under two minutes would put that end in the future.
  const inCall = (minutes: number, goods: OrderItem[], details: Details) =>
    order(minutes, goods, {
      orderMode: 'VideoCall',
      addressAddedBy: 'account-meera',
      roomDetails: { callEndAt: ago(minutes - 2) },
      ...details,
    });

  // Takes the age of the payment, not of the order. Keep it no larger than the order's age, or the
  // payment comes before the order; 25 with paid(20) means paid after five minutes.
  const paid = (minutes: number) => ({
    razorPayTransactionId: 'pay_Tovi4Sandbox',
    orderTracking: [{ status: 'payment-completed' as const, createdAt: ago(minutes) }],
  });

  /** The courier went on every ten minutes. */
  const delivery = (minutes: number, ...steps: CourierStatus[]) => ({
    courierinfo: courier,
    deliveryPartnerTaskId: 'task-1',
    deliveryVendorStatus: steps.at(-1),
    trackingUrl: pageAddress('tracking'),
    toviDeliveryStatusTracker: steps.map((status, index) => ({
      status,
      createdAt: ago(minutes - index * 10),
    })),
  });
  // Steps run from oldest to newest, and the last one becomes the vendor status. Starting 160
  // minutes ago, a second step falls 150 minutes ago, so the start needs at least ten minutes for
  // each further step.
  const delivered = ['courier_assigned', 'parcel_picked_up', 'parcel_delivered'] as const;

  // Replaces the base order's 'account-asha' in both fields, for orders that the customer began
  // herself.
  const byMeera = { createdBy: 'account-meera', addressAddedBy: 'account-meera' };
  // These have no goods to add up, so the amount of 650 is stated here.
  const pickUp = {
    ...byMeera,
    orderPaymentMode: 'SelfPayment',
    orderDescription: 'Gifts',
    orderAmount: 650,
    totalWeight: 6,
    actualShippingAmount: 45,
  } as const;
  // The explicit undefined is needed: without it, the shop from fromAshaToMeera would remain on
  // the reward.
  const reward = {
    ...byMeera,
    vendorId: undefined,
    orderMode: 'Reward',
    orderStatus: 'payment-completed',
  } as const;

  // The position decides the number, not the age: the last entry is number 1. Put new entries at
  // the front, since one inserted further down shifts the ids of all those before it.
  const orders: Omit<StoredOrder, '_id' | 'orderId'>[] = [
    order(5, [cookies], { orderStatus: 'order-place' }),
    order(25, [fudge, laddoo], { orderStatus: 'payment-completed', ...paid(20) }),
    // The courier gives such heavy parcels up.
    order(40, [giftBox, giftBox], {
      orderStatus: 'payment-completed',
      totalWeight: 15,
      ...paid(35),
    }),
    inCall(12, [laddoo], { orderStatus: 'order-place' }),
    inCall(15, [fudge], { orderStatus: 'order-place', orderPaymentMode: 'SelfPayment' }),
    order(50, [giftBox], {
      orderStatus: 'drafted',
      shippingAmount: 95,
      shippingDetails: { totalShippingCharges: 95, deductedFromWallet: 60 },
    }),
    order(55, [laddoo], { orderStatus: 'payment-initiated' }),
    order(65, [cookies], { orderStatus: 'payment-failed' }),
    order(70, [cookies, laddoo], { orderStatus: 'order-ready-to-pickup', pickUpAskedAt: now }),
    order(3 * HOUR, [fudge], {
      orderStatus: 'order-pickup',
      ...paid(170),
      ...delivery(160, 'courier_assigned', 'parcel_picked_up'),
    }),
    order(DAY, [laddoo], { orderStatus: 'order-processing', ...paid(DAY) }),
    order(DAY, [cookies, fudge], { orderStatus: 'order-dispatch', ...paid(DAY) }),
    inCall(2 * DAY, [fudge, laddoo], {
      orderStatus: 'order-delivered',
      orderPaymentMode: 'SelfPayment',
      ...delivery(2 * DAY - 30, ...delivered),
    }),
    order(3 * DAY, [giftBox], {
      orderStatus: 'order-returned',
      addressAddedBy: 'account-meera',
      shippingAmount: 95,
      shippingDetails: {
        totalShippingCharges: 95,
        deductedFromWallet: 60,
        paidThroughRazorpay: 35,
      },
      ...paid(3 * DAY),
    }),
    order(4 * DAY, [cookies], { orderStatus: 'order-cancelled', cancelledBy: 'toviuser' }),
    order(5 * DAY, [laddoo], { orderStatus: 'order-cancelled', cancelledBy: 'deliverypartner' }),
    order(6 * DAY, [fudge], { orderStatus: 'orderCancelled', cancelledBy: 'orderexpired' }),
    order(7 * DAY, [cookies], { orderStatus: 'order-expired' }),
    inCall(9 * DAY, [laddoo], { orderStatus: 'order-expired' }),

    order(30, [], { ...pickUp, orderStatus: 'payment-completed', ...paid(30) }),
    order(2 * HOUR, [], {
      ...pickUp,
      orderStatus: 'order-ready-to-pickup',
      ...delivery(100, 'courier_assigned'),
    }),
    order(3 * DAY, [], {
      ...pickUp,
      orderStatus: 'order-delivered',
      ...delivery(3 * DAY - 20, ...delivered),
    }),
    order(5 * DAY, [], { ...pickUp, orderStatus: 'order-cancelled', cancelledBy: 'toviuser' }),
    order(6 * DAY, [], {
      ...reward,
      rewardType: 'coupon',
      couponCode: 'SWEET-2027',
      coinAmount: 500,
      productDetails: rewards.find(({ type }) => type === 'coupon'),
    }),
    order(8 * DAY, [], {
      ...reward,
      rewardType: 'product',
      coinAmount: 1500,
      productDetails: rewards.find(({ type }) => type === 'product'),
      shippingAmount: 49,
      razorPayTransactionId: 'pay_Tovi4Sandbox',
      trackingUrl: `${pageAddress('tracking')}?id=TOVI0001`,
    }),
  ];

  /** From the shop's catalogue; the seller has yet to choose who brings them. */
  const fromCatalogue = (minutes: number, details: Partial<StoredOrder>) =>
    order(minutes, [], {
      ...byMeera,
      createdFrom: 'microwebsite',
      orderStatus: 'payment-completed',
      orderDeliveryMode: null,
      orderAmount: 1800.5,
      orderQuantity: 3,
      cartItem: [
        { id: sweets.laddoo, quantity: { count: 2 }, price: 330 },
        { id: sweets.fudge, quantity: { count: 1 }, price: 1140.5 },
      ],
      totalWeight: 2.5,
      actualShippingAmount: 45,
      ...details,
    });
  const catalogueOrders = [
    fromCatalogue(10, { ...paid(9), websiteOrderServiceability: { freeDelivery: true } }),
    fromCatalogue(20, { orderPaymentMode: 'SelfPayment' }),
  ];

  // Catalogue orders count down from 102, the others from the length of their list. That list must
  // stay at 100 entries or fewer, or its first ids would equal those of the catalogue orders. The
  // ids are spread last, so details cannot replace them.
  return [
    ...catalogueOrders.map((details, index) => ({ ...details, ...orderIds(102 - index) })),
    ...orders.map((details, index) => ({ ...details, ...orderIds(orders.length - index) })),
  ];
}

import { clamp } from 'es-toolkit/math/clamp';

import type { LoginRecord } from '@/model/records/accounts';
import type { DeliveryAddress } from '@/model/records/locations';
import type { CourierStatus, OrderRecord, OrderStatus } from '@/model/records/orders';
import { serverNow } from '@/services/serverClock';

import { hasAddressOfSeller, isSameAccount, rupees } from '../rules';
import { hasReached, isCancelled, isDelivered, isPaid } from '../vocabulary';

type Order = Partial<OrderRecord>;

/** Who looks at an order. */
export interface Viewer {
  /** Missing for whoever has no part in it. */
  side?: 'buyer' | 'shop' | 'agent' | undefined;
  isOwnPurchase: boolean;
}

/** Sellers buy, too, and get to what they bought or sold in many ways: the order says who they are. */
export function viewerOf(order: Order, { _id, role }: LoginRecord, isOpenedAsPurchase: boolean) {
  const sideOf = (): Viewer['side'] => {
    if (isSameAccount(order.userId?._id, _id)) return 'buyer';
    if (isSameAccount(order.vendorId?._id, _id)) return 'shop';
    return role === 'agent' ? role : undefined;
  };
  const side = sideOf();
  return { side, isOwnPurchase: side ? side === 'buyer' : isOpenedAsPurchase };
}

/** Whether the buttons that serve an order are for the viewer. */
export const sells = ({ side }: Viewer) => side === 'shop' || side === 'agent';

export const isPaidToShop = ({ orderPaymentMode }: Order) => orderPaymentMode !== 'ToviPayment';

const STEPS: (OrderStatus | CourierStatus | undefined)[] = [
  'order-place',
  'payment-completed',
  'parcel_picked_up',
  'parcel_delivered',
];

/** The last step reached, counted from 0; -1 for none. What is known of the courier goes first. */
export function statusIndex(order: Order): number {
  const { orderStatus, deliveryVendorStatus, toviDeliveryStatusTracker } = order;
  if (isCancelled(order)) return -1;
  if (deliveryVendorStatus === 'looking_for_courier') return 1;
  if (deliveryVendorStatus === 'runner_cancelled') return 1;
  if (hasReached(order, 'parcel_delivered')) return 3;
  if (hasReached(order, 'parcel_picked_up')) return 2;
  if (toviDeliveryStatusTracker?.length && isDelivered(order)) return 3;
  return orderStatus === 'order-ready-to-pickup' ? 1 : STEPS.indexOf(orderStatus);
}

/** Whether somebody brings the order, and has not given it up. */
export const hasCourier = ({ courierinfo, deliveryVendorStatus }: Order) =>
  Boolean(courierinfo?.name) && deliveryVendorStatus !== 'runner_cancelled';

/** What stands at the foot of the summary: the time that is left to pay, and a way to cancel. */
export function expiryLine(order: Order, viewer: Viewer, secondsLeft: number) {
  const isPlaced = order.orderStatus === 'order-place';
  const isCounting = isPlaced && !isPaidToShop(order) && secondsLeft > 0;
  return {
    hasTime: isCounting && !sells(viewer),
    canCancel: isCounting || (isPlaced && isPaidToShop(order) && sells(viewer)),
  };
}

/** How long buyers have to pay, and shops to find another courier. */
const WINDOW_SECONDS = 3600;

/** The seconds that are left; 0 when they are over or never began. */
export const windowSince = (start = '', seconds = WINDOW_SECONDS) =>
  clamp(seconds - (serverNow() - Date.parse(start)) / 1000, 0, seconds) || 0;

/** Whether the shop can ask for the courier. */
export function awaitsPickUp(order: Order): boolean {
  const { orderStatus, orderPaymentMode } = order;
  if (order.orderDeliveryMode !== 'ToviDelivery' || !order.userAddress?.address_line1) return false;
  if (order.orderMode === 'Offline') return orderStatus === 'payment-completed';
  if (order.deliveryPartnerTaskId) return false;
  return orderPaymentMode === 'ToviPayment'
    ? orderStatus === 'payment-completed' && Boolean(order.razorPayTransactionId)
    : orderPaymentMode === 'SelfPayment' && orderStatus === 'order-place';
}

/** City, state and pincode, as far as the formatted address doesn't name them. */
export function placeLine({ address_line2: line, city, state, zipcode }: DeliveryAddress): string {
  const missing = (part: string | number | undefined) =>
    line && part && !line.includes(`${part}`) ? `${part}` : '';
  const place = [city, state].map(missing).filter(Boolean).join(', ');
  return [place, missing(zipcode)].filter(Boolean).join('- ');
}

interface ShippingLine {
  label: string;
  amount: number;
  /** Says how the charge above it was paid. */
  isNote?: boolean;
}

/** How the courier was paid, for those whom it concerns. */
export function shippingLines(order: Order, viewer: Viewer): ShippingLine[] {
  const isBuyer = viewer.side === 'buyer';
  const paysCourier = isBuyer && order.orderStatus !== 'order-place' && !hasAddressOfSeller(order);
  const isShown = paysCourier || (!isBuyer && hasAddressOfSeller(order));
  if (!isShown || !order.shippingAmount || order.orderDeliveryMode !== 'ToviDelivery') return [];

  const {
    totalShippingCharges: total = 0,
    deductedFromWallet = 0,
    paidThroughRazorpay = 0,
  } = order.shippingDetails ?? {};
  return [
    { label: 'Shipping Charges levied', amount: total },
    ...(paysCourier ? [{ label: 'Shipping Charges', amount: paidThroughRazorpay }] : []),
    {
      label: `Deducted from ${isBuyer ? "seller's " : ''}wallet`,
      amount: Math.min(rupees(total), rupees(deductedFromWallet)),
      isNote: true,
    },
    { label: 'Paid through payment gateway', amount: paidThroughRazorpay, isNote: true },
  ];
}

/** What can be done with an order at the foot of its page. */
export type Foot = 'contact' | 'serve' | 'review';

export function footOf(order: Order, viewer: Viewer): Foot | undefined {
  if (isCancelled(order)) return 'contact';
  if (order.orderStatus === 'payment-failed') return undefined;
  if (sells(viewer)) {
    return hasReached(order, 'courier_assigned') || isDelivered(order) ? undefined : 'serve';
  }
  if (order.orderStatus === 'order-place') return isPaidToShop(order) ? 'contact' : undefined;
  return isPaid(order) ? 'review' : undefined;
}

/** Whom the viewer can call about an order. */
export const otherSide = (order: Order, { side }: Viewer) =>
  side === 'shop'
    ? { isCustomer: true, phone: order.userId?.phone }
    : { isCustomer: false, phone: order.vendorId?.phone };

/** Without the country code, as phones of the country dial it. */
export function localNumber(phone = ''): string {
  const digits = phone.replaceAll('+', '');
  return digits.length >= 12 ? digits.slice(2) : digits;
}

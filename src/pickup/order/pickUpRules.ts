import type { DeliveryAddress } from '@/model/records/locations';
import type { StoreAddress } from '@/model/records/locations';
import type { CourierStatus, OrderRecord, OrderStatus } from '@/model/records/orders';
import type { Viewer } from '@/orders/page/orderRules';
import { goodsAmount, PAISE, isCashOnDelivery, isFromCatalogue, rupees } from '@/orders/rules';
import { hasReached, isCancelled, isDelivered, isUnpaid } from '@/orders/vocabulary';

type Order = Partial<OrderRecord>;

const SEARCHING: (CourierStatus | undefined)[] = ['looking_for_courier', 'runner_cancelled'];

type Step = [status: OrderStatus | CourierStatus, label: string];

const buyerSteps: Step[] = [
  ['order-ready-to-pickup', 'Searching for courier...'],
  ['courier_assigned', 'Courier Assigned'],
  ['parcel_picked_up', 'Order Picked-Up'],
  ['parcel_delivered', 'Order Completed'],
];

const shopSteps: Step[] = [
  ['payment-completed', 'ORDER RECEIVED'],
  ['order-ready-to-pickup', 'PICK UP INITIATED'],
  ['parcel_picked_up', 'Order Picked-Up'],
  ['parcel_delivered', 'Order Completed'],
];

/** What is known of the courier goes before the order's own status. */
function statusOf(order: Order, isBuyer: boolean) {
  const { deliveryVendorStatus, orderStatus, toviDeliveryStatusTracker: tracker } = order;
  if (SEARCHING.includes(deliveryVendorStatus)) return 'order-ready-to-pickup';
  if (hasReached(order, 'parcel_delivered')) return 'parcel_delivered';
  if (hasReached(order, 'parcel_picked_up')) return 'parcel_picked_up';
  if (isBuyer && hasReached(order, 'courier_assigned')) return 'courier_assigned';
  return tracker?.length && isDelivered(order) ? 'parcel_delivered' : orderStatus;
}

/** The last step that an order has reached, counted from 0, or -1 for none, and what it is called. */
export function progressOf(order: Order, isBuyer: boolean): { step: number; label: string } {
  const steps = isBuyer ? buyerSteps : shopSteps;
  const status = statusOf(order, isBuyer);
  const step = steps.findIndex(([reached]) => reached === status);
  const isByShop = step === 0 && isBuyer && order.orderDeliveryMode === 'SelfDelivery';
  const label = isByShop ? 'PICK UP INITIATED' : (steps[step]?.[1] ?? 'Pick Up Not Initiated');
  return { step, label: isCancelled(order) ? 'ORDER CANCELLED' : label };
}

const hasCourier = (order: Order) =>
  hasReached(order, 'courier_assigned') || hasReached(order, 'parcel_picked_up');

/** Whether the buyer waits for a courier to be found. */
export const awaitsCourier = (order: Order) =>
  order.orderStatus === 'order-ready-to-pickup' &&
  order.orderDeliveryMode !== 'SelfDelivery' &&
  !hasCourier(order) &&
  !order.courierinfo?.name;

/** Where the courier can be followed, while there is something to follow. */
export function trackingOf(order: Order): string {
  const isOver =
    isCancelled(order) ||
    order.orderStatus === 'order-delivered' ||
    hasReached(order, 'parcel_delivered');
  return isOver ? '' : (order.trackingUrl ?? '');
}

/** Whether the seller is on his own way with a catalogue order. */
export const isBroughtByShop = (order: Order) =>
  isFromCatalogue(order) &&
  order.orderDeliveryMode === 'SelfDelivery' &&
  !isCancelled(order) &&
  order.deliveryVendorStatus !== 'parcel_delivered';

/** What can be done with an order as it stands, and by whom. */
export function actionsOf(order: Order, { side }: Viewer) {
  if (!side) return { canStart: false, canCancel: false };
  const isBuyer = side === 'buyer';
  const isOut = isDelivered(order) || order.deliveryVendorStatus === 'parcel_picked_up';
  return {
    // Buyers send for what they have bought themselves; a shop sends what was ordered from it.
    canStart: order.orderStatus === 'payment-completed' && isBuyer !== isFromCatalogue(order),
    canCancel:
      (isBuyer || isFromCatalogue(order)) && !isCancelled(order) && !hasCourier(order) && !isOut,
  };
}

const dashed = (...parts: (string | number | undefined)[]) => parts.filter(Boolean).join('-');

export const shopPlace = ({ address2, city, state, pincode }: StoreAddress = {}) =>
  dashed([address2, city, state].filter(Boolean).join(','), pincode);

export const dropPlace = ({ address_line2, zipcode }: DeliveryAddress = {}) =>
  dashed(address_line2, zipcode);

export function weightText(order: Order): string {
  const weight = order.totalWeight || 6;
  if (isFromCatalogue(order)) return `${weight} kg`;
  return `${weight === 6 ? '0' : '6.01'} to ${weight} kgs`;
}

interface PaymentLine {
  label: string;
  value: string;
  isDiscount?: boolean;
}

const inRupees = (label: string, amount: number, isDiscount = false): PaymentLine => ({
  label,
  value: `₹${amount}`,
  isDiscount,
});

function amountLabel(order: Order): string {
  if (isCashOnDelivery(order)) return 'Cash on Delivery';
  return isUnpaid(order) ? 'Payable Amount' : 'Amount Paid';
}

/** How an order was paid, or will be. */
export function paymentLines(order: Order): PaymentLine[] {
  if (order.freeDelivery) return [{ label: 'Free Delivery', value: '' }];
  const { coinAmount, orderAmount: goods } = order;
  const isCatalogue = isFromCatalogue(order);
  const paid = inRupees(
    amountLabel(order),
    goodsAmount([
      { price: order.shippingAmount },
      { price: isCatalogue ? goods : 0 },
      // A coin is worth a paisa.
      { price: -rupees(coinAmount) / PAISE },
    ]),
  );
  if (rupees(coinAmount)) return [{ label: 'Coins Paid', value: `${coinAmount}` }, paid];

  const charge = rupees(order.actualShippingAmount);
  const discount = rupees(order.shippingAmountDiscount);
  const percent = ((discount * 100) / (charge || discount)).toFixed(2);
  return [
    ...(isCatalogue && rupees(goods) ? [inRupees('Order Amount', rupees(goods))] : []),
    inRupees('Delivery charges', charge),
    ...(discount ? [inRupees(`Discount ( ${percent}% off )`, discount, true)] : []),
    paid,
  ];
}

import type {
  CourierStatus,
  OrderListType,
  OrderRecord,
  OrderStatus,
} from '@/model/records/orders';

type Status = OrderStatus | CourierStatus;

/** An order by link can no longer be confirmed or paid by its buyer. */
const PROCESSED: Status[] = [
  'payment-completed',
  'order-cancelled',
  'orderCancelled',
  'order-ready-to-pickup',
  'order-pickup',
  'order-delivered',
  'order-returned',
  'order-dispatch',
  'order-processing',
];

/** What the lists of orders call paid. */
const PAID: Status[] = [
  'payment-completed',
  'order-ready-to-pickup',
  'order-pickup',
  'order-delivered',
  'order-returned',
  'order-dispatch',
];

const UNPAID: Status[] = ['order-place', 'drafted', 'payment-initiated', 'payment-failed'];

const DELIVERED: Status[] = [
  'finished',
  'parcel_delivered',
  'completed',
  'Order Completed',
  'order-delivered',
];

/** The lists of what buyers ordered themselves: pick-ups, catalogue orders and rewards. */
const OWN_ORDERS: OrderListType[] = ['seller-customer-orders', 'customer-my-orders'];

const holds = <Word>(words: Word[], word: Word | undefined) =>
  word !== undefined && words.includes(word);

export const isProcessed = ({ orderStatus }: Partial<OrderRecord>) => holds(PROCESSED, orderStatus);

export const isPaid = ({ orderStatus }: Partial<OrderRecord>) => holds(PAID, orderStatus);

export const isUnpaid = ({ orderStatus }: Partial<OrderRecord>) => holds(UNPAID, orderStatus);

export const isCancelled = ({ orderStatus }: Partial<OrderRecord>) =>
  orderStatus === 'order-cancelled' || orderStatus === 'orderCancelled';

/** Nobody will pay or send it any more. */
export const isOver = (order: Partial<OrderRecord>) =>
  isCancelled(order) || order.orderStatus === 'order-expired';

/** Whether an order's delivery has come to a step. */
export const hasReached = (
  { toviDeliveryStatusTracker: tracker }: Partial<OrderRecord>,
  step: CourierStatus,
) => Boolean(tracker?.some(({ status }) => status === step));

export const isDelivered = (order: Partial<OrderRecord>) =>
  holds(DELIVERED, order.deliveryVendorStatus) || hasReached(order, 'parcel_delivered');

export const holdsOwnOrders = (list: OrderListType | undefined) => holds(OWN_ORDERS, list);

/** What the servers say of a success, letter by letter: no other sentence counts as one. */
export const Successes = {
  added: 'Order created successfully!',
  updated: 'Order updated successfully!',
  deleted: 'Order deleted successfully!',
  fetched: 'Order fetched successfully!',
  listed: 'Orders listed successfully!',
  tracked: 'Orders tracking status updated successfully!',
  courierStatus: 'Delivery status recived successfully.',
  /** The servers answer so while no courier is booked. */
  noCourierYet: "Cannot read property 'data' of undefined",
} as const;

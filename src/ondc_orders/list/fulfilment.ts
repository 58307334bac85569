/*
 * Holds the rules for an order's delivery: whether to show it, what to call its code and what may
 * follow. The steps are shared constants, and the tables refer to them by mode and code, so a new
 * step needs an entry in each table that concerns it.
 */
import type {
  ONDCDeliveryMode,
  ONDCFulfilmentCode,
  ONDCSellerOrder,
} from '@/model/records/ondcOrders';

interface FulfilmentStep {
  label: string;
  value: ONDCFulfilmentCode;
}

const step = (value: ONDCFulfilmentCode, label: string): FulfilmentStep => ({ label, value });

const pickedUp = step('Order-picked-up', 'Order Picked Up');
const onItsWay = step('Out-for-delivery', 'Out For Delivery');
const delivered = step('Order-delivered', 'Order Delivered');
const returning = step('RTO-Initiated', 'RTO Initiated');
const returned = step('RTO-Delivered', 'RTO Delivered');
const disposed = step('RTO-Disposed', 'RTO Disposed');
const cancelled = step('Cancelled', 'Cancelled');

/**
 * Packed is missing here, so it has no label, although SelfDelivery has a step after it.
 */
const known = [pickedUp, onItsWay, delivered, returning, returned, disposed, cancelled];

/** Nothing follows on these. */
const ends: FulfilmentStep[] = [delivered, returned, disposed, cancelled];

type NextSteps = Partial<Record<ONDCFulfilmentCode, FulfilmentStep[]>>;

const afterReturn: NextSteps = { 'RTO-Initiated': [returned, disposed] };

/** What a seller can report next. The app's courier reports by himself until he is on his way. */
const nextSteps: Partial<Record<ONDCDeliveryMode, NextSteps>> = {
  SelfDelivery: {
    ...afterReturn,
    Packed: [pickedUp],
    'Order-picked-up': [onItsWay],
    'Out-for-delivery': [delivered, returning],
  },
  ToviDelivery: {
    ...afterReturn,
    'Out-for-delivery': [step('RTO-Initiated', 'RTO-Initiated')],
  },
};

/**
 * Only the first fulfilment counts; a gap on the way gives undefined.
 */
export const codeOf = ({ fulfillments }: Partial<ONDCSellerOrder>) =>
  fulfillments?.[0]?.state?.descriptor?.code;

/** Whether the seller can see or report how far the delivery is. */
export function hasFulfilment(order: ONDCSellerOrder): boolean {
  const { orderStatus, orderDeliveryMode: mode, deliveryVendorStatus = '' } = order;
  if (orderStatus === 'Created' || !mode) return false;
  if (orderStatus === 'Accepted') return mode === 'OnNetworkDelivery';
  // A cancelled order still shows its delivery while the parcel is on its way back or has
  // returned; with no vendor status the test fails and it is hidden.
  if (orderStatus === 'Cancelled' && !/^rto_(initiated|delivered)$/.test(deliveryVendorStatus)) {
    return false;
  }
  const code = codeOf(order);
  return !(mode === 'ToviDelivery' && (code === 'Packed' || code === 'Order-picked-up'));
}

/**
 * For SelfDelivery and Packed the label is undefined, the one option is Order-picked-up and isEnd
 * is false. ends.includes compares by identity, so known and ends must share the same step
 * objects.
 */
export function fulfilmentOf(order: ONDCSellerOrder) {
  const code = codeOf(order);
  const current = known.find(({ value }) => value === code);
  const { orderDeliveryMode: mode } = order;
  return {
    label: current?.label,
    options: (mode && code && nextSteps[mode]?.[code]) || [],
    isEnd: current !== undefined && ends.includes(current),
  };
}

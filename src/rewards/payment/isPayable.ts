import type { OrderRecord } from '@/model/records/orders';

/** Whether an order still waits for the money for its shipping. */
export const isPayable = ({ orderStatus }: Partial<OrderRecord>): boolean =>
  orderStatus === 'order-place' || orderStatus === 'payment-initiated';

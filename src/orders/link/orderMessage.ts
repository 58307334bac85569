import type { OrderRecord } from '@/model/records/orders';
import { formatDate } from '@/services/dates';

/** When an order that nobody has paid ends. */
function expiryOf({ createdAt = '', orderExpiresTime = 0 }: Partial<OrderRecord>): string {
  const created = Date.parse(createdAt);
  if (Number.isNaN(created)) return '';
  const end = new Date(created + orderExpiresTime * 60_000);
  return formatDate(end.toISOString(), 'hh:mm A');
}

/** What a buyer gets with the link by which he confirms and pays an order. */
export const orderMessage = (
  order: Partial<OrderRecord>,
  storeName = order.vendorId?.storeName ?? '',
) =>
  `Thanks for ordering from TOVI STORE ${storeName}. ` +
  `If unpaid, order will cancel at ${expiryOf(order)}. ` +
  `CLICK HERE to confirm order: \n${order.orderLink ?? ''}`;

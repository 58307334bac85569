import type { OrderRecord } from '@/model/records/orders';
import { ApiService, type ReplyOf } from '@/services/api';

/** Looks for a buyer's order that the server made although its reply was lost. */
export async function findMade(
  token: string | undefined,
  isSame: (made: OrderRecord) => boolean,
): Promise<ReplyOf<'CreateOrderAPI'>> {
  const requestType = 'customer-my-orders';
  const { data: page, ...reply } = await ApiService.GetOrders({ token, page: 1, requestType });
  const data = page?.docs?.find(isSame);
  return data ? { success: true, data } : { ...reply, success: false };
}

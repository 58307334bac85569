import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import type { Amount } from '@/model/records/money';
import type { OrderRecord } from '@/model/records/orders';
import type { WalletHistorySection, WalletTransaction } from '@/model/records/payments';
import { rupees } from '@/orders/rules';

import type { WalletFilter } from './WalletActions';

dayjs.extend(customParseFormat);

const DATE_TIME = /^\d{4}-\d\d-\d\dT/;
const DAY_FORMATS = ['YYYY-MM-DD', 'DD-MM-YYYY', 'DD/MM/YYYY', 'DD MMM YYYY', 'D MMM YYYY'];

/** What stands above the movements of a day; within this month, the last two have names. */
export function CheckTodayDate(date: string, now = dayjs()): string {
  const day = DATE_TIME.test(date) ? dayjs(date) : dayjs(date, DAY_FORMATS, true);
  if (!day.isSame(now, 'month')) return date;
  if (day.date() === now.date()) return 'Today';
  return day.date() === now.date() - 1 ? 'Yesterday' : date;
}

/** The history can still be that of another tab. */
export const movementsOf = (sections: WalletHistorySection[] = [], filter: WalletFilter) =>
  sections
    .map(({ date, data = [] }) => ({
      date,
      data: data.filter(({ status }) => !filter || status === filter),
    }))
    .filter(({ data }) => data.length > 0);

/** "45.00", and "0" for nothing. */
export const walletAmount = (amount?: Amount): string =>
  rupees(amount) ? rupees(amount).toFixed(2) : '0';

/** What is known of the order that a movement belongs to. */
export function orderOf({ orderId }: WalletTransaction): Partial<OrderRecord> {
  const order = Array.isArray(orderId) ? orderId[0] : orderId;
  return order && typeof order === 'object' ? order : {};
}

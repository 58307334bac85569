import type { InventoryItem } from '@/model/records/orders';

import { isIncomplete } from './GoodsActions';

/** The whole number that a text's digits make. */
export const wholeNumber = (text: number | string | undefined = '') =>
  Number(String(text).replace(/\D/g, ''));

/** One row can stand for several pieces. */
export const isCounted = (rows: readonly InventoryItem[], count: number | string | undefined) =>
  wholeNumber(count) >= rows.length;

export const isOrderReady = (rows: readonly InventoryItem[], count: number | string | undefined) =>
  rows.length > 0 && isCounted(rows, count) && !rows.some(isIncomplete);

/** Names the fields that a row lacks. */
export function missingText({ product_description, price }: InventoryItem): string {
  const missing = [!product_description && 'Product Name', !price && 'Price'].filter(Boolean);
  if (!missing.length) return '';
  const verb = missing.length > 1 ? 'are' : 'is';
  return `${missing.join(' and ')} fields ${verb} required to create an order`;
}

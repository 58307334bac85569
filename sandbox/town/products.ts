/*
 * Expands short rows into the product records of two shops, adding what the rows share, such as
 * the active status and a stock of 20. The `_id` is made from the picture's name alone, so no two
 * rows may show the same thing, not even in different shops.
 */
import type { ONDCCatalogItem } from '@/state/records/ondcCatalog';

import { picture } from './pictures';

export interface Product extends ONDCCatalogItem {
  _id: string;
  /** The shop that sells it. */
  userId: string;
  categoryId: string;
}

type Row = [name: string, thing: string, mrp: number, price: number, grams: number];

/**
 * A row's `mrp` becomes `price`, and its `price` becomes `discountedPrice`: 360 and 330 for the
 * laddoo. The two may be equal, as with the coconut cookies.
 */
const sell = (shop: string, categoryId: string, rows: Row[]): Product[] =>
  rows.map(([productName, thing, price, discountedPrice, weight]) => ({
    _id: `product-${thing}`,
    userId: `account-${shop}`,
    categoryId,
    status: 'active',
    productName,
    productImages: [picture(thing)],
    description: `${productName} from our own shop, packed on the day that you order.`,
    price,
    discountedPrice,
    weight,
    weightUnit: 'GRAMS',
    availableQuantity: 20,
    countryOfOrigin: 'India',
  }));

export const products: Product[] = [
  ...sell('asha', 'Sweets', [
    ['Milk fudge squares', 'custard', 420, 380, 500],
    ['Saffron laddoo', 'moon-cake', 360, 330, 500],
    ['Coconut cookies', 'cookie', 180, 180, 250],
  ]),
  ...sell('asha', 'Snacks', [
    ['Potato samosas, six pieces', 'dumpling', 90, 80, 600],
    ['Masala peanuts', 'peanuts', 120, 99, 400],
  ]),
  ...sell('gopal', 'Stationery', [
    ['Ruled notebook', 'notebook', 75, 60, 300],
    ['Colour pencils, a dozen', 'pencil', 140, 125, 150],
  ]),
];

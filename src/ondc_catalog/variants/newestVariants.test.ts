/*
 * Runs newestVariants through a table of cases, each with the variants held on the form, those it
 * began with, those stored now and the list to be saved. The cases build on a shared box and tin
 * and spell out only what differs.
 */
import { omit } from 'es-toolkit/object/omit';

import type { ONDCCatalogVariant } from '@/model/records/ondcCatalog';

import { newestVariants } from './newestVariants';

const box = (changes: Partial<ONDCCatalogVariant> = {}): ONDCCatalogVariant => ({
  _id: 'box',
  productId: '89',
  weight: 1,
  weightUnit: 'KG',
  price: 100,
  discountedPrice: 90,
  availableQuantity: 5,
  ...changes,
});
const tin = box({ _id: 'tin', productId: '90' });
const typed = omit(box(), ['_id']);

// The order within `saved` counts: what the form holds comes first, then what was added elsewhere.
test.each<[string, Record<'held' | 'former' | 'now' | 'saved', ONDCCatalogVariant[]>]>([
  [
    'takes both prices from one device, and the stock from the other',
    {
      held: [box({ price: '110' })],
      former: [box()],
      now: [box({ discountedPrice: 80, availableQuantity: 4 })],
      saved: [box({ price: '110', availableQuantity: 4 })],
    },
  ],
  [
    'leaves out what either has deleted, and keeps what either has added',
    {
      held: [box()],
      former: [box(), tin],
      now: [tin, box({ _id: 'new' })],
      saved: [box({ _id: 'new' })],
    },
  ],
  [
    'adds what was edited here and deleted there',
    {
      held: [box({ price: '110' })],
      former: [box()],
      now: [],
      saved: [{ ...typed, price: '110' }],
    },
  ],
  [
    'knows what an earlier press has made, though its reply was lost',
    {
      held: [{ ...typed, weight: '1', price: '110' }],
      former: [],
      now: [box(), tin],
      saved: [box({ weight: '1', price: '110' }), tin],
    },
  ],
])('%s', (_, { held, former, now, saved }) => {
  // toEqual ignores undefined keys. The third case needs that, as its result carries an undefined
  // `_id` where the expected variant has none.
  expect(newestVariants(held, former, now)).toEqual(saved);
});

/*
 * Checks which fields the offline form reports as wrong, by changing one complete form a little
 * for each row.
 */
import { findOfflineErrors, type OfflineValues } from './offlineForm';

const line = (index: number, price: string | number, product_description = 'Laddoo') => ({
  index,
  price,
  product_description,
});

const complete: OfflineValues = {
  name: 'Meera',
  phone: '5000000001',
  addedBy: 'seller',
  address: { city: 'Sundarpur' },
  goods: [line(0, '40'), line(1, '2.5')],
  count: '2',
};

// An empty name or phone hides later errors: the third row has no address either, yet expects none
// for it. Goods of 0.40 and 0.50 make 0.90, less than the minimum of 1.
it.each<[string[], Partial<OfflineValues>]>([
  [[], {}],
  [[], { addedBy: 'buyer', address: {} }],
  [['name', 'phone'], { name: '', phone: '', address: {} }],
  [['phone'], { phone: '500000001' }],
  // With the country's code, and one digit missing.
  [['phone'], { phone: '91987654321' }],
  [['address'], { address: {} }],
  [['goods'], { goods: undefined }],
  [['goods'], { goods: [line(0, '40'), line(1, 0)] }],
  [['goods'], { goods: [line(0, '40', '')] }],
  [['goods'], { goods: [line(0, '0.40'), line(1, '0.50')] }],
  [['goods'], { count: '1' }],
])('finds %p wrong with %o', (wrong, changes) => {
  // Comparing keys demands their order too, and that fields without an error are absent.
  expect(Object.keys(findOfflineErrors({ ...complete, ...changes }))).toEqual(wrong);
});

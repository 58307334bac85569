/*
 * Checks the sum of prices and, on a real store, how rows are added, completed and removed.
 */
import { AppConstants } from '@/model/constants';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { goodsAmount } from '../rules';
import { createInventoryList, removeInventoryList } from './GoodsActions';

const store = createToviStore();
const form = () => addOrderSlice.read(store.getState());

test('money is added up exactly', () => {
  // Empty, zero and missing prices add nothing, and texts mix with numbers. Plain floating-point
  // addition of 0.1 and 0.2 would miss 0.3.
  expect(goodsAmount([{ price: '10' }, { price: '' }, { price: 0 }, { price: '2.5' }])).toBe(12.5);
  expect(goodsAmount([{ price: '0.1' }, { price: 0.2 }, {}])).toBe(0.3);
});

test('rows of goods', () => {
  const add = () => store.dispatch(createInventoryList({ product_description: '', price: 0 }));
  const indexes = () => form()[AppConstants.ADD_ORDERS]?.map(({ index }) => index);
  const complete = (index: number) =>
    store.dispatch(createInventoryList({ index, product_description: 'Fudge', price: '10' }));

  add();
  // Adds nothing, because row 0 is still incomplete.
  add();
  expect(indexes()).toEqual([0]);
  // Leaves rows 0 to 3. Once 1 and 3 are removed, the next row must not get 2, the number of rows,
  // since that index is still taken.
  [0, 1, 2].forEach((index) => {
    complete(index);
    add();
  });
  store.dispatch(removeInventoryList(1));
  store.dispatch(removeInventoryList(3));
  add();
  expect(indexes()).toEqual([0, 2, 3]);
  expect(form()[AppConstants.ADD_ORDER_COUNT]).toBe('3');

  // A number typed by hand survives the edit of an existing row.
  store.dispatch(updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_COUNT]: '9' }));
  complete(3);
  expect(form()[AppConstants.ADD_ORDER_COUNT]).toBe('9');
});

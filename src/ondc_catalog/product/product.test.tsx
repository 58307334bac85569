/*
 * Checks how a product form is started and how some of its parts behave, against a real store and
 * a fixed date. Each test gets a fresh store, writes values through productForm, and then reads
 * them back or renders one part inside a Form. Parts are rendered by show, and a test that does so
 * unmounts its screen at the end.
 */
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';
import { Form, TextField } from '@/ui/forms';

import { productOf } from '../catalogItem';
import { productForm } from '../productForm';
import { settlementAmount } from '../settlement';
import { ManufacturerDate } from './parts/dates';
import { NetWeight } from './parts/measures';
import type { ProductPart } from './parts/productPart';
import { startProduct } from './startProduct';

let store: ToviStore;
beforeEach(() => {
  // Months count from 0 in a Date, so this is 15 March 2027. The '03' and 2027 expected below come
  // from it.
  jest.useFakeTimers({ now: new Date(2027, 2, 15) });
  store = createToviStore();
});
afterEach(() => jest.useRealTimers());

const product = () => productForm.read(store.getState());

/**
 * Rendering inside act lets effects run before the test looks at the store or the screen.
 */
function show(Part: ProductPart): ReactTestRenderer {
  let screen!: ReactTestRenderer;
  act(() => {
    screen = create(
      <Provider store={store}>
        <Form of={productForm} errorsOf={() => ({})}>
          {(field) => <Part field={field} />}
        </Form>
      </Provider>,
    );
  });
  return screen;
}

// The fee is taken in paise and rounded once: 10.10 is 1010 paise, 95 percent of that is 959.5,
// which rounds to 960 and reads 9.60. A price that leaves nothing gives '0' without decimals.
test.each([
  ['100', 5, '95.00'],
  [250, 5, '237.50'],
  ['10.10', 5, '9.60'],
  ['', 5, '0'],
])('of a price of %s less %s percent the seller gets %s', (price, fee, amount) => {
  expect(settlementAmount(price, fee)).toBe(amount);
});

test('a new product starts once: what was chosen stays when the form is shown again', () => {
  store.dispatch(startProduct());
  expect(product()).toMatchObject({
    is_package_product: true,
    manufacturer_month: '03',
    expiry_year: 2027,
    hk_dimensions_unit: 'cm',
  });
  // With an expiry month set, the second start skips the whole group of first values, so the false
  // for is_package_product is not turned back to true.
  store.dispatch(productForm.write({ expiry_month: '12', is_package_product: false }));
  store.dispatch(startProduct());
  expect(product()).toMatchObject({ expiry_month: '12', is_package_product: false });
});

test("a stored product keeps its food licence, unless the account has the seller's", () => {
  store.dispatch(productForm.write({ catalogue_id: 'item-1', fssai_number: '1' }));
  // The catalogue_id marks the product as stored, so no expiry date is filled in and the month
  // stays empty.
  store.dispatch(startProduct());
  expect(product()).toMatchObject({ fssai_number: '1', expiry_month: '' });
  const account = { fssaiLicense: '12345678901234' };
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  store.dispatch(startProduct());
  expect(product().fssai_number).toBe('12345678901234');
});

test.each([
  ['keeps its weight', { weight: 500, weightUnit: 'GRAMS' }, false],
  ['without a weight can be given one', {}, true],
])('a stored product %s', (_, stored, isOpen) => {
  store.dispatch(
    productForm.start(
      productOf({ _id: 'item-1', productName: 'Tea', status: 'active', ...stored }),
    ),
  );
  const screen = show(NetWeight);
  const isEditable = () => screen.root.findByType(TextField).props.editable as boolean;
  expect(isEditable()).toBe(isOpen);
  // Typing must not change the answer: a weight being entered for the first time stays editable
  // after its first digit, and a stored one stays locked.
  act(() => void store.dispatch(productForm.write({ product_net_weight: '7' })));
  expect(isEditable()).toBe(isOpen);
  act(() => screen.unmount());
});

test('nothing was made in a month to come', () => {
  store.dispatch(productForm.write({ manufacturer_month: '12', manufacturer_year: '2026' }));
  const screen = show(ManufacturerDate);
  expect(product().manufacturer_month).toBe('12');
  // December 2026 is past, but December 2027 lies ahead of the fixed date, so the month falls back
  // to March.
  act(() => void store.dispatch(productForm.write({ manufacturer_year: 2027 })));
  expect(product().manufacturer_month).toBe('03');
  act(() => screen.unmount());
});

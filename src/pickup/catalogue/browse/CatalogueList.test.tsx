/*
 * Guards the list's speed: it renders a long catalogue from a real store, changes one count and
 * checks how many rows were drawn again. The calls of a mocked Photo serve as the measure.
 */
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { updateCataloguesUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';
import { Photo } from '@/ui/cards';

import { updateValue } from '../CatalogueActions';
import { CatalogueList } from './CatalogueList';

// Drawing nothing is enough, as only the calls are counted.
jest.mock('@/ui/cards', () => ({ Photo: jest.fn(() => null) }));

test('a press on "+" draws its own row anew and no other', async () => {
  const product = (_: unknown, index: number) => ({
    _id: `product-${index}`,
    status: 'active' as const,
    productName: `Tea ${index}`,
    availableQuantity: 5,
    quantity: 0,
  });
  // The same sections go into both lists, so updateValue finds the product in the cart.
  const catalogue = [{ categoryName: 'Tea', data: Array.from({ length: 1000 }, product) }];
  const store = createToviStore();
  store.dispatch(
    updateCataloguesUIConstraints({
      [AppConstants.SELLER_CATALOG_DATA]: catalogue,
      [AppConstants.SELLER_CATALOG_CART_DATA]: catalogue,
    }),
  );
  let list: ReactTestRenderer | undefined;
  const doNothing = () => undefined;
  await act(() => {
    list = create(
      <Provider store={store}>
        <CatalogueList hasFailed={false} onRetry={doNothing} onPress={doNothing} />
      </Provider>,
    );
  });
  // More than one draw is required, since with a single row a full redraw would also add just one
  // call.
  const draws = jest.mocked(Photo).mock.calls.length;
  expect(draws).toBeGreaterThan(1);
  // Goes from 0 to 1 with 5 in stock, so the clamp lets it through and the store really changes.
  await act(() => store.dispatch(updateValue(catalogue[0]!.data[1]!, 1)));
  expect(Photo).toHaveBeenCalledTimes(draws + 1);
  await act(() => list?.unmount());
});

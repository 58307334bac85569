/*
 * Takes the category list through one whole visit against a real store: no categories yet,
 * categories arriving, opening the popup, searching and choosing. It calls the handlers in the
 * props of the rendered elements instead of simulating touches, inside act so that the updates are
 * rendered before the next check.
 */
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppConstants } from '@/model/constants';
import { shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';
import { CategoryPopup } from '@/ui/alerts';
import { WText, WTouchable } from '@/ui/widgets';

import { CategoryGrid } from './CategoryGrid';
import { CategoryList } from './CategoryList';
import { CategoryStrip } from './CategoryStrip';

const option = (label: string, value = label) => ({ label, value });

test('a category that is chosen in the popup filters the shop lists', () => {
  const store = createToviStore();
  const setActiveTab = jest.fn();
  let screen!: ReactTestRenderer;
  act(() => {
    screen = create(
      <Provider store={store}>
        <CategoryList setActiveTab={setActiveTab} />
      </Provider>,
    );
  });
  // The store starts without categories, and then the list renders nothing at all.
  expect(screen.toJSON()).toBeNull();

  // Deliberately out of order, with 'All' last, so that the next check proves the sorting.
  const categories = [option('Grocery'), option('Fashion'), option('All', '')];
  act(() =>
    store.dispatch(
      updateShoppingUIConstraints({ [AppConstants.SHOPPING_CATEGORY_DATA]: categories }),
    ),
  );
  // A function and not a value, because the props have to be read afresh after every update.
  const strip = () => screen.root.findByType(CategoryStrip).props;
  expect(strip()).toMatchObject({
    categories: [{ label: 'All' }, { label: 'Fashion' }, { label: 'Grocery' }],
    selected: 'All',
  });

  const popup = () => screen.root.findByType(CategoryPopup).props;
  const grid = () => screen.root.findByType(CategoryGrid);
  // The bar comes before the strip, so the first touchable in the tree is "See all".
  const [seeAll] = screen.root.findAllByType(WTouchable);
  act(() => (seeAll!.props as { onPress: () => void }).onPress());
  expect(popup().visible).toBe(true);
  act(() => (grid().props as { onSearch: (text: string) => void }).onSearch('Gro'));
  const found = grid()
    .findAllByType(WText)
    .map(({ props }) => props.children as unknown);
  expect(found).toEqual(['Grocery']);

  act(() => (grid().props as { onSelect: (one: object) => void }).onSelect(option('Grocery')));
  expect(shoppingSlice.read(store.getState())[AppConstants.SHOPPING_SELECTED_CATEGORY]).toBe(
    'Grocery',
  );
  // One choice must call the callback once, close the popup and move the mark in the strip.
  expect(setActiveTab).toHaveBeenCalledTimes(1);
  expect(popup().visible).toBe(false);
  expect(strip().selected).toBe('Grocery');
  act(() => screen.unmount());
});

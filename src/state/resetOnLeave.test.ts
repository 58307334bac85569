/*
 * Checks when resetOnLeave puts a shared record back: only once the last page of that record
 * closes, and only while the store still holds that very record.
 */
import { AppConstants } from '@/model/constants';

import { createPageStore } from './pageStore';
import { resetOnLeave } from './resetOnLeave';
import { ondcCatalogSlice } from './slices';
import { createToviStore } from './store';

const NAME = AppConstants.ONDC_CATALOG_PRODUCT_NAME;

test('of two pages that share a record, the last to close resets it', () => {
  const store = createToviStore();
  const name = () => ondcCatalogSlice.read(store.getState())[NAME];
  // Each page registers twice and keeps its later leave function. Its getState stands in the Set
  // once, so that one call takes the page out.
  const [leaveFirst, leaveSecond] = [createPageStore(store), createPageStore(store)].map((page) => {
    page.dispatch(resetOnLeave(ondcCatalogSlice));
    // A page can begin anew.
    return page.dispatch(resetOnLeave(ondcCatalogSlice));
  });
  store.dispatch(ondcCatalogSlice.update({ [NAME]: 'Laddoo' }));
  leaveSecond?.();
  expect(name()).toBe('Laddoo');
  leaveFirst?.();
  expect(name()).toBe('');
});

test('a page that closes late leaves the next form as it is', () => {
  const store = createToviStore();
  const name = () => ondcCatalogSlice.read(store.getState())[NAME];
  const leaveFirst = store.dispatch(resetOnLeave(ondcCatalogSlice));
  store.dispatch(ondcCatalogSlice.update({ [NAME]: 'Laddoo' }));

  store.dispatch(ondcCatalogSlice.reset());
  store.dispatch(ondcCatalogSlice.update({ [NAME]: 'Barfi' }));
  const leaveSecond = store.dispatch(resetOnLeave(ondcCatalogSlice));
  // The reset put a new record in place, so the one that the first page registered for is no
  // longer read and its leave changes nothing.
  leaveFirst();
  expect(name()).toBe('Barfi');
  leaveSecond();
  expect(name()).toBe('');
});

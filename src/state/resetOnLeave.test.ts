import { AppConstants } from '@/model/constants';

import { resetOnLeave } from './resetOnLeave';
import { ondcCatalogSlice } from './slices';
import { createToviStore } from './store';

test('a page that closes late leaves the next form as it is', () => {
  const store = createToviStore();
  const NAME = AppConstants.ONDC_CATALOG_PRODUCT_NAME;
  const name = () => ondcCatalogSlice.read(store.getState())[NAME];
  const leaveFirst = store.dispatch(resetOnLeave(ondcCatalogSlice));
  store.dispatch(ondcCatalogSlice.update({ [NAME]: 'Laddoo' }));

  store.dispatch(ondcCatalogSlice.reset());
  store.dispatch(ondcCatalogSlice.update({ [NAME]: 'Barfi' }));
  const leaveSecond = store.dispatch(resetOnLeave(ondcCatalogSlice));
  leaveFirst();
  expect(name()).toBe('Barfi');
  leaveSecond();
  expect(name()).toBe('');
});

/*
 * Checks what saving a catalogue item sends when the server's data has changed or a reply is lost.
 * The tests run the real actions, form and store against a mocked service, and look at the outcome
 * and at the arguments of the create call. They share one store, so each test first fills the form
 * anew.
 */
import { AppConstants } from '@/model/constants';
import { ApiService } from '@/services/api';
import { ondcCatalogSlice, userSlice } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { catalogueVarient, createCatalog, editCatalogue } from './OndcCatalogActions';
import { productForm } from './productForm';

// Only these three calls exist in the mock; an action that made another one would fail here.
jest.mock('@/services/api', () => ({
  ApiService: {
    createCatalogONDCApi: jest.fn(),
    GetCatalogueVarientApi: jest.fn(),
    ONDCInventoryAPI: jest.fn(),
  },
}));
const api = jest.mocked(ApiService);

const store = createToviStore();
store.dispatch(userSlice.update({ [AppConstants.USER_DATA]: { _id: 'account-asha', token: 't' } }));

const LADDOO = { _id: 'product-1', status: 'active', productName: 'Laddoo' } as const;
const BOX = {
  _id: 'variant-1',
  productId: '89',
  weight: 1,
  weightUnit: 'KG',
  price: 100,
  discountedPrice: 90,
  availableQuantity: 5,
  createdAt: '2026-05-01',
};
/**
 * Gives the outcome that the callback got, or undefined if it was never called.
 */
const send = async () => {
  let outcome;
  await store.dispatch(createCatalog('pending', (word) => (outcome = word)));
  return outcome;
};

// The reset also drops the mocked replies, so the defaults are set again before each test: saving
// works and a search finds nothing.
beforeEach(() => {
  jest.resetAllMocks();
  api.createCatalogONDCApi.mockResolvedValue({ success: true });
  api.ONDCInventoryAPI.mockResolvedValue({ data: { results: [] } });
});

// The form never read its variants here, so a refused read must stop the save; otherwise the item
// would be sent without them.
it('sends a stored item only with the variants that are stored', async () => {
  store.dispatch(editCatalogue(LADDOO));
  api.GetCatalogueVarientApi.mockResolvedValueOnce({ success: false, message: 'Closed' });
  expect(await send()).toBe(AppConstants.ERROR);
  expect(api.createCatalogONDCApi).not.toHaveBeenCalled();
  const status = AppConstants.ONDC_CATALOG_REQUEST_STATUS;
  expect(ondcCatalogSlice.read(store.getState())[status].message).toBe('Closed');

  api.GetCatalogueVarientApi.mockResolvedValueOnce({ success: true, result: [BOX] });
  expect(await send()).toBe(AppConstants.SUCCESS);
  expect(api.createCatalogONDCApi.mock.lastCall?.[0]).toMatchObject({
    _id: 'product-1',
    variants: [{ ...BOX, userId: 'account-asha' }],
  });
});

// Buyers take 3 items, 1 box and 2 tins meanwhile. Untouched counts follow the server, 24 to 21
// and 5 to 4, while the tin counted anew stays at 10 although the server says 1.
it('puts nothing back that buyers took while the form was open, unless it was counted anew', async () => {
  const stored = (left: number, boxes: number, tins: number) => {
    const result = [
      { ...BOX, availableQuantity: boxes },
      { ...BOX, _id: 'variant-2', availableQuantity: tins },
    ];
    api.GetCatalogueVarientApi.mockResolvedValue({ success: true, result });
    const item = { ...LADDOO, productId: '88', availableQuantity: String(left) };
    api.ONDCInventoryAPI.mockResolvedValue({ data: { results: [item] } });
    return item;
  };
  store.dispatch(editCatalogue(stored(24, 5, 3)));
  await store.dispatch(catalogueVarient());
  const [box, tin] = productForm.read(store.getState()).varients_data!;
  const counted = { ...tin!, availableQuantity: '10' };
  const added = { ...BOX, _id: undefined, availableQuantity: '7' };
  // The changed order shows that variants are matched by id, not by position.
  store.dispatch(productForm.write({ varients_data: [counted, box!, added] }));

  stored(21, 4, 1);
  // This lost lookup ends the first attempt before anything is posted, so the create call still
  // happens just once.
  api.ONDCInventoryAPI.mockResolvedValueOnce(new Error('lost'));
  await send();
  expect(api.createCatalogONDCApi).toHaveBeenCalledTimes(1);
  expect(api.createCatalogONDCApi.mock.lastCall?.[0]).toMatchObject({
    availableQuantity: '21',
    variants: [
      { _id: 'variant-2', availableQuantity: '10' },
      { _id: 'variant-1', availableQuantity: 4 },
      { _id: undefined, availableQuantity: '7' },
    ],
  });
});

it('finds a new item whose reply was lost, in place of making it twice', async () => {
  store.dispatch(productForm.start({ product_name: 'Barfi', product_id: '8901' }));
  // A lost reply is an Error that the promise resolves to, not a rejection. The search for the
  // product id then finds the item, which counts as success.
  api.createCatalogONDCApi.mockResolvedValue(new Error('lost'));
  const stored = { status: 'pending', productName: 'Barfi', productId: '8901' } as const;
  api.ONDCInventoryAPI.mockResolvedValue({ data: { results: [stored] } });
  expect(await send()).toBe(AppConstants.SUCCESS);
  expect(api.createCatalogONDCApi).toHaveBeenCalledTimes(1);
});

import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';
import { ApiService } from '@/services/api';
import { optionsOf } from '@/services/options';
import { request, type Outcome } from '@/state/requests';
import { ondcCatalogSlice, resetOndcCatalogState } from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { itemOf, productOf } from './catalogItem';
import { productForm } from './productForm';

const {
  ONDC_CATALOG_CATEGORIES_ARRAY,
  ONDC_CATALOG_DESCRIPTION,
  ONDC_CATALOG_GENERATE_DESC_LOADING,
  ONDC_CATALOG_MAIN_CATEGORY_OPTIONS,
  ONDC_CATALOG_REQUEST_LOADING,
  ONDC_CATALOG_REQUEST_STATUS,
  ONDC_CATALOG_VARIENTS_DATA,
  SUCCESS,
} = AppConstants;

export const ONDCCategories = () =>
  request(ondcCatalogSlice, {
    loading: ONDC_CATALOG_REQUEST_LOADING,
    status: ONDC_CATALOG_REQUEST_STATUS,
    fills: ONDC_CATALOG_CATEGORIES_ARRAY,
    send: ({ token }) => ApiService.getOndcCatelogCategoriesApi({ token }),
    success: { success: true },
    write: ({ data = [] }) => ({
      [ONDC_CATALOG_MAIN_CATEGORY_OPTIONS]: optionsOf(data.map(({ title }) => title)),
      [ONDC_CATALOG_CATEGORIES_ARRAY]: data
        .filter(({ title }) => title)
        .map(({ title, subCategories }) => ({ category: title, sub_category: subCategories })),
    }),
  });

/** Fills the form with a stored item. The form reads its variants. */
export const editCatalogue =
  (item: ONDCCatalogItem): AppThunk =>
  (dispatch) => {
    dispatch(resetOndcCatalogState());
    dispatch(productForm.start(productOf(item)));
  };

export const readVariants = ({ token }: LoginRecord, state: RootState) =>
  ApiService.GetCatalogueVarientApi({ token, _id: productForm.read(state).catalogue_id });

/** Reads the variants of the stored item that is being edited. */
export const catalogueVarient = () =>
  request(ondcCatalogSlice, {
    fills: ONDC_CATALOG_VARIENTS_DATA,
    send: readVariants,
    success: { success: true },
    write: ({ result = [] }) => ({ [ONDC_CATALOG_VARIENTS_DATA]: result }),
  });

/** The seller's items that match a text: tells what was done when its reply was lost. */
export const findItems = async ({ token, _id: userId = '' }: LoginRecord, search = '') => {
  const all = { status: '', stocks: '', page: 1, limit: 20 } as const;
  const { data } = await ApiService.ONDCInventoryAPI({ token, userId, search, ...all });
  return data?.results;
};

/** Whether the catalogue has a new item. */
async function findItem(account: LoginRecord, item: ONDCCatalogItem) {
  const isSame = ({ productId, productName, status }: ONDCCatalogItem) =>
    productId === item.productId && productName === item.productName && status === item.status;
  const items = await findItems(account, item.productId);
  return { success: Boolean(items?.some(isSame)) };
}

/** Sends the product as a draft, or to be approved. */
export function createCatalog(
  status: 'drafted' | 'pending',
  callback?: (outcome: Outcome) => void,
) {
  const itemFor = ({ _id = '' }: LoginRecord, state: RootState) =>
    itemOf(productForm.read(state), status, _id);

  const send = async (account: LoginRecord, state: RootState) => {
    const { variants: held, ...item } = itemFor(account, state);
    // Without its stored variants, the item would lose them.
    const stored = held ? undefined : await readVariants(account, state);
    if (stored && !stored.success) return stored;
    const variants = (held ?? stored?.result ?? []).map((variant) => ({
      ...variant,
      userId: item.userId,
    }));
    return ApiService.createCatalogONDCApi({ ...item, variants, token: account.token });
  };

  return request(ondcCatalogSlice, {
    loading: ONDC_CATALOG_REQUEST_LOADING,
    status: ONDC_CATALOG_REQUEST_STATUS,
    once: 'createCatalog',
    send,
    // To change an item twice is the same as once.
    find: (account, state) => {
      const item = itemFor(account, state);
      return item._id ? send(account, state) : findItem(account, item);
    },
    success: { success: true },
    announce: SUCCESS,
    callback,
  });
}

export const GenerateProductDescription = () =>
  request(ondcCatalogSlice, {
    loading: ONDC_CATALOG_GENERATE_DESC_LOADING,
    status: ONDC_CATALOG_REQUEST_STATUS,
    fills: ONDC_CATALOG_DESCRIPTION,
    send: ({ token }, state) => {
      const name = productForm.read(state).product_name;
      const message = `Generate 60 words marketing description for ${name}`;
      return ApiService.generateProductDescriptionApi({ token, message });
    },
    success: ({ choices }) => Boolean(choices),
    write: ({ choices }) => ({
      [ONDC_CATALOG_DESCRIPTION]: choices?.[0]?.message?.content ?? '',
    }),
  });

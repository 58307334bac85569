import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { ONDCCatalogItem, ONDCCatalogVariant } from '@/model/records/ondcCatalog';
import { ApiService, type ServerReply } from '@/services/api';
import { optionsOf } from '@/services/options';
import { says } from '@/services/storedTexts';
import { isUnderWay, request, silence, type Creation, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  ondcCatalogSlice,
  resetOndcCatalogState,
  updateOndcCatalogUIConstraints,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { itemOf, productOf } from './catalogItem';
import { productForm } from './productForm';
import { newestVariants } from './variants/newestVariants';

const {
  ONDC_CATALOG_CATEGORIES_ARRAY,
  ONDC_CATALOG_DESCRIPTION,
  ONDC_CATALOG_GENERATE_DESC_LOADING,
  ONDC_CATALOG_MAIN_CATEGORY_OPTIONS,
  ONDC_CATALOG_REQUEST_LOADING,
  ONDC_CATALOG_REQUEST_STATUS,
  ONDC_CATALOG_STORED_ITEM,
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
    dispatch(
      updateOndcCatalogUIConstraints({ [ONDC_CATALOG_STORED_ITEM]: { ...item, variants: [] } }),
    );
  };

const variantsOf = ({ token }: LoginRecord, _id: string) =>
  ApiService.GetCatalogueVarientApi({ token, _id });

export const readVariants = (account: LoginRecord, state: RootState) =>
  variantsOf(account, productForm.read(state).catalogue_id);

/** Reads the variants of the stored item that is being edited. */
export const catalogueVarient = () =>
  request(ondcCatalogSlice, {
    fills: ONDC_CATALOG_VARIENTS_DATA,
    send: readVariants,
    success: { success: true },
    write: ({ result = [] }, { [ONDC_CATALOG_STORED_ITEM]: item }) => ({
      [ONDC_CATALOG_VARIENTS_DATA]: result,
      [ONDC_CATALOG_STORED_ITEM]: item && { ...item, variants: result },
    }),
  });

const searchItems = ({ token, _id: userId = '' }: LoginRecord, search: string) => {
  const all = { status: '', stocks: '', page: 1, limit: 20 } as const;
  return ApiService.ONDCInventoryAPI({ token, userId, search, ...all });
};

/** The seller's items that match a text: tells what was done when its reply was lost. */
export const findItems = async (account: LoginRecord, search = '') =>
  (await searchItems(account, search)).data?.results;

/** What the service says of an item. One that was looked for comes with the form that it was on. */
type Saved = ServerReply & { made?: ONDCCatalogItem; form?: object };

/** How an item is listed once. A correction on the same form, or for the same EAN, changes it. */
const itemCreation = (
  item: ONDCCatalogItem,
  form: object,
  send: (account: LoginRecord, _id?: string) => Promise<Saved>,
): Creation<Saved> => ({
  record: item,
  async find(account) {
    const reply = await searchItems(account, item.productId ?? '');
    if (!reply.data) return silence(reply);
    const made = reply.data.results?.find((stored) =>
      says(stored, item, ['productId', 'productName', 'price', 'discountedPrice']),
    );
    return made && { success: true, made, form };
  },
  replace({ made, form: earlier }) {
    const isSame = earlier === form || says(made, item, ['productId']);
    return isSame ? (account) => send(account, made?._id) : undefined;
  },
});

/** A stored item as it is by now, looked up by what it was called, or the reply that keeps it from telling. */
async function readItem(account: LoginRecord, { _id, productId, productName }: ONDCCatalogItem) {
  for (const search of [productId, productName]) {
    if (!search) continue;
    const listing = await searchItems(account, search);
    const reply = silence(listing);
    if (reply) return { reply };
    const item = listing.data?.results?.find((stored) => stored._id === _id);
    if (item) return { item };
  }
  return {};
}

const saveOf = ({ _id = '' }: ONDCCatalogItem) => `createCatalog ${_id}`;

export const isBeingSaved = (item: ONDCCatalogItem) => isUnderWay(ondcCatalogSlice, saveOf(item));

/** Sends the product as a draft, or to be approved. */
export const createCatalog =
  (
    status: 'drafted' | 'pending',
    callback?: (outcome: Outcome) => void,
  ): AppThunk<Promise<Saved | undefined>> =>
  (dispatch, getState) => {
    const { _id: userId = '' } = signedIn(getState());
    const item = itemOf(productForm.read(getState()), status, userId);
    const former = ondcCatalogSlice.read(getState())[ONDC_CATALOG_STORED_ITEM];
    const renewed = productForm.keep(getState());

    const post = (
      { token }: LoginRecord,
      changed: ONDCCatalogItem,
      variants: ONDCCatalogVariant[] = [],
    ): Promise<Saved> =>
      ApiService.createCatalogONDCApi({
        ...changed,
        variants: variants.map((variant) => ({ ...variant, userId })),
        token,
      });

    /** Another device can have changed it while the form was open, and buyers go on ordering. */
    const change = (stored: ONDCCatalogItem) => async (account: LoginRecord) => {
      const reply = await variantsOf(account, stored._id ?? '');
      // Without its stored variants, the item would lose them.
      if (silence(reply) || !(reply.success || item.variants)) return reply;
      const { item: now = stored, reply: failure } = await readItem(account, stored);
      if (failure) return failure;
      const newest = itemOf(renewed(productOf(now), productOf(stored)), status, userId);
      const { variants: before = [] } = stored;
      const variants = reply.success ? (reply.result ?? []) : before;
      return post(account, newest, newestVariants(item.variants ?? before, before, variants));
    };

    /** Puts the form in the place of what an earlier press has made of it. */
    const replace = async (account: LoginRecord, _id = item._id) => {
      const reply = _id && item.variants?.length ? await variantsOf(account, _id) : undefined;
      if (reply && !reply.success) return reply;
      // Its variants have got their ids meanwhile.
      const variants = item.variants?.map((one, index) => ({ ...reply?.result?.[index], ...one }));
      return post(account, { ...item, _id }, variants);
    };

    const send = item._id && former ? change(former) : (account: LoginRecord) => replace(account);

    return dispatch(
      request(ondcCatalogSlice, {
        loading: ONDC_CATALOG_REQUEST_LOADING,
        status: ONDC_CATALOG_REQUEST_STATUS,
        once: saveOf(item),
        about: item.productName,
        send,
        ...(item._id
          ? { changes: `product ${item._id}`, isRepeatable: true }
          : { creates: itemCreation(item, ondcCatalogSlice.read(getState()), replace) }),
        success: { success: true },
        announce: SUCCESS,
        callback,
      }),
    );
  };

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

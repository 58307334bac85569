import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { ONDCCatalogItem, ONDCCatalogPack } from '@/model/records/ondcCatalog';
import { ApiService, type ServerReply } from '@/services/api';
import { optionsOf } from '@/services/options';
import { says } from '@/services/storedTexts';
import { request, silence, type Creation, type Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  ondcCatalogSlice,
  resetOndcCatalogState,
  updateOndcCatalogUIConstraints,
} from '@/state/slices';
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
  ONDC_CATALOG_STORED_PACKS,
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
    dispatch(updateOndcCatalogUIConstraints({ [ONDC_CATALOG_STORED_PACKS]: [item] }));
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
    write: ({ result = [] }, { [ONDC_CATALOG_STORED_PACKS]: packs }) => ({
      [ONDC_CATALOG_VARIENTS_DATA]: result,
      [ONDC_CATALOG_STORED_PACKS]: [...packs, ...result],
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

/** What buyers took while the form was open isn't put back, unless the seller has counted anew. */
function withStockNow<Pack extends ONDCCatalogPack>(
  pack: Pack,
  packsBefore: ONDCCatalogPack[],
  packsNow: ONDCCatalogPack[],
): Pack {
  const stockIn = (packs: ONDCCatalogPack[]) =>
    packs.find(({ _id }) => _id === pack._id)?.availableQuantity;
  const isCounted = String(stockIn(packsBefore)) !== String(pack.availableQuantity);
  const availableQuantity = stockIn(packsNow);
  return isCounted || availableQuantity === undefined ? pack : { ...pack, availableQuantity };
}

/** Sends the product as a draft, or to be approved. */
export const createCatalog =
  (
    status: 'drafted' | 'pending',
    callback?: (outcome: Outcome) => void,
  ): AppThunk<Promise<Saved | undefined>> =>
  (dispatch, getState) => {
    const { _id: userId = '' } = signedIn(getState());
    const item = itemOf(productForm.read(getState()), status, userId);
    const packsBefore = ondcCatalogSlice.read(getState())[ONDC_CATALOG_STORED_PACKS];

    const post = async (account: LoginRecord, _id = item._id): Promise<Saved> => {
      const hasVariants = _id && item.variants?.length !== 0;
      const reply = hasVariants ? await variantsOf(account, _id) : undefined;
      // Without its stored variants, the item would lose them.
      if (reply && !reply.success) return reply;
      const storedVariants = reply?.result ?? [];
      const { productId = '' } = packsBefore[0] ?? {};
      const listing = item._id ? await searchItems(account, productId) : {};
      const failure = listing.data ? undefined : silence(listing);
      if (failure) return failure;
      const packsNow = [...(listing.data?.results ?? []), ...storedVariants];
      const variants = (item.variants ?? storedVariants).map((variant, index) => ({
        // Those of a new item have got their ids meanwhile.
        ...(_id !== item._id && storedVariants[index]),
        ...withStockNow(variant, packsBefore, packsNow),
        userId,
      }));
      return ApiService.createCatalogONDCApi({
        ...withStockNow(item, packsBefore, packsNow),
        _id,
        variants,
        token: account.token,
      });
    };
    const send = (account: LoginRecord) => post(account);

    return dispatch(
      request(ondcCatalogSlice, {
        loading: ONDC_CATALOG_REQUEST_LOADING,
        status: ONDC_CATALOG_REQUEST_STATUS,
        once: 'createCatalog',
        about: item.productName,
        send,
        ...(item._id
          ? // To change an item twice is the same as once.
            { changes: `product ${item._id}`, find: send }
          : { creates: itemCreation(item, ondcCatalogSlice.read(getState()), post) }),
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

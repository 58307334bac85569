/*
 * Declares the calls for a seller's catalogue across three services. The catalogue service keeps
 * items, variants and stock, another writes product descriptions, and the main service gives the
 * buyers' view. Replies are not uniform: variants come under result, the other lists under data
 * and generated text under choices.
 */
import type {
  ONDCCatalogCounts,
  ONDCCatalogItem,
  ONDCCatalogStatus,
  ONDCCatalogVariant,
  ONDCCategory,
} from '@/model/records/ondcCatalog';
import type { CatalogueItem } from '@/model/records/pickup';

import { openParams, params, service } from '../endpoint';

const { post } = service('base_url');
const catalog = service('base_url_catalog');
const generator = service('base_url_adminapi');

/**
 * Shared by the variant list and both deletions, so a field added here is asked of all three. The
 * id travels in the body, even for the DELETE: { token, _id: 'i1' } sends { _id: 'i1' }.
 */
const byId = params<{ _id: string }>();

/**
 * Every field is required. A caller that wants no filter has to pass the empty text and cannot
 * leave the field out.
 */
export interface InventoryQuestion {
  limit: number;
  page: number;
  search: string;
  /** '' for all. */
  status: ONDCCatalogStatus | '';
  /** '' for all, "1" for out of stock, "50" for low stock. */
  stocks: string;
  userId: string;
}

/**
 * getSellerCatalogues answers with items grouped by category, searchCatalogues with one flat list
 * of the same item type, so a screen that shows both has to handle two shapes.
 */
export const ondcCatalogEndpoints = {
  getOndcCatelogCategoriesApi: catalog
    .get('/sellerOndc/get-catalogue-categories')
    .answers<{ data: ONDCCategory[] }>(),
  /** With `_id` it changes that item. */
  createCatalogONDCApi: catalog.post('/sellerOndc/create-catalogues', params<ONDCCatalogItem>()),
  generateProductDescriptionApi: generator
    .post('/ondc-seller/auto-genrate-text', params<{ message: string }>())
    .answers<{ choices: { message?: { content?: string } }[] }>(),

  ONDCInventoryAPI: catalog
    .post('/sellerOndc/get-catalogues', params<InventoryQuestion>())
    .answers<{
      /** `catCount` is the number of pages. */
      data: { results?: ONDCCatalogItem[]; count?: ONDCCatalogCounts; catCount?: number };
    }>(),
  ONDCUpdateCatalogAPI: catalog.post(
    '/sellerOndc/update-catalogues',
    params<{ _id: string; availableQuantity: number | string }>(),
  ),
  GetCatalogueVarientApi: catalog
    .post('/sellerOndc/get-catalogue-varient', byId)
    .answers<{ result: ONDCCatalogVariant[] }>(),
  DeleteVariantApi: catalog.post('/sellerOndc/delete-varient', byId),
  DeleteInventoryApi: catalog.del('/sellerOndc/delete-catalogue', byId),

  /** The catalogue as buyers see it; `sortBy` orders by price. */
  getSellerCatalogues: post(
    '/vozovur/catalogues-group-by-categories',
    params<{ category: string; sellerId: string; sortBy: 0 | 1 | -1 }>(),
  ).answers<{ data: { categoryName: string; catalogues: CatalogueItem[] }[] }>(),
  searchCatalogues: post(
    '/vozovur/fetch-catalogues',
    openParams<{ search: string; sellerId: string }>(),
  ).answers<{ data: CatalogueItem[] }>(),
};

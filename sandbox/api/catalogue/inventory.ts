/*
 * Lets a seller search, restock and delete items of `town.catalogue`, the array that the item
 * routes fill. Each route works only on items whose `userId` is the seller's: the search filters
 * by it, the other two go through `ownItem`, which throws a refusal before anything changes.
 */
import { countBy } from 'es-toolkit/array/countBy';
import { pull } from 'es-toolkit/array/pull';
import { Router } from 'express';

import type { InventoryQuestion } from '@/services/api/endpoints/ondcCatalog';

import type { Town } from '../../town';
import type { StoredItem } from '../../town/shops/catalogue';
import { handlersFor } from '../handlers';
import { ownItem } from './items';

const holds = (text: string | undefined, search: string) =>
  text?.toLowerCase().includes(search.trim().toLowerCase());

/**
 * countBy makes keys only for statuses that occur. Two active items and a rejected one give
 * activeCount 2 and rejectedCount 1, and these zeros supply the rest.
 */
const NONE = { activeCount: 0, pendingCount: 0, rejectedCount: 0, draftedCount: 0 };

/** Where sellers look through their products, and change what is in stock. */
export function inventoryApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  api.post(
    '/sellerOndc/get-catalogues',
    signedIn<InventoryQuestion>((seller, { body }) => {
      const { search, status, stocks, page, limit } = body;
      const items = town.catalogue.filter(({ userId }) => userId === seller._id);
      // An empty status or stock filter is skipped. The stock limit itself is excluded: with 10, a
      // quantity of 9 is shown and 10 is not.
      const isWanted = (item: StoredItem) =>
        (!status || item.status === status) &&
        (!stocks || Number(item.availableQuantity) < Number(stocks)) &&
        (holds(item.productName, search) || holds(item.productId, search));
      const wanted = items.filter(isWanted);
      // With a limit of 10, page 2 starts at index 10, and 23 matches make a `catCount` of 3. The
      // counts by status cover all of the seller's items, whatever the filters.
      return {
        success: true,
        message: 'Catalogues found.',
        data: {
          results: wanted.slice((page - 1) * limit, page * limit),
          count: {
            ...NONE,
            ...countBy(items, ({ status }) => `${status}Count`),
            totalCount: items.length,
          },
          catCount: Math.ceil(wanted.length / limit),
        },
      };
    }),
  );

  api.post(
    '/sellerOndc/update-catalogues',
    signedIn<{ _id: string; availableQuantity: string }>((seller, { body }) => {
      ownItem(town, seller, body._id).availableQuantity = body.availableQuantity;
      return { success: true, message: 'Catalogue updated.' };
    }),
  );

  api.delete(
    '/sellerOndc/delete-catalogue',
    signedIn<{ _id: string }>((seller, { body }) => {
      // Removed in place, since the item routes hold on to this same array.
      pull(town.catalogue, [ownItem(town, seller, body._id)]);
      return { success: true, message: 'Catalogue deleted.' };
    }),
  );

  return api;
}

/*
 * Keeps the shops that a signed-in buyer has marked as favourites. The town maps each buyer's id
 * to a list of shop ids; the routes add to that list, take from it, and show its shops page by
 * page.
 */
import { Router } from 'express';

import type { StoreRecord } from '@/model/records/shops';

import type { Account, Town } from '../../town';
import { handlersFor } from '../handlers';
import { paged } from '../paging';
import { addFavourite, deliveryTerms, findShop } from './shops';

interface ShopName {
  shopId: string;
}

export function favouritesApi(town: Town): Router {
  const { signedIn } = handlersFor(town);
  const api = Router();

  // The shops come in the order of the accounts, not in that of marking. A buyer without a list
  // gets no shops.
  const shopsOf = (buyer: Account) =>
    town.accounts.filter(({ _id }) => town.favourites[buyer._id]?.includes(_id));

  api.post(
    '/user/favshop',
    signedIn<ShopName>((buyer, { body }) => {
      addFavourite(town, buyer, findShop(town, body.shopId));
      return { success: true, message: 'Shop added to your fav list.' };
    }),
  );

  api.delete(
    '/user/favshop',
    signedIn<ShopName>((buyer, { body }) => {
      // The list is rebuilt from accounts that still exist, so ids without an account go too.
      // Removing a shop that was not marked succeeds and changes nothing.
      const others = shopsOf(buyer).filter(({ _id }) => _id !== body.shopId);
      town.favourites[buyer._id] = others.map(({ _id }) => _id);
      return { success: true, message: 'Shop removed from your fav list.' };
    }),
  );

  api.post(
    '/user/fetch-favorites-shops',
    signedIn<{ page: number; limit: number }>((buyer, { body: { page, limit } }) => {
      const shops = shopsOf(buyer).map((shop): StoreRecord => ({
        ...shop,
        callType: shop.vendorPermissions?.callType,
        isFavorite: true,
        ...deliveryTerms(shop, buyer._id),
      }));
      return { success: true, message: 'Fav shop list.', data: paged(shops, page, limit) };
    }),
  );

  return api;
}

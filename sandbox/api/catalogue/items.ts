/*
 * Creates, changes and reads a seller's items in `town.catalogue`, and serves the categories to
 * guests too. Saving checks the barcode, then finds or makes the item, writes the body onto it and
 * starts a timer that ends its review. `ownItem` is the shared gate, also for the inventory
 * routes: it finds an item only together with its owner. The array and its items are changed in
 * place, so the routes keep seeing the same objects.
 */
import { pull } from 'es-toolkit/array/pull';
import { Router } from 'express';

import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';

import type { Account, Town } from '../../town';
import type { StoredItem } from '../../town/shops/catalogue';
import { handlersFor, originOf, Refusal, withoutOrigin } from '../handlers';

const REVIEW_MS = 60_000;

/** Refuses an item that asks for it in its name. */
function review(item: StoredItem) {
  // Each save of a pending item starts its own timer, so a later one may find the matter decided
  // already and must leave it.
  if (item.status !== 'pending') return;
  item.status = /reject/i.test(item.productName) ? 'rejected' : 'active';
}

export function ownItem({ catalogue }: Town, seller: Account, id: string | undefined): StoredItem {
  const item = catalogue.find(({ _id, userId }) => _id === id && userId === seller._id);
  if (!item) throw new Refusal('Catalogue not found.', 404);
  return item;
}

/** Where sellers make and change their products. */
export function catalogueItemsApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const { catalogue } = town;
  const api = Router();

  api.get(
    '/sellerOndc/get-catalogue-categories',
    open(() => ({ success: true, data: town.catalogueCategories })),
  );

  api.post(
    '/sellerOndc/create-catalogues',
    signedIn<ONDCCatalogItem>((seller, request) => {
      const body = withoutOrigin(request.body, originOf(request));
      // Leaving out the item with the body's own id lets a product be saved again under its
      // unchanged barcode.
      const isTaken = ({ _id, userId, productId }: StoredItem) =>
        userId === seller._id && productId === body.productId && _id !== body._id;
      if (catalogue.some(isTaken)) {
        throw new Refusal('You already have a product with this EAN/Barcode number.', 409);
      }
      const item = body._id
        ? ownItem(town, seller, body._id)
        : { ...body, _id: town.newId('product'), userId: seller._id };
      // The variants that are not sent any more are gone.
      const variants = (body.variants ?? []).map((variant) => ({
        ...variant,
        _id: variant._id ?? town.newId('variant'),
      }));
      // The body overwrites all that it names, so the id is put back after it: a new item's body
      // brings none.
      Object.assign(item, body, { _id: item._id, variants, isVariant: variants.length > 0 });
      if (!body._id) catalogue.unshift(item);
      // unref keeps a waiting review from holding the process open.
      if (item.status === 'pending') setTimeout(() => review(item), REVIEW_MS).unref();
      return { success: true, message: 'Catalogue saved successfully.' };
    }),
  );

  api.post(
    '/sellerOndc/get-catalogue-varient',
    signedIn<{ _id: string }>((seller, { body }) => ({
      success: true,
      result: ownItem(town, seller, body._id).variants,
    })),
  );

  api.post(
    '/sellerOndc/delete-varient',
    signedIn<{ _id: string }>((seller, { body }) => {
      const isIt = ({ _id }: { _id?: string }) => _id === body._id;
      const item = catalogue.find(
        ({ userId, variants }) => userId === seller._id && variants?.some(isIt),
      );
      if (!item?.variants) throw new Refusal('Variant not found.', 404);
      pull(item.variants, item.variants.filter(isIt));
      item.isVariant = item.variants.length > 0;
      return { success: true, message: 'Variant deleted.' };
    }),
  );

  return api;
}

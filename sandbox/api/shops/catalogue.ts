/*
 * Shows buyers the products that a shop has on sale, and checks and counts what they order. The
 * two routes read the town's catalogue, grouped by category or searched by name. catalogueOrder
 * compares an order with the same catalogue and refuses it when stock, price or total disagree,
 * but it leaves the stock as it is. countStock makes that change, in either direction.
 */
import { Router } from 'express';

import type { OrderRecord } from '@/model/records/orders';
import { goodsAmount, rupees } from '@/orders/rules';

import type { Town } from '../../town';
import type { StoredItem } from '../../town/shops/catalogue';
import type { StoredOrder } from '../../town/orders';
import type { OrderRequest } from '../orders/createdOrders';
import { handlersFor, Refusal } from '../handlers';

/**
 * An empty category asks for the products of all categories.
 */
interface CatalogueQuestion {
  sellerId: string;
  category: string;
  /** By price: 1 rising, -1 falling, 0 neither. */
  sortBy: number;
}

/** The products as buyers see them: approved ones only. */
export function catalogueShopApi(town: Town): Router {
  const { open } = handlersFor(town);
  const api = Router();

  // filter makes a new array, so the sorting by price below leaves the order of the town's
  // catalogue alone.
  const onSale = (sellerId: string) =>
    town.catalogue.filter(({ userId, status }) => userId === sellerId && status === 'active');

  api.post(
    '/vozovur/catalogues-group-by-categories',
    open<CatalogueQuestion>(({ body: { sellerId, category, sortBy } }) => {
      // With prices of 50 and 80 and a sortBy of -1 this gives -1 * (50 - 80) = 30, so the dearer
      // product comes first. With 0 the products compare as equal and keep their catalogue order.
      const byPrice = (one: StoredItem, other: StoredItem) =>
        sortBy * (rupees(one.discountedPrice) - rupees(other.discountedPrice));
      const products = onSale(sellerId).sort(byPrice);
      const data = town.catalogueCategories
        .filter(({ title }) => !category || title === category)
        .map(({ title }) => ({
          categoryName: title,
          catalogues: products.filter(({ categoryId }) => categoryId === title),
        }))
        .filter(({ catalogues }) => catalogues.length);
      return { success: true, message: 'Catalogues fetched successfully!', data };
    }),
  );

  api.post(
    '/vozovur/fetch-catalogues',
    open<{ search: string; sellerId: string }>(({ body: { search, sellerId } }) => {
      const wanted = search.trim().toLowerCase();
      const isFound = ({ productName }: StoredItem) => productName.toLowerCase().includes(wanted);
      return { status: 200, data: onSale(sellerId).filter(isFound) };
    }),
  );

  return api;
}

/** Takes what was ordered from the stock, or puts it back. */
export function countStock({ catalogue }: Town, { cartItem = [] }: OrderRecord, change: 1 | -1) {
  // The stock is kept as text, so it is turned into a number and back: "10" with a count of 3 and
  // a change of -1 becomes "7". Products that have left the catalogue are skipped.
  for (const { id, quantity } of cartItem) {
    const item = catalogue.find(({ _id }) => _id === id?._id);
    const count = change * (quantity?.count ?? 0);
    if (item) item.availableQuantity = String(Number(item.availableQuantity) + count);
  }
}

/** What a buyer ordered from a catalogue, which holds its products whole. */
export function catalogueOrder({ town, shop, maker, body }: OrderRequest): Partial<StoredOrder> {
  if (maker === shop) throw new Refusal('This is your own shop.', 422);
  const { cartItem = [], orderAmount, shippingAmount } = body;
  const lines = cartItem.map(({ id, quantity, price }) => {
    // The product must belong to this very shop, so an id from another seller's catalogue is
    // refused like one that does not exist.
    const item = town.catalogue.find(({ _id, userId }) => _id === id && userId === shop._id);
    // Ordering the whole stock is allowed: 3 of 3 passes, 4 of 3 is refused.
    if (!item || quantity.count > Number(item.availableQuantity)) {
      throw new Refusal(`${item?.productName ?? 'A product'} is sold out.`, 409);
    }
    if (rupees(price) !== rupees(item.discountedPrice)) {
      throw new Refusal(`The price of ${item.productName} has changed.`, 409);
    }
    // The request names the product by its id, but the order keeps the product itself under id.
    // countStock relies on that when it reads id._id.
    return { id: item, quantity, price };
  });
  // The price of a line becomes its total here: 2 pieces at 50 give 100.
  const goods = lines.map(({ price, quantity }) => ({
    price: rupees(price) * (quantity?.count ?? 0),
  }));
  if (!goods.length || goodsAmount(goods) !== orderAmount) {
    throw new Refusal('The amount of the order is not that of its items.', 422);
  }
  return {
    cartItem: lines,
    createdFrom: body.createdFrom,
    websiteOrderServiceability: body.websiteOrderServiceability,
    settlementData: body.settlementData,
    actualShippingAmount: rupees(shippingAmount),
  };
}

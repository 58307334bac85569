import type { Amount } from '@/model/records/money';
import type { CatalogueItem, CatalogueProduct, CatalogueSection } from '@/model/records/pickup';
import { goodsAmount, PAISE, paise } from '@/orders/rules';

/** Rupees for several units. */
export const priceOf = (price: Amount | undefined, count: number): number =>
  (paise(price) * count) / PAISE;

const contents = new WeakMap<CatalogueSection[], CatalogueSection[]>();

/** The products of a catalogue that are in the cart: the same list until a count changes. */
export function cartContents(catalogue: CatalogueSection[]): CatalogueSection[] {
  let cart = contents.get(catalogue);
  if (!cart) {
    cart = catalogue
      .map((section) => ({
        ...section,
        data: section.data.filter(({ quantity }) => quantity > 0),
      }))
      .filter(({ data }) => data.length);
    contents.set(catalogue, cart);
  }
  return cart;
}

export const productsOf = (sections: CatalogueSection[]): CatalogueProduct[] =>
  sections.flatMap(({ data }) => data);

/** The products that stay as they are keep their identity, so that only the changed one is redrawn. */
export const withQuantity = (sections: CatalogueSection[], id: string, quantity: number) =>
  sections.map((section) =>
    section.data.some(({ _id }) => _id === id)
      ? {
          ...section,
          data: section.data.map((item) => (item._id === id ? { ...item, quantity } : item)),
        }
      : section,
  );

/** A catalogue with its products as a newer one has them, and with those that it has besides. */
export function withNewer(known: CatalogueSection[], newer: CatalogueSection[]) {
  const ids = new Set(productsOf(known).map(({ _id }) => _id));
  const products = new Map(productsOf(newer).map((item) => [item._id, item]));
  const news = new Map(
    newer.map(({ categoryName, data }) => [categoryName, data.filter(({ _id }) => !ids.has(_id))]),
  );
  const grown = known.map(({ categoryName, data }) => {
    const added = news.get(categoryName) ?? [];
    news.delete(categoryName);
    return {
      categoryName,
      data: [...data.map((item) => products.get(item._id) ?? item), ...added],
    };
  });
  const added = [...news].map(([categoryName, data]) => ({ categoryName, data }));
  return [...grown, ...added.filter(({ data }) => data.length)];
}

/** Products as their shop has them by now, without those that it no longer sells. */
export function renewed(known: CatalogueSection[], items: readonly CatalogueItem[]) {
  const newer = new Map(items.map((item) => [item._id, item]));
  return known.map(({ categoryName, data }) => ({
    categoryName,
    data: data.flatMap(({ _id, quantity }) => {
      const item = newer.get(_id);
      return item ? [{ ...item, quantity: Math.min(quantity, stockOf(item)) }] : [];
    }),
  }));
}

/** What has become of the products of a cart, for their buyer. */
export function changesIn(cart: CatalogueSection[], renewedCart: CatalogueSection[]): string[] {
  const newer = new Map(productsOf(renewedCart).map((item) => [item._id, item]));
  return productsOf(cart)
    .filter(({ quantity }) => quantity > 0)
    .flatMap(({ _id, productName = 'A product', quantity, discountedPrice }) => {
      const { quantity: left = 0, discountedPrice: price } = newer.get(_id) ?? {};
      const isDearer = paise(price) !== paise(discountedPrice);
      return [
        ...(!left ? [`${productName} is sold out.`] : []),
        ...(left && left < quantity ? [`${productName}: only ${left} left.`] : []),
        ...(left && isDearer ? [`${productName} now costs ₹${price ?? 0}.`] : []),
      ];
    });
}

/** The stock may be a text. */
export const stockOf = ({ availableQuantity }: Partial<CatalogueProduct>): number =>
  Math.max(0, Math.floor(Number(availableQuantity)) || 0);

const LIGHT_UNITS = ['GRAMS', 'ML'];

/** Kilograms of one unit. */
const weightOf = ({ weight, weightUnit = '' }: CatalogueProduct) =>
  Number(weight ?? 0) / (LIGHT_UNITS.includes(weightUnit) ? 1000 : 1);

interface CartTotals {
  /** Rupees at the list prices. */
  amount: number;
  /** Rupees at the selling prices. */
  total_amount: number;
  /** Rupees between the two. */
  saving: number;
  /** Kilograms. */
  weight: number;
}

export function totalsOf(cart: CatalogueSection[]): CartTotals {
  const products = productsOf(cart);
  const sumOf = (name: 'price' | 'discountedPrice') =>
    goodsAmount(products.map((product) => ({ price: priceOf(product[name], product.quantity) })));
  const amount = sumOf('price');
  const total_amount = sumOf('discountedPrice');
  const weight = products.reduce((sum, one) => sum + weightOf(one) * one.quantity, 0);
  return {
    amount,
    total_amount,
    saving: goodsAmount([{ price: amount }, { price: -total_amount }]),
    weight: Math.round(weight * 100) / 100,
  };
}

/** The other products of a product's category. */
export const moreProducts = (catalogue: CatalogueSection[], shown: CatalogueProduct) =>
  catalogue
    .filter(({ categoryName }) => categoryName === shown.categoryId)
    .map((section) => ({ ...section, data: section.data.filter(({ _id }) => _id !== shown._id) }))
    .filter(({ data }) => data.length);

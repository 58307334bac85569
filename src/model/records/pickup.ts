import type { Amount } from './money';
import type { ONDCCatalogItem } from './ondcCatalog';

/** A product as a shop sells it. */
export interface CatalogueItem extends ONDCCatalogItem {
  _id: string;
}

/** A product of a shop's catalogue with its count in the cart. */
export interface CatalogueProduct extends CatalogueItem {
  quantity: number;
}

/** The products of one category. */
export interface CatalogueSection {
  categoryName: string;
  data: CatalogueProduct[];
}

/** A line of a catalogue order: it names the product, and an order read back holds it whole. */
export interface CartItem<Product = string> {
  id: Product;
  quantity: { count: number };
  /** Rupees for one unit. */
  price: Amount;
}

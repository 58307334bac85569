/*
 * Decides which groups of attributes a product has, from its main category, its sub category and
 * whether it is sold packaged. Each section pairs such a rule with the block of the stored item
 * that holds its attributes. Callers ask by section name through hasSection and blockOf. The rules
 * compare titles exactly, so the lists must match the titles the form holds.
 */
import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';

export const PackagedMainCategories = [
  'Health & Wellness',
  'Beauty & Personal Care',
  'Grocery',
  'Fashion',
  'Home & Kitchen',
];

/**
 * Each of these must also be in PackagedMainCategories, since the licensed section first requires
 * a packaged product.
 */
export const MfgLicenceMainCategories = [
  'Health & Wellness',
  'Beauty & Personal Care',
  'Home & Kitchen',
];

export const PackagedFoodSubCategories = [
  'Gourmet & World Foods',
  'Beverages',
  'Bakery, Cakes & Dairy',
  'Snacks & Branded Foods',
  'Fruit Juices and Fruit Drinks',
  'Snacks and Namkeen',
  'Dairy and Cheese',
  'Snacks, Dry Fruits, Nuts',
  'Cereals and Breakfast',
  'Sauces, Spreads and Dips',
  'Chocolates and Biscuits',
  'Tinned and Processed Food',
  'Energy and Soft Drinks',
  'Ready to Cook and Eat',
  'Pickles and Chutney',
  'Indian Sweets',
  'Frozen Snacks',
];

/** What decides which attributes a product has. */
interface ProductKind {
  main_category: string;
  sub_category: string;
  is_package_product: boolean;
}

interface Section {
  /** The part of an item that holds its attributes; without one the item itself does. */
  block?: keyof ONDCCatalogItem;
  isIn: (product: ProductKind) => boolean;
}

const mainCategory = (title: string) => (product: ProductKind) => product.main_category === title;

/**
 * Ignores the flag, as it decides whether the question of packaging comes up at all.
 */
const canBePackaged = ({ main_category }: ProductKind) =>
  PackagedMainCategories.includes(main_category);

/**
 * The flag alone is not enough: left true after a change to 'Food & Beverage', it counts for
 * nothing.
 */
const isPackaged = (product: ProductKind) => product.is_package_product && canBePackaged(product);

/** The attributes that only some products have. */
export const sections = {
  fashion: { isIn: mainCategory('Fashion') },
  food: { isIn: mainCategory('Food & Beverage') },
  beauty: { block: 'bpcProps', isIn: mainCategory('Beauty & Personal Care') },
  home: { block: 'hkProps', isIn: mainCategory('Home & Kitchen') },
  health: { block: 'hwProps', isIn: mainCategory('Health & Wellness') },
  packaging: { isIn: canBePackaged },
  packaged: { block: 'statutory_reqs_packaged_commodities', isIn: isPackaged },
  licensed: {
    block: 'statutory_reqs_packaged_commodities',
    // A packaged 'Grocery' product has the packaged section but not this one.
    isIn: (product) =>
      isPackaged(product) && MfgLicenceMainCategories.includes(product.main_category),
  },
  packagedFood: {
    block: 'statutory_reqs_prepackaged_food',
    isIn: (product) =>
      isPackaged(product) && PackagedFoodSubCategories.includes(product.sub_category),
  },
} satisfies Record<string, Section>;

export type SectionName = keyof typeof sections;

export const hasSection = (product: ProductKind, name: SectionName) => sections[name].isIn(product);

/**
 * The cast is needed because satisfies keeps the exact type of each section, and those without a
 * block lack the property.
 */
export const blockOf = (name: SectionName): keyof ONDCCatalogItem | undefined =>
  (sections[name] as Section).block;

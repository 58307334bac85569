/*
 * Builds the products of five shops from short descriptions. `product` shapes what differs,
 * `shelf` adds the owner, ids and defaults, and both spread the details last, so a product's own
 * value wins. Two shelves are generated in part or in whole: 19 sweets in two boxes give 38
 * products, and the tea lists give 1000. With the 13 written by hand, the catalogue has 1051. Ids
 * come from the place on a shelf, so a product put in the middle renumbers those after it.
 */
import type { ONDCCatalogItem, ONDCCategory } from '@/model/records/ondcCatalog';
import type { CatalogueItem } from '@/model/records/pickup';

import { picture } from '../pictures';
import { ASHA_FSSAI_LICENSE } from './shops';

export type StoredItem = CatalogueItem & { userId: string };

/**
 * Products refer to these titles by their text in `categoryId` and `subCategoryId`, so renaming
 * one here means renaming it there.
 */
const category = (title: string, ...subCategories: string[]): ONDCCategory => ({
  title,
  subCategories: subCategories.map((name) => ({ title: name })),
});

/** What sellers sort their products into. */
export const catalogueCategories: ONDCCategory[] = [
  category(
    'Grocery',
    'Tea and Coffee',
    'Masala & Seasoning',
    'Fruits and Vegetables',
    'Indian Sweets',
  ),
  category('Food & Beverage', 'Snacks and Namkeen', 'Bakery, Cakes & Dairy', 'Beverages'),
  category('Fashion', 'Sarees', 'Shawls', 'Kurtas'),
  category('Beauty & Personal Care', 'Bath & Body', 'Hair Care', 'Fragrance'),
  category('Home & Kitchen', 'Kitchen Tools', 'Home Decor', 'Stationery'),
  category('Health & Wellness', 'Ayurveda', 'Nutrition'),
];

type Pack = [weight: number, weightUnit: 'UNIT' | 'KG' | 'GRAMS' | 'LITRE' | 'ML'];
type Details = Partial<ONDCCatalogItem>;

/** The products of one shop. */
const shelf = (shop: string, ...products: Details[]): StoredItem[] =>
  products.map((details, index) => ({
    _id: `product-${shop}-${index + 1}`,
    userId: `account-${shop}`,
    status: 'active',
    productName: '',
    productId: `890${String(7_000_000 + index * 37)}`,
    skuCode: `${shop.toUpperCase()}-${index + 1}`,
    countryOfOrigin: 'India',
    gst: 5,
    isReturnable: false,
    isCancellable: true,
    variants: [],
    // The app sends the stock as it was typed.
    availableQuantity: '25',
    ...details,
  }));

/**
 * The first price of the pair ends up in `price`, the second in `discountedPrice`. As `details`
 * comes last, the laddoo's three pictures replace the single one made from `thing`.
 */
const product = (
  productName: string,
  thing: string,
  [weight, weightUnit]: Pack,
  [price, discountedPrice]: [mrp: number, selling: number],
  details: Details,
): Details => ({
  productName,
  productImages: [picture(thing)],
  weight,
  weightUnit,
  price,
  discountedPrice,
  ...details,
});

/**
 * A pair has to name a category and one of its own subcategories: 'Bakery, Cakes & Dairy' stands
 * under 'Food & Beverage', while 'Indian Sweets' stands under 'Grocery'.
 */
const sweets = { categoryId: 'Food & Beverage', subCategoryId: 'Bakery, Cakes & Dairy' };
const drinks = { categoryId: 'Food & Beverage', subCategoryId: 'Beverages' };
const pantry = { categoryId: 'Grocery', subCategoryId: 'Masala & Seasoning' };
const gifts = { categoryId: 'Home & Kitchen', subCategoryId: 'Home Decor' };

/**
 * The index of a sweet sets its stock: 7 times the index, modulo 60. Almond barfi at 0 has '0',
 * and melon seed barfi at 9 has '3', from 63.
 */
const FESTIVE_SWEETS = [
  'Almond barfi',
  'Apricot roll',
  'Cashew diamonds',
  'Coconut barfi',
  'Date laddoo',
  'Fennel candy',
  'Fig roll',
  'Gram flour squares',
  'Jaggery laddoo',
  'Melon seed barfi',
  'Milk cake',
  'Nutmeg peda',
  'Peanut brittle',
  'Pistachio roll',
  'Pumpkin petha',
  'Rose peda',
  'Sesame brittle',
  'Silver leaf barfi',
  'Walnut fudge',
];
/**
 * The index of the sweet plus that of the box, modulo 4, picks the status. Almond barfi is drafted
 * at 250 g and pending at 500 g; the apricot roll is pending and then rejected. So the two boxes
 * of a sweet differ in status.
 */
const UNSEEN = ['drafted', 'pending', 'rejected', 'inactive'] as const;

/** What buyers don't see: every sweet in two boxes, with all that packaged food needs. */
const festiveBoxes = FESTIVE_SWEETS.flatMap((name, index) =>
  [250, 500].map((grams, size) =>
    product(`${name}, ${grams} g`, 'candy', [grams, 'GRAMS'], [grams, grams - 20], {
      categoryId: 'Grocery',
      subCategoryId: 'Indian Sweets',
      status: UNSEEN[(index + size) % UNSEEN.length],
      availableQuantity: String((index * 7) % 60),
      description: 'A box for the festival.',
      productImages: [picture('candy'), picture('package')],
      packagedFood: true,
      statutory_reqs_packaged_commodities: {
        manufacturer_or_packer_name: 'Asha Sweets',
        manufacturer_or_packer_address: 'Mint Lane, Old Bazaar',
        common_or_generic_name_of_commodity: 'Sweets',
        net_quantity_or_measure_of_commodity_in_pkg: `${grams}GRAMS`,
        month_year_of_manufacture_packing_import: '05/2026',
        imported_product_country_of_origin: 'IND',
      },
      statutory_reqs_prepackaged_food: {
        nutritional_info: '450 kcal in 100 g',
        additives_info: 'None',
        brand_owner_FSSAI_license_no: ASHA_FSSAI_LICENSE,
        other_FSSAI_license_no: '',
        importer_FSSAI_license_no: '',
        imported_product_country_of_origin: 'IND',
      },
    }),
  ),
);

/**
 * Rows are weight, price and reduced price. To TypeScript they are plain number arrays, in which
 * an entry may be missing; the zeros cover that case, though no row here needs them. The weight
 * ends both ids, so it must differ from row to row.
 */
const laddooBoxes = [
  [1, 650, 610],
  [2, 1280, 1190],
].map(([weight = 0, price = 0, discountedPrice = 0]) => ({
  _id: `variant-laddoo-${weight}`,
  productId: `89070001${weight}`,
  weight,
  weightUnit: 'KG',
  price,
  discountedPrice,
  availableQuantity: '12',
}));

/**
 * Stock comes as text or as a number: the buttermilk has 2 and the pickle '0', which is truthy, so
 * readers must convert before they test it. The products written out here take the ids 1 to 7, and
 * the festive boxes 8 to 45.
 */
const ashaSweets = shelf(
  'asha',
  product('Saffron laddoo', 'cookie', [500, 'GRAMS'], [360, 330], {
    ...sweets,
    description: 'Gram flour and ghee with Kashmiri saffron, rolled by hand every morning.',
    productImages: [picture('cookie'), picture('candy'), picture('wrapped-gift')],
    fssaiLicense: ASHA_FSSAI_LICENSE,
    foodType: 'veg',
    packagingCost: 10,
    isVariant: true,
    variants: laddooBoxes,
  }),
  product('Milk fudge squares', 'custard', [1.5, 'KG'], [1200, 1140.5], {
    ...sweets,
    description: 'Slow-cooked milk with cardamom and pistachio. Keeps for five days in the fridge.',
  }),
  product('Rose syrup', 'tropical-drink', [750, 'ML'], [180, 165], {
    ...drinks,
    description: 'Two spoons make a glass of cold milk pink.',
  }),
  product('Buttermilk with roasted cumin', 'glass-of-milk', [1, 'LITRE'], [60, 60], {
    ...drinks,
    availableQuantity: 2,
    description: 'Churned today.',
  }),
  product('Mango pickle in mustard oil', 'mango', [250, 'GRAMS'], [140, 119.9], {
    ...pantry,
    availableQuantity: '0',
    description: 'Back with the next mangoes.',
  }),
  product(
    'Wedding gift box with twenty-four pieces, a card written by hand and a silk ribbon in a colour of your choice',
    'wrapped-gift',
    [1, 'UNIT'],
    [1499, 1249.5],
    { ...gifts, availableQuantity: '8', isReturnable: true, description: 'Order a day ahead.' },
  ),
  product('Diwali hamper', 'diya-lamp', [2, 'KG'], [2100, 1899], {
    ...gifts,
    status: 'pending',
    description: 'Waits to be approved.',
  }),
  ...festiveBoxes,
);

const books = { categoryId: 'Home & Kitchen', subCategoryId: 'Stationery' };

const gopalBooks = shelf(
  'gopal',
  product('Ruled notebook, 200 pages', 'notebook', [350, 'GRAMS'], [90, 75], books),
  product('Geometry box', 'triangular-ruler', [1, 'UNIT'], [160, 140], books),
);

/**
 * `isReturnable` travels with the category here and overrides the shelf's `false`.
 */
const sarees = { categoryId: 'Fashion', subCategoryId: 'Sarees', isReturnable: true };

const nazneenSarees = shelf(
  'nazneen',
  product('Handloom cotton saree', 'sari', [600, 'GRAMS'], [2400, 1950], sarees),
  product('Silk saree with a woven border', 'sari', [1, 'KG'], [8600, 7999], sarees),
);

const greens = { categoryId: 'Grocery', subCategoryId: 'Fruits and Vegetables' };

const greenBasket = shelf(
  'bhaskar',
  product('Tomatoes', 'tomato', [1, 'KG'], [48, 40], greens),
  product('Spinach, one bunch', 'leafy-green', [250, 'GRAMS'], [20, 18], greens),
);

/**
 * Leaves, kinds and grades set the price by their place in the lists, so sorting them would change
 * prices as well as ids.
 */
const LEAVES = [
  'Assam',
  'Darjeeling',
  'Nilgiri',
  'Dooars',
  'Kangra',
  'Munnar',
  'Sikkim',
  'Wayanad',
];
const KINDS = ['black', 'green', 'white', 'masala', 'ginger'];
const GRADES = ['leaf tea', 'broken leaf tea', 'tea dust', 'tea bags', 'gift tin'];
const PACKS = [50, 100, 250, 500, 1000];

/** A thousand products: every leaf of every kind, in each grade and pack. */
const karimTea = shelf(
  'yusuf',
  ...GRADES.flatMap((grade, level) =>
    KINDS.flatMap((kind, spice) =>
      LEAVES.flatMap((leaf, garden) =>
        PACKS.map((grams) => {
          // A step in grade takes 1 off the rate, a step in kind adds 1 and a step in leaf adds a
          // half. For 50 g of Darjeeling black leaf tea, 50 * 6.5 / 10 is 32.5, rounded to 33, and
          // 20 more makes 53; 90% of it is 47.7, rounded up to 48. The lowest rate is 6 - 4 = 2,
          // so the price stays positive.
          const price = Math.round((grams * (6 - level + spice + garden / 2)) / 10) + 20;
          return product(
            `${leaf} ${kind} ${grade}, ${grams} g`,
            grade === 'gift tin' ? 'wrapped-gift' : 'teacup-without-handle',
            [grams, 'GRAMS'],
            [price, Math.ceil(price * 0.9)],
            {
              description: `From this year's second harvest in ${leaf}.`,
              ...(grade === 'gift tin'
                ? gifts
                : { categoryId: 'Grocery', subCategoryId: 'Tea and Coffee' }),
            },
          );
        }),
      ),
    ),
  ),
);

/**
 * `productId` starts afresh on each shelf, so it repeats between shops; `_id` holds the shop's
 * name and tells the items apart.
 */
export const catalogue: StoredItem[] = [
  ...ashaSweets,
  ...gopalBooks,
  ...nazneenSarees,
  ...greenBasket,
  ...karimTea,
];

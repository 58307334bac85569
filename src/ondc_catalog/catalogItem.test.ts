/*
 * Checks the translation between a product's form values and the stored catalogue item, in both
 * directions. Each case lays a few values over a blank form, so it names just what matters to it.
 * The first tests look at the item as JSON would carry it, the later ones at reading a stored item
 * and at a full round trip from item to form and back.
 */
import type { ONDCCatalogItem } from '@/model/records/ondcCatalog';
import { ondcCatalogSlice } from '@/state/slices';

import { itemOf, productOf } from './catalogItem';
import { productForm, type ProductValues } from './productForm';

const blank = productForm.read({ [ondcCatalogSlice.root]: ondcCatalogSlice.start() });

/**
 * Going through JSON drops keys whose value is undefined, so the checks for absent keys see what a
 * JSON request body would hold.
 */
const sent = (product: Partial<ProductValues>) =>
  JSON.parse(JSON.stringify(itemOf({ ...blank, ...product }, 'pending', 'account-asha'))) as object;

/**
 * The weight has a trailing zero on purpose: '12.50' must become the number 12.5 and reappear as
 * '12.5KG' in the packaging block.
 */
const sweets = {
  main_category: 'Grocery',
  sub_category: 'Indian Sweets',
  is_package_product: true,
  product_net_weight: '12.50',
  product_net_weight_unit: 'KG',
  product_selling_price: '499',
  manufacturer_month: '03',
  manufacturer_year: 2026,
  manufacturer_name: 'Asha Sweets',
  additives_info: 'None',
};

it('sends a packaged food with both of its blocks', () => {
  const item = sent(sweets);
  expect(item).toMatchObject({
    userId: 'account-asha',
    status: 'pending',
    countryOfOrigin: 'India',
    weight: 12.5,
    price: 0,
    discountedPrice: '499',
    packagedFood: true,
    statutory_reqs_packaged_commodities: {
      manufacturer_or_packer_name: 'Asha Sweets',
      net_quantity_or_measure_of_commodity_in_pkg: '12.5KG',
      month_year_of_manufacture_packing_import: '03/2026',
      imported_product_country_of_origin: 'IND',
    },
    statutory_reqs_prepackaged_food: { additives_info: 'None', importer_FSSAI_license_no: '' },
  });
  // toMatchObject ignores surplus keys, so keys that must be absent need checks of their own.
  expect(item).not.toHaveProperty('_id');
  expect(item).not.toHaveProperty('statutory_reqs_packaged_commodities.mfg_license_no');
});

const BLOCKS = [
  'packagedFood',
  'statutory_reqs_packaged_commodities',
  'statutory_reqs_prepackaged_food',
  'size',
  'fssaiLicense',
  'bpcProps',
  'hkProps',
  'hwProps',
];

// The presence of a key counts here, not its value: unpackaged sweets still carry packagedFood,
// but neither of the two statutory blocks.
it.each([
  [{ ...sweets, is_package_product: false }, ['packagedFood']],
  [{ ...sweets, sub_category: 'Rice' }, ['packagedFood', 'statutory_reqs_packaged_commodities']],
  [{ ...sweets, main_category: 'Food & Beverage' }, ['fssaiLicense']],
  [{ main_category: 'Fashion' }, ['packagedFood', 'size']],
  [{ main_category: 'Beauty & Personal Care' }, ['packagedFood', 'bpcProps']],
  [{ main_category: 'Home & Kitchen' }, ['packagedFood', 'hkProps']],
  [{ main_category: 'Health & Wellness' }, ['packagedFood', 'hwProps']],
  [{ main_category: 'Toys' }, []],
])('sends only what belongs to its categories: %j', (product, blocks) => {
  const item = sent(product);
  expect(BLOCKS.filter((block) => block in item)).toEqual(blocks);
});

// A stored '5/2026' must come back as month '05', while an item without any expiry date gives an
// empty month and not '00'.
it('finds the month of a date that was stored without its zero', () => {
  const month_year_of_manufacture_packing_import = '5/2026';
  const item = {
    statutory_reqs_packaged_commodities: { month_year_of_manufacture_packing_import },
  };
  expect(productOf(item as ONDCCatalogItem)).toMatchObject({
    manufacturer_month: '05',
    manufacturer_year: '2026',
    expiry_month: '',
  });
});

it.each<Partial<ProductValues>>([
  { ...sweets, product_images: ['https://tovi.example/1.jpg'], catalogue_id: 'product-1' },
  {
    main_category: 'Food & Beverage',
    is_non_veg_product: true,
    fssai_number: '10012022000123',
    product_packaging_cost: '5',
  },
  {
    main_category: 'Health & Wellness',
    is_package_product: true,
    mfg_license_number: 'MH-20',
    expiry_month: '11',
    expiry_year: '2028',
    hw_prescription: true,
  },
  {
    main_category: 'Beauty & Personal Care',
    bpc_preferences: ['Vegan', 'Organic'],
    expiry_month: '01',
    expiry_year: '2029',
  },
  { main_category: 'Home & Kitchen', hk_length: '12', hk_assembly_required: true },
])('an edit gives the stored values back: %j', (product) => {
  // Items are compared, not forms, because a value may return in another type: the year 2026 comes
  // back as '2026', yet both write '03/2026'. The variants are null since productOf doesn't read
  // them.
  const stored = itemOf({ ...blank, ...product }, 'active', 'account-asha');
  const edited = { ...blank, ...productOf(stored) };
  expect(itemOf(edited, 'active', 'account-asha')).toEqual({ ...stored, variants: null });
});

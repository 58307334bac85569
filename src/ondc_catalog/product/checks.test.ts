/*
 * Runs findProductErrors over a table of products and compares the problems it reports. A row
 * holds a name, the values in which its product differs, and the problems expected. The product
 * under test is layered: what productForm.read makes of an empty object, then the complete sample,
 * then the row's own values. The samples below are partial products for one category each, so that
 * a row can break a single thing in them.
 */
import { productForm, type ProductValues } from '../productForm';
import { findProductErrors } from './checks';

/**
 * Passes on its own. The net weight of '0' counts as filled in, while an available quantity of '0'
 * is reported as missing. Two pictures are given, so rows with packaged goods get past the check
 * for a back image.
 */
const complete = {
  main_category: 'Toys',
  sub_category: 'Puzzles',
  product_name: 'Map of India',
  product_id: '8901234567890',
  product_net_weight: '0',
  product_net_weight_unit: 'UNIT',
  product_available_quantity: '12',
  product_description: 'Sixty pieces',
  product_mrp: '500',
  product_selling_price: '450',
  is_package_product: true,
  product_images: ['front.jpg', 'back.jpg'],
} satisfies Partial<ProductValues>;

/**
 * Leaves out bpc_skin_type and bpc_formulation, which the check for this section does not ask for.
 */
const beauty = {
  main_category: 'Beauty & Personal Care',
  is_package_product: false,
  bpc_colour: { label: 'Cyan', value: '#00FFFF' },
  bpc_gender: 'Girl',
  bpc_concern: 'odour, oil control',
  bpc_concious: 'Vegan',
  bpc_preferences: ['Herbal'],
  bpc_ingrediants: 'Neem',
} satisfies Partial<ProductValues>;

const packaged = {
  main_category: 'Grocery',
  sub_category: 'Rice',
  manufacturer_name: 'Sweets & Co',
  common_name: 'Rice',
  manufacturer_address: 'Pune',
} satisfies Partial<ProductValues>;

/**
 * Has no importer or other licence number: leaving them out raises nothing, but a number that is
 * given must be long enough.
 */
const sweets = {
  ...packaged,
  sub_category: 'Indian Sweets',
  nutitional_enery: '400 kcal',
  additives_info: 'None',
  manufacturer_license_number: '12345678901234',
} satisfies Partial<ProductValues>;

/**
 * A packaging cost of '0' is an answer, not a gap. The licence number is left to the rows.
 */
const food = { main_category: 'Food & Beverage', product_packaging_cost: '0' };
const home = { main_category: 'Home & Kitchen', is_package_product: false, hk_materials: 'wood' };

const variant = {
  productId: '',
  weight: '2',
  weightUnit: 'UNIT',
  price: '900',
  discountedPrice: '800',
  availableQuantity: '3',
};

const REQUIRED = 'Required!';
const LICENCE = 'Please Enter Valid License Number!';

// Several rows break two checks at once and expect the problems of the earlier one alone:
// bpc_gender is empty in the second row, yet only the common fields are reported.
test.each<[string, Partial<ProductValues>, object]>([
  ['a complete product', {}, {}],
  [
    'common fields before those of the category',
    { ...beauty, bpc_gender: '', product_name: '', product_available_quantity: '0' },
    { product_name: REQUIRED, product_available_quantity: REQUIRED },
  ],
  [
    'no preference',
    { ...beauty, bpc_preferences: [] },
    { bpc_preferences: 'Please select preferences from dropdown menu!' },
  ],
  ['no height', { ...home, hk_length: '2', hk_breadth: '3' }, { hk_height: REQUIRED }],
  [
    'a short food licence',
    { ...food, fssai_number: '1234567890123' },
    { fssai_number: 'Please Enter Valid FSSAI Number!' },
  ],
  ['a food licence', { ...food, fssai_number: '12345678901234' }, {}],
  [
    'a price above the MRP',
    { product_selling_price: '1000', main_category: 'Fashion' },
    { product_selling_price: 'Selling price must be less or equal to price!' },
  ],
  [
    'a package without its back, before what is printed there',
    { ...packaged, manufacturer_name: '', product_images: ['front.jpg'] },
    { product_images: 'Please Upload Product Back Image!' },
  ],
  ['packaged goods that are no food', packaged, {}],
  ['packaged food', sweets, {}],
  [
    'an optional licence that is too short',
    { ...sweets, importer_license_number: '12345' },
    { importer_license_number: LICENCE },
  ],
  ['a variant without a number', { varients_data: [variant] }, {}],
  [
    'a variant without a weight',
    { varients_data: [variant, { ...variant, weight: '' }] },
    { varients_data: REQUIRED },
  ],
  ['the same in a package', { ...packaged, varients_data: [{ ...variant, weight: '' }] }, {}],
  [
    'a picture that did not reach the server',
    {
      product_images: [
        { path: 'file:///a.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1, message: 'No' },
      ],
    },
    { product_images: 'No' },
  ],
])('%s', (_, values, problems) => {
  // Later spreads win, so a row's values replace those of the sample.
  const found = findProductErrors({ ...productForm.read({}), ...complete, ...values });
  // Fields that passed are present with undefined, so entries without text are dropped before
  // comparing.
  expect(Object.fromEntries(Object.entries(found).filter(([, text]) => text))).toEqual(problems);
});

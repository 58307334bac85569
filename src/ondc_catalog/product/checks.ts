/*
 * Looks for what is wrong with a product, one group of checks at a time. findProductErrors walks
 * the list from the top, skips checks whose section the product lacks, and stops at the first
 * check that yields a text. A check works through a function of its own, through a list of fields
 * judged by problemOf, or both. The order of the list therefore decides which problems a seller
 * sees first.
 */
import type { Amount } from '@/model/records/money';
import { rupees } from '@/orders/rules';
import { countInput, REQUIRED, type FormErrors } from '@/ui/forms';

import {
  FSSAI_LENGTH,
  productFields,
  type ProductField,
  type ProductFieldName,
  type ProductValues,
} from '../productForm';
import { uploadIssue } from '../productImages';
import { hasSection, type SectionName } from '../sections';
import { isVariantIncomplete } from '../variants/variantRules';

/**
 * A key may be present with undefined, so whether there is a problem shows in the values, not in
 * the keys.
 */
type Problems = FormErrors<ProductValues>;

interface Check {
  /** Only products with this section undergo it. */
  section?: SectionName;
  /** Those of them that lack what they ask for say so. */
  fields?: readonly ProductFieldName[];
  /**
   * May return false or undefined, so that a condition can be joined to its problem with &&.
   */
  find?: (product: ProductValues) => Problems | false | undefined;
}

export const ABOVE_MRP = 'Selling price must be less or equal to price!';

/** Also while there is no MRP yet. */
export const isAboveMrp = (price: Amount, mrp: Amount) => rupees(price) > rupees(mrp);

const isPackaged = (product: ProductValues) => hasSection(product, 'packaged');

/** In this order: what one of them finds is mended before the next one looks. */
const checks: Check[] = [
  {
    fields: [
      'product_name',
      'product_id',
      'product_net_weight',
      'product_net_weight_unit',
      'product_available_quantity',
      'product_description',
      'product_mrp',
      'product_selling_price',
    ],
  },
  {
    section: 'beauty',
    fields: [
      'bpc_colour',
      'bpc_gender',
      'bpc_concern',
      'bpc_concious',
      'bpc_preferences',
      'bpc_ingrediants',
    ],
  },
  { section: 'home', fields: ['hk_materials', 'hk_length', 'hk_breadth', 'hk_height'] },
  { section: 'food', fields: ['fssai_number', 'product_packaging_cost'] },
  {
    // Has no section, so it applies to all products that got past the checks above. A price equal
    // to the MRP passes; 1000 against 500 is reported.
    find: ({ product_selling_price: price, product_mrp: mrp }) =>
      isAboveMrp(price, mrp) && { product_selling_price: ABOVE_MRP },
  },
  { section: 'fashion', fields: ['product_size', 'product_color', 'product_material'] },
  {
    section: 'packaged',
    // The back is the second picture, so a list of one has none.
    find: ({ product_images }) =>
      product_images.length < 2 && { product_images: 'Please Upload Product Back Image!' },
  },
  { section: 'packaged', fields: ['manufacturer_name', 'common_name', 'manufacturer_address'] },
  { section: 'licensed', fields: ['mfg_license_number'] },
  {
    section: 'packagedFood',
    fields: [
      'nutitional_enery',
      'manufacturer_license_number',
      'importer_license_number',
      'other_license_number',
      'additives_info',
    ],
  },
  {
    // One incomplete variant is enough. Packaged products are exempt, and a product without a list
    // of variants passes.
    find: (product) =>
      !isPackaged(product) &&
      product.varients_data?.some(isVariantIncomplete) && { varients_data: REQUIRED },
  },
  {
    // Reports the first picture with an issue. The key is there even when the text is undefined.
    find: ({ product_images }) => ({
      product_images: product_images.map(uploadIssue).find(Boolean),
    }),
  },
];

/**
 * Gives the text to show for one field, or undefined if it is in order. An empty field gets its
 * missing text, which may be undefined; it then passes without its length being looked at.
 */
function problemOf(name: ProductFieldName, value: unknown): string | undefined {
  const { missing, incomplete, input }: ProductField = productFields[name];
  // An empty array is truthy, so lists need a test of their own. The text '0' is not empty here.
  const isEmpty = Array.isArray(value) ? !value.length : !value;
  // For counts zero is as good as nothing: '0' is missing there, but fine as a packaging cost.
  const isNone = input === countInput && Number(value) === 0;
  if (isEmpty || isNone) return missing;
  // Measures just those fields that have a text for it: '12345' as an importer's licence is too
  // short.
  return incomplete && String(value).length < FSSAI_LENGTH ? incomplete : undefined;
}

/** What keeps the product from being sent. */
export function findProductErrors(product: ProductValues): Problems {
  for (const { section, fields = [], find } of checks) {
    if (section && !hasSection(product, section)) continue;
    // The loop below writes into this object, so find must return a new one on each call.
    const problems: Problems = find?.(product) || {};
    for (const name of fields) problems[name] = problemOf(name, product[name]);
    if (Object.values(problems).some(Boolean)) return problems;
  }
  // Reached when no check found anything; the result then has no keys at all.
  return {};
}

/*
 * Keeps one table of the fields of a product: where each lives in the state, which section it
 * belongs to, what it is called in the stored item, how it is converted and what its errors say.
 * The form is built from the state keys of that table, and the types of field names and values are
 * derived from it, so a new entry reaches both without a second list. Whether a product has a
 * field's section is decided by the rules in sections.ts. Other code reads and writes the values
 * by the names of the table's entries, such as expiry_month.
 */
import { mapValues } from 'es-toolkit/object/mapValues';

import { AppConstants as C } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import type {
  BeautyProperties,
  HealthProperties,
  HomeProperties,
  ONDCCatalogItem,
  PackagedCommodity,
  PrepackagedFood,
} from '@/model/records/ondcCatalog';
import { defineForm, type ValuesOf } from '@/state/forms';
import { ondcCatalogSlice, type ONDCCatalogState } from '@/state/slices';
import { addressOf } from '@/state/uploads';
import { REQUIRED } from '@/ui/forms/formErrors';
import { amountInput, countInput, digitsInput } from '@/ui/forms/fields/numbers';

import type { SectionName } from './sections';

/**
 * The keys of the item and of its blocks are joined in one union, so a misspelt name does not
 * compile. The type does not tie a key to a section: a key of the beauty block would also be
 * accepted on a home field, so check the pairing by hand.
 */
type SentKey =
  | keyof ONDCCatalogItem
  | keyof PackagedCommodity
  | keyof PrepackagedFood
  | keyof BeautyProperties
  | keyof HomeProperties
  | keyof HealthProperties;

/**
 * Only the state key is compulsory. An entry without a section belongs to products of every kind,
 * and one without a sent name, such as hk_materials or expiry_month, does not tell by itself where
 * its value goes in the item.
 */
export interface ProductField {
  /**
   * Must be a key of the slice's state, so a field needs its place there before it can be entered
   * in the table.
   */
  field: keyof ONDCCatalogState;
  /** Only products with this section have it. */
  section?: SectionName;
  /** Its name in the stored item, or in the section's block there. */
  sent?: SentKey;
  /** What is sent for an empty one, if not an empty text. */
  empty?: 0 | false;
  /** Where the item holds it in another form. */
  toItem?: (value: never) => unknown;
  /**
   * The way back from toItem. Taking never as the parameter lets every entry declare its own
   * argument type, boolean in one and text in another, and still satisfy this interface. The price
   * is that a caller has to cast the value it passes.
   */
  fromItem?: (value: never) => unknown;
  /** What makes its input a number's. */
  input?: typeof amountInput | typeof countInput | ReturnType<typeof digitsInput>;
  /** What a missing one says, where it is asked for. */
  missing?: string;
  /** What a number that is too short says. */
  incomplete?: string;
}

/**
 * Counted in digits. The seller's own number and the three licences of packaged food share it, so
 * a change here reaches all four inputs.
 */
export const FSSAI_LENGTH = 14;

/**
 * Spread into an entry to give it a text for being missing. Entries without such a text, like
 * seller_sku_code, have nothing to say when left empty.
 */
const required = { missing: REQUIRED };
/**
 * The const assertion keeps 0 as a literal type. Without it empty would widen to number, and the
 * entries that spread this would no longer fit ProductField.
 */
const price = { empty: 0, input: amountInput, ...required } as const;
/**
 * Unlike price, this sets no input. The available quantity adds countInput itself, while the size
 * and the dimensions go without one.
 */
const measure = { empty: 0, ...required } as const;
/**
 * Carries no text for a missing value, so the importer's and the other licence have none. The
 * manufacturer's licence adds it by spreading required as well.
 */
const licence = {
  section: 'packagedFood',
  input: digitsInput(FSSAI_LENGTH),
  incomplete: 'Please Enter Valid License Number!',
} as const;
/**
 * The name is put into the sentence as it is: 'colour' gives "Please select colour from dropdown
 * menu!".
 */
const choiceOf = (name: string) => ({ missing: `Please select ${name} from dropdown menu!` });

/** All that is told of a product, in the order in which it is asked for. */
export const productFields = {
  catalogue_id: { field: C.ONDC_CATALOG_ID, sent: '_id', toItem: (id: string) => id || undefined },
  main_category: { field: C.ONDC_CATALOG_MAIN_CATEGORY, sent: 'categoryId' },
  sub_category: { field: C.ONDC_CATALOG_SUB_CATEGORY, sent: 'subCategoryId' },
  country: {
    field: C.ONDC_CATALOG_COUNTRY_OF_ORIGIN,
    sent: 'countryOfOrigin',
    // Ignores the value in the form: whatever country the state holds, the converted value is
    // 'India'.
    toItem: () => 'India',
  },

  product_name: { field: C.ONDC_CATALOG_PRODUCT_NAME, sent: 'productName', ...required },
  product_id: { field: C.ONDC_CATALOG_PRODUCT_ID, sent: 'productId', ...required },
  seller_sku_code: { field: C.ONDC_CATALOG_SELLER_SKU_CODE, sent: 'skuCode' },
  product_net_weight: {
    field: C.ONDC_CATALOG_NET_WEIGHT,
    sent: 'weight',
    ...price,
    // The state can hold a number or a typed text, and both end as a number: '7' becomes 7 and
    // '1.5' stays a fraction. An empty text would become NaN here, which is why the 0 that price
    // brings as the empty value matters.
    toItem: (weight: number | string) => Number.parseFloat(String(weight)),
    fromItem: String,
  },
  product_net_weight_unit: {
    field: C.ONDC_CATALOG_NET_WEIGHT_UNIT,
    sent: 'weightUnit',
    ...required,
  },
  product_available_quantity: {
    field: C.ONDC_CATALOG_AVAILABLE_QUANTITY,
    sent: 'availableQuantity',
    ...measure,
    input: countInput,
  },

  product_size: { section: 'fashion', field: C.ONDC_CATALOG_SIZE, sent: 'size', ...measure },
  product_color: { section: 'fashion', field: C.ONDC_CATALOG_COLOR, sent: 'color', ...required },
  product_material: {
    section: 'fashion',
    field: C.ONDC_CATALOG_MATERIAL,
    sent: 'material',
    ...required,
  },

  is_non_veg_product: {
    section: 'food',
    field: C.ONDC_CATALOG_IS_NON_VEG,
    sent: 'foodType',
    // The form keeps a flag where the item keeps a word. The words here and in fromItem must stay
    // the same, or a stored product would come back with the wrong flag.
    toItem: (isNonVeg: boolean) => (isNonVeg ? 'non-veg' : 'veg'),
    // Any word but 'non-veg' reads as false, and so does an absent one.
    fromItem: (type: string) => type === 'non-veg',
  },
  fssai_number: {
    section: 'food',
    field: C.ONDC_CATALOG_FSSAI_NUMBER,
    sent: 'fssaiLicense',
    ...required,
    input: digitsInput(FSSAI_LENGTH),
    incomplete: 'Please Enter Valid FSSAI Number!',
  },
  product_packaging_cost: {
    section: 'food',
    field: C.ONDC_CATALOG_PACKAGING_COST,
    sent: 'packagingCost',
    ...price,
    fromItem: String,
  },

  // Home and kitchen products have a colour too, which may be missing.
  bpc_colour: { section: 'beauty', field: C.ONDC_CATALOG_BPC_COLOUR, ...choiceOf('colour') },
  bpc_gender: {
    section: 'beauty',
    field: C.ONDC_CATALOG_BPC_GENDER,
    sent: 'gender',
    ...choiceOf('gender'),
  },
  bpc_skin_type: { section: 'beauty', field: C.ONDC_CATALOG_BPC_SKN_TYPE, sent: 'skinType' },
  bpc_concern: {
    section: 'beauty',
    field: C.ONDC_CATALOG_BPC_CONCERN,
    sent: 'concerns',
    ...choiceOf('concern'),
  },
  bpc_concious: {
    section: 'beauty',
    field: C.ONDC_CATALOG_BPC_CONCIOUS,
    sent: 'conscious',
    ...choiceOf('concious'),
  },
  bpc_preferences: {
    section: 'beauty',
    field: C.ONDC_CATALOG_BPC_PREFERENCES,
    sent: 'preference',
    ...choiceOf('preferences'),
  },
  bpc_ingrediants: {
    section: 'beauty',
    field: C.ONDC_CATALOG_BPC_INGREDIANTS,
    sent: 'ingredients',
    ...required,
  },
  bpc_formulation: {
    section: 'beauty',
    field: C.ONDC_CATALOG_BPC_FORMULATION,
    sent: 'formulation',
  },

  hk_materials: {
    section: 'home',
    field: C.ONDC_CATALOG_HK_MATERIALS,
    ...choiceOf('material'),
  },
  hk_length: { section: 'home', field: C.ONDC_CATALOG_HK_LENGTH, sent: 'length', ...measure },
  hk_breadth: { section: 'home', field: C.ONDC_CATALOG_HK_BREADTH, sent: 'bredth', ...measure },
  hk_height: { section: 'home', field: C.ONDC_CATALOG_HK_HEIGHT, sent: 'height', ...measure },
  hk_dimensions_unit: { section: 'home', field: C.ONDC_CATALOG_HK_DIMENSION_UNIT },
  hk_care_instructions: {
    section: 'home',
    field: C.ONDC_CATALOG_HK_CARE_INSTRUCTIONS,
    sent: 'careInstruction',
  },
  hk_features: { section: 'home', field: C.ONDC_CATALOG_HK_FEATURES, sent: 'specialFeatures' },
  hk_modal: { section: 'home', field: C.ONDC_CATALOG_HK_MODAL, sent: 'Modal' },
  hk_assembly_required: {
    section: 'home',
    field: C.ONDC_CATALOG_HK_ASSEMBLY_REQUIRED,
    sent: 'assemblyRequired',
  },

  // Of beauty and health products. Dates are sent as one text.
  expiry_month: { field: C.ONDC_CATALOG_EXPIRY_MONTH },
  expiry_year: { field: C.ONDC_CATALOG_EXPIRY_YEAR },
  hw_usgae_info: {
    section: 'health',
    field: C.ONDC_CATALOG_HW_USAGE_INFORMATION,
    sent: 'usageInstruction',
  },
  hw_prescription: {
    section: 'health',
    field: C.ONDC_CATALOG_HW_PRESCRIPTION,
    sent: 'prescription',
    empty: false,
  },

  is_package_product: {
    section: 'packaging',
    field: C.ONDC_CATALOG_IS_PACKAGE_FOOD,
    sent: 'packagedFood',
  },
  manufacturer_name: {
    section: 'packaged',
    field: C.ONDC_CATALOG_MANUFACTURER_NAME,
    sent: 'manufacturer_or_packer_name',
    ...required,
  },
  common_name: {
    section: 'packaged',
    field: C.ONDC_CATALOG_COMMON_NAME,
    sent: 'common_or_generic_name_of_commodity',
    ...required,
  },
  manufacturer_month: { section: 'packaged', field: C.ONDC_CATALOG_MANUFACTURER_MONTH },
  manufacturer_year: { section: 'packaged', field: C.ONDC_CATALOG_MANUFACTURER_YEAR },
  mfg_license_number: {
    section: 'licensed',
    field: C.ONDC_CATALOG_MFG_LICENSE_NUMBER,
    sent: 'mfg_license_no',
    ...required,
  },
  manufacturer_address: {
    section: 'packaged',
    field: C.ONDC_CATALOG_MANUFACTURER_ADDRESS,
    sent: 'manufacturer_or_packer_address',
    ...required,
  },
  nutitional_enery: {
    section: 'packagedFood',
    field: C.ONDC_CATALOG_NUTRITINAL_ENERYGY,
    sent: 'nutritional_info',
    ...required,
  },
  manufacturer_license_number: {
    ...licence,
    field: C.ONDC_CATALOG_MANUFATURER_FSSAI_LICENSE_NUMBER,
    sent: 'brand_owner_FSSAI_license_no',
    ...required,
  },
  importer_license_number: {
    ...licence,
    field: C.ONDC_CATALOG_IMPORTER_FSSAI_LICENSE_NUMBER,
    sent: 'importer_FSSAI_license_no',
  },
  other_license_number: {
    ...licence,
    field: C.ONDC_CATALOG_OTHER_FSSAI_LICENSE_NUMBER,
    sent: 'other_FSSAI_license_no',
  },
  additives_info: {
    section: 'packagedFood',
    field: C.ONDC_CATALOG_ADDITIVES_INFO,
    sent: 'additives_info',
    ...required,
  },

  product_description: {
    field: C.ONDC_CATALOG_DESCRIPTION,
    sent: 'description',
    ...required,
  },
  product_mrp: { field: C.ONDC_CATALOG_PRODUCT_MRP, sent: 'price', ...price },
  product_selling_price: { field: C.ONDC_CATALOG_SELLING_PRICE, sent: 'discountedPrice', ...price },
  product_gst: { field: C.ONDC_CATALOG_GST, sent: 'gst', empty: 0 },
  product_is_cancellable: { field: C.ONDC_CATALOG_IS_CANCELLABLE, sent: 'isCancellable' },
  product_is_returnable: { field: C.ONDC_CATALOG_IS_RETURNABLE, sent: 'isReturnable' },
  varients_data: { field: C.ONDC_CATALOG_VARIENTS_DATA, sent: 'variants' },
  product_images: {
    field: C.ONDC_CATALOG_PRODUCT_IMAGES,
    sent: 'productImages',
    // Keeps the order of the pictures, so the front stays first and the back second. A picture
    // that has not been uploaded yet gives an empty text in its place.
    toItem: (images: FileField[]) => images.map(addressOf),
  },
} as const satisfies Record<string, ProductField>;

/**
 * The table is checked with satisfies and not annotated with a type, so the exact names, state
 * keys and sections survive here. An annotation as a Record would reduce the names to plain
 * string.
 */
type Table = typeof productFields;

/**
 * Grows and shrinks with the table, so code that uses a removed name stops compiling.
 */
export type ProductFieldName = keyof Table;

/**
 * The second argument links each form name to its state key. The groups in the third are written
 * with form names, not with state keys, so renaming an entry means renaming it there too.
 */
export const productForm = defineForm(
  ondcCatalogSlice,
  mapValues(productFields, ({ field }) => field) as {
    /**
     * The result of mapValues has one type for all values, a union of every state key. The cast
     * restores which key belongs to which name, and without it a field could not have the type of
     * its own value. It holds because the callback returns the field unchanged.
     */
    [Name in ProductFieldName]: Table[Name]['field'];
  },
  [
    ['main_category', 'sub_category'],
    ['product_mrp', 'product_selling_price'],
    ['product_net_weight', 'product_net_weight_unit'],
    ['manufacturer_month', 'manufacturer_year'],
    ['expiry_month', 'expiry_year'],
    ['hk_length', 'hk_breadth', 'hk_height'],
  ],
);

/**
 * Follows from the state behind each name. The form parts get their typed fields from it through
 * ProductPart.
 */
export type ProductValues = ValuesOf<typeof productForm>;

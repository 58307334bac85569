/*
 * Describes as plain data how the form asks for a product's fields: the kind of input, its title,
 * its placeholder and the options to choose from. The looks form a union told apart by kind, which
 * ProductInput uses to pick a component. A few builders shorten the entries that follow a pattern;
 * the others are written out. The star in a title is mere text: what is required is decided by the
 * checks and by productFields.
 */
import type { SelectOption } from '@/model/records/forms';

import {
  ConcernOptions,
  ConsciousOptions,
  GenderOptions,
  GstRateOptions,
  MaterialOptions,
  PreferenceOptions,
  QuantityUnitOptions,
  SkinTypeOptions,
} from '../../options';
import type { ProductFieldName } from '../../productForm';

interface Titled {
  title: string;
}

/**
 * Apart from the title and kind, these settings travel on to the text field as props.
 */
export interface TextLook extends Titled {
  kind: 'text';
  placeholder: string;
  /** Has several lines. */
  isMultiple?: boolean;
  /** Stands beside another one, where its placeholder needs smaller letters. */
  isHalf?: boolean;
  keyboardType?: 'numeric';
  maxLength?: number;
}

/**
 * One shape serves three kinds, but the values behind them differ: 'several' works on a list, the
 * others on a single string or number.
 */
export interface ChoiceLook extends Titled {
  /** One of a few, one of many, or several of many. */
  kind: 'choice' | 'search' | 'several';
  placeholder: string;
  options: readonly SelectOption<string | number>[];
  /** Stands behind the value. */
  unit?: string;
  /**
   * Handed to the select input as it is; where it is left out, that input's own default applies.
   */
  hasSearch?: boolean;
}

/**
 * Has no options, since the colour input brings its own list.
 */
export interface ColourLook extends Titled {
  kind: 'colour';
  placeholder: string;
}

/**
 * The values are booleans, so an answer can be stored without translation.
 */
export interface AnswerLook extends Titled {
  kind: 'answer';
  /** Names the answers to screen readers where they have no title. */
  name?: string;
  answers: readonly { label: string; value: boolean }[];
}

/**
 * A new member needs a kind of its own and a component for it in ProductInput.
 */
export type Look = TextLook | ChoiceLook | ColourLook | AnswerLook;

/**
 * The extras are spread last, so they can add to the look or replace a part of it.
 */
const text = (title: string, placeholder: string, more?: Partial<TextLook>): TextLook => ({
  kind: 'text',
  title,
  placeholder,
  ...more,
});

const lines = (title: string, placeholder: string) =>
  text(title, placeholder, { isMultiple: true });

/**
 * Yes stands for true. Fields whose answers read differently, such as the food type, spell out
 * their own list.
 */
const yesOrNo = (title: string): AnswerLook => ({
  kind: 'answer',
  title,
  answers: [
    { label: 'Yes', value: true },
    { label: 'No', value: false },
  ],
});

/**
 * Takes the kind first and returns a builder for it. With the kind 'choice' and the unit '%', a
 * value of 18 is later shown as "18%"; without a unit nothing is added.
 */
const choice =
  (kind: ChoiceLook['kind']) =>
  (title: string, placeholder: string, options: ChoiceLook['options'], unit = ''): ChoiceLook => ({
    kind,
    title,
    placeholder,
    options,
    unit,
  });
const oneOfFew = choice('choice');
const oneOfMany = choice('search');
/**
 * For fields that hold a list, such as bpc_preferences; the input for this kind passes their value
 * on as several values.
 */
const severalOf = choice('several');

/**
 * Without "as const" the type would widen to string and no longer fit keyboardType.
 */
const numeric = { keyboardType: 'numeric' } as const;

/** How the form asks for what is told of a product. */
export const productLooks = {
  product_name: text('Product Name*', 'Enter Product Name'),
  product_id: text('EAN/Barcode Number*', 'Enter EAN/Barcode Number'),
  seller_sku_code: text('Seller SKU Code', 'Enter SKU Code'),
  product_net_weight: text('Net Weight*', 'Enter Net Weight'),
  product_net_weight_unit: oneOfFew('Unit*', 'UNIT', QuantityUnitOptions),
  product_available_quantity: text('Available Quantity*', 'Enter Available Quantity'),

  product_size: text('Size*', 'Enter Size', numeric),
  product_color: text('Color*', 'Enter Color'),
  product_material: text('Material*', 'Enter Material'),

  is_non_veg_product: {
    kind: 'answer',
    title: '',
    name: 'Food type',
    answers: [
      { label: 'Veg', value: false },
      { label: 'Non-Veg', value: true },
    ],
  },
  fssai_number: text('FSSAI License Number*', 'Enter FSSAI License Number'),
  product_packaging_cost: text('Packaging Cost*', 'Enter Packaging Cost'),

  bpc_colour: { kind: 'colour', title: 'Colour*', placeholder: 'Select Colour' },
  bpc_gender: oneOfFew('Gender*', 'Select Gender', GenderOptions),
  bpc_skin_type: oneOfFew('Skin Type', 'Select Skin Type', SkinTypeOptions),
  bpc_concern: oneOfMany('Concerns*', 'Select Concerns', ConcernOptions),
  bpc_concious: oneOfFew('Concious*', 'Select Concious', ConsciousOptions),
  bpc_preferences: severalOf('Preferences*', 'Select Preferences', PreferenceOptions),
  bpc_ingrediants: lines('Ingrediants*', 'Enter Ingrediants'),
  bpc_formulation: lines('Formulation', 'Enter Formulation'),

  hk_materials: {
    ...oneOfMany('Material*', 'Select Material', MaterialOptions),
    hasSearch: false,
  },
  hk_care_instructions: lines('Care Instructions', 'Enter Instructions'),
  hk_features: lines('Special Features', 'Enter Features'),
  hk_modal: text('Modal', 'Enter Modal'),
  hk_assembly_required: yesOrNo('Assembly required*'),

  hw_usgae_info: lines('Usage Information', 'Enter Information'),
  hw_prescription: yesOrNo('Prescription Required*'),

  is_package_product: yesOrNo('Package Item*'),
  manufacturer_name: text('Manufacturer Name*', 'Enter Manufacturer Name'),
  common_name: text('Common Name*', 'Enter Generic Name', { maxLength: 20 }),
  mfg_license_number: text('MFG. License number*', 'Enter License number', { maxLength: 20 }),
  manufacturer_address: lines('Manufacturer Address*', 'Enter Address'),
  nutitional_enery: text('Nutritional Information*', 'Enter Nutritional Info'),
  manufacturer_license_number: text('Manufacture FSSAI License Number*', 'Enter License Number'),
  importer_license_number: text('Importer FSSAI License Number', 'Enter License Number'),
  other_license_number: text('Other FSSAI License Number', 'Enter License Number'),
  additives_info: text('Additives Information*', 'Enter Information'),

  product_description: lines('Product Description*', 'Enter Description'),
  product_mrp: text('Product MRP*', 'Enter Product MRP', { isHalf: true }),
  product_selling_price: text('Selling Price*', 'Enter Selling Price', { isHalf: true }),
  product_gst: oneOfFew('GST', 'Select GST', GstRateOptions, '%'),
  product_is_cancellable: yesOrNo('Cancellable*'),
  product_is_returnable: yesOrNo('Returnable*'),
} satisfies { [Name in ProductFieldName]?: Look };

/**
 * Just the names that have a look, because "satisfies" checks the table without widening its keys.
 * Fields such as hk_length or varients_data are missing from it, so ProductInput does not accept
 * them and other components ask for them.
 */
export type InputName = keyof typeof productLooks;

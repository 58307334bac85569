/*
 * Lays down which inputs the product form has and in what order, as plain data that
 * AddProductDetailsONDC filters by section and draws. The order of the array is the order on the
 * screen. A section may therefore occur more than once: 'packaged' is split so that the licence
 * number of 'licensed' can stand between the manufacturing date and the address. Inputs shared by
 * several kinds, such as ExpiryDate, are listed in each block that needs them.
 */
import type { SectionName } from '../sections';
import type { InputName } from './fields/productLooks';
import { ExpiryDate, ManufacturerDate } from './parts/dates';
import { Dimensions, NetWeight } from './parts/measures';
import { Description, FoodLicence, ReturnRules, Variants } from './parts/otherParts';
import { AdditivesNote, PackageImages } from './parts/packaging';
import { Prices, Settlement } from './parts/prices';
import type { ProductPart } from './parts/productPart';
import { UploadedImages } from './parts/UploadedImages';

/**
 * A block without a section is shown for every product, as the first and the last are.
 */
interface Block {
  /** Only products with this section are asked for it. */
  section?: SectionName;
  /**
   * A string names a simple input; a component draws itself and may handle several fields.
   */
  parts: readonly (InputName | ProductPart)[];
}

/** The form from top to bottom. */
export const blocks: readonly Block[] = [
  {
    parts: [
      'product_name',
      'product_id',
      'seller_sku_code',
      NetWeight,
      'product_available_quantity',
    ],
  },
  { section: 'fashion', parts: ['product_size', 'product_color', 'product_material'] },
  { section: 'food', parts: ['is_non_veg_product', FoodLicence, 'product_packaging_cost'] },
  {
    section: 'beauty',
    parts: [
      'bpc_colour',
      'bpc_gender',
      'bpc_skin_type',
      'bpc_concern',
      'bpc_concious',
      'bpc_preferences',
      ExpiryDate,
      'bpc_ingrediants',
      'bpc_formulation',
    ],
  },
  {
    section: 'home',
    parts: [
      'bpc_colour',
      'hk_materials',
      Dimensions,
      'hk_care_instructions',
      'hk_features',
      'hk_modal',
      'hk_assembly_required',
    ],
  },
  { section: 'health', parts: [ExpiryDate, 'hw_usgae_info', 'hw_prescription'] },
  { section: 'packaging', parts: ['is_package_product'] },
  {
    section: 'packaged',
    parts: [PackageImages, 'manufacturer_name', 'common_name', ManufacturerDate],
  },
  { section: 'licensed', parts: ['mfg_license_number'] },
  { section: 'packaged', parts: ['manufacturer_address'] },
  {
    section: 'packagedFood',
    parts: [
      'nutitional_enery',
      'manufacturer_license_number',
      'importer_license_number',
      'other_license_number',
      'additives_info',
      AdditivesNote,
    ],
  },
  {
    parts: [Description, Prices, 'product_gst', Settlement, ReturnRules, Variants, UploadedImages],
  },
];

import type { Amount } from './money';

/** An item's category and sub-category are named by their titles. */
export interface ONDCCategory {
  title: string;
  subCategories?: ONDCSubCategory[];
}

export interface ONDCSubCategory {
  title: string;
}

/** A further pack or size of an item; other keys of a stored one are kept and sent back. */
export interface ONDCCatalogVariant {
  _id?: string;
  userId?: string;
  /** The EAN or barcode number. */
  productId: string;
  weight: number | string;
  weightUnit: string;
  /** The MRP. */
  price: Amount;
  /** The selling price. */
  discountedPrice: Amount;
  availableQuantity: number | string;
}

export type ONDCCatalogStatus = 'drafted' | 'pending' | 'active' | 'rejected' | 'inactive';

export interface ONDCCatalogItem {
  _id?: string;
  userId?: string;
  status: ONDCCatalogStatus;
  productName: string;
  /** The EAN or barcode number. */
  productId?: string;
  skuCode?: string;
  categoryId?: string;
  subCategoryId?: string;
  productImages?: string[];
  description?: string;
  countryOfOrigin?: string;
  weight?: number;
  weightUnit?: string;
  availableQuantity?: number | string;
  /** The MRP. */
  price?: Amount;
  /** The selling price. */
  discountedPrice?: Amount;
  /** Percent. */
  gst?: number;
  isReturnable?: boolean;
  isCancellable?: boolean;
  isVariant?: boolean;
  variants?: ONDCCatalogVariant[];

  packagedFood?: boolean;
  statutory_reqs_packaged_commodities?: PackagedCommodity;
  statutory_reqs_prepackaged_food?: PrepackagedFood;

  size?: number | string;
  color?: string;
  material?: string;

  fssaiLicense?: string;
  foodType?: 'veg' | 'non-veg';
  packagingCost?: Amount;

  bpcProps?: BeautyProperties;
  hkProps?: HomeProperties;
  hwProps?: HealthProperties;
}

export interface PackagedCommodity {
  manufacturer_or_packer_name?: string;
  manufacturer_or_packer_address?: string;
  common_or_generic_name_of_commodity?: string;
  net_quantity_or_measure_of_commodity_in_pkg?: string;
  /** Month and year, "03/2026". */
  month_year_of_manufacture_packing_import?: string;
  imported_product_country_of_origin?: string;
  mfg_license_no?: string;
}

export interface PrepackagedFood {
  nutritional_info?: string;
  additives_info?: string;
  brand_owner_FSSAI_license_no?: string;
  other_FSSAI_license_no?: string;
  importer_FSSAI_license_no?: string;
  imported_product_country_of_origin?: string;
}

export interface BeautyProperties {
  concerns?: string;
  skinType?: string;
  /** Month and year, "03/2026". */
  expiryDate?: string;
  ingredients?: string;
  formulation?: string;
  gender?: string;
  preference?: string[];
  conscious?: string;
}

export interface HomeProperties {
  length?: number | string;
  height?: number | string;
  bredth?: number | string;
  careInstruction?: string;
  specialFeatures?: string;
  Modal?: string;
  assemblyRequired?: boolean;
}

export interface HealthProperties {
  /** Month and year, "03/2026". */
  expiryDate?: string;
  usageInstruction?: string;
  prescription?: boolean;
}

/** The seller's items of each status, over all pages. */
export interface ONDCCatalogCounts {
  totalCount?: number;
  activeCount?: number;
  pendingCount?: number;
  rejectedCount?: number;
  draftedCount?: number;
}

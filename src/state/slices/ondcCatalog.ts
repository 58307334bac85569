/*
 * Keeps the state of a seller's ONDC catalogue in two slices: the form for one item, and the
 * inventory list with its filters, paging and action flags. The form is one flat record for all
 * kinds of product, so the fields of a kind that does not apply are still present with their
 * starting values, and the record itself does not say which block counts. Number fields may hold
 * typed text and need converting before use. Both slices are of kind 'app' and have no key in
 * common; they meet only in ONDCCatalogItem, which is a row of the list and the stored item behind
 * the form.
 */
import { AppConstants } from '@/model/constants';
import type { FileField } from '@/model/records/files';
import type { SelectOption } from '@/model/records/forms';
import type { Amount } from '@/model/records/money';
import type {
  ONDCCatalogCounts,
  ONDCCatalogItem,
  ONDCCatalogVariant,
  ONDCSubCategory,
} from '@/model/records/ondcCatalog';

import { blankStatus, unsetStatus, type RequestStatus } from '../requestStatus';
import { defineSlice } from '../slice';

/** A number until its field is typed in, then the text that was typed. */
type TypedNumber = number | string;

/** A main category with the sub-categories that it offers. */
interface CategoryChoice {
  category: string;
  /**
   * Optional, so a category can come without any. Treat undefined as an empty list when options
   * are built from it.
   */
  sub_category?: ONDCSubCategory[];
}

/** The form of one catalogue item, with a block of fields for each kind of product. */
export interface ONDCCatalogState {
  [AppConstants.ONDC_CATALOG_REQUEST_LOADING]: boolean;
  [AppConstants.ONDC_CATALOG_REQUEST_STATUS]: RequestStatus;
  /**
   * Separate from the request flag, so a description can be shown as being generated while the
   * form as a whole is not busy.
   */
  [AppConstants.ONDC_CATALOG_GENERATE_DESC_LOADING]: boolean;

  /** Of a packaged item, the first two are its front and its back. */
  [AppConstants.ONDC_CATALOG_PRODUCT_IMAGES]: FileField[];
  /** Held and never written: each picture has its own address. */
  [AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_PAYLOAD]: string[];
  [AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_LOADING]: boolean;
  /**
   * The categories as records; the two option lists below hold choices in the shape that a select
   * field takes. The slice is given no rule that ties them together, so a change of main category
   * has to be followed by new sub-category options and a new choice, or the old ones stay beside
   * it.
   */
  [AppConstants.ONDC_CATALOG_CATEGORIES_ARRAY]: CategoryChoice[];
  [AppConstants.ONDC_CATALOG_MAIN_CATEGORY_OPTIONS]: SelectOption[];
  [AppConstants.ONDC_CATALOG_MAIN_CATEGORY]: string;
  [AppConstants.ONDC_CATALOG_SUB_CATEGORY_OPTIONS]: SelectOption[];
  /**
   * '' means that none is chosen. A value makes sense only beside the main category whose options
   * it was picked from.
   */
  [AppConstants.ONDC_CATALOG_SUB_CATEGORY]: string;

  /** The stored item being edited; '' for a new one. */
  [AppConstants.ONDC_CATALOG_ID]: string;
  /**
   * The fields from here on are the working values, while ONDC_CATALOG_STORED_ITEM keeps the item
   * as the form was filled with it. The two can be compared to find what was changed, once typed
   * text and stored numbers have been brought to one type.
   */
  [AppConstants.ONDC_CATALOG_PRODUCT_NAME]: string;
  /** The EAN or barcode number. */
  [AppConstants.ONDC_CATALOG_PRODUCT_ID]: string;
  [AppConstants.ONDC_CATALOG_SELLER_SKU_CODE]: string;
  /**
   * Starts as 0 and turns into text once typed in. Convert before doing sums, since "250" + 1
   * gives "2501" and not 251, and allow for '' when the field has been cleared.
   */
  [AppConstants.ONDC_CATALOG_NET_WEIGHT]: TypedNumber;
  [AppConstants.ONDC_CATALOG_NET_WEIGHT_UNIT]: string;
  /**
   * Mixes number and text as the net weight does, so `=== 0` holds for the untouched field but not
   * for a typed "0".
   */
  [AppConstants.ONDC_CATALOG_AVAILABLE_QUANTITY]: TypedNumber;
  /**
   * Starts as 0, while the selling price starts as ''. A fresh form can therefore tell an
   * untouched selling price from a price of zero, but it cannot do so for the MRP.
   */
  [AppConstants.ONDC_CATALOG_PRODUCT_MRP]: Amount;
  [AppConstants.ONDC_CATALOG_SELLING_PRICE]: Amount;
  /** Percent. */
  [AppConstants.ONDC_CATALOG_GST]: number;
  [AppConstants.ONDC_CATALOG_DESCRIPTION]: string;
  [AppConstants.ONDC_CATALOG_COUNTRY_OF_ORIGIN]: string;
  /**
   * Starts as false, as does the returnable flag, so an untouched form already says no to both.
   */
  [AppConstants.ONDC_CATALOG_IS_CANCELLABLE]: boolean;
  [AppConstants.ONDC_CATALOG_IS_RETURNABLE]: boolean;
  /** null while those of a stored item have not been read. */
  [AppConstants.ONDC_CATALOG_VARIENTS_DATA]: ONDCCatalogVariant[] | null;
  /** The stored item with its variants, as the form was filled with them. */
  [AppConstants.ONDC_CATALOG_STORED_ITEM]: ONDCCatalogItem | null;

  // Fashion
  [AppConstants.ONDC_CATALOG_SIZE]: TypedNumber;
  [AppConstants.ONDC_CATALOG_COLOR]: string;
  [AppConstants.ONDC_CATALOG_MATERIAL]: string;

  // Food and beverage
  [AppConstants.ONDC_CATALOG_IS_NON_VEG]: boolean;
  /**
   * Kept as text, as are the other licence numbers, so leading zeros and long digit strings
   * survive. Turning it into a number could lose both.
   */
  [AppConstants.ONDC_CATALOG_FSSAI_NUMBER]: string;
  [AppConstants.ONDC_CATALOG_PACKAGING_COST]: Amount;

  // Packaged items; months are "01" to "12"
  [AppConstants.ONDC_CATALOG_IS_PACKAGE_FOOD]: boolean;
  [AppConstants.ONDC_CATALOG_MANUFACTURER_NAME]: string;
  [AppConstants.ONDC_CATALOG_MANUFACTURER_ADDRESS]: string;
  [AppConstants.ONDC_CATALOG_COMMON_NAME]: string;
  [AppConstants.ONDC_CATALOG_MANUFACTURER_MONTH]: string;
  /**
   * Starts as '' where weights and sizes start as 0, so an untouched year is plainly empty.
   */
  [AppConstants.ONDC_CATALOG_MANUFACTURER_YEAR]: TypedNumber;
  [AppConstants.ONDC_CATALOG_MFG_LICENSE_NUMBER]: string;

  // Packaged food
  [AppConstants.ONDC_CATALOG_NUTRITINAL_ENERYGY]: string;
  [AppConstants.ONDC_CATALOG_ADDITIVES_INFO]: string;
  [AppConstants.ONDC_CATALOG_MANUFATURER_FSSAI_LICENSE_NUMBER]: string;
  [AppConstants.ONDC_CATALOG_IMPORTER_FSSAI_LICENSE_NUMBER]: string;
  [AppConstants.ONDC_CATALOG_OTHER_FSSAI_LICENSE_NUMBER]: string;
  /** Held and never written. */
  [AppConstants.ONDC_CATALOG_NUTRITINAL_ENERYGY_SERVING]: string;
  [AppConstants.ONDC_CATALOG_NUTRITIONAL_PROTEIN]: string;
  [AppConstants.ONDC_CATALOG_NUTRITIONAL_PROTEIN_SERVING]: string;

  // Beauty and health
  [AppConstants.ONDC_CATALOG_EXPIRY_MONTH]: string;
  /**
   * The month is two-digit text and the year may be a number or text. To compare dates as text,
   * put the year first: "2026-12" sorts before "2027-03", while "12-2026" would sort after
   * "03-2027".
   */
  [AppConstants.ONDC_CATALOG_EXPIRY_YEAR]: TypedNumber;

  // Beauty; the colour is shared with home and kitchen
  [AppConstants.ONDC_CATALOG_BPC_COLOUR]: SelectOption | '';
  [AppConstants.ONDC_CATALOG_BPC_GENDER]: string;
  [AppConstants.ONDC_CATALOG_BPC_SKN_TYPE]: string;
  [AppConstants.ONDC_CATALOG_BPC_CONCERN]: string;
  [AppConstants.ONDC_CATALOG_BPC_INGREDIANTS]: string;
  [AppConstants.ONDC_CATALOG_BPC_FORMULATION]: string;
  /**
   * The one field of this block that holds a list. It starts as [], so it can be searched or
   * mapped without a check for undefined.
   */
  [AppConstants.ONDC_CATALOG_BPC_PREFERENCES]: string[];
  [AppConstants.ONDC_CATALOG_BPC_CONCIOUS]: string;

  // Home and kitchen
  [AppConstants.ONDC_CATALOG_HK_MATERIALS]: string;
  /**
   * Length, breadth and height share the single unit in ONDC_CATALOG_HK_DIMENSION_UNIT, so
   * changing the unit changes the meaning of all three numbers at once: 30 stays 30, whether the
   * unit was centimetres or inches. Each may be text after typing, so convert it before comparing
   * or multiplying.
   */
  [AppConstants.ONDC_CATALOG_HK_LENGTH]: TypedNumber;
  [AppConstants.ONDC_CATALOG_HK_BREADTH]: TypedNumber;
  [AppConstants.ONDC_CATALOG_HK_HEIGHT]: TypedNumber;
  [AppConstants.ONDC_CATALOG_HK_DIMENSION_UNIT]: string;
  [AppConstants.ONDC_CATALOG_HK_CARE_INSTRUCTIONS]: string;
  [AppConstants.ONDC_CATALOG_HK_FEATURES]: string;
  /** The model. */
  [AppConstants.ONDC_CATALOG_HK_MODAL]: string;
  /**
   * Starts as false, so an untouched answer looks the same as a deliberate no. The prescription
   * field below differs here.
   */
  [AppConstants.ONDC_CATALOG_HK_ASSEMBLY_REQUIRED]: boolean;

  // Health and wellness
  [AppConstants.ONDC_CATALOG_HW_USAGE_INFORMATION]: string;
  /**
   * Has three states: true, false, and '' for no answer yet. Both false and '' are falsy, so
   * `!value` cannot tell a no from a question left open; compare with ''.
   */
  [AppConstants.ONDC_CATALOG_HW_PRESCRIPTION]: boolean | '';
}

export const ondcCatalogSlice = defineSlice('app', AppConstants.ONDC_CATALOG_ROOT, {
  // The variants start as [] and not as null: a new item simply has none, while null is for a
  // stored item whose variants are still to be read. Code that edits a stored item must write null
  // first, or [] would pass for an item without variants. The values keep the order and the groups
  // of the interface, which makes a new field easy to place.
  initial: (): ONDCCatalogState => ({
    [AppConstants.ONDC_CATALOG_REQUEST_LOADING]: false,
    [AppConstants.ONDC_CATALOG_REQUEST_STATUS]: blankStatus(),
    [AppConstants.ONDC_CATALOG_GENERATE_DESC_LOADING]: false,

    [AppConstants.ONDC_CATALOG_PRODUCT_IMAGES]: [],
    [AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_PAYLOAD]: [],
    [AppConstants.ONDC_CATALOG_PRODUCT_IMAGES_LOADING]: false,
    [AppConstants.ONDC_CATALOG_CATEGORIES_ARRAY]: [],
    [AppConstants.ONDC_CATALOG_MAIN_CATEGORY_OPTIONS]: [],
    [AppConstants.ONDC_CATALOG_MAIN_CATEGORY]: '',
    [AppConstants.ONDC_CATALOG_SUB_CATEGORY_OPTIONS]: [],
    [AppConstants.ONDC_CATALOG_SUB_CATEGORY]: '',

    [AppConstants.ONDC_CATALOG_ID]: '',
    [AppConstants.ONDC_CATALOG_PRODUCT_NAME]: '',
    [AppConstants.ONDC_CATALOG_PRODUCT_ID]: '',
    [AppConstants.ONDC_CATALOG_SELLER_SKU_CODE]: '',
    [AppConstants.ONDC_CATALOG_NET_WEIGHT]: 0,
    [AppConstants.ONDC_CATALOG_NET_WEIGHT_UNIT]: '',
    [AppConstants.ONDC_CATALOG_AVAILABLE_QUANTITY]: 0,
    [AppConstants.ONDC_CATALOG_PRODUCT_MRP]: 0,
    [AppConstants.ONDC_CATALOG_SELLING_PRICE]: '',
    [AppConstants.ONDC_CATALOG_GST]: 0,
    [AppConstants.ONDC_CATALOG_DESCRIPTION]: '',
    [AppConstants.ONDC_CATALOG_COUNTRY_OF_ORIGIN]: '',
    [AppConstants.ONDC_CATALOG_IS_CANCELLABLE]: false,
    [AppConstants.ONDC_CATALOG_IS_RETURNABLE]: false,
    [AppConstants.ONDC_CATALOG_VARIENTS_DATA]: [],
    [AppConstants.ONDC_CATALOG_STORED_ITEM]: null,

    [AppConstants.ONDC_CATALOG_SIZE]: 0,
    [AppConstants.ONDC_CATALOG_COLOR]: '',
    [AppConstants.ONDC_CATALOG_MATERIAL]: '',

    [AppConstants.ONDC_CATALOG_IS_NON_VEG]: false,
    [AppConstants.ONDC_CATALOG_FSSAI_NUMBER]: '',
    [AppConstants.ONDC_CATALOG_PACKAGING_COST]: 0,

    [AppConstants.ONDC_CATALOG_IS_PACKAGE_FOOD]: false,
    [AppConstants.ONDC_CATALOG_MANUFACTURER_NAME]: '',
    [AppConstants.ONDC_CATALOG_MANUFACTURER_ADDRESS]: '',
    [AppConstants.ONDC_CATALOG_COMMON_NAME]: '',
    [AppConstants.ONDC_CATALOG_MANUFACTURER_MONTH]: '',
    [AppConstants.ONDC_CATALOG_MANUFACTURER_YEAR]: '',
    [AppConstants.ONDC_CATALOG_MFG_LICENSE_NUMBER]: '',

    [AppConstants.ONDC_CATALOG_NUTRITINAL_ENERYGY]: '',
    [AppConstants.ONDC_CATALOG_ADDITIVES_INFO]: '',
    [AppConstants.ONDC_CATALOG_MANUFATURER_FSSAI_LICENSE_NUMBER]: '',
    [AppConstants.ONDC_CATALOG_IMPORTER_FSSAI_LICENSE_NUMBER]: '',
    [AppConstants.ONDC_CATALOG_OTHER_FSSAI_LICENSE_NUMBER]: '',
    [AppConstants.ONDC_CATALOG_NUTRITINAL_ENERYGY_SERVING]: '',
    [AppConstants.ONDC_CATALOG_NUTRITIONAL_PROTEIN]: '',
    [AppConstants.ONDC_CATALOG_NUTRITIONAL_PROTEIN_SERVING]: '',

    [AppConstants.ONDC_CATALOG_EXPIRY_MONTH]: '',
    [AppConstants.ONDC_CATALOG_EXPIRY_YEAR]: '',

    [AppConstants.ONDC_CATALOG_BPC_COLOUR]: '',
    [AppConstants.ONDC_CATALOG_BPC_GENDER]: '',
    [AppConstants.ONDC_CATALOG_BPC_SKN_TYPE]: '',
    [AppConstants.ONDC_CATALOG_BPC_CONCERN]: '',
    [AppConstants.ONDC_CATALOG_BPC_INGREDIANTS]: '',
    [AppConstants.ONDC_CATALOG_BPC_FORMULATION]: '',
    [AppConstants.ONDC_CATALOG_BPC_PREFERENCES]: [],
    [AppConstants.ONDC_CATALOG_BPC_CONCIOUS]: '',

    [AppConstants.ONDC_CATALOG_HK_MATERIALS]: '',
    [AppConstants.ONDC_CATALOG_HK_LENGTH]: 0,
    [AppConstants.ONDC_CATALOG_HK_BREADTH]: 0,
    [AppConstants.ONDC_CATALOG_HK_HEIGHT]: 0,
    [AppConstants.ONDC_CATALOG_HK_DIMENSION_UNIT]: '',
    [AppConstants.ONDC_CATALOG_HK_CARE_INSTRUCTIONS]: '',
    [AppConstants.ONDC_CATALOG_HK_FEATURES]: '',
    [AppConstants.ONDC_CATALOG_HK_MODAL]: '',
    [AppConstants.ONDC_CATALOG_HK_ASSEMBLY_REQUIRED]: false,

    [AppConstants.ONDC_CATALOG_HW_USAGE_INFORMATION]: '',
    [AppConstants.ONDC_CATALOG_HW_PRESCRIPTION]: '',
  }),
});
export const { update: updateOndcCatalogUIConstraints, reset: resetOndcCatalogState } =
  ondcCatalogSlice;

/**
 * The search text, the status tab and the stock filter say which list is wanted; the rows, counts
 * and page figures say what came back. They are separate keys, so after a filter changes the rows
 * still belong to the former choice until new ones are written.
 */
interface InventoryState {
  [AppConstants.INVENTORY_CATALOG_REQUEST_LOADING]: boolean;
  [AppConstants.INVENTORY_CATALOG_REQUEST_STATUS]: RequestStatus;
  /**
   * [] both before the first answer and after an answer without items. The loading flag and the
   * status have to decide whether an empty notice is due.
   */
  [AppConstants.INVENTORY_CATALOG_DATA]: ONDCCatalogItem[];
  [AppConstants.INVENTORY_CATALOG_SEARCH_TEXT]: string;
  /** The status tab. */
  [AppConstants.INVENTORY_CATALOG_STATUS]: number;
  /** The stock filter: '' for all, "1" for out of stock, "50" for low stock. */
  [AppConstants.INVENTORY_CATALOG_DROP_DOWN_OPTIONS]: string;
  /** Missing until a list has come. */
  [AppConstants.INVENTORY_CATALOG_COUNTS]?: ONDCCatalogCounts;
  /**
   * Starts at 1, where the ONDC orders and settlements start at 0, so a paging check from those
   * lists cannot be copied here unchanged.
   */
  [AppConstants.INVENTORY_CATALOG_PAGE_NUMBER]: number;
  /**
   * 0 until a total has been written. With page 1, a test such as `page < total` is then 1 < 0,
   * which is false, so no further page is asked for before the first answer.
   */
  [AppConstants.INVENTORY_CATALOG_TOTAL_PAGES]: number;
  /**
   * The footer, the pull to refresh, an update and a delete each have a flag of their own beside
   * the request flag, so the rows can stay in view while one of these runs.
   */
  [AppConstants.INVENTORY_CATALOG_FOOTER_LOADING]: boolean;
  [AppConstants.INVENTORY_CATALOG_PULL_TO_REFRESH]: boolean;
  [AppConstants.INVENTORY_CATALOG_UPDATE_LOADING]: boolean;
  [AppConstants.INVENTORY_CATALOG_DELETE_LOADING]: boolean;
  /** Held and never written. */
  [AppConstants.INVENTORY_CATALOG_SEARCH_LOADING]: boolean;
}

/**
 * INVENTORY_CATALOG_COUNTS is optional and has no starting value below, so readers need a fallback
 * for it. Zeros in its place would look like a catalogue known to be empty.
 */
export const inventorySlice = defineSlice('app', AppConstants.INVENTORY_CATALOG_ROOT, {
  initial: (): InventoryState => ({
    [AppConstants.INVENTORY_CATALOG_REQUEST_LOADING]: false,
    [AppConstants.INVENTORY_CATALOG_REQUEST_STATUS]: unsetStatus(),
    [AppConstants.INVENTORY_CATALOG_DATA]: [],
    [AppConstants.INVENTORY_CATALOG_SEARCH_TEXT]: '',
    [AppConstants.INVENTORY_CATALOG_STATUS]: 0,
    [AppConstants.INVENTORY_CATALOG_DROP_DOWN_OPTIONS]: '',
    [AppConstants.INVENTORY_CATALOG_PAGE_NUMBER]: 1,
    [AppConstants.INVENTORY_CATALOG_TOTAL_PAGES]: 0,
    [AppConstants.INVENTORY_CATALOG_FOOTER_LOADING]: false,
    [AppConstants.INVENTORY_CATALOG_PULL_TO_REFRESH]: false,
    [AppConstants.INVENTORY_CATALOG_UPDATE_LOADING]: false,
    [AppConstants.INVENTORY_CATALOG_DELETE_LOADING]: false,
    [AppConstants.INVENTORY_CATALOG_SEARCH_LOADING]: false,
  }),
});
export const { update: updateInventoryUIConstraints, reset: resetInventoryState } = inventorySlice;

import type { UserRole, VendorPermissions } from './accounts';
import type { SelectOption } from './forms';
import type { StoreAddress } from './locations';
import type { Amount } from './money';

/** What a shop tells of itself in its own record and in the shop lists. */
interface StoreSummary {
  storeLogo?: string;
  storeOffer?: string;
  /** The category, or a record whose first value is the category. */
  mainCategory?: string | Record<string, string>;
  /** "online" while the shop is open. */
  storeStatus?: string;
  /** "online" while the shop takes calls. */
  callingStatus?: string;
  /** How buyers call the shop. */
  callType?: VendorPermissions['callType'];
  isFavorite?: boolean;
  freeDelivery?: boolean;
  approxDeliveryCosting?: number;
}

export interface WebsiteOrderServiceability {
  freeDelivery?: boolean;
  /** Whether addresses that the courier doesn't serve can order, at a flat charge. */
  panIndiaDelivery?: boolean;
  panIndiaDeliveryCharges?: number;
}

export interface StoreRecord extends StoreSummary {
  /** Also the `_id` of the seller's account. */
  _id: string;
  storeName?: string;
  nickName?: string;
  name?: string;
  /** The number on show. */
  mobile?: string;
  /** The number to dial. */
  phone?: string;
  whatsAppNumber?: string;
  storeImages?: string[];
  videoPath?: string;
  description?: string;
  storeAddress?: StoreAddress;
  upiId?: string;
  role?: UserRole;
  /** Whether a buyer listed the shop; `createdBy` is that buyer. */
  customerListedSeller?: boolean;
  createdBy?: string;
  vendorPermissions?: VendorPermissions;
  websiteOrderServiceability?: WebsiteOrderServiceability;
  walletBalance?: Amount;
}

export interface StorePageData {
  shopDetails?: StoreRecord;
  freeDelivery?: boolean;
  approxDeliveryCosting?: number;
}

/** A row of the shop lists and the shop search. */
export interface StoreListItem extends StoreSummary {
  /** The `_id` of the shop's own record. */
  id: string;
  name?: string;
  city?: string;
  pincode?: number | string;
}

/** One of a shop's call-takers. */
export interface AgentRecord {
  _id: string;
  name?: string;
  phone?: string;
}

/** A row of the favourites that names its shop. */
export interface FavoriteShop {
  _id?: string;
  shopId?: string | Partial<StoreRecord>;
}

export interface ReviewRecord {
  _id: string;
  review?: string;
  /** 1 to 5 stars. */
  rating?: number | string;
  /** The writer's account. */
  reviewBy?: string;
  /** The shop, or what was bought. */
  reviewOn?: string;
  reviewByUserData?: { name?: string; photo?: string };
  createdAt?: string;
}

export interface CategoryOption extends SelectOption {
  icon?: string;
}

/** A contact of the phone's own address book. */
export interface PhoneContact {
  first_name?: string;
  last_name?: string;
  has_picture?: boolean;
  photo?: string;
  numbers?: { number?: string }[];
  recordID: string;
}

import type { StoreRecord } from '@/model/records/shops';
import { localPhone } from '@/orders/rules';
import { takesCalls } from '@/shops/shopFacts';
import { writeEnquiry } from '@/shops/enquiry';

/** The shop itself or its permissions can say so. */
export const takesInAppCalls = (shop: StoreRecord) =>
  takesCalls(shop) && [shop.callType, shop.vendorPermissions?.callType].includes('video');

/** Over WhatsApp, at the shop's phone number where it names no other. */
export const writeToShop = (shop: StoreRecord) =>
  void writeEnquiry(shop, shop.whatsAppNumber || localPhone(shop.phone));

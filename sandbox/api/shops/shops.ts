/*
 * Finds, lists and changes shops, which are accounts with a seller's role. The helpers at the top
 * decide what counts as a shop, which shops buyers see and on what delivery terms, and other APIs
 * use them too. The routes work directly on the town's accounts, favourites and service areas, so
 * a change shows in the next answer. Buyers can list a shop that has not signed up; sellers and
 * call-takers set their own status.
 */
import { union } from 'es-toolkit/array/union';
import { Router } from 'express';

import type { AgentRecord, StoreListItem, StorePageData, StoreRecord } from '@/model/records/shops';

import type { Account, Town } from '../../town';
import { COUNTRY_CODE, person } from '../../town/people/accounts';
import type { ServiceArea } from '../../town/shops/shops';
import { handlersFor, Refusal } from '../handlers';
import { paged } from '../paging';

interface ListQuery {
  page: number;
  category: string;
  search?: string;
  userId?: string;
}

/**
 * With an _id the request changes a shop that was listed before; without one it lists a new shop.
 */
type ListedShop = Pick<
  StoreRecord,
  'storeName' | 'nickName' | 'mainCategory' | 'storeAddress' | 'createdBy'
> & { mobile: string; _id?: string };

/**
 * The values that a service area may have as its reachType.
 */
const kindsOfReach = ['pincode', 'city', 'state', 'country'];

const ONLINE = 'online';
/**
 * The same for every shop and buyer.
 */
const DELIVERY_COSTING = 45;

export const isShop = ({ role }: Account): boolean => role === 'vendor' || role === 'semivendor';

/** What a buyer gets for a shop that he listed himself. */
export const deliveryTerms = (shop: Account, buyer?: string) => ({
  freeDelivery: !!shop.createdBy && shop.createdBy === buyer,
  approxDeliveryCosting: DELIVERY_COSTING,
});

/**
 * An id that belongs to an account of another role, such as a buyer, is refused like an unknown
 * one.
 */
export function findShop(town: Town, id: string | undefined): Account {
  const shop = town.accounts.find((account) => account._id === id && isShop(account));
  if (!shop) throw new Refusal('Shop not found.', 404);
  return shop;
}

/** The shop with this id, or the one that employs the call-taker with it. */
export function findEmployer(town: Town, id: string | undefined): Account {
  // A call-taker's account carries the id of his shop in agentVendor. Without that field the given
  // id is tried as a shop's own, and findShop refuses it if it is neither.
  const account = town.accounts.find(({ _id }) => _id === id);
  return findShop(town, account?.agentVendor ?? id);
}

/**
 * union keeps the order and drops duplicates, so marking a shop twice leaves it in the list once.
 * A buyer's first favourite starts his list.
 */
export function addFavourite({ favourites }: Town, buyer: Account, shop: Account) {
  favourites[buyer._id] = union(favourites[buyer._id] ?? [], [shop._id]);
}

/** Buyers see a shop once its seller has signed up, or a buyer has listed it. */
const isOnShow = (shop: Account) =>
  isShop(shop) && Boolean(shop.isProfileComplete || shop.customerListedSeller);

/** The shops of a category whose name holds a text. */
export const matchingShops = (
  { accounts }: Town,
  { category = '', search = '' }: { category?: string; search?: string },
) =>
  accounts.filter(
    (shop) =>
      isOnShow(shop) &&
      (!category || shop.mainCategory === category) &&
      shop.storeName?.toLowerCase().includes(search.toLowerCase()),
  );

export function shopsApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const { accounts, categories } = town;
  const api = Router();

  // A visitor who gives no user id has no favourites, so the answer is false rather than an error.
  const isFavorite = (shop: Account, buyer = '') => !!town.favourites[buyer]?.includes(shop._id);

  const listItem = (shop: Account, buyer?: string): StoreListItem => ({
    id: shop._id,
    name: shop.storeName,
    storeLogo: shop.storeLogo,
    storeOffer: shop.storeOffer,
    mainCategory: shop.mainCategory,
    city: shop.storeAddress?.city,
    pincode: shop.storeAddress?.pincode,
    storeStatus: shop.storeStatus,
    callingStatus: shop.callingStatus,
    callType: shop.vendorPermissions?.callType,
    isFavorite: isFavorite(shop, buyer),
    ...deliveryTerms(shop, buyer),
  });

  api.post(
    ['/storelist/nearby', '/storelist/allstore'],
    open<ListQuery>(({ body }) => {
      const { page, search, userId } = body;
      const found = matchingShops(town, body);
      // An empty category is refused with a 404, while a search without results gets an empty
      // list.
      if (!found.length && !search) throw new Refusal('No list has been found.', 404);
      // Only the shops of the asked page are turned into list items, whereas totalCount below
      // counts the matches on all pages.
      const vendorList = paged(found, page).docs.map((shop) => listItem(shop, userId));
      return {
        statusCode: 200,
        message: 'List has been generated.',
        data: { vendorList, totalCount: found.length },
      };
    }),
  );

  api.post(
    '/user/fetch-store-details',
    open<{ storeId: string; userId: string }>(({ body: { storeId, userId } }) => {
      const shop = findShop(town, storeId);
      const data: StorePageData = {
        shopDetails: { ...shop, isFavorite: isFavorite(shop, userId) },
        ...deliveryTerms(shop, userId),
      };
      return { httpCode: 200, responseBody: { message: 'Profile details.', data } };
    }),
  );

  api.get(
    '/getActiveAgentList/:vendorId',
    signedIn((_account, { params: { vendorId } }) => {
      // The seller can take calls himself, so his own account is matched by _id and those of his
      // call-takers by agentVendor. Whoever is not online is then left out.
      const data = accounts
        .filter(({ _id, agentVendor }) => [_id, agentVendor].includes(vendorId))
        .filter(({ callingStatus }) => callingStatus === ONLINE)
        .map(({ _id, name, phone }): AgentRecord => ({ _id, name, phone }));
      return { message: 'Agents details getting successfully.', data };
    }),
  );

  api.get(
    '/vendorpermission/:vendorId',
    signedIn((_account, { params }) => ({
      message: 'Vendor permissions!',
      data: findShop(town, params.vendorId).vendorPermissions,
    })),
  );

  // filterBy is used directly as a key of the town's categories, so one answer holds one of its
  // lists.
  api.post(
    ['/categories/get/published', '/categories/get-shop-categories'],
    open<{ filterBy: keyof Town['categories'] }>(({ body }) => ({
      success: true,
      categories: categories[body.filterBy],
    })),
  );

  api.post(
    '/user/create-store-by-customer',
    signedIn<ListedShop>((buyer, { body: { _id, ...details } }) => {
      // Accounts keep the phone with its country code, the form sends it without. The two can be
      // compared only once the code is put in front.
      const phone = COUNTRY_CODE + details.mobile;
      const known = accounts.find((account) => account.phone === phone);
      // The number may be free, or belong to the very shop that is being changed; both go on
      // below. If it belongs to any other account, the request ends here.
      if (known && known._id !== _id) {
        if (!isShop(known)) throw new Refusal('This number belongs to a Tovi buyer.', 409);
        // The known shop becomes a favourite before the refusal is thrown, so the buyer finds it
        // in his list although nothing new was created. The refusal carries the shop's data along.
        addFavourite(town, buyer, known);
        throw new Refusal('This shop is already on Tovi.', 409, {
          storeAlreadyExists: true,
          data: known,
          ...deliveryTerms(known, buyer._id),
        });
      }
      let shop: Account;
      if (_id) {
        shop = findShop(town, _id);
        // A buyer may change a shop only if it was listed by a buyer. Accounts that lack this mark
        // are refused.
        if (!shop.customerListedSeller) throw new Refusal('Only its seller can change this shop.');
      } else {
        // The profile is incomplete because no seller has signed up, yet customerListedSeller is
        // enough for isOnShow to let buyers see the shop.
        shop = person(town.newId('tovi_shop'), 'semivendor', details.mobile, {
          isProfileComplete: false,
          customerListedSeller: true,
        });
        accounts.push(shop);
        addFavourite(town, buyer, shop);
      }
      // Serves new and changed shops alike. The _id was taken out of details above, so the shop
      // keeps its own, and the phone comes last so that it stays in step with the mobile number.
      Object.assign(shop, details, { phone });
      return { success: true, data: shop, ...deliveryTerms(shop, buyer._id) };
    }),
  );

  api.put(
    '/user/store',
    signedIn<{ status: string }>((seller, { body }) => {
      seller.storeStatus = body.status;
      return { success: true, message: 'Store status updated successfully.' };
    }),
  );

  api.post(
    '/user/vendor/updateReachArea',
    signedIn<ServiceArea>((seller, { body }) => {
      // Both halves are needed: a known kind of area and a value for it. A "pincode" without a
      // value is refused, as is a kind outside the list.
      if (!kindsOfReach.includes(body.reachType) || !body.reachValue) {
        throw new Refusal('Please enter where you can deliver.', 422);
      }
      // A seller has one service area, and a new one replaces the old one whole.
      town.serviceAreas[seller._id] = body;
      return { success: true, message: 'Service area updated successfully.', data: body };
    }),
  );

  api.put(
    '/agent/call/:userId',
    signedIn<{ callingStatus: string }>((callTaker, { body }) => {
      // The list of active agents above reads this field and shows the call-taker only while it is
      // "online".
      callTaker.callingStatus = body.callingStatus;
      return { success: true, message: 'Status updated successfully!' };
    }),
  );

  return api;
}

/*
 * Sends a shop listing to the server and keeps its result where the form and the pick-up order
 * find it. editListedShop fills the form and the address draft from an existing record, and
 * addNewStore turns both back into a request. When the answer names a shop that can be ordered
 * from, it is stored as listed, and chooseListedShop copies it from there into the shopping slice.
 * A listing that the server knows already is told apart by who created it, and the form learns of
 * that through the request's status.
 */
import { regionAt } from '@/location/regions';
import { AppConstants } from '@/model/constants';
import type { AddressDraft } from '@/model/records/locations';
import type { StoreAddress } from '@/model/records/locations';
import type { StoreRecord } from '@/model/records/shops';
import { ApiService, type ReplyOf } from '@/services/api';
import { request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  updateShoppingUIConstraints,
  updateUserAddNewStoreUIConstraints,
  userAddNewStoreSlice,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';

import { categoryOf, houseOf } from '../shopFacts';
import { buyerPosition } from '../shopPlaces';
import { storeForm } from './storeForm';

/** Opens the form on a shop that is there already. */
export const SHOP_PAGE = 'SellerDetails';

/** What the form hears of a shop that somebody has listed before. */
export const ALREADY_LISTED = 'AlreadyListed';
/**
 * Unlike ALREADY_LISTED, this still leaves the buyer with a shop to order from: addNewStore stores
 * it just as it does a new one.
 */
export const LISTED_BY_OTHERS = 'FreeDeliveryUnavailableStore';

type ListingReply = ReplyOf<'UserAddNewStoreAPI'>;

const { USER_ADD_NEW_STORE_REQUEST_STATUS: STATUS } = AppConstants;

/**
 * Renames the draft's fields to those of the server, for example zipcode to pincode and landmark
 * to nearBy. editListedShop maps them the other way, so a field added here needs its counterpart
 * there. A draft without a region sends undefined coordinates.
 */
const storeAddress = (draft: AddressDraft): StoreAddress => ({
  city: draft.city,
  state: draft.state,
  pincode: draft.zipcode,
  contactPersonName: draft.contactName,
  latitude: draft.region?.latitude,
  longitude: draft.region?.longitude,
  contactPersonMobile: draft.contactPhone,
  address1: draft.address_line1,
  nearBy: draft.landmark,
  address2: draft.address_line2,
  country: 'India',
});

/**
 * Takes a plain copy of what is sent, so later typing cannot alter a request under way. An empty
 * category falls back to 'Others' as well as a missing one, because of the || operator.
 */
function listingOf(state: RootState) {
  const { token, _id: createdBy = '' } = signedIn(state);
  const form = userAddNewStoreSlice.read(state);
  return {
    token,
    storeName: form[AppConstants.USER_ADD_NEW_STORE_STORE_NAME],
    mobile: form[AppConstants.USER_ADD_NEW_STORE_STORE_NUMBER],
    nickName: form[AppConstants.USER_ADD_NEW_STORE_STORE_NICK_NAME],
    mainCategory: form[AppConstants.USER_ADD_NEW_STORE_STORE_CATEGORY] || 'Others',
    createdBy,
    storeAddress: storeAddress(form[AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]),
  };
}

/** The listed shop, which is among the favourites of the buyer who listed it. */
async function findListed(
  { token, storeName, mobile, createdBy }: ReturnType<typeof listingOf>,
  state: RootState,
): Promise<ListingReply> {
  const { latitude, longitude } = buyerPosition(state);
  // Looks at the first page of favourites, up to 100 shops.
  const { data } = await ApiService.FavouriteSellerGetApi({
    token,
    page: 1,
    limit: 100,
    latitude,
    longitude,
  });
  // Creator, name and number must all be strictly equal. The name alone would not do, since two
  // shops can share one.
  const shop = data?.docs?.find(
    (other) =>
      other.createdBy === createdBy && other.storeName === storeName && other.mobile === mobile,
  );
  // The shop is wrapped to look like the reply of the listing call, so callers treat both alike.
  // The empty object has no success and therefore does not count as listed.
  return shop ? { success: true, data: shop, freeDelivery: shop.freeDelivery } : {};
}

/** Makes the listed shop the one that a pick-up order starts from. Other pages choose shops, too. */
export const chooseListedShop = (): AppThunk<string | undefined> => (dispatch, getState) => {
  // With nothing listed, both shopping fields are set to undefined and the thunk returns
  // undefined.
  const { data, freeDelivery } = userAddNewStoreSlice.read(getState()).listed ?? {};
  dispatch(
    updateShoppingUIConstraints({
      [AppConstants.SHOPPING_NEARME_VENDOR_DATA]: data,
      [AppConstants.SHOPPING_VENDOR_NEARME_FREE_DELIVERY]: freeDelivery,
    }),
  );
  return data?._id;
};

/** Lists the shop that the form describes, or changes the one that it was opened on. */
export const addNewStore =
  (
    screenType: string,
    vendorId: string,
    callback?: (outcome: 'StoreUpdated') => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isChange = screenType === SHOP_PAGE;
    // Decides how success is told: a known shop calls the callback, anything else announces
    // SUCCESS. With SHOP_PAGE and an empty vendorId, isChange holds but this does not, so success
    // is announced.
    const isKnownShop = isChange && vendorId !== '';
    // The form can be filled in further before the answer.
    const listing = listingOf(getState());

    // Adds a status of its own when the reply carries the existing shop's record. For a buyer
    // 'meera', a record created by 'meera' gives ALREADY_LISTED and one by 'dev' gives
    // LISTED_BY_OTHERS. Without a record there is nobody to compare, and the empty object leaves
    // the plain error status.
    const statusOfRefusal = ({ storeAlreadyExists, data, message }: Partial<ListingReply>) => {
      if (!storeAlreadyExists || !data) return {};
      const isOwn = data.createdBy === signedIn(getState())._id;
      return { [STATUS]: { status: isOwn ? ALREADY_LISTED : LISTED_BY_OTHERS, message } };
    };

    await dispatch(
      request(userAddNewStoreSlice, {
        loading: AppConstants.USER_ADD_NEW_STORE_REQUEST_LOADING,
        status: STATUS,
        once: 'list shop',
        // Spreading false adds nothing, so a new shop goes out without an _id. A change gets no
        // find, because findListed would match the old record by its name and number even if the
        // change had never arrived.
        send: () =>
          ApiService.UserAddNewStoreAPI({ ...listing, ...(isChange && { _id: vendorId }) }),
        find: isChange ? undefined : (_, state) => findListed(listing, state),
        success: { success: true },
        announce: isKnownShop ? undefined : AppConstants.SUCCESS,
        writeFailure: statusOfRefusal,
        // Relies on writeFailure's status being in the slice by now, since that is how a shop
        // listed by others is recognised. The reply must be stored as listed before
        // chooseListedShop, which reads it from there. A shop the buyer had listed before passes
        // neither test, so the pick-up shop stays as it is.
        callback(_outcome, reply) {
          const { status } = userAddNewStoreSlice.read(getState())[STATUS];
          if (reply.success || status === LISTED_BY_OTHERS) {
            dispatch(updateUserAddNewStoreUIConstraints({ listed: reply }));
            dispatch(chooseListedShop());
          }
          if (reply.success && isKnownShop) callback?.('StoreUpdated');
        },
      }),
    );
  };

/** Fills the form with a shop that a buyer listed. */
export const editListedShop =
  (shop: StoreRecord): AppThunk =>
  (dispatch) => {
    // Defaults stand in for missing fields, so the form gets strings and a shop without an address
    // can still be opened.
    const { storeAddress: address = {}, storeName = '', nickName = '', mobile = '' } = shop;
    const { address1 = '', address2 = '', nearBy = '', pincode = '' } = address;
    dispatch(
      storeForm.start({
        name: storeName,
        nickName,
        number: mobile,
        address: address2,
        shopNumber: houseOf(address),
        landmark: nearBy,
        pincode: String(pincode),
        category: categoryOf(shop),
      }),
    );
    // Keeps what the form has no field for, such as city, state and region, so that a correction
    // sends it back unchanged. The title is empty because no place was picked, and the page shows
    // the shop's name instead.
    const draft: AddressDraft = {
      address_title: '',
      region: regionAt(address.latitude, address.longitude),
      contactName: address.contactPersonName,
      contactPhone: address.contactPersonMobile,
      city: address.city,
      state: address.state,
      zipcode: pincode,
      address_line1: address1,
      address_line2: address2,
      landmark: nearBy,
      addressType: 'Shop',
    };
    dispatch(
      updateUserAddNewStoreUIConstraints({
        [AppConstants.USER_ADD_NEW_STORE_STORE_ADDRESS]: draft,
      }),
    );
  };

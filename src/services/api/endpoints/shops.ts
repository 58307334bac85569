/*
 * Ties names to the requests about shops: finding them, their details and agents, creating and
 * changing them, reviews and favourites. Searches send place and filters in the body of a POST,
 * while most plain lookups carry their values in the path. The answer types describe what callers
 * read and are gone at run time, so a change of the server's reply shows up only where a field is
 * used.
 */
import type { Coordinate, StoreAddress } from '@/model/records/locations';
import type {
  AgentRecord,
  FavoriteShop,
  ReviewRecord,
  StoreListItem,
  StorePageData,
  StoreRecord,
} from '@/model/records/shops';

import { openParams, params, service, value, type Page } from '../endpoint';

const { del, get, post, put } = service('base_url');

/**
 * The filters that both shop lists take; the list of nearby shops adds the viewer and a search
 * text to them.
 */
interface ShopQuery {
  latitude: Coordinate;
  longitude: Coordinate;
  /**
   * Travels in the body here, whereas reviews and `FavoriteSellerGet` have their page in the
   * query.
   */
  page: number;
  category: string;
  city: string;
  state: string;
  country: string;
  /**
   * A string keeps leading zeros that a number loses: 01234 would become 1234.
   */
  pincode: number | string;
}

interface ShopList {
  /**
   * Nulls are dropped from replies before callers see them, so either field can be absent. An
   * absent `totalCount` means unknown, not 0.
   */
  data: { vendorList?: StoreListItem[]; totalCount?: number };
}

interface Categories {
  categories: { title?: string; icon?: string }[];
}

/**
 * Shared by both category requests. The two texts go to the server as written, with capitals and
 * spaces, so they can't be reworded like labels.
 */
const ofCategory = params<{ filterBy: 'Physical Products' | 'Entertainment' }>();

export const shopEndpoints = {
  VendorListApi: post('/storelist/allstore', openParams<ShopQuery>()).answers<ShopList>(),
  VendorNearMeListApi: post(
    '/storelist/nearby',
    openParams<ShopQuery & { userId?: string; search?: string }>(),
  ).answers<ShopList>(),
  GetSearchData: post('/storelist/search-store', openParams()),
  VendorDetailsApi: get('/user/vendor/{vendorId}'),
  VendorDetailsApiById: post(
    '/user/fetch-store-details',
    openParams<{ storeId: string; userId: string }>(),
  ).answers<{ responseBody: { message?: string; data?: StorePageData } }>(),
  GetActiveAgentsList: get('/getActiveAgentList/{vendorId}', params(), value('vendorId')).answers<{
    /**
     * A plain list, with neither pages nor a total.
     */
    data: AgentRecord[];
  }>(),
  GetCategoryListAPI: post('/categories/get/published', ofCategory).answers<Categories>(),
  GetShopCategoryListAPI: post('/categories/get-shop-categories', ofCategory).answers<Categories>(),

  UserAddNewStoreAPI: post(
    '/user/create-store-by-customer',
    params<{
      /**
       * These fields are required even when `_id` names an existing shop, so a change sends all of
       * them again and not just the new values.
       */
      storeName: string;
      mobile: string;
      nickName: string;
      mainCategory: string;
      createdBy: string;
      storeAddress: StoreAddress;
      /** Names the shop to change. */
      _id?: string;
    }>(),
  ).answers<{ data: StoreRecord; storeAlreadyExists: boolean; freeDelivery: boolean }>(),
  updateVendorStoreCallingStatus: put('/user/store', params<{ status: string; storeId: string }>()),
  updateCallingStatus: put(
    '/agent/call/{userId}',
    params<{ callingStatus: string }>(),
    value('userId'),
  ),
  updateReachAreaApi: post(
    '/user/vendor/updateReachArea',
    params<{ reachType: string; reachValue: string }>(),
  ),
  SellerDashboardAPI: post('/user/seller-dashboard', openParams()),
  getAgentDashboardDataWithdDate: get(
    '/user/vendor/{vendorId}?e={now}&startDate={start_date}&endDate={end_date}',
    params(),
    value('vendorId'),
  ),

  GetReviewApi: get('/review/reviewlistNew/{vendorId}?page_no={page}&userId={userId}').answers<{
    /**
     * A bare list without a `Page` around it, although the request asks for one page at a time.
     */
    data: ReviewRecord[];
  }>(),
  AddReviewApi: post(
    '/review',
    params<{
      review: string;
      /**
       * JSON keeps the difference between the two: 4 is sent as a number and "4" as a text.
       */
      rating: number | string;
      /**
       * What is reviewed is settled here, together with `type`. `UpdateReviewApi` takes neither
       * and finds the review by its `reviewId`.
       */
      reviewOn: string;
      type: 'vendor' | 'product';
    }>(),
  ),
  UpdateReviewApi: put(
    '/review',
    params<{ review: string; rating: number | string; reviewId: string }>(),
  ),
  RemoveReviewApi: del('/review/{review_id}', params<{ review_id: string }>('review_id')),

  AddFavSeller: post('/user/favshop', params<{ shopId: string }>()),
  DeleteAddedFavSeller: del('/user/favshop', params<{ shopId: string }>()),
  FavoriteSellerGet: get('/user/favshop/?page={pageNo}').answers<{ data: Page<FavoriteShop> }>(),
  FavouriteSellerGetApi: post(
    '/user/fetch-favorites-shops',
    params<{ page: number; limit: number; latitude: Coordinate; longitude: Coordinate }>(),
  ).answers<{ data: Page<StoreRecord> }>(),
};

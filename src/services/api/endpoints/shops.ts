import type { Coordinate } from '@/state/records/locations';
import type { StoreAddress } from '@/state/records/shops';

import { openParams, params, service, value } from '../endpoint';

const { del, get, post, put } = service('base_url');

interface ShopQuery {
  latitude: Coordinate;
  longitude: Coordinate;
  page: number;
  category: string;
  city: string;
  state: string;
  country: string;
  pincode: number | string;
}

const ofCategory = params<{ filterBy: 'Physical Products' | 'Entertainment' }>();

export const shopEndpoints = {
  VendorListApi: post('/storelist/allstore', openParams<ShopQuery>()),
  VendorNearMeListApi: post(
    '/storelist/nearby',
    openParams<ShopQuery & { userId?: string; search?: string }>(),
  ),
  GetSearchData: post('/storelist/search-store', openParams()),
  VendorDetailsApi: get('/user/vendor/{vendorId}'),
  VendorDetailsApiById: post(
    '/user/fetch-store-details',
    openParams<{ storeId: string; userId: string }>(),
  ),
  GetActiveAgentsList: get('/getActiveAgentList/{vendorId}', params(), value('vendorId')),
  GetCategoryListAPI: post('/categories/get/published', ofCategory),
  GetShopCategoryListAPI: post('/categories/get-shop-categories', ofCategory),

  UserAddNewStoreAPI: post(
    '/user/create-store-by-customer',
    params<{
      storeName: string;
      mobile: string;
      nickName: string;
      mainCategory: string;
      createdBy: string;
      storeAddress: StoreAddress;
      /** Names the shop to change. */
      _id?: string;
    }>(),
  ),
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

  GetReviewApi: get('/review/reviewlistNew/{vendorId}?page_no={page}&userId={userId}'),
  AddReviewApi: post(
    '/review',
    params<{
      review: string;
      rating: number | string;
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
  FavoriteSellerGet: get('/user/favshop/?page={pageNo}'),
  FavouriteSellerGetApi: post(
    '/user/fetch-favorites-shops',
    params<{ page: number; limit: number; latitude: Coordinate; longitude: Coordinate }>(),
  ),
};

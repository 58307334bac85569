/*
 * Maps address names of the app's configuration to the services that answer there. `together`
 * joins the routers of several subjects under one address and calls each factory with the same
 * arguments, so they share one town, one call service and one event service. The parts are tried
 * in the order listed, which matters as soon as two of them have overlapping paths. `uploadsApi`
 * is called with a path first, because the upload route differs between the two addresses that use
 * it. The table holds factories, so no router is built until a caller passes the servers.
 */
import { Router } from 'express';

import type { Environment } from '@/services/config/environments';

import type { CallService } from '../calls';
import type { EventService } from '../events';
import type { Town } from '../town';
import { webShop } from '../webShop';
import { accountsApi } from './people/accounts';
import { addressesApi } from './people/addresses';
import { appApi } from './app';
import { blocksApi } from './people/blocks';
import { callLogsApi, callsApi } from './calls';
import { inventoryApi } from './catalogue/inventory';
import { catalogueItemsApi } from './catalogue/items';
import { catalogueShopApi } from './shops/catalogue';
import { coinsApi } from './payments/coins';
import { courierApi } from './orders/courier';
import { createdOrdersApi } from './orders/createdOrders';
import { earningsApi } from './payments/earnings';
import { eventListsApi, eventsApi } from './watching/events';
import { favouritesApi } from './shops/favourites';
import { dummyPictureApi, uploadsApi } from './files';
import { followsApi } from './people/follows';
import { hostingApi } from './watching/hosting';
import { linkOrdersApi } from './orders/linkOrders';
import { geocoderApi, ipLocationApi, mapsApi } from './maps/maps';
import { ondcDashboardApi } from './ondc/dashboard';
import { ondcListsApi } from './ondc/orderLists';
import { ondcOrdersApi, ondcOrdersApiV2 } from './ondc/orders';
import { ordersApi } from './orders/orders';
import { ownVideosApi } from './watching/ownVideos';
import { paymentsApi } from './payments/payments';
import { profilesApi } from './people/profiles';
import { reportsApi } from './people/reports';
import { reviewsApi } from './shops/reviews';
import { rewardsApi } from './payments/rewards';
import { sellerConsole } from './sellerConsole';
import { shopsApi } from './shops/shops';
import { supportApi } from './support';
import { videosApi } from './watching/videos';
import { walletsApi } from './payments/wallets';

/**
 * A factory may declare fewer parameters than these, since TypeScript accepts a function that
 * ignores trailing arguments: `appApi` takes the town alone, `callsApi` the first two,
 * `ipLocationApi` none. A further shared server belongs at the end, or the existing factories
 * would receive the wrong ones.
 */
type Service = (town: Town, calls: CallService, events: EventService) => Router;

/** One service made of the routes of several subjects. */
const together =
  (...parts: Service[]): Service =>
  (...servers) =>
    Router().use(parts.map((part) => part(...servers)));

/** What answers at each of the addresses that the app's configuration names. */
export const services: Partial<Record<keyof Environment, Service>> = {
  base_url: together(
    accountsApi,
    appApi,
    callLogsApi,
    coinsApi,
    uploadsApi('/products/upload'),
    addressesApi,
    catalogueShopApi,
    shopsApi,
    favouritesApi,
    followsApi,
    rewardsApi,
    earningsApi,
    ordersApi,
    linkOrdersApi,
    paymentsApi,
    walletsApi,
    createdOrdersApi,
    courierApi,
    eventsApi,
    hostingApi,
    ownVideosApi,
    profilesApi,
    blocksApi,
    reportsApi,
    reviewsApi,
    supportApi,
    videosApi,
  ),
  base_url_v2: eventListsApi,
  base_url_vendor_list: webShop,
  base_url_catalog: together(catalogueItemsApi, inventoryApi, ondcListsApi),
  call_base_url: together(callsApi, uploadsApi('/upload')),
  dashboard_base_url: together(ondcDashboardApi, ondcOrdersApi),
  dashboard_base_url_v2: ondcOrdersApiV2,
  seller_console_url: sellerConsole,
  ondc_base_url: mapsApi,
  ip_location_url: ipLocationApi,
  geocoder_url: geocoderApi,
  dummyImgUrl: dummyPictureApi,
};

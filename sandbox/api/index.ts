import { Router } from 'express';

import type { Environment } from '@/services/config/environments';

import type { CallService } from '../calls';
import type { EventService } from '../events';
import type { Town } from '../town';
import { webShop } from '../webShop';
import { accountsApi } from './accounts';
import { addressesApi } from './addresses';
import { appApi } from './app';
import { blocksApi } from './blocks';
import { callLogsApi, callsApi } from './calls';
import { catalogueApi, catalogueShopApi } from './catalogue';
import { coinsApi } from './coins';
import { courierApi } from './courier';
import { createdOrdersApi } from './createdOrders';
import { earningsApi } from './earnings';
import { eventListsApi, eventsApi } from './events';
import { favouritesApi } from './favourites';
import { dummyPictureApi, uploadsApi } from './files';
import { followsApi } from './follows';
import { hostingApi } from './hosting';
import { linkOrdersApi } from './linkOrders';
import { geocoderApi, ipLocationApi, mapsApi } from './maps';
import { ordersApi } from './orders';
import { ownVideosApi } from './ownVideos';
import { paymentsApi } from './payments';
import { profilesApi } from './profiles';
import { reportsApi } from './reports';
import { reviewsApi } from './reviews';
import { rewardsApi } from './rewards';
import { shopsApi } from './shops';
import { supportApi } from './support';
import { videosApi } from './videos';
import { walletsApi } from './wallets';

type Service = (town: Town, calls: CallService, events: EventService) => Router;

/** One service made of the routes of several subsystems. */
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
  base_url_catalog: catalogueApi,
  call_base_url: together(callsApi, uploadsApi('/upload')),
  ondc_base_url: mapsApi,
  ip_location_url: ipLocationApi,
  geocoder_url: geocoderApi,
  dummyImgUrl: dummyPictureApi,
};

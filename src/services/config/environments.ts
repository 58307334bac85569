import { AppConstants } from '@/model/constants';

/** Where the app's servers are, and the key ids of the outside services. */
export interface Environment {
  dummyImgUrl: string;
  /** Stands in for the picture that a shop lacks. */
  dummyShopImgUrl: string;
  mapApiKey: string;
  razor_pay_key: string;
  razor_pay_nodal_key: string;
  deep_link_base_url: string;
  /** All invitations carry it. */
  invite_code: string;
  /** Tested by the debug log and the analytics services. */
  mode: string;
  base_url: string;
  base_url_v2: string;
  base_url_vendor_list: string;
  base_url_catalog: string;
  base_url_adminapi: string;
  call_base_url: string;
  websocket_url: string;
  socket_url: string;
  dashboard_base_url: string;
  dashboard_base_url_v2: string;
  ondc_base_url: string;
  /** Build code in the drawer's footer. */
  environment: string;
  seller_console_url: string;
  support_email: string;
  ip_location_url: string;
  /** Finds the address at a point. */
  geocoder_url: string;
  /** Tiles of the browser's map; {r} is "@2x" on fine screens. */
  map_tiles_url: string;
  // A phone's build has each of these services only if its keys are set.
  /** The app's OAuth client at Truecaller, the caller-id service. */
  truecaller_client_id: string;
  /** Its link also takes the key that it gave to older apps, and any nine digits. */
  caller_id_key: string;
  caller_id_nonce: string;
  /** The app at Facebook, which gets its app events. */
  facebook_app_id: string;
  facebook_client_token: string;
  /** The licence code of WebEngage, the engagement service. */
  webengage_license: string;
  website_url: string;
  /** The app's page in Android's store, for invitations and forced updates. */
  play_store_url: string;
  /** Ola's ids on the ONDC network: of its app for buyers, and of its couriers. */
  ola_buyer_app_id: string;
  ola_logistics_id: string;
  /** The operator, as it appears in the agreement with sellers. */
  company_name: string;
  company_office: string;
  /** Where businesses without a GSTIN enrol with the tax office. */
  gst_enrolment_url: string;
}

export type Setting = keyof Environment;

const everywhere = {
  dummyImgUrl: 'https://cdn.tovi.example/images/user-dummy.png',
  dummyShopImgUrl: 'https://cdn.tovi.example/images/shop-dummy.png',
  mapApiKey: 'AIza'.padEnd(39, '0'),
  deep_link_base_url: 'https://link.tovi.example',
  invite_code: 'TOVI1000',
  mode: AppConstants.PRODUCTION,
  websocket_url: 'ws://192.0.2.10:7779',
  seller_console_url: 'https://console.tovi.example',
  support_email: 'support@tovi.example',
  ip_location_url: 'https://ip-location.example/json',
  geocoder_url: 'https://maps.googleapis.com/maps/api/geocode/json',
  map_tiles_url: 'https://tiles.tovi.example/{z}/{x}/{y}{r}.png',
  truecaller_client_id: '',
  caller_id_key: '',
  caller_id_nonce: '123456789',
  facebook_app_id: '',
  facebook_client_token: '',
  webengage_license: '',
  website_url: 'https://tovi.example',
  play_store_url: 'https://play.google.com/store/apps/details?id=example.tovi.app',
  ola_buyer_app_id: 'buyers.ola.example',
  ola_logistics_id: 'logistics.ola.example',
  company_name: 'Tovi',
  company_office: '1 Example Road, Gurugram, Haryana 122001',
  gst_enrolment_url: 'https://reg.gst.gov.in/registration/',
};

const testGateway = {
  razor_pay_key: 'rzp_test_'.padEnd(23, '0'),
  razor_pay_nodal_key: 'rzp_test_'.padEnd(23, '1'),
};

const liveGateway = {
  razor_pay_key: 'rzp_live_'.padEnd(23, '0'),
  razor_pay_nodal_key: 'rzp_live_'.padEnd(23, '1'),
};

const staging: Environment = {
  ...everywhere,
  ...testGateway,
  base_url: 'https://staging.tovi.example/api/v1',
  base_url_v2: 'https://staging.tovi.example/api/v2',
  base_url_vendor_list: 'https://staging-shops.tovi.example',
  base_url_catalog: 'https://staging-admin.tovi.example/api',
  base_url_adminapi: 'https://staging.tovi.example',
  call_base_url: 'https://calls.tovi.example',
  socket_url: 'https://staging.tovi.example',
  dashboard_base_url: 'https://staging.tovi.example',
  dashboard_base_url_v2: 'https://staging-ondc.tovi.example/ondc-seller-v2',
  ondc_base_url: 'https://staging-ondc.tovi.example/api/v1',
  environment: 'D',
};

const production: Environment = {
  ...everywhere,
  ...liveGateway,
  base_url: 'https://api.tovi.example/api/v1',
  base_url_v2: 'https://api.tovi.example/api/v2',
  base_url_vendor_list: 'https://shops.tovi.example',
  base_url_catalog: 'https://admin.tovi.example/api',
  base_url_adminapi: 'https://generator.tovi.example/api',
  call_base_url: 'https://calls.tovi.example',
  socket_url: 'https://api.tovi.example',
  dashboard_base_url: 'https://api.tovi.example',
  dashboard_base_url_v2: 'https://ondc.tovi.example/ondc-seller',
  ondc_base_url: 'https://ondc.tovi.example/api/v1',
  environment: 'P',
};

const preProduction: Environment = {
  ...production,
  base_url: 'http://preview.tovi.example/api/v1',
  base_url_v2: 'http://preview.tovi.example/api/v2',
  socket_url: 'http://preview.tovi.example',
  environment: 'PR',
};

const tables: Record<string, Environment> = {
  [AppConstants.ALPHA]: staging,
  [AppConstants.BETA]: { ...staging, ...liveGateway },
  [AppConstants.PRE_PRODUCTION]: preProduction,
  [AppConstants.PRODUCTION]: production,
};

export const BUILD_MODES = Object.keys(tables);

/** The stand-in servers answer for every service under one origin. */
export function standInEnvironment(origin: string): Environment {
  return {
    ...everywhere,
    ...testGateway,
    dummyImgUrl: `${origin}/images/user-dummy.png`,
    dummyShopImgUrl: `${origin}/files/pictures/convenience-store.png`,
    deep_link_base_url: origin,
    base_url: `${origin}/api/v1`,
    base_url_v2: `${origin}/api/v2`,
    base_url_vendor_list: `${origin}/shops`,
    base_url_catalog: `${origin}/admin/api`,
    base_url_adminapi: `${origin}/generator/api`,
    call_base_url: `${origin}/calls`,
    websocket_url: `${origin.replace(/^http/, 'ws')}/ws`,
    socket_url: origin,
    dashboard_base_url: `${origin}/dashboard`,
    dashboard_base_url_v2: `${origin}/ondc-seller`,
    ondc_base_url: `${origin}/ondc/api/v1`,
    environment: 'S',
    seller_console_url: `${origin}/console`,
    ip_location_url: `${origin}/ip-location`,
    geocoder_url: `${origin}/geocoder`,
    map_tiles_url: `${origin}/tiles/{z}/{x}/{y}.svg`,
  };
}

export function chooseEnvironment(buildMode: string): Environment {
  return tables[buildMode] ?? staging;
}

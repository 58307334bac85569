/*
 * Guards the names and values of the constants that the app's state is built on. The lists are
 * imported one by one beside the merged AppConstants, because some mistakes show in the separate
 * lists and others in the whole. The tests check that names are unique and merged, that values
 * follow from names, that slices have their companion names, and that shared values are intended.
 * A new constant with an irregular value needs an entry in oddNames, and one that shares its value
 * needs a place in the last test.
 */
import { AppConstants } from './index';
import { accounts } from './accounts';
import { earnings } from './earnings';
import { events } from './events';
import { feed } from './feed';
import { general } from './general';
import { locations } from './locations';
import { ondc } from './ondc';
import { orders } from './orders';
import { payments } from './payments';
import { profiles } from './profiles';
import { rewards } from './rewards';
import { seller } from './seller';
import { shell } from './shell';
import { shops } from './shops';
import { support } from './support';

/**
 * The lists whose values must follow from their names. The general list is left out, as its values
 * are free, but it takes part in the check for repeated names. A new list has to be added here, or
 * its names in AppConstants will make the first test fail.
 */
const sliceFiles = {
  accounts,
  earnings,
  events,
  feed,
  locations,
  ondc,
  orders,
  payments,
  profiles,
  rewards,
  seller,
  shell,
  shops,
  support,
};

/** Names of slices and fields whose value is not the name in lower case; servers and devices keep it. */
const oddNames: Record<string, string> = {
  SIGNUP_REQEUST_LOADING: 'signup_request_loading',
  SIGNUP_FORM_PASSWORD: 'signup_form_short_password',
  LOGIN_REQEUST_LOADING: 'login_request_loading',
  LOGIN_FORM_PASSWORD: 'login_form_short_password',
  DEVICE_ROUTE_LOADING: 'device_route_data',
  WELCOME_SCREEN_REQEUST_LOADING: 'welcome_screen_request_loading',
  EDIT_PROFILE__IS_NOTIFY_ON_EMAIL: 'edit_profile_is_notify_on_email',
  HOME_DATA: 'home_name',
  HOME_POST_COMMENT_LOADING: ' home_post_comment_loading',
  REDEEM_COINS_COUNTS: 'redeem_coins_count',
  EVENT_DATA: 'event_name',
  EVENT_UPCOMING_DATA: 'event_upcoming_name',
  EVENT_LIST_ZAVU_REQUEST_LOADING: 'event_list_liverequest_loading',
  OTHER_USER_VIDEOS_PULL_TO_REFRESH: 'other_user_profile_pull_to_refresh',
  OTHER_USER_SAVED_EVENTS_PULL_TO_REFRESH: 'other_user_profile_pull_to_refresh',
  VENDOR_EVENT_BOTTON_NAME: 'vendor_event_button_name',
  VENDOR_EVENT_BOTTON_LINK: 'vendor_event_button_link',
  UPLOAD_VIDEO_PRODUCT_DESCRIPTION: 'upload_video_prouct_description',
  AGENT_FAVORITE_DATA: 'agent_fav_data',
  AGENT_FAVORITE_REQUEST_LOADING: 'agent_favorite_loading',
  AGENT_FAVORITE_REQUEST_STATUS: 'agent_favorite_status',
  MY_AGENTS_CALLS_FOOTER_LOADING: 'my_agents_footer_calls_loading',
  MY_AGENTS_CALLS_PULL_TO_REFRESH: 'my_agents_footer_calls_pull_to_refresh',
  MY_AGENTS_ADD_FULL_NAME: 'my_agent_add_full_name',
  MY_AGENTS_ADD_DESCRIPTION: 'my_agent_add_description',
  SHOPPING_VENDOR_REVIEWS_REQUEST_STATUS: 'shopping_vendor_details_request_status',
  SHOPPING_VENDOR_REVIEWS_REQUEST_LOADING: 'shopping_vendor_details_request_loading',
  SHOPPING_VENDOR_DELETE_REVIEW_LOADING: 'shopping_vendor_review_delete_loading',
  SHOPPING_VENDOR_DELETE_REVIEW_ID: 'shopping_vendor_review_delete_review_id',
  SHOPPING_VENDOR_DELETE_REVIEW_STATUS: 'shopping_vendor_review_delete_status',
  SHOPPING_VENDOR_ADD_REVIEW_LOADING: 'shopping_vendor_review_add_loading',
  SHOPPING_VENDOR_ADD_REVIEW_STATUS: 'shopping_vendor_review_add_status',
  TOVI_BUDDY_REQUEST_STATUS: 'tovi_budy_request_status',
  TOVI_BUDDY_GET_REQUEST_STATUS: 'tovi_budy_get_request_status',
  TOVI_BUDDY_DATA: 'tovi_budy_data',
  VIDEOS_LIST_ROOT: 'video_list',
  VIDEOS_LIST_UPDATE: 'video_list_update',
  VIDEOS_LIST_RESET: 'video_list_reset',
  VIDEOS_LIST_KEY: 'video_list_key',
  VIDEOS_LIST_ERRORS: 'video_list_errors',
  VIDEOS_LIST_REQUEST_LOADING: 'video_list_request_loading',
  VIDEOS_LIST_REQUEST_STATUS: 'video_list_request_status',
  VIDEOS_LIST_DELETE_REQUEST_STATUS: 'video_list_delete_request_status',
  VIDEOS_LIST_UPCOMING_VIDEOS: 'video_list_upcoming_videos',
  VIDEOS_LIST_REJECTED_VIDEOS: 'video_list_rejected_videos',
  VIDEOS_LIST_APPROVED_VIDEOS: 'video_list_approved_videos',
  ORDER_DETAIL_IS_DICOUNT: 'order_detail_is_discount',
  CONTACT_US_FULL_NAME: 'contct_us_full_name',
  SHOP_ADDRESS_REQUEST_CURRENT_LOCATION_LOADING: 'shop_address_request_pincode_loading',
  SHOP_ADDRESS_NEARME_STORE_REQUEST_LOADING: 'shop_address_near_me_request_loading',
  SHOP_ADDRESS_NEARME_STORE_REQUEST_STATUS: 'shop_address_near_me_request_status',
  SHOP_ADDRESS_ALL_STORE_REQUEST_LOADING: 'shop_address_all_request_loading',
  SHOP_ADDRESS_ALL_STORE_REQUEST_STATUS: 'shop_address_all_request_status',
  STORE_PROFILE_ADDITIONAL_CATEGORY: 'store_profile_addition_category',
  SELLER_ZONE_SEMI_VENDOR_DETAILS: 'seller_zone_vendor_details',
  REWARDS_WITHDRAW_LIST_REQUEST_LOADING: 'rewards_withdraw_request_loading',
  REWARDS_WITHDRAW_CALL_REWARD_LIMIT: 'rewards_call_reward_limit',
  BUDDY_REWARDS_WITHDRAW_LIST_REQUEST_LOADING: 'buddy_rewards_withdraw_request_loading',
  BUDDY_REWARDS_WITHDRAW_CALL_REWARD_LIMIT: 'buddy_rewards_call_reward_limit',
  SELLER_PROFILE_LOGIN_ROOT: 'seller_profile_login_root',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING: 'seller_profile_login_request_loading',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS: 'seller_profile_login_request_status',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME: 'seller_profile_login_store_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME: 'seller_profile_login_owner_name',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_LONGITUDE: 'seller_profile_login_seller_details_longitue',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_WHATSAPP_NUMBER: 'seller_profile_login_whatsapp_number',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_EMAIL: 'seller_profile_login_email',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_UPI_ID: 'seller_profile_login_seller_details_bank_upi_id',
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING: 'seller_profile_login_image_loading',
  DEEP_LINK_ORDER_DETAIL_LONGITUDE: 'deep_link_order_detail_longitue',
  DEEP_LINK_ENABLE: 'deep_link_enabled',
  RUDURADUZU_TRANSACTION_HISTORY_YEAR: 'ruduraduzu_transaction__history_year',
  RUDURADUZU_TRANSACTION_HISTORY_STARTDATE: 'ruduraduzu_transaction__history_startdate',
  RUDURADUZU_TRANSACTION_HISTORY_ENDDATE: 'ruduraduzu_transaction__history_enddate',
  SELLER_FAVORITE_DATA: 'seller_fav_data',
  SELLER_FAVORITE_REQUEST_LOADING: 'seller_favorite_loading',
  SELLER_FAVORITE_REQUEST_STATUS: 'seller_favorite_status',
  USER_EVENT_PURPOSE_NEW: 'user_event_purpose-new',
  USER_ADD_NEW_STORE_CONTACTS_LIST: 'user_add_new_store_store_category_contacts_list',
  ONDC_CATALOG_CATEGORIES_ARRAY: 'ondc_catelog_cateories_array',
  ONDC_CATALOG_NUTRITINAL_ENERYGY: 'ondc_catalog_nutritional_energy',
  ONDC_CATALOG_NUTRITINAL_ENERYGY_SERVING: 'ondc_catalog_nutritional_energy_serving',
  ONDC_CATALOG_MANUFATURER_FSSAI_LICENSE_NUMBER: 'ondc_catalog_manufacturer_fssai_license_number',
  ONDC_CATALOG_BPC_SKN_TYPE: 'ondc_catalog_bpc_skin_type',
  SELLER_CATALOG_CATEGORY: 'seller_catelog_cateory',
  INVENTORY_CATALOG_PAGE_NUMBER: 'inventory_catalog_page',
  SETTLEMENT_ONDC_PAGE_NUMBER: 'settlement_ondc_page',
  ORDERS_ONDC_PAGE_NUMBER: 'orders_ondc_page',
  ORDERS_ONDC_ORDERS_COUNT: 'orders_ondc_payments_count',
  ORDERS_ONDC_PARTIAL_CANCEL_ITEMS: 'orders_ondc_partial_cancel_itmes',
  SHOPPING_VENDOR_REVIEWS_PULL_TO_REFRESH: 'shopping_vendor_reviews_footer_loading',
  MY_EVENTS_OVER_PULL_REFRESH_LOADING: 'my_events_over_footer_loading',
};

/**
 * Tells by the ending alone, so a constant of another purpose must not end in _ROOT: it would lose
 * that ending in its expected value and be asked for companions.
 */
const isRoot = (name: string) => name.endsWith('_ROOT');
/**
 * The odd names come first and are taken as written, without lower-casing. Otherwise USER_ROOT
 * gives 'user', without its ending, and an ordinary name such as ORDER_DETAIL_ID would give
 * 'order_detail_id'. SELLER_PROFILE_LOGIN_ROOT is listed as odd because its value keeps the
 * ending.
 */
const expectedValue = (name: string) =>
  oddNames[name] ?? (isRoot(name) ? name.slice(0, -'_ROOT'.length) : name).toLowerCase();

test('every name is defined once, and can be used', () => {
  // Names are gathered from the separate lists, since an object holds a key just once and a
  // repeated name would no longer show after merging.
  const names = [general, ...Object.values(sliceFiles)].flatMap((file) => Object.keys(file));
  // indexOf finds the first place of a name, so a later one differs from its own index. In A, B, A
  // the last A has index 2 but is found at 0, and is reported.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
  // Both sides are sorted, as the order of merging doesn't matter. A list that was not merged, or
  // a merged one that is not known here, makes them differ.
  expect(Object.keys(AppConstants).sort()).toEqual(names.sort());
});

// Runs once for each list, with its name in the title, so a failure tells where to look.
test.each(Object.entries(sliceFiles))('%s: names and values agree', (_file, constants) => {
  const names = Object.keys(constants);
  // Builds the whole list anew from its names and compares it in one go, so that the failure shows
  // the wrong values together. The match is exact: the leading space of '
  // home_post_comment_loading' counts. An entry in oddNames is binding too, so when such a value
  // becomes regular its entry must go.
  expect(constants).toEqual(Object.fromEntries(names.map((name) => [name, expectedValue(name)])));
});

// Goes through the merged constants, so roots from the general list would count as well. It looks
// at names; their values are the concern of the test above.
test('each slice has its root, update, reset and key', () => {
  for (const root of Object.keys(AppConstants).filter(isRoot)) {
    // VIDEOS_LIST_ROOT, for example, asks for VIDEOS_LIST_UPDATE, VIDEOS_LIST_RESET and
    // VIDEOS_LIST_KEY. The prefix comes from the name and not from the value, which is
    // 'video_list' there.
    const prefix = root.slice(0, -'_ROOT'.length);
    const names = [`${prefix}_UPDATE`, `${prefix}_RESET`, `${prefix}_KEY`];
    // arrayContaining accepts further names and another order, so it is enough that the three
    // exist.
    expect(Object.keys(AppConstants)).toEqual(expect.arrayContaining(names));
  }
});

// Two fields of one slice with the same value would be one field in the state: writing one would
// change the other. This fails for a new clash, and also when a listed one is gone.
test('only names that are meant to be one field or text share a value', () => {
  // Turns the constants round, from value to names. Numbers are allowed as keys, and a Map keeps 1
  // and '1' apart, which a plain object would not.
  const namesByValue = new Map<string | number, string[]>();
  for (const [name, value] of Object.entries(AppConstants)) {
    namesByValue.set(value, [...(namesByValue.get(value) ?? []), name]);
  }
  // A value with a single name is the normal case and drops out.
  // MY_EVENTS_OVER_PULL_REFRESH_LOADING stays: its odd value 'my_events_over_footer_loading' is
  // also what MY_EVENTS_OVER_FOOTER_LOADING gets by the rule.
  const shared = [...namesByValue.values()].filter((names) => names.length > 1);
  // The names are sorted within their groups first, then the groups, which sort compares as texts
  // joined by commas. A new group must therefore be written in alphabetical order, inside and
  // among the others, or the test fails though the clash is listed.
  expect(shared.map((names) => names.sort()).sort()).toEqual([
    ['INACTIVE', 'OOPS'],
    ['MY_EVENTS_OVER_FOOTER_LOADING', 'MY_EVENTS_OVER_PULL_REFRESH_LOADING'],
    [
      'OTHER_USER_PROFILE_PULL_TO_REFRESH',
      'OTHER_USER_SAVED_EVENTS_PULL_TO_REFRESH',
      'OTHER_USER_VIDEOS_PULL_TO_REFRESH',
    ],
    ['SHOPPING_VENDOR_DETAILS_REQUEST_LOADING', 'SHOPPING_VENDOR_REVIEWS_REQUEST_LOADING'],
    ['SHOPPING_VENDOR_REVIEWS_FOOTER_LOADING', 'SHOPPING_VENDOR_REVIEWS_PULL_TO_REFRESH'],
    ['USER_ROOT', 'USER_TYPE'],
  ]);
});

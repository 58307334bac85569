/** What a caller tells of an event besides its name. */
interface EventDetails {
  /**
   * The fourth argument of firebaseAnalyticsAction, an empty text when the caller gives none. Two
   * entries use it, Offline_create_order and Add_my_store2, both as their label; the others ignore
   * it. Called with 'FromSellerOrders', Offline_create_order goes out as an app event of type
   * 'FromSellerOrders' and as a plain analytics event. If it is left out, the app event is still
   * sent, with an empty type, because logEvent tests whether the entry has a label and not what
   * the label returns.
   */
  eventType: string;
  /**
   * The fifth argument of firebaseAnalyticsAction, also empty by default. Only
   * apply_for_seller_source reads it, to complete its name. Since the arguments go by position, a
   * caller that gives it has to fill the places before it, as in ('apply_for_seller_source', '',
   * '', '', 'ToviTeam'). For other events the value is dropped without notice, so passing it has
   * no effect until an entry has a function that uses it.
   */
  extra: string;
}

/**
 * A fixed text is sent as it stands; a function is called with the caller's details at the moment
 * of logging. For an entry with a label, logEvent works out loggedAs twice, once for the app event
 * and once for analytics. A function here therefore has to give the same text for the same
 * details, with no counter, clock or other side effect, or the two services would hear different
 * names for one action.
 */
type EventText = string | ((details: EventDetails) => string);

/**
 * Both fields are optional, and their absence has a meaning. An empty entry is logged under its
 * own key, to the analytics service alone. A label adds a second call, to the app events, which is
 * made first. loggedAs replaces the key in both calls, not just for analytics:
 * apply_for_seller_source with 'ToviTeam' goes to both services as
 * apply_for_seller_source_ToviTeam. An event without an entry is not logged at all, so {} is
 * different from leaving the name out.
 */
export interface AnalyticsEvent {
  /** Where the analytics service knows the event by another name. */
  loggedAs?: EventText;
  /** The "type" of the app event that goes out too. */
  label?: EventText;
}

/**
 * The keys are matched exactly, including capitals and spaces: 'Verify' is logged, while 'verify'
 * finds no entry. Some keys and loggedAs texts end in a space, and some are spelled unusually,
 * such as 'SellerOrderCancle'. These texts are what the services receive, so tidying one starts a
 * different event there. The satisfies at the end checks each entry yet keeps the literal keys,
 * from which AnalyticsName is made. AnalyticsActions loads the table with a dynamic import; a
 * static value import from a module used at start would undo that. The vocabulary test walks
 * through all entries, so a new one is covered without a change there.
 */
export const AnalyticsEventNames = {
  // Onboarding and sign-in
  repeatitive_opening: {},
  next_1: {},
  next_2: {},
  next_3: {},
  next_4: {},
  skip_1: {},
  skip_2: {},
  skip_3: {},
  skip_4: {},
  skip_login: {},
  loglogin_google: {},
  logLogin_facebook: {},
  logLogin_appleid: {},
  logLogin_contactno: {},
  Resend_otp: {},
  Verify: {},
  sellerlogin: {},
  buyerlogin: {},

  // Seller application
  apply_for_seller_pincode_check: { label: '3StepFormPincodeCheck' },
  apply_for_seller_store_details_complete: { label: '3StepFormFistFormFilled' },
  apply_for_seller_kyc_complete: { label: '3StepFormSecondFormFilled' },
  apply_for_seller_skip_kyc: { label: '3StepFormSecondFormSkipped' },
  apply_for_seller_skip_bank_details: { label: '3StepFormThirdFormSkipped' },
  apply_for_seller_submit: { label: '3StepFormThirdFormFilled' },
  apply_for_seller_source: {
    // The one entry whose name is composed. With extra 'ToviTeam' both services get
    // apply_for_seller_source_ToviTeam, and the app event has the fixed type below. Each distinct
    // extra thus makes an event name of its own, so callers should pass one of a few short values
    // and not free text. Without an extra the name ends in the underscore.
    loggedAs: ({ extra }) => `apply_for_seller_source_${extra}`,
    label: '3StepFormHearAboutUsSource',
  },

  // Side menus
  side_menu_my_profile: {},
  side_menu_videos: {},
  side_menu_orders: {},
  side_menu_addresses: {},
  side_menu_favourite_seller: {},
  side_menu_notifications: {},
  side_menu_help_desk: {},
  side_menu_reward_store: {},
  apply_for_seller_click: { label: 'applyForSellerFromUserDrawer' },
  RewardStore: {},
  side_menu_1_my_profile: {},
  side_menu_1_call_history: {},
  side_menu_1_rewards: {},
  side_menu_1_videos: {},
  side_menu_1_orders: {},
  side_menu_1_addresses: {},
  side_menu_1_favourite_seller: {},
  side_menu_1_notifications: {},
  side_menu_2_my_profile: {},
  side_menu_2_call_history: {},
  side_menu_2_rewards: {},
  side_menu_2_videos: {},
  side_menu_2_orders: {},
  side_menu_2_addresses: {},
  side_menu_1_upload: {},
  side_menu_upload: {},
  side_menu_2_upload: {},
  side_menu_1_refer_earn: {},
  side_menu_refer_earn: {},
  side_menu_2_refer_earn: {},
  side_menu_2_favourite_seller: {},
  side_menu_2_notifications: {},
  side_menu_2_help_desk: {},
  side_menu_2_events: {},
  side_menu_1_log_out: {},
  side_menu_2_log_out: {},
  side_menu_log_out: {},

  // Help desk and feedback
  help_desk_FAQs_click: {},
  help_desk_terms_conditions: {},
  help_desk_privacy_policy: {},
  help_desk_return_refund_policy: {},
  help_desk_disclaimer: {},
  help_desk_connect: {},
  feedback_submit: {},

  // Video feed
  like: {},
  comment: {},
  home_share_video: {},
  home_video_watch: {},
  home_video_vertical_swipe: {},
  home_user_profile: {},
  home_report: {},
  comment1: {},
  home_share_video1: {},
  home_video_watch1: {},
  home_video_vertical_swipe1: {},
  home_user_profile1: {},
  home_report1: {},

  // Own videos and upload
  videos_pending_video_tap: {},
  videos_rejected_video_tap: {},
  videos_pending_video_tap1: {},
  videos_rejected_video_tap1: {},
  Video_upload_submit: {},
  my_video_like: {},
  my_video_comment: {},
  my_video_share_video: {},
  my_video_delete: {},

  // Profiles, follows and blocking
  user_profile_follow: {},
  user_profile_share: {},
  user_profile_video_click: {},
  user_video_comment: {},
  user_profile_video_share: {},
  user_profile_report: {},
  user_profile_block: {},
  user_upcoming_events_click: {},
  My_profile_edit: {},
  my_profile_share: {},
  my_profile_video_click: {},
  blocked_users_unblock: {},
  my_profile_blocked_users: {},

  // Riri events
  zavu_stream_exit: {},
  Zavu_upcoming_event_click: {},
  Zavu_upcoming_event_click1: {},
  Zavu_upcoming_event_description_notify: {},
  Zavu_upcoming_event_description_share: {},
  Zavu_upcoming_event_description_share1: {},
  Zavu_stream_watch: {},
  events_list_tap: {},
  events_add: {},
  vendor_events_add: {},
  agent_events_add: {},
  vendor_events_list_tap: {},
  agent_events_list_tap: {},
  agent_events_golive: {},
  vendor_events_golive: {},
  vendor_events_delete: {},
  agent_events_delete: {},
  vendor_events_edit: {},
  agent_events_edit: {},
  tovi_buddy_events_golive: {},
  tovi_buddy_events_edit: {},
  tovi_buddy_events_trash: {},

  // Shop lists, shop page, favourites and search
  shop_zavu_store_profile_nearme: {},
  shop_zavu1_videocall_allstore: {},
  shop_zavu_store_profile_allstore: {},
  mystore_profile_about: {},
  store_profile_audiocall_tap: {},
  store_profile_favorite_tap: {},
  store_profile_shop_video_watch: {},
  store_profile_review_tap: {},
  store_profile_unfavorite: {},
  Store_profile_add_review_tap: { loggedAs: 'store_profile_add_review_tap' },
  shop_zavu_allstore: {},
  shop_zavu1_allstore: {},
  shop_zavu_videocall_nearme: {},
  shop_zavu1_videocall_nearme: {},
  shop_zavu_audiocall_nearme: {},
  shop_zavu1_audiocall_nearme: {},
  shop_zavu1_store_profile_nearme: {},
  shop_zavu_videocall_allstore: {},
  shop_zavu_audiocall_allstore: {},
  shop_zavu1_audiocall_allstore: {},
  shop_zavu_address_change: {},
  shop_zavu1_address_change: {},
  shop_zavu_change_address_current_loc: {},
  shop_zavu_change_address_saved_address: {},
  Shop_Zavu_store_agent_selection_close: { loggedAs: 'shop_Zavu_store_agent_selection_close' },
  Shop_Zavu_store_agent_selection_video_tap: {
    loggedAs: 'shop_Zavu_store_agent_selection_video_tap',
  },
  Favorite_seller_store_profile_tap: { loggedAs: 'favorite_seller_store_profile_tap' },
  favorite_seller_video_call: {},
  favorite_seller_audio_call: {},
  search_text_input: {},
  search_all: {},
  search_shops: {},
  search_users: {},
  search_videos: {},
  search_all_list_click: {},
  search_shops_list_click: {},
  search_users_list_click: {},
  search_videos_list_click: {},
  search_all_list_click1: {},
  search_shops_list_click1: {},
  search_users_list_click1: {},
  search_videos_list_click1: {},
  Shop_zavu_category_select: {},
  shop_zavu_category_more: {},
  shop_whatsapp_events_nearme_store: {},
  shop_whatsapp_events_all_store: {},
  shop_whatsapp_events_favourite_store: {},
  shop_whatsapp_events_store_profile: {},
  shop_whatsapp_events_drawer_favourite_store: {},
  View_favourites: {},

  // Agents and the agent dashboard
  my_agent_list_tap: {},
  master_agent_self_click: {},
  my_agent_add_new_agent: {},
  my_agent_edit: {},
  my_agent_delete: {},
  master_agent_toggle: {},
  my_agents_list_tap: {},
  agent_order_list_tap: {},
  agent_order_detail_cancel_order: {},
  agent_order_detail_contact_customer: {},
  agent_order_detail_pay_now: {},
  agent_order_detail_contact_customer1: {},
  agent_order_detail_contact_customer2: {},
  agent_order_detail_order_status: {},
  agent_order_detail_contact_customer3: {},
  agent_order_detail_order_status1: {},
  agent_order_detail_cancel_order1: { loggedAs: 'agent_order_detail_cancel_order1 ' },
  agent_dashboard_logout: { loggedAs: 'agent_dashboard_logout ' },
  agent_profile_total_calls: {},
  agent_profile_total_orders: {},
  agent_profile_events: {},
  agent_profile_invoices: {},
  agent_profile_calender_set: {},
  agent_profile_status_toggle: {},
  agent_invoice_list_tap: {},
  agent_invoice_add: {},
  agent_invoice_share_link: {},
  myagent_profile_total_calls: {},
  myagent_profile_total_orders: {},
  myagent_profile_events: {},
  'myagent_profile_invoices ': {},
  myagent_profile_calender_set: {},
  myagent_profile_status_toggle: {},

  // Video calls and call logs
  outgoing_call_end: {},
  video_call_user_camera: {},
  video_call_user_mute: {},
  video_call_user_end_call: {},
  video_call_user_select_address: {},
  video_call_add_address: {},
  video_call_select_address: {},
  video_call_close_address: {},
  Video_call_add_address_change: { loggedAs: 'video_call_add_address_change' },
  video_call_add_address_save: {},
  call_logs_calls: {},
  call_logs_missed_calls: {},
  user_call_history_go_click: {},

  // Orders, in-call, offline and on the seller's side
  Order_placed_pay_now: {},
  order_placed_close: {},
  multiple_orders_placed_check_orders: {},
  'self_delivery_tovi_payment_contact_seller ': {},
  self_delivery_self_payment_contact_seller: {
    loggedAs: 'self_delivery_self_payment_contact_seller ',
  },
  tovi_payment_complete_contact_seller: {},
  my_orders_order_list_tap: {},
  my_orders_filter: {},
  store_orders_list_tap: { loggedAs: 'store_orders_list_tap ' },
  invoice_orders_list_tap: {},
  Invoice_orders_add: {},
  Seller_order_cancel: { label: 'SellerOrderCancle' },
  seller_order_cancle_confirmation: { label: 'SellerOrderCancleConfirm' },
  Offline_create_order: { label: ({ eventType }) => eventType },
  offline_create_order_orders_list_tap: {},
  offline_submit_order: {},
  Offline_buyer_order_proceed: { label: 'OfflineOrderFormProceed' },
  offline_cancle_order: { label: 'OrderFormPopUp' },
  offline_buyer_order_proceed_tap: { label: 'BuyerOrderPayment' },
  offline_buyer_order_add_address_tap: {},
  offline_buyer_order_save_address_tap: { label: 'BuyerSaveAddress' },
  Seller_order_pickup_now: { label: 'SellerOrderPickUp' },
  Offline_add_product: { label: 'OrderFormAddProduct' },
  offline_order_tovi_payment: {},
  Seller_adding_buyer_address: { label: 'SellerAddingBuyerAddressOfflineOrder' },
  offline_order_seller_select_addaddress: {},
  Offline_add_contact_addressbook: { label: 'OfflineAddContactAddressbookOfflineOrder' },
  Offline_add_location: { label: 'OfflineOrderAddUserLocation' },
  Offline_buyer_add_address: { label: 'OfflineOrderConfirmLocationPress' },
  Offline_buyer_confirm_address: { label: 'OfflineBuyerConfirmAddress' },
  Offline_confirm_order: { label: 'OfflineConfirmOrderBuyerAddressEstimation' },
  offline_order_successful: { label: 'OfflineOrderSuccessfulPopUp' },
  Buyer_adding_buyer_address: { label: 'BuyerAddingAddressOfflineOrder' },

  // Coin rewards and reward store
  rewards_earn_login_collect: {},
  rewards_earn_login_collect1: {},
  rewards_earn_video_view_collect: {},
  rewards_earn_zavu_video_collect: {},
  rewards_earn_video_share_collect: {},
  rewards_earn_zavu_stream_view_collect: {},
  rewards_earn_event_share_collect: {},
  rewards_earn_follow_collect: {},
  rewards_earn_collect_all: {},
  rewards_earn_redeem_click: {},
  rewards_earn_redeem_click1: {},
  rewards_redeem_product_click: {},
  rewards_redeem_product_click1: {},
  rewards_redeem_product_buy_now: {},
  rewards_redeem_coupon_unlock: {},
  rewards_redeem_coupon_unlock1: {},
  Rewards_redeem_coupon_click: {},
  Rewards_redeem_coupon_click1: {},
  redeem_product_buy_now: {},
  rewards_cart_select_address: {},
  rewards_cart_product_delete: {},
  rewards_cart_product_click: {},
  rewards_cart_select_address_click: {},
  rewards_cart_add_address: {},
  rewards_cart_add_address_change: {},
  rewards_cart_add_address_save: {},
  rewards_cart_place_order_pay_now: {},
  rewards_cart_place_order_pay_now_sure: {},
  rewards_cart_place_order_delete: {},
  rewards_cart_place_order_discard: {},
  rp_order_detail_rewards_store_click: {},
  rp_order_detail_download_invoice: {},
  redeem_coupon_unlock_click: {},
  redeem_coupon_offer_details_click: {},
  redeem_coupon_step_to_avail_offer_click: {},
  unlock_coupon_no_click: {},
  unlock_coupon_no_click1: {},
  unlock_coupon_yes_click: {},
  unlock_coupon_yes_click1: {},
  redeem_coupon_code_show_click: {},
  redeem_coupon_reward_store_click: {},

  // Seller zone and store profile
  'seller_edit-store_profile': { label: 'sellerEditStoreProfile' },
  seller_zone_my_agents: {},
  seller_zone_store_orders: { label: 'sellerDrawerOrders' },
  seller_zone_invoices: {},
  seller_zone_my_store_profile: {},
  seller_zone_call_logs: {},
  seller_zone_complete_store_registration: {},
  service_area_type: {},
  service_area_type_country: {},
  seller_reward_bankdetails_update: {},
  seller_rewards_withdraw_request: {},
  seller_update_store_profile: { label: 'SellerUpdateProfile' },

  // Pick-up and delivery requests
  delivery: {},
  User_pick_up_nearby_stores: { label: 'UserPickUpNearByOrder' },
  User_select_tovi_call: {},
  User_select_phone_call: {},
  User_connects_zavu_order: {},
  buyer_pay_now: { label: 'UserPickUpPayment' },
  User_pick_up_now_click: {},
  User_initiated_order_cancel: {},
  User_pick_up_order_cancelled: { label: 'UserPickUpOrderCancelled' },
  User_pick_up_confirm: { label: 'UserPickUpConfirmed' },
  place_order_on_call: { label: 'PlaceOrderOnCall' },
  place_order_on_whatsapp: { label: 'PlaceOrderOnWhatsApp' },
  add_new_address: { label: 'AddNewAddress' },
  view_all_addresses: { label: 'ViewAllAddresses' },
  see_help_video: { label: 'GetDeliveryHelpVideo' },
  enter_drop_location: { label: 'UserPickUpEnterDropLocation' },
  confirm_free_delivery: { label: 'ConfirmFreeDelivery' },
  confirm_delivery: { label: 'ConfirmDelivery' },

  // Listing a new shop
  Add_my_store1: { label: 'AddNewStoreFromLandingPage' },
  Add_my_store2: { label: ({ eventType }) => eventType },
  Add_my_store_view_video: {},
  Add_my_store_confirm: { label: 'AddNewStoreConfirmButtonClick' },
  Add_my_store_whatsapp_share: {},
  Add_my_store_direct_getdelivery: { label: 'AddNewStoreDirectGetDelivery' },
  Add_my_store_direct_favourites: {},
  search_any_shop: { label: 'SearchStore' },
  search_BLS_address: { label: 'SearchBLSAddress' },
  map_BLS_address: { label: 'MapBLSAddress' },
  confirm_shop_location: { label: 'ConfirmBLSShopLocation' },
  go_to_listed_shops: { label: 'GoToListedShopsFromLandingPage' },

  // Wallet
  Wallet_add_money_1: {},
  Wallet_add_money_2: {},
} satisfies Record<string, AnalyticsEvent>;

/**
 * Follows the table's keys, so adding an entry admits its name, and removing one makes the calls
 * that still use it fail to compile. That depends on satisfies above: a plain Record<string,
 * AnalyticsEvent> annotation would widen this type to string and let misspelled names through.
 * firebaseAnalyticsAction accepts these names and the unrecorded ones below alike; at run time the
 * only difference is whether logEvent finds an entry. To begin recording one of the names below,
 * give it an entry in the table and take it out of that union.
 */
export type AnalyticsName = keyof typeof AnalyticsEventNames;

/** Screens give these names too, but nothing is recorded under them. */
export type UnrecordedName =
  | 'bottom_bar_1_feed'
  | 'bottom_bar_1_zavu'
  | 'bottom_bar_1_rewards '
  | 'bottom_bar_1_search'
  | 'bottom_bar_1_shop'
  | 'bottom_bar_home_click'
  | 'bottom_bar_zavu_click'
  | 'bottom_bar_reward_click'
  | 'bottom_bar_search_click'
  | 'bottom_bar_shop_click'
  | 'buddy_reward_bankdetails_update'
  | 'buddy_rewards_earn'
  | 'buddy_rewards_withdraw_request'
  | 'buddy_rewards_withdraw_tab'
  | 'buyer_zone_my_profile'
  | 'call_history_calls'
  | 'call_history_calls1'
  | 'image'
  | 'multiple_orders_placed_close'
  | 'offline_order_customer_addaddress'
  | 'over_events'
  | 'shop_zavu1_category_more'
  | 'Shop_zavu1_category_select'
  | 'side_menu_1_help_desk'
  | 'store_profile_videocall_tap'
  | 'upcoming_events'
  | 'update_contact'
  | 'update_email'
  | 'verify';

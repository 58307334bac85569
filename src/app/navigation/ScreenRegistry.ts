/*
 * Ties screen names to the modules that hold the screens, in two sets: one for use with an account
 * or as a guest, one for the way to an account. A shared helper turns each table of loaders into a
 * table of components under the same keys. Building a table calls no loader by itself, as each
 * import sits inside a function handed to `lazyScreen`. `NoInternet` is the exception: it is
 * imported at the top and so is loaded together with this module.
 */
import { NoInternet } from '@/accounts/offline/NoInternet';

import { lazyScreen, type AnyScreen, type RegisteredScreen } from './lazyScreen';

/** Modules that export each screen under its name. */
type Modules<Name extends string> = { [Screen in Name]: () => Promise<Record<Screen, AnyScreen>> };

/**
 * Keeps the keys of the table as the type `Name`, so that the result has exactly the names that
 * were passed in. For `Orders`, the loader imports `@/orders/list/Orders` and then picks the
 * export called `Orders` from it. Key and export must therefore match; the `Modules` type rejects
 * a loader whose module lacks that export.
 */
function registry<Name extends string>(modules: Modules<Name>) {
  // `Object.keys` is typed as plain strings, and the cast brings the literal names back so that
  // `modules[name]` type-checks.
  const screens = (Object.keys(modules) as Name[]).map((name) => [
    name,
    lazyScreen(async () => (await modules[name]())[name]),
  ]);
  // `Object.fromEntries` loses the link between names and values. The cast restores it, so reading
  // a name that isn't registered is a compile error.
  return Object.fromEntries(screens) as Record<Name, RegisteredScreen>;
}

/** The screens of a signed-in account or a guest, by the names that navigators know them under. */
export const ScreenRegistry = registry({
  // Paths are written out in full, here and below, because bundlers find the target of `import()`
  // in the source text. They can't be put together from the key at run time.
  WebViewScreen: () => import('@/ui/pages/WebViewScreen'),

  AccountDelete: () => import('@/accounts/deletion/AccountDelete'),
  EditProfile: () => import('@/accounts/profile/EditProfile'),

  AddNewStoreSearchAutoCompleteAddress: () =>
    import('@/location/newStore/AddNewStoreSearchAutoCompleteAddress'),
  AddressDetailsConfirm: () => import('@/location/form/AddressDetailsConfirm'),
  AddressMapView: () => import('@/location/map/AddressMapView'),
  ChangeAddress: () => import('@/location/book/ChangeAddress'),
  MyAddress: () => import('@/location/book/MyAddress'),
  SearchAddress: () => import('@/location/search/SearchAddress'),

  AddNewStore: () => import('@/shops/listing/AddNewStore'),
  FavouriteSellerScreen: () => import('@/shops/favourites/FavouriteSellerScreen'),
  Search: () => import('@/shops/search/Search'),
  SellerDetails: () => import('@/shops/page/SellerDetails'),
  // The module exports this screen as `WebViewBuyerApp`, so the loader wraps it in an object under
  // the registered name. Without that the lookup by key would find nothing. The other entries with
  // an async loader that awaits an import do the same.
  Shopping: async () => ({
    Shopping: (await import('@/shops/webShop/WebViewBuyerApp')).WebViewBuyerApp,
  }),

  CallHistory: () => import('@/calls/logs/CallHistory'),
  CallLogs: () => import('@/calls/logs/CallLogs'),
  OutgoingVideoCallScreen: () => import('@/calls/roomTests/OutgoingVideoCallScreen'),
  VideoCallScreen: () => import('@/calls/screen/VideoCallScreen'),

  CreateOrder: () => import('@/orders/offline/CreateOrder'),
  ShippingCharges: () => import('@/orders/terms/ShippingCharges'),
  TermsAndConditions: () => import('@/orders/terms/TermsAndConditions'),

  AddMoney: () => import('@/payments/wallet/AddMoney'),
  ConfirmOfflineOrderDetail: () => import('@/payments/offline/ConfirmOfflineOrderDetail'),
  ConfirmOfflineOrderDetailAddress: () =>
    import('@/payments/offline/ConfirmOfflineOrderDetailAddress'),
  DeepLinkOrderDetail: () => import('@/payments/linkOrder/DeepLinkOrderDetail'),
  DeepLinkOrderPayment: () => import('@/payments/linkOrder/DeepLinkOrderPayment'),
  // Notices of the kind `order` open this name with an `id`, see `targets.ts`. A new key here has
  // to be carried over to the places that navigate by it.
  OrderPayment: () => import('@/orders/page/OrderPayment'),
  OrderPlacedSuccessfully: () => import('@/payments/linkOrder/OrderPlacedSuccessfully'),
  Orders: () => import('@/orders/list/Orders'),
  PaymentMethod: () => import('@/payments/checkout/PaymentMethod'),
  RuduRaduzu: () => import('@/payments/wallet/RuduRaduzu'),

  SellerCatalogues: () => import('@/pickup/catalogue/browse/SellerCatalogues'),
  SellerCataloguesCartDetails: () => import('@/pickup/catalogue/cart/SellerCataloguesCartDetails'),
  SellerCataloguesCheckout: () => import('@/pickup/catalogue/checkout/SellerCataloguesCheckout'),
  SellerCataloguesProductDetails: () =>
    import('@/pickup/catalogue/product/SellerCataloguesProductDetails'),
  UserPickUpOrderDetails: () => import('@/pickup/order/UserPickUpOrderDetails'),
  // Key and export differ by two letters, "PickedUp" against "PickUp". Routes use the first, the
  // module the second.
  UserPickedUpOrder: async () => ({
    UserPickedUpOrder: (await import('@/pickup/request/UserPickUpOrder')).UserPickUpOrder,
  }),

  HomeTwo: async () => ({ HomeTwo: (await import('@/feed/home/Home')).Home }),
  MyVideos: () => import('@/feed/own/MyVideos'),
  // Opened by notices of the kind `video`, which pass the id as `video_id`.
  SingleVideoScreen: () => import('@/feed/single/SingleVideoScreen'),
  Upload: async () => ({ Upload: (await import('@/feed/upload/UploadVideo')).UploadVideo }),

  // Again a small difference in spelling: `BlockedUserList` is the registered name,
  // `BlockUserList` the exported one.
  BlockedUserList: async () => ({
    BlockedUserList: (await import('@/profiles/lists/BlockUserList')).BlockUserList,
  }),
  Follow: () => import('@/profiles/lists/Follow'),
  OtherUserProfile: () => import('@/profiles/other/OtherUserProfile'),
  // Serves as the first page of the buyers' profile tab, and is where a notice about the signed-in
  // user leads.
  Profile: () => import('@/profiles/own/Profile'),

  ContactMeScreen: () => import('@/zavu/ContactMeScreen'),
  // Two kinds of notice, `levent` and `uevent`, share this page and pass the same `id` param.
  EventSinglePage: () => import('@/zavu/EventSinglePage'),
  Riri: () => import('@/zavu/Riri'),
  ViewZavu: () => import('@/zavu/viewer/ViewZavu'),

  CreateEvent: () => import('@/zavu_hosting/form/CreateEvent'),
  EventList: () => import('@/zavu_hosting/list/EventList'),
  EventZavu: () => import('@/zavu_hosting/broadcast/EventZavu'),
  MyEvents: () => import('@/zavu_hosting/own/MyEvents'),
  ScheduleZavuEvent: () => import('@/zavu_hosting/schedule/ScheduleZavuEvent'),
  UserEventStartScreen: () => import('@/zavu_hosting/schedule/UserEventStartScreen'),

  CouponCart: () => import('@/rewards/cart/CouponCart'),
  CouponDetails: () => import('@/rewards/coupon/CouponDetails'),
  CouponOrder: () => import('@/rewards/product/CouponOrder'),
  ReferEarn: () => import('@/rewards/ReferEarn'),
  RewardOrderDetails: () => import('@/rewards/order/RewardOrderDetails'),
  RewardStore: () => import('@/rewards/store/RewardStore'),

  BankDetails: () => import('@/earnings/bank/BankDetails'),
  BecomeBuddy: () => import('@/earnings/programme/BecomeBuddy'),
  BecomeVendor: () => import('@/earnings/programme/BecomeVendor'),
  BuddyRewards: () => import('@/earnings/rewards/BuddyRewards'),
  RewardsWithdraw: () => import('@/earnings/rewards/RewardsWithdraw'),
  ToviBuddy: () => import('@/earnings/programme/ToviBuddy'),

  ServiceType: () => import('@/seller_signup/serviceArea/ServiceType'),
  StoreProfile: () => import('@/seller_signup/storeProfile/StoreProfile'),

  AddCatalogONDC: () => import('@/ondc_catalog/category/AddCatalogONDC'),
  InventoryONDC: () => import('@/ondc_catalog/inventory/InventoryONDC'),

  OrdersONDC: () => import('@/ondc_orders/list/OrdersONDC'),
  SellerAppWebView: () => import('@/ondc_orders/hub/SellerAppWebView'),
  SellerDashBoard: () => import('@/ondc_orders/dashboard/SellerDashBoard'),
  SellerOrdersScreen: () => import('@/ondc_orders/hub/SellerOrdersScreen'),
  SettlementONDC: () => import('@/ondc_orders/settlements/SettlementONDC'),

  ContactUs: () => import('@/support/tickets/ContactUs'),
  HelpDesk: () => import('@/support/help/HelpDesk'),
  LandingPage: () => import('@/support/landing/LandingPage'),
  NotificationScreen: () => import('@/support/help/NotificationScreen'),
  SellerZone: () => import('@/support/zone/SellerZone'),
  SupportCenter: () => import('@/support/tickets/SupportCenter'),

  // Not a page to navigate to: `DrawerStack` renders it as the content of the drawer and hands it
  // the drawer's props.
  CustomDrawer: () => import('../menus/drawer/CustomDrawer'),
});

/** The screens that lead to an account, and the one that waits for a connection. */
export const PreLoginScreens = registry({
  // These names belong to the second table only, so `ScreenRegistry.CreateProfile` would not
  // compile. A screen needed in both phases would have to be listed in both.
  CreateProfile: () => import('@/accounts/profile/CreateProfile'),
  // In the browser it could not be loaded when it is needed.
  NoInternet: async () => ({ NoInternet }),
  OnboardingPager: () => import('@/accounts/onboarding/OnboardingPager'),
  SellerLoginProfile: () => import('@/seller_signup/wizard/SellerLoginProfile'),
  SigninScreen: () => import('@/accounts/signIn/SigninScreen'),
  VerifyOtpScreen: () => import('@/accounts/signIn/VerifyOtpScreen'),
});

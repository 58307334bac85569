import { NoInternet } from '@/accounts/offline/NoInternet';

import { lazyScreen, type LoadScreen, type RegisteredScreen } from './lazyScreen';
import { NotThereYet } from './NotThereYet';

/** A screen that is still to be built has no module. */
type Modules<Name extends string> = Record<Name, LoadScreen | undefined>;

function registry<Name extends string>(modules: Modules<Name>) {
  const screens = Object.entries<LoadScreen | undefined>(modules).map(([name, load]) => [
    name,
    load ? lazyScreen(load) : NotThereYet,
  ]);
  return Object.fromEntries(screens) as Record<Name, RegisteredScreen>;
}

/** The screens of a signed-in account or a guest, by the names that navigators know them under. */
export const ScreenRegistry = registry({
  WebViewScreen: async () => (await import('@/ui/pages/WebViewScreen')).WebViewScreen,

  AccountDelete: async () => (await import('@/accounts/deletion/AccountDelete')).AccountDelete,
  EditProfile: async () => (await import('@/accounts/profile/EditProfile')).EditProfile,

  AddNewStoreSearchAutoCompleteAddress: async () =>
    (await import('@/location/newStore/AddNewStoreSearchAutoCompleteAddress'))
      .AddNewStoreSearchAutoCompleteAddress,
  AddressDetailsConfirm: async () =>
    (await import('@/location/form/AddressDetailsConfirm')).AddressDetailsConfirm,
  AddressMapView: async () => (await import('@/location/map/AddressMapView')).AddressMapView,
  ChangeAddress: async () => (await import('@/location/book/ChangeAddress')).ChangeAddress,
  MyAddress: async () => (await import('@/location/book/MyAddress')).MyAddress,
  SearchAddress: async () => (await import('@/location/search/SearchAddress')).SearchAddress,

  AddNewStore: async () => (await import('@/shops/listing/AddNewStore')).AddNewStore,
  FavouriteSellerScreen: async () =>
    (await import('@/shops/favourites/FavouriteSellerScreen')).FavouriteSellerScreen,
  Search: async () => (await import('@/shops/search/Search')).Search,
  SellerDetails: async () => (await import('@/shops/page/SellerDetails')).SellerDetails,
  Shopping: async () => (await import('@/shops/webShop/WebViewBuyerApp')).WebViewBuyerApp,

  CallHistory: async () => (await import('@/calls/logs/CallHistory')).CallHistory,
  CallLogs: async () => (await import('@/calls/logs/CallLogs')).CallLogs,
  OutgoingVideoCallScreen: async () =>
    (await import('@/calls/roomTests/OutgoingVideoCallScreen')).OutgoingVideoCallScreen,
  VideoCallScreen: async () => (await import('@/calls/screen/VideoCallScreen')).VideoCallScreen,

  CreateOrder: undefined,
  ShippingCharges: undefined,
  TermsAndConditions: undefined,

  AddMoney: undefined,
  ConfirmOfflineOrderDetail: undefined,
  ConfirmOfflineOrderDetailAddress: undefined,
  DeepLinkOrderDetail: undefined,
  DeepLinkOrderPayment: undefined,
  OrderPayment: undefined,
  OrderPlacedSuccessfully: undefined,
  Orders: undefined,
  PaymentMethod: undefined,
  RuduRaduzu: undefined,

  SellerCatalogues: undefined,
  SellerCataloguesCartDetails: undefined,
  SellerCataloguesCheckout: undefined,
  SellerCataloguesProductDetails: undefined,
  UserPickUpOrderDetails: undefined,
  UserPickedUpOrder: undefined,

  HomeTwo: undefined,
  MyVideos: undefined,
  SingleVideoScreen: undefined,
  Upload: undefined,

  BlockedUserList: undefined,
  Follow: undefined,
  OtherUserProfile: undefined,
  Profile: undefined,

  ContactMeScreen: undefined,
  EventSinglePage: undefined,
  Riri: undefined,
  ViewZavu: undefined,

  CreateEvent: undefined,
  EventList: undefined,
  EventZavu: undefined,
  MyEvents: undefined,
  ScheduleZavuEvent: undefined,
  UserEventStartScreen: undefined,

  CouponCart: undefined,
  CouponDetails: undefined,
  CouponOrder: undefined,
  ReferEarn: undefined,
  RewardOrderDetails: undefined,
  RewardStore: undefined,

  BankDetails: undefined,
  BecomeBuddy: undefined,
  BecomeVendor: undefined,
  BuddyRewards: undefined,
  RewardsWithdraw: undefined,
  ToviBuddy: undefined,

  ServiceType: undefined,
  StoreProfile: undefined,

  AddCatalogONDC: undefined,
  InventoryONDC: undefined,

  OrdersONDC: undefined,
  SellerAppWebView: undefined,
  SellerDashBoard: undefined,
  SellerOrdersScreen: undefined,
  SettlementONDC: undefined,

  ContactUs: undefined,
  HelpDesk: undefined,
  LandingPage: undefined,
  NotificationScreen: undefined,
  SellerZone: undefined,
  SupportCenter: undefined,

  CustomDrawer: async () => (await import('../menus/drawer/CustomDrawer')).CustomDrawer,
});

/** The screens that lead to an account, and the one that waits for a connection. */
export const PreLoginScreens = registry({
  CreateProfile: async () => (await import('@/accounts/profile/CreateProfile')).CreateProfile,
  // In the browser it could not be loaded when it is needed.
  NoInternet: () => Promise.resolve(NoInternet),
  OnboardingPager: async () =>
    (await import('@/accounts/onboarding/OnboardingPager')).OnboardingPager,
  SellerLoginProfile: undefined,
  SigninScreen: async () => (await import('@/accounts/signIn/SigninScreen')).SigninScreen,
  VerifyOtpScreen: async () => (await import('@/accounts/signIn/VerifyOtpScreen')).VerifyOtpScreen,
});

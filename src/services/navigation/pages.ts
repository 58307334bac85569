import type { ParamsOf } from './routes';

/** `shop` and `profile` are the buyer's tabs, `sellerTab` is each of a seller's. The others come before. */
export type StackName =
  'shop' | 'profile' | 'sellerTab' | 'preLogin' | 'buyerProfile' | 'offline' | 'onboarding';

/** The pages of the drawer cover the tabs, too. */
type Holder = StackName | 'drawer';

/** What is special about a page. */
interface Page<Param = string> {
  /** The stacks that hold it. It opens in that of the page which asks for it. */
  in: readonly Holder[];
  /** The screen that it shows, if that has another name. "DrawerOrders" shows `Orders` without a word. */
  screen?: string;
  /** The parameters that can name the record which it shows: each record opens a page of its own. */
  record?: Param | readonly Param[];
  /**
   * It goes on with what the page below it has begun, such as the address and the payment of an order:
   * it has the same records, and belongs to it.
   */
  isStep?: true;
  /** It shows what the seller's tab around it was opened with: pressing the tab again brings new parameters. */
  isOfTab?: true;
  /** It needs the whole screen. */
  hidesTabs?: true;
  /** What shows in the round corners of the tab bar, if the page isn't white there. */
  ground?: 'black' | 'grayType3' | 'lighterGray';
}

/** Where most pages are: buyers get to them from the shop's tab, sellers from each of theirs. */
const tabs = ['shop', 'sellerTab'] as const;

/** These can be opened from the buyer's profile as well. */
const allTabs = [...tabs, 'profile'] as const;

/** By feature, as in `ScreenRegistry`. */
const table = {
  WebViewScreen: { in: [...allTabs, 'preLogin', 'buyerProfile'], hidesTabs: true },

  AccountDelete: { in: allTabs },
  CreateProfile: { in: ['preLogin', 'buyerProfile'] },
  EditProfile: { in: allTabs },
  NoInternet: { in: ['offline'] },
  Onboard: { in: ['onboarding'], screen: 'OnboardingPager' },
  SigninScreen: { in: ['preLogin', 'buyerProfile'] },
  VerifyOtpScreen: { in: ['preLogin', 'buyerProfile'] },

  AddNewStoreSearchAutoCompleteAddress: { in: tabs, isStep: true, hidesTabs: true },
  AddressDetailsConfirm: { in: tabs, record: 'addressId', isStep: true, hidesTabs: true },
  AddressMapView: { in: [...tabs, 'preLogin'], isStep: true, hidesTabs: true },
  ChangeAddress: { in: [...tabs, 'drawer'], isStep: true },
  MyAddress: { in: ['sellerTab'] },
  DrawerMyAddress: { in: tabs },
  SearchAddress: { in: [...tabs, 'preLogin'], isStep: true, hidesTabs: true },

  AddNewStore: { in: tabs, isStep: true, hidesTabs: true },
  DrawerFavoriteSeller: { in: tabs, screen: 'FavouriteSellerScreen' },
  FavouriteSellerScreen: { in: tabs },
  Search: { in: tabs, hidesTabs: true },
  SellerDetails: { in: tabs, record: 'vendorId' },
  DrawerSellerDetails: { in: tabs, record: 'vendorId' },
  Shop: { in: tabs, screen: 'Shopping' },
  Shopping: { in: ['buyerProfile'] },

  CallHistory: { in: tabs },
  DrawerCallHistory: { in: tabs },
  CallLogs: { in: tabs },
  DrawerCallLogs: { in: tabs },
  VideoCallScreen: { in: [...tabs, 'drawer'], hidesTabs: true },

  CreateOrder: { in: ['sellerTab'], hidesTabs: true },
  DrawerCreateOrder: { in: tabs, hidesTabs: true },
  OrderPayment: { in: tabs, record: 'id', hidesTabs: true },
  Orders: { in: tabs },
  DrawerOrders: { in: tabs },
  ShippingCharges: { in: tabs, hidesTabs: true },
  TermsAndConditions: { in: tabs, hidesTabs: true },

  AddMoney: { in: tabs, hidesTabs: true },
  ConfirmOfflineOrderDetail: { in: ['sellerTab'], isStep: true },
  DrawerConfirmOfflineOrderDetail: { in: tabs, isStep: true },
  ConfirmOfflineOrderDetailAddress: { in: ['sellerTab'], isStep: true },
  DrawerConfirmOfflineOrderDetailAddress: { in: tabs, isStep: true },
  DeepLinkOrderDetail: { in: tabs, record: 'id', hidesTabs: true },
  DeepLinkOrderPayment: { in: tabs, isStep: true, hidesTabs: true },
  PaymentMethod: { in: tabs, isStep: true, hidesTabs: true },
  RuduRaduzu: { in: tabs },

  SellerCatalogues: { in: tabs, record: 'vendorId', hidesTabs: true },
  SellerCataloguesCartDetails: { in: tabs, isStep: true, hidesTabs: true },
  SellerCataloguesCheckout: { in: tabs, isStep: true, hidesTabs: true },
  SellerCataloguesProductDetails: { in: tabs, isStep: true, hidesTabs: true },
  UserPickUpOrder: { in: tabs, screen: 'UserPickedUpOrder', record: 'vendorId', hidesTabs: true },
  UserPickUpOrderDetails: { in: tabs, record: 'orderId' },

  Home: { in: ['sellerTab'], screen: 'HomeTwo', ground: 'black' },
  MyVideos: { in: ['sellerTab'] },
  DrawerMyVideos: { in: tabs },
  SingleVideoScreen: { in: allTabs, record: 'video_id', ground: 'black' },
  Upload: { in: ['sellerTab', 'profile'] },
  DrawerUpload: { in: tabs },

  BlockedUserList: { in: allTabs },
  Follow: { in: allTabs, record: 'userId' },
  OtherUserProfile: { in: allTabs, record: 'user_id' },
  Profile: { in: allTabs },
  DrawerUserProfile: { in: allTabs, screen: 'Profile' },

  ContactMeScreen: { in: allTabs, record: 'eventId', hidesTabs: true },
  EventSinglePage: { in: allTabs, record: 'id' },
  Riri: { in: allTabs },
  ViewZavu: { in: allTabs, record: 'zavuId', hidesTabs: true },

  CreateEvent: { in: tabs, record: 'id' },
  DrawerCreateEvent: { in: tabs },
  EventList: { in: tabs },
  DrawerEventList: { in: tabs },
  EventZavu: { in: allTabs, record: 'id', hidesTabs: true },
  DrawerMyEvents: { in: allTabs, hidesTabs: true },
  ScheduleZavuEvent: { in: allTabs, record: 'eventId' },
  UserEventStartScreen: { in: allTabs, hidesTabs: true },

  CouponCart: { in: allTabs },
  CouponDetails: { in: allTabs, record: ['orderDetails', 'productDetails'] },
  CouponOrder: { in: allTabs, record: ['product_id', 'productDetails'] },
  ReferEarn: { in: ['sellerTab'] },
  DrawerReferEarn: { in: tabs },
  RewardOrderDetails: { in: tabs, record: 'productDetails', hidesTabs: true },
  RewardStore: { in: allTabs },

  BankDetails: { in: ['sellerTab'] },
  DrawerBankDetails: { in: tabs },
  BecomeBuddy: { in: ['sellerTab'] },
  DrawerBecomeBuddy: { in: tabs },
  DrawerBecomeVendor: { in: tabs },
  DrawerBuddyRewards: { in: tabs },
  ToviBuddy: { in: tabs },
  DrawerToviBuddy: { in: tabs },

  SellerLoginProfile: { in: ['sellerTab', 'drawer'], hidesTabs: true },
  SellerStoreInfoProfile: {
    in: ['sellerTab', 'preLogin', 'drawer'],
    screen: 'SellerLoginProfile',
    isOfTab: true,
    hidesTabs: true,
  },
  ServiceType: { in: tabs },
  DrawerServiceType: { in: tabs },
  StoreProfile: { in: tabs },

  AddCatalogONDC: { in: tabs, hidesTabs: true },
  InventoryONDC: { in: ['sellerTab'] },

  OrdersONDC: { in: ['sellerTab'], isOfTab: true },
  SellerAppWebView: { in: ['sellerTab'] },
  TabBarSellerAppWebView: { in: ['sellerTab'], screen: 'SellerAppWebView', isOfTab: true },
  SellerDashBoard: { in: tabs },
  SellerOrdersScreen: { in: tabs, ground: 'grayType3' },
  SettlementONDC: { in: ['sellerTab'] },

  ContactUs: { in: ['sellerTab'] },
  DrawerContactUs: { in: tabs },
  HelpDesk: { in: ['sellerTab'] },
  DrawerHelpDesk: { in: tabs },
  LandingPage: { in: tabs },
  NotificationScreen: { in: tabs, ground: 'lighterGray' },
  SellerZone: { in: ['sellerTab'] },
  DrawerSellerZone: { in: tabs },
  SupportCenter: { in: tabs },
} as const satisfies Record<string, Page>;

/** What a stack can hold. */
export type PageName = keyof typeof table;

type ScreenOf<Name extends PageName> = (typeof table)[Name] extends { screen: infer Screen }
  ? Screen
  : Name extends `Drawer${infer Screen}`
    ? Screen
    : Name;

/** The screens that the pages show. */
export type ScreenName = { [Name in PageName]: ScreenOf<Name> }[PageName];

type ParamName<Name> = ParamsOf<Name> extends undefined ? never : keyof NonNullable<ParamsOf<Name>>;

/** Every page that can be opened. */
export const pages: { readonly [Name in PageName]: Page<ParamName<Name>> } = table;

export const pagesIn = (holder: Holder): PageName[] =>
  (Object.keys(pages) as PageName[]).filter((name) => pages[name].in.includes(holder));

import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { DrawerNavigationProp } from '@react-navigation/drawer';
import type { StackNavigationProp } from '@react-navigation/stack';

import type { EventOwner, VideoMeta, ZavuEvent } from '@/model/records/events';
import type { PlaceResult } from '@/model/records/locations';
import type { OrderRecord } from '@/model/records/orders';
import type { RewardItem } from '@/model/records/rewards';
import type { StoreRecord } from '@/model/records/shops';

import type { PageName } from './pages';

type AddressOwner = 'buyer' | 'seller' | 'newseller';

interface AddressFlow {
  /** Which flow asks for an address. */
  screenType?: string;
  addressAddedBy?: AddressOwner;
  /** The link order whose delivery address is set. */
  OrderID?: string;
}

interface WebConsolePage {
  /** Holds the sign-in token: keep it out of every log. */
  WebUrl?: string;
  headerTitle?: string;
}

interface SellerWizard {
  isBack?: boolean;
  /** "sellerDrawer" for a signed-in seller, else the wizard is part of signing up. */
  screenType?: string;
  /** The shop's place has been picked on the map. */
  selected_pincode?: boolean;
  fromLogin?: boolean;
}

interface CallList {
  /** "vendor" lists the calls of `agent_id` in place of the own ones. */
  screen?: string;
  agent_id?: string;
}

interface OrderList {
  fromScreen?: string;
  customerOrders?: boolean;
}

/** What pages can be opened with. Those that take nothing aren't named here. */
interface PageParams {
  AddCatalogONDC: { from?: string };
  AddNewStore: {
    vendorId?: string;
    screenType?: string;
    shopDetails?: StoreRecord;
    updateStore?: boolean;
  };
  AddNewStoreSearchAutoCompleteAddress: PageParams['AddNewStore'] & {
    /** With "search", the page starts as if `item` or "LocateOnMap" had been pressed on it. */
    fromScreen?: string;
    onPress?: string;
    item?: PlaceResult;
  };
  AddressDetailsConfirm: AddressFlow & { addressId?: string };
  AddressMapView: AddressFlow & {
    addressId?: string;
    headerTitle?: string;
    selectTitle?: string;
    /** A suggestion has moved the pin. */
    fromPredictions?: boolean;
  };
  BankDetails: { screen?: string };
  CallHistory: CallList & { fromMenu?: boolean };
  CallLogs: CallList & { fromScreen?: string };
  ChangeAddress: { from?: string; addressAddedBy?: AddressOwner; OrderID?: string };
  ConfirmOfflineOrderDetailAddress: { addressAddedBy?: AddressOwner; OrderID?: string };
  ContactMeScreen: { eventId?: string; slot_id?: string };
  /** The number that was verified for it. */
  CouponCart: { number?: string; product?: RewardItem };
  CouponDetails: { productDetails?: RewardItem; orderDetails?: OrderRecord; from?: 'orders' };
  CouponOrder: { productDetails?: RewardItem; product_id?: string };
  CreateEvent: {
    id?: string;
    headerType?: 'create' | 'edit';
    video_meta_data?: VideoMeta;
    /** The one to edit. */
    event?: Partial<ZavuEvent>;
  };
  CreateProfile: { isSeller?: boolean };
  DeepLinkOrderDetail: { id?: string; isBack?: boolean };
  EventSinglePage: { id?: string };
  EventZavu: {
    /** Where the camera sends the stream. */
    link?: string;
    id?: string;
    title?: string;
    eventType?: string;
    videoLink?: string;
    hostName?: string;
    hostImage?: string;
  };
  Follow: { userId?: string; screen?: string; type?: 'follower' | 'following' };
  MyEvents: { tab?: number };
  OrderPayment: OrderList & {
    id: string;
    /** The viewer sees the order as an own purchase. */
    store_orders?: boolean;
    screen?: string;
    agent_id?: string;
  };
  Orders: OrderList & { tabIndex?: number };
  OrdersONDC: { activeTabIndex?: number };
  OtherUserProfile: {
    /** The public id. */
    user_id?: string;
    /** The account's document id. */
    event_id?: string;
  };
  /** One of the last three says what is paid; without them it is a top-up of the wallet. */
  PaymentMethod: {
    /** Rupees, without the gateway's fee. */
    amount?: number | string;
    /** The order by link that the seller, or the buyer, has in his slice. */
    paymentBy?: 'vendor' | 'buyer';
    /** The pick-up just created. */
    pickUpBy?: 'User';
    /** The catalogue order just created. */
    from?: 'microwebsite';
  };
  RewardOrderDetails: { productDetails?: OrderRecord };
  RewardStore: { tab?: number };
  ScheduleZavuEvent: {
    headerType?: 'ScheduleEvent' | 'GoZavu';
    /** The one to edit. */
    eventId?: string;
  };
  SearchAddress: AddressFlow & { headerTitle?: string };
  SellerAppWebView: WebConsolePage;
  /** The id tells the shops' catalogues apart. */
  SellerCatalogues: { vendorId?: string; shop?: StoreRecord };
  SellerDetails: { vendorId?: string; fromSellerZone?: boolean };
  SellerLoginProfile: SellerWizard;
  SellerStoreInfoProfile: SellerWizard;
  ShippingCharges: { from?: string };
  SingleVideoScreen: {
    /** The short id, which the server and links go by. */
    video_id?: string;
    videoId?: string;
    /** Where the page was opened from. */
    screen?: string;
  };
  StoreProfile: { shopDetails?: StoreRecord };
  TabBarSellerAppWebView: WebConsolePage;
  TermsAndConditions: { createdBy?: string };
  /** Tells the requests at several shops apart. */
  UserPickUpOrder: { vendorId?: string };
  UserPickUpOrderDetails: OrderList & { orderId?: string };
  VerifyOtpScreen: {
    phoneNumber: string;
    selectedDialCode: string;
    mobil_num: string;
    isSeller: boolean;
  };
  ViewZavu: {
    zavuId?: string;
    eventType?: string;
    videoLink?: string;
    eventTime?: string;
    meta_data?: VideoMeta;
    rtmpLink?: string;
    slot_id?: string;
    buttonName?: string;
    buttonLink?: string;
    title?: string;
    eventOwnerName?: string;
    userImg?: string;
    eventUserData?: EventOwner;
    eventData?: ZavuEvent;
    /** The key of the page that gave way to it: `onceClosed` takes that one as open until then. */
    insteadOf?: string;
  };
  WebViewScreen: { url?: string; headerTitle?: string };
}

/** Side menus have names of their own for pages: "DrawerOrders" takes what "Orders" does. */
export type ParamsOf<Route> = Route extends `Drawer${infer Name}`
  ? ParamsOf<Name>
  : Route extends keyof PageParams
    ? Record<never, never> extends PageParams[Route]
      ? PageParams[Route] | undefined
      : PageParams[Route]
    : undefined;

type Pages = { [Name in PageName]: ParamsOf<Name> };

/**
 * Opens the tab on `screen`; with `pop`, the pages above that close. The seller's console pages and
 * wizard read the other parameters.
 */
type TabParams =
  | ({ screen?: PageName; pop?: boolean } & WebConsolePage &
      SellerWizard & { activeTabIndex?: number })
  | undefined;

type Tabs = Record<
  'HomeTab' | 'OrdersTab' | 'InventoryTab' | 'SettlementTab' | 'ProfileTab' | 'ShopTab',
  TabParams
>;

export type RouteParams = Pages & Tabs;

export type RouteName = keyof RouteParams;

/** The props of the screen that a route shows. */
export interface ScreenProps<Name extends RouteName> {
  navigation: CompositeNavigationProp<
    StackNavigationProp<RouteParams, Name>,
    DrawerNavigationProp<RouteParams>
  >;
  route: RouteProp<RouteParams, Name>;
}

/** Names that no navigator holds, with the pages that they stand for. */
export const standIns = { ZavuTab: 'Riri', RewardsTab: 'RewardStore' } as const;

type StandIns = { [Name in keyof typeof standIns]: undefined };

type OpenParams = Pages & StandIns;

/** A route with its parameters, as the navigation service takes it. */
export type Destination =
  | {
      [Name in keyof OpenParams]: undefined extends OpenParams[Name]
        ? [route: Name, params?: OpenParams[Name]]
        : [route: Name, params: OpenParams[Name]];
    }[keyof OpenParams]
  | [route: keyof Tabs, params?: TabParams];

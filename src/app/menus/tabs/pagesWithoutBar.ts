import type { RouteName } from '@/services/navigation';

/** Pages that need the whole screen, for sellers and buyers alike. */
export const pagesWithoutBar: readonly RouteName[] = [
  'ContactMeScreen',
  'EventZavu',
  'ViewZavu',
  'VideoCallScreen',
  'UserEventStartScreen',
  'DrawerMyEvents',

  'OrderPayment',
  'RewardOrderDetails',
  'DrawerCreateOrder',
  'CreateOrder',
  'DeepLinkOrderDetail',
  'DeepLinkOrderPayment',
  'ShippingCharges',
  'TermsAndConditions',
  'UserPickUpOrder',
  'AddMoney',
  'PaymentMethod',

  'AddNewStore',
  'AddNewStoreSearchAutoCompleteAddress',
  'SearchAddress',
  'AddressMapView',
  'AddressDetailsConfirm',
  'AddCatalogONDC',
  'SellerCatalogues',
  'SellerCataloguesCartDetails',
  'SellerCataloguesCheckout',
  'SellerCataloguesProductDetails',
  'Search',

  'WebViewScreen',
  'SellerStoreInfoProfile',
  'SellerLoginProfile',
];

import {
  accountDeleteSlice,
  checkDataSlice,
  editProfileSlice,
  loginSlice,
  mobileSlice,
  signupSlice,
  skipLoginSlice,
  userSlice,
  verifyMobileOtpSlice,
} from './accounts';
import { myAgentsSlice } from './calls';
import {
  buddyRewardsWithdrawSlice,
  rewardsWithdrawSlice,
  sellerRewardsBankDetailSlice,
  toviBuddySlice,
} from './earnings';
import { eventSlice, socketSlice } from './events';
import {
  homeSlice,
  reportSlice,
  singleVideoSlice,
  uploadVideoSlice,
  videoListSlice,
  videoSlice,
} from './feed';
import { myEventsSlice, userEventSlice, vendorEventSlice } from './hosting';
import { addressSlice, searchAddressSlice, shopAddressSlice } from './locations';
import { inventorySlice, ondcCatalogSlice } from './ondcCatalog';
import { ondcOrdersSlice, settlementSlice } from './ondcOrders';
import { addOrderSlice, deepLinkOrderDetailSlice } from './orders';
import { addMoneySlice, ruduRaduzuSlice } from './payments';
import { sellerCatalogSlice, userPickUpOrderSlice } from './pickup';
import { blockUserSlice, myProfileSlice, otherUserProfileSlice } from './profiles';
import { cartAddressSlice, rewardSlice } from './rewards';
import {
  sellerDashboardSlice,
  sellerProfileLoginSlice,
  sellerZoneSlice,
  serviceAreaSlice,
  storeProfileSlice,
} from './seller';
import {
  deviceSlice,
  dynamicLinkSlice,
  firebaseAnalyticsSlice,
  settingsSlice,
  vendorPermissionSlice,
  welcomeScreenSlice,
} from './shell';
import { agentSlice, searchSlice, shoppingSlice, userAddNewStoreSlice } from './shops';
import { contactUsSlice, landingPageSlice, supportCenterSlice } from './support';

export * from './accounts';
export * from './calls';
export * from './earnings';
export * from './events';
export * from './feed';
export * from './hosting';
export * from './locations';
export * from './ondcCatalog';
export * from './ondcOrders';
export * from './orders';
export * from './payments';
export * from './pickup';
export * from './profiles';
export * from './rewards';
export * from './seller';
export * from './shell';
export * from './shops';
export * from './support';

/** The slices that the store starts with. */
export const slices = [
  signupSlice,
  loginSlice,
  userSlice,
  deviceSlice,
  welcomeScreenSlice,
  myProfileSlice,
  editProfileSlice,
  homeSlice,
  videoSlice,
  otherUserProfileSlice,
  eventSlice,
  vendorEventSlice,
  uploadVideoSlice,
  socketSlice,
  settingsSlice,
  checkDataSlice,
  reportSlice,
  addressSlice,
  myAgentsSlice,
  shoppingSlice,
  dynamicLinkSlice,
  addOrderSlice,
  contactUsSlice,
  toviBuddySlice,
  videoListSlice,
  singleVideoSlice,
  vendorPermissionSlice,
  rewardSlice,
  shopAddressSlice,
  cartAddressSlice,
  firebaseAnalyticsSlice,
  searchSlice,
  serviceAreaSlice,
  blockUserSlice,
  verifyMobileOtpSlice,
  storeProfileSlice,
  sellerZoneSlice,
  skipLoginSlice,
  sellerRewardsBankDetailSlice,
  searchAddressSlice,
  mobileSlice,
  buddyRewardsWithdrawSlice,
  sellerProfileLoginSlice,
  ruduRaduzuSlice,
  addMoneySlice,
  deepLinkOrderDetailSlice,
  supportCenterSlice,
  userEventSlice,
  myEventsSlice,
  accountDeleteSlice,
  landingPageSlice,
  userPickUpOrderSlice,
  userAddNewStoreSlice,
  sellerDashboardSlice,
  ondcCatalogSlice,
  sellerCatalogSlice,
  inventorySlice,
  settlementSlice,
  ondcOrdersSlice,
] as const;

/** Slices whose entry appears with their first update. */
export const lateSlices = [agentSlice, rewardsWithdrawSlice] as const;

/*
 * Gathers the server's settings, the texts of some pages, the maintenance state and the terms of
 * orders. It is data, worked out once when the module loads, with helpers that turn page names
 * into addresses and picture names into banners. The order terms are checked with `satisfies`
 * rather than annotated, so their type keeps exactly the keys that are written here.
 */
import type { OrderParameters } from '@/model/records/orders';
import type { DynamicMessages, MaintenanceStatus, ServerSettings } from '@/model/records/settings';

import { pageAddress } from './pages';
import { banner, picture } from './pictures';

/**
 * `isHardUpdate` is text, and 'false' is truthy in JavaScript, so it has to be compared as a
 * string, unlike the real booleans around it. `padEnd` brings both keys to 23 characters: the
 * prefix has 9, so 14 are added. A banner joins its lines with `|` and encodes them: 'Call a
 * shop,' and 'order and pay' become `words=Call+a+shop%2C%7Corder+and+pay`. A line that held a `|`
 * itself would look like two.
 */
export const settings: ServerSettings = {
  androidVersion: '1.0.0',
  iosVersion: '1.0.0',
  isHardUpdate: 'false',
  message: 'A new version of Tovi is there.',

  changeNumberIsDelay: false,
  changeNumberDelayDuration: 30,
  timeout: 5,

  addStoreDemoLink: pageAddress('demo'),
  dynamicImages: { searchPageHowItWorks: picture('convenience-store') },
  customerListingSellerEnable: true,
  freeDeliveryCredit: 40,
  buyerOrderExpiresTime: 60,
  getDeliveryDemoLink: pageAddress('demo'),

  minimumRechargeAmount: 100,
  razor_key_id: 'rzp_test_'.padEnd(23, '0'),
  razorpay_noddle_key: 'rzp_test_'.padEnd(23, '1'),
  platform_fee_percentage: 5,

  showOndcWebView: {
    showOndcOrderWebView: false,
    showOndcInventoryWebView: false,
    showOndcSettlementWebView: false,
  },

  supportCenterNumber: '5300000000',
  supportCenterWhatsAppNumber: '5300000000',
  faq: pageAddress('faq'),
  return: pageAddress('return'),
  delivery: pageAddress('delivery'),
  disclamer: pageAddress('disclaimer'),
  terms: pageAddress('terms'),
  privacy: pageAddress('privacy'),

  hearAboutUsOptions: ['Friends', 'Another shop', 'Newspaper', 'Social media', 'Others'],
  rewardMessage: `<b>Collect coins every day</b> and spend them in the reward store. New this week: clay lamps,
    kites and a pot for herbs. <ul><li>Each account can redeem one product per day.</li>
    <li>Shipping is paid in rupees, within half an hour.</li>
    <li>Coins of unpaid orders are not given back.</li></ul> Coupons are valid in the shops that they
    name, in person and in orders by phone. Something is missing? Write to
    <a href="mailto:support@tovi.example">support@tovi.example</a> and name your order.`,
  landingImages: [
    { value: banner('shopping-bags', 141, 'Call a shop,', 'order and pay') },
    { value: banner('delivery-truck', 102, 'Your shop', 'is missing?', 'Add it') },
    { value: banner('convenience-store', 102, 'More shops', 'in your', 'town') },
    { value: banner('handshake', 125, 'Have a shop?', 'Sell on Tovi') },
  ],
};

/**
 * The texts can be reworded freely, but their keys have to fit DynamicMessages.
 */
export const dynamicMessages: DynamicMessages = {
  customerInitiatedPickup: {
    needDeliveryMsg: 'Need something from this shop?',
    placeOrderMsg: 'Call the shop and place your order, then have it picked up.',
    freeDeliveryBanner: 'Free delivery from the shops that you list',
    helpVideo: 'See how a delivery from a shop works',
  },
  shopListingPage: { getDelivery: 'Get delivery from this shop' },
};

/**
 * These versions are apart from those in the settings: raising one pair leaves the other at 1.0.0.
 * The flag is a real boolean here, not text.
 */
export const maintenance: MaintenanceStatus = {
  maintenanceFlag: false,
  androidVersion: '1.0.0',
  iosVersion: '1.0.0',
};

/** What sellers accept with an order by link, and buyers with a pick-up. */
export const orderTerms = {
  orderPageTermsAndCondition: [
    'Pack the goods so that they survive the way, and write the order number on the parcel.',
    'Have the parcel ready when the courier comes. He waits for ten minutes.',
    'The courier carries no liquids, medicines, jewellery, cash or anything that the law forbids.',
    'Up to ₹60 of the delivery charge is taken from your wallet. What is above is paid before the order goes out.',
    'An order that its buyer does not accept in time is cancelled.',
  ],
  orderPageTermsAndConditionForBuyer: [
    'Agree with the shop on the goods and pay them before you have them picked up.',
    'The courier carries parcels of up to 15 kg, but no liquids, medicines, jewellery or cash.',
    'Somebody has to take the parcel at the address that you give.',
    'Once the courier is on his way, the delivery charge is not paid back.',
  ],
} satisfies OrderParameters;

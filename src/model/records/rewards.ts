/** A way of earning coins. */
export interface CoinActivity {
  _id: string;
  /** "oneTime", "dailyLimit", "dailyNoLimit" or "noLimit". */
  type?: string;
  /** The title; entries without one are not shown. */
  text?: string;
  icon?: string;
  /** Coins that wait to be collected. */
  totalAmount?: number;
  /** Coins earned so far of `MaxLimit`. */
  coinConsumed?: number;
  MaxLimit?: number;
  /** "hh:mm:ss". */
  timeLimit?: string;
}

export interface CoinWallet {
  list?: CoinActivity[];
  /** The balance. */
  totalAmount?: number;
  /** Coins that wait to be collected, over all activities. */
  totalRedeemAvailable?: number;
}

/** Without a type, it is a picture. */
export interface RewardMedia {
  type?: string;
  url?: string;
}

/** A coupon or product of the reward store. */
export interface RewardItem {
  _id: string;
  type?: 'coupon' | 'product';
  name?: string;
  brandName?: string;
  brandLogo?: string;
  bgImage?: string;
  coinPrice?: number;
  /** The price in rupees that is struck through. */
  regularPrice?: number;
  /** Rupees. */
  shippingCharge?: number;
  expiresOn?: string;
  /** HTML, like `redeemSteps` and `productDescription`. */
  offerDetails?: string;
  redeemSteps?: string;
  productDescription?: string;
  deliveryDetails?: string;
  /** Addresses of pictures, or records that can also name a video. */
  mediaList?: (string | RewardMedia)[];
  isReturnable?: boolean;
  isDelivery?: boolean;
  isOriginal?: boolean;
  isSecure?: boolean;
}

/** A reward order just placed: a coupon's code, or a product's order with its shipping to pay. */
export interface RewardOrderResult {
  couponCode?: string;
  orderId?: string;
  /** The payment gateway's order. */
  razorpayorderId?: string;
}

export interface CoinHistoryEntry {
  _id?: string;
  activity?: string;
  coins?: number;
  createdAt?: string;
  activityMessage?: string;
  eventId?: { title?: string; eventTime?: string; eventEndTime?: string };
}

import type { DeliveryAddress, StoreAddress } from './locations';
import type { Amount } from './money';
import type { CartItem, CatalogueItem } from './pickup';
import type { RewardItem } from './rewards';
import type { WebsiteOrderServiceability } from './shops';

/** How far an order has come. */
export type OrderStatus =
  | 'order-place'
  | 'drafted'
  | 'payment-initiated'
  | 'payment-completed'
  | 'payment-failed'
  | 'order-ready-to-pickup'
  | 'order-pickup'
  | 'order-processing'
  | 'order-dispatch'
  | 'order-delivered'
  | 'order-returned'
  | 'order-cancelled'
  | 'orderCancelled'
  | 'order-expired';

/** How far the courier has come; the last four mean the same as "parcel_delivered". */
export type CourierStatus =
  | 'looking_for_courier'
  | 'runner_cancelled'
  | 'courier_assigned'
  | 'parcel_picked_up'
  | 'parcel_delivered'
  | 'finished'
  | 'completed'
  | 'Order Completed'
  | 'order-delivered';

/** Whose orders a list holds, and who made them. */
export type OrderListType =
  'seller-my-orders' | 'seller-customer-orders' | 'customer-sellers-orders' | 'customer-my-orders';

/** Taken in a call, made outside of one, or bought in the reward store. */
export type OrderMode = 'VideoCall' | 'Offline' | 'Reward';
export type OrderPaymentMode = 'SelfPayment' | 'ToviPayment';
export type OrderDeliveryMode = 'ToviDelivery' | 'SelfDelivery';

export interface OrderItem {
  name?: string;
  price?: Amount;
}

/** An editable row of the order that is being put together. */
export interface InventoryItem {
  /** Unique within the order. */
  index: number;
  product_description?: string;
  price?: Amount;
  error_message?: string;
}

/** How an order of a call is delivered and paid: through Tovi, or by the seller himself. */
export interface OrderChoice {
  deliveryType: 'tovi' | 'self' | '';
  paymentType: 'tovi' | 'self';
  /** Held by the form and never sent. */
  amount?: string;
  description?: string;
}

/** An order that was put together in a call. */
export interface CallOrderRequest {
  vendorId?: string;
  userId?: string;
  orderAmount?: number;
  orderDiscount?: number;
  orderDescription?: string;
  orderDeliveryMode?: OrderDeliveryMode;
  orderPaymentMode?: OrderPaymentMode;
  orderMode?: OrderMode;
  /** The room of the call. */
  orderRoomId?: string;
  orderAddress?: DeliveryAddress;
  orderQuantity?: number | string;
  totalWeight?: number;
  productItemList?: OrderItem[];
  /** Tells questions about equal orders apart. The buyer's answers bring it back. */
  questionId?: string;
}

/** A step in the history of an order or of its delivery. */
export interface StatusTrackerEntry {
  status: OrderStatus | CourierStatus;
  createdAt: string;
}

export interface CourierInfo {
  name?: string;
  phone?: string;
  profilePicture?: string;
}

/** How the courier's charge was paid, in rupees. */
export interface ShippingDetails {
  totalShippingCharges?: number;
  deductedFromWallet?: number;
  paidThroughRazorpay?: number;
}

export interface OrderVendor {
  _id: string;
  storeName?: string;
  phone?: string;
  photo?: string;
  walletBalance?: Amount;
  storeAddress?: StoreAddress;
}

interface OrderBuyer {
  _id: string;
  name?: string;
  phone?: string;
  mobile?: string;
}

/** An order as the server keeps it. Amounts are in rupees, weights in kilograms. */
export interface OrderRecord {
  _id: string;
  /** The readable number, after "tovi_". */
  orderId: string;
  orderStatus?: OrderStatus | CourierStatus;
  orderMode?: OrderMode;
  orderPaymentMode?: OrderPaymentMode;
  /** None until the seller of a web-shop order has chosen. */
  orderDeliveryMode?: OrderDeliveryMode | null;
  orderAmount?: Amount;
  orderQuantity?: number;
  productItemList?: OrderItem[];
  orderDescription?: string;
  totalWeight?: number;
  userAddress?: DeliveryAddress;
  /** The accounts that entered the address and that made the order. */
  addressAddedBy?: string;
  createdBy?: string;
  vendorId?: OrderVendor;
  userId?: OrderBuyer;
  buyerName?: string;
  buyerPhoneNumber?: string;
  shippingAmount?: number;
  /** The courier's charge before the discount. */
  actualShippingAmount?: number;
  shippingAmountDiscount?: number;
  shippingDetails?: ShippingDetails;
  freeDelivery?: boolean;
  coinAmount?: Amount;
  /** The payment gateway's order for the goods, and the one for the courier's charge alone. */
  razorPayOrderId?: string;
  deliveryRazorPayOrderId?: string;
  razorPayTransactionId?: string;
  paymentGateway?: string;
  orderLink?: string;
  /** Minutes from the order's creation. */
  orderExpiresTime?: number;
  roomDetails?: { callEndAt?: string };
  createdAt?: string;
  updatedAt?: string;
  orderTracking?: StatusTrackerEntry[];
  /** The courier's progress, oldest first. */
  toviDeliveryStatusTracker?: StatusTrackerEntry[];
  deliveryVendorStatus?: CourierStatus;
  toviDeliveryStatus?: string;
  deliveryPartnerTaskId?: string;
  courierinfo?: CourierInfo;
  trackingUrl?: string;
  /** The photo that proves the delivery. */
  productDeliveryImage?: string;
  cancelledBy?: 'toviuser' | 'deliverypartner' | 'orderexpired';

  /** "microwebsite" for an order from a shop's catalogue; the next three belong to it. */
  createdFrom?: string;
  cartItem?: Partial<CartItem<CatalogueItem>>[];
  websiteOrderServiceability?: WebsiteOrderServiceability;
  settlementData?: { amount?: number; status?: string };

  /** Set for a reward; the next two belong to it. */
  rewardType?: 'coupon' | 'product';
  couponCode?: string;
  productDetails?: RewardItem;
}

/** What the courier's service says of an order. */
export interface CourierStatusReply {
  /** "cancelled" when the courier gave the order up. */
  OrderStatus?: string;
  createdAt?: string;
}

/** What the courier would charge, and whether he can deliver at all. */
export interface DeliveryEstimate {
  toviDelivery?: boolean;
  price?: Amount;
  /** Why he can't. */
  reason?: string;
  message?: string;
  discountOffered?: number;
  /** Whether the shop's free delivery leaves this order out, so that `price` is due. */
  freeDeliveryExceed?: boolean;
  freeDeliveryUnavailable?: boolean;
  /** The wallet balance that the seller needs, in the check made during a call. */
  minBalanceForDelivery?: number;
  insufficientBalance?: boolean;
}

/** A row of the courier's charges, by distance in metres. */
export interface DeliveryCost {
  minDistance: number;
  maxDistance: number;
  deliveryCost: number;
}

export interface OrderParameters {
  deliveryCosting?: DeliveryCost[];
  orderPageTermsAndCondition?: string[];
  orderPageTermsAndConditionForBuyer?: string[];
}

/** What an order comes to when its buyer spends coins. */
export interface PayableFigures {
  coins?: number;
  max_coin_discount?: number;
  max_discount?: number;
  payable_amount?: number;
  payable_without_discount?: number;
}

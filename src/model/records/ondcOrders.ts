import type { Amount } from './money';
import type { StoreRecord } from './shops';

/** Who brings an order: the seller, the app's courier or a logistics partner of the network. */
export type ONDCDeliveryMode = 'SelfDelivery' | 'ToviDelivery' | 'OnNetworkDelivery';

export type ONDCFulfilmentCode =
  | 'Packed'
  | 'Order-picked-up'
  | 'Out-for-delivery'
  | 'Order-delivered'
  | 'RTO-Initiated'
  | 'RTO-Delivered'
  | 'RTO-Disposed'
  | 'Cancelled';

/** What the list of orders and the detail of one order say alike. */
interface ONDCOrderProgress {
  orderId?: string;
  ondcOrderStatus?: string;
  orderDeliveryMode?: ONDCDeliveryMode | '';
  /** The app courier's progress. */
  toviDeliveryStatusTracker?: { status?: string }[];
}

export interface ONDCSellerOrder extends ONDCOrderProgress {
  _id: string;
  createdAt?: string;
  /** The network protocol's version decides which service handles the order. */
  context?: { core_version?: string };
  billing?: { name?: string; phone?: string };
  quote?: { price?: { value?: Amount } };
  fulfillments?: { state?: { descriptor?: { code?: ONDCFulfilmentCode } } }[];
  orderStatus?: string;
  /** The courier's latest status. */
  deliveryVendorStatus?: string;
  /** The address of the photo that proves the delivery. */
  productDeliveryImage?: string;
  onNetworklogisticData?: ONDCLogistics;
}

/** The network's logistics partner of an order. */
interface ONDCLogistics {
  onNetworklogisticOrderId?: string;
  onNetworklogisticProviderName?: { long_desc?: string };
  onNetworklogisticFulfillmentData?: {
    /** Holds the pick-up's one-time code. */
    startInstructions?: { short_desc?: string };
    agentDetails?: { name?: string; phone?: string };
    tags?: { code?: string; list?: { code?: string; value?: string }[] }[];
  };
}

export interface ONDCOrderCounts {
  totalCount?: number;
  zavuCount?: number;
  pendingCount?: number;
  CompletedCount?: number;
  CancelledCount?: number;
}

/** One page of a list; that of overdue orders comes without the counts of the other tabs. */
export interface ONDCOrderPage {
  ondcOrderData?: ONDCSellerOrder[];
  /** Of all pages. */
  count?: number;
  toggleCount?: ONDCOrderCounts;
}

/** What the network answers to the search for a logistics partner, and to his booking. */
export interface ONDCPartnerReply {
  /** Only true is a success. */
  status?: boolean | number | string;
  message?: string;
  /** The partner's id on the network. */
  providerBPPId?: string;
  providerName?: string;
  deliveryCharges?: Amount;
  insufficientBalance?: boolean;
}

export interface ONDCOrderDetail {
  itemRes?: ONDCOrderItem[];
  otherData?: ONDCOrderDetailData;
}

export interface ONDCOrderDetailData extends ONDCOrderProgress {
  /** The order's id on the network. */
  ondcOrderId?: string;
  customerName?: string;
  phone?: string;
  address?: {
    address_line1?: string;
    address_line2?: string;
    landmark?: string;
    city?: string;
    state?: string;
    zipcode?: string;
    address?: { building?: string; locality?: string; area_code?: string };
  };
  orderAmount?: Amount;
  deliveryChargesValue?: Amount;
  tax?: Amount;
  packingCharges?: Amount;
  /** What the app's courier charges. */
  actualShippingAmount?: Amount;
  invoiceUrl?: string;
  pickupOtp?: string;
  courierInfo?: { id?: string; name?: string; phone?: string; trackingUrl?: string };
  /** Names the buyer's app. */
  context?: { bap_id?: string };
  ondcOrderServiceability?: { panIndiaDelivery?: boolean };
}

export interface ONDCOrderItem {
  itemId?: string;
  productName?: string;
  image?: string | string[];
  weight?: number | string;
  weightUnit?: string;
  discountedPrice?: Amount;
  quantity?: { count?: number };
  /** Empty for an active line, else its state, such as "Cancelled". */
  tags?: string;
}

export interface ONDCCancelItem {
  id: string;
  quantity: { count: number };
  tags: {
    update_type: string;
    reason_code: string;
    ttl_approval: string;
    ttl_reverseqc: string;
    image: string;
  };
}

export interface ONDCSettlement {
  /** The order's document id. */
  _id: string;
  orderId?: string;
  /** The customer's name. */
  name?: string;
  createdAt?: string;
  orderAmount?: Amount;
  shippingAmount?: Amount;
  additionalCharges?: Amount;
  /** A fraction of one. */
  toviCommission?: { value?: number };
  settlementData?: {
    amount?: Amount;
    status?: ONDCSettlementStatus;
    tcsIt?: number;
    tcsGst?: number;
  };
  context?: { core_version?: string };
}

export type ONDCSettlementStatus = 'pending' | 'completed' | 'rejected';

export interface ONDCSettlementTotals {
  websitePendingPayment?: Amount;
  websiteCompletePayment?: Amount;
  websitePendingRejected?: Amount;
}

export interface ONDCSettlementPage {
  /** The page's rows, and how many there are on all pages. */
  totalData?: { sample?: ONDCSettlement[]; count?: number };
  websiteOrderPayment?: ONDCSettlementTotals;
}

/** What the seller's dashboard shows: the shop, and its orders in the ranges chosen there. */
export interface ONDCDashboardSummary {
  shopDetails?: Partial<StoreRecord>;
  toggleCount?: {
    totalCount?: number;
    createdCount?: number;
    inProgressCount?: number;
    completedCount?: number;
  };
  orderDataByDay?: { date: string; count?: number }[];
}

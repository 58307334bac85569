/*
 * Builds the network orders of one shop as a pure function of a time. ondcOrdersAt walks from the
 * newest order to the oldest, takes a stage from the repeating list for each and hands it to
 * ondcOrder as progress. That function lays the stage over defaults derived from the order number,
 * so the same number and time give the same customer, goods and amounts. Stages are themselves
 * layered from small status, courier and fulfilment pieces, in which a later spread wins over an
 * earlier one. The grouping and pricing helpers are exported, so that orders changed afterwards
 * can follow the same rules.
 */
import type {
  ONDCFulfilmentCode,
  ONDCOrderDetailData,
  ONDCOrderItem,
  ONDCSellerOrder,
} from '@/model/records/ondcOrders';
import { goodsAmount, rupees, roundedToPaise } from '@/orders/rules';
import { standInEnvironment } from '@/services/config/environments';

import { courier } from '../orders';
import { pageAddress } from '../pages';
import { picture } from '../pictures';
import { areas, TOWN, type AreaName } from '../places';
import { catalogue } from '../shops/catalogue';

/** What lists and details say of an order on the network. */
export interface StoredONDCOrder extends ONDCSellerOrder, Omit<ONDCOrderDetailData, 'context'> {
  /**
   * The detail type's own context is omitted above, so that this shape takes its place instead of
   * being merged with it.
   */
  context: { core_version: string; bap_id: string };
  /** The shop. */
  vendorId: { _id: string };
  area: AreaName;
  createdAt: string;
  orderAmount: number;
  actualShippingAmount: number;
  lines: ONDCOrderItem[];
  isPacked?: boolean;
  /** When a courier was asked to come, in milliseconds. */
  pickUpAskedAt?: number;
}

/**
 * Whatever a stage sets replaces the default of the same name in ondcOrder; what it leaves out
 * keeps that default.
 */
type Progress = Partial<StoredONDCOrder>;

/**
 * Both the logistics id of a partner and the buyer app id in ondcOrder are read from this one
 * environment, so the two stay consistent with each other.
 */
const olas = standInEnvironment('');
const OTHER_BUYERS = 'buyers.bazaar.example';

/** A logistics partner of the network. */
interface Partner {
  providerBPPId: string;
  providerName: string;
  deliveryCharges: number;
}

const kite = { providerBPPId: 'logistics.kite.example', providerName: 'Blue Kite Logistics' };
const ola = { providerBPPId: olas.ola_logistics_id, providerName: 'Ola Logistics' };

/** Who brings orders to which area. Nobody goes up to Hill View. */
export const partners: Partial<Record<AreaName, Partner>> = {
  'Old Bazaar': { ...kite, deliveryCharges: 38 },
  'Lake Colony': { ...ola, deliveryCharges: 52.5 },
  'Station Road': { ...kite, deliveryCharges: 45 },
  'Canal Side': { ...kite, deliveryCharges: 1150 },
};

/**
 * Chosen by order number modulo the length of the list: order 43 takes index 3 and thus Canal
 * Side. Moving or adding an entry gives existing order numbers other customers, areas and
 * couriers.
 */
const customers: { name: string; phone: string; house: string; area: AreaName }[] = [
  { name: 'ira Velankar', phone: '5400000001', house: '12, Lotus Avenue', area: 'Lake Colony' },
  { name: 'Joseph Kottarakara', phone: '5400000002', house: '3, Mint Lane', area: 'Old Bazaar' },
  { name: 'Rukmini Satpura', phone: '5400000003', house: '8, Signal Street', area: 'Station Road' },
  {
    name: 'Venkatanarasimharajuvaripeta Lakshminarayanan',
    phone: '5400000004',
    house: 'Lock House, Lock Keepers Road, behind the old weighing station',
    area: 'Canal Side',
  },
  { name: 'Tenzin Rongpo', phone: '5400000005', house: '1, Pine Terrace', area: 'Hill View' },
];

/**
 * Spreading this replaces the whole array, so the last code in a stage wins: CANCELLED followed by
 * 'RTO-Disposed' ends with 'RTO-Disposed' alone.
 */
export const fulfilment = (code: ONDCFulfilmentCode) => ({
  fulfillments: [{ state: { descriptor: { code } } }],
});

/** What a courier of the network tells of himself. */
export const networkCourier = (area: AreaName): Progress => ({
  onNetworklogisticData: {
    onNetworklogisticOrderId: 'KITE-48151623',
    onNetworklogisticProviderName: { long_desc: partners[area]?.providerName ?? '' },
    onNetworklogisticFulfillmentData: {
      startInstructions: { short_desc: '4815' },
      agentDetails: { name: courier.name, phone: courier.phone },
      tags: [{ code: 'tracking', list: [{ code: 'url', value: pageAddress('tracking') }] }],
    },
  },
});

/**
 * Orders copy their progress shallowly, so those made from these stages share the courierInfo
 * object. Replace it on an order instead of changing it in place, or other orders change too.
 */
export const appCourier: Progress = {
  pickupOtp: '2342',
  courierInfo: {
    id: 'TOVI-17',
    name: courier.name,
    phone: courier.phone,
    trackingUrl: pageAddress('tracking'),
  },
};

/**
 * The two fields have different readers: groupOf looks at ondcOrderStatus, while ondcOrder looks
 * at orderStatus to add the invoice. Setting just one of them lets the tab and the invoice
 * disagree.
 */
export const both = (status: string) => ({ ondcOrderStatus: status, orderStatus: status });
const tracker = (...steps: string[]) => ({
  toviDeliveryStatusTracker: steps.map((status) => ({ status })),
});

/** The tabs and counts under which orders are found. */
export type ONDCGroup = 'Created' | 'Accepted' | 'Completed' | 'Cancelled';

/** Accepted orders stay so until they have arrived. */
export const groupOf = ({ ondcOrderStatus: status }: StoredONDCOrder): ONDCGroup =>
  status === 'Created' || status === 'Completed' || status === 'Cancelled' ? status : 'Accepted';

const CREATED = both('Created');
const ACCEPTED = both('Accepted');
const CANCELLED = { ...both('Cancelled'), ...fulfilment('Cancelled') };
/**
 * This is none of the three names that groupOf passes through, so such orders are found under
 * 'Accepted'.
 */
const ON_ITS_WAY = both('In-progress');
const COMPLETED = both('Completed');

/**
 * These three come first in a stage, because COMPLETED or CANCELLED must be spread after them to
 * replace the 'In-progress' that they bring.
 */
const self = { ...ON_ITS_WAY, orderDeliveryMode: 'SelfDelivery' } as const;
const byTovi = { ...ON_ITS_WAY, ...appCourier, orderDeliveryMode: 'ToviDelivery' } as const;
const onNetwork = { ...ON_ITS_WAY, orderDeliveryMode: 'OnNetworkDelivery' } as const;
const pickedUp = tracker('courier_assigned', 'parcel_picked_up');
const brought = tracker('courier_assigned', 'parcel_picked_up', 'parcel_delivered');
const proof = { productDeliveryImage: picture('package') };

/** How far orders can be, newest first. */
const stages: Progress[] = [
  CREATED,
  CREATED,
  ACCEPTED,
  { ...self, ...fulfilment('Packed') },
  { ...self, ...fulfilment('Order-picked-up'), ...pickedUp },
  { ...self, ...fulfilment('Out-for-delivery'), ...pickedUp },
  { ...byTovi, ...fulfilment('Packed'), courierInfo: {}, pickupOtp: '' },
  { ...byTovi, ...fulfilment('Order-picked-up'), ...pickedUp },
  { ...byTovi, ...fulfilment('Out-for-delivery'), ...pickedUp, ondcOrderStatus: 'In Progress' },
  { ...onNetwork, ...fulfilment('Packed') },
  { ...self, ...COMPLETED, ...fulfilment('Order-delivered'), ...brought, ...proof },
  { ...byTovi, ...COMPLETED, ...fulfilment('Order-delivered'), ...brought },
  { ...onNetwork, ...COMPLETED, ...fulfilment('Order-delivered') },
  CANCELLED,
  { ...self, ...fulfilment('RTO-Initiated'), ...pickedUp },
  {
    ...byTovi,
    ...CANCELLED,
    ...fulfilment('RTO-Initiated'),
    ...pickedUp,
    deliveryVendorStatus: 'rto_initiated',
  },
  { ...self, ...CANCELLED, ...fulfilment('RTO-Delivered'), deliveryVendorStatus: 'rto_delivered' },
  { ...self, ...CANCELLED, ...fulfilment('RTO-Disposed') },
];

const SHOP = 'account-asha';
/**
 * Filtered once, when the module loads: a product that becomes inactive later stays in this list.
 */
const goods = catalogue.filter(({ userId, status }) => userId === SHOP && status === 'active');

/**
 * Wraps round, so index 20 in a list of 18 gives entry 2. An empty list gives undefined in spite
 * of the cast, and lineOf would then throw while destructuring it.
 */
const pick = <Item>(list: Item[], index: number) => list[index % list.length] as Item;

function lineOf(index: number, count: number): ONDCOrderItem {
  const { _id, productName, productImages, weight, weightUnit, discountedPrice } = pick(
    goods,
    index,
  );
  // The empty tags matter: amountOf counts a line only as long as its tags are empty. Every fourth
  // index gets a single image instead of the list.
  return {
    itemId: _id,
    productName,
    // Older orders carry a single address.
    image: index % 4 ? productImages : productImages?.[0],
    weight: weight ?? 0,
    weightUnit,
    discountedPrice,
    quantity: { count },
    tags: '',
  };
}

/**
 * The count is multiplied in here, so each entry passed on is a whole line: five pieces at 330
 * become one price of 1650. A line without a quantity would make the price NaN.
 */
const amountOf = (lines: ONDCOrderItem[]) =>
  goodsAmount(
    lines
      .filter(({ tags }) => !tags)
      .map(({ discountedPrice, quantity }) => ({
        price: rupees(discountedPrice) * Number(quantity?.count),
      })),
  );

/** Amounts follow from the lines, also when some are cancelled. */
export function priced(lines: ONDCOrderItem[]) {
  const orderAmount = amountOf(lines);
  // With goods for 100, the tax is 5 and the quote '140'. The quote holds goods and delivery, but
  // neither the tax nor the packing charge. Callers that change lines should spread this whole
  // result, so that no amount stays behind.
  return {
    lines,
    orderAmount,
    deliveryChargesValue: 40,
    tax: roundedToPaise(orderAmount * 0.05),
    packingCharges: 10,
    quote: { price: { value: String(orderAmount + 40) } },
  };
}

/** The order with this number, as of a time in milliseconds. */
export function ondcOrder(number: number, createdAt: number, progress: Progress): StoredONDCOrder {
  const { name, phone, house, area } = pick(customers, number);
  // Even numbers have one line of five pieces; odd numbers get a second line with one piece of the
  // next product.
  const lines = [lineOf(number, 5), ...(number % 2 ? [lineOf(number + 1, 1)] : [])];
  const { orderDeliveryMode: mode } = progress;
  const isOnNetwork = mode === 'OnNetworkDelivery';
  // The order of the spreads counts: the defaults come first, then the progress, and last what
  // depends on it. An invoice address placed before the progress could be overwritten, and the
  // empty default would win if it came after.
  return {
    _id: `ondc-${number}`,
    orderId: `TOVI-ONDC-${20_000 + number}`,
    ondcOrderId: `network-${number}`,
    vendorId: { _id: SHOP },
    area,
    createdAt: new Date(createdAt).toISOString(),
    context: {
      core_version: number % 2 || isOnNetwork ? '1.2.0' : '1.2',
      bap_id: number % 6 === 1 && (isOnNetwork || !mode) ? olas.ola_buyer_app_id : OTHER_BUYERS,
    },
    billing: { name, phone },
    customerName: name,
    phone,
    address: {
      address_line1: house,
      address_line2: area,
      landmark: '',
      city: TOWN.city,
      state: TOWN.state,
      zipcode: areas[area].pincode,
      address: { building: house, locality: area, area_code: areas[area].pincode },
    },
    ...priced(lines),
    actualShippingAmount: 45,
    invoiceUrl: '',
    orderDeliveryMode: '',
    toviDeliveryStatusTracker: [],
    ondcOrderServiceability: { panIndiaDelivery: false },
    ...progress,
    ...(isOnNetwork && networkCourier(area)),
    ...(progress.orderStatus === 'Completed' && { invoiceUrl: pageAddress('invoice') }),
  };
}

/**
 * Index 2 becomes order 43, made 15 hours before now. The last, index 44, is order 1, made 309
 * hours before. Numbers therefore rise with time, and a larger count renumbers the orders.
 */
const COUNT = 45;
const HOUR = 3_600_000;

/** The shop's orders on the network, newest first: some a day. */
export const ondcOrdersAt = (now: number): StoredONDCOrder[] =>
  Array.from({ length: COUNT }, (_, index) =>
    ondcOrder(COUNT - index, now - (index * 7 + 1) * HOUR, {
      ...pick(stages, index),
      ...(index === 1 && { ondcOrderServiceability: { panIndiaDelivery: true } }),
    }),
  );

import type { DeliveryAddress } from '@/model/records/locations';
import type { Amount } from '@/model/records/money';
import type { OrderRecord } from '@/model/records/orders';

/** Rupees of the courier's charge for an order by link that the seller's wallet covers. */
export const WALLET_SHARE = 60;

export const PAISE = 100;

/** Rupees; a missing amount is 0. */
export const rupees = (amount: Amount | undefined): number => Number.parseFloat(`${amount}`) || 0;

export const paise = (amount: Amount | undefined): number => Math.round(rupees(amount) * PAISE);

/** "₹710.00" */
export const priceText = (amount: Amount | undefined): string => `₹${rupees(amount).toFixed(2)}`;

/** Rupees without a fraction of a paisa. */
export const roundedToPaise = (amount: number): number => Number(amount.toFixed(2));

/** Rupees, added up in paise: sums of fractions are not exact. */
export function goodsAmount(rows: readonly { price?: Amount }[] = []): number {
  return rows.reduce((sum, { price }) => sum + paise(price), 0) / PAISE;
}

/** Paise that are asked for where so many are due: the payment gateway takes no less than a rupee. */
export const asPayment = (due: number): number => (due > 0 ? Math.max(due, PAISE) : 0);

/** Rupees of the courier's charge that are paid through the gateway. */
export const aboveWalletShare = (charge: Amount | undefined) =>
  Math.max(goodsAmount([{ price: charge }, { price: -WALLET_SHARE }]), 0);

/** The same, where nothing else is paid with them. */
export const courierPayment = (charge: Amount | undefined) =>
  asPayment(paise(aboveWalletShare(charge))) / PAISE;

/** The house and street of an order's address. Couriers need something there. */
export const firstLine = ({ address_line1, city, zipcode }: DeliveryAddress) =>
  address_line1 || city || zipcode?.toString();

export const addressText = (
  { address_line1, address_line2 }: DeliveryAddress = {},
  separator = ', ',
): string => [address_line1, address_line2].filter(Boolean).join(separator);

/** A phone number without the code of the country. */
export const localPhone = (phone = ''): string => phone.slice(-10);

/** The digits that screens show of "tovi_100001". */
export const orderNumber = (orderId = ''): string => orderId.replace('tovi_', '');

export const isSameAccount = (one: string | undefined, other: string | undefined) =>
  Boolean(one) && one === other;

export const isMadeBySeller = ({ createdBy, vendorId }: Partial<OrderRecord>) =>
  isSameAccount(createdBy, vendorId?._id);

export const isMadeByBuyer = ({ createdBy, userId }: Partial<OrderRecord>) =>
  isSameAccount(createdBy, userId?._id);

/** Ordered from the shop's catalogue, not a parcel that its buyer has picked up there. */
export const isFromCatalogue = ({ createdFrom }: Partial<OrderRecord>) =>
  createdFrom === 'microwebsite';

/** The shop collects the money when the order arrives. */
export const isCashOnDelivery = (order: Partial<OrderRecord>) =>
  isFromCatalogue(order) && order.orderPaymentMode === 'SelfPayment';

/** Where neither is known, nobody else has entered it. */
export const hasAddressOfSeller = ({ addressAddedBy, vendorId }: Partial<OrderRecord>) =>
  (addressAddedBy ?? '') === (vendorId?._id ?? '');

export const COURIER_LIMITS = `Tovi delivery is only applicable for:
• Order weight upto 7 kgs
• Delivery distance within 3 kms`;

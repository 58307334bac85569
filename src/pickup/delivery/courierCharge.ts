import type { DeliveryEstimate, OrderRecord } from '@/model/records/orders';
import { rupees } from '@/orders/rules';

/** What the courier takes from the seller's wallet, or why he does not come. */
export interface CourierCharge {
  cost: number;
  refusal?: { title: string; text: string; isWalletShort: boolean };
}

export const shortWallet = {
  title: 'INSUFFICIENT WALLET BALANCE',
  text: 'Add money to your wallet to proceed tovi delivery',
  isWalletShort: true,
};

/** Whether the courier's charge depends on where the order goes. */
export const isEstimated = ({ websiteOrderServiceability: service }: Partial<OrderRecord>) =>
  Boolean(service?.freeDelivery || service?.panIndiaDelivery);

interface CourierAnswer {
  success?: boolean;
  message?: string;
  data?: DeliveryEstimate;
}

/** Without an answer of the courier's, the charge is the one that the order was made with. */
export function courierCharge(order: Partial<OrderRecord>, answer?: CourierAnswer): CourierCharge {
  const cost = rupees(answer ? answer.data?.price : order.shippingAmount);
  if (rupees(order.vendorId?.walletBalance) <= cost) return { cost, refusal: shortWallet };
  if (!answer || (answer.success && answer.data?.toviDelivery)) return { cost };
  const title = (answer.success ? answer.data?.reason : answer.message) ?? '';
  return { cost, refusal: { title, text: 'Please select self delivery', isWalletShort: false } };
}

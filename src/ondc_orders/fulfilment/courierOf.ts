/*
 * Gathers the courier's contact data into one shape from two sources. Only the mode
 * OnNetworkDelivery reads the order itself; any other mode takes the OTP and courierInfo from the
 * details.
 */
import type { ONDCOrderDetailData, ONDCSellerOrder } from '@/model/records/ondcOrders';

interface Courier {
  otp?: string | undefined;
  id?: string | undefined;
  name?: string | undefined;
  phone?: string | undefined;
  trackingUrl?: string | undefined;
}

/**
 * Defaults stand in for absent levels, so an order without logistics data yields a Courier whose
 * fields are all undefined instead of throwing.
 */
function networkCourier({ onNetworklogisticData: data = {} }: Partial<ONDCSellerOrder>): Courier {
  const {
    startInstructions,
    agentDetails,
    tags = [],
  } = data.onNetworklogisticFulfillmentData ?? {};
  const tracking = tags.find(({ code }) => code === 'tracking')?.list ?? [];
  return {
    otp: startInstructions?.short_desc,
    id: data.onNetworklogisticProviderName?.long_desc,
    name: agentDetails?.name,
    phone: agentDetails?.phone,
    trackingUrl: tracking.find(({ code }) => code === 'url')?.value,
  };
}

/** Who brings an order: the list tells the network's courier, the details tell the app's. */
export const courierOf = (
  order: Partial<ONDCSellerOrder>,
  { pickupOtp: otp, courierInfo }: ONDCOrderDetailData,
): Courier =>
  order.orderDeliveryMode === 'OnNetworkDelivery' ? networkCourier(order) : { otp, ...courierInfo };

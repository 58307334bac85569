import type { ONDCOrderDetailData, ONDCOrderItem } from '@/model/records/ondcOrders';
import { EnvironmentConfig } from '@/services/config';

/** Whether a line of an order is still to be delivered. */
export const isActiveLine = ({ tags, quantity }: ONDCOrderItem) =>
  !tags && Number(quantity?.count) > 0;

/** Only couriers of the network bring what was ordered in Ola's app. */
export const isFromOla = ({ context }: ONDCOrderDetailData) =>
  context?.bap_id === EnvironmentConfig.ola_buyer_app_id;

/** Whether the app's courier has come as far as one of these steps. */
export const hasCourierStep = (
  { toviDeliveryStatusTracker: steps = [] }: Pick<ONDCOrderDetailData, 'toviDeliveryStatusTracker'>,
  ...names: string[]
) => steps.some(({ status = '' }) => names.includes(status));

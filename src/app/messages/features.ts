import type { OrderRecord } from '@/state/records/orders';
import type { DeliveryAddress } from '@/state/records/locations';
import type { PushMessageData } from '@/state/records/messages';
import type { AppThunk } from '@/state/store';

interface Features {
  /** Lets the phone ring. On iPhones it hands the call to `Utils.setCallService`. */
  showIncomingCall: (call: PushMessageData) => void | Promise<void>;
  dismissIncomingCall: () => void;
  /** Asks whether a courier can bring an order from the shop of a call to the buyer. */
  getToviDeliveryAvailability: (
    userId: string | undefined,
    vendorId: string | undefined,
    agentId: string | undefined,
    latitude: DeliveryAddress['latitude'],
    longitude: DeliveryAddress['longitude'],
  ) => AppThunk<Promise<void>>;
  /** Fetches the order that a link names. The callback is called for a found one only. */
  getOrderDetailById: (
    id: string,
    callback: (outcome: string, order?: Partial<OrderRecord>) => void,
  ) => AppThunk<Promise<void>>;
}

/** What messages and links need of the features of calls and orders. */
export const features: Partial<Features> = {};

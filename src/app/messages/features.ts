import type { OrderRecord } from '@/state/records/orders';
import type { AppThunk } from '@/state/store';

interface Features {
  /** Fetches the order that a link names. The callback is called for a found one only. */
  getOrderDetailById: (
    id: string,
    callback: (outcome: string, order?: Partial<OrderRecord>) => void,
  ) => AppThunk<Promise<void>>;
}

/** What messages and links need of the feature of orders. */
export const features: Partial<Features> = {};

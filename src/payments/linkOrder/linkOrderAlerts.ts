/*
 * Holds the fixed part of each alert about an order by link. Visibility and handlers aren't
 * included, and `failed` has no description, so whoever shows an alert adds these.
 */
import type { CustomAlertProps } from '@/ui/alerts';
import { Images } from '@/ui/assets';

/**
 * Spread first, so an entry can override it. `address` goes without it, since its question needs
 * more than a single button.
 */
const notice = { storeAlert: true, isShowSingleBtn: true } as const;

/** What the page of an order by link says and asks. */
export const linkOrderAlerts = {
  expired: {
    ...notice,
    title: 'ORDER EXPIRED',
    description: 'Kindly contact the seller if you wish to place a new order',
    storeComponent: Images.OrderExpiredIcon,
  },
  address: {
    storeAlert: true,
    title: 'Confirm address ?',
    description: 'Do you confirm that the delivery address entered by the seller is correct?',
    storeComponent: Images.OrderPlaceIcon,
  },
  cancelled: {
    ...notice,
    title: 'SUCCESS',
    description: 'Order Has Been Cancelled Successfully.',
    storeComponent: Images.SuccessTickIcon,
  },
  placed: {
    ...notice,
    isOutcome: true,
    title: 'SUCCESS',
    description: 'Order has been successfully placed.',
    storeComponent: Images.SuccessTickIcon,
  },
  failed: { ...notice, title: 'error', storeComponent: Images.ErrorImageIcon },
} satisfies Record<string, CustomAlertProps>;

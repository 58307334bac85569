import { AppConstants } from '@/model/constants';
import type { CustomAlertProps } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';

/** The outcomes that the orders page tells of, by their status. */
export const alertLooks: Record<string, CustomAlertProps> = {
  [AppConstants.ERROR]: {
    title: 'OOPS',
    storeComponent: Images.ErrorImageIcon,
    BtnBackgroundColor: Colors.red,
  },
  CANCELLED: {
    title: 'CANCELLED',
    storeComponent: Images.CrossErrorIcon,
    BtnBackgroundColor: Colors.red,
  },
  ORDERPICKEDUP: {
    title: 'PICK UP INITIATED',
    storeComponent: Images.DeliveryStatusScoterIcon,
  },
  PICKUPREJECTED: {
    title: 'PICK UP REJECTED',
    storeComponent: Images.DeliveryStatusScoterIcon,
  },
};

import { AppConstants } from '@/model/constants';
import { updateSellerProfileLoginUIConstraints } from '@/state/slices';

/** Greets the seller of a shop that a buyer has listed. */
export const WELCOME = 'WELCOME';

/** Has the wizard's alert say something. */
export const publish = (status: string, message = '') =>
  updateSellerProfileLoginUIConstraints({
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS]: { status, message },
  });

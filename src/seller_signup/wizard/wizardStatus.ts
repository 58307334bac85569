import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { sellerProfileLoginSlice, updateSellerProfileLoginUIConstraints } from '@/state/slices';
import { seenStatus } from '@/state/statuses';
import type { AppThunk } from '@/state/store';

/** Greets the seller of a shop that a buyer has listed. */
export const WELCOME = 'WELCOME';

/** Has the wizard's alert say something. */
export const publish = (status: string, message = '') =>
  updateSellerProfileLoginUIConstraints({
    [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS]: { status, message },
  });

/** Tells what went wrong with a save whose wizard was left. */
export const tellFailure = (): AppThunk => (dispatch, getState) => {
  const wizard = sellerProfileLoginSlice.read(getState());
  const { message } = seenStatus(
    wizard,
    AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS,
  );
  if (message) showAlert({ title: AppConstants.OOPS, message });
  dispatch(publish(AppConstants.EMPTY));
};

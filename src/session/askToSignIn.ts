import { AppConstants } from '@/model/constants';
import { updateSkipLoginUIConstraints } from '@/state/slices';

/** For what a guest can't do. */
export const askToSignIn = () =>
  updateSkipLoginUIConstraints({ [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: true });

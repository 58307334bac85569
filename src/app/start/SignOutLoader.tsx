import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { signedIn } from '@/state/signedIn';
import { loginSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts/CustomLoader';

const connector = connect((state: RootState) => ({
  // A sign-in has no account yet.
  isLeaving:
    loginSlice.read(state)[AppConstants.LOGIN_REQEUST_LOADING] && Boolean(signedIn(state).token),
}));

/** Covers the app while its user signs out, since the server may take its time. */
export const SignOutLoader = connector(({ isLeaving }: ConnectedProps<typeof connector>) => (
  <CustomLoader isShowModalLoader isModalVisible={isLeaving} />
));

import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { loginSlice, type LoginState } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';

const connector = connect((state: RootState) => ({
  loading: loginSlice.read(state)[AppConstants.LOGIN_REQEUST_LOADING],
}));

/** The servers explain in a notice of their own why a number can't sign in on this side. */
function alertFor(status: SeenStatus, login: Readonly<LoginState>) {
  const alert = failureAlert(status);
  const { msg1, msg2 } = login[AppConstants.OTHER_ROLE_ERROR];
  if (!alert || status.message !== 'Please login through valid screen.' || !msg2) return alert;
  return { ...alert, modalType: AppConstants.ERROR, title: msg1, description: msg2 };
}

/** Covers the screen while a request runs, and tells why it failed. */
const Progress = ({ loading }: ConnectedProps<typeof connector>) => (
  <>
    <CustomLoader isShowModalLoader isModalVisible={loading} />
    <StatusAlert slice={loginSlice} field={AppConstants.LOGIN_REQUEST_STATUS} alertFor={alertFor} />
  </>
);

export const SignInProgress = connector(Progress);

import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import type { ScreenProps } from '@/services/navigation';
import { logout } from '@/session/SessionActions';
import { AppConstants } from '@/state/constants';
import {
  accountDeleteSlice,
  resetAccountDeleteState,
  updateAccountDeleteUIConstraints,
} from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { deleteAccount } from './AccountDeleteActions';
import { OTHER, ReasonForm } from './ReasonForm';

function mapStateToProps(state: RootState) {
  const form = accountDeleteSlice.read(state);
  const { status, message } = form[AppConstants.ACCOUNT_DELETE_REQUEST_STATUS];
  return {
    failure: (status === AppConstants.ERROR && message) || '',
    account_delete_reason: form[AppConstants.ACCOUNT_DELETE_REASON],
    account_delete_other_reason: form[AppConstants.ACCOUNT_DELETE_OTHER_REASON],
  };
}

const connector = connect(mapStateToProps, {
  deleteAccount,
  logout,
  resetAccountDeleteState,
  updateAccountDeleteUIConstraints,
});

interface State {
  /** The dialog asks for a reason; otherwise the removal or the sign-out after it is under way. */
  isModalVisible: boolean;
  reasonError: boolean;
  otherReasonError: boolean;
}

/** Deletes the signed-in account, after which the app starts anew with nobody signed in. */
class AccountDeleteView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AccountDelete'>,
  State
> {
  override state: State = { isModalVisible: true, reasonError: false, otherReasonError: false };

  override componentWillUnmount() {
    this.props.resetAccountDeleteState();
  }

  onSelectReason = (reason: string) => {
    this.props.updateAccountDeleteUIConstraints({ [AppConstants.ACCOUNT_DELETE_REASON]: reason });
    this.setState({ reasonError: false, otherReasonError: false });
  };

  onTextChange = (text: string) => {
    this.props.updateAccountDeleteUIConstraints({
      [AppConstants.ACCOUNT_DELETE_OTHER_REASON]: text,
    });
    this.setState({ otherReasonError: false });
  };

  onCancel = () => {
    this.setState({ isModalVisible: false });
    this.props.navigation.goBack();
  };

  onConfirm = () => {
    const { account_delete_reason: reason, account_delete_other_reason: otherReason } = this.props;
    const reasonError = !reason;
    const otherReasonError = reason === OTHER && !otherReason.trim();
    const isValid = !reasonError && !otherReasonError;
    this.setState({ isModalVisible: !isValid, reasonError, otherReasonError });
    if (isValid) void this.delete();
  };

  /** A failure leads back to the dialog, which tells of it. */
  async delete() {
    if (!(await this.props.deleteAccount())) this.setState({ isModalVisible: true });
  }

  signOut = () => void this.props.logout(true, { isAccountDeleted: true });

  successAlert = ({ status }: SeenStatus) =>
    status === AppConstants.SUCCESS
      ? {
          title: 'ACCOUNT SUCCESSFULLY DELETED',
          storeAlert: true,
          storeComponent: Images.SuccessIcon,
          isShowSingleBtn: true,
          onPressSingleClose: this.signOut,
        }
      : undefined;

  override render() {
    const { account_delete_reason, account_delete_other_reason, failure } = this.props;
    const { isModalVisible, reasonError, otherReasonError } = this.state;
    return (
      <WView flex backgroundColor={Colors.white}>
        {!isModalVisible && <CustomLoader />}
        <StatusAlert
          slice={accountDeleteSlice}
          field={AppConstants.ACCOUNT_DELETE_REQUEST_STATUS}
          alertFor={this.successAlert}
        />
        <CustomAlert
          isModalVisible={isModalVisible}
          component={() => (
            <ReasonForm
              reason={account_delete_reason}
              otherReason={account_delete_other_reason}
              reasonError={reasonError}
              otherReasonError={otherReasonError}
              failure={failure}
              onSelectReason={this.onSelectReason}
              onTextChange={this.onTextChange}
            />
          )}
          // The back button does what the discard button does, which stands at the left here.
          btnContainerStyle={{ flexDirection: 'row-reverse' }}
          proceedText="CONFIRM"
          ProceedBtnBackgroundColor={Colors.alertRedBtn}
          onPressProceed={this.onConfirm}
          discardTxt="CANCEL"
          DiscardBtnBackgroundColor={Colors.alertGreenBtn}
          OnPressDiscard={this.onCancel}
        />
      </WView>
    );
  }
}

export const AccountDelete = connector(AccountDeleteView);

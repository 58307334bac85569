/*
 * Leads the user from a dialog that asks for a reason, through the request, to the sign-out.
 * Confirming checks the form, swaps the dialog for a loader and sends the request, which takes the
 * reason from the slice. On success StatusAlert shows a message whose button signs out; on failure
 * the dialog returns with the text that mapStateToProps takes from the same status field.
 */
import { Component, createRef } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { logout } from '@/session/signOut';
import { accountDeleteSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import type { FormHandle } from '@/ui/forms';
import { WView } from '@/ui/widgets';

import { deleteAccount } from './AccountDeleteActions';
import { ReasonForm } from './ReasonForm';

/**
 * Gives the message only while the status is an error, and an empty string otherwise, which
 * ReasonForm takes as nothing to show.
 */
function mapStateToProps(state: RootState) {
  const { status, message } =
    accountDeleteSlice.read(state)[AppConstants.ACCOUNT_DELETE_REQUEST_STATUS];
  return { failure: (status === AppConstants.ERROR && message) || '' };
}

const connector = connect(mapStateToProps, { deleteAccount, logout });

interface State {
  /** The dialog asks for a reason; otherwise the removal or the sign-out after it is under way. */
  isModalVisible: boolean;
}

/** Deletes the signed-in account, after which the app starts anew with nobody signed in. */
class AccountDeleteView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AccountDelete'>,
  State
> {
  override state: State = { isModalVisible: true };

  /**
   * Reaches the form inside the dialog. While it is not mounted the ref is null, and onConfirm
   * then does nothing.
   */
  private readonly form = createRef<FormHandle>();

  onCancel = () => {
    this.setState({ isModalVisible: false });
    this.props.navigation.goBack();
  };

  /**
   * A failed check leaves the dialog open, with no request sent. The dialog is hidden before the
   * request starts, so it can't be confirmed a second time meanwhile.
   */
  onConfirm = () => {
    if (!this.form.current?.check()) return;
    this.setState({ isModalVisible: false });
    void this.delete();
  };

  /**
   * A failure leads back to the dialog, which tells of it. Who is on another page by now can't go on
   * with an account that is gone.
   */
  async delete() {
    // On success with this page still in front, nothing more happens here: the sign-out waits for
    // the button of the success alert.
    const isDeleted = await this.props.deleteAccount();
    if (!isDeleted) this.setState({ isModalVisible: true });
    else if (!this.props.navigation.isFocused()) this.signOut();
  }

  signOut = () => void this.props.logout(true, { isAccountDeleted: true });

  /**
   * Returns an alert for success alone. An error gives undefined, as the reopened dialog already
   * shows its message.
   */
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
    const { failure } = this.props;
    const { isModalVisible } = this.state;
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
          title="Delete account"
          component={() => <ReasonForm ref={this.form} failure={failure} />}
          isDiscardFirst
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

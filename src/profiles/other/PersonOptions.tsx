/*
 * Offers to block or report a person from a menu, and leads through the dialogs that follow. The
 * page owns whether the menu is open, while one local `dialog` value says which dialog is shown,
 * so two can't be open together. Choosing an option passes through `ask`, which sends guests to
 * sign in. A report ends in a thank-you dialog; the result of blocking comes back through the
 * store and the StatusAlert, whose success button calls `onBlocked`.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { ReportModal, reportVideo } from '@/feed/report';
import { AppConstants } from '@/model/constants';
import type { ProfileRecord } from '@/model/records/profiles';
import { askToSignIn } from '@/session/askToSignIn';
import { signedIn } from '@/state/signedIn';
import { blockUserSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, failureAlert, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';

import { BlockThisUser } from '../BlockActions';
import { OptionsBox } from '../OptionsBox';

const connector = connect((state: RootState) => ({ isSignedIn: Boolean(signedIn(state).token) }), {
  askToSignIn,
  BlockThisUser,
  firebaseAnalyticsAction,
  reportVideo,
});

interface Props extends ConnectedProps<typeof connector> {
  /** The person whose page it is. */
  userId: string;
  /** Nobody yet while the page loads. */
  person: ProfileRecord;
  isOpen: boolean;
  onClose: () => void;
  onBlocked: () => void;
}

type Dialog = 'block' | 'report' | 'thanks';

/** What a viewer can do against a person. */
class PersonOptionsView extends Component<Props, { dialog?: Dialog | undefined }> {
  /**
   * No dialog is open while `dialog` is undefined.
   */
  override state: { dialog?: Dialog | undefined } = {};

  closeDialog = () => this.setState({ dialog: undefined });

  ask = (dialog: Dialog) => {
    // Checked before a dialog opens, so a guest isn't asked to confirm something that needs an
    // account.
    if (!this.props.isSignedIn) return this.props.askToSignIn();
    // The menu closes before the report dialog opens. For blocking it stays open below the
    // question, so discarding leads back to it and `onBlockUser` has to close it.
    if (dialog === 'report') this.props.onClose();
    this.setState({ dialog });
  };

  onBlockUser = () => {
    const { userId } = this.props;
    this.closeDialog();
    this.props.onClose();
    // Not awaited: success or failure is shown by the StatusAlert below, which watches the status
    // of this request.
    void this.props.BlockThisUser(userId);
    this.props.firebaseAnalyticsAction('user_profile_block', '/isblock', userId, 'userBlock');
  };

  onSubmitReport = () => {
    // Reports go by `_id`, while blocking goes by the public `userId`. It is taken before the
    // request, so the analytics event names the same person even if the props change meanwhile.
    const { _id = '' } = this.props.person;
    void this.props.reportVideo({ id: _id, type: 'user' }, () => {
      const name = 'user_profile_report';
      this.props.firebaseAnalyticsAction(name, '/flag', _id, 'OtherUserProfileReport');
      // Replaces 'report' in the same field, so the report dialog closes as the thanks appear.
      this.setState({ dialog: 'thanks' });
    });
  };

  override render() {
    const { person, isOpen, onClose, onBlocked } = this.props;
    const { dialog } = this.state;
    // Offered just when the person has an `_id`, without which a report couldn't name him. While
    // the page loads, `person` is empty and the menu holds the blocking alone.
    const report = { label: Strings.report_user, onPress: () => this.ask('report') };
    return (
      <>
        <OptionsBox
          isOpen={isOpen}
          onClose={onClose}
          options={[
            { label: Strings.block_user, onPress: () => this.ask('block') },
            ...(person._id ? [report] : []),
          ]}
        />
        <CustomAlert
          isModalVisible={dialog === 'block'}
          title={Strings.confirm}
          description={Strings._block_user_warning}
          onPressProceed={this.onBlockUser}
          OnPressDiscard={this.closeDialog}
        />
        <ReportModal
          visible={dialog === 'report'}
          modalTitle={Strings.report_user}
          userReport
          onClose={this.closeDialog}
          onSubmit={this.onSubmitReport}
        />
        <CustomAlert
          isModalVisible={dialog === 'thanks'}
          description="Thanks for reporting, We will review and update soon."
          isShowSingleBtn
          onPressSingleClose={this.closeDialog}
        />
        <StatusAlert
          slice={blockUserSlice}
          field={AppConstants.BLOCK_USER_REQUEST_STATUS}
          alertFor={(seen) =>
            seen.status === AppConstants.SUCCESS
              ? {
                  title: Strings.success,
                  description: seen.message,
                  isShowSingleBtn: true,
                  onPressSingleClose: onBlocked,
                }
              : failureAlert(seen)
          }
        />
      </>
    );
  }
}

export const PersonOptions = connector(PersonOptionsView);

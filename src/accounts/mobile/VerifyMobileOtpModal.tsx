/*
 * Shows the dialog for a texted code, with all it displays read from the verification slice, so it
 * holds no state of its own. A successful `sendOtp` writes the visible flag, the number and the
 * flow there, and that opens the dialog. The typed code goes to `verifyOtp`, which takes the
 * number and the flow from the slice itself. Closing goes through `stopVerification`, which also
 * ends the wait for replies.
 */
import { Component } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { updateMobileNumberUIConstraints, verifyMobileOtpSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED, StatusAlert } from '@/ui/alerts';
import { BelowCalls } from '@/ui/overlays/BelowCalls';
import { BaseModal, WView } from '@/ui/widgets';

import { CodeForm } from '../code/CodeForm';
import { sendOtp, stopVerification, verifyOtp } from './VerifyMobileActions';

function mapStateToProps(state: RootState) {
  const verification = verifyMobileOtpSlice.read(state);
  return {
    loading: verification[AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING],
    is_modal_visible: verification[AppConstants.VERIFY_MOBILE_OTP_IS_MODAL_VISIBLE],
    mobile_number: verification[AppConstants.VERIFY_MOBILE_OTP_PHONE_NUMBER],
    screen_name: verification[AppConstants.VERIFY_MOBILE_OTP_SCREEN],
  };
}

const connector = connect(mapStateToProps, {
  sendOtp,
  stopVerification,
  updateMobileNumberUIConstraints,
  verifyOtp,
});

/** Asks for the code of any number that is being verified, and tells why a verification failed. */
class VerifyMobileOtpView extends Component<ConnectedProps<typeof connector>> {
  onCloseModal = () => {
    Keyboard.dismiss();
    this.props.stopVerification();
  };

  /**
   * Reopening the question and closing this dialog don't collide: the question's flag is in the
   * mobile slice, while `stopVerification` works on the verification slice.
   */
  onChangePress = () => {
    // The other screens still show their own field for the number.
    if (this.props.screen_name === 'reward_store') {
      this.props.updateMobileNumberUIConstraints({ [AppConstants.MOBILE_MODAL_IS_VISIBLE]: true });
    }
    this.onCloseModal();
  };

  /**
   * Goes straight to `sendOtp`, so the number isn't checked for being free a second time. The
   * slice holds it without its dial code, which `sendOtp` adds again by the flow: 9876543210 goes
   * out as +919876543210 for the reward store.
   */
  onResendOTP = () => {
    const { mobile_number, screen_name, sendOtp } = this.props;
    if (screen_name) void sendOtp(mobile_number, screen_name);
  };

  override render() {
    // `verifyOtp` here is the prop bound to the store and hides the import of the same name.
    // Calling the import would just build a thunk that nobody dispatches.
    const { loading, is_modal_visible, mobile_number, verifyOtp } = this.props;
    return (
      <BelowCalls>
        <BaseModal
          visible={is_modal_visible}
          modalTitle="Verification"
          onClose={this.onCloseModal}
          useCustomHeight
          backgroundColor={DIMMED}
          component={
            <WView style={styles.body}>
              <CodeForm
                number={mobile_number}
                isLoading={loading}
                onVerify={(code) => void verifyOtp(code)}
                onResend={this.onResendOTP}
                onChangeNumber={this.onChangePress}
              />
            </WView>
          }
        />
        <StatusAlert
          slice={verifyMobileOtpSlice}
          field={AppConstants.VERIFY_MOBILE_OTP_REQUEST_STATUS}
          isLate
        />
      </BelowCalls>
    );
  }
}

const styles = StyleSheet.create({ body: { padding: Utils.scaleSize(20) } });

export const VerifyMobileOtpModal = connector(VerifyMobileOtpView);

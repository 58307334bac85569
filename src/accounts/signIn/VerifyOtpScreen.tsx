/*
 * Takes the code sent to the phone, from the message itself or typed into CodeForm, and signs in
 * with it. Both sources end in confirmCode, which lets one attempt run at a time. The number and
 * the side come from the route's params, so nothing is asked again. The result arrives as a status
 * in loginSlice: this screen only empties the clipboard on it, while the sign-in screen below
 * navigates.
 */
import { Component, createRef, type ComponentRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { emptyClipboard } from '@/platform/outside/clipboard';
import { watchCodeMessages } from '@/platform/messages/smsCode';
import { telemetry } from '@/platform/telemetry/telemetry';
import type { ScreenProps } from '@/services/navigation';
import { getOtp, LoginUser } from '@/session/SessionActions';
import { typedCode } from '@/services/typedNumbers';
import { loginSlice } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import { Colors } from '@/ui/assets';
import { BackgroundView, keyboardAwareFunc } from '@/ui/pages';
import { WView } from '@/ui/widgets';

import { CodeForm } from '../code/CodeForm';
import { CODE_LENGTH } from '../code/CodeInput';
import { SignInProgress } from './SignInProgress';

/** Seconds until one more code can be asked for. */
const WAIT_AFTER_RESEND = 60;

const connector = connect(null, { firebaseAnalyticsAction, getOtp, LoginUser });

/** Signs in with the code that was sent to the phone. The screen below leads on from there. */
class VerifyOtpScreenView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'VerifyOtpScreen'>
> {
  private form = createRef<ComponentRef<typeof CodeForm>>();

  private stopReading?: () => void;

  /**
   * A plain field rather than state, because it has to be visible to a second call at once and
   * changes nothing on the page.
   */
  private isConfirming = false;

  /**
   * The clipboard is emptied on opening, so a code copied earlier is not at hand for this one.
   */
  override componentDidMount() {
    void emptyClipboard();
    this.readMessage();
  }

  override componentWillUnmount() {
    this.stopReading?.();
  }

  /** The system hands over one message for each request. */
  readMessage() {
    // Ends the previous watch first, so that a resend does not leave two callbacks confirming
    // codes.
    this.stopReading?.();
    this.stopReading = watchCodeMessages((message) => {
      const code = typedCode(message, CODE_LENGTH);
      // A message without a full code is skipped and the watch goes on, so a notice such as
      // 'Timeout Error.' does not end it.
      if (code?.length !== CODE_LENGTH) return;
      this.stopReading?.();
      // Filling the form only shows the code; the sign-in is started separately below.
      this.form.current?.fill(code);
      Keyboard.dismiss();
      void this.confirmCode(code);
    });
  }

  confirmCode = async (code: string) => {
    // The message can arrive just as its code is sent by hand.
    if (this.isConfirming) return;
    // Set before the await, so a code sent by hand meanwhile is turned away.
    this.isConfirming = true;
    const { selectedDialCode: countryCode, mobil_num: mobile, isSeller } = this.props.route.params;
    await this.props.LoginUser({ countryCode, mobile, code, isSeller });
    this.isConfirming = false;
  };

  verifyPhoneNumber = () => {
    const { selectedDialCode, mobil_num, isSeller } = this.props.route.params;
    telemetry.analytics.logEvent('resend_otp');
    // The new watch starts before the code is requested, so a quick message finds it listening.
    this.readMessage();
    void this.props.getOtp({ selectedDialCode, mobil_num, isSeller });
    this.props.firebaseAnalyticsAction('Resend_otp');
  };

  /** A code that was tried must not be pasted again, but one copied before the next try stays. */
  forgetTriedCode = ({ status }: SeenStatus) => {
    if (status !== AppConstants.EMPTY) void emptyClipboard();
  };

  override render() {
    const { navigation, route } = this.props;
    const { isSeller, phoneNumber } = route.params;
    const color = isSeller ? Colors.primary : Colors.buyerAppPrimary;
    return (
      <>
        <BackgroundView
          isSeller={isSeller}
          backgroundColor={color}
          component={
            <WView style={styles.form}>
              <CodeForm
                ref={this.form}
                number={phoneNumber}
                color={color}
                onVerify={(code) => void this.confirmCode(code)}
                onResend={this.verifyPhoneNumber}
                onChangeNumber={navigation.goBack}
                waitAfterResend={WAIT_AFTER_RESEND}
              />
            </WView>
          }
        />
        <OnStatus
          slice={loginSlice}
          field={AppConstants.LOGIN_REQUEST_STATUS}
          do={this.forgetTriedCode}
        />
        <SignInProgress />
      </>
    );
  }
}

const styles = StyleSheet.create({ form: { flexGrow: 1, width: '90%', marginVertical: 27 } });

export const VerifyOtpScreen = keyboardAwareFunc(connector(VerifyOtpScreenView));

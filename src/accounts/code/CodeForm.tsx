/*
 * Holds the code as it is typed and the wait before another can be requested, and leaves
 * verifying, resending and changing the number to its owner's callbacks. The wait starts from the
 * settings when the form mounts, and from waitAfterResend after a repeated request. Countdown does
 * the counting and reports only its end, which sets the wait to 0 and frees the links. CodeInput
 * and the button both lead to onVerify, which hands the code to the owner.
 */
import { Component } from 'react';
import { Keyboard, StyleSheet, type ColorValue } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { Countdown, WButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { CODE_LENGTH, CodeInput } from './CodeInput';

/**
 * In seconds. It also replaces a configured duration of 0, because the fallback is chosen with ||.
 */
const USUAL_WAIT = 60;

function mapStateToProps(state: RootState) {
  const settings = settingsSlice.read(state)[AppConstants.SETTINGS_DATA];
  return {
    /** The number can only be changed once a new code can be asked for. */
    isChangeDelay: settings.changeNumberIsDelay ?? false,
    changeNumberDelayDuration: settings.changeNumberDelayDuration || USUAL_WAIT,
  };
}

/**
 * With forwardRef, a ref on CodeForm reaches the view itself, so an owner can call fill() with a
 * code it has read.
 */
const connector = connect(mapStateToProps, undefined, undefined, { forwardRef: true });

interface CodeFormProps {
  /** Where the code was sent. */
  number: string;
  isLoading?: boolean;
  color?: ColorValue;
  onVerify: (code: string) => void;
  onResend: () => void;
  onChangeNumber: () => void;
  /** Seconds between a repeated request for a code and the next one. */
  waitAfterResend?: number;
}

interface State {
  code: string;
  /** Seconds until another code can be asked for, counted from their start. */
  wait: number;
}

/** Asks for the one-time code that was sent to a number. It starts empty each time it is shown. */
class CodeFormView extends Component<CodeFormProps & ConnectedProps<typeof connector>, State> {
  /**
   * The duration is read once, at mounting; settings that arrive later don't change a wait that
   * has begun.
   */
  override state: State = { code: '', wait: this.props.changeNumberDelayDuration };

  /** Shows a code, such as one that was read from its message. */
  fill = (code: string) => this.setState({ code });

  onVerify = () => {
    Keyboard.dismiss();
    this.props.onVerify(this.state.code);
  };

  /**
   * The old code is cleared along with the request. The link works only at a wait of 0, when no
   * Countdown is shown, so a new wait mounts a fresh one. With waitAfterResend at 30, the link
   * rests for 30 seconds; without it, the link can be pressed again at once.
   */
  onResend = () => {
    const { onResend, waitAfterResend = 0 } = this.props;
    this.setState({ code: '', wait: waitAfterResend });
    onResend();
  };

  /**
   * The state keeps the full length of the wait until this sets it to 0, so code here can tell
   * whether a wait is on, but not how much of it is left.
   */
  endWait = () => this.setState({ wait: 0 });

  renderLink(label: string, isDisabled: boolean, onPress: () => void) {
    const { color = Colors.primary } = this.props;
    return (
      <WTouchable disabled={isDisabled} onPress={onPress}>
        <WText type="name" style={{ color: isDisabled ? Colors.grayType4 : color }}>
          {label}
        </WText>
      </WTouchable>
    );
  }

  renderNumber() {
    const { number, isChangeDelay, onChangeNumber } = this.props;
    // The wait blocks this link only if the settings ask for it. It is the same wait as for
    // resending, so a repeated request with a waitAfterResend blocks it again.
    const isDisabled = isChangeDelay && this.state.wait > 0;
    return (
      <WRow dial={5} style={styles.number}>
        <WText type="body" lines={2} style={styles.text}>
          {Strings.otp_sent_to_the}
          {number}
        </WText>
        {this.renderLink(Strings.change, isDisabled, onChangeNumber)}
      </WRow>
    );
  }

  renderResend() {
    const { wait } = this.state;
    return (
      <WRow dial={4} style={styles.resend}>
        <WText type="body" lines={2} style={[styles.text, styles.wait]}>
          {wait > 0 && (
            <Countdown seconds={wait} onEnd={this.endWait}>
              {(secondsLeft) => `${Strings.waiting_for_otp} ${secondsLeft} ${Strings.sec}`}
            </Countdown>
          )}
        </WText>
        {this.renderLink(Strings.resend_otp, wait > 0, this.onResend)}
      </WRow>
    );
  }

  override render() {
    const { isLoading, color = Colors.primary } = this.props;
    const { code } = this.state;
    // Governs the button and its colours. CodeInput makes the same check before it passes on the
    // Enter key, so neither submits a code of fewer than six digits.
    const isComplete = code.length === CODE_LENGTH;
    return (
      <WView style={styles.form}>
        <WText type="title" center accessibilityRole="header">
          {Strings.verifying}
        </WText>
        {this.renderNumber()}
        <CodeInput value={code} onChange={this.fill} onSubmit={this.onVerify} color={color} />
        {this.renderResend()}
        <WButton
          label={Strings.verify}
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={this.onVerify}
          color={isComplete ? Colors.white : Colors.gray}
          containerStyle={[
            styles.button,
            isComplete ? { backgroundColor: color, borderColor: color } : styles.disabledButton,
          ]}
        />
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14) },
  number: { gap: Utils.scaleSize(10) },
  text: { flexShrink: 1, color: Colors.gray },
  resend: { minHeight: Utils.scaleSize(22) },
  wait: { flex: 1 },
  button: { height: Utils.scaleSize(42), borderWidth: 1, borderRadius: Utils.scaleSize(21) },
  disabledButton: {
    opacity: 1,
    borderColor: Colors.purpleBorder,
    backgroundColor: Colors.lightPurple,
  },
});

export const CodeForm = connector(CodeFormView);

/*
 * Asks for a mobile number in a modal and hands it on to be checked. Whether the modal is open,
 * whether a check runs and what has been typed all live in the store, so other code can open the
 * modal or end the spinner; only the error is kept in the component. Typing writes to the store,
 * and sending validates what the store holds before it calls `checkValidMobileNumber`. Closing
 * ends the check and resets the two flags.
 */
import { Component } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { connect } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { mobileSlice, updateMobileNumberUIConstraints, type MobileState } from '@/state/slices';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import { Colors, fieldGrowth, Images, TextStyles } from '@/ui/assets';
import { CountryFlag, FieldAlert, mobileError, mobileInput } from '@/ui/forms';
import {
  circle,
  BaseModal,
  readWith,
  WRow,
  WSpinner,
  WText,
  WTouchable,
  WView,
} from '@/ui/widgets';

interface MobileNumberInputProps {
  /** Asks the server for the number, and the user for the code that was sent to it. */
  checkValidMobileNumber: (number: string, screen: 'reward_store') => void;
  /** Ends that, if it is still on its way. */
  stopVerification: () => void;
}

/**
 * Filled in by `connect` at the foot, so whoever renders the prompt passes just the two functions
 * above.
 */
interface StoreProps {
  visible: boolean;
  loading: boolean;
  mobile_number: string;
  updateMobileNumberUIConstraints: (changes: Partial<MobileState>) => void;
}

interface State {
  isError: boolean;
}

/** Asks a user without a mobile number for one, before a reward is redeemed. */
class MobileNumberPrompt extends Component<MobileNumberInputProps & StoreProps, State> {
  override state: State = { isError: false };

  /**
   * Gets the text after `mobileInput().read` has been over it. The error goes with the first
   * change, even if the number is still wrong; it is judged again on sending.
   */
  onTextChange = (number: string) => {
    this.props.updateMobileNumberUIConstraints({ [AppConstants.MOBILE_NUMBER_INPUT]: number });
    this.setState({ isError: false });
  };

  /**
   * Runs from the round button and from the keyboard's submit key alike.
   */
  validate = () => {
    const { mobile_number, checkValidMobileNumber } = this.props;
    // Only whether there is an error counts here; the modal shows a sentence of its own.
    const isError = Boolean(mobileError(mobile_number));
    this.setState({ isError });
    // A refused number leaves the loading flag alone and never reaches the check.
    if (isError) return;
    // Comes before the check starts, so that a quick answer which clears the flag isn't
    // overwritten.
    this.props.updateMobileNumberUIConstraints({ [AppConstants.MOBILE_REQUEST_LOADING]: true });
    checkValidMobileNumber(mobile_number, 'reward_store');
  };

  /**
   * Loading is cleared here as well, or the spinner would still turn when the modal opens again
   * after a check that was broken off. The typed number is not among the changes.
   */
  close = () => {
    this.props.stopVerification();
    this.props.updateMobileNumberUIConstraints({
      [AppConstants.MOBILE_MODAL_IS_VISIBLE]: false,
      [AppConstants.MOBILE_REQUEST_LOADING]: false,
    });
  };

  /**
   * The flag, the +91 and the arrow are fixed pictures and text that can't be pressed. The country
   * code is no part of the field's value, so the number goes to the check without it.
   */
  renderEntry() {
    return (
      <WRow dial={4} style={styles.entry}>
        <CountryFlag code="IN" size={24} />
        <WText type="label" maxFontSizeMultiplier={fieldGrowth.text} color={Colors.gray}>
          +91
        </WText>
        {Images.RewardDownArrowIcon}
        <WView style={styles.separator} />
        <TextInput
          value={this.props.mobile_number}
          onChangeText={readWith(mobileInput().read, this.onTextChange)}
          onSubmitEditing={this.validate}
          keyboardType="numeric"
          autoComplete="tel-national"
          placeholder="Enter your mobile..."
          placeholderTextColor={Colors.gray}
          accessibilityLabel="Mobile number"
          maxFontSizeMultiplier={fieldGrowth.text}
          style={styles.number}
        />
        <WTouchable dial={5} onPress={this.validate} accessibilityLabel="Send" style={styles.send}>
          {Images.ArrowIcon}
        </WTouchable>
      </WRow>
    );
  }

  override render() {
    const { visible, loading } = this.props;
    return (
      <BaseModal
        visible={visible}
        modalTitle="VERIFICATION"
        onClose={this.close}
        useCustomHeight
        backgroundColor={DIMMED}
        component={
          <WView style={styles.body}>
            <WText type="name" lines={0}>
              Enter your mobile number to redeem this product.
            </WText>
            {this.renderEntry()}
            {loading && <WSpinner color={Colors.primary} />}
            {this.state.isError && <FieldAlert>Enter a valid mobile number</FieldAlert>}
          </WView>
        }
      />
    );
  }
}

/**
 * The field's `minWidth` of 0 lets it shrink in a narrow row instead of pushing the send button
 * out, and its `outlineWidth` of 0 takes away the browser's focus ring.
 */
const styles = StyleSheet.create({
  body: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(20) },
  entry: {
    gap: Utils.scaleSize(6),
    padding: Utils.scaleSize(5),
    paddingLeft: Utils.scaleSize(14),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(30),
    backgroundColor: Colors.lightPurple,
  },
  separator: { width: 1, height: Utils.scaleSize(20), backgroundColor: Colors.tagLightGray },
  number: {
    ...TextStyles.label,
    flex: 1,
    minWidth: 0,
    height: Utils.scaleSize(40),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  send: {
    ...circle(40),
    backgroundColor: Colors.primary,
  },
});

/**
 * Renames the store's fields to the props above. The slice is read through `AppConstants`, the
 * same keys that the updates write with.
 */
function mapStateToProps(state: RootState) {
  const mobile = mobileSlice.read(state);
  return {
    visible: mobile[AppConstants.MOBILE_MODAL_IS_VISIBLE],
    loading: mobile[AppConstants.MOBILE_REQUEST_LOADING],
    mobile_number: mobile[AppConstants.MOBILE_NUMBER_INPUT],
  };
}

export const MobileNumberInput = connect(mapStateToProps, { updateMobileNumberUIConstraints })(
  MobileNumberPrompt,
);

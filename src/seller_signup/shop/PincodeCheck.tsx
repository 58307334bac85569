/*
 * Lets a new seller type the shop's PIN code and find out whether couriers serve it. The code
 * lives in the wizard's slice of the store, while the running check and its last problem are local
 * state. A press asks the isServed thunk, hands a definite answer to the parent through onResult,
 * and shows a text here unless the area is served.
 */
import { Component } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import { sellerProfileLoginSlice, updateSellerProfileLoginUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { pincodeInput, Problem, TextField } from '@/ui/forms';
import { WButton, WRow, WView } from '@/ui/widgets';

import { Band } from '../Band';
import { isServed } from './servedArea';

const { SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE: PINCODE } = AppConstants;

/**
 * connect binds isServed to dispatch, so calling it as a prop runs the thunk and returns its
 * promise.
 */
const connector = connect(
  (state: RootState) => ({
    pincode: sellerProfileLoginSlice.read(state)[PINCODE],
    role: signedIn(state).role,
  }),
  { firebaseAnalyticsAction, isServed, updateSellerProfileLoginUIConstraints },
);

interface Props extends ConnectedProps<typeof connector> {
  /**
   * Called with true or false only. When the list of PIN codes could not be had, or the code was
   * edited meanwhile, the parent hears nothing.
   */
  onResult: (isServed: boolean) => void;
}

interface State {
  isChecking: boolean;
  /** What the last check has found wrong, with the PIN code that it is about. */
  problem?: { pincode: string; text: string };
}

/** A new seller first finds out whether the shop's area is served. */
class PincodeCheckView extends Component<Props, State> {
  override state: State = { isChecking: false };

  /**
   * The PIN code is taken before the wait, so the answer can be matched with the code it was asked
   * for.
   */
  onPressCheck = async () => {
    const { pincode, role, onResult } = this.props;
    Keyboard.dismiss();
    this.props.firebaseAnalyticsAction('apply_for_seller_pincode_check');
    this.setState({ isChecking: true });
    const served = await this.props.isServed(pincode);
    this.setState({ isChecking: false });
    // The field can be edited while the check runs. If 122591 was asked for and 122592 is there
    // now, the answer is about the wrong code and is dropped.
    if (pincode !== this.props.pincode) return;
    if (served !== undefined) onResult(served);
    if (served) return;
    // No role, or the role "user", gets the buyer's text; another role, such as "semivendor", gets
    // the seller's.
    const outside =
      role && role !== 'user'
        ? Strings.non_serviceable_area_seller_txt
        : Strings.non_serviceable_area_buyer_txt;
    // Here served is either false, a definite no, or undefined, which means that no list was
    // available and trying again may help.
    const text = served === false ? outside : 'Please try again later.';
    // The problem is stored with its code and shown only while the field holds that code, so
    // editing hides it without a reset.
    this.setState({ problem: { pincode, text } });
  };

  onTextChange = (pincode: string) =>
    this.props.updateSellerProfileLoginUIConstraints({ [PINCODE]: pincode });

  override render() {
    const { pincode } = this.props;
    const { isChecking, problem } = this.state;
    // Only the length counts here: five characters keep the button disabled, six enable it.
    const isTyped = pincode.length === 6;
    return (
      <WView style={styles.check}>
        <Band>{Strings.seller_registration_pincode_check_txt}</Band>
        <WRow dial={4} style={styles.row}>
          <WView style={styles.field}>
            <TextField
              {...pincodeInput}
              value={pincode}
              onChange={this.onTextChange}
              is_icon={false}
              placeholder="Enter Shop PIN Code"
              label="Shop PIN Code"
              returnKeyType="done"
            />
          </WView>
          <WButton
            label="CHECK"
            disabled={!isTyped}
            isLoading={isChecking}
            onPress={() => void this.onPressCheck()}
            containerStyle={[styles.button, isTyped && styles.ready]}
          />
        </WRow>
        {problem?.pincode === pincode && <Problem text={problem.text} />}
      </WView>
    );
  }
}

export const PincodeCheck = connector(PincodeCheckView);

/**
 * In the button's style array, ready comes after button, so its background colour wins once the
 * code is complete.
 */
const styles = StyleSheet.create({
  check: { gap: Utils.scaleSize(14) },
  // With large texts, the button has a line of its own.
  row: { flexWrap: 'wrap', gap: Utils.scaleSize(10) },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 180 },
  button: {
    minWidth: 96,
    minHeight: 46,
    paddingHorizontal: 14,
    borderRadius: 23,
    backgroundColor: Colors.orderExpiredGrayColor,
  },
  ready: { backgroundColor: Colors.primary },
});

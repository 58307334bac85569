/*
 * Shows how the order is paid and stores the choice in the add-order form. The mapping from state
 * joins three slices and the signed-in role into a few plain props; the component renders from
 * these and writes back through updateAddOrderUIConstraints. It keeps no state of its own, so a
 * choice shows up once the store has changed. Whether the buyer adds the address decides how much
 * of it appears.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { signedIn } from '@/state/signedIn';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  vendorPermissionSlice,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { DropDownInput, RadioOption } from '@/ui/forms';
import { WRow, WText, WView } from '@/ui/widgets';

import { Heading } from './Heading';

function mapStateToProps(state: RootState) {
  const form = addOrderSlice.read(state);
  const shopping = shoppingSlice.read(state);
  const permissions = vendorPermissionSlice.read(state)[AppConstants.VENDOR_PERMISSION_DATA];
  // The notice needs a shop that may use the courier, courier data that doesn't grant it, and a
  // balance that isn't the cause. Data that is absent counts as not granting it, and an
  // insufficient balance keeps this notice away.
  const isCourierMissed =
    permissions?.toviDelivery &&
    !shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]?.toviDelivery &&
    !shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_IS_BALANCE_INSUFFICIENT];
  // The gateway takes both the shop's permission and the role 'vendor'; a shop with the permission
  // whose user has another role isn't offered it. An empty courier notice renders nothing.
  return {
    isByBuyer: form[AppConstants.ADD_ORDER_ADD_ADDRESS] === 'buyer',
    mode: form[AppConstants.ADD_ORDER_PAYMENT_MODE],
    cutOff: form[AppConstants.ADD_ORDER_CUT_OFF_TIME],
    hasGateway: Boolean(permissions?.toviPayment) && signedIn(state).role === 'vendor',
    courierNotice: isCourierMissed
      ? shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]
      : '',
  };
}

const connector = connect(mapStateToProps, {
  firebaseAnalyticsAction,
  updateAddOrderUIConstraints,
});

/**
 * The values are hours and go into the form as numbers. The form opens with 3, so '3 hours' is
 * selected at first; a new default has to be one of these or the placeholder appears.
 */
const cutOffs = [
  { label: '1 hour', value: 1 },
  { label: '2 hours', value: 2 },
  { label: '3 hours', value: 3 },
];

/** How an order is paid and, where its buyer has a part in it, how long he may take. */
class PaymentChoiceView extends Component<ConnectedProps<typeof connector>> {
  /** The shop may no longer take money through Tovi. */
  override componentDidUpdate() {
    const { hasGateway, mode } = this.props;
    // This check also ends the cycle: the update below changes the mode to 'self', the component
    // updates again, and that time it returns here. Without it every update would dispatch
    // another.
    if (mode !== 'tovi' || hasGateway) return;
    // Dispatched directly and not through `choose`, which would log an analytics event for a press
    // that never took place.
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_PAYMENT_MODE]: 'self' });
  }

  /**
   * An arrow property keeps `this` bound when the method is handed on as a callback. The form is
   * changed first, then the event is logged.
   */
  choose = (mode: 'tovi' | 'self') => {
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_PAYMENT_MODE]: mode });
    this.props.firebaseAnalyticsAction('offline_order_tovi_payment');
  };

  /**
   * The value may be absent, as the argument is partial. Undefined is then stored, no entry
   * matches it, and the dropdown falls back to null with its placeholder.
   */
  chooseCutOff = ({ value }: Partial<(typeof cutOffs)[number]>) =>
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_CUT_OFF_TIME]: value });

  renderCutOff() {
    return (
      <WView style={styles.cutOff}>
        <WRow dial={4} spaceBetween>
          <WText type="label">Cut-off Time</WText>
          <DropDownInput
            categories={cutOffs}
            value={cutOffs.find(({ value }) => value === this.props.cutOff) ?? null}
            placeholder="Select time"
            onChange={this.chooseCutOff}
            style={styles.hours}
          />
        </WRow>
        <WText type="tag" lines={0} color={Colors.darkRed}>
          If Buyer fails to accept the order with in the selected time frame, order will be auto
          cancelled
        </WText>
      </WView>
    );
  }

  /**
   * With an address added by the seller, what remains is the notice, if there is one, and the
   * option to collect directly. The heading, the question, the gateway and the cut-off time all
   * need the buyer's part.
   */
  override render() {
    const { isByBuyer, mode, hasGateway, courierNotice } = this.props;
    return (
      <>
        {isByBuyer && <Heading title="ORDER PAYMENT" />}
        {!!courierNotice && (
          <WText type="tag" center lines={0} accessibilityRole="alert" style={styles.notice}>
            {courierNotice}
          </WText>
        )}
        <WView accessibilityRole="radiogroup" style={styles.box}>
          {isByBuyer && <WText type="label">How will buyer pay for order ?</WText>}
          {isByBuyer && hasGateway && (
            <RadioOption
              label="Via TOVI Payment Gateway"
              note="( Card / NEFT / UPI / Wallets )"
              isChosen={mode === 'tovi'}
              onPress={() => this.choose('tovi')}
            />
          )}
          <RadioOption
            label="I Will Collect Payment Directly"
            note="( Share your payment details with buyer )"
            isChosen={mode === 'self'}
            onPress={() => this.choose('self')}
          />
        </WView>
        {isByBuyer && this.renderCutOff()}
      </>
    );
  }
}

/**
 * Takes no props from its parent: everything comes from the store, so the slices must be filled
 * before it can show more than the defaults.
 */
export const PaymentChoice = connector(PaymentChoiceView);

const styles = StyleSheet.create({
  notice: {
    padding: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(8),
    color: Colors.white,
    backgroundColor: Colors.red,
  },
  box: {
    gap: Utils.scaleSize(4),
    padding: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
  cutOff: { gap: Utils.scaleSize(6) },
  hours: { width: Utils.scaleSize(140) },
});

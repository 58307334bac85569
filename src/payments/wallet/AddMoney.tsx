/*
 * Lets a seller type or pick an amount to add to the wallet and takes it to the payment page. The
 * amount stays text in component state from the first key press until it is passed on; the
 * balance, the offer, the minimum and the loading flag come from the store. Each render checks the
 * amount against the minimum once and uses the result for both the red border and the button. No
 * money moves here: the page only hands the amount to PaymentMethod.
 */
import { Component } from 'react';
import { Image, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { addMoneySlice, ruduRaduzuSlice, settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images, Strings } from '@/ui/assets';
import { amountInput, FormScroll } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, SideButton, WRow, WText, WTextInput, WView } from '@/ui/widgets';

import { walletAmount } from './history';
import { OfferStrip } from './OfferStrip';
import { TopUpSummary } from './TopUpSummary';
import { getWalletDATA } from './WalletActions';

const connector = connect(
  (state: RootState) => {
    const topUp = addMoneySlice.read(state);
    // Without a configured minimum the limit is 0, so an amount such as 1 is accepted.
    const { minimumRechargeAmount = 0 } = settingsSlice.read(state)[AppConstants.SETTINGS_DATA];
    return {
      ruduraduzu_data: ruduRaduzuSlice.read(state)[AppConstants.RUDURADUZU_DATA],
      addmoney_request_loading: topUp[AppConstants.ADDMONEY_REQUEST_LOADING],
      minimumRechargeAmount,
    };
  },
  { firebaseAnalyticsAction, getWalletDATA },
);

/**
 * These are strings because a press puts them into the same state as typed text, where they
 * replace what was entered before.
 */
const QUICK_AMOUNTS = ['500', '1000', '2000'];

/**
 * Each note is also its own React key, so no two may have the same text.
 */
const notes = [
  'In accordance with RBI guidelines, Tovi money cannot be transferred to your bank account.',
  'Tovi wallet can be used for your delivery charges',
];

/**
 * An empty string means that nothing has been entered yet, which the page treats differently from
 * an amount that is too small.
 */
interface State {
  inputAmount: string;
}

/** A seller chooses how much to add to the wallet. */
class AddMoneyView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AddMoney'>,
  State
> {
  override state: State = { inputAmount: '' };

  /**
   * The text field and the quick buttons both end here, so a picked amount is checked just like a
   * typed one.
   */
  onChangeText = (inputAmount: string) => this.setState({ inputAmount });

  /** The payment needs the bonus as it is now. */
  watchLeaving = () => () => void this.props.getWalletDATA({ status: '' });

  /**
   * The amount is passed on as the text in the field, not as a number. The button that calls this
   * is disabled for empty and too small amounts, and no second check is made here.
   */
  pay = () => {
    this.props.firebaseAnalyticsAction('Wallet_add_money_2', 'AddMoney');
    this.props.navigation.navigate('PaymentMethod', { amount: this.state.inputAmount });
  };

  /**
   * The verdict comes in as an argument and is not worked out again, so the border cannot disagree
   * with the button.
   */
  renderAmount(isTooSmall: boolean) {
    return (
      <WView style={styles.card}>
        <WText type="heading" accessibilityRole="header">
          Enter Amount
        </WText>
        <WText type="tag" lines={0} color={Colors.red}>
          Minimum recharge amount ₹{this.props.minimumRechargeAmount}
        </WText>
        <WRow dial={4} style={[styles.box, isTooSmall && styles.refused]}>
          <WText type="display">₹</WText>
          <WTextInput
            {...amountInput}
            placeholderName=""
            accessibilityLabel="Amount"
            value={this.state.inputAmount}
            onChangeText={this.onChangeText}
            style={styles.amount}
          />
        </WRow>
        <WRow style={styles.quick}>
          {QUICK_AMOUNTS.map((amount) => (
            <WView key={amount} style={styles.quickAmount}>
              <SideButton label={`+₹${amount}`} onPress={() => this.onChangeText(amount)} />
            </WView>
          ))}
        </WRow>
      </WView>
    );
  }

  override render() {
    // The wallet's parts are read with optional access, so the page can be drawn before they have
    // loaded; the balance then goes to walletAmount as undefined.
    const { ruduraduzu_data: wallet, minimumRechargeAmount } = this.props;
    const { inputAmount } = this.state;
    // With a minimum of 100, "99" is refused and "100" passes. The empty text is excluded first,
    // because Number('') is 0 and the box would be red before anything was typed.
    const isTooSmall = inputAmount !== '' && Number(inputAmount) < minimumRechargeAmount;
    // An empty amount disables the button without turning the box red, and a top-up request under
    // way disables it too. The focus handler does no work when called; it returns a function, and
    // that one reloads the wallet.
    return (
      <Page title={Strings.add_money} onFocus={this.watchLeaving}>
        <FormScroll>
          <WView style={styles.content}>
            <OfferStrip offer={wallet.appSettings?.walletOffer} />
            <WRow dial={4} style={styles.wallet}>
              <Image source={Images.ToviImage} style={styles.logo} />
              <WView flex>
                <WText type="heading">Tovi Wallet</WText>
                <WText type="body" lines={0}>
                  {`Available Balance :   ₹\u00a0${walletAmount(wallet.vendorDetails?.walletBalance)}`}
                </WText>
              </WView>
            </WRow>
            {this.renderAmount(isTooSmall)}
            <TopUpSummary
              amount={inputAmount}
              bonusFrequency={wallet.appSettings?.bonusFrequency}
            />
            <MainButton
              label={Strings.add_money}
              disabled={!inputAmount || isTooSmall || this.props.addmoney_request_loading}
              onPress={this.pay}
            />
            <WView style={styles.notes}>
              <WText type="label">Note :</WText>
              {notes.map((note) => (
                <WText key={note} type="note" lines={0}>
                  • {note}
                </WText>
              ))}
            </WView>
          </WView>
        </FormScroll>
      </Page>
    );
  }
}

/**
 * The connected component is the one that navigation should use, since the view alone lacks the
 * store's values and actions.
 */
export const AddMoney = connector(AddMoneyView);

/**
 * The refused style only changes the border colour, and it works because it comes after box in the
 * style array, where the later entry wins.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
  wallet: { gap: Utils.scaleSize(12) },
  logo: { width: 56, height: 56, borderRadius: 12 },
  card: {
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(14),
    borderRadius: 14,
    backgroundColor: Colors.lightPurple,
  },
  box: {
    minHeight: 56,
    paddingHorizontal: Utils.scaleSize(12),
    borderWidth: 1.5,
    borderColor: Colors.primary,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  refused: { borderColor: Colors.red },
  amount: { fontSize: Utils.scaleSize(22) },
  quick: { flexWrap: 'wrap', gap: Utils.scaleSize(8) },
  quickAmount: { flexGrow: 1 },
  notes: { gap: Utils.scaleSize(4) },
});

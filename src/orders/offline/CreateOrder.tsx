/*
 * Runs the page on which a seller makes an offline order, from an emptied form to the dialog that
 * reports the result. PROCEED has the Form check its fields, then the terms are tested, and then
 * the path splits: a seller who enters the address goes on to a confirmation screen, while
 * otherwise placeOrder is called here. Its outcome is kept in state and shown by OutcomeAlert,
 * whose buttons decide where to go next. A missing courier balance comes from the store instead
 * and takes precedence over an outcome that isn't a success.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { getToviDeliveryAvailability } from '@/calls/DeliveryActions';
import { AppConstants } from '@/model/constants';
import { EnvironmentConfig } from '@/services/config';
import { onNavigate, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { getVendorPermission } from '@/session/VendorPermissionActions';
import { signedIn } from '@/state/signedIn';
import {
  addOrderSlice,
  deviceSlice,
  settingsSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { InvoiceAlert } from '@/ui/alerts';
import { Form, FormScroll, type FormHandle } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { MainButton, WView } from '@/ui/widgets';

import { OwnPlace } from '../OwnPlace';
import { AddOrder } from './AddOrder';
import { openExistingOrder, openSellersOrders } from './existingOrder';
import { emptyOfflineForm, findOfflineErrors, offlineForm } from './offlineForm';
import { sendOrderLink } from './orderLinkOffer';
import { OutcomeAlert } from './OutcomeAlert';
import { placeOrder, type Attempt } from './placeOrder';
import { TermsLine } from './TermsLine';

function mapStateToProps(state: RootState) {
  const form = addOrderSlice.read(state);
  const shopping = shoppingSlice.read(state);
  // The flag and the message must both be there. A message left behind with the flag off gives an
  // empty string, which the page reads as no lack of balance.
  const isBalanceInsufficient =
    shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_IS_BALANCE_INSUFFICIENT];
  return {
    user: signedIn(state),
    isInCall: deviceSlice.read(state)[AppConstants.DEVICE_IS_VIDEO_CALL],
    supportNumber: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].supportCenterNumber ?? '',
    isBySeller: form[AppConstants.ADD_ORDER_ADD_ADDRESS] === 'seller',
    isLoading: form[AppConstants.ADD_ORDER_REQUEST_LOADING],
    order: form[AppConstants.ADD_ORDER_DATA],
    missingBalance:
      (isBalanceInsufficient && shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING]) ||
      '',
  };
}

const connector = connect(mapStateToProps, {
  emptyOfflineForm,
  firebaseAnalyticsAction,
  getToviDeliveryAvailability,
  getVendorPermission,
  placeOrder,
  sendOrderLink,
  updateAddOrderUIConstraints,
  webEngageEventsLog,
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'CreateOrder'>;

interface State {
  /**
   * The page tests this value; toggleTerms copies each change to the slice.
   */
  isTermsAndConditionsSelected: boolean;
  /** Asks for the terms to be accepted. */
  isInvoiceModal: boolean;
  /**
   * Undefined means there is no result to report. Its status picks the next step, and isAnswered
   * tells whether an answer came back.
   */
  outcome?: Attempt | undefined;
  /**
   * Matters after a success, where it decides whether the button also sends the link.
   */
  isWhatsAppChecked: boolean;
}

/** A seller makes an order outside a call, for a buyer who gets it as a link. */
class CreateOrderView extends Component<Props, State> {
  override state: State = {
    isTermsAndConditionsSelected: true,
    isInvoiceModal: false,
    isWhatsAppChecked: false,
  };

  private readonly form = createRef<FormHandle>();
  /**
   * One instance for the life of the page: the search starts on mount, and placeOrder gets the
   * same object later.
   */
  private readonly place = new OwnPlace();

  override componentDidMount() {
    // Comes before anything is entered, so values of an earlier order don't carry over.
    this.props.emptyOfflineForm();
    void this.place.find();
    // Without a latitude for the store the dialog appears at once, before the seller fills in the
    // form.
    if (!this.props.user.storeAddress?.latitude) this.refuse();
  }

  /** A call asks the courier for itself, and leaves the answers where this page has its own. */
  override componentDidUpdate({ isInCall }: Props) {
    // True just at the update where the call ends, so the questions are asked once more then and
    // not on every render.
    if (isInCall && !this.props.isInCall) this.init();
  }

  /** It goes before everything else, but for an order that was made. */
  get missingBalance() {
    return this.state.outcome?.status === AppConstants.SUCCESS ? '' : this.props.missingBalance;
  }

  /**
   * Runs on each focus as well as after a call. Neither answer is awaited here; the balance
   * message reaches the page through the store.
   */
  init = () => {
    const { _id, role } = this.props.user;
    void this.props.getVendorPermission(role);
    void this.props.getToviDeliveryAvailability('', _id, _id, '', '', 'Offline');
  };

  refuse() {
    const message = `Your store address is incomplete. To update your address and proceed with the order, kindly contact customer care.

Phone number: ${this.props.supportNumber}
Email: ${EnvironmentConfig.support_email}`;
    // Marked as answered so that the dialog's button goes back instead of returning to the form.
    this.setState({ outcome: { status: AppConstants.ERROR, message, isAnswered: true } });
  }

  toggleTerms = () => {
    const isSelected = !this.state.isTermsAndConditionsSelected;
    this.setState({ isTermsAndConditionsSelected: isSelected });
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_TERMS_AND_CONDITIONS]: isSelected,
    });
  };

  showTerms = () => this.props.navigation.navigate('TermsAndConditions');

  closeInvoiceModal = () => this.setState({ isInvoiceModal: false });

  onProceed = () => {
    // Nothing happens while the form isn't mounted or when its check fails.
    if (this.form.current?.check()) void this.handleConfirm();
  };

  /**
   * The terms come before the split, so neither path can be taken without them.
   */
  handleConfirm = async () => {
    this.props.firebaseAnalyticsAction('Offline_buyer_order_proceed');
    if (!this.state.isTermsAndConditionsSelected) {
      this.setState({ isInvoiceModal: true });
    } else if (this.props.isBySeller) {
      // No order is placed on this path; the confirmation screen takes over.
      this.props.navigation.navigate('DrawerConfirmOfflineOrderDetail');
      this.props.webEngageEventsLog('Submit order');
    } else {
      this.props.webEngageEventsLog('Confirm order');
      const outcome = await this.props.placeOrder(this.place);
      // Without a connection, its own notice has told.
      if (outcome.isAnswered || outcome.message) this.setState({ outcome });
    }
  };

  /**
   * Builds on the previous state, so two quick presses cancel each other out.
   */
  toggleWhatsApp = () =>
    this.setState(({ isWhatsAppChecked }) => ({ isWhatsAppChecked: !isWhatsAppChecked }));

  /**
   * Clears the WhatsApp choice too, so each new outcome begins unchecked.
   */
  closeOutcome = () => this.setState({ outcome: undefined, isWhatsAppChecked: false });

  openExisting = () => {
    this.closeOutcome();
    openExistingOrder(this.props.navigation, this.props.order);
  };

  /**
   * One button serves every dialog, so the step is chosen in order: missing balance, error,
   * existing order, success. An answered error goes back; an unanswered one just closes, and the
   * form stays for another try.
   */
  onPressSingleClose = async () => {
    const { navigation } = this.props;
    // Read before closeOutcome, because that clears the outcome and the checkbox, and the getter
    // itself depends on the outcome.
    const { missingBalance } = this;
    const { outcome, isWhatsAppChecked } = this.state;
    this.closeOutcome();
    if (missingBalance) {
      // The order page is replaced first, so going back from adding money doesn't lead to it.
      navigation.replace('RuduRaduzu');
      onNavigate('AddMoney');
    } else if (outcome?.status === AppConstants.ERROR) {
      if (outcome.isAnswered) navigation.goBack();
    } else if (outcome?.status !== AppConstants.SUCCESS) {
      // Reached by any status that is neither an error nor a success, and also when there is no
      // outcome at all.
      this.openExisting();
    } else if (!isWhatsAppChecked || (await this.props.sendOrderLink())) {
      openSellersOrders(navigation);
    } else {
      // The next order starts with a form of its own.
      navigation.replace(this.props.route.name);
    }
  };

  onCross = () => {
    const { outcome } = this.state;
    this.closeOutcome();
    // What was typed can be sent again.
    if (outcome?.isAnswered !== false) openSellersOrders(this.props.navigation);
  };

  renderAlerts() {
    return (
      <>
        <OutcomeAlert
          outcome={this.state.outcome}
          missingBalance={this.missingBalance}
          isWhatsAppChecked={this.state.isWhatsAppChecked}
          onWhatsAppPress={this.toggleWhatsApp}
          onOpenExisting={this.openExisting}
          onPress={() => void this.onPressSingleClose()}
          onCross={this.onCross}
        />
        <InvoiceAlert
          isModalVisible={this.state.isInvoiceModal}
          isFailed
          description="KINDLY ACCEPT ALL TERMS AND CONDITIONS TO PROCEED WITH THE ORDER"
          isShowSingleBtn
          singleBtnTxt="OK"
          onPressSingleClose={this.closeInvoiceModal}
        />
      </>
    );
  }

  override render() {
    // The Form hands its field function to AddOrder, while the terms stay outside it and are
    // therefore tested in handleConfirm, not by check.
    const { navigation, isLoading } = this.props;
    return (
      <Page
        title="NEW ORDER"
        onFocus={this.init}
        foot={<MainButton label="PROCEED" onPress={this.onProceed} isLoading={isLoading} />}
      >
        <FormScroll>
          <WView style={styles.content}>
            <Form ref={this.form} of={offlineForm} errorsOf={findOfflineErrors}>
              {(field) => <AddOrder navigation={navigation} field={field} />}
            </Form>
            <TermsLine
              isAccepted={this.state.isTermsAndConditionsSelected}
              onPress={this.toggleTerms}
              onShowTerms={this.showTerms}
            />
          </WView>
        </FormScroll>
        {this.renderAlerts()}
      </Page>
    );
  }
}

export const CreateOrder = connector(CreateOrderView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(16) },
});

/*
 * Runs the page on which a buyer requests a delivery from a shop, in two stages within one
 * component: the form, then the choice of payment. The request's data live in pickUpForm, while
 * the stage, the terms and a failed address load are local state. A new address, weight or shop
 * triggers an estimate, and the resulting price returns through the connector. onConfirm decides
 * whether to ask something, move to the payment stage or place the order, and onStatus then opens
 * the payment or leaves the page.
 */
import { Component, createRef } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { Corrections } from '@/location/book/Corrections';
import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import type { StoreRecord } from '@/model/records/shops';
import { openOrders, ordersOfBuyer } from '@/orders/openOrders';
import { OwnPlace } from '@/orders/OwnPlace';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { getVendorNearMeList } from '@/shops/ShopListActions';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { userPickUpOrderSlice } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';
import { FormScroll } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { Toast, WView } from '@/ui/widgets';

import {
  createOrder,
  getUserSavedAddress,
  getUsersCoinsBalance,
  SERVER_ERROR,
  userPickUpDeliveryEstimate,
} from '../PickUpOrderActions';
import { DropLocation } from './DropLocation';
import { PaymentChoice } from './PaymentChoice';
import { pickUpPrice } from './pickUpPrice';
import { RequestAlerts } from './alerts/RequestAlerts';
import { RequestFoot } from './RequestFoot';
import { RequestForm } from './RequestForm';
import { ask, Questions, pickUpForm, startRequest } from './pickUpForm';

/**
 * One shared object instead of a new {} per call, because connect compares props by reference and
 * would otherwise redraw the page after each change in the store.
 */
const NO_SHOP = {};

const connector = connect(
  (state: RootState) => {
    const request = userPickUpOrderSlice.read(state);
    const form = pickUpForm.read(state);
    const { address, addresses, weight, detail, value, coins } = form;
    // isLoading covers both sending and cancelling an order, so the loader and the button show
    // either of them.
    return {
      ...pickUpPrice(state),
      shop: (form.shop ?? NO_SHOP) as StoreRecord,
      address,
      hasChoice: addresses.length > 1,
      weight,
      knowsCoins: coins !== '',
      detail,
      value,
      isLoading:
        request[AppConstants.USER_PICK_UP_ORDER_REQUEST_LOADING] ||
        request[AppConstants.USER_PICK_UP_ORDER_CANCEL_LOADING],
    };
  },
  {
    ask,
    checkAppLocation,
    createOrder,
    firebaseAnalyticsAction,
    getUserSavedAddress,
    getUsersCoinsBalance,
    getVendorNearMeList,
    startRequest,
    userPickUpDeliveryEstimate,
    webEngageEventsLog,
    write: pickUpForm.write,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'UserPickUpOrder'>;

interface State {
  /** The choice of how to pay has taken the form's place. */
  show_payment_option: boolean;
  isTermsAndConditionsSelected: boolean;
  /** The saved addresses are not known. */
  hasFailed: boolean;
}

/** A buyer has a parcel picked up at a shop and brought to him. */
class UserPickUpOrderView extends Component<Props, State> {
  /**
   * The terms start out accepted, so the question about them comes up only after the buyer has
   * unticked them.
   */
  override state: State = {
    show_payment_option: false,
    isTermsAndConditionsSelected: true,
    hasFailed: false,
  };

  private readonly toast = createRef<Toast>();
  private readonly place = new OwnPlace();

  /**
   * The addresses, the coins and the buyer's own place are fetched side by side without waiting,
   * so the form can be used before they arrive and must cope with each of them missing.
   */
  override componentDidMount() {
    this.props.startRequest();
    void this.loadAddresses();
    void this.props.getUsersCoinsBalance();
    void this.place.find();
  }

  override componentDidUpdate({ address, weight, shop }: Props) {
    const { props } = this;
    // The address is compared by reference, so a corrected copy leads to a new estimate, while the
    // shop goes by _id, so a fresh record of the same shop does not. Only what the estimate
    // depends on belongs here: comparing its result, such as the price, would make each answer
    // trigger the next request.
    const isSame =
      address === props.address && weight === props.weight && shop._id === props.shop._id;
    // With no zipcode there is nothing to estimate yet; the first request goes out once an address
    // has been filled in.
    if (!isSame && props.address.zipcode) this.estimate();
  }

  /**
   * Clears the failure first, so the notice disappears while a retry is running. A falsy reply
   * counts as a failure and brings it back.
   */
  loadAddresses = async () => {
    this.setState({ hasFailed: false });
    const reply = await this.props.getUserSavedAddress();
    this.setState({ hasFailed: !reply });
  };

  /**
   * Replaces the address in the form, which componentDidUpdate notices and answers with a new
   * estimate.
   */
  onCorrect = (address: SavedAddress) => this.props.write({ address });

  /**
   * Serves both the automatic estimate after a change and the retry in the foot.
   */
  estimate = () => void this.props.userPickUpDeliveryEstimate();

  showToast = (message: string) => this.toast.current?.ShowToastFunction(message);

  /**
   * Reached from onConfirm and from the alerts through onProceed. A balance that is still unknown
   * is requested again, because the coins option displays it.
   */
  showPayment = () => {
    this.setState({ show_payment_option: true });
    if (!this.props.knowsCoins) void this.props.getUsersCoinsBalance();
  };

  /**
   * Works from the previous state, so two quick taps cancel each other out even when React batches
   * them.
   */
  toggleTerms = () =>
    this.setState(({ isTermsAndConditionsSelected: isSelected }) => ({
      isTermsAndConditionsSelected: !isSelected,
    }));

  readTerms = () => this.props.navigation.navigate('TermsAndConditions', { createdBy: 'buyer' });

  /**
   * The map opens only if the location check succeeds. The event is recorded after that, so
   * refused checks do not count as entering an address.
   */
  checkAppLocation = async (event: 'enter_drop_location' | 'add_new_address') => {
    if (!(await this.props.checkAppLocation())) return;
    this.props.navigation.navigate('AddressMapView', {
      screenType: 'UserPickUpOrder',
      addressAddedBy: 'buyer',
      headerTitle: 'ADD DELIVERY ADDRESS',
      selectTitle: 'SELECT DELIVERY LOCATION',
    });
    this.props.firebaseAnalyticsAction(event);
  };

  enterAddress = () => void this.checkAppLocation('enter_drop_location');

  addAddress = () => void this.checkAppLocation('add_new_address');

  viewAddresses = () => {
    const choice = { from: 'UserPickUpOrder', addressAddedBy: 'buyer' } as const;
    this.props.navigation.navigate('ChangeAddress', choice);
    this.props.firebaseAnalyticsAction('view_all_addresses');
  };

  leaveForOrders = () => openOrders(this.props.navigation, ordersOfBuyer);

  /**
   * createOrder is given nothing but the place, so the coins have to be written to the form before
   * it is called. The analytics calls that follow do not wait for its outcome. The price is
   * reported in whole rupees, cut and not rounded: 59.9 becomes 59.
   */
  handleConfirm(event: 'confirm_free_delivery' | 'buyer_pay_now') {
    const { shop, detail, payable, coinsToUse } = this.props;
    this.props.write({ coinsToUse });
    void this.props.createOrder(this.place.current);
    this.props.firebaseAnalyticsAction(event);
    this.props.webEngageEventsLog('Order Placed', {
      'Shop name': shop.storeName,
      Products: detail,
      Price: Math.trunc(payable),
      'Used coins': coinsToUse,
    });
  }

  /**
   * Handles the main button in both stages, and the order of the tests is the rule. The address
   * and the terms come first, so no order goes out without them. With a price of 0 the first press
   * places the order; with a price of 80 the first press opens the payment choice and the second
   * places the order.
   */
  onConfirm = () => {
    const { address, price, isBeyondLimit, shop, detail, value } = this.props;
    if (!address.zipcode) return this.props.ask(Questions.noAddress);
    if (!this.state.isTermsAndConditionsSelected) return this.props.ask(Questions.noTerms);
    if (!price) return this.handleConfirm('confirm_free_delivery');
    // Has to stand before the limit check. onProceed leads to the payment stage, and with the two
    // tests swapped a press there could ask about the limit again instead of placing the order.
    if (this.state.show_payment_option) return this.handleConfirm('buyer_pay_now');
    if (isBeyondLimit) return this.props.ask(Questions.beyondLimit);
    this.showPayment();
    this.props.firebaseAnalyticsAction('confirm_delivery');
    this.props.webEngageEventsLog('order initiate', {
      'Parcel details': detail,
      'Shop name': shop.storeName,
      address,
      'Approx Value': Math.trunc(Number(value)),
    });
  };

  onStatus = ({ status, message }: SeenStatus) => {
    const { navigation, due } = this.props;
    // The payment page opens only if something is left to pay in money. An order settled fully by
    // coins, or free of charge, has nothing due and skips it. The amount travels as text with two
    // decimals, so 60 becomes '60.00'.
    if (status === AppConstants.SUCCESS && due) {
      const payment = { amount: due.toFixed(2), pickUpBy: 'User' } as const;
      onceInView(navigation, () => navigation.navigate('PaymentMethod', payment));
    }
    // A server error without a message raises no alert here.
    if (status === SERVER_ERROR && message) alertAfterCalls({ title: message });
    if (status === 'OrderPickedUp') void this.props.getVendorNearMeList();
    // A cancelled order sends the buyer on to his orders and reloads the list of shops; a
    // picked-up order reloads the list as well but stays on this page.
    if (status === AppConstants.DELETE) {
      onceInView(navigation, this.leaveForOrders);
      void this.props.getVendorNearMeList();
    }
  };

  /**
   * The form is unmounted while the payment choice is shown. Its entries survive because they are
   * kept in pickUpForm, and the tick for the terms because it is kept in this component.
   */
  renderForm() {
    return (
      <RequestForm
        shop={this.props.shop}
        showToast={this.showToast}
        dropLocation={
          <DropLocation
            address={this.props.address}
            hasChoice={this.props.hasChoice}
            hasFailed={this.state.hasFailed}
            onRetry={() => void this.loadAddresses()}
            onEnter={this.enterAddress}
            onAdd={this.addAddress}
            onViewAll={this.viewAddresses}
          />
        }
        isTermsAndConditionsSelected={this.state.isTermsAndConditionsSelected}
        onToggleTerms={this.toggleTerms}
        onReadTerms={this.readTerms}
      />
    );
  }

  override render() {
    const { shop, price, isLoading, navigation } = this.props;
    // The button's label depends on the price as well as on the stage: if the price is 0 during
    // the payment stage, it reads 'INITIATE DELIVERY', in line with onConfirm, which then places
    // the order as a free one.
    const { show_payment_option } = this.state;
    // Only the content of the scroll area changes with the stage. Corrections, RequestAlerts and
    // OnStatus stay mounted throughout, so corrected addresses, questions and order statuses are
    // dealt with in either stage.
    return (
      <Page
        title={show_payment_option ? 'MAKE PAYMENT' : 'PLACE ORDER'}
        foot={
          <RequestFoot
            label={show_payment_option && price ? 'PAY NOW' : 'INITIATE DELIVERY'}
            isLoading={isLoading}
            onPress={this.onConfirm}
            onEstimate={this.estimate}
          />
        }
      >
        <WView flex>
          <FormScroll>
            {show_payment_option ? <PaymentChoice shop={shop} /> : this.renderForm()}
          </FormScroll>
          {isLoading && <CustomLoader isAbove />}
        </WView>
        <Corrections address={this.props.address} onCorrect={this.onCorrect} />
        <Toast ref={this.toast} />
        <RequestAlerts
          shop={shop}
          onEnterAddress={this.enterAddress}
          onProceed={this.showPayment}
          onBack={navigation.goBack}
          onLeave={this.leaveForOrders}
        />
        <OnStatus
          slice={userPickUpOrderSlice}
          field={AppConstants.USER_PICK_UP_ORDER_REQUEST_STATUS}
          do={this.onStatus}
        />
      </Page>
    );
  }
}

export const UserPickUpOrder = connector(UserPickUpOrderView);

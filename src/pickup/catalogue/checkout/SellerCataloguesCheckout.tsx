/*
 * Works out whether and at what charge a cart can be delivered, then places the order. On opening,
 * init renews the shop's terms and, unless delivery is free everywhere, asks for an estimate by
 * weight. The estimate in the state and the terms in the store together decide the charge, the
 * address problem and whether the button works. A placed order leads to the payment page or, for
 * cash, to an alert that opens the orders. A refusal makes the cart and then the estimate be read
 * again.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { Corrections } from '@/location/book/Corrections';
import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import type { WebsiteOrderServiceability } from '@/model/records/shops';
import { openOrders, ordersOfBuyer } from '@/orders/openOrders';
import { FactLine } from '@/orders/parts/FactLine';
import { goodsAmount } from '@/orders/rules';
import { onceInView, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { isAnswer } from '@/state/requests';
import { sellerCatalogSlice, updateCataloguesUIConstraints } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { RadioList } from '@/ui/forms';
import { Page } from '@/ui/pages';
import { Line } from '@/ui/lists';
import { MainButton, WText, WView } from '@/ui/widgets';

import { PriceDetails } from '../cart/PriceDetails';
import { cartContents, priceOf, productsOf, totalsOf } from '../cartRules';
import { refreshCart, refreshShop } from '../CatalogueActions';
import {
  createOrder,
  sellerCataloguesDeliveryEstimate,
  type EstimateOutcome,
} from '../CatalogueOrderActions';
import { AddressCard } from './AddressCard';
import { CheckoutCart } from './CheckoutCart';

const { ERROR, SUCCESS } = AppConstants;

const NOT_ON_MAP = 'This address is not on the map. Please choose another one.';

const NOT_SERVED = 'Currently, we are not serving in this area.';

/**
 * Each text is both the label of an option and the value that the list reports, which
 * onPaymentChange compares.
 */
const PREPAID = 'Prepaid';
const CASH = 'Cash on Delivery';

/**
 * One shared object, since a new {} in each mapping would differ from the last and redraw the page
 * on every store change.
 */
const NO_TERMS: WebsiteOrderServiceability = {};

const connector = connect(
  (state: RootState) => {
    const catalogue = sellerCatalogSlice.read(state);
    return {
      loading: catalogue[AppConstants.SELLER_CATALOG_REQUEST_LOADING],
      cart_data: cartContents(catalogue[AppConstants.SELLER_CATALOG_CART_DATA]),
      delivery_address: catalogue[AppConstants.SELLER_CATALOG_DELIVERY_ADDRESS],
      delivery_amount: catalogue[AppConstants.SELLER_CATALOG_DELIVERY_AMOUNT],
      terms: catalogue.shop?.websiteOrderServiceability ?? NO_TERMS,
    };
  },
  {
    createOrder,
    refreshCart,
    refreshShop,
    sellerCataloguesDeliveryEstimate,
    updateCataloguesUIConstraints,
  },
);

interface State {
  /**
   * Cash on delivery; it also decides the payment type, the button's label and what follows a
   * success.
   */
  is_cod: boolean;
  /** What is known of the courier's charge. */
  estimate: 'asked' | 'notOnMap' | EstimateOutcome;
  /** Why the courier doesn't go there. */
  estimationMessage: string;
  /** What the shop no longer has as it was ordered. */
  changes: string[];
}

/** The last look at an order from a catalogue, before it is placed or paid. */
class SellerCataloguesCheckoutView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SellerCataloguesCheckout'>,
  State
> {
  /**
   * Starting as 'asked' keeps the button loading from the first drawing on, before init has run.
   */
  override state: State = {
    is_cod: false,
    estimate: 'asked',
    estimationMessage: '',
    changes: [],
  };

  override componentDidMount() {
    void this.init();
  }

  init = async () => {
    this.setState({ estimate: 'asked' });
    // Without current terms no charge can be told, so this ends as an error that the retry below
    // the cart can repeat.
    if (!(await this.props.refreshShop())) return this.setState({ estimate: ERROR });

    // Read after the await, because the terms held before it may be out of date.
    const { freeDelivery, panIndiaDelivery } = this.props.terms;
    // Free everywhere means that the courier's answer could change neither the charge nor the
    // outcome. Free delivery alone isn't enough: the address might still be out of reach.
    if (freeDelivery && panIndiaDelivery) return this.setState({ estimate: SUCCESS });
    const { weight } = totalsOf(this.props.cart_data);
    // The callback brings the outcome and a text. A missing text becomes '', which also clears the
    // message of an earlier address.
    const isAsked = await this.props.sellerCataloguesDeliveryEstimate(
      weight,
      (estimate, _data, text = '') => this.setState({ estimate, estimationMessage: text }),
    );
    // False means that no request was made for want of a place on the map; the buyer then has to
    // pick another address.
    if (!isAsked) this.setState({ estimate: 'notOnMap' });
  };

  /** Something may cost more by now, or be sold out. */
  readAnew = async () => {
    // Blocks ordering at once, while the cart is still being compared with the shop.
    this.setState({ estimate: 'asked' });
    // Has to finish before init, which weighs the cart: counts lowered to the stock make for a
    // lighter parcel.
    this.setState({ changes: await this.props.refreshCart() });
    await this.init();
  };

  onCorrect = (address: SavedAddress) => {
    this.props.updateCataloguesUIConstraints({
      [AppConstants.SELLER_CATALOG_DELIVERY_ADDRESS]: address,
    });
    // The new address is in the store by now, and an estimate made for the old one no longer
    // holds.
    void this.init();
  };

  /** Addresses that the courier doesn't reach can have a flat charge. */
  get isSentByPost() {
    // Needs the courier's refusal as well as the shop's offer; an address within reach is charged
    // at the estimate even if the shop sends everywhere.
    const { panIndiaDelivery } = this.props.terms;
    return this.state.estimate === 'AreaNotServiceable' && Boolean(panIndiaDelivery);
  }

  /** Without a charge there is no sum that a buyer could agree to. */
  get canOrder() {
    // Rules out 'asked', 'notOnMap' and an error, and an unserved area unless the shop sends
    // everywhere.
    const isPriced = this.state.estimate === SUCCESS || this.isSentByPost;
    return isPriced && this.props.cart_data.length > 0;
  }

  /**
   * Free delivery comes before both charges. Otherwise, with a flat charge of 60 and an estimate
   * of 45, an address out of the courier's reach costs 60 and one within it 45.
   */
  get deliveryCharge(): number {
    const { freeDelivery, panIndiaDeliveryCharges = 0 } = this.props.terms;
    if (freeDelivery) return 0;
    return this.isSentByPost ? panIndiaDeliveryCharges : this.props.delivery_amount;
  }

  /**
   * Only what another address could solve is told here. A failed estimate gives undefined, as it
   * has its own notice with a retry.
   */
  get problem(): string | undefined {
    const { estimate, estimationMessage } = this.state;
    if (estimate === 'notOnMap') return NOT_ON_MAP;
    if (estimate !== 'AreaNotServiceable' || this.isSentByPost) return undefined;
    return estimationMessage || NOT_SERVED;
  }

  onPaymentChange = (choice: string) => this.setState({ is_cod: choice === CASH });

  /**
   * The amount is the total with delivery, as shown to the buyer, and goes to the payment page.
   * The order itself gets goods and delivery as separate sums.
   */
  onProceed = (amount: number) => {
    const { cart_data, navigation } = this.props;
    const { is_cod } = this.state;
    const { total_amount, weight } = totalsOf(cart_data);
    void this.props.createOrder(
      {
        cart_data,
        paymentType: is_cod ? 'SelfPayment' : 'ToviPayment',
        orderAmount: total_amount,
        orderWeight: weight,
        estimationCost: this.deliveryCharge,
      },
      (outcome, reply) => {
        // Without an answer, what is missing may have gone into this very order.
        const isRefused = outcome === ERROR && isAnswer(reply);
        if (isRefused) void this.readAnew();
        // A cash order ends here and its success is told by the alert; a prepaid one still has to
        // be paid.
        if (outcome === ERROR || is_cod) return;
        const payment = { amount, from: 'microwebsite' } as const;
        onceInView(navigation, () => navigation.navigate('PaymentMethod', payment));
      },
    );
  };

  /** Leaves the catalogue for the orders; the shop's page stays under them. */
  showOrders = () => openOrders(this.props.navigation, ordersOfBuyer);

  /** A failure without a text is that of the connection, which has been told of. */
  alertFor = ({ status, message }: SeenStatus) => {
    const alert = { title: status, storeAlert: true, isShowSingleBtn: true };
    if (status === ERROR && message) {
      return { ...alert, storeComponent: Images.ErrorImageIcon, description: message };
    }
    // A prepaid success gets no alert because the payment page follows it.
    if (status !== SUCCESS || !this.state.is_cod) return undefined;
    return {
      ...alert,
      storeComponent: Images.SuccessTickIcon,
      description: 'Order Placed Successfully!',
      onPressSingleClose: this.showOrders,
    };
  };

  renderPrice(total: number) {
    const { cart_data } = this.props;
    // Delivery and total show a dash until the order is possible, since deliveryCharge already
    // returns a number before the estimate is in. The prices of the goods don't depend on it and
    // stay visible.
    const known = (amount: number) => (this.canOrder ? `₹${amount}` : '–');
    return (
      <PriceDetails>
        {productsOf(cart_data).map(({ _id, productName, quantity, discountedPrice }) => (
          <WView key={_id}>
            <FactLine label={productName} value={`₹${priceOf(discountedPrice, quantity)}`} />
            <WText type="note">Quantity: {quantity}</WText>
          </WView>
        ))}
        <Line />
        <FactLine label="Sub Total" value={`₹${totalsOf(cart_data).total_amount}`} />
        <FactLine label="Delivery Charges" value={known(this.deliveryCharge)} />
        <FactLine type="name" label="Total Amount" value={known(total)} />
      </PriceDetails>
    );
  }

  override render() {
    const { cart_data, delivery_address, loading, navigation } = this.props;
    const { changes, estimate, is_cod } = this.state;
    const { total_amount } = totalsOf(cart_data);
    // Summed by goodsAmount, like the cart's totals, and not with a plain +, which can leave stray
    // decimals in rupee fractions. A charge of 45 and goods for 80.2 make 125.2.
    const total = goodsAmount([{ price: this.deliveryCharge }, { price: total_amount }]);
    return (
      <Page
        title="CHECKOUT"
        foot={
          <>
            {changes.length > 0 && (
              <WText type="label" center lines={5} color={Colors.red}>
                {changes.join('\n')}
              </WText>
            )}
            <MainButton
              label={is_cod ? 'Place Order' : 'Proceed to pay'}
              isLoading={loading || estimate === 'asked'}
              disabled={!this.canOrder}
              onPress={() => this.onProceed(total)}
            />
          </>
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          <AddressCard
            address={delivery_address}
            problem={this.problem}
            onChange={navigation.goBack}
          />
          <CheckoutCart cart={cart_data} />
          {estimate === ERROR && (
            <Failure what="The delivery charge" onRetry={() => void this.init()} />
          )}
          {this.renderPrice(total)}
          <RadioList
            options={[PREPAID, CASH]}
            value={is_cod ? CASH : PREPAID}
            onChange={this.onPaymentChange}
          />
        </ScrollView>
        <Corrections address={delivery_address} onCorrect={this.onCorrect} />
        <StatusAlert
          slice={sellerCatalogSlice}
          field={AppConstants.SELLER_CATALOG_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
        {/* Nothing may change while the order is being made. */}
        <CustomLoader isShowModalLoader isModalVisible={loading} />
      </Page>
    );
  }
}

export const SellerCataloguesCheckout = connector(SellerCataloguesCheckoutView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(14) },
});

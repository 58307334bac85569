/*
 * Draws the form for an offline order: who enters the address, the buyer, the goods, the weight
 * and the payment. Values come in through the field function of the surrounding Form and through
 * addOrderSlice; most handlers write back to that slice, so little is kept in the component. While
 * the seller enters the address, typing a name or phone number asks for matching saved addresses
 * after a short pause. The reply decides whether the suggestions open, and choosing one fills
 * name, phone and address together. Handlers that lead elsewhere close the suggestions first.
 */
import { debounce } from 'es-toolkit/function/debounce';
import { Component } from 'react';
import { Platform, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { checkAppLocation } from '@/location/AddressActions';
import { Corrections } from '@/location/book/Corrections';
import { AppConstants } from '@/model/constants';
import type { SavedAddress } from '@/model/records/locations';
import type { PhoneContact } from '@/model/records/shops';
import { windowSize } from '@/platform/window/window';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { dropReplies, type Outcome } from '@/state/requests';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { FormLine, mobileInput, RadioOption, type FieldsOf } from '@/ui/forms';
import { ContactsButton, fullName, mobileOf } from '@/ui/forms/contacts';
import { WRow, WText, WView } from '@/ui/widgets';

import { localPhone } from '../rules';
import { InventoryList } from '../goods/InventoryList';
import { buyerAddressSuggestions } from '../OrderParameterActions';
import { BuyerAddress } from './BuyerAddress';
import { Heading } from './Heading';
import { isWorthwhile, type OfflineValues } from './offlineForm';
import { ParcelWeight } from './ParcelWeight';
import { PaymentChoice } from './PaymentChoice';
import { Suggestions } from './Suggestions';

const connector = connect(
  (state: RootState) => {
    const form = addOrderSlice.read(state);
    return {
      weight: form[AppConstants.ADD_ORDER_WEIGHT],
      contacts: form[AppConstants.ADD_ORDER_CONTACTS_LIST],
      suggestions: form[AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS],
    };
  },
  {
    buyerAddressSuggestions,
    checkAppLocation,
    // Bound here to the one field that holds suggestions, so that hideSuggestions can call it
    // without arguments.
    dropSuggestions: () =>
      dropReplies(addOrderSlice, AppConstants.ADD_ORDER_BUYER_ADDRESS_SUGGESTIONS),
    firebaseAnalyticsAction,
    updateAddOrderUIConstraints,
  },
);

interface AddOrderProps extends ConnectedProps<typeof connector> {
  /**
   * This component is no screen itself; it borrows the navigation of the CreateOrder page that
   * renders it.
   */
  navigation: ScreenProps<'CreateOrder'>['navigation'];
  field: FieldsOf<OfflineValues>;
}

interface State {
  /**
   * Visibility is kept apart from the suggestions themselves, which live in the slice. The box
   * needs both the flag and a list that isn't empty.
   */
  is_suggestions_visible: boolean;
  suggestionsTop: number;
}

/**
 * In milliseconds, counted from the last keystroke.
 */
const TYPING_PAUSE = 300;

/** The fields of an order that a seller makes outside a call. */
class AddOrderView extends Component<AddOrderProps, State> {
  override state: State = { is_suggestions_visible: false, suggestionsTop: 0 };

  /**
   * Sends one request per pause: with "R", "Ra" and "Rav" typed 100 ms apart, just "Rav" is asked
   * for, 300 ms after its last letter. It must stay a single field of the instance, since a
   * debounce made anew on each render would never cancel the one before.
   */
  private readonly suggest = debounce(
    (text: string) => void this.props.buyerAddressSuggestions(text, this.onSuggestions),
    TYPING_PAUSE,
  );

  override componentWillUnmount() {
    // A text still waiting out its pause would otherwise be asked for after the form has gone.
    this.suggest.cancel();
  }

  get isBySeller() {
    return this.props.field('addedBy').value === 'seller';
  }

  /**
   * Opens the box on success and closes it on any other outcome. The focus check keeps a late
   * reply from opening it while another screen is in front.
   */
  onSuggestions = (outcome: Outcome) =>
    this.setState({
      is_suggestions_visible: outcome === AppConstants.SUCCESS && this.props.navigation.isFocused(),
    });

  /**
   * Closes in three steps: the waiting text is cancelled, the slice's suggestions field goes to
   * dropReplies, and the flag is cleared. Clearing the flag alone would not be enough, because a
   * later call of onSuggestions could set it again.
   */
  hideSuggestions = () => {
    this.suggest.cancel();
    this.props.dropSuggestions();
    this.setState({ is_suggestions_visible: false });
  };

  /**
   * Emptying a field closes the box, and so does typing while the buyer is the one to enter the
   * address.
   */
  onBuyerTyped = (text: string) => {
    if (text && this.isBySeller) this.suggest(text);
    else this.hideSuggestions();
  };

  /**
   * Writes the three values in one update, so the form never holds the name of one buyer with the
   * address of another. The phone passes through localPhone first, and a missing name becomes an
   * empty string.
   */
  onSuggestionsTapped = (address: SavedAddress) => {
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: localPhone(address.contactPhone),
      [AppConstants.ADD_ORDER_CUSTOMER_NAME]: address.contactName ?? '',
      [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address,
    });
    this.hideSuggestions();
  };

  onCorrect = (address: SavedAddress) =>
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_CUSTOMER_ADDRESS]: address });

  onContactsPress = () => {
    this.hideSuggestions();
    if (Platform.OS === 'ios') {
      this.props.firebaseAnalyticsAction('Offline_add_contact_addressbook');
    }
  };

  onReadContacts = (contacts: PhoneContact[]) =>
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_CONTACTS_LIST]: contacts });

  /**
   * Replaces name and phone but leaves an address that was already chosen.
   */
  onChooseContact = (contact: PhoneContact) =>
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_CUSTOMER_NAME]: fullName(contact),
      [AppConstants.ADD_ORDER_CUSTOMER_PHONE_NUMBER]: mobileOf(contact),
    });

  /**
   * Changes just who enters the address; the payment mode stays as it was, unlike in enterMyself.
   */
  letBuyerEnter = () => {
    this.hideSuggestions();
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_ADD_ADDRESS]: 'buyer' });
    this.props.firebaseAnalyticsAction('Buyer_adding_buyer_address');
  };

  /**
   * Sets the payment mode to "self" in the same update, so choosing this option overrides an
   * earlier payment choice.
   */
  enterMyself = () => {
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_ADD_ADDRESS]: 'seller',
      [AppConstants.ADD_ORDER_PAYMENT_MODE]: 'self',
    });
    this.props.firebaseAnalyticsAction('offline_order_tovi_payment');
    this.props.firebaseAnalyticsAction('Seller_adding_buyer_address');
  };

  locateBuyer = async () => {
    this.hideSuggestions();
    // Without a positive answer the map isn't opened and no event is logged.
    if (!(await this.props.checkAppLocation())) return;
    this.props.navigation.navigate('AddressMapView', {
      screenType: AppConstants.OFFLINE_ORDER,
      addressAddedBy: 'seller',
      headerTitle: "ADD BUYER'S ADDRESS",
      selectTitle: "SELECT BUYER'S LOCATION",
    });
    this.props.firebaseAnalyticsAction('Offline_add_location');
  };

  /**
   * Needs no location check, as the address comes from the saved ones.
   */
  showSavedAddresses = () => {
    this.hideSuggestions();
    this.props.navigation.navigate('ChangeAddress', {
      from: AppConstants.OFFLINE_ORDER,
      addressAddedBy: 'seller',
    });
  };

  showCharges = () => this.props.navigation.navigate('ShippingCharges', { from: 'OfflineOrder' });

  chooseWeight = (weight: number) =>
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_WEIGHT]: weight });

  /**
   * Puts the box right under the buyer's row: with y at 120 and a height of 48, its top is 168.
   * The layout is relative to the form's view, which is also the parent of Suggestions, so the
   * number can be used as it is.
   */
  placeSuggestions = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    this.setState({ suggestionsTop: layout.y + layout.height });

  renderAddressChoice() {
    return (
      <WView accessibilityRole="radiogroup">
        <WText type="name">Select Any One:</WText>
        <RadioOption
          label="Buyer will enter the delivery address"
          isChosen={!this.isBySeller}
          onPress={this.letBuyerEnter}
        />
        <RadioOption
          label="I will enter the delivery address"
          isChosen={this.isBySeller}
          onPress={this.enterMyself}
        />
      </WView>
    );
  }

  /**
   * Both inputs work alike. Focusing one closes suggestions that came from the other, and each
   * change goes to the form field first, then to onBuyerTyped.
   */
  renderBuyer() {
    const name = this.props.field('name');
    const phone = this.props.field('phone');
    return (
      <WRow style={styles.buyer} onLayout={this.placeSuggestions}>
        <WView flex>
          <FormLine
            {...name}
            placeholder="Buyer Name"
            autoCapitalize="words"
            onFocus={this.hideSuggestions}
            onChange={(text) => {
              // The field is updated before suggestions are considered, so the typed text is kept
              // whatever becomes of the request.
              name.onChange(text);
              this.onBuyerTyped(text);
            }}
          />
        </WView>
        <WView flex>
          <FormLine
            {...phone}
            {...mobileInput()}
            placeholder="Phone No."
            onFocus={this.hideSuggestions}
            onChange={(text) => {
              phone.onChange(text);
              this.onBuyerTyped(text);
            }}
          />
        </WView>
        <ContactsButton
          contacts={this.props.contacts}
          onRead={this.onReadContacts}
          onChoose={this.onChooseContact}
          onPress={this.onContactsPress}
        />
      </WRow>
    );
  }

  renderGoods() {
    // The list marks its errors by isError, whereas the minimum amount notice depends on the goods
    // alone and can show before anyone has pressed PROCEED.
    const { ref, value: goods, isError } = this.props.field('goods');
    return (
      <View ref={ref}>
        <InventoryList
          isChecked={isError.status}
          list_style={{ maxHeight: windowSize().height / 3 }}
        />
        {!isWorthwhile(goods) && (
          <WText type="tag" lines={0} color={Colors.darkRed}>
            Minimum order amount should be ₹1
          </WText>
        )}
      </View>
    );
  }

  override render() {
    const { field, weight, suggestions } = this.props;
    const { is_suggestions_visible, suggestionsTop } = this.state;
    // The address block and its ref are mounted just while the seller enters the address.
    // Corrections gets the address under either choice.
    const { ref, value: address, isError } = field('address');
    // Suggestions come last among the children so that they are drawn over the fields they cover.
    return (
      <WView style={styles.form}>
        <Corrections address={address} onCorrect={this.onCorrect} />
        {this.renderAddressChoice()}
        <Heading title="BUYER DETAILS" />
        {this.renderBuyer()}
        {this.isBySeller && (
          <View ref={ref}>
            <BuyerAddress
              address={address}
              isError={isError}
              onLocate={() => void this.locateBuyer()}
              onShowSaved={this.showSavedAddresses}
            />
          </View>
        )}
        <Heading title="ORDER DETAILS" />
        {this.renderGoods()}
        <ParcelWeight
          weight={weight}
          onChoose={this.chooseWeight}
          onShowCharges={this.showCharges}
        />
        <PaymentChoice />
        {is_suggestions_visible && suggestions.length > 0 && (
          <Suggestions
            addresses={suggestions}
            top={suggestionsTop}
            onChoose={this.onSuggestionsTapped}
            onClose={this.hideSuggestions}
          />
        )}
      </WView>
    );
  }
}

export const AddOrder = connector(AddOrderView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(10) },
  buyer: { gap: Utils.scaleSize(10) },
});

/*
 * Shows the details form for a shop and sends what was filled in. The typed values live in the
 * store and arrive here as props, while the component's own state holds just which alert is up. A
 * confirm runs the field checks, then the refusals, then completes the address draft and
 * dispatches the request. The answer returns in one of two ways: as a status in the slice, which
 * OnStatus hands to showOutcome, or, for a corrected shop, through the onUpdated callback. The
 * ways onward from the outcome alert go through leaveFor, which resets the slice at its end.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { PlaceBar } from '@/location/form/PlaceBar';
import { StillMap } from '@/location/map/StillMap';
import { AppConstants } from '@/model/constants';
import type { PhoneContact } from '@/model/records/shops';
import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { onceInView, onNavigate, type Destination, type ScreenProps } from '@/services/navigation';
import { optionOf } from '@/services/options';
import { Utils } from '@/services/utils';
import type { ValuesOf } from '@/state/forms';
import {
  resetUserAddNewStoreState,
  shoppingSlice,
  updateUserAddNewStoreUIConstraints,
  userAddNewStoreSlice,
} from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { InvoiceAlert } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { DropDownInput, Form, FormScroll, type FieldsOf, type FormHandle } from '@/ui/forms';
import { ContactsButton, fullName, mobileOf } from '@/ui/forms/contacts';
import { Page } from '@/ui/pages';
import { WButton, WText, WView } from '@/ui/widgets';

import { getCategoryList } from '../categories/CategoryActions';
import { addNewStore, chooseListedShop, SHOP_PAGE } from './AddNewStoreActions';
import { inviteShop } from './invitation';
import { OutcomeAlert } from './OutcomeAlert';
import { StoreFields } from './StoreFields';
import {
  completeDraft,
  draftOf,
  findRefusal,
  findStoreErrors,
  storeForm,
  type Refusal,
} from './storeForm';

/**
 * The form's values are spread into props of their own, so that connect, which compares the result
 * shallowly, sees which value changed. The keys after the spread would win over a form field of
 * the same name.
 */
const connector = connect(
  (state: RootState) => ({
    ...storeForm.read(state),
    draft: draftOf(state),
    loading: userAddNewStoreSlice.read(state)[AppConstants.USER_ADD_NEW_STORE_REQUEST_LOADING],
    contacts: userAddNewStoreSlice.read(state)[AppConstants.USER_ADD_NEW_STORE_CONTACTS_LIST],
    categories: shoppingSlice.read(state)[AppConstants.SHOPPING_ADD_STORE_CATEGORY_DATA],
  }),
  {
    addNewStore,
    chooseListedShop,
    completeDraft,
    findRefusal,
    firebaseAnalyticsAction,
    getCategoryList,
    resetUserAddNewStoreState,
    updateUserAddNewStoreUIConstraints,
    writeStoreForm: storeForm.write,
  },
);

/**
 * Typed as a full Record, so a new kind of Refusal does not compile until it has a text here.
 */
const refusals: Record<Refusal, { title: string; description: string }> = {
  unserved: {
    title: 'Non-Serviceable Area',
    description: 'This location is currently outside our serviceable area',
  },
  'own number': {
    title: '',
    description: 'Seller with this number has already been registered with tovi',
  },
};

/**
 * Both fields name what an alert shows, and undefined keeps that alert closed.
 */
interface State {
  refusal?: Refusal | undefined;
  /** What became of the shop that was sent. */
  outcome?: SeenStatus | undefined;
}

/** Completes a shop that a buyer lists, or corrects one, after its place has been chosen. */
class AddNewStoreView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'AddNewStore'>,
  State
> {
  override state: State = {};

  /**
   * Gives onConfirmPress a way to run the form's field checks from a button that stands outside
   * the Form.
   */
  private readonly form = createRef<FormHandle>();

  /**
   * Runs on the page's focus, not on mount, so the categories are asked for again when the buyer
   * comes back from another page.
   */
  init = () => void this.props.getCategoryList();

  /**
   * Route params may be missing altogether. Without them screenType and vendorId are empty and
   * isChange is false, which means a new shop; a screenType of 'SellerDetails' makes it a
   * correction.
   */
  get params() {
    const { screenType = '', vendorId = '', updateStore = false } = this.props.route.params ?? {};
    return { screenType, vendorId, updateStore, isChange: screenType === SHOP_PAGE };
  }

  /**
   * For a new shop the place was chosen on the page before, so going back is enough. A correction
   * opens the place search instead and has to carry the shop's id along, as well as updateStore,
   * which later switches the title in render.
   */
  changePlace = () => {
    const { navigation, name: storeName, nickName, number: mobile } = this.props;
    const { screenType, vendorId, isChange } = this.params;
    if (!isChange) return navigation.goBack();
    navigation.navigate('AddNewStoreSearchAutoCompleteAddress', {
      screenType,
      vendorId,
      updateStore: true,
      // What was typed comes back with the new place.
      shopDetails: { _id: vendorId, storeName, nickName, mobile },
    });
  };

  searchWeb = async () => {
    // Encoding keeps characters such as & or # inside the query: "A & B" becomes "A%20%26%20B",
    // where a bare & would end the search text.
    const address = encodeURIComponent(this.props.address);
    const isOpened = await openAddress(`https://www.google.com/search?q=${address}`);
    if (!isOpened) showAlert({ title: 'Something Went Wrong!!!' });
  };

  onReadContacts = (contacts: PhoneContact[]) =>
    this.props.updateUserAddNewStoreUIConstraints({
      [AppConstants.USER_ADD_NEW_STORE_CONTACTS_LIST]: contacts,
    });

  /**
   * Overwrites nickname and number together and leaves the other fields, the shop's name among
   * them, as they were typed.
   */
  onChooseContact = (contact: PhoneContact) =>
    this.props.writeStoreForm({ nickName: fullName(contact), number: mobileOf(contact) });

  /**
   * The order matters. Field errors stop the press first, so findRefusal judges a form whose
   * values are well formed.
   */
  onConfirmPress = () => {
    if (!this.form.current?.check()) return;
    const refusal = this.props.findRefusal();
    // Set even when there is no refusal, which clears the one from an earlier press.
    this.setState({ refusal });
    if (refusal) return;
    const { screenType, vendorId } = this.params;
    // Has to run before addNewStore, which takes its copy of the form and the address draft from
    // the store as soon as it is dispatched. The other way round, the last edits would be missing
    // from the address that is sent.
    this.props.completeDraft();
    void this.props.addNewStore(screenType, vendorId, this.onUpdated);
    this.props.firebaseAnalyticsAction('Add_my_store_confirm', 'AddNewStoreConfirmButtonClick');
  };

  /**
   * Called by addNewStore after a known shop was changed. That case announces no success status,
   * so no outcome alert opens and the page goes back by itself.
   */
  onUpdated = () => {
    const { navigation } = this.props;
    onceInView(navigation, navigation.goBack);
  };

  closeRefusal = () => this.setState({ refusal: undefined });

  /** A failure without a text is that of the connection, which has been told of. */
  showOutcome = (outcome: SeenStatus) => {
    // An error with the message 'No' opens the alert, one with an empty message does not, and any
    // status other than an error opens it with or without a message.
    if (outcome.status !== AppConstants.ERROR || outcome.message) this.setState({ outcome });
  };

  closeOutcome = () => this.setState({ outcome: undefined });

  /** Leaves this page and the one before it, where the shop's place was chosen. */
  leaveFor(...page: Destination) {
    this.closeOutcome();
    // Popping comes before the navigation, because afterwards the two pages taken off would
    // include the one just opened.
    this.props.navigation.pop(2);
    onNavigate(...page);
    this.props.resetUserAddNewStoreState();
  }

  onFavourites = () => this.leaveFor('FavouriteSellerScreen');

  /**
   * The same way out as onFavourites, with the press on the link logged first. The cross and the
   * button of the alert use onFavourites directly.
   */
  onFavouritesLink = () => {
    this.props.firebaseAnalyticsAction(
      'Add_my_store_direct_favourites',
      'AddNewStoreDirectFavouites',
    );
    this.onFavourites();
  };

  onOrder = () => {
    this.props.firebaseAnalyticsAction(
      'Add_my_store_direct_getdelivery',
      'AddNewStoreDirectGetDelivery',
    );
    // The argument is worked out before leaveFor starts, so chooseListedShop still finds the
    // listed shop in the slice that leaveFor resets. It also makes that shop the pick-up shop
    // again, in case another page has chosen a different one since.
    this.leaveFor('UserPickUpOrder', { vendorId: this.props.chooseListedShop() });
  };

  onInvite = async () => {
    // If WhatsApp could not be opened, nothing is logged and the alert stays, so the buyer can
    // still pick another way on.
    if (!(await inviteShop(this.props.name, this.props.number))) return;
    this.props.firebaseAnalyticsAction('Add_my_store_whatsapp_share', 'AddNewStoreWhatsAppShare');
    this.onFavourites();
  };

  /**
   * Called by Form with a function that gives the props for a field by its name. The category is
   * taken apart here because the drop-down works with option objects while the form keeps a plain
   * string. A choice without a value is stored as '', which listingOf later sends as 'Others'.
   */
  renderFields = (field: FieldsOf<ValuesOf<typeof storeForm>>) => {
    const { value: category, onChange } = field('category');
    return (
      <>
        <StoreFields
          field={field}
          contactsButton={
            <ContactsButton
              contacts={this.props.contacts}
              onRead={this.onReadContacts}
              onChoose={this.onChooseContact}
            />
          }
          onWebSearch={() => void this.searchWeb()}
        />
        <WText type="label" lines={0}>
          If pickup location is a shop, select shop category below:
        </WText>
        <DropDownInput
          categories={sortBy([...this.props.categories], ['value'])}
          value={optionOf(category)}
          onChange={({ value = '' }) => onChange(String(value))}
          placeholder="Shop Category (Optional)"
          rightIconComp={Images.AddNewStoreDropDownIcon}
        />
      </>
    );
  };

  /**
   * The second argument of findStoreErrors tells whether an address draft exists. An empty draft
   * object counts as none.
   */
  renderForm() {
    const { draft, loading } = this.props;
    return (
      <WView style={styles.form}>
        <Form
          ref={this.form}
          of={storeForm}
          errorsOf={(values) => findStoreErrors(values, !isEmptyObject(draft))}
        >
          {this.renderFields}
        </Form>
        <WButton
          label="CONFIRM PICKUP ADDRESS"
          onPress={this.onConfirmPress}
          isLoading={loading}
          color={Colors.buyerAppPrimary}
          containerStyle={styles.confirm}
        />
      </WView>
    );
  }

  override render() {
    const { refusal, outcome } = this.state;
    const { draft, name, address } = this.props;
    const { isChange, updateStore } = this.params;
    // A shop opened for correction has an empty address_title in its draft, so the bar shows the
    // shop's name. Once a new place has been chosen, updateStore is true and the title of that
    // place is shown, as it is for a new shop. The map is left out while the draft has no region.
    return (
      <Page title="ADD MORE DETAILS FOR THIS ADDRESS" onFocus={this.init}>
        <WView flex>{draft.region && <StillMap region={draft.region} />}</WView>
        <WView flex={3}>
          <FormScroll>
            <PlaceBar
              icon={Images.AddStoreWhiteIcon}
              title={isChange && !updateStore ? name : draft.address_title}
              address={address}
              onChange={this.changePlace}
            />
            {this.renderForm()}
          </FormScroll>
        </WView>
        <InvoiceAlert
          isModalVisible={Boolean(refusal)}
          {...(refusal && refusals[refusal])}
          isFailed
          isShowSingleBtn
          singleBtnTxt="OK"
          onPressSingleClose={this.closeRefusal}
        />
        <OutcomeAlert
          status={outcome}
          onOrder={this.onOrder}
          onInvite={() => void this.onInvite()}
          onFavouritesLink={this.onFavouritesLink}
          onFavourites={this.onFavourites}
          onClose={this.closeOutcome}
        />
        <OnStatus
          slice={userAddNewStoreSlice}
          field={AppConstants.USER_ADD_NEW_STORE_REQUEST_STATUS}
          do={this.showOutcome}
        />
      </Page>
    );
  }
}

export const AddNewStore = connector(AddNewStoreView);

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(16) },
  confirm: {
    alignSelf: 'center',
    width: '90%',
    height: Utils.scaleSize(42),
    marginTop: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.greenType2,
  },
});

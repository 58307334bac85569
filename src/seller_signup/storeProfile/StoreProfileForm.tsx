/*
 * Draws the fields of the shop profile and ties them to the form kept in the store. The Form
 * component hands renderFields a function that gives the props of a field by its name, and the
 * sections spread these into their inputs. The shop record comes from the page and decides what
 * may be edited and which WhatsApp number passes unchecked. Categories come from the store and are
 * fetched on demand if they are missing.
 */
import { Component, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { optionOf, optionsOf } from '@/services/options';
import { INDIA } from '@/services/typedNumbers';
import { Utils } from '@/services/utils';
import { storeProfileSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import {
  DropDownInput,
  Form,
  FormScroll,
  mobileInput,
  TextField,
  type FormHandle,
} from '@/ui/forms';
import { PortraitField } from '@/ui/forms/pictures';
import { WText, WView } from '@/ui/widgets';

import { ShopImages } from './ShopImages';
import { ShopVideo } from './ShopVideo';
import { getCategoryList, refuse } from './StoreProfileActions';
import {
  findStoreErrors,
  storeProfileForm,
  type StoreFields,
  type StoreValues,
} from './shopFields';

const connector = connect(
  (state: RootState) => ({
    categories: storeProfileSlice.read(state)[AppConstants.STORE_PROFILE_CATEGORIES],
  }),
  { getCategoryList, refuse },
);

/**
 * Spread after a field's other props, so that its editable: false wins over anything set before.
 */
const locked = {
  editable: false,
  is_lock_icon: true,
  lockIcon: Images.StoreProfileLockIcon,
} as const;

/**
 * Shared by both number fields. The dial code is shown beside the number and is no part of the
 * value typed.
 */
const indianNumber = {
  ...mobileInput(),
  isCountryPicker: true,
  selectedCountry: INDIA.dial_code,
} as const;

/**
 * Used for the input's limit and for the note below it, so the two can't disagree.
 */
const LONGEST_OFFER = 30;

/**
 * The header role lets screen readers announce the title as a heading.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <WView>
    <WText type="name" accessibilityRole="header" style={styles.title}>
      {title}
    </WText>
    {children}
  </WView>
);

interface StoreProfileFormProps extends ConnectedProps<typeof connector> {
  /**
   * An ordinary prop that is handed on as the ref of Form. The page's ref thus reaches the form's
   * handle and not this component.
   */
  form: Ref<FormHandle>;
  /** The shop as it was. */
  shopDetails: Partial<StoreRecord>;
}

/**
 * Local, because only the drop-down shows it. The page's loader follows a different flag.
 */
interface State {
  isLoadingCategories: boolean;
}

/** What a shop shows of itself. Its name and category are fixed once its seller has signed up. */
class StoreProfileFormView extends Component<StoreProfileFormProps, State> {
  override state: State = { isLoadingCategories: false };

  /**
   * Runs when the drop-down is pressed. The page asks for categories on focus too, so this matters
   * mostly when that brought none. Without a connection the action returns quietly, the spinner
   * ends and the list stays empty, so the next press tries again.
   */
  loadMissingCategories = async () => {
    if (this.props.categories.length) return;
    this.setState({ isLoadingCategories: true });
    await this.props.getCategoryList();
    this.setState({ isLoadingCategories: false });
  };

  /**
   * Reads shopDetails at the time of the check, so a shop read anew counts at once. An empty
   * WhatsApp number passes, and so does the one the shop already has; only a changed number has to
   * satisfy mobileError.
   */
  errorsOf = (values: StoreValues) => findStoreErrors(values, this.props.shopDetails);

  /**
   * Goes into the status field that the page's alert watches, so a logo that fails is reported
   * like a failed save. An empty message gets a general text instead.
   */
  reportLogo = (message: string) => this.props.refuse(message || 'Please try again');

  /**
   * The role decides about the name: a vendor sees it locked, a semivendor can edit it, and with
   * any other role, or before the role is known, it can't be edited but shows no lock. Location
   * and mobile are locked for everyone, and the save does not take them from the form.
   */
  renderFacts(field: StoreFields) {
    const { role, storeLogo } = this.props.shopDetails;
    return (
      <WView style={styles.facts}>
        <PortraitField
          {...field('logo')}
          standIn={Images.StoreBlueIcon}
          options={{ crop: true, quality: 0.3 }}
          original={storeLogo}
          onFailure={this.reportLogo}
        />
        <TextField
          {...field('name')}
          icon={Images.StoreProfileStoreBlueIcon}
          placeholder="Shop Name"
          {...(role === 'vendor' ? locked : { editable: role === 'semivendor' })}
        />
        <TextField
          {...field('location')}
          icon={Images.StoreProfileAddressIcon}
          placeholder="Location"
          {...locked}
        />
        <TextField
          {...field('mobile')}
          {...indianNumber}
          icon={Images.StoreProfilePhoneIcon}
          placeholder="Mobile Number"
          {...locked}
        />
        <TextField
          {...field('whatsApp')}
          {...indianNumber}
          icon={Images.StoreProfileWhatsappIcon}
          placeholder="WhatsApp Number"
        />
        <TextField {...field('upiId')} icon={Images.UPIPaymentIcon} placeholder="UPI ID" />
      </WView>
    );
  }

  /**
   * Only a semivendor can choose; everyone else, also while the role is unknown, sees the lock.
   * The map makes a new array, so sorting it leaves the store's list untouched. An option without
   * a value clears the category to an empty string.
   */
  renderCategory(field: StoreFields) {
    const { value: category, onChange } = field('category');
    const isFixed = this.props.shopDetails.role !== 'semivendor';
    const titles = this.props.categories.map(({ title }) => title).sort();
    return (
      <DropDownInput
        categories={optionsOf(titles)}
        value={optionOf(category)}
        onChange={({ value = '' }) => onChange(value)}
        onPress={() => void this.loadMissingCategories()}
        loading={this.state.isLoadingCategories}
        emptyText="Please try again later."
        placeholder="Select Main Category"
        disabled={isFixed}
        rightIconComp={isFixed ? Images.StoreProfileLockIcon : Images.RewardDownArrowIcon}
        style={styles.field}
      />
    );
  }

  /**
   * An arrow property, because Form calls it as a plain function and it still needs this.
   */
  renderFields = (field: StoreFields) => (
    <>
      {this.renderFacts(field)}
      <Section title="SHOP VIDEO">
        <WView style={styles.field}>
          <ShopVideo {...field('video')} />
        </WView>
      </Section>
      <Section title="SHOP IMAGES">
        <ShopImages {...field('images')} />
      </Section>
      <Section title="ABOUT SHOP">
        <WView style={styles.field}>
          <TextField
            {...field('about')}
            icon={Images.AddAgentDescriptionIcon}
            placeholder="Add About Shop"
            label="About Shop"
            isMultiple
          />
        </WView>
      </Section>
      <Section title="CATEGORY">{this.renderCategory(field)}</Section>
      <Section title="SPECIAL OFFERS">
        <WView style={styles.field}>
          <TextField
            {...field('offer')}
            icon={Images.ShopDetailsOfferIcon}
            placeholder="Special Deals/ Shop Tag Line"
            maxLength={LONGEST_OFFER}
          />
          <WText type="note" color={Colors.red} style={styles.limit}>
            Max character limit : {LONGEST_OFFER}
          </WText>
        </WView>
      </Section>
    </>
  );

  /**
   * The fields are a function child: Form supplies the values and the change handlers, and this
   * component supplies only the layout and the rules.
   */
  override render() {
    return (
      <FormScroll>
        <Form ref={this.props.form} of={storeProfileForm} errorsOf={this.errorsOf}>
          {this.renderFields}
        </Form>
      </FormScroll>
    );
  }
}

export const StoreProfileForm = connector(StoreProfileFormView);

/**
 * The section titles, the fields and the facts share a side padding of 16 before scaling, which
 * keeps their left edges in line.
 */
const styles = StyleSheet.create({
  facts: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(16) },
  title: {
    paddingHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(10),
    backgroundColor: Colors.lighterGray,
  },
  field: { padding: Utils.scaleSize(16) },
  limit: { marginTop: 4, marginLeft: Utils.scaleSize(12) },
});

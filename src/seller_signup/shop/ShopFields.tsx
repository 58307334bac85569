/*
 * Draws the inputs for the shop's own details within the form that StoreDetailsForm sets up. The
 * values and their errors reach the inputs through the field function, while the list of
 * categories, its loading flag and the account's mobile number come from the store. The categories
 * are requested on mount and again on opening the choice if there are still none.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { signedIn } from '@/state/signedIn';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images, Strings } from '@/ui/assets';
import {
  ChoiceField,
  emailInput,
  mobileInput,
  REQUIRED,
  TextField,
  type FieldsOf,
} from '@/ui/forms';

import { DocumentField } from '../DocumentField';
import { ONDCCategories } from '../SellerProfileActions';
import type { ShopValues } from './shopForm';

const connector = connect(
  (state: RootState) => {
    const wizard = sellerProfileLoginSlice.read(state);
    // A missing mobile number becomes an empty string, which also turns the lock icon off in the
    // number field.
    return {
      categories: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES],
      categories_loading:
        wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES_REQUEST_LOADING],
      user_number: signedIn(state).mobile ?? '',
    };
  },
  { ONDCCategories },
);

interface Props extends ConnectedProps<typeof connector> {
  /**
   * Called with a name from shopForm, it returns the props that tie an input to that value. Props
   * written after the spread override those it brings.
   */
  field: FieldsOf<ShopValues>;
}

class ShopFieldsView extends Component<Props> {
  override componentDidMount() {
    void this.props.ONDCCategories();
  }

  /**
   * Gives a first load that failed or brought nothing another chance. Once there are categories,
   * opening the choice sends no request.
   */
  onOpenCategories = () => {
    if (!this.props.categories.length) void this.props.ONDCCategories();
  };

  /**
   * The locked mobile number belongs to the account and not to shopForm, so it is shown without
   * field() and findShopErrors does not look at it. The categories are sorted by their value on
   * each render; sortBy returns a new array, so the list in the store keeps its order.
   */
  override render() {
    const { field, categories, categories_loading, user_number } = this.props;
    return (
      <>
        <TextField
          {...field('name')}
          icon={Images.StoreIconApplyVendor}
          placeholder={Strings.store_name_placeholder}
        />
        <TextField
          {...field('owner')}
          icon={Images.OwnerPhotoIcon}
          placeholder={Strings.store_owner_name}
          autoCapitalize="words"
        />
        <TextField
          value={user_number}
          editable={false}
          icon={Images.CallIconApplyVendor}
          placeholder={Strings.store_number_placeholder}
          is_lock_icon={!!user_number}
          lockIcon={Images.LockStoreInfo}
          is_star_required
        />
        <TextField
          {...field('whatsApp')}
          {...mobileInput()}
          icon={Images.CallIconApplyVendor}
          placeholder={Strings.store_whatsapp_placeholder}
          returnKeyType="done"
        />
        <TextField
          {...field('email')}
          {...emailInput}
          icon={Images.EmailIcon}
          placeholder={Strings.store_email_id_placeholder}
        />
        <ChoiceField
          {...field('category')}
          options={sortBy(categories, ['value'])}
          onPress={this.onOpenCategories}
          loading={categories_loading}
          emptyText="Please try again later."
          placeholder="Shop Category"
          problem={REQUIRED}
        />
        <DocumentField {...field('logo')} kind="logo" label="Upload Shop Image" />
      </>
    );
  }
}

export const ShopFields = connector(ShopFieldsView);

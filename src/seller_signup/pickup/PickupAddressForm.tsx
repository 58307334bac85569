/*
 * Collects the pickup address in two steps: first a place from the map, then the address fields,
 * which appear once the place is set. Values are read from the wizard's slice through pickupForm,
 * and the map screen is opened only after the location check succeeds. The parent gets submit on
 * mount and uses it to run the form's check.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { checkAppLocation } from '@/location/AddressActions';
import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images, Strings } from '@/ui/assets';
import { Form, pincodeInput, TextField, type FieldsOf, type FormHandle } from '@/ui/forms';
import { WRow, WView } from '@/ui/widgets';

import type { WizardFormProps } from '../wizardForm';
import { HearAboutUs } from './HearAboutUs';
import { findPickupErrors, isPlaced, pickupForm, type PickupValues } from './pickupForm';
import { PlaceLine } from './PlaceLine';

/**
 * Picks out a few plain values instead of passing the whole wizard. React Redux compares them one
 * by one, so typing a street does not render this component again through its props.
 */
const connector = connect(
  (state: RootState) => {
    const wizard = sellerProfileLoginSlice.read(state);
    const values = pickupForm.read(state);
    // The pincode is locked only if the wizard marks it as not editable and it has six characters.
    // With the mark set, 12259 can still be completed, while 122591 is fixed. The summary needs
    // both a title and a detail, and is judged separately from isPlaced.
    return {
      city: values.city,
      state: values.state,
      isPlaced: isPlaced(values),
      hasSummary: Boolean(
        wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_TITLE] &&
        wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL],
      ),
      isPincodeKnown:
        wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE_NON_EDITABLE] &&
        values.pincode.length === 6,
    };
  },
  { checkAppLocation },
);

/** What the form needs of its page. */
export type MapOpener = Pick<ScreenProps<'SellerLoginProfile'>['navigation'], 'navigate'>;

interface Props extends ConnectedProps<typeof connector>, WizardFormProps {
  navigation: MapOpener;
}

/** Where couriers pick up the shop's parcels. */
class PickupAddressFormView extends Component<Props> {
  private readonly form = createRef<FormHandle>();

  override componentDidMount() {
    // The submit button is outside this component, so the parent needs a function that reaches the
    // form through the ref.
    this.props.onSubmit(this.submit);
  }

  submit = () => void this.form.current?.check();

  /**
   * Shares its name with the action in the props, which it awaits first. If that resolves with
   * something falsy, the seller stays on this page and no map opens.
   */
  checkAppLocation = async () => {
    if (!(await this.props.checkAppLocation())) return;
    this.props.navigation.navigate('AddressMapView', {
      screenType: AppConstants.SELLER_PROFILE_LOGIN_NEW,
      addressAddedBy: 'newseller',
      headerTitle: 'SET SHOP LOCATION',
      selectTitle: 'Set Pick-Up Location',
    });
  };

  /**
   * Rendered only when a place is set, which also hides the question at the end until then. The
   * error finder follows the same rule and reports none of these fields before that.
   */
  renderFields = (field: FieldsOf<PickupValues>) => (
    <>
      <WRow style={styles.row}>
        <WView flex>
          <TextField
            {...field('pincode')}
            {...pincodeInput}
            editable={!this.props.isPincodeKnown}
            icon={Images.PinIcon}
            placeholder={Strings.pin_code}
            returnKeyType="done"
          />
        </WView>
        <WView flex>
          <TextField
            {...field('city')}
            icon={Images.CityIcon}
            placeholder="City"
            returnKeyType="done"
          />
        </WView>
      </WRow>
      <TextField
        {...field('state')}
        icon={Images.CityIcon}
        placeholder="State"
        returnKeyType="done"
      />
      <TextField
        {...field('house')}
        icon={Images.StreetIcon}
        placeholder={Strings.flat_number_etc}
        returnKeyType="done"
      />
      <TextField
        {...field('street')}
        icon={Images.HouseIcon}
        placeholder="Area, Colony, Street, Sector, Village"
        returnKeyType="done"
      />
      <TextField
        {...field('landmark')}
        icon={Images.LandMarkIcon}
        placeholder="Landmark"
        returnKeyType="done"
      />
      <HearAboutUs />
    </>
  );

  /**
   * The place line is bound to latitude, so a missing place is marked there. It gets the city and
   * state only if there is a summary, and otherwise undefined, even when a place is set and the
   * fields below are showing.
   */
  override render() {
    const { city, state, hasSummary, isPlaced } = this.props;
    return (
      <Form ref={this.form} of={pickupForm} errorsOf={findPickupErrors}>
        {(field) => (
          <>
            <PlaceLine
              {...field('latitude')}
              place={hasSummary ? { city, state } : undefined}
              onPress={() => void this.checkAppLocation()}
            />
            {isPlaced && this.renderFields(field)}
          </>
        )}
      </Form>
    );
  }
}

/**
 * The connected component is the one to use: the plain class would lack the values and the action
 * that the connector supplies.
 */
export const PickupAddressForm = connector(PickupAddressFormView);

const styles = StyleSheet.create({
  row: { gap: Utils.scaleSize(10) },
});

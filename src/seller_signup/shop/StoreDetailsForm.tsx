/*
 * Leads a seller through the PIN code check to the shop's details and the pickup address, with the
 * agreement modal mounted beside either step. The parent holds the results of the check and of the
 * map, and this component reports to it through is_pincode_available. On mount it hands its submit
 * function to the wizard, which thereby starts the validation of the shop's fields and then the
 * pickup form.
 */
import { Component, createRef } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { signedIn } from '@/state/signedIn';
import { sellerProfileLoginSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { Form, type FormHandle } from '@/ui/forms';
import { WText } from '@/ui/widgets';

import { Band } from '../Band';
import { PickupAddressForm, type MapOpener } from '../pickup/PickupAddressForm';
import { TabPage } from '../TabPage';
import type { WizardFormProps } from '../wizardForm';
import { AgreementModal } from './AgreementModal';
import { PincodeCheck } from './PincodeCheck';
import { ShopFields } from './ShopFields';
import { findShopErrors, shopForm } from './shopForm';

const connector = connect((state: RootState) => ({
  store_pincode:
    sellerProfileLoginSlice.read(state)[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE],
  customerListedSeller: signedIn(state).customerListedSeller ?? false,
}));

interface Props extends ConnectedProps<typeof connector>, WizardFormProps {
  navigation: MapOpener;
  /** The shop's PIN code has passed the check. */
  is_area_serviceable: boolean;
  is_pincode_available: (isServed: boolean) => void;
  /** The shop's place has been picked on the map. */
  selected_pincode: boolean;
  /**
   * Only "sellerDrawer" makes a difference here: it marks the shop as known and skips the check.
   */
  screenType: string;
}

/** The wizard's first tab: the shop, and where its parcels are picked up. */
class StoreDetailsFormView extends Component<Props> {
  /**
   * Empty while the PIN code check is shown in place of the details, so a submit at that time does
   * nothing.
   */
  private readonly form = createRef<FormHandle>();

  private submitPickup?: () => void;

  /**
   * A known shop never sees the check, so its area is reported as available at once.
   */
  override componentDidMount() {
    this.props.onSubmit(this.submit);
    if (this.isKnownShop) this.props.is_pincode_available(true);
  }

  /**
   * A check holds for one PIN code only, so a changed code withdraws the result. Known shops are
   * left out, as nothing would grant it to them again.
   */
  override componentDidUpdate({ store_pincode }: Props) {
    const isChanged = store_pincode !== this.props.store_pincode;
    if (isChanged && !this.isKnownShop) this.props.is_pincode_available(false);
  }

  /** Neither a shop that a buyer listed nor one that is open already has its area checked. */
  get isKnownShop() {
    return this.props.customerListedSeller || this.props.screenType === 'sellerDrawer';
  }

  /**
   * The shop's fields come first: if their check fails, the pickup form is not submitted.
   */
  submit = () => {
    if (this.form.current?.check()) this.submitPickup?.();
  };

  renderDetails = () => (
    <>
      <Band>Required Information</Band>
      <WText type="tag" color={Colors.darkRed}>
        All Fields are mandatory
      </WText>
      <Form ref={this.form} of={shopForm} errorsOf={findShopErrors}>
        {(field) => <ShopFields field={field} />}
      </Form>
      <Band>{Strings.select_loc_on_map_txt}</Band>
      <PickupAddressForm
        navigation={this.props.navigation}
        onSubmit={(submit) => {
          // The pickup form hands its submit function up, to be kept here until the wizard submits
          // the tab.
          this.submitPickup = submit;
        }}
      />
    </>
  );

  override render() {
    const { is_area_serviceable, selected_pincode, is_pincode_available } = this.props;
    const isChecked = is_area_serviceable || selected_pincode || this.isKnownShop;
    return (
      <TabPage>
        {isChecked ? this.renderDetails() : <PincodeCheck onResult={is_pincode_available} />}
        <AgreementModal />
      </TabPage>
    );
  }
}

export const StoreDetailsForm = connector(StoreDetailsFormView);

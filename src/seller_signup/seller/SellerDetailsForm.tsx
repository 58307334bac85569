/*
 * Draws the seller's identity and tax fields and decides when the declaration must open. Values go
 * through `sellerForm` into the sign-up slice, and `findSellerErrors` judges them both for the
 * form and for the connector. The modal stands beside the form and shares its values through the
 * store. It opens in two cases: on the answer that there is no GST number, and on a submit that
 * lacks the signature.
 */
import { Component, createRef } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { sellerProfileLoginSlice, updateSellerProfileLoginUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images, Strings } from '@/ui/assets';
import { digitsInput, Form, TextField, type FieldsOf, type FormHandle } from '@/ui/forms';

import { Band } from '../Band';
import { DocumentField } from '../DocumentField';
import { TabPage } from '../TabPage';
import type { WizardFormProps } from '../wizardForm';
import { DeclarationModal } from './DeclarationModal';
import { GstFields } from './GstFields';
import { findSellerErrors, sellerForm, type SellerValues } from './sellerForm';
import { identityInput, panInput } from './sellerInputs';

/**
 * `lacksSignature` is worked out anew on store changes, but as a boolean it redraws the tab only
 * when it flips. It is false for a seller with a GSTIN, as no signature is asked for then.
 */
const connector = connect(
  (state: RootState) => ({
    loading:
      sellerProfileLoginSlice.read(state)[
        AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING
      ],
    lacksSignature: Boolean(findSellerErrors(sellerForm.read(state)).signature),
  }),
  { updateSellerProfileLoginUIConstraints, writeForm: sellerForm.write },
);

type Props = ConnectedProps<typeof connector> & WizardFormProps;

/** The wizard's second tab: the seller's identity and taxes. */
class SellerDetailsFormView extends Component<Props> {
  private readonly form = createRef<FormHandle>();

  /**
   * Handing over `submit` once is enough: it is an arrow function bound to this instance and reads
   * the props at the time of the call.
   */
  override componentDidMount() {
    this.props.onSubmit(this.submit);
  }

  submit = () => {
    // While a request runs, a further press neither checks the form nor opens the modal.
    if (this.props.loading) return;
    this.form.current?.check();
    // None of the fields below shows the signature, so its error would go unseen on the tab. The
    // modal is where it can be drawn.
    if (this.props.lacksSignature) this.openDeclaration();
  };

  /**
   * Sets the flag that `DeclarationModal` reads and its `close` clears.
   */
  openDeclaration = () =>
    this.props.updateSellerProfileLoginUIConstraints({
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_MODAL_VISIBLE]: true,
    });

  /**
   * "No" arrives as true. The GSTIN is emptied in the same write because `profileOf` sends it
   * whatever the answer was, and `startWith` takes a seller as enrolled only when no GSTIN is
   * stored. A leftover one would turn the answer round at the next fill. "Yes" leaves the
   * enrolment number and the signature alone.
   */
  onGstAnswer = (isEnrolled: boolean) => {
    this.props.writeForm(isEnrolled ? { isEnrolled, gstin: '' } : { isEnrolled });
    if (isEnrolled) this.openDeclaration();
  };

  /**
   * `GstFields` gets `field` itself, as it picks its own names; the other inputs get the props of
   * one name spread into them.
   */
  renderFields = (field: FieldsOf<SellerValues>) => (
    <>
      <Band>* Required Information</Band>
      <TextField
        {...field('owner')}
        icon={Images.OwnerPhotoIcon}
        placeholder={Strings.store_owner_name}
        autoCapitalize="words"
      />
      <TextField {...field('identity')} {...identityInput} icon={Images.PanCardIcon} />
      <TextField
        {...field('fssai')}
        {...digitsInput(14)}
        icon={Images.PanCardIcon}
        placeholder={Strings.store_fssai_license_placeholder}
      />
      <DocumentField {...field('identityPicture')} kind="aadhar_card" label="Upload Aadhaar/PAN" />
      <DocumentField {...field('addressProof')} kind="address_proof" label="Shop Address Proof" />
      <Band>Update your Tax details</Band>
      <GstFields field={field} onAnswer={this.onGstAnswer} />
      <TextField {...field('pan')} {...panInput} icon={Images.PanCardIcon} />
      <TextField
        {...field('company')}
        icon={Images.StreetIcon}
        placeholder="Company/Entity Name"
        returnKeyType="done"
      />
      <DocumentField {...field('gstPicture')} kind="gst_proof" label="Upload GST Certificate" />
      <DocumentField {...field('panPicture')} kind="pan_card" label="Upload PAN Card" />
    </>
  );

  override render() {
    return (
      <TabPage>
        <Form ref={this.form} of={sellerForm} errorsOf={findSellerErrors}>
          {this.renderFields}
        </Form>
        <DeclarationModal />
      </TabPage>
    );
  }
}

export const SellerDetailsForm = connector(SellerDetailsFormView);

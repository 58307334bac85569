/*
 * Lets the seller fill in, sign and accept the declaration in a modal. The visible flag, the
 * number and the signature live in the sign-up slice, so the form behind can open the modal and
 * sees what was entered. The tick and the drawing state stay in this component. A stroke reported
 * by `SignatureField` comes up through `onDrawing` and goes down again as `scrollEnabled`.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { sellerProfileLoginSlice, updateSellerProfileLoginUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { addressOf } from '@/state/uploads';
import { WText } from '@/ui/widgets';

import { ConsentModal } from '../ConsentModal';
import { DeclarationText } from './DeclarationText';
import { SignatureField } from './SignatureField';

const {
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_MODAL_VISIBLE: VISIBLE,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_NUMBER: ENROLMENT,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN: SIGNATURE,
} = AppConstants;

/**
 * Gives single values rather than the whole slice. `connect` compares them one by one, so a change
 * elsewhere in the wizard doesn't redraw the modal.
 */
const connector = connect(
  (state: RootState) => {
    const wizard = sellerProfileLoginSlice.read(state);
    return {
      is_gst_modal_visible: wizard[VISIBLE],
      enrolment: wizard[ENROLMENT],
      isSigned: Boolean(addressOf(wizard[SIGNATURE])),
      owner_name: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME],
      store_name: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME],
      house_number: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE],
      address_detail: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL],
      state: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STATE],
      pincode: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE],
    };
  },
  { updateSellerProfileLoginUIConstraints },
);

interface State {
  /**
   * Not written to the store. Closing only changes the visible flag, so the tick stays as it was
   * while this component is mounted.
   */
  is_gst_accepted: boolean;
  /**
   * True while a stroke is being drawn. Scrolling is off for that time, or the page would move
   * under the finger.
   */
  isDrawing: boolean;
}

/** Where a seller without a GSTIN signs that none is needed. */
class DeclarationModalView extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { is_gst_accepted: false, isDrawing: false };

  /**
   * Flips the value that the updater receives, so two quick ticks cancel out even when React
   * batches them.
   */
  onTick = () => this.setState(({ is_gst_accepted }) => ({ is_gst_accepted: !is_gst_accepted }));

  onDrawing = (isDrawing: boolean) => this.setState({ isDrawing });

  /**
   * Writes to the key that `sellerForm` reads as `enrolment`, so the field on the form behind
   * shows the same number.
   */
  onEnrolmentChange = (enrolment: string) =>
    this.props.updateSellerProfileLoginUIConstraints({ [ENROLMENT]: enrolment });

  /**
   * Hides the modal and keeps the number and the signature, which are in the store by then.
   */
  close = () => this.props.updateSellerProfileLoginUIConstraints({ [VISIBLE]: false });

  override render() {
    // `declarer` holds the details that the text prints. It carries the action creator along,
    // which `DeclarationText` doesn't read. `isComplete` below asks only that a number is there:
    // 'ABC' is enough for it, while `findSellerErrors` wants 15 letters or digits.
    const { is_gst_modal_visible, isSigned, ...declarer } = this.props;
    return (
      <ConsentModal
        visible={is_gst_modal_visible}
        title="NON GST DECLERATION"
        scrollEnabled={!this.state.isDrawing}
        consent={
          <WText type="body" lines={0}>
            I hereby declare that the details provided are accurate, correct, and reflective of the
            actual facts and information.
          </WText>
        }
        isTicked={this.state.is_gst_accepted}
        onTick={this.onTick}
        button="SAVE AND PROCEED"
        isComplete={isSigned && !!declarer.enrolment}
        onClose={this.close}
      >
        <DeclarationText {...declarer} onEnrolmentChange={this.onEnrolmentChange} />
        <SignatureField onDrawing={this.onDrawing} />
      </ConsentModal>
    );
  }
}

/**
 * Needs no props from its parent, as the connector supplies them.
 */
export const DeclarationModal = connector(DeclarationModalView);

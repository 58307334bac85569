/*
 * Shows the seller agreement in a modal and records whether the seller has ticked it. The tick,
 * the visibility and the seller's name and address come from one slice of the store, so the
 * contract names the shop as the wizard holds it at that moment. Ticking and closing write back to
 * that slice through a single action, and the component keeps no state of its own. The clauses
 * come from the agreement module and get their numbers here, from their place in the list.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { EnvironmentConfig } from '@/services/config';
import { sellerProfileLoginSlice, updateSellerProfileLoginUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

import { ConsentModal } from '../ConsentModal';
import { clauses } from './agreement';

const { company_name: company, company_office: office } = EnvironmentConfig;

/**
 * The same two keys serve to read in the connector and to write in the handlers below, so both
 * sides stay on one field when a constant changes.
 */
const {
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_AGREEMENT_MODAL_VISIBLE: VISIBLE,
  SELLER_PROFILE_LOGIN_SELLER_DETAILS_IS_AGREEMENT_ACCEPTED: ACCEPTED,
} = AppConstants;

const connector = connect(
  (state: RootState) => {
    const wizard = sellerProfileLoginSlice.read(state);
    return {
      agree_modal_visible: wizard[VISIBLE],
      isAccepted: wizard[ACCEPTED],
      store_name: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STORE_NAME],
      address_detail: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_DETAIL],
      house_number: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HOUSE],
      street: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_STREET],
      pincode: wizard[AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PINCODE],
    };
  },
  { updateSellerProfileLoginUIConstraints },
);

/** The contract between the operator and a new seller. */
class AgreementModalView extends Component<ConnectedProps<typeof connector>> {
  /**
   * Flips the value last read from the store, so a second tick withdraws the acceptance. The
   * visibility is not written, which leaves the modal open.
   */
  onTick = () =>
    this.props.updateSellerProfileLoginUIConstraints({ [ACCEPTED]: !this.props.isAccepted });

  /**
   * Writes the visibility alone, so a tick that was set is still there when the modal opens again.
   */
  close = () => this.props.updateSellerProfileLoginUIConstraints({ [VISIBLE]: false });

  renderParties() {
    const { store_name, address_detail, house_number, street, pincode } = this.props;
    return (
      <>
        <WText type="label" lines={0}>
          {`This Agreement is made between ${company}, with its registered office at ${office} (the “Company”),`}
        </WText>
        <WText type="label" lines={0}>
          {`AND\n${store_name}, ${address_detail}, a seller registered on the Company’s platform who sells through ONDC buyer apps and the Company’s web site, with its address at ${house_number}, ${street}, ${pincode} (the “Seller”).`}
        </WText>
      </>
    );
  }

  /**
   * Each clause becomes one text block whose lines are joined by line breaks: the heading, then
   * the paragraph if there is one, then the points. The second clause's third point has index 1
   * and at 2, which gives "2.3". The heading is also the React key.
   */
  override render() {
    return (
      <ConsentModal
        visible={this.props.agree_modal_visible}
        title="Seller Agreement"
        consent={
          <WText type="body" lines={0}>
            {' I Agree To '}
            <WText type="name" lines={0}>
              {`${company} Agreement`}
            </WText>
          </WText>
        }
        isTicked={this.props.isAccepted}
        onTick={this.onTick}
        button="I Accept"
        onClose={this.close}
      >
        <WView dial={5}>{Images.ToviBlueIcon}</WView>
        <WText type="title" center accessibilityRole="header">
          Seller Agreement
        </WText>
        <WText type="name" center lines={0}>
          Contract for Sellers
        </WText>
        <WText type="name" center lines={0}>
          {`Be featured on the ONDC network and build your own web site with ${company}`}
        </WText>
        {this.renderParties()}
        {clauses.map(({ heading, text, points = [] }, index) => (
          <WText key={heading} type="label" lines={0}>
            {[
              `${index + 1}. ${heading}`,
              ...(text ? [text] : []),
              ...points.map((point, at) => `${index + 1}.${at + 1} ${point}`),
            ].join('\n')}
          </WText>
        ))}
        <WText type="label" lines={0}>
          In witness of this, the parties have accepted this Agreement on the day on which the
          Seller ticks the box below.
        </WText>
      </ConsentModal>
    );
  }
}

export const AgreementModal = connector(AgreementModalView);

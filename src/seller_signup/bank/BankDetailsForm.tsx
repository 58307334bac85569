/*
 * Shows the payout fields inside a tab page and binds them to payoutForm, whose values live in the
 * wizard's slice. On mount it hands its submit to the parent, which can then start the form's
 * check from outside. Both pictures are only held here, and uploadBankImages sends them later.
 */
import { Component, createRef } from 'react';

import { AccountFields } from '@/earnings/bank/AccountFields';
import type { ValuesOf } from '@/state/forms';
import { Images } from '@/ui/assets';
import { digitsInput, Form, TextField, type FieldsOf, type FormHandle } from '@/ui/forms';

import { Band } from '../Band';
import { DocumentField } from '../DocumentField';
import { TabPage } from '../TabPage';
import type { WizardFormProps } from '../wizardForm';
import { findPayoutErrors, payoutForm } from './payoutForm';

/** The wizard's last tab: where the shop's money is paid. */
export class BankDetailsForm extends Component<WizardFormProps> {
  private readonly form = createRef<FormHandle>();

  override componentDidMount() {
    this.props.onSubmit(this.submit);
  }

  /**
   * An arrow property, since it is passed on without its instance. Before the form is mounted the
   * ref is null and the call does nothing.
   */
  submit = () => void this.form.current?.check();

  renderFields = (field: FieldsOf<ValuesOf<typeof payoutForm>>) => {
    // The kind of proof comes first: while it is empty the picture field is disabled and reads
    // "Upload Proof". With "Passbook cover" it reads "Upload Passbook cover".
    const { value: proof } = field('proof');
    return (
      <>
        <AccountFields
          field={field}
          numberInput={digitsInput(20)}
          ifscInput={{ autoCapitalize: 'characters', maxLength: 11 }}
        />
        <DocumentField
          {...field('picture')}
          kind="bank_proof"
          label={`Upload ${proof || 'Proof'}`}
          disabled={!proof}
          isSentLater
        />
        <TextField
          {...field('upi')}
          icon={Images.UPIPaymentIcon}
          placeholder="UPI ID"
          autoCapitalize="none"
          returnKeyType="done"
        />
        <DocumentField {...field('qrCode')} kind="qr_code" label="UPLOAD QR CODE" isSentLater />
      </>
    );
  };

  override render() {
    return (
      <TabPage>
        <Band>* Required Information</Band>
        <Form ref={this.form} of={payoutForm} errorsOf={findPayoutErrors}>
          {this.renderFields}
        </Form>
      </TabPage>
    );
  }
}

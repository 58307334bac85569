/*
 * Draws the five inputs that describe a bank account. It holds no values itself: `field` links
 * each input by name to the caller's form, which also does the checking.
 */
import { optionsOf } from '@/services/options';
import { Images, Strings } from '@/ui/assets';
import { ChoiceField, REQUIRED, TextField, type Field, type TextFieldProps } from '@/ui/forms';

const proofs = optionsOf(['Bank statement', 'Cancelled Cheque', 'Passbook cover']);

interface AccountFieldsProps {
  /**
   * The form behind it may have more fields than these five, such as a picture that the caller
   * draws itself.
   */
  field: (name: 'holder' | 'number' | 'bank' | 'ifsc' | 'proof') => Field<string>;
  /**
   * Changes the hint only; the label stays "Bank Name".
   */
  bankPlaceholder?: string;
  /** What may be typed there. */
  numberInput?: Partial<TextFieldProps>;
  /**
   * Both input props are spread before the icon and placeholder, so they can't replace those.
   * Giving numberInput drops the numeric keyboard unless it is named again.
   */
  ifscInput?: Partial<TextFieldProps>;
}

/** Names a bank account, and what will prove it. */
export const AccountFields = ({
  field,
  bankPlaceholder = 'Bank Name',
  numberInput = { keyboardType: 'numeric' },
  ifscInput,
}: AccountFieldsProps) => (
  <>
    <TextField
      {...field('holder')}
      icon={Images.UserIconBankDetailVendor}
      placeholder={Strings.account_holder_name_placeholder}
    />
    <TextField
      {...field('number')}
      {...numberInput}
      icon={Images.AccountIconBankDetailVendor}
      placeholder={Strings.account_number_placeholder}
      returnKeyType="done"
    />
    <TextField
      {...field('bank')}
      icon={Images.BankIconImage}
      placeholder={bankPlaceholder}
      label="Bank Name"
      returnKeyType="done"
    />
    <TextField
      {...field('ifsc')}
      {...ifscInput}
      icon={Images.IfscIconBankDetailVendor}
      placeholder={Strings.ifsc_code_placeholder}
      returnKeyType="done"
    />
    <ChoiceField
      {...field('proof')}
      options={proofs}
      placeholder="Proof Of Bank Details"
      icon={Images.ChequeIconBankDetailVendor}
      problem={REQUIRED}
    />
  </>
);

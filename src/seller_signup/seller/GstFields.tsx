/*
 * Asks about the GST number and shows the inputs that fit the answer. The GSTIN input stays in
 * view but is locked after "No", and the enrolment input appears below it.
 */
import { Colors, Images } from '@/ui/assets';
import { TextField, type FieldsOf } from '@/ui/forms';
import { WText } from '@/ui/widgets';

import { ChoiceChips } from '../ChoiceChips';
import type { SellerValues } from './sellerForm';
import { enrolmentInput, gstinInput } from './sellerInputs';

const QUESTION = 'Do you Have GST Number?';

const answers = [
  { label: 'Yes', value: false, color: Colors.alertGreenBtn },
  { label: 'No', value: true, color: Colors.red },
];

interface GstFieldsProps {
  field: FieldsOf<SellerValues>;
  /**
   * Replaces the field's own change handler, because an answer also clears the GSTIN and opens the
   * declaration.
   */
  onAnswer: (isEnrolled: boolean) => void;
}

/** A seller has a GSTIN, or an enrolment number with a signed declaration. */
export function GstFields({ field, onAnswer }: GstFieldsProps) {
  // Only the value is taken; changes go through `onAnswer`.
  const { value: isEnrolled } = field('isEnrolled');
  return (
    <>
      <WText type="name">{QUESTION}</WText>
      <ChoiceChips label={QUESTION} options={answers} value={isEnrolled} onChange={onAnswer} />
      <TextField
        {...field('gstin')}
        {...gstinInput}
        editable={!isEnrolled}
        icon={Images.SellerRegistrationGSTIcon}
      />
      {isEnrolled && (
        <TextField
          {...field('enrolment')}
          {...enrolmentInput}
          icon={Images.SellerRegistrationGSTIcon}
        />
      )}
    </>
  );
}

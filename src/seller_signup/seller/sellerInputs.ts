import { Strings } from '@/ui/assets';

const capitals = { autoCapitalize: 'characters', returnKeyType: 'done' } as const;

export const identityInput = {
  ...capitals,
  maxLength: 12,
  placeholder: 'Aadhaar/PAN Card Number',
};
export const gstinInput = { ...capitals, maxLength: 15, placeholder: 'GSTIN Number' };
/** Stands on the form and in the declaration. */
export const enrolmentInput = {
  ...capitals,
  maxLength: 15,
  placeholder: 'GSTIN Enrollment Number',
};
export const panInput = { ...capitals, maxLength: 10, placeholder: Strings.pan_card_number };

/*
 * Holds the props that the identity and tax inputs share, to be spread onto a `TextField`. The
 * lengths match the patterns in `sellerForm`, so change both together.
 */
import { typedWord } from '@/services/typedNumbers';
import { Strings } from '@/ui/assets';

const capitals = { autoCapitalize: 'characters', returnKeyType: 'done' } as const;

/**
 * 12 leaves room for an Aadhaar number; a PAN needs only 10.
 */
export const identityInput = {
  ...capitals,
  read: typedWord(12),
  placeholder: 'Aadhaar/PAN Card Number',
};
export const gstinInput = { ...capitals, read: typedWord(15), placeholder: 'GSTIN Number' };
/** Stands on the form and in the declaration. */
export const enrolmentInput = {
  ...capitals,
  read: typedWord(15),
  placeholder: 'GSTIN Enrollment Number',
};
export const panInput = { ...capitals, read: typedWord(10), placeholder: Strings.pan_card_number };

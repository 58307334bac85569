/*
 * Ties the seller's details to their keys in the sign-up slice and says what is wrong with them.
 * `gstErrors` picks the tax rules by `isEnrolled`, and `findSellerErrors` joins them with the
 * rules for the other fields. Both only compute from the values given, so they can run in a
 * selector as well as in the form.
 */
import { AppConstants } from '@/model/constants';
import { defineForm, type ValuesOf } from '@/state/forms';
import { sellerProfileLoginSlice } from '@/state/slices';
import { addressOf } from '@/state/uploads';
import { findErrors, REQUIRED } from '@/ui/forms';

/** Who the seller is, for the tax office and for buyers' safety. */
export const sellerForm = defineForm(
  sellerProfileLoginSlice,
  {
    owner: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_OWNER_NAME,
    identity: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR_NUMBER,
    fssai: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FSSAI_LICENSE_NUMBER,
    identityPicture: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR,
    addressProof: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_PROOF,
    /** The seller has no GSTIN and declares an enrolment number instead. */
    isEnrolled: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_HAVE_GST_NUMBER,
    gstin: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_NUMBER,
    enrolment: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_ENROLLMENT_NUMBER,
    pan: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_CARD_NUMBER,
    company: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_COMPANY_NAME,
    gstPicture: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_PROOF,
    panPicture: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_PROOF,
    signature: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN,
  },
  [
    ['identity', 'identityPicture'],
    ['isEnrolled', 'gstin', 'enrolment', 'signature', 'gstPicture'],
    ['pan', 'panPicture'],
  ],
);

export type SellerValues = ValuesOf<typeof sellerForm>;

const AADHAAR = /^\d{12}$/;
/**
 * Five capitals, four digits, one capital, as in ABCDE1234F. Small letters fail.
 */
const PAN = /^[A-Z]{5}\d{4}[A-Z]$/;
/**
 * Two digits, the ten characters of a PAN, one of 1-9 or A-Z, a fixed Z, and a last digit or
 * capital: 22ABCDE1234F1Z5 has 15. Only the shape is tested, not whether the last character fits
 * the rest.
 */
const GSTIN = /^\d{2}[A-Z]{5}\d{4}[A-Z][1-9A-Z]Z[\dA-Z]$/;
/**
 * Takes small letters too, unlike the GSTIN pattern.
 */
const ENROLMENT = /^[a-zA-Z\d]{15}$/;

/**
 * `undefined` stands for "no problem", so each rule below can be written as one entry.
 */
const unless = (isRight: boolean, problem: string) => (isRight ? undefined : problem);

/**
 * The two answers have separate rules: a GSTIN is checked only without enrolment, the number and
 * signature only with it. Whatever the other branch holds can't block the seller.
 */
function gstErrors({ isEnrolled, gstin, enrolment, signature }: SellerValues) {
  if (!isEnrolled) {
    return {
      gstin: gstin ? unless(GSTIN.test(gstin), 'Please Enter Valid GSTIN number!') : REQUIRED,
    };
  }
  const problem = 'Please Enter Valid GSTIN Enrollment number!';
  // An empty number is reported as missing and 'ABC' as invalid. The signature counts once it has
  // an address.
  return {
    enrolment: enrolment ? unless(ENROLMENT.test(enrolment), problem) : REQUIRED,
    signature: unless(Boolean(addressOf(signature)), REQUIRED),
  };
}

export function findSellerErrors(values: SellerValues) {
  const { identity, fssai, pan } = values;
  // The signature is taken out here and put back last, so its key comes after `pan`. It is
  // undefined for a seller with a GSTIN.
  const { signature, ...gst } = gstErrors(values);
  // The two demanded pictures are replaced by their addresses, so an entry without an address
  // counts as missing.
  const given = {
    ...values,
    identityPicture: addressOf(values.identityPicture),
    addressProof: addressOf(values.addressProof),
  };
  // The licence may be left out: '' passes, 14 characters pass, 13 fail. Only its length is tested
  // here; the form's `digitsInput(14)` sees to the digits. Company and the GST and PAN pictures
  // aren't demanded.
  return findErrors(given, ['owner', 'identity', 'identityPicture', 'addressProof', 'pan'], {
    identity: unless(
      AADHAAR.test(identity) || PAN.test(identity),
      'Please Enter Valid Aadhaar/PAN number!',
    ),
    fssai: unless(!fssai || fssai.length === 14, 'Please Enter Valid Fssai license number!'),
    ...gst,
    pan: unless(PAN.test(pan), 'Please Enter Valid Pan Card number!'),
    signature,
  });
}

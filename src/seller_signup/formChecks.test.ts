/*
 * Checks the error finders of the wizard's forms and of the store profile against tables of cases.
 * A case gives the values to change in a valid form and the exact errors expected. casesOf puts an
 * empty change first, which proves that the starting form has no errors, so whatever a later case
 * reports comes from its change.
 */
import type { FileField } from '@/model/records/files';

import { findPayoutErrors } from './bank/payoutForm';
import { findPickupErrors } from './pickup/pickupForm';
import { findSellerErrors } from './seller/sellerForm';
import { findShopErrors } from './shop/shopForm';
import { findStoreErrors, storeProfileForm } from './storeProfile/shopFields';

const REQUIRED = 'Required!';
/**
 * A picture that was chosen but has no file_url yet. Whether that counts as filled differs from
 * form to form.
 */
const unsent: FileField = {
  path: 'file:///a.jpg',
  mime: 'image/jpeg',
  size: 1,
  width: 1,
  height: 1,
};

/** Each case changes a form that has nothing wrong. */
const casesOf =
  <Values extends object>(find: (values: Values) => object, right: NoInfer<Values>) =>
  (cases: [change: Partial<Values>, errors: object][]) =>
    test.each([[{}, {}] as (typeof cases)[number], ...cases])('%j: %j', (change, errors) =>
      expect(find({ ...right, ...change })).toEqual(errors),
    );

// Missing values are reported together and hide wrong formats: the number 51 goes unmentioned
// beside an empty name. Of two wrong formats only the first is reported, here the email. The logo
// has to be on the server, so the unsent file counts as missing until it has a file_url.
describe('the shop', () =>
  casesOf(findShopErrors, {
    name: 'Meera Saris',
    owner: 'Meera',
    whatsApp: '5100000099',
    email: 'meera@shops.example',
    category: 'Fashion',
    logo: 'https://a/logo.jpg',
  })([
    [
      { name: '', email: undefined, whatsApp: '51' },
      { name: REQUIRED, email: REQUIRED },
    ],
    [{ logo: unsent }, { logo: REQUIRED }],
    [{ logo: { ...unsent, file_url: 'https://a/b.jpg' } }, {}],
    [{ email: 'a@b', whatsApp: '51' }, { email: 'Please Enter Valid Email!' }],
    [{ email: 'a@b@c.in' }, { email: 'Please Enter Valid Email!' }],
    [{ whatsApp: '510000009' }, { whatsApp: 'Please Enter valid Number!' }],
    [{ whatsApp: '+915100000099' }, { whatsApp: 'Please Enter valid Number!' }],
  ]));

// A latitude of 0 means that no place is set. Then only the place is reported, even with an empty
// house, because an error on a hidden field could not be seen.
describe('its place', () =>
  casesOf(findPickupErrors, {
    latitude: 28.4,
    longitude: '76.8',
    pincode: '122591',
    city: 'Sundarpur',
    state: 'Haryana',
    house: '12',
    street: 'Mint Lane',
    landmark: '',
    country: 'India',
    title: '',
    detail: '',
  })([
    [
      { house: '', city: '' },
      { house: REQUIRED, city: REQUIRED },
    ],
    // The address fields show with the place only.
    [{ house: '', latitude: 0 }, { latitude: REQUIRED }],
  ]));

describe('the seller', () => {
  const invalid = (what: string) => `Please Enter Valid ${what}!`;
  // The answers of a seller with an enrolment number instead of a GSTIN. The GSTIN may then be
  // empty, and the enrolment number may have small letters, unlike the GSTIN and the PAN.
  const enrolled = {
    isEnrolled: true,
    gstin: '',
    enrolment: 'abcde1234567890',
    signature: 'https://a/signature',
  };
  // Pairs of mistakes fix the order of the checks: identity before PAN, license before GSTIN,
  // GSTIN before PAN, PAN before signature. The identity may be 12 digits or a PAN in capitals, so
  // 11 digits fail. The license number may be empty but not 13 digits long.
  return casesOf(findSellerErrors, {
    owner: 'Meera',
    identity: '123412341234',
    fssai: '',
    identityPicture: 'https://a/aadhaar.jpg',
    addressProof: 'https://a/proof.jpg',
    isEnrolled: false,
    gstin: '06ABCDE1234F1Z5',
    enrolment: '',
    pan: 'ABCDE1234F',
    company: '',
    gstPicture: '',
    panPicture: '',
    signature: null,
  })([
    [
      { pan: '', addressProof: unsent, identity: '1' },
      { pan: REQUIRED, addressProof: REQUIRED },
    ],
    [{ identity: 'ABCDE1234F' }, {}],
    [{ identity: 'abcde1234f' }, { identity: invalid('Aadhaar/PAN number') }],
    [{ identity: '12341234123', pan: 'A' }, { identity: invalid('Aadhaar/PAN number') }],
    [{ fssai: '1234567890123', gstin: '' }, { fssai: invalid('Fssai license number') }],
    [{ gstin: '', pan: 'A' }, { gstin: REQUIRED }],
    [{ gstin: '06abcde1234f1z5' }, { gstin: invalid('GSTIN number') }],
    [{ pan: 'ABCDE12345' }, { pan: invalid('Pan Card number') }],
    [enrolled, {}],
    // What was typed before the answer plays no part.
    [{ ...enrolled, gstin: 'old' }, {}],
    [{ ...enrolled, enrolment: '' }, { enrolment: REQUIRED }],
    [{ ...enrolled, enrolment: 'abc' }, { enrolment: invalid('GSTIN Enrollment number') }],
    [{ ...enrolled, signature: '' }, { signature: REQUIRED }],
    [{ ...enrolled, signature: '', pan: 'A' }, { pan: invalid('Pan Card number') }],
  ]);
});

// Unlike the shop's logo, the unsent picture is valid here, since the bank's pictures are uploaded
// later.
describe('the bank', () =>
  casesOf(findPayoutErrors, {
    holder: 'Meera',
    number: '000777888999',
    bank: 'Solanki Bank',
    ifsc: 'SOLA0000789',
    proof: 'Passbook cover',
    picture: unsent,
    upi: '',
    qrCode: '',
  })([
    [
      { holder: '', picture: undefined, ifsc: 'x' },
      { holder: REQUIRED, picture: REQUIRED },
    ],
    [{ ifsc: 'sola0000789' }, { ifsc: 'Please Enter Valid IFSC Code!' }],
    [{ ifsc: 'SOLA1000789' }, { ifsc: 'Please Enter Valid IFSC Code!' }],
  ]));

// Ten digits or nothing will do. A longer number passes only if it is the one that the shop
// already had: 447911123456 is kept, while 447911123457 differs in its last digit and is refused.
test.each([
  ['', true],
  ['5100000099', true],
  ['91510000009', false],
  ['4479111234', true],
  ['447911123456', true],
  ['447911123457', false],
])('a shop that had the number 447911123456 can take "%s": %s', (whatsApp, isRight) => {
  // All values but the number are read from an empty state, so the number alone can cause an
  // error.
  const errors = findStoreErrors(
    { ...storeProfileForm.read({}), whatsApp },
    { whatsAppNumber: '447911123456' },
  );
  expect(errors).toEqual(isRight ? {} : { whatsApp: 'Please Enter Valid Number!' });
});

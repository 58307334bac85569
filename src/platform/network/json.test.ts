/*
 * Checks that withoutNulls drops null members and list entries, also in nested objects, and turns
 * numbers under phone-like names into texts.
 */
import { withoutNulls } from './json';

it('what servers leave unset is missing, and phone numbers are texts', () => {
  // "pincode" stays a number because its name does not match the pattern; "isWhatsApp" matches but
  // is no number, so it stays true.
  const reply = {
    pincode: 122591,
    landmark: null,
    contactPhone: 5000000001,
    shops: [null, { mobile: 5200000001, whatsAppNumber: '52', isWhatsApp: true }],
  };
  expect(withoutNulls(reply)).toEqual({
    pincode: 122591,
    contactPhone: '5000000001',
    shops: [{ mobile: '5200000001', whatsAppNumber: '52', isWhatsApp: true }],
  });
});

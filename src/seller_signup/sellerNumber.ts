import type { LoginRecord } from '@/model/records/accounts';
import { INDIA, mobileNumber } from '@/services/typedNumbers';

/** The number that the seller signs in with, which can be of another country. */
export function numberOf({ phone, mobile, countryCode = INDIA.dial_code }: LoginRecord) {
  const known = mobile || phone || '';
  const number = mobileNumber(known, countryCode) ?? known.replace(countryCode, '');
  return { phone: phone || countryCode + number, countryCode, mobile: number };
}

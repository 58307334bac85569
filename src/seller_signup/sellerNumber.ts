import type { LoginRecord } from '@/model/records/accounts';
import { INDIA } from '@/services/typedNumbers';

/** The number that the seller signs in with, which can be of another country. */
export function numberOf({ phone, mobile, countryCode = INDIA.dial_code }: LoginRecord) {
  const number = (mobile || phone || '').replace(countryCode, '');
  return { phone: phone || countryCode + number, countryCode, mobile: number };
}

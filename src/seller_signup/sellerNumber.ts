import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';

import type { LoginRecord } from '@/model/records/accounts';
import { INDIA, mobileNumber } from '@/services/typedNumbers';

/** The number that the seller signs in with, which can be of another country. */
export function numberOf({ phone, mobile, countryCode = INDIA.dial_code }: LoginRecord) {
  const known = mobile || phone || '';
  const number = mobileNumber(known, countryCode) ?? known.replace(countryCode, '');
  return { phone: phone || countryCode + number, countryCode, mobile: number };
}

/** A seller's account as a server tells it by now. What the reply lacks is as the device knows it. */
export function withReply(known: LoginRecord, reply: LoginRecord): LoginRecord {
  const parts = pick(reply, ['storeAddress', 'kycDetail', 'bankDetails']);
  // The reply can have a new number without its country code only.
  const hasNewNumber = Boolean(reply.mobile) && reply.mobile !== known.mobile;
  return {
    ...(hasNewNumber ? omit(known, ['phone']) : known),
    ...reply,
    ...mapValues(parts, (part, name) => ({ ...known[name], ...part })),
  };
}

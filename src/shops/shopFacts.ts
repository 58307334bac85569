import type { StoreRecord } from '@/model/records/shops';
import { EnvironmentConfig } from '@/services/config';

const ONLINE = 'online';

export const takesCalls = ({ storeStatus, callingStatus }: Partial<StoreRecord>) =>
  storeStatus === ONLINE && callingStatus === ONLINE;

/** Some servers send the category as a record with one value. */
export const categoryOf = ({ mainCategory = '' }: Pick<StoreRecord, 'mainCategory'>) =>
  typeof mainCategory === 'string' ? mainCategory : (Object.values(mainCategory)[0] ?? '');

export const logoOf = ({ storeLogo }: Pick<StoreRecord, 'storeLogo'>) =>
  storeLogo || EnvironmentConfig.dummyShopImgUrl;

type Town = Pick<NonNullable<StoreRecord['storeAddress']>, 'city' | 'pincode'>;

/** "Sundarpur-122591", as far as it is known. */
export const townOf = ({ city, pincode }: Town = {}) => [city, pincode].filter(Boolean).join('-');

/** "12 Mint Lane, Sundarpur, Haryana-122591", as far as it is known. */
export function shopAddressOf({ storeAddress = {} }: Pick<StoreRecord, 'storeAddress'>) {
  const { address1, address2, city, state, pincode } = storeAddress;
  const street = [address1, address2].filter(Boolean).join(' ');
  const place = [street, city, state].filter(Boolean).join(', ');
  return [place, pincode].filter(Boolean).join('-');
}

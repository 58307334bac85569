import type { StoreAddress } from '@/model/records/locations';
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

/** The shop's number in its street. Without one, `completeDraft` put the city or PIN code there. */
export const houseOf = ({ address1 = '', city, pincode }: StoreAddress) =>
  [city, `${pincode}`].includes(address1) ? '' : address1;

/** "12 Mint Lane, Sundarpur, Haryana-122591", as far as it is known. */
export function shopAddressOf({ storeAddress = {} }: Pick<StoreRecord, 'storeAddress'>) {
  const { address2 = '', city, state, pincode } = storeAddress;
  // The address of a point on the map names its town itself.
  const missing = (part?: string | number) => (address2.includes(`${part}`) ? undefined : part);
  const street = [houseOf(storeAddress), address2].filter(Boolean).join(' ');
  const place = [street, missing(city), missing(state)].filter(Boolean).join(', ');
  return [place, missing(pincode)].filter(Boolean).join('-');
}

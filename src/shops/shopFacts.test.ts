/*
 * Checks how `shopAddressOf` joins the parts of an address without saying a town, state or PIN
 * code twice.
 */
import type { StoreAddress } from '@/model/records/locations';

import { shopAddressOf } from './shopFacts';

const town: StoreAddress = { city: 'Sundarpur', state: 'Haryana', pincode: 122593 };
/**
 * Already names city, state and PIN code, so none is appended. An `address1` equal to the city or
 * PIN code is no house number and vanishes.
 */
const onMap = 'Kiran Cycle Works, Station Road, Sundarpur, Haryana 122593, India';

it.each<[StoreAddress, string]>([
  [{ ...town, address1: '12', address2: 'Mint Lane' }, '12 Mint Lane, Sundarpur, Haryana-122593'],
  [{ ...town, address1: '12', address2: onMap }, `12 ${onMap}`],
  [{ ...town, address1: 'Sundarpur', address2: onMap }, onMap],
  [{ ...town, address1: '122593', address2: onMap }, onMap],
  [{ ...town, address1: 'Sundarpur' }, 'Sundarpur, Haryana-122593'],
  [{ ...town, address2: 'Mint Lane, Sundarpur' }, 'Mint Lane, Sundarpur, Haryana-122593'],
  [{}, ''],
])('the address %o reads "%s"', (storeAddress, text) => {
  expect(shopAddressOf({ storeAddress })).toBe(text);
});

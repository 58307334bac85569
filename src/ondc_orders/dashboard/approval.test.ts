/*
 * Exercises what loading the seller dashboard does to the signed-in account once the shop's role
 * may have changed. Each test starts with Ravi signed in as a semivendor, in storage and in the
 * store alike, and lets two mocked API calls answer: the summary, which carries the shop's payment
 * permission, and the vendor details, which carry the role. After the load the tests compare the
 * account in the store, and in two cases the stored one, with what should be left.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord, UserRole } from '@/model/records/accounts';
import { ApiService } from '@/services/api';
import { ToviStorage } from '@/services/storage';
import { signedIn } from '@/state/signedIn';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore, type ToviStore } from '@/state/store';

import { SellerDashboardDetails } from './DashboardActions';

// Jest hoists this above the imports, so the dashboard action gets the mocked ApiService too.
jest.mock('@/services/api');

const summary = jest.mocked(ApiService.ONDCSellerDashboardAPI);
const details = jest.mocked(ApiService.VendorDetailsApiById);

const ravi: LoginRecord = { _id: 'ravi', token: 'T', role: 'semivendor', storeName: 'Ravi Lamps' };
const asha: LoginRecord = { _id: 'asha', token: 'U', role: 'vendor' };

let store: ToviStore;

/**
 * Writes the account to both places, because the tests compare storage and store separately.
 */
async function signInAs(account: LoginRecord) {
  await ToviStorage.storeToviLoginData(account);
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
}

const stored = async () => (await ToviStorage.getToviLoginData()).response;
const load = () => store.dispatch(SellerDashboardDetails(true));

const shopIs = (role: UserRole) =>
  ({ responseBody: { data: { shopDetails: { role } } } }) as Awaited<ReturnType<typeof details>>;

beforeEach(async () => {
  store = createToviStore();
  await signInAs(ravi);
  const shopDetails = { vendorPermissions: { toviPayment: true } };
  // mockReset also drops an implementation that an earlier test has set, such as the one that
  // signs Asha in.
  summary.mockReset().mockResolvedValue({ success: true, data: { shopDetails } });
  details.mockReset().mockResolvedValue(shopIs('vendor'));
});

it("an approved shop's owner is a vendor, with what the registration has saved meanwhile", async () => {
  // Only storage gets the new name while the store still says Ravi Lamps, so the expected record
  // shows that the role is merged into the stored login.
  await ToviStorage.storeToviLoginData({ ...ravi, storeName: 'Ravi Lanterns' });
  await load();
  const approved = { ...ravi, role: 'vendor', storeName: 'Ravi Lanterns' };
  expect(signedIn(store.getState())).toEqual(approved);
  expect(await stored()).toEqual(approved);

  // Nothing leads back to the registration.
  details.mockResolvedValue(shopIs('semivendor'));
  await load();
  expect(signedIn(store.getState())).toEqual(approved);
});

it('a shop that waits for its approval changes nothing', async () => {
  details.mockResolvedValue(shopIs('semivendor'));
  await load();
  expect(signedIn(store.getState())).toEqual(ravi);
});

it('a shop that may take no money through Tovi is not asked about', async () => {
  // Without shopDetails there is no toviPayment permission.
  summary.mockResolvedValue({ success: true, data: {} });
  await load();
  expect(details).not.toHaveBeenCalled();
});

it('a late answer leaves whoever has signed in since alone', async () => {
  // Asha signs in while the request made for Ravi is still running, so the vendor role in its
  // answer must reach neither her record nor the store.
  details.mockImplementation(async () => {
    await signInAs(asha);
    return shopIs('vendor');
  });
  await load();
  expect(signedIn(store.getState())).toEqual(asha);
  expect(await stored()).toEqual(asha);
});

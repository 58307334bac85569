/*
 * Runs dynamicLinkApi against a mocked endpoint and checks what a device reports about its visits,
 * and how often. Each visit gets a new store, while the stored invitation and visit count last
 * until beforeEach removes them, so visits within one test build on each other.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ApiService } from '@/services/api';
import { plainRecords } from '@/services/storage';
import { updateUserUIConstraints } from '@/state/slices';
import { createToviStore } from '@/state/store';

import { dynamicLinkApi } from './VisitActions';

jest.mock('@/platform/device/deviceId', () => ({ deviceId: async () => 'phone' }));
jest.mock('@/services/api', () => ({ ApiService: { DynamicLinkApi: jest.fn() } }));
const send = ApiService.DynamicLinkApi as unknown as jest.Mock;

const { inviteId, visitCount } = plainRecords;

async function visit(account: LoginRecord, invite?: string) {
  if (invite) await inviteId.set(invite);
  const store = createToviStore();
  store.dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  await store.dispatch(dynamicLinkApi());
  // This is the latest request of the whole test, so a visit that sends nothing returns an earlier
  // one's. That is why the tests also count the calls.
  return (send.mock.lastCall as [object] | undefined)?.[0];
}

beforeEach(async () => {
  send.mockReset().mockResolvedValue({ message: 'invite created successfully!' });
  await Promise.all([inviteId.remove(), visitCount.remove()]);
});

test("a device's first visit without an account is reported once", async () => {
  // The failed first report must not count as done: the second visit sends again, the third
  // doesn't, which makes two calls.
  send.mockResolvedValueOnce({ status: 'error' });
  await visit({});
  expect(await visit({})).toMatchObject({ userType: 'visitor', deviceId: 'phone' });
  await visit({});
  expect(send).toHaveBeenCalledTimes(2);
});

// A stored count puts "visitor_" before the type, and an account without isNew counts as new.
test.each([
  [{ isNew: false }, undefined, 'existing'],
  [{ isNew: false }, 'one', 'visitor_existing'],
  [{ isNew: true }, undefined, 'new'],
  [{}, 'one', 'visitor_new'],
])('an account that came by an invitation is reported once: %j, %s', async (facts, count, type) => {
  if (count) await visitCount.set(count);
  const account = { token: 'T', _id: 'account-meera', ...facts };
  await visit(account);
  expect(send).not.toHaveBeenCalled();
  expect(await visit(account, 'AB12')).toMatchObject({
    userType: type,
    inviteCode: 'AB12',
    userId: 'account-meera',
  });
  await visit(account);
  expect(send).toHaveBeenCalledTimes(1);
});

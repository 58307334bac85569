import type { LoginRecord } from '@/model/records/accounts';
import { ToviStorage, type StorageResult } from '@/services/storage';

/** A record that can't be read counts as an empty one. */
export const recordOf = <Stored extends object>(
  result: Promise<StorageResult<Partial<Stored>>>,
): Promise<Partial<Stored>> =>
  result.then(
    ({ response }) => response ?? {},
    () => ({}),
  );

/** The account that is signed in on this device, known before the store holds it. */
export const storedAccount = (): Promise<LoginRecord> => recordOf(ToviStorage.getToviLoginData());

/**
 * Whether the device still remembers this account. It doesn't as soon as somebody signs out, or signs in
 * to another one in a browser's other tab, while the running app may go on with it for some time.
 */
export const isRemembered = async ({ _id }: LoginRecord): Promise<boolean> =>
  (await storedAccount())._id === _id;

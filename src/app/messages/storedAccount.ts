import { ToviStorage } from '@/services/storage';
import type { LoginRecord } from '@/state/records/accounts';

/** The account that is signed in on this device, known before the store holds it. */
export const storedAccount = (): Promise<LoginRecord> =>
  ToviStorage.getToviLoginData().then(
    ({ response }) => response ?? {},
    () => ({}),
  );

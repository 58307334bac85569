import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { ToviStorage } from '@/services/storage';
import { isRemembered } from '@/session/storedRecords';
import { signedIn } from '@/state/signedIn';
import { updateUserUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** What one's own profile, the registration and the shop's profile change, one after another. */
export const ACCOUNT = 'account';

/** The next start finds the server's new record. The token of the signed-in one goes on. */
export const storeForNextStart =
  (record: LoginRecord): AppThunk<Promise<LoginRecord>> =>
  async (_, getState) => {
    const current = signedIn(getState());
    const account = { ...record, token: current.token };
    // A late reply signs nobody in again.
    if (await isRemembered(current)) {
      // Without it, only the next start has to ask the user again.
      await ToviStorage.storeToviLoginData(account).catch(() => undefined);
    }
    return account;
  };

/** The server's new record takes the place of the signed-in one. */
export const storeAccount =
  (record: LoginRecord): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const account = await dispatch(storeForNextStart(record));
    dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  };

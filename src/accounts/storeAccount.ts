import { ToviStorage } from '@/services/storage';
import { AppConstants } from '@/state/constants';
import type { LoginRecord } from '@/state/records/accounts';
import { signedIn } from '@/state/signedIn';
import { updateUserUIConstraints } from '@/state/slices';
import type { AppThunk } from '@/state/store';

/** The server's new record takes the place of the signed-in one, whose token goes on. */
export const storeAccount =
  (record: LoginRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const account = { ...record, token: signedIn(getState()).token };
    // Without it, only the next start has to ask the user again.
    await ToviStorage.storeToviLoginData(account).catch(() => undefined);
    dispatch(updateUserUIConstraints({ [AppConstants.USER_DATA]: account }));
  };

import { AppConstants } from './constants';
import type { LoginRecord } from './records/accounts';
import { userSlice } from './slices';

/** The signed-in account. While nobody is signed in, its members are missing. */
export const signedIn = (state: object): LoginRecord =>
  userSlice.read(state)[AppConstants.USER_DATA] ?? {};

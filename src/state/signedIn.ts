import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';

import { userSlice } from './slices';

const NOBODY: LoginRecord = {};

/** The signed-in account. While nobody is signed in, its members are missing. */
export const signedIn = (state: object): LoginRecord =>
  userSlice.read(state)[AppConstants.USER_DATA] ?? NOBODY;

export const isSellerRole = ({ role }: LoginRecord) => role === 'vendor' || role === 'semivendor';

/** Whether a seller has put off the rest of the sign-up wizard. */
export const hasSkippedSignUp = (user: LoginRecord) =>
  isSellerRole(user) && !user.isProfileComplete && !!user.isProfileSkip;

/*
 * Signs people in and out, and edits, converts and removes their accounts. A login finds the
 * account by its phone or registers a new one, then stores a session under a token that later
 * requests bring in their authorization header. Accounts are changed in place, so a session, which
 * holds the same object, sees the changes at once. The routes differ in whether they compare the
 * public userId or the _id.
 */
import { pull } from 'es-toolkit/array/pull';
import { Router } from 'express';

import type { AccountProfile, UserRole } from '@/model/records/accounts';
import type { SellerProfileBody } from '@/services/api/endpoints/accounts';

import { CODE, type Account, type Town } from '../../town';
import { person } from '../../town/people/accounts';
import { earnCoins } from '../../town/payments/coins';
import { opened } from '../../town/shops/shops';
import { handlersFor, Refusal } from '../handlers';

interface SignIn {
  screenType: 'user' | 'semivendor';
  phone: string;
  countryCode: string;
  mobile: string;
  code: string;
  deviceToken?: string;
  /** The phone's caller-id service has confirmed the number. */
  truecallerVerified?: boolean;
}

interface NumberCheck {
  phone: string;
  code: string;
  /** With "reward", the account with this `_id` gets its deliveries under the number. */
  type?: 'reward';
  userId?: string;
}

type Identity = Partial<Pick<Account, 'email' | 'userName' | 'phone'>>;

const taken: Record<keyof Identity, string> = {
  email: 'This email already exists',
  userName: 'This username is already taken',
  phone: 'This Number is already in use, please enter another number.',
};

/** The roles that sign in on each side; a shop's call-takers may choose. */
const sides: Record<SignIn['screenType'], UserRole[]> = {
  user: ['user', 'influencer', 'agent'],
  semivendor: ['vendor', 'semivendor', 'agent'],
};

const otherSide = {
  user: { msg1: 'You are a seller', msg2: 'This number has a shop. Please login as a seller.' },
  semivendor: { msg1: 'You are a buyer', msg2: 'Please login with this number as a buyer.' },
};

/**
 * The keys must be present with undefined: Object.assign copies them and so wipes the shop's
 * fields, which leaving them out would keep.
 */
const noShop: Partial<Account> = {
  storeName: undefined,
  storeLogo: undefined,
  storeAddress: undefined,
  mainCategory: undefined,
  kycDetail: undefined,
  bankDetails: undefined,
};

function checkCode(code: string) {
  if (code !== CODE) throw new Refusal('Please enter valid OTP.');
}

export function accountsApi(town: Town): Router {
  const { open, signedIn } = handlersFor(town);
  const { accounts, follows, sessions } = town;
  const api = Router();

  // The owner is left out by object identity, so he can send his own unchanged values. The first
  // field in use by another account ends it with 409.
  function checkFree(identity: Identity, owner: Account) {
    for (const key of ['email', 'userName', 'phone'] as const) {
      // Two accounts without an email match here, as undefined equals undefined; the test of
      // identity[key] below lets such missing values pass.
      const inUse = accounts.some((other) => other !== owner && other[key] === identity[key]);
      if (identity[key] && inUse) throw new Refusal(taken[key], 409);
    }
  }

  function register({ screenType, mobile, countryCode, phone }: SignIn): Account {
    const account = person(town.newId('tovi_user'), screenType, mobile, {
      countryCode,
      phone,
      isNew: true,
      isProfileComplete: false,
    });
    earnCoins(account, 'signUp');
    accounts.push(account);
    return account;
  }

  api.post(
    '/request-otp-v2',
    open<{ phone: string }>(({ body }) => {
      // Wants a plus sign and at least 11 digits without spaces, country code included; ten digits
      // are refused.
      if (!/^\+\d{11,}$/.test(body.phone)) throw new Refusal('Please enter a valid mobile number');
      return { success: true, message: 'OTP has been sent successfully.' };
    }),
  );

  api.post(
    '/accounts/login',
    open<SignIn>(({ body }, response) => {
      const { phone, screenType, truecallerVerified } = body;
      if (!truecallerVerified) checkCode(body.code);
      // An unknown number is no error but a new account. A known one keeps its role, whichever
      // side it signs in on.
      const account = accounts.find((other) => other.phone === phone) ?? register(body);
      // A 'vendor' on the 'user' side gets the seller's hint from otherSide, and no session is
      // made for him.
      if (!sides[screenType].includes(account.role)) {
        const data = otherSide[screenType];
        throw new Refusal('Please login through valid screen.', 400, { data });
      }
      const token = town.newId(`token-${account.userId}`);
      // An account can have several sessions, one for each login; logging out ends just the one
      // whose token is sent.
      sessions.set(token, { account, deviceToken: body.deviceToken });
      response.set('Authorization', token);
      return account;
    }),
  );

  api.get(
    '/accounts/logout',
    signedIn((_account, request) => {
      sessions.delete(request.get('authorization') ?? '');
      return { success: true, message: 'User logged out successfully.' };
    }),
  );

  api.post(
    '/accounts/checkuserdetails',
    signedIn<Identity>((account, { body }) => {
      checkFree(body, account);
      return { success: true, message: 'Available' };
    }),
  );

  api.post(
    '/storeprofile/verifyotp',
    open<NumberCheck>(({ body }) => {
      checkCode(body.code);
      const data = body.type && accounts.find(({ _id }) => _id === body.userId);
      if (data) data.mobile = body.phone;
      return { success: true, message: 'Verify successfully.', data };
    }),
  );

  api.post(
    '/accounts/edit',
    signedIn<AccountProfile & { phone?: string; isSms?: boolean }>((account, { body }) => {
      const { userId, isSms, ...changes } = body;
      // Here userId is the public id, while update-vendor-profile compares the field of the same
      // name with the _id.
      if (userId !== account.userId) throw new Refusal('User not found.', 404);
      // Must come before the assignment, or a refused value would already be in the account.
      checkFree(changes, account);
      const user = Object.assign(account, changes, { isNew: false });
      // A seller's is complete once the shop is registered.
      if (user.role === 'user' || user.role === 'influencer') user.isProfileComplete = true;
      // The request's isSms and the account's isSMS are spelled differently, so it is kept out of
      // the changes and set by hand. A false leaves an earlier true standing.
      if (isSms) user.isSMS = true;
      return { success: true, message: 'Profile updated successfully.', user };
    }),
  );

  api.post(
    '/accounts/update-vendor-profile',
    signedIn<SellerProfileBody & { phone?: string }>((account, { body }) => {
      const { userId, role, ...changes } = body;
      if (userId !== account._id) throw new Refusal('User not found.', 404);
      checkFree({ phone: changes.phone }, account);
      // Has to be worked out before Object.assign overwrites the old isProfileComplete. It is true
      // just for the step from incomplete to complete, so later edits don't put the values of
      // opened back.
      const isOpening = changes.isProfileComplete && !account.isProfileComplete;
      const user = Object.assign(account, changes, { isNew: false });
      // Comes after the request's changes, so these values win over what was sent.
      if (isOpening) Object.assign(user, opened, { customerListedSeller: false });
      // A buyer becomes a seller by this, but a seller stays what he is.
      if (role && user.role === 'user') user.role = role;
      return { success: true, message: 'Profile updated successfully.', user };
    }),
  );

  api.get(
    '/accounts/directlogin',
    signedIn((account) => {
      // Asked twice, it says so again: the first reply may have been lost.
      if (account.role === 'vendor') throw new Refusal('Only a new seller can become a buyer.');
      Object.assign(account, noShop, { role: 'user', isNew: true, isProfileSkip: false });
      return { success: true, message: 'User role has been changed successfully.' };
    }),
  );

  api.post(
    '/user/removeuser',
    // Asked twice, it says so again: the first reply may have been lost.
    open<{ _id: string; reason: string }>((request) => {
      const { body } = request;
      // The session is looked up here and not deleted afterwards. A repeated request therefore
      // still finds the account, and removing it again changes nothing.
      const account = sessions.get(request.get('authorization') ?? '')?.account;
      if (!account) throw new Refusal('Please login to continue.', 401);
      if (body._id !== account._id || !body.reason) throw new Refusal('Account not found.', 404);
      pull(accounts, [account]);
      // Follows are kept by userId and run both ways: first goes the list of those he followed,
      // then his id leaves the lists of the others, where he would still be shown as followed.
      delete follows[account.userId];
      Object.values(follows).forEach((followed) => pull(followed, [account.userId]));
      return { success: true, message: 'Account deleted successfully.', data: { _id: body._id } };
    }),
  );

  return api;
}

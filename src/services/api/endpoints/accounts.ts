import type { AccountProfile, KycDetail, LoginRecord } from '@/model/records/accounts';
import type { StoreRecord } from '@/model/records/shops';

import { openParams, params, service } from '../endpoint';

const { get, post } = service('base_url');

interface ProfileChanges extends AccountProfile {
  /** The public id. */
  userId: string;
  /** The number with its country code. */
  phone?: string;
  isSms?: boolean;
}

type SellerFields = Omit<LoginRecord, 'token'> &
  Pick<StoreRecord, 'nickName' | 'videoPath' | 'storeImages' | 'description' | 'storeOffer'> & {
    userType?: string;
  };

/** With null, which empties a field on the server. */
type Emptiable<Fields> = { [Field in keyof Fields]: Fields[Field] | null };

/** What a seller tells of himself and his shop. */
export type SellerProfileBody = Emptiable<Omit<SellerFields, 'kycDetail'>> & {
  /** The account's `_id`. */
  userId: string;
  kycDetail?: Emptiable<KycDetail>;
};

/** The code service puts some failures as a record in place of a message. */
interface CodeReply {
  message: string | { status?: unknown };
}

export const accountEndpoints = {
  Login: post('/accounts/login', openParams()),
  LoginOTP: post(
    '/request-otp-v2',
    openParams<{ phone: string; deviceId: string }>(),
  ).answers<CodeReply>(),
  VerifyOTP: post(
    '/storeprofile/verifyotp',
    openParams<{
      phone: string;
      countryCode: string;
      code: string;
      type?: 'reward';
      userId?: string;
    }>(),
  ).answers<CodeReply & { data: LoginRecord }>(),
  LogoutUser: get('/accounts/logout'),
  UpdateSellerToUserDirectLogin: get('/accounts/directlogin'),
  update_device_token_api: post('/user/updateDeviceToken', params<{ deviceToken: string }>()),

  /** Takes one of the three fields. */
  CheckExistingData: post(
    '/accounts/checkuserdetails',
    params<{ email?: string; userName?: string; phone?: string }>(),
  ),
  UpdateProfileEdit: post('/accounts/edit', params<ProfileChanges>()).answers<{
    user: LoginRecord;
  }>(),
  UpdateProfile: post('/accounts/update-vendor-profile', params<SellerProfileBody>()).answers<{
    user: LoginRecord;
  }>(),
  accountDeleteApi: post(
    '/user/removeuser',
    params<{
      _id: string;
      reason: string;
      otherReasonText: string;
      createDeletedAccountRecord: true;
      deletedBy: 'user';
    }>(),
  ),

  applyForSemiVendor: post('/accounts/applyforseller', openParams()),
  applyForVendorApi: post('/VR', openParams()),
  applyForVendorStatusApi: get('/VR').answers<{ data: { status?: string } }>(),
};

import type { StoreAddress } from './locations';

/** "influencer" is a buddy, "semivendor" a seller who signed up in the app, "agent" a shop's call-taker. */
export type UserRole = 'user' | 'influencer' | 'vendor' | 'semivendor' | 'agent';

/** The side of the app that an account signed in on. */
export type LoginSide = 'seller' | 'buyer';

export interface KycDetail {
  aadharNumber?: string;
  aadharImage?: string;
  panNumber?: string;
  gstNumber?: string;
  gstEnrollmentNumber?: string;
  companyName?: string;
  signature?: string;
}

export interface BankDetails {
  accountName?: string;
  accountNumber?: string;
  accountBankName?: string;
  accountIfscCode?: string;
  accountCancleCheque?: string;
}

/** The profile fields that the account and its public profile share. */
export interface AccountProfile {
  /** The account's document id. */
  _id?: string;
  /** The public id. */
  userId?: string;
  name?: string;
  userName?: string;
  email?: string;
  countryCode?: string;
  /** The number without its country code. */
  mobile?: string;
  /** Address of the picture. */
  photo?: string;
  gender?: string;
  dob?: string | null;
  Anneversary_date?: string | null;
  Marital_status?: string;
  isSMS?: boolean;
  isWhatsApp?: boolean;
  isEmail?: boolean;
  /** How the account signs in, such as "phone". */
  loginType?: string;
}

/** The signed-in account, as the server sent it, with its token. Without a token nobody is signed in. */
export interface LoginRecord extends AccountProfile {
  token?: string;
  role?: UserRole;
  /** The number with its country code. */
  phone?: string;

  isNew?: boolean;
  isProfileComplete?: boolean;
  isProfileSkip?: boolean;
  /** The shop was first listed by a buyer. */
  customerListedSeller?: boolean;

  /** The shop that an agent works for. */
  agentVendor?: string;
  isMasterAgent?: boolean;

  storeName?: string;
  storeLogo?: string;
  mainCategory?: string;
  storeAddress?: StoreAddress;
  whatsAppNumber?: string;
  upiId?: string;
  qrCodeImage?: string;
  fssaiLicense?: string;
  hearAboutUs?: string;
  hearAboutUsOtherText?: string;
  kycDetail?: KycDetail;
  shopPanImage?: string;
  gstNumberPic?: string;
  addressProofPic?: string;
  bankDetails?: BankDetails;
  accountCancleChequeUpload?: string;
}

/** Why a sign-in on the wrong side of the app was refused: an alert's title and text. */
export interface OtherRoleNotice {
  msg1?: string;
  msg2?: string;
}

/** What a shop may do. */
export interface VendorPermissions {
  /** Orders may go with the app's courier. */
  toviDelivery?: boolean;
  toviPayment?: boolean;
  /** How buyers call the shop. */
  callType?: 'audio' | 'video';
}

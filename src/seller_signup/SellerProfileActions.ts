import { omit } from 'es-toolkit/object/omit';

import { ACCOUNT, storeAccount, storeForNextStart } from '@/accounts/storeAccount';
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { HeldFile, UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { ApiService } from '@/services/api';
import { checkConnection } from '@/services/checkConnection';
import { optionsOf } from '@/services/options';
import { plainRecords } from '@/services/storage';
import { leavePushToken } from '@/session/pushToken';
import { logout } from '@/session/signOut';
import { storedAccount } from '@/session/storedRecords';
import { afterChanges, dropReplies, isAnswer, request } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  resetUserState,
  sellerProfileLoginSlice,
  updateDeviceUIConstraints,
  updateLoginUIConstraints,
  updateSellerProfileLoginUIConstraints,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { isUnsent, storeFile } from '@/state/uploads';

import { payoutForm } from './bank/payoutForm';
import { isComplete } from './completeness';
import { sellerForm } from './seller/sellerForm';
import { withReply } from './sellerNumber';
import { profileOf, settleWizard, startWith } from './sellerProfile';

const loading = AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_LOADING;
const status = AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_REQUEST_STATUS;

/** The status of a save at the end that left something out. */
export const SKIPPED = 'SKIPPED';
const FIRST_FORM_FILLED = 'FIRSTFORMFILLED';

/** Reads the categories that a shop can have, from one server or another. */
const categories =
  <Reply extends { success?: boolean }>(
    send: (account: LoginRecord) => Promise<Reply>,
    titlesOf: (reply: Reply) => string[],
  ) =>
  (): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await checkConnection())) return;
    await dispatch(
      request(sellerProfileLoginSlice, {
        loading: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES_REQUEST_LOADING,
        status,
        fills: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES,
        send,
        success: ({ success }) => success === true,
        write: (reply) => ({
          [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_CATEGORIES]: optionsOf(titlesOf(reply)),
        }),
        fallback: '',
      }),
    );
  };

export const ONDCCategories = categories(
  ({ token }) => ApiService.getOndcCatelogCategoriesApi({ token }),
  ({ data = [] }) => data.map(({ title }) => title),
);

export const getCategoryList = categories(
  ({ token }) => ApiService.GetCategoryListAPI({ token, filterBy: 'Physical Products' }),
  ({ categories: all = [] }) => all.flatMap(({ title }) => title || []),
);

/** The fields that hold the wizard's pictures. */
const pictureFields = {
  logo: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_LOGO,
  aadhar_card: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_AADHAR,
  address_proof: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_ADDRESS_PROOF,
  pan_card: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PAN_PROOF,
  gst_proof: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_PROOF,
  gst_signature: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_GST_DECLARATION_SIGN,
  bank_proof: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_BANK_PROOF_IMAGE,
  qr_code: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_QR_CODE_IMAGE,
} as const;

type PictureKind = keyof typeof pictureFields;

/** Stores a picture on the server. Its field gets the address, unless it was changed meanwhile. */
export const uploadImage =
  (kind: PictureKind, picture: PickedFile): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  (dispatch, getState) => {
    const field = pictureFields[kind];
    const held = sellerProfileLoginSlice.read(getState())[field];
    return dispatch(
      request(sellerProfileLoginSlice, {
        loading: AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_IMAGE_LOADING,
        status,
        fills: field,
        send: async (): Promise<Partial<UploadedFile>> =>
          (await dispatch(storeFile(picture)).catch(() => undefined)) ?? {},
        success: ({ file_url }) => Boolean(file_url),
        write: (stored, fields) =>
          fields[field] === held ? { [field]: { ...picture, ...stored } } : {},
        fallback: 'Upload image issue',
      }),
    );
  };

/** Stores a video on the server, and tells meanwhile how much of it is there. */
export const uploadVideo =
  (video: PickedFile): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  async (dispatch) => {
    const show = (percent: number | string) =>
      dispatch(
        updateSellerProfileLoginUIConstraints({
          [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_PROGRESS_LOADING]: percent,
        }),
      );
    if (!(await checkConnection())) return undefined;
    const stored = await dispatch(
      request(sellerProfileLoginSlice, {
        status,
        send: async (): Promise<Partial<UploadedFile>> =>
          (await dispatch(storeFile(video, { type: 'video', onPercent: show }))) ?? {},
        success: ({ file_url }) => Boolean(file_url),
        announce: AppConstants.SUCCESS,
        fallback: '',
      }),
    );
    show(0);
    return stored;
  };

/** Leaves fields without a picture, whatever is on its way to the server. */
export const dropImages =
  (...kinds: PictureKind[]): AppThunk =>
  (dispatch) =>
    kinds.forEach((kind) =>
      dispatch(dropReplies(sellerProfileLoginSlice, pictureFields[kind], '')),
    );

/** Empties the second tab, but for what was declared of the taxes. */
export const skipSellerDetails = (): AppThunk => (dispatch) => {
  dispatch(dropImages('aadhar_card', 'address_proof', 'gst_proof', 'pan_card'));
  const declared = ['owner', 'isEnrolled', 'enrolment', 'signature'] as const;
  dispatch(sellerForm.settle(omit(sellerForm.read({}), declared)));
};

export const skipBankDetails = (): AppThunk => (dispatch) => {
  dispatch(dropImages('bank_proof', 'qr_code'));
  dispatch(payoutForm.settle(payoutForm.read({})));
};

/** Brings to the server what it lacks of the bank's pictures. Resolves with whether it has them. */
export const uploadBankImages = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { picture, qrCode } = payoutForm.read(getState());
  const upload = (kind: PictureKind, held: HeldFile) =>
    isUnsent(held) ? dispatch(uploadImage(kind, held)) : Promise.resolve({});
  const stored = await Promise.all([upload('bank_proof', picture), upload('qr_code', qrCode)]);
  return stored.every(Boolean);
};

/** What the wizard saved on its way is on the device only. What is missing there was removed. */
const newestAccount = (): AppThunk<Promise<LoginRecord>> => async (_, getState) => {
  const stored = await storedAccount();
  const current = signedIn(getState());
  // A browser's other tab can have signed somebody else in.
  return stored._id === current._id ? stored : current;
};

/** Resolves with the account as it is now. `former` is the one that the wizard was filled with before. */
export const fillWizard =
  (former?: LoginRecord): AppThunk<Promise<LoginRecord>> =>
  async (dispatch) => {
    const account = await dispatch(newestAccount());
    dispatch(startWith(account, former));
    return account;
  };

/**
 * Reads the account just before a save, since other devices change it, too. Resolves with nothing if no
 * answer came. After a refusal, what the device knows counts.
 */
export const readSeller = (): AppThunk<Promise<LoginRecord | undefined>> => async (dispatch) => {
  const reply = await dispatch(
    request(sellerProfileLoginSlice, {
      status,
      async send({ token, userId = '' }) {
        await afterChanges(ACCOUNT);
        return ApiService.GetUserProfileDetail({ token, userId });
      },
      success: isAnswer,
    }),
  );
  if (!reply) return undefined;
  const known = await dispatch(newestAccount());
  return reply.user ? dispatch(storeForNextStart(withReply(known, reply.user))) : known;
};

interface Save {
  /** Only what is filled in so far is kept: the wizard goes on. */
  firstForm: boolean;
  /** The seller's, as it was read last. */
  account: LoginRecord;
}

/** The device belongs to a seller from now on. */
const enterShop =
  (record: LoginRecord): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(storeAccount(record));
    dispatch(
      updateDeviceUIConstraints({
        [AppConstants.DEVICE_IS_LOGGED_IN]: true,
        [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: 'seller',
      }),
    );
  };

/** Sends all that the wizard holds. */
export const updateSellerProfile =
  ({ firstForm, account }: Save): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // What another device has completed stays so.
    const complete = (!firstForm || account.isProfileComplete === true) && isComplete(getState());
    // By the time that it is sent again, another wizard can be open.
    const profile = profileOf(getState(), complete, account);
    return dispatch(
      request(sellerProfileLoginSlice, {
        loading,
        status,
        once: 'save profile',
        about: 'Registration',
        changes: ACCOUNT,
        isRepeatable: true,
        async send({ token, _id: userId = '' }) {
          const reply = await ApiService.UpdateProfile({ ...profile, userId, token });
          if (reply.success !== true) return reply;
          const record = reply.user ?? (await dispatch(newestAccount()));
          if (firstForm) await dispatch(storeForNextStart(record));
          else await dispatch(enterShop(record));
          await plainRecords.screenType.set('seller');
          dispatch(settleWizard());
          return reply;
        },
        success: { success: true },
        announce: firstForm ? FIRST_FORM_FILLED : complete ? AppConstants.SUCCESS : SKIPPED,
      }),
    );
  };

/** Makes a new seller's account a buyer's, which has to sign in anew. Resolves with whether it is. */
export const convertSellerToUser = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const reply = await dispatch(
    request(sellerProfileLoginSlice, {
      loading,
      status,
      once: 'become a buyer',
      // A save that arrived later would make the account a seller's again.
      changes: ACCOUNT,
      isRepeatable: true,
      send: ({ token }) => ApiService.UpdateSellerToUserDirectLogin({ token }),
      success: { message: 'User role has been changed successfully.' },
    }),
  );
  if (!reply) return false;
  // Covers the app: a save would make the account a seller's again.
  dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQEUST_LOADING]: true }));
  await dispatch(logout());
  // Its notices would reach whoever signs in next. What fails here is done before that.
  await leavePushToken().catch(() => undefined);
  dispatch(
    updateDeviceUIConstraints({
      [AppConstants.DEVICE_IS_LOGGED_IN]: false,
      [AppConstants.DEVICE_LOGIN_SCREEN_TYPE]: 'buyer',
    }),
  );
  dispatch(resetUserState());
  dispatch(updateLoginUIConstraints({ [AppConstants.LOGIN_REQEUST_LOADING]: false }));
  return true;
};

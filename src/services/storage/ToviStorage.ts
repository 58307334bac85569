/*
 * Keeps named records on the device as JSON text, one key for each, and answers or rejects with an
 * object that holds a status. `storedRecord` builds the functions that write, read and remove the
 * text under one key; the constants below bind it to their keys, and `ToviStorage` hands the
 * functions out to callers. Nothing is cached, so each read goes to the store.
 */
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { withoutNulls } from '@/platform/network/json';
import { secureStorage } from '@/platform/storage/secureStorage';
import { storage, type KeyValueStorage } from '@/platform/storage/storage';

import { log } from '../utils/log';

/**
 * The keys come from constants, while the functions below write `status` and `response` literally.
 * Both spellings have to stay equal.
 */
export interface StorageResult<Response = undefined> {
  [AppConstants.STATUS]: typeof AppConstants.SUCCESS | typeof AppConstants.ERROR;
  [AppConstants.RESPONSE]?: Response;
}

/** Reports a failure both ways in which callers look for it: a rejection that holds the status. */
function failed(response?: unknown): Promise<never> {
  // eslint-disable-next-line @typescript-eslint/prefer-promise-reject-errors
  return Promise.reject({ status: AppConstants.ERROR, response });
}

/** One named record, kept as JSON text. An absent one reads as an empty record. */
function storedRecord<Stored extends object>(key: string, store: KeyValueStorage = storage) {
  const set = async (value: Stored): Promise<StorageResult> => {
    try {
      // Replaces the whole record: fields that `value` lacks are gone afterwards, as nothing is
      // merged with the stored text.
      await store.setItem(key, JSON.stringify(value));
      return { status: AppConstants.SUCCESS };
    } catch (error) {
      log(`Store ${key} ===> error `, error);
      return failed();
    }
  };

  /** Answers with one field of the record when it is named and holds something. */
  const get = async (field?: keyof Stored & string): Promise<StorageResult<Partial<Stored>>> => {
    try {
      const text = await store.getItem(key);
      // Absent and blank text skip the parser and give an empty record. Damaged text makes
      // `JSON.parse` throw, which ends in the rejection below and leaves the stored text alone.
      const record = (text ? withoutNulls(JSON.parse(text)) : {}) as Partial<Stored> | null;
      // A field that holds false, 0 or an empty string counts as holding nothing, so the whole
      // record comes back. With `{ device_is_internet_connected: false }`, asking for that field
      // gives the object, which is truthy: callers must compare with the expected value.
      const response = (field && record?.[field]) || record;
      return { status: AppConstants.SUCCESS, response: response as Partial<Stored> };
    } catch (error) {
      log(`Get ${key} ===> error `, error);
      return failed(error);
    }
  };

  const clear = async (): Promise<StorageResult> => {
    try {
      await store.removeItem(key);
      return { status: AppConstants.SUCCESS };
    } catch {
      return failed();
    }
  };

  return { store: set, get, clear };
}

const welcome = storedRecord<{ [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]: boolean }>(
  AppConstants.TOVI_SKIP_WELCOME_SCREEN_DATA,
);
const skipLogin = storedRecord<{ [AppConstants.DEVICE_IS_LOGIN_SKIPPED]: boolean }>(
  AppConstants.TOVI_SKIP_LOGIN_DATA,
);
const internet = storedRecord<{ [AppConstants.DEVICE_IS_INTERNET_CONNECTED]: boolean }>(
  AppConstants.TOVI_DEVICE_INTERNET_CONNECTED,
);
/**
 * The sign-in record holds the account's token, hence the other store.
 */
const login = storedRecord<LoginRecord>(AppConstants.TOVI_LOGIN_DATA, secureStorage);
const invite = storedRecord<{ [AppConstants.TOVI_INVITE_ID_DATA]: string }>(
  AppConstants.TOVI_INVITE_ID_DATA,
);
/**
 * Without a type argument the record is a plain `object`, so `get` accepts no field name here.
 */
const launch = storedRecord(AppConstants.TOVI_LAUNCH_DATA);
const lockPopup = storedRecord<{ is_open: boolean }>(
  AppConstants.TOVI_SKIP_LOCK_POPUP_PERMISSION_DATA,
);
const cart = storedRecord(AppConstants.USER_CART_DATA);

/** The records that outlive the app's process. */
export const ToviStorage = {
  storeToviSkipWelcomeScreenData: welcome.store,
  getToviSkipWelcomeScreenData: welcome.get,
  clearToviSkipWelcomeScreenData: welcome.clear,

  storeToviSkipLoginScreenData: skipLogin.store,
  getToviSkipLoginScreenData: skipLogin.get,
  clearToviSkipLoginScreenData: skipLogin.clear,

  storeToviInternetData: internet.store,
  getToviInternetData: internet.get,
  clearToviInternetData: internet.clear,

  storeToviLoginData: login.store,
  getToviLoginData: login.get,
  clearToviLoginData: login.clear,

  storeToviInviteId: invite.store,
  getToviInviteId: invite.get,

  storeToviLaunchData: launch.store,
  getToviLaunchData: launch.get,
  clearToviLaunchData: launch.clear,

  storeToviLockPopupPermissionData: lockPopup.store,
  getToviLockPopupPermissionData: lockPopup.get,
  clearToviLockPopupPermissionData: lockPopup.clear,

  storeUserCartData: cart.store,
  getUserCartData: cart.get,
  clearUserCartData: cart.clear,
};

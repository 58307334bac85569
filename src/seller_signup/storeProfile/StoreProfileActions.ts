import { pick } from 'es-toolkit/object/pick';

import { ACCOUNT, storeAccount } from '@/accounts/storeAccount';
import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import type { FileField } from '@/model/records/files';
import type { StoreRecord } from '@/model/records/shops';
import { ApiService } from '@/services/api';
import type { SellerProfileBody } from '@/services/api/endpoints/accounts';
import { checkConnection } from '@/services/checkConnection';
import { Successes } from '@/shops/successes';
import { afterChanges, isAnswer, request } from '@/state/requests';
import {
  shoppingSlice,
  storeProfileSlice,
  updateDeviceUIConstraints,
  updateShoppingUIConstraints,
  updateStoreProfileUIConstraints,
} from '@/state/slices';
import type { AppThunk, RootState } from '@/state/store';
import { addressOf, isUnsent, LARGEST_VIDEO, storeFile } from '@/state/uploads';

import { numberOf, withReply } from '../sellerNumber';
import { startWith, storeProfileForm } from './shopFields';

/** The categories that a shop can have. */
export const getCategoryList = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!(await checkConnection())) return;
  await dispatch(
    request(storeProfileSlice, {
      status: AppConstants.STORE_PROFILE_REQUEST_STATUS,
      fills: AppConstants.STORE_PROFILE_CATEGORIES,
      send: ({ token }) => ApiService.GetCategoryListAPI({ token, filterBy: 'Physical Products' }),
      success: { success: true },
      write: ({ categories = [] }) => ({
        [AppConstants.STORE_PROFILE_CATEGORIES]: categories.flatMap(({ title }) =>
          title ? [{ title }] : [],
        ),
      }),
    }),
  );
};

/** All that a save does shares a flag and a status. */
const step = {
  loading: AppConstants.STORE_PROFILE_REQUEST_LOADING,
  status: AppConstants.STORE_PROFILE_REQUEST_STATUS,
} as const;

/** The field of what comes before the save itself: once the page was left, nobody waits for it. */
const fills = AppConstants.STORE_PROFILE_MEDIA_IMAGES;

/**
 * Reads the shop anew, since other pages and devices change it, too: a save would put back what the form
 * was filled with. Resolves with what the form is based on then, or with nothing if no answer came.
 */
export const renewStoreProfile =
  (
    known: Partial<StoreRecord>,
    options: Partial<typeof step> = {},
  ): AppThunk<Promise<Partial<StoreRecord> | undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request(storeProfileSlice, {
        ...options,
        fills,
        async send({ _id: userId = '' }) {
          await afterChanges(ACCOUNT);
          return ApiService.VendorDetailsApiById({ storeId: known._id ?? userId, userId });
        },
        success: isAnswer,
      }),
    );
    const { message, data } = reply?.responseBody ?? {};
    const shop = message === Successes.shopDetails && data?.shopDetails;
    if (!shop) return reply && known;
    dispatch(startWith(shop, known));
    return shop;
  };

/** Tells why something can't be saved. */
export const refuse = (message: string) =>
  updateStoreProfileUIConstraints({
    [AppConstants.STORE_PROFILE_REQUEST_STATUS]: { status: AppConstants.ERROR, message },
  });

interface StoredMedia {
  logo: string;
  video: string;
  images: FileField[];
}

/** Brings what was picked to the server. What is stored by now is not sent again. */
const storeMedia = (): AppThunk<Promise<Partial<StoredMedia> | undefined>> => (dispatch) => {
  const store = async (file: FileField, type?: 'video') => {
    if (!isUnsent(file)) return addressOf(file);
    const stored = await dispatch(storeFile(file, { type }));
    if (!stored) throw new Error('The connection is gone');
    return stored.file_url;
  };
  return dispatch(
    request(storeProfileSlice, {
      ...step,
      fills,
      send: async (_, state): Promise<Partial<StoredMedia>> => {
        const form = storeProfileForm.read(state);
        const [logo, video, images] = await Promise.all([
          store(form.logo),
          store(form.video, 'video'),
          Promise.all(
            form.images.map(async (image) =>
              isUnsent(image) ? { ...image, file_url: await store(image) } : image,
            ),
          ),
        ]);
        return { logo, video, images };
      },
      success: ({ images }) => Boolean(images),
      write: ({ logo = '', video = '', images = [] }) => ({
        [AppConstants.STORE_PROFILE_IMAGE]: logo,
        [AppConstants.STORE_PROFILE_VIDEO]: video,
        [AppConstants.STORE_PROFILE_MEDIA_IMAGES]: images,
      }),
    }),
  );
};

function profileBody(
  account: LoginRecord,
  state: RootState,
  shop: Partial<StoreRecord>,
): SellerProfileBody {
  const { logo, video, images, ...form } = storeProfileForm.read(state);
  const { phone, mobile } = numberOf(withReply(account, pick(shop, ['mobile', 'phone'])));
  return {
    userId: account._id ?? '',
    storeName: form.name,
    mainCategory: form.category,
    storeLogo: addressOf(logo),
    videoPath: addressOf(video),
    storeImages: images.map(addressOf).filter(Boolean),
    description: form.about,
    storeOffer: form.offer,
    whatsAppNumber: form.whatsApp,
    mobile,
    phone,
    upiId: form.upiId,
  };
}

const saveProfile = (shop: Partial<StoreRecord>) =>
  request(storeProfileSlice, {
    ...step,
    once: 'save store profile',
    about: 'Shop profile',
    changes: ACCOUNT,
    isRepeatable: true,
    send: (account, state) =>
      ApiService.UpdateProfile({ token: account.token, ...profileBody(account, state, shop) }),
    success: { success: true },
    announce: AppConstants.SUCCESS,
  });

/** The shop's page shows the new record until it has read the shop anew. */
const showShop =
  (shop: StoreRecord): AppThunk =>
  (dispatch, getState) => {
    const held = shoppingSlice.read(getState())[AppConstants.SHOPPING_VENDOR_DETAILS];
    const details = { ...held, shopDetails: shop };
    dispatch(updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_DETAILS]: details }));
  };

/**
 * Saves the form, which is the seller's account from then on. Resolves with the shop that the form is
 * based on by then.
 */
export const updateStoreProfile =
  (known: Partial<StoreRecord>): AppThunk<Promise<Partial<StoreRecord>>> =>
  async (dispatch, getState) => {
    const { video } = storeProfileForm.read(getState());
    if (isUnsent(video) && !(video.size > 0 && video.size <= LARGEST_VIDEO)) {
      dispatch(refuse('Video size should be lower than or equal to 200MB, please try again.'));
      return known;
    }
    if (!(await checkConnection()) || !(await dispatch(storeMedia()))) return known;
    const shop = await dispatch(renewStoreProfile(known, step));
    if (!shop) return known;
    const reply = await dispatch(saveProfile(shop));
    if (!reply?.user) return shop;
    await dispatch(storeAccount(reply.user));
    dispatch(showShop(reply.user as StoreRecord));
    dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_IS_LOGGED_IN]: true }));
    return shop;
  };

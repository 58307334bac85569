import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { FileField, UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { deleteFile } from '@/platform/storage/files';
import { ApiService, type ServerReply } from '@/services/api';
import type { VideoUpload } from '@/services/api/endpoints/videos';
import { checkConnection } from '@/services/checkConnection';
import { request } from '@/state/requests';
import { updateUploadVideoUIConstraints, uploadVideoSlice } from '@/state/slices';
import { store, type AppThunk } from '@/state/store';
import { isUnsent, storeFile, storeVideo, uriOf } from '@/state/uploads';

import { hasOwnVideo } from '../own/OwnVideoActions';
import { hasProduct, recordOf, uploadForm } from './uploadForm';

export const getCategoryList = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!(await checkConnection())) return;
  await dispatch(
    request(uploadVideoSlice, {
      loading: AppConstants.UPLOAD_VIDEO_GET_CATEGORIES_REQUEST_LOADING,
      status: AppConstants.UPLOAD_VIDEO_REQUEST_STATUS,
      fills: AppConstants.UPLOAD_VIDEO_CATEGORIES,
      send: ({ token }) => ApiService.GetCategoryListAPI({ token, filterBy: 'Entertainment' }),
      success: { success: true },
      write: ({ categories = [] }) => ({
        [AppConstants.UPLOAD_VIDEO_CATEGORIES]: categories.map(({ title = '', ...category }) => ({
          label: title,
          value: title,
          title,
          ...category,
        })),
      }),
    }),
  );
};

/** Tells why something can't be uploaded. */
export const refuse = (message: string) =>
  updateUploadVideoUIConstraints({
    [AppConstants.UPLOAD_VIDEO_REQUEST_STATUS]: { status: AppConstants.ERROR, message },
  });

/** The steps of an upload share their flag and their status. */
const step = (name: string) => ({
  loading: AppConstants.UPLOAD_VIDEO_REQUEST_LOADING,
  status: AppConstants.UPLOAD_VIDEO_REQUEST_STATUS,
  about: 'Video',
  once: name,
});

const isUploading = (state: object) =>
  uploadVideoSlice.read(state)[AppConstants.UPLOAD_VIDEO_REQUEST_LOADING];

const isStored = ({ file_url }: Partial<UploadedFile>) => Boolean(file_url);

const uploadVideo =
  (video: PickedFile): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  async (dispatch) => {
    const show = (percent: string | number) =>
      dispatch(updateUploadVideoUIConstraints({ [AppConstants.UPLOAD_VIDEO_PROGRESS]: percent }));
    const stored = await dispatch(
      request(uploadVideoSlice, {
        ...step(`upload ${video.path}`),
        send: async () => (await dispatch(storeVideo(video, show))) ?? {},
        success: isStored,
      }),
    );
    show(0);
    return stored;
  };

/** The picture has been on its way since it was picked. */
const uploadImage =
  (image: FileField): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  (dispatch) => {
    const send = async (): Promise<Partial<UploadedFile>> => {
      if (isUnsent(image)) return (await dispatch(storeFile(image))) ?? {};
      return typeof image === 'string' ? {} : image;
    };
    return dispatch(
      request(uploadVideoSlice, { ...step(`upload ${uriOf(image)}`), send, success: isStored }),
    );
  };

const createVideo = (record: VideoUpload) =>
  request(uploadVideoSlice, {
    ...step(`create ${record.video_path}`),
    send: ({ token }): Promise<ServerReply> => ApiService.CreteVideoAPI({ token, ...record }),
    find: async ({ token }) => ({
      success: await hasOwnVideo(token, (video) => video.video_path === record.video_path),
    }),
    success: { success: true },
    announce: AppConstants.UPLOAD_VIDEO_SUCCESS,
  });

/**
 * Hands in what is on the form, as it is corrected until the files are stored. That goes on when the
 * page is left, and a second try does not send again what is stored already.
 */
export const publishVideo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (isUploading(getState()) || !(await checkConnection())) return;
  // By now, a tag that was being typed has joined the others. The record outlives its page.
  const page = getState();
  const pressed = uploadForm.read(page);
  const { video } = pressed;
  if (!video) return;
  const isOnForm = () => uploadForm.read(page).video === video;
  const values = () => (isOnForm() ? uploadForm.read(page) : pressed);

  const publish = async () => {
    const stored = await dispatch(uploadVideo(video));
    if (!stored) return false;
    if (!hasProduct(values())) return dispatch(createVideo(recordOf(values(), stored)));
    const image = await dispatch(uploadImage(values().productImage));
    return image && dispatch(createVideo(recordOf(values(), stored, image)));
  };

  if (await publish()) {
    if (isOnForm()) dispatch(uploadForm.start());
  } else if (uploadVideoSlice.read(getState()) !== uploadVideoSlice.read(page)) {
    return void store.dispatch(uploadForm.start(values()));
  } else if (isOnForm()) {
    return;
  }
  deleteFile(video.path);
};

/**
 * What could not be sent after its page was left waits in the app's store. It is put back on the next
 * form, unless something else was begun there.
 */
export const takeUnsent = (): AppThunk => (dispatch, getState) => {
  if (!isEqual(uploadForm.read(getState()), uploadForm.read({}))) return;
  dispatch(uploadForm.start(uploadForm.read(store.getState())));
  store.dispatch(uploadForm.start());
};

/** The copy that was picked goes with its page, unless it is on its way. */
export const dropPickedVideo = (): AppThunk => (_, getState) => {
  const { video } = uploadForm.read(getState());
  if (video && !isUploading(getState())) deleteFile(video.path);
};

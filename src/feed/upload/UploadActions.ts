import { isEqual } from 'es-toolkit/predicate/isEqual';

import { AppConstants } from '@/model/constants';
import type { FileField, UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { deleteFile } from '@/platform/storage/files';
import { ApiService, type ServerReply } from '@/services/api';
import type { VideoUpload } from '@/services/api/endpoints/videos';
import { checkConnection } from '@/services/checkConnection';
import type { SliceOf } from '@/state/fields';
import { request } from '@/state/requests';
import {
  resetUploadVideoState,
  updateUploadVideoUIConstraints,
  uploadVideoSlice,
  type UploadVideoState,
} from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { isUnsent, storeFile, storeVideo } from '@/state/uploads';
import { alertAfterCalls } from '@/state/alertAfterCalls';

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

type Upload = SliceOf<UploadVideoState>;

/** The steps of an upload share their flag and their status. */
const step = {
  loading: AppConstants.UPLOAD_VIDEO_REQUEST_LOADING,
  status: AppConstants.UPLOAD_VIDEO_REQUEST_STATUS,
  once: 'upload',
} as const;

const isStored = ({ file_url }: Partial<UploadedFile>) => Boolean(file_url);

const uploadVideo =
  (upload: Upload, video: PickedFile): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  async (dispatch) => {
    const show = (percent: string | number) =>
      dispatch(upload.update({ [AppConstants.UPLOAD_VIDEO_PROGRESS]: percent }));
    const send = async () => (await dispatch(storeVideo(video, show))) ?? {};
    const stored = await dispatch(request(upload, { ...step, send, success: isStored }));
    show(0);
    return stored;
  };

/** The picture has been on its way since it was picked. */
const uploadImage =
  (upload: Upload, image: FileField): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  (dispatch) => {
    const send = async (): Promise<Partial<UploadedFile>> => {
      if (isUnsent(image)) return (await dispatch(storeFile(image))) ?? {};
      return typeof image === 'string' ? {} : image;
    };
    return dispatch(request(upload, { ...step, send, success: isStored }));
  };

const createVideo = (upload: Upload, record: VideoUpload) =>
  request(upload, {
    ...step,
    once: `create ${record.video_path}`,
    send: ({ token }): Promise<ServerReply> => ApiService.CreteVideoAPI({ token, ...record }),
    find: async ({ token }) => ({
      success: await hasOwnVideo(token, (video) => video.video_path === record.video_path),
    }),
    success: { success: true },
    announce: AppConstants.UPLOAD_VIDEO_SUCCESS,
  });

const isFormEmpty = (state: object) => isEqual(uploadForm.read(state), uploadForm.read({}));

/**
 * Hands in what is on the form, as it is corrected until the files are stored. That goes on when the
 * page is left, and a second try does not send again what is stored already.
 */
export const publishVideo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (uploadVideoSlice.read(getState())[step.loading] || !(await checkConnection())) return;
  // By now, a tag that was being typed has joined the others.
  const page = getState();
  const record = uploadVideoSlice.read(page);
  const pressed = uploadForm.read(page);
  const { video } = pressed;
  if (!video) return;

  // Once the page is left, the next one has a record of its own.
  const isOpen = () => uploadVideoSlice.read(getState()) === record;
  const upload: Upload = {
    read: () => record,
    update: (changes) =>
      isOpen() ? uploadVideoSlice.update(changes) : () => void Object.assign(record, changes),
  };
  const isOnForm = () => uploadForm.read(page).video === video;
  const values = () => (isOnForm() ? uploadForm.read(page) : pressed);

  const publish = async () => {
    const stored = await dispatch(uploadVideo(upload, video));
    if (!stored) return false;
    if (!hasProduct(values())) return dispatch(createVideo(upload, recordOf(values(), stored)));
    const image = await dispatch(uploadImage(upload, values().productImage));
    return image && dispatch(createVideo(upload, recordOf(values(), stored, image)));
  };
  const isPublished = await publish();

  if (isOpen() && isOnForm()) {
    if (!isPublished) return;
    dispatch(uploadForm.start());
  } else if (!isOpen() && !isPublished) {
    const { message } = record[step.status];
    if (message) alertAfterCalls({ title: AppConstants.OOPS, message });
    if (isFormEmpty(getState())) return void dispatch(uploadForm.start(values()));
  }
  deleteFile(video.path);
};

/** For the next video. The picked copy stays until its upload has ended. */
export const clearUploadForm = (): AppThunk => (dispatch, getState) => {
  const { video } = uploadForm.read(getState());
  const isUploading = uploadVideoSlice.read(getState())[step.loading];
  dispatch(resetUploadVideoState());
  if (video && !isUploading) deleteFile(video.path);
};

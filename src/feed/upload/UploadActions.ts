import { AppConstants } from '@/model/constants';
import type { FileField, UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import { deleteFile } from '@/platform/storage/files';
import { ApiService, type ServerReply } from '@/services/api';
import type { VideoUpload } from '@/services/api/endpoints/videos';
import { checkConnection } from '@/services/checkConnection';
import { request } from '@/state/requests';
import { updateUploadVideoUIConstraints, uploadVideoSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { isUnsent, storeFile, storeVideo } from '@/state/uploads';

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
const step = {
  loading: AppConstants.UPLOAD_VIDEO_REQUEST_LOADING,
  status: AppConstants.UPLOAD_VIDEO_REQUEST_STATUS,
} as const;

const isStored = ({ file_url }: Partial<UploadedFile>) => Boolean(file_url);

const showProgress = (percent: string | number) =>
  updateUploadVideoUIConstraints({ [AppConstants.UPLOAD_VIDEO_PROGRESS]: percent });

const uploadVideo =
  (video: PickedFile): AppThunk<Promise<Partial<UploadedFile> | undefined>> =>
  async (dispatch) => {
    const show = (percent: string) => dispatch(showProgress(percent));
    const send = async () => (await dispatch(storeVideo(video, show))) ?? {};
    const stored = await dispatch(request(uploadVideoSlice, { ...step, send, success: isStored }));
    dispatch(showProgress(0));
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
    return dispatch(request(uploadVideoSlice, { ...step, send, success: isStored }));
  };

const createVideo = (record: VideoUpload) =>
  request(uploadVideoSlice, {
    ...step,
    once: `create ${record.video_path}`,
    send: ({ token }): Promise<ServerReply> => ApiService.CreteVideoAPI({ token, ...record }),
    find: async ({ token }) => ({
      success: await hasOwnVideo(token, (video) => video.video_path === record.video_path),
    }),
    success: { success: true },
    announce: AppConstants.UPLOAD_VIDEO_SUCCESS,
  });

const isUploading = (state: object) => uploadVideoSlice.read(state)[step.loading];
const videoOnForm = (state: object) => uploadForm.read(state).video;

/**
 * Hands in what is on the form. That goes on when the page is left, and a second try does not send
 * again what is stored already.
 */
export const publishVideo = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (isUploading(getState()) || !(await checkConnection())) return;
  // By now, a tag that was being typed has joined the others.
  const values = uploadForm.read(getState());
  const { video, productImage } = values;
  if (!video) return;

  const publish = async () => {
    const stored = await dispatch(uploadVideo(video));
    if (!stored) return false;
    if (!hasProduct(values)) return dispatch(createVideo(recordOf(values, stored)));
    const image = await dispatch(uploadImage(productImage));
    return image && dispatch(createVideo(recordOf(values, stored, image)));
  };
  const isPublished = await publish();
  const isOnForm = videoOnForm(getState()) === video;
  if (isPublished && isOnForm) dispatch(uploadForm.start());
  if (isPublished || !isOnForm) deleteFile(video.path);
};

/** For the next video. The picked copy stays until its upload has ended. */
export const clearUploadForm = (): AppThunk => (dispatch, getState) => {
  const video = videoOnForm(getState());
  dispatch(uploadForm.start());
  if (video && !isUploading(getState())) deleteFile(video.path);
};

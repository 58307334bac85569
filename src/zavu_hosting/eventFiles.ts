import { pick } from 'es-toolkit/object/pick';

import { AppConstants } from '@/model/constants';
import type { HeldFile, UploadedFile } from '@/model/records/files';
import type { PickedFile } from '@/platform/media/pictures';
import type { SliceOf } from '@/state/fields';
import { request, type RequestOptions } from '@/state/requests';
import { updateVendorEventUIConstraints, vendorEventSlice } from '@/state/slices';
import type { AppThunk } from '@/state/store';
import { addressOf, isUnsent, storeFile, storeVideo } from '@/state/uploads';

import { EVENT } from './creationOf';
import type { EventFiles, EventValues } from './hostForm';

/** The steps of making and changing an event share their flag and their status. */
export const step = {
  loading: AppConstants.VENDOR_CREATE_EVENT_REQUEST_LOADING,
  status: AppConstants.VENDOR_CREATE_EVENT_REQUEST_STATUS,
} as const;

type Upload = AppThunk<Promise<Partial<UploadedFile> | undefined>>;

const isStored = ({ file_url }: Partial<UploadedFile>) => Boolean(file_url);

/** Without the file there will be no event: also a host who has left the form has to know. */
const storing = ({ path }: PickedFile) => ({
  success: isStored,
  once: `store ${path}`,
  about: EVENT,
});

export const IMAGE_ISSUE = 'upload image issue';

/** Resolves with a picture's address, or with nothing when it could not be stored. */
export const uploadEventImage =
  <Fields extends object>(
    slice: SliceOf<Fields>,
    step: Pick<RequestOptions<Fields, object>, 'loading' | 'status'>,
    image: HeldFile,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    if (!isUnsent(image)) return addressOf(image);
    const send = async (): Promise<Partial<UploadedFile>> =>
      (await dispatch(storeFile(image)).catch(() => undefined)) ?? {};
    const options = { ...step, ...storing(image), send, fallback: IMAGE_ISSUE };
    return (await dispatch(request(slice, options)))?.file_url;
  };

const showProgress = (percent: string | number) =>
  updateVendorEventUIConstraints({ [AppConstants.VENDOR_CREATE_EVENT_PROGRESS_LOADING]: percent });

const uploadVideo =
  (video: PickedFile): Upload =>
  async (dispatch) => {
    const show = (percent: string) => dispatch(showProgress(percent));
    const send = async () => (await dispatch(storeVideo(video, show))) ?? {};
    const stored = await dispatch(request(vendorEventSlice, { ...step, ...storing(video), send }));
    dispatch(showProgress(0));
    return stored;
  };

/** Stores what the server lacks of an event's files. Resolves with nothing when that has failed. */
export const storeFiles =
  ({ image, video, eventType }: EventValues): AppThunk<Promise<EventFiles | undefined>> =>
  async (dispatch) => {
    const imageLink = await dispatch(uploadEventImage(vendorEventSlice, step, image));
    if (imageLink === undefined) return undefined;

    if (eventType !== 'video' || !isUnsent(video)) {
      return { imageLink, videoLink: eventType === 'video' ? addressOf(video) : '' };
    }
    const recording = await dispatch(uploadVideo(video));
    if (!recording) return undefined;
    const videoMeta = pick(video, ['duration', 'size', 'height', 'width']);
    return { imageLink, videoLink: recording.hls_url ?? '', videoMeta };
  };

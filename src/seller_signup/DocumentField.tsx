import { useDispatch } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { AppDispatch } from '@/state/store';
import type { Field } from '@/ui/forms';
import { NO_PERMISSION, PictureField, type PictureUploadProps } from '@/ui/forms/pictures';

import { dropImages, uploadImage } from './SellerProfileActions';
import { publish } from './wizard/wizardStatus';

interface DocumentFieldProps
  extends
    Pick<Field<unknown>, 'ref' | 'isError'>,
    Pick<PictureUploadProps, 'value' | 'onChange' | 'isSentLater'> {
  /** What the picture is, in the words of `uploadImage`. */
  kind: Parameters<typeof uploadImage>[0];
  label: string;
  disabled?: boolean;
}

/** The wizard tells of the failure. */
const reportPicture = (isUpload: boolean) =>
  publish(AppConstants.ERROR, isUpload ? 'Upload image issue' : NO_PERMISSION);

/** A picture of the wizard. Unless it is sent later, it is stored as soon as it is chosen. */
export function DocumentField({ kind, ...field }: DocumentFieldProps) {
  const dispatch = useDispatch<AppDispatch>();
  const onChange: typeof field.onChange = (picture) =>
    picture ? field.onChange(picture) : dispatch(dropImages(kind));
  return (
    <PictureField
      {...field}
      onChange={onChange}
      hasCamera
      options={{ crop: true, quality: 0.3 }}
      storeWith={(picture) => dispatch(uploadImage(kind, picture))}
      onFailure={(_, step) => dispatch(reportPicture(step !== 'take' && !field.isSentLater))}
    />
  );
}

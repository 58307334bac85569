export { picked } from './picked';
export { PictureField } from './PictureField';
export { SendAgain } from './pictureParts';
export {
  NO_PERMISSION,
  PictureUpload,
  type PictureStep,
  type PictureUploadProps,
} from './PictureUpload';
export { PortraitField } from './PortraitField';

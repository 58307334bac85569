export { picked } from './picked';
export { PictureField } from './PictureField';
export { SendAgain } from './pictureParts';
export { PictureUpload, type PictureStep, type PictureUploadProps } from './PictureUpload';
export { PortraitField } from './PortraitField';

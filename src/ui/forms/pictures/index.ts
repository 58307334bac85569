export { PictureField } from './PictureField';
export { SendAgain } from './pictureParts';
export { PictureUpload } from './PictureUpload';
export { PortraitField } from './PortraitField';

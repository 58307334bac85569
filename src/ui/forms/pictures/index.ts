export { PictureField } from './PictureField';
export { PortraitField } from './PortraitField';

export { ViewerActions } from './actionBar/ViewerActions';
export { ZavuSectionBtns } from './actionBar/ZavuSectionBtns';
export { ViewZavuInfo } from './channel/ViewZavuInfo';
export { ZavuCommentSection } from './comments/ZavuCommentSection';

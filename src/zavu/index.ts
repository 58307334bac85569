export { OverEventListItem } from '@/zavu_hosting/own/OverEventListItem';
export { UpcomingEventListItem } from '@/zavu_hosting/own/UpcomingEventListItem';

export { ViewerActions } from './actionBar/ViewerActions';
export { ZavuSectionBtns } from './actionBar/ZavuSectionBtns';
export { ViewZavuInfo } from './channel/ViewZavuInfo';
export { ZavuCommentSection } from './comments/ZavuCommentSection';

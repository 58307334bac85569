export { dropReplies } from './dropReplies';
export { pagedList, type ListView } from './pagedList';
export { request, type Outcome } from './request';

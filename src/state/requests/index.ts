export { pagedList, type ListView } from './pagedList';
export { request, type Outcome } from './request';

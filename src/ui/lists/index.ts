export { Line } from './Line';
export { PagedList } from './PagedList';

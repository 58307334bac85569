export { Line } from './Line';
export { ListRow } from './ListRow';
export { PagedList } from './PagedList';
export { Pager } from './Pager';
export { rowByRow } from './rowByRow';
export { RowList } from './RowList';

export { afterChanges } from './change';
export type { Creation } from './create';
export { dropReplies } from './dropReplies';
export { pagedList, type ListView } from './pagedList';
export {
  answer,
  answerSoon,
  isAnswer,
  isGranted,
  isOffline,
  isUnanswered,
  silence,
} from './replies';
export { isPageKept, isUnderWay } from './running';
export { request, TRY_AGAIN, type Findable, type Outcome, type RequestOptions } from './request';

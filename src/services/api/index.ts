export { ApiService, type ReplyOf } from './ApiService';
export type { ApiResult, ServerReply } from './endpoint';
export { Refusal } from './failures';

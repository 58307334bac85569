export { ApiService } from './ApiService';
export type { ApiResult, ServerReply } from './endpoint';
export type { Params } from './request';

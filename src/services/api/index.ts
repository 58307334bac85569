export { ApiService, type ReplyOf } from './ApiService';
export type { ApiResult, ServerReply } from './endpoint';
export type { SellerProfileBody } from './endpoints/accounts';
export type {
  DeliveryEstimateRequest,
  OfflineOrderRequest,
  OrderStatusUpdate,
  PaymentOrderRequest,
} from './endpoints/orders';
export type { VideoUpload } from './endpoints/videos';
export { Refusal } from './failures';
export type { Params } from './request';

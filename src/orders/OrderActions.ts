export { addOrder, confirmOrder, deleteOrder, editOrder } from './call/CallOrderActions';
export { createInventoryList, removeInventoryList } from './goods/GoodsActions';
export { addOrderDeliveryEstimate } from './link/EstimateActions';
export { createOrder } from './link/LinkOrderActions';
export { updateOrderAmount } from './link/PaymentOrderActions';
export * from './OrderChangeActions';
export * from './OrderDetailActions';
export * from './OrderListActions';
export * from './OrderParameterActions';

/** The components of orders, for whoever needs several. */
export { AddOrderModal } from './call/AddOrderModal';
export { DeleteOrderModal } from './call/DeleteOrderModal';
export { OrderDetailModal } from './call/OrderDetailModal';
export { InventoryList } from './goods/InventoryList';
export { AddOrder } from './offline/AddOrder';
export { ShippingCharges } from './terms/ShippingCharges';
export { TermsAndConditions } from './terms/TermsAndConditions';

export { OrderStatusBar } from './OrderStatusBar';

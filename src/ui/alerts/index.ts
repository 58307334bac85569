export { DIMMED } from './AlertLayer';
export { CategoryPopup, type CategoryPopupProps } from './CategoryPopup';
export { CustomAlert, type CustomAlertProps } from './CustomAlert';
export { CustomLoader, type CustomLoaderProps } from './CustomLoader';
export { CustomUpcomingAlert, type CustomUpcomingAlertProps } from './CustomUpcomingAlert';
export { InvoiceAlert, type InvoiceAlertProps } from './InvoiceAlert';
export { OrderAlert, type OrderAlertProps } from './OrderAlert';
export { failureAlert, StatusAlert } from './StatusAlert';

export { AlertButton, AlertCross } from './AlertButtons';
export { AlertLayer, DIMMED } from './AlertLayer';
export { CategoryPopup } from './CategoryPopup';
export { CustomAlert, type CustomAlertProps } from './CustomAlert';
export { CustomLoader } from './CustomLoader';
export { CustomUpcomingAlert, type CustomUpcomingAlertProps } from './CustomUpcomingAlert';
export { InvoiceAlert, type InvoiceAlertProps } from './InvoiceAlert';
export { OrderAlert, type OrderAlertProps } from './OrderAlert';
export { failureAlert, StatusAlert, type CloseAnd } from './StatusAlert';

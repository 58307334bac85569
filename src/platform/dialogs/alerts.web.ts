import { alertKey, type AlertOptions } from './alerts.types';
import { showDialog } from './browserDialog';

export { setDialogsAside as setAlertsAside } from './browserDialog';
export type { AlertButton, AlertOptions } from './alerts.types';

const showing = new Set<string>();

/** Shows an alert above everything else. One equal to an alert that is still showing is left out. */
export function showAlert(options: AlertOptions): void {
  const { title, message, buttons, cancelable = false, onClose } = options;
  const key = alertKey({ title, message, buttons });
  if (showing.has(key)) return onClose?.();
  showing.add(key);
  showDialog({
    title,
    message,
    buttons: buttons?.length ? buttons : [{ text: 'OK' }],
    cancelable,
    onClose: () => {
      showing.delete(key);
      onClose?.();
    },
  });
}

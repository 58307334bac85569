import { Alert, AppState, Platform } from 'react-native';

import { alertKey, type AlertOptions } from './alerts.types';

export type { AlertButton, AlertOptions } from './alerts.types';

/**
 * Android opens a call above the alerts that it finds. An iPhone's stay above all until they are answered:
 * no app can take them away.
 */
export const setAlertsAside = () => (): void => undefined;

const showing = new Set<string>();

/** Shows the system's own alert. One equal to an alert that is still showing is left out. */
export function showAlert(options: AlertOptions): void {
  const { title, message, buttons, cancelable = false, onClose } = options;
  const key = alertKey({ title, message, buttons });
  if (showing.has(key)) return onClose?.();
  // Android may drop an alert raised in the background and then never tells that it is gone.
  if (Platform.OS !== 'android' || AppState.currentState === 'active') showing.add(key);

  const close = () => {
    showing.delete(key);
    onClose?.();
  };
  const answered = (buttons?.length ? buttons : [{ text: 'OK' }]).map((button) => ({
    ...button,
    onPress: () => {
      close();
      button.onPress?.();
    },
  }));
  Alert.alert(title, message, answered, { cancelable, onDismiss: close });
}

import { showAlert, type AlertOptions } from '@/platform/dialogs/alerts';

import { store } from './store';
import { isCallAbove } from './useCallAbove';

/** Tells of something wherever the person is by now. Over a call it would cover the End button, so it waits. */
export function alertAfterCalls(alert: AlertOptions): void {
  if (!isCallAbove(store.getState())) return showAlert(alert);
  const stop = store.subscribe(() => {
    if (isCallAbove(store.getState())) return;
    stop();
    showAlert(alert);
  });
}

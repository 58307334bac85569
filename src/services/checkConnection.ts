import { showAlert } from '@/platform/dialogs/alerts';
import { isConnected } from '@/platform/network/network';

/** Tells the person when there is no connection. */
export async function checkConnection(): Promise<boolean> {
  const connected = await isConnected();
  if (!connected) showAlert({ title: 'No Internet Connection' });
  return connected;
}

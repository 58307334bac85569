import { getOpeningMessage, onMessageOpened, type PushMessage } from '@/platform/messages/push';
import { withoutNulls } from '@/platform/network/json';
import { onNavigate } from '@/services/navigation';
import { storedAccount } from '@/session/storedRecords';

import { NotifService } from './NotifService';
import { targets } from './targets';

/** The first screens have come up by then. */
export const ROUTE_AFTER = 1000;

/** Opens what a notice is about, for an account that is signed in. */
export async function handleNotificationNavigate(type: string, id: string): Promise<void> {
  const account = await storedAccount();
  if (!account.userId || !account.role || !Object.hasOwn(targets, type)) return;
  if (type === 'rproduct') onNavigate('RewardsTab');
  onNavigate(...targets[type as keyof typeof targets](id, account));
}

function open(message: PushMessage) {
  const { type = '', id = '' } = withoutNulls(message).data ?? {};
  void handleNotificationNavigate(type, id);
}

/** Opens what the notice is about that started the app. */
export async function getInitialNotification(): Promise<void> {
  const message = await getOpeningMessage().catch(() => null);
  if (message) setTimeout(open, ROUTE_AFTER, message);
}

/** Both hear of tapped notices until their result is called: the push service's, and the app's own. */
export const onNotificationOpenedListener = () => onMessageOpened(open);
export const watchOwnNotices = () =>
  NotifService.configure((type, id) => void handleNotificationNavigate(type, id));

import { AppState } from 'react-native';

import { createdOnce } from '../createdOnce';
import { randomId } from '../device/randomId';
import { showNotice } from './notices';
import type { PushMessage, PushService } from './push.types';
import { OPENING_MS } from '../network/inTime';
import { standInOrigin } from '../network/standIn';
import { storage } from '../storage/storage';

const KEY = 'push_token';

let connection: { close: () => void } | undefined;
let listener: ((message: PushMessage) => void) | undefined;
let handleInBackground: ((message: PushMessage) => Promise<void>) | undefined;

function receive(message: PushMessage) {
  if (listener && AppState.currentState === 'active') {
    listener(message);
    return;
  }
  const { data = {}, notification } = message;
  if (notification) {
    void showNotice({ title: notification.title ?? '', text: notification.body ?? '', data });
  }
  void handleInBackground?.(message);
}

/** Makes this device known to the stand-in servers, which need no more than its token. */
async function connect(): Promise<string | null> {
  if (!standInOrigin) return null;
  const token = (await storage.getItem(KEY)) ?? randomId();
  await storage.setItem(KEY, token);
  const { default: ReconnectingWebSocket } = await import('partysocket/ws');
  const address = `${standInOrigin.replace(/^http/, 'ws')}/push?token=${token}`;
  const socket = new ReconnectingWebSocket(address, [], { connectionTimeout: OPENING_MS });
  socket.onmessage = ({ data }) => receive(JSON.parse(data as string) as PushMessage);
  connection = socket;
  return token;
}

let connectOnce = createdOnce(connect);

/**
 * Messages arrive as long as the app or page is open, hidden or not. Taps on the notices shown here
 * are heard where those on the app's own notices are.
 */
export const standInPush: PushService = {
  getPushToken: () => connectOnce(),

  async deletePushToken() {
    connection?.close();
    connectOnce = createdOnce(connect);
    await storage.removeItem(KEY);
  },

  onPushTokenRefresh: () => () => undefined,

  onPushMessage(heard) {
    listener = heard;
    return () => {
      if (listener === heard) listener = undefined;
    };
  },

  setBackgroundHandler(handler) {
    handleInBackground = handler;
  },

  getOpeningMessage: async () => null,
  onMessageOpened: () => () => undefined,
};

import { deviceId } from '@/platform/device';
import { onPushMessage, setBackgroundHandler, type PushMessage } from '@/platform/push';
import { plainRecords } from '@/services/storage';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { PendingCallRecord, PushMessageData } from '@/state/records/messages';
import { store } from '@/state/store';

import { callMessages, isOfOtherCall } from './callMessages';
import { features } from './features';
import { NotifService, ONDC_ORDER } from './NotifService';

/** How long an incoming call can be answered. */
const RING_MS = 30_000;

const SHOWN_IN_USE = ['video', 'user', ONDC_ORDER];

let lastRing: PushMessageData | undefined;

async function ring(call: PushMessageData): Promise<void> {
  lastRing = call;
  const expires_in = new Date(Date.now() + RING_MS).toISOString();
  const pending: PendingCallRecord = { expires_in, payload: call };
  await Promise.all([
    plainRecords.callData.set(JSON.stringify(pending)),
    features.showIncomingCall?.(call),
  ]);
}

async function endCall(data: PushMessageData): Promise<void> {
  if (!isOfOtherCall(data, lastRing)) {
    Utils.onEndCall();
    features.dismissIncomingCall?.();
  }
  Utils.getEmitter()?.emit(AppConstants.DISCONNECT_CALL_DATA_EVENT, data);
}

const rings: Partial<Record<string, typeof ring>> = {
  calling: ring,
  disconnect: endCall,
  reject: endCall,
};

/** Notes which device a call's message has reached, as the servers want to hear it back. */
async function tagged(data: PushMessageData): Promise<PushMessageData> {
  const id = await deviceId();
  if (!data.type) return data;
  return { ...data, [data.type === 'user' ? 'uDeviceId' : 'vDeviceId']: id };
}

/** A message that can't be handled is logged and must not stop anything else. */
const logFailure = (handle: (message: PushMessage) => Promise<void>) => (message: PushMessage) =>
  handle(message).catch((error: unknown) => Utils.log('Push message ===> error ', error));

const handleInAppNotification = logFailure(async ({ data = {}, notification }) => {
  const { type = '', id = '' } = data;
  const { title, body } = (type === ONDC_ORDER ? data : notification) ?? {};
  if (title && body) await NotifService.sendNotification(title, body, id, type);
});

/** Works without any screen: a message can start the app in the background. */
const handleInBackground = logFailure(async (message) => {
  const data = await tagged(message.data ?? {});
  if (data.type === ONDC_ORDER) await handleInAppNotification(message);
  await rings[data.event ?? '']?.(data);
});

const handleInUse = logFailure(async (message) => {
  if (SHOWN_IN_USE.includes(message.data?.type ?? '')) void handleInAppNotification(message);
  const data = await tagged(message.data ?? {});
  const event = data.event || (data.orderConfirmationStatus ? 'orderconfirmation' : '');
  const effect = callMessages[event];
  if (effect) store.dispatch(effect(data));
  else await rings[event]?.(data);
});

export const handleBackgroundMessages = () => setBackgroundHandler(handleInBackground);

/** Handles the messages that come while the app is in use, until the result is called. */
export const watchMessages = () => onPushMessage((message) => void handleInUse(message));

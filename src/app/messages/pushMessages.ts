import { currentCall } from '@/calls/currentCall';
import { endRing, ring } from '@/calls/ring/incoming';
import { keepPendingCall } from '@/calls/ring/pendingCall';
import { AppConstants } from '@/model/constants';
import type { CallEvent } from '@/model/records/calls';
import type { PushMessageData } from '@/model/records/messages';
import { deviceId } from '@/platform/device/deviceId';
import { onPushMessage, setBackgroundHandler, type PushMessage } from '@/platform/messages/push';
import { withoutNulls } from '@/platform/network/json';
import { Utils } from '@/services/utils';
import { updateHomeUIConstraints } from '@/state/slices';
import { store } from '@/state/store';

import { applyCallMessage } from './callMessage';
import { NotifService, ONDC_ORDER } from './NotifService';

const SHOWN_IN_USE = ['video', 'user', ONDC_ORDER];

/** Nothing rings over a call that goes on: another one waits for its end. */
const startCall = async (data: PushMessageData) => {
  const { room } = currentCall(store.getState()) ?? {};
  if (!room) await ring(data);
  else if (room !== data.room) await keepPendingCall(data);
};

const endCall = async (data: PushMessageData) => {
  endRing(data);
  Utils.getEmitter()?.emit(AppConstants.DISCONNECT_CALL_DATA_EVENT, data);
};

/** Works without any screen, unlike what the other messages do. */
const rings: Partial<Record<string, typeof startCall>> = {
  calling: startCall,
  disconnect: endCall,
  reject: endCall,
};

const countCoins = ({ totalRedeemAvailable }: PushMessageData) =>
  updateHomeUIConstraints({
    [AppConstants.REDEEM_COINS_COUNTS]: Number(totalRedeemAvailable) || 0,
  });

/** Notes which device a call's message has reached, as the servers want to hear it back. */
async function tagged(data: PushMessageData): Promise<PushMessageData> {
  const id = await deviceId();
  if (!data.type) return data;
  return { ...data, [data.type === 'user' ? 'uDeviceId' : 'vDeviceId']: id };
}

/** A message that can't be handled is logged and must not stop anything else. */
const logFailure = (handle: (message: PushMessage) => Promise<void>) => (message: PushMessage) =>
  handle(withoutNulls(message)).catch((error: unknown) =>
    console.error('Push message ===> error', error),
  );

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
  if (message.data?.type === ONDC_ORDER) Utils.emitEvent(AppConstants.ONDC_ORDER_EVENT);
  const data = await tagged(message.data ?? {});
  const event: string = data.event || (data.orderConfirmationStatus ? 'orderconfirmation' : '');
  if (event === 'reward') store.dispatch(countCoins(data));
  else if (event in rings) await rings[event]?.(data);
  else await applyCallMessage({ ...data, event: event as CallEvent });
});

export const handleBackgroundMessages = () => setBackgroundHandler(handleInBackground);

/** Handles the messages that come while the app is in use, until the result is called. */
export const watchMessages = () => onPushMessage((message) => void handleInUse(message));

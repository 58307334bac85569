import { ringWaitingCall } from '@/calls/ring/incoming';
import { isOver } from '@/calls/ring/pendingCall';
import { AppConstants } from '@/model/constants';
import type { PendingCallRecord, PushMessageData } from '@/model/records/messages';
import { closeSplash } from '@/platform/window/splash';
import { onNavigate } from '@/services/navigation';
import { plainRecords } from '@/services/storage';
import { Utils } from '@/services/utils';
import { storedAccount } from '@/session/storedRecords';
import { isSellerRole } from '@/state/signedIn';
import { updateDeviceUIConstraints, updateShoppingUIConstraints } from '@/state/slices';
import { store } from '@/state/store';

import { applyCallMessage } from './callMessage';

/** The seller's tab opens below the call, once that has come up. */
const SHOP_TAB_AFTER = 6000;

const isAnswered = ({ status, expires_in }: PendingCallRecord) =>
  status === AppConstants.ACCEPT_CALL && Date.parse(expires_in) > Date.now();

/** Makes an incoming call that was answered the current one, if there is such a call. */
async function takeAnsweredCall(): Promise<boolean> {
  const [text, account] = await Promise.all([plainRecords.callData.get(), storedAccount()]);
  const call = text ? (JSON.parse(text) as PendingCallRecord) : undefined;
  if (!call || !isAnswered(call) || isOver(call.payload)) return false;

  store.dispatch(
    updateShoppingUIConstraints({ [AppConstants.SHOPPING_VENDOR_CALLING_DATA]: call.payload }),
  );
  // The next call may have come in meanwhile.
  if ((await plainRecords.callData.get()) === text) await plainRecords.callData.remove();
  if (isSellerRole(account)) setTimeout(() => onNavigate('ShopTab'), SHOP_TAB_AFTER);
  return true;
}

/** Opens the call that was answered on the system's call screen, also when that started the app. */
export async function init_call_handler(): Promise<void> {
  store.dispatch(updateDeviceUIConstraints({ [AppConstants.DEVICE_VIDEO_CALL_LOADING]: true }));
  const isTaken = await takeAnsweredCall().catch((error: unknown) => {
    Utils.log('Resume call ===> error ', error);
    return false;
  });
  if (isTaken) closeSplash();
  else void ringWaitingCall();
  store.dispatch(
    updateDeviceUIConstraints({
      [AppConstants.DEVICE_VIDEO_CALL_LOADING]: false,
      ...(isTaken && {
        [AppConstants.DEVICE_IS_VIDEO_CALL]: true,
        [AppConstants.DEVICE_VIDEO_CALL_DATA]: {},
      }),
    }),
  );
}

/** Hears of calls that are answered or ended while the app runs, until the result is called. */
export function init_call_event(): () => void {
  const emitter = Utils.getEmitter();
  const onAccept = () => void init_call_handler();
  const onDisconnect = (data: unknown) => void applyCallMessage(data as PushMessageData);
  emitter?.on(AppConstants.ACCEPT_CALL_DATA_EVENT, onAccept);
  emitter?.on(AppConstants.DISCONNECT_CALL_DATA_EVENT, onDisconnect);
  return () => {
    emitter?.off(AppConstants.ACCEPT_CALL_DATA_EVENT, onAccept);
    emitter?.off(AppConstants.DISCONNECT_CALL_DATA_EVENT, onDisconnect);
  };
}

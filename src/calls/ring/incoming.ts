import { Utils } from '@/services/utils';
import type { PushMessageData } from '@/state/records/messages';

import { isOfOtherCall } from '../events/callMessages';
import { keepPendingCall } from './pendingCall';

let newest: PushMessageData | undefined;

/** Lets this device ring. */
export async function ring(call: PushMessageData): Promise<void> {
  newest = call;
  const [{ CallKeep }] = await Promise.all([import('./CallKeep'), keepPendingCall(call)]);
  // The caller can have hung up meanwhile.
  if (newest !== call) return;
  const callService = new CallKeep(call);
  Utils.setCallService(callService);
  await callService.displayCall();
}

/** The other side has ended a call: the newest one, unless the message came late. */
export function endRing(message: PushMessageData): void {
  if (isOfOtherCall(message, newest)) return;
  newest = undefined;
  Utils.onEndCall();
}

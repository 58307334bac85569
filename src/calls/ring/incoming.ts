import { Utils } from '@/services/utils';
import type { PushMessageData } from '@/state/records/messages';

import { isOfOtherCall } from '../events/callMessages';
import { keepPendingCall } from './pendingCall';

let newest: PushMessageData | undefined;

/** The rooms that have rung, or whose call ended before: messages come late, and twice. */
const known = new Set<string>();

/** Lets this device ring, once for each call. */
export async function ring(call: PushMessageData): Promise<void> {
  if (call.room) {
    if (known.has(call.room)) return;
    known.add(call.room);
  }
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
  if (message.room) known.add(message.room);
  if (isOfOtherCall(message, newest)) return;
  newest = undefined;
  Utils.onEndCall();
}

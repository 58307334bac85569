import type { PushMessageData } from '@/model/records/messages';
import { loadRest } from '@/services/navigation';
import { Utils } from '@/services/utils';

import { isOfOtherCall } from '../currentCall';
import { isOver, keepPendingCall, noteEnd, waitingCall } from './pendingCall';

let newest: PushMessageData | undefined;

/** The rooms that have rung: messages come twice. */
const known = new Set<string>();

let isSilent = false;

/** Lets no call ring while the app could not open it, until the result is called. */
export function silenceRings(): () => void {
  isSilent = true;
  return () => void (isSilent = false);
}

/** Lets this device ring, once for each call. */
export async function ring(call: PushMessageData): Promise<void> {
  if (isSilent) return;
  if (call.room) {
    if (known.has(call.room) || isOver(call)) return;
    known.add(call.room);
  }
  newest = call;
  // An answer opens the call's page.
  loadRest();
  const [{ CallKeep }] = await Promise.all([import('./CallKeep'), keepPendingCall(call)]);
  // The caller can have hung up meanwhile.
  if (newest !== call) return;
  const callService = new CallKeep(call);
  Utils.setCallService(callService);
  await callService.displayCall();
}

/** Rings for a call that came in during another one, or before the app was started anew. */
export async function ringWaitingCall(): Promise<void> {
  try {
    const call = await waitingCall();
    if (call) await ring(call);
  } catch (error) {
    Utils.log('Waiting call ===> error ', error);
  }
}

/** The other side has ended a call: the newest one, unless the message came late. */
export function endRing(message: PushMessageData): void {
  noteEnd(message);
  if (isOfOtherCall(message, newest)) return;
  newest = undefined;
  Utils.onEndCall();
}

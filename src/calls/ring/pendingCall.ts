import { plainRecords } from '@/services/storage';
import type { CallData } from '@/state/records/calls';
import type { PendingCallRecord, PushMessageData } from '@/state/records/messages';

/** How long an incoming call can be answered. */
export const RING_MS = 30_000;

export const keepPendingCall = (payload: PushMessageData): Promise<void> => {
  const expires_in = new Date(Date.now() + RING_MS).toISOString();
  return plainRecords.callData.set(JSON.stringify({ expires_in, payload }));
};

/** The record of a call, unless another has come in since. */
async function recordOf({ room }: CallData): Promise<PendingCallRecord | undefined> {
  const text = await plainRecords.callData.get();
  const pending = text ? (JSON.parse(text) as PendingCallRecord) : undefined;
  return pending?.payload.room === room ? pending : undefined;
}

export async function forgetPendingCall(call: CallData): Promise<void> {
  if (await recordOf(call)) await plainRecords.callData.remove();
}

/** Lets the app open the call. Resolves with whether it can still be answered. */
export async function markAnswered(
  call: CallData,
  status: PendingCallRecord['status'],
): Promise<boolean> {
  const pending = await recordOf(call);
  if (!pending || Date.parse(pending.expires_in) <= Date.now()) return false;
  await plainRecords.callData.set(JSON.stringify({ ...pending, status }));
  return true;
}

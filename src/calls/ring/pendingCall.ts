import type { CallData } from '@/model/records/calls';
import type { PendingCallRecord, PushMessageData } from '@/model/records/messages';
import { plainRecords } from '@/services/storage';

/** How long an incoming call can be answered. */
export const RING_MS = 30_000;

export const keepPendingCall = (payload: PushMessageData): Promise<void> => {
  const expires_in = new Date(Date.now() + RING_MS).toISOString();
  return plainRecords.callData.set(JSON.stringify({ expires_in, payload }));
};

/** The rooms whose call is over: its messages overtake each other, and the user's answer. */
const over = new Set<string>();

export const noteEnd = ({ room }: CallData): void => void (room && over.add(room));

export const isOver = ({ room = '' }: CallData): boolean => over.has(room);

async function readRecord(): Promise<PendingCallRecord | undefined> {
  const text = await plainRecords.callData.get();
  return text ? (JSON.parse(text) as PendingCallRecord) : undefined;
}

const canBeAnswered = ({ payload, expires_in }: PendingCallRecord) =>
  !isOver(payload) && Date.parse(expires_in) > Date.now();

/** The call that can be answered, but hasn't been. */
export async function waitingCall(): Promise<PushMessageData | undefined> {
  const pending = await readRecord();
  return pending && !pending.status && canBeAnswered(pending) ? pending.payload : undefined;
}

/** The record of a call, unless another has come in since. */
async function recordOf({ room }: CallData): Promise<PendingCallRecord | undefined> {
  const pending = await readRecord();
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
  if (!pending || !canBeAnswered(pending)) return false;
  await plainRecords.callData.set(JSON.stringify({ ...pending, status }));
  return true;
}

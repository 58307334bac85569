import type { CallPayload } from '@/model/records/calls';
import { deviceId } from '@/platform/device/deviceId';
import { inTime } from '@/platform/network/inTime';
import { isConnected } from '@/platform/network/network';
import { watchPageClose } from '@/platform/window/pageClose';
import { ApiService, type ReplyOf } from '@/services/api';
import { answer, isAnswer } from '@/state/requests';

/** People wait for the answer, and a shop that has taken the call sits alone until it is there. */
const ANSWER_MS = 10_000;

const HEARD_MS = 30_000;
const AGAIN_MS = 2000;

/** Asks the call service. It answers with an error when no reply comes. */
export const ask = <Reply extends object>(send: () => Promise<Reply>): Promise<Reply> =>
  answer(() => inTime(send, ANSWER_MS));

/** A page that is being closed can't wait. */
export const wait = (ms: number) =>
  new Promise<void>((resolve) => {
    const stop = watchPageClose(resolve);
    setTimeout(() => {
      stop();
      resolve();
    }, ms);
  });

export async function post(payload: CallPayload, token: string): Promise<ReplyOf<'CreateCall'>> {
  const sender = payload.type === 'user' ? 'uDeviceId' : 'vDeviceId';
  return ask(async () => ApiService.CreateCall({ ...payload, [sender]: await deviceId(), token }));
}

/** Repeats what somebody waits for until it is heard, or matters no more. */
export async function untilHeard<Reply extends object>(
  send: () => Promise<Reply>,
  matters = () => true,
): Promise<Reply> {
  const limit = Date.now() + HEARD_MS;
  let reply = await send();
  while (!isAnswer(reply) && Date.now() < limit) {
    await wait(AGAIN_MS);
    if (!matters()) break;
    // The user has been told of a missing connection, and once is enough.
    if (await isConnected()) reply = await send();
  }
  return reply;
}

export const postUntilHeard = (payload: CallPayload, token: string, matters?: () => boolean) =>
  untilHeard(() => post(payload, token), matters);

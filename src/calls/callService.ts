import type { CallPayload } from '@/model/records/calls';
import { deviceId } from '@/platform/device/deviceId';
import { isConnected } from '@/platform/network/network';
import { watchPageClose } from '@/platform/window/pageClose';
import { ApiService, type ReplyOf } from '@/services/api';
import { answerSoon, isAnswer } from '@/state/requests';

const HEARD_MS = 30_000;
const AGAIN_MS = 2000;

/** A page that is being closed can't wait. */
export const wait = (ms: number) =>
  new Promise<void>((resolve) => {
    const stop = watchPageClose(resolve);
    setTimeout(() => {
      stop();
      resolve();
    }, ms);
  });

/** A shop that has taken the call sits alone until the answer is there. */
export async function post(payload: CallPayload, token: string): Promise<ReplyOf<'CreateCall'>> {
  const sender = payload.type === 'user' ? 'uDeviceId' : 'vDeviceId';
  return answerSoon(async () =>
    ApiService.CreateCall({ ...payload, [sender]: await deviceId(), token }),
  );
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

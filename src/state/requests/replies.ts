import { AppConstants } from '@/model/constants';
import { inTime } from '@/platform/network/inTime';
import type { ServerReply } from '@/services/api';
import { caught, withoutJargon } from '@/services/api/failures';

/** The request layer has told the user by then. */
export const isOffline = ({ status }: ServerReply) => status === AppConstants.ERROR;

/** An error, and a reply that was not parsed, leave open what the server did. */
export const isUnanswered = (reply: object) => reply instanceof Error || 'json' in reply;

/** Whether the server has said what it did. */
export const isAnswer = (reply: object) => !isOffline(reply) && !isUnanswered(reply);

/**
 * What keeps a look for a record from telling. An answer without the list means that it is empty: some
 * servers refuse to list nothing, others call that a success.
 */
export const silence = <Reply extends object>(reply: Reply): Reply | undefined =>
  isAnswer(reply) ? undefined : reply;

/** For replies that bring only what is set: the server did as it was asked, unless it says no. */
export function isGranted(reply: ServerReply): boolean {
  const { success, error } = reply as ServerReply & { error?: unknown };
  return isAnswer(reply) && success !== false && !error;
}

/** A request that fails to go out answers with its error, as the endpoint functions do. */
export async function answer<Reply extends object>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    const reply = (await send()) ?? {};
    return (reply instanceof Error ? withoutJargon(reply) : reply) as Reply;
  } catch (error) {
    return caught(error) as Reply;
  }
}

const SOON_MS = 10_000;

/** The same for somebody who can't wait long, or has waited long enough already. */
export const answerSoon = <Reply extends object>(send: () => Promise<Reply>): Promise<Reply> =>
  answer(() => inTime(send, SOON_MS));

import { TimeoutError } from 'es-toolkit/error/TimeoutError';
import { withTimeout } from 'es-toolkit/promise/withTimeout';

/** How long a server may stay silent. */
export const ANSWER_MS = 30_000;

/** The same when large files are on their way, or the server makes a video's other forms first. */
export const WORK_MS = 10 * 60_000;

/** How long a socket may take to open: on slow lines the few seconds of its library are never enough. */
export const OPENING_MS = 20_000;

/** Nothing came, or nothing that can be read. That is no mistake in the code. */
export class NoAnswer extends Error {}

export const unanswered = (cause: Error): never => {
  throw new NoAnswer(cause.message, { cause });
};

/** Gives up, and frees the connection, when no answer comes in time. */
export async function inTime<Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  limit = ANSWER_MS,
): Promise<Answer> {
  const connection = new AbortController();
  try {
    return await withTimeout(() => ask(connection.signal), limit);
  } catch (error) {
    if (!(error instanceof TimeoutError)) throw error;
    connection.abort();
    return unanswered(error);
  }
}

export const fetchInTime = (url: string, options?: RequestInit, limit?: number) =>
  inTime((signal) => fetch(url, { ...options, signal }).catch(unanswered), limit);

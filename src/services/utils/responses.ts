import { readJson } from '@/platform/network/json';

/** Failures whose reply carries the server's own explanation. */
const EXPLAINED = [304, 400, 401, 404, 409, 422, 500, 501];

/** A reply, an error or a record of the request layer; phones have a reply class of their own. */
interface Failure {
  status?: unknown;
  message?: unknown;
  json?: () => Promise<unknown>;
}

export function verifyResponse<Reply extends { ok: boolean }>(response: Reply): Promise<Reply> {
  // Callers read the status of the response that was turned down.
  // eslint-disable-next-line @typescript-eslint/prefer-promise-reject-errors
  return response?.ok ? Promise.resolve(response) : Promise.reject(response);
}

/** Turns what a request was rejected with into what its caller gets. */
export async function handleError(failure: unknown): Promise<unknown> {
  const reply = (failure ?? {}) as Failure;
  const { status, message } = reply;
  // Never the whole value: it can hold the request's headers, and so the sign-in token.
  console.log('api response ===> error', { status, message });
  if (!reply.json || !EXPLAINED.includes(Number(status))) return failure;
  // Some servers say no by the status alone.
  return { success: false, ...(await readJson<object>(reply as Required<Failure>)) };
}

import { emitEvent } from './holders';

/** Failures whose reply carries the server's own explanation. */
const EXPLAINED = [304, 400, 401, 404, 409, 422, 500, 501];

interface Failure {
  status?: unknown;
  message?: unknown;
}

export function verifyResponse<Reply extends { ok: boolean }>(response: Reply): Promise<Reply> {
  // Callers read the status of the response that was turned down.
  // eslint-disable-next-line @typescript-eslint/prefer-promise-reject-errors
  return response?.ok ? Promise.resolve(response) : Promise.reject(response);
}

/** Turns what a request was rejected with into what its caller gets. */
export async function handleError(failure: unknown): Promise<unknown> {
  const { status, message } = (failure ?? {}) as Failure;
  // Never the whole value: it can hold the request's headers, and so the sign-in token.
  console.log('api response ===> error', { status, message });
  if (!(failure instanceof Response) || !EXPLAINED.includes(failure.status)) return failure;
  if (failure.status === 401) emitEvent('logout');
  return failure.json();
}

import type { ServerReply } from '@/services/api';

import { AppConstants } from '../constants';
import type { FieldFor, SliceOf } from '../fields';
import type { LoginRecord } from '../records/accounts';
import type { RequestStatus } from '../requestStatus';
import { signedIn } from '../signedIn';
import type { AppThunk, RootState } from '../store';
import { begin, end, type Run } from './running';

const { EMPTY, ERROR, SUCCESS } = AppConstants;

export type Outcome = typeof SUCCESS | typeof ERROR;

export interface RequestOptions<Fields extends object, Reply extends object> {
  /** The flag that is true while the request runs. */
  loading?: FieldFor<Fields, boolean> | undefined;
  /** The status that tells screens of the outcome. */
  status?: FieldFor<Fields, RequestStatus> | undefined;
  /** The field that the reply fills: only the reply to its newest request is wanted. */
  fills?: keyof Fields;
  /** Gets the signed-in account. While nobody is signed in, its members are missing. */
  send: (account: LoginRecord, state: RootState) => Promise<Reply>;
  /** What the reply of a success holds, or a test of it. Nothing else counts as success. */
  success: Partial<Reply> | ((reply: Reply) => boolean);
  /** The status of a success, with the reply's message; without it the status stays empty. */
  announce?: string | undefined;
  /** What a success writes besides. */
  write?: (reply: Reply, fields: Readonly<Fields>) => Partial<Fields>;
  /** What a failure writes besides. */
  writeFailure?: (reply: Partial<Reply>, fields: Readonly<Fields>) => Partial<Fields>;
  /** The message of a failure that brought none. */
  fallback?: string | undefined;
  callback?: ((outcome: Outcome, reply: Partial<Reply>) => void) | undefined;
}

/** Neither the record of an offline device nor a reply that was not parsed can be a success. */
function isSuccess<Reply extends object>(
  reply: Reply,
  success: RequestOptions<object, Reply>['success'],
): boolean {
  const { status, json } = reply as ServerReply & { json?: unknown };
  if (status === ERROR || json || reply instanceof Error) return false;
  if (typeof success === 'function') return success(reply);
  return Object.entries(success).every(([name, value]) => reply[name as keyof Reply] === value);
}

/** A request that fails to go out answers with its error, as the endpoint functions do. */
async function answer<Reply extends object>(send: () => Promise<Reply>): Promise<Reply> {
  try {
    return (await send()) ?? {};
  } catch (error) {
    return (error instanceof Error ? error : new Error()) as Reply;
  }
}

function failureText({ message, status }: ServerReply, fallback: string): string {
  if (message && typeof message === 'string') return message;
  // The request layer has already told the user that the device is offline.
  return status === ERROR ? '' : fallback;
}

/**
 * Sends a request and keeps its slice in step: the loading flag while it runs, then the status and
 * what the reply brought. Resolves with the reply of a success.
 */
export function request<Fields extends object, Reply extends object>(
  slice: SliceOf<Fields>,
  options: RequestOptions<Fields, Reply>,
): AppThunk<Promise<Reply | undefined>> {
  const { loading, status, fills, success, announce, fallback = 'Please try again' } = options;

  const statusChange = (word: string, message: string | undefined) =>
    (status ? { [status]: { status: word, message } } : {}) as Partial<Fields>;

  const succeed = (reply: Reply, fields: Readonly<Fields>) => ({
    ...(announce && statusChange(announce, (reply as ServerReply).message ?? '')),
    ...options.write?.(reply, fields),
  });

  const fail = (reply: Partial<Reply>, fields: Readonly<Fields>) => ({
    ...statusChange(ERROR, failureText(reply, fallback)),
    ...options.writeFailure?.(reply, fields),
  });

  return async (dispatch, getState) => {
    const fields = () => slice.read(getState());
    const run: Run = { record: fields(), loading, fills };
    dispatch(slice.update({ ...begin(run), ...statusChange(EMPTY, '') }));
    // A slice's first update can create its record.
    run.record = fields();

    let reply: Reply = await answer(() => options.send(signedIn(getState()), getState()));
    const flags = end(run, fields());
    if (!flags) return undefined;

    let changes: Partial<Fields> | undefined;
    try {
      if (isSuccess(reply, success)) changes = succeed(reply, fields());
    } catch (error) {
      reply = error as Reply;
    }
    dispatch(slice.update({ ...flags, ...(changes ?? fail(reply, fields())) }));
    options.callback?.(changes ? SUCCESS : ERROR, reply);
    return changes && reply;
  };
}

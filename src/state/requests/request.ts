import { AppConstants } from '@/model/constants';
import type { LoginRecord } from '@/model/records/accounts';
import { askBeforeClose } from '@/platform/window/pageClose';
import type { ServerReply } from '@/services/api';
import { caught } from '@/services/api/failures';

import { alertAfterCalls } from '../alertAfterCalls';
import type { FieldFor, SliceOf } from '../fields';
import type { RequestStatus } from '../requestStatus';
import { signedIn } from '../signedIn';
import { isHeard } from '../statuses/statusFeed';
import type { AppThunk, RootState } from '../store';
import { change, repeat } from './change';
import { create, type Creation } from './create';
import { answer, isAnswer, isOffline, isUnanswered } from './replies';
import { begin, end, isRepeated, type Run } from './running';

const { EMPTY, ERROR, SUCCESS } = AppConstants;

export type Outcome = typeof SUCCESS | typeof ERROR;

export interface RequestOptions<Fields extends object, Reply extends object> {
  /** The flag that is true while the request runs. */
  loading?: FieldFor<Fields, boolean> | undefined;
  /** The status that tells screens of the outcome. */
  status?: FieldFor<Fields, RequestStatus> | undefined;
  /** The field that the reply fills: only the reply to its newest request is wanted. */
  fills?: keyof Fields;
  /**
   * Names what makes no sense twice: pressed again while it is under way, it is refused without a
   * word. For all that creates something, reaches people or pays.
   */
  once?: string | undefined;
  /** Neither Back nor the tabs close its page before the answer: for orders and payments alone. */
  keepsPage?: boolean | undefined;
  /** Names what it concerns, for who has gone on to another page: a failure is always told there. */
  about?: string | undefined;
  /** The caller itself tells of a failure whose page was left. */
  isToldByCaller?: boolean | undefined;
  /**
   * For a request with `once` whose reply can be lost after the server acted: looks whether it did.
   * Only then its answer is that of a success.
   */
  find?: ((account: LoginRecord, state: RootState) => Promise<Reply>) | undefined;
  /**
   * In place of `find`, where to do it twice is the same as once: it is sent again. Such changes of one
   * record go out one after another, so that the newest is what stays.
   */
  isRepeatable?: boolean | undefined;
  /** Names the record of such a change, if requests with other names change it, too. */
  changes?: string | undefined;
  /** In place of `find`, for a request with `once` that makes a new record. */
  creates?: Creation<Reply> | undefined;
  /** Gets the signed-in account. While nobody is signed in, its members are missing. */
  send: (account: LoginRecord, state: RootState) => Promise<Reply>;
  /** What the reply of a success holds, or a test of it. Nothing else counts as success. */
  success: Partial<Reply> | ((reply: Reply) => boolean);
  /** The status of a success, with the reply's message; without it the status stays empty. */
  announce?: string | undefined;
  /** The status of a failure, if not "error". */
  announceFailure?: string | undefined;
  /** What a success writes besides. */
  write?: (reply: Reply, fields: Readonly<Fields>) => Partial<Fields>;
  /** What a failure writes besides. */
  writeFailure?: (reply: Partial<Reply>, fields: Readonly<Fields>) => Partial<Fields>;
  /** What a refusal without a message means. Where no answer came, nothing is known but that. */
  fallback?: string | undefined;
  callback?: ((outcome: Outcome, reply: Partial<Reply>) => void) | undefined;
}

/**
 * What is created is known by its name, `once`. Who can't leave a page presses again when no answer comes:
 * without a way to find what was done, an order would be made and paid twice.
 */
export type Findable =
  | { once?: undefined; creates?: undefined }
  | { creates?: undefined; keepsPage?: false }
  | { creates?: undefined; find: object }
  | { creates?: undefined; isRepeatable: true }
  | { once: string; creates: object };

function isSuccess<Reply extends object>(
  reply: Reply,
  success: RequestOptions<object, Reply>['success'],
): boolean {
  if (!isAnswer(reply)) return false;
  if (typeof success === 'function') return success(reply);
  return Object.entries(success).every(([name, value]) => reply[name as keyof Reply] === value);
}

/** Told when no answer came, or one that doesn't say why. */
export const TRY_AGAIN = 'Please try again';

function failureText(reply: ServerReply, fallback: string): string {
  if (reply.message && typeof reply.message === 'string') return reply.message;
  if (isOffline(reply)) return '';
  return isUnanswered(reply) ? TRY_AGAIN : fallback;
}

/**
 * Sends a request and keeps its slice in step: the loading flag while it runs, then the status and
 * what the reply brought. Resolves with the reply of a success.
 */
export function request<Fields extends object, Reply extends object>(
  slice: SliceOf<Fields>,
  options: RequestOptions<Fields, Reply> & Findable,
): AppThunk<Promise<Reply | undefined>> {
  const { loading, status, fills, success, announce, once, find, creates, keepsPage } = options;
  const { announceFailure = ERROR, fallback = TRY_AGAIN } = options;
  const changed = options.isRepeatable ? (options.changes ?? once) : undefined;

  const statusChange = (word: string, message: string | undefined) =>
    (status ? { [status]: { status: word, message } } : {}) as Partial<Fields>;

  /** The status in them is told even if its page closes first. */
  const lasting = (changes: Partial<Fields>) =>
    (status && changes[status]
      ? { [status]: { ...(changes[status] as RequestStatus), isOutcome: true } }
      : {}) as Partial<Fields>;

  const succeed = (reply: Reply, fields: Readonly<Fields>) => ({
    ...(announce && statusChange(announce, (reply as ServerReply).message ?? '')),
    ...options.write?.(reply, fields),
  });

  const fail = (reply: Partial<Reply>, fields: Readonly<Fields>) => ({
    ...statusChange(announceFailure, failureText(reply, fallback)),
    ...options.writeFailure?.(reply, fields),
  });

  /** For who has left the page that would tell him. */
  const tellAnywhere = (reply: ServerReply) => {
    const reason = failureText(reply, fallback);
    if (options.isToldByCaller || !reason) return;
    const message = options.about ? `${options.about}: ${reason}` : reason;
    alertAfterCalls({ title: AppConstants.OOPS, message });
  };

  const exchange = (
    account: LoginRecord,
    state: RootState,
    isOwn: () => boolean,
  ): Promise<Reply> => {
    const send = () => options.send(account, state);
    const isMade = (reply: Reply) => isSuccess(reply, success);
    if (once && creates) {
      return create(once, creates, { account, send, isMade, isNoted: keepsPage });
    }
    if (changed) {
      // By its turn, somebody else can have signed in, who hears nothing of it.
      const sendOwn = async () => (isOwn() ? send() : ({ status: ERROR } as Reply));
      return repeat(changed, { send: sendOwn, isMade });
    }
    if (once && find) return change(once, { send, find: () => find(account, state), isMade });
    return answer(send);
  };

  return async (dispatch, getState) => {
    const fields = () => slice.read(getState());
    const account = signedIn(getState());
    const isOwn = () => signedIn(getState()).token === account.token;
    const run: Run = {
      slice,
      record: fields(),
      getState,
      isOwn,
      loading,
      fills,
      once,
      creates: creates?.record,
      changed,
      keepsPage,
    };
    if (isRepeated(run)) return undefined;
    dispatch(slice.update({ ...begin(run), ...statusChange(EMPTY, '') }));
    const hasAudience = () => Boolean(once && status && isHeard(slice, status, run.record));
    // Where no page listens to the status, nobody waits for it either.
    const isToBeTold = Boolean(options.about) || hasAudience();

    const stopAsking = keepsPage ? askBeforeClose() : undefined;
    let reply: Reply = await exchange(account, getState(), isOwn).finally(stopAsking);
    const flags = end(run, fields());
    const hasPageClosed = run.record !== fields();
    if (hasPageClosed && once && status && !isSuccess(reply, success)) {
      if (isOwn()) tellAnywhere(reply);
      return undefined;
    }
    if (!flags) return undefined;

    let changes: Partial<Fields> | undefined;
    try {
      if (isSuccess(reply, success)) changes = succeed(reply, fields());
    } catch (error) {
      reply = caught(error) as Reply;
    }
    // What was read is read again when somebody looks, and most changes show by themselves.
    const isOutcome = changes ? keepsPage : once;
    const news = changes ?? fail(reply, fields());
    dispatch(slice.update({ ...flags, ...news, ...(isOutcome && lasting(news)) }));
    if (!changes && isToBeTold && !hasAudience() && isOwn()) tellAnywhere(reply);
    options.callback?.(changes ? SUCCESS : ERROR, reply);
    return changes && reply;
  };
}

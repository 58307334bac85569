import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { LoginRecord } from '@/model/records/accounts';
import { Refusal } from '@/services/api/failures';
import { serverNow } from '@/services/serverClock';

import { answer, answerSoon, isOffline, isUnanswered } from './replies';

/**
 * What a request needs to make a new record, and only one. When no answer comes, the record is looked
 * for; while nobody can tell, the next press looks for it first. By then it can bring another record:
 * the one that was made after all doesn't pass for that.
 */
export interface Creation<Reply> {
  /** What is sent. */
  record: object;
  /**
   * Looks for what was made since a moment, in milliseconds of the servers' clock. What the last press
   * has made doesn't count. Resolves with the reply of a success, with nothing if it isn't there, or
   * with what keeps it from telling.
   */
  find: (
    account: LoginRecord,
    since: number,
    lastMade: Reply | undefined,
  ) => Promise<Reply | undefined>;
  /** What there is to say of an earlier record, in place of sending this one. The next press sends it. */
  tell?: (earlier: Reply) => string | undefined;
  /** Gives what puts this record in place of an earlier one, if it is not to stand beside it. */
  replace?: (earlier: Reply) => ((account: LoginRecord) => Promise<Reply>) | undefined;
}

interface Sending<Reply> {
  account: LoginRecord;
  send: () => Promise<Reply>;
  isMade: (reply: Reply) => boolean;
}

/** A press that may have made its record, though nobody said so. */
interface Attempt<Reply> {
  record: object;
  find: (account: LoginRecord) => Promise<Reply | undefined>;
  at: number;
  /** What the presses before it have made. */
  earlier: Reply | undefined;
}

/** The last attempts, by their names. */
const unsure = new Map<string, unknown>();

/** The replies to the last successes, by the same names. */
const made = new Map<string, unknown>();

const NOTHING = {};

/** Milliseconds. Later, somebody may want the same once more. */
const SOON = 10 * 60_000;

export async function create<Reply extends object>(
  name: string,
  creation: Creation<Reply>,
  { account, send, isMade }: Sending<Reply>,
): Promise<Reply> {
  const { record, tell, replace } = creation;
  const settle = (reply: Reply) => {
    unsure.delete(name);
    if (isMade(reply)) made.set(name, reply);
    return reply;
  };
  const look = (attempt: Attempt<Reply>) =>
    answerSoon(async () => (await attempt.find(account)) ?? (NOTHING as Reply));

  const last = unsure.get(name) as Attempt<Reply> | undefined;
  let earlier = last?.earlier;
  if (last) {
    const found = await look(last);
    if (found !== NOTHING) {
      // Still nobody can tell.
      if (!isMade(found)) return found;
      // The same record, pressed for again, is there already.
      if (isEqual(last.record, record) && serverNow() - last.at < SOON) return settle(found);
      earlier = found;
    }
  }
  const word = earlier && tell?.(earlier);
  if (word) return settle(new Refusal(word) as Reply);

  const change = earlier && replace?.(earlier);
  const at = serverNow();
  const lastMade = made.get(name) as Reply | undefined;
  const reply = await answer(() => (change ? change(account) : send()));
  if (isMade(reply)) return settle(reply);
  // After a refusal, an earlier record is still there to be replaced.
  if (!isUnanswered(reply)) return reply;

  const attempt: Attempt<Reply> = {
    record,
    // The earlier record stays the one to be replaced.
    find: async (asker) => (change ? undefined : creation.find(asker, at, lastMade)),
    at,
    earlier,
  };
  unsure.set(name, attempt);
  // A change is the same when it is made twice.
  const found = await (change ? answerSoon(() => change(account)) : look(attempt));
  if (isMade(found)) return settle(found);
  return isOffline(found) ? found : reply;
}

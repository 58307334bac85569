import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { LoginRecord } from '@/model/records/accounts';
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
  /** Looks for what was made since a moment, in milliseconds of the servers' clock. */
  find: (account: LoginRecord, since: number) => Promise<Reply>;
  /** What there is to say of an earlier record, in place of sending this one. The next press sends it. */
  tell?: (earlier: Reply) => Reply | undefined;
  /** Sends this record in place of an earlier one, not beside it. */
  replace?: (earlier: Reply, account: LoginRecord) => Promise<Reply>;
}

interface Sending<Reply> {
  account: LoginRecord;
  send: () => Promise<Reply>;
  isMade: (reply: Reply) => boolean;
}

/** A press that may have made its record, though nobody said so. */
interface Attempt<Reply> extends Creation<Reply> {
  at: number;
  /** What the presses before it have made. */
  earlier: Reply | undefined;
}

/** The last attempts, by their names. */
const unsure = new Map<string, unknown>();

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
    return reply;
  };
  const look = ({ find, at }: Attempt<Reply>) => answerSoon(() => find(account, at));

  const last = unsure.get(name) as Attempt<Reply> | undefined;
  let earlier = last?.earlier;
  if (last) {
    const found = await look(last);
    if (isUnanswered(found) || isOffline(found)) return found;
    if (isMade(found)) {
      if (isEqual(last.record, record) && serverNow() - last.at < SOON) return settle(found);
      earlier = found;
    }
  }
  const told = earlier && tell?.(earlier);
  if (told) return settle(told);

  const attempt = { ...creation, at: serverNow(), earlier };
  const reply = await answer(() => (earlier && replace ? replace(earlier, account) : send()));
  if (isMade(reply)) return settle(reply);
  // After a refusal, an earlier record is still there to be replaced.
  if (!isUnanswered(reply)) return reply;

  unsure.set(name, attempt);
  const found = await look(attempt);
  if (isMade(found)) return settle(found);
  return isOffline(found) ? found : reply;
}

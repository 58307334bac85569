import { isEqual } from 'es-toolkit/predicate/isEqual';

import type { LoginRecord } from '@/model/records/accounts';
import { Refusal } from '@/services/api/failures';
import { serverNow } from '@/services/serverClock';
import { notebook, plainRecords } from '@/services/storage';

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
   * has made doesn't count. An earlier start of the app can have sent another record, which is given
   * then. Resolves with the reply of a success, with nothing if it isn't there, or with what keeps it
   * from telling.
   */
  find(
    account: LoginRecord,
    since: number,
    lastMade: Reply | undefined,
    sent?: object,
  ): Promise<Reply | undefined>;
  /** What there is to say of an earlier record, in place of sending this one. The next press sends it. */
  tell?: (earlier: Reply) => string | undefined;
  /** Gives what puts this record in place of an earlier one, if it is not to stand beside it. */
  replace?: (earlier: Reply) => ((account: LoginRecord) => Promise<Reply>) | undefined;
}

interface Sending<Reply> {
  account: LoginRecord;
  send: () => Promise<Reply>;
  isMade: (reply: Reply) => boolean;
  /** The app can be closed, or loaded anew, before the answer: the next start needs to know, too. */
  isNoted?: boolean | undefined;
}

/** A press that may have made its record, though nobody said so. */
interface Attempt<Reply> {
  record: object;
  find: (account: LoginRecord) => Promise<Reply | undefined>;
  at: number;
  /** What the presses before it have made. */
  earlier: Reply | undefined;
}

interface SentRecord {
  record: object;
  at: number;
}

/** What went out and nobody has answered yet, by account and name. */
const sent = notebook<SentRecord>(plainRecords.sentOrders);

/** The notes of those that this start of the app still waits for. */
const awaited = new Set<string>();

/** The last attempts, by their names. */
const unsure = new Map<string, unknown>();

/** The replies to the last successes, by the same names. */
const made = new Map<string, unknown>();

const NOTHING = {};

/** Milliseconds. Later, somebody may want the same once more. */
const SOON = 10 * 60_000;

/** Milliseconds. Nobody waits longer to hear of an earlier record. */
const DAY = 24 * 60 * 60_000;

export async function create<Reply extends object>(
  name: string,
  creation: Creation<Reply>,
  { account, send, isMade, isNoted }: Sending<Reply>,
): Promise<Reply> {
  const { tell, replace } = creation;
  // As the device notes it.
  const record = JSON.parse(JSON.stringify(creation.record)) as object;
  const note = `${account._id} ${name}`;
  const lastMade = made.get(name) as Reply | undefined;
  const settle = (reply: Reply) => {
    unsure.delete(name);
    if (isNoted) void sent.remove(note);
    if (isMade(reply)) made.set(name, reply);
    return reply;
  };
  /** What an earlier start of the app, or another tab, has sent. */
  const readNote = async (): Promise<Attempt<Reply> | undefined> => {
    const noted = isNoted && !awaited.has(note) && (await sent.read())[note];
    if (!noted || serverNow() - noted.at > DAY) return undefined;
    const find = (asker: LoginRecord) => creation.find(asker, noted.at, lastMade, noted.record);
    return { ...noted, find, earlier: undefined };
  };
  const look = (attempt: Attempt<Reply>) =>
    answerSoon(async () => (await attempt.find(account)) ?? (NOTHING as Reply));

  const last = (unsure.get(name) as Attempt<Reply> | undefined) ?? (await readNote());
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
  if (isNoted) await sent.write(note, { record, at });
  awaited.add(note);
  const reply = await answer(() => (change ? change(account) : send()));
  awaited.delete(note);
  if (isMade(reply)) return settle(reply);
  // After a refusal, an earlier record is still there to be replaced.
  if (!isUnanswered(reply)) {
    if (isNoted) void sent.remove(note);
    return reply;
  }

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

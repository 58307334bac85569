import { answer, answerSoon, isAnswer, isOffline, isUnanswered } from './replies';

interface Change<Reply> {
  send: () => Promise<Reply>;
  isMade: (reply: Reply) => boolean;
}

/** The changes that may have succeeded, though nobody said so. */
const unsure = new Set<string>();

/** Makes a change, and looks whether it was made if its reply is lost. */
export async function change<Reply extends object>(
  name: string,
  { send, find, isMade }: Change<Reply> & { find: () => Promise<Reply> },
): Promise<Reply> {
  const look = async () => {
    const found = await answerSoon(find);
    if (isMade(found)) unsure.delete(name);
    return found;
  };
  if (unsure.has(name)) {
    const earlier = await look();
    if (isMade(earlier) || !isAnswer(earlier)) return earlier;
  }
  const reply = await answer(send);
  unsure.delete(name);
  if (!isUnanswered(reply)) return reply;

  unsure.add(name);
  const found = await look();
  return isMade(found) || isOffline(found) ? found : reply;
}

/** The newest change of each record. */
const newest = new Map<string, object>();

/**
 * Makes a change that is the same when it is made twice, and makes it again if its reply is lost.
 * Resolves with nothing if a newer one has gone out by then: that one counts.
 */
export async function repeat<Reply extends object>(
  record: string,
  { send, isMade }: Change<Reply>,
): Promise<Reply | undefined> {
  const turn = {};
  newest.set(record, turn);
  const reply = await answer(send);
  if (!isUnanswered(reply)) return reply;
  if (newest.get(record) !== turn) return undefined;
  const again = await answerSoon(send);
  return isMade(again) || isOffline(again) ? again : reply;
}

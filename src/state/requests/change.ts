import { oneByOne } from '@/platform/network/oneByOne';
import { Refusal } from '@/services/api/failures';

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

/** Leads to the changes of each record, which are made one by one. */
const turns = new Map<string, ReturnType<typeof oneByOne>>();

function inTurn(record: string, act: () => Promise<void>): Promise<void> {
  const turn = turns.get(record) ?? oneByOne();
  turns.set(record, turn);
  return turn(act);
}

/** For the reading that a save begins with: what was still being changed would be undone by the save. */
export const afterChanges = (record: string) => inTurn(record, async () => undefined);

/**
 * Makes a change that is the same when it is made twice, and makes it again if its reply is lost. It
 * waits until the earlier ones of its record are over: one that arrived later would undo it.
 */
export const repeat = <Reply extends object>(record: string, { send, isMade }: Change<Reply>) =>
  new Promise<Reply>((resolve, reject) => {
    inTurn(record, async () => {
      const reply = await answer(send);
      // A file that was refused would be refused again.
      if (!isUnanswered(reply) || reply instanceof Refusal) return resolve(reply);
      const trial = answer(send);
      const again = await answerSoon(() => trial);
      resolve(isMade(again) || isOffline(again) ? again : reply);
      // What nobody waits for any more can still arrive.
      await trial;
    }).catch(reject);
  });

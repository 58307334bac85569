import { Mutex } from 'es-toolkit/promise/mutex';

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

/** Whose turn it is among the changes of each record. */
const turns = new Map<string, Mutex>();

function turnOf(record: string): Mutex {
  const turn = turns.get(record) ?? new Mutex();
  turns.set(record, turn);
  return turn;
}

/** For the reading that a save begins with: what was still being changed would be undone by the save. */
export async function afterChanges(record: string): Promise<void> {
  const turn = turnOf(record);
  await turn.acquire();
  turn.release();
}

/**
 * Makes a change that is the same when it is made twice, and makes it again if its reply is lost. It
 * waits until the earlier ones of its record are over: one that arrived later would undo it.
 */
export async function repeat<Reply extends object>(
  record: string,
  { send, isMade }: Change<Reply>,
): Promise<Reply> {
  const turn = turnOf(record);
  await turn.acquire();
  let trial = answer(send);
  try {
    const reply = await trial;
    // A file that was refused would be refused again.
    if (!isUnanswered(reply) || reply instanceof Refusal) return reply;
    trial = answer(send);
    const again = await answerSoon(() => trial);
    return isMade(again) || isOffline(again) ? again : reply;
  } finally {
    // What nobody waits for any more can still arrive.
    void trial.then(() => turn.release());
  }
}

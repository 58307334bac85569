import { inTime } from '@/platform/network/inTime';

import { answer, isOffline, isUnanswered } from './replies';

interface Creation<Reply> {
  send: () => Promise<Reply>;
  find: () => Promise<Reply>;
  isMade: (reply: Reply) => boolean;
}

const FIND_MS = 10_000;

/** The creations that may have succeeded, though nobody said so. */
const unsure = new Set<string>();

/** Makes something once, even if the reply is lost and the user tries again. */
export async function create<Reply extends object>(
  name: string,
  { send, find, isMade }: Creation<Reply>,
): Promise<Reply> {
  const look = async () => {
    const found = await answer(() => inTime(find, FIND_MS));
    if (isMade(found)) unsure.delete(name);
    return found;
  };
  if (unsure.has(name)) {
    const earlier = await look();
    if (isMade(earlier) || isUnanswered(earlier) || isOffline(earlier)) return earlier;
  }
  const reply = await answer(send);
  unsure.delete(name);
  if (!isUnanswered(reply)) return reply;

  unsure.add(name);
  const found = await look();
  return isMade(found) || isOffline(found) ? found : reply;
}

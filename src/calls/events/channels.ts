import type { CallOrderRequest } from '@/model/records/orders';

import type { CallMessage } from './callMessages';

/** The two ways by which each message of a call arrives. */
export type Channel = 'push' | 'socket';

let countedRoom: string | undefined;
let counts = new Map<string, Record<Channel, number>>();

/**
 * Of questions about orders and their answers, each counts once. Other messages have no id, so they
 * are counted: the second "address" of one channel is the same as the second equal one of the
 * other, whichever comes first.
 */
export function isRepeated(channel: Channel, message: CallMessage): boolean {
  const { room, event, orderConfirmationStatus, order, address } = message;
  if (!room) return false;
  if (room !== countedRoom) counts = new Map();
  countedRoom = room;
  const content = JSON.stringify([event, orderConfirmationStatus, order, address]);
  const count = counts.get(content) ?? { push: 0, socket: 0 };
  counts.set(content, count);
  count[channel]++;
  const { questionId } = (order ?? {}) as CallOrderRequest;
  if (questionId) return count.push + count.socket > 1;
  return count[channel] <= count[channel === 'push' ? 'socket' : 'push'];
}

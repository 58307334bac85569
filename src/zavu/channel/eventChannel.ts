import { io } from 'socket.io-client';

import type { FetchEventPayload } from '@/model/records/events';
import { withoutNulls } from '@/platform/network/json';
import { EnvironmentConfig } from '@/services/config';

/**
 * Tells what happens to all live events, until the result is called. What happens without a
 * connection is lost: `onConnect` runs whenever there is one, and once when there can't be any,
 * `onReturn` when it had been broken.
 */
export function watchEvents(
  listener: (payload: FetchEventPayload) => void,
  onConnect: () => void,
  onReturn: () => void,
): () => void {
  // Without `forceNew`, two pages would share a connection, which the first one to close would end.
  const socket = io(EnvironmentConfig.socket_url, { forceNew: true });
  const hear = (payload?: FetchEventPayload) => listener(withoutNulls(payload) ?? {});
  socket.on('fetch-event', hear);
  socket.on('connect', onConnect);
  socket.once('connect_error', onConnect);
  socket.io.on('reconnect', onReturn);
  return () => {
    socket.off('fetch-event', hear);
    socket.off('connect', onConnect);
    socket.off('connect_error', onConnect);
    socket.io.off('reconnect', onReturn);
    socket.disconnect();
  };
}

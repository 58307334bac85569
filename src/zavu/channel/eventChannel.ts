import { io } from 'socket.io-client';

import type { FetchEventPayload } from '@/model/records/events';
import { withoutNulls } from '@/platform/network/json';
import { EnvironmentConfig } from '@/services/config';

/**
 * Tells what happens to all live events, until the result is called. What happened while the
 * connection was broken is lost: `onReturn` runs when it is there again.
 */
export function watchEvents(
  listener: (payload: FetchEventPayload) => void,
  onReturn: () => void,
): () => void {
  // Without `forceNew`, two pages would share a connection, which the first one to close would end.
  const socket = io(EnvironmentConfig.socket_url, { forceNew: true });
  const hear = (payload?: FetchEventPayload) => listener(withoutNulls(payload) ?? {});
  socket.on('fetch-event', hear);
  socket.io.on('reconnect', onReturn);
  return () => {
    socket.off('fetch-event', hear);
    socket.io.off('reconnect', onReturn);
    socket.disconnect();
  };
}

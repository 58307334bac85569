import { io } from 'socket.io-client';

import { EnvironmentConfig } from '@/services/config';
import type { FetchEventPayload } from '@/state/records/events';

/** Tells what happens to all live events, until the result is called. */
export function watchEvents(listener: (payload?: FetchEventPayload) => void): () => void {
  // Without `forceNew`, two pages would share a connection, which the first one to close would end.
  const socket = io(EnvironmentConfig.socket_url, { forceNew: true });
  socket.on('fetch-event', listener);
  return () => {
    socket.off('fetch-event', listener);
    socket.disconnect();
  };
}

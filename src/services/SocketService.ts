import ReconnectingWebSocket, { type Options } from 'partysocket/ws';

import { AppConstants } from '@/model/constants';

import { EnvironmentConfig } from './config';
import { Utils } from './utils';

/** One socket at a time, which comes back by itself until it is closed here. */
function keptSocket(options?: Options) {
  let current: ReconnectingWebSocket | undefined;
  const close = () => {
    current?.close();
    current = undefined;
  };
  const connect = (path: string) => {
    close();
    current = new ReconnectingWebSocket(EnvironmentConfig.websocket_url + path, [], options);
    return current;
  };
  return { connect, close };
}

const liveEvents = keptSocket();
const upcomingEvents = keptSocket();
const userCalls = keptSocket({ minReconnectionDelay: 2000 });

/** Both tell of changes in a list of events. Whoever connects sets the handlers. */
export const connect_zavu_events_socket = () => liveEvents.connect('/tovi-liveevent');
export const connect_upcoming_events_socket = () => upcomingEvents.connect('/tovi-upcomingevent');
export const { close: close_zavu_socket } = liveEvents;
export const { close: close_upcoming_socket } = upcomingEvents;

/** Emits each message about the account's calls as an event of the app. */
export function connect_user_call_socket({ user_id }: { user_id: string }) {
  const socket = userCalls.connect(`/tovi-${user_id}`);
  socket.onmessage = ({ data }) =>
    Utils.getEmitter()?.emit(AppConstants.INCOMING_DATA_EVENT, { data: data as string });
  return socket;
}
export const { close: close_user_call_socket } = userCalls;

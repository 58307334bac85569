import { random } from 'es-toolkit/math/random';
import ReconnectingWebSocket, { type Options } from 'partysocket/ws';

import { AppConstants } from '@/model/constants';
import { OPENING_MS } from '@/platform/network/inTime';

import { EnvironmentConfig } from './config';
import { Utils } from './utils';

const addressOf = (path: string) => EnvironmentConfig.websocket_url + path;

/** One socket at a time, which comes back by itself until it is closed here. */
function keptSocket(options?: Options) {
  let current: ReconnectingWebSocket | undefined;
  const close = () => {
    current?.close();
    current = undefined;
  };
  const connect = (path: string) => {
    close();
    const settings = {
      connectionTimeout: OPENING_MS,
      // After an outage, all phones would come back in the same moment, again and again.
      reconnectionDelayGrowFactor: random(1.2, 1.8),
      ...options,
    };
    current = new ReconnectingWebSocket(addressOf(path), [], settings);
    return current;
  };
  return { connect, close, held: () => current };
}

const liveEvents = keptSocket();
const upcomingEvents = keptSocket();
const liveComments = keptSocket();

/** They tell of changes in lists of events, and of comments. Whoever connects sets the handlers. */
export const connect_zavu_events_socket = () => liveEvents.connect('/tovi-liveevent');
export const connect_upcoming_events_socket = () => upcomingEvents.connect('/tovi-upcomingevent');
export const connect_zavu_comment_socket = () => liveComments.connect('/tovi-liveeventcomment');
export const { close: close_zavu_socket } = liveEvents;
export const { close: close_upcoming_socket } = upcomingEvents;
export const { close: close_zavu_comment_socket } = liveComments;

type CallEventName =
  typeof AppConstants.INCOMING_DATA_EVENT | typeof AppConstants.OUT_GOING_DATA_EVENT;

/** Sockets about calls emit each message as an event of the app. */
function callSocket(event: CallEventName) {
  const socket = keptSocket({ minReconnectionDelay: 2000 });
  const connect = (path: string) => {
    const opened = socket.connect(path);
    opened.onmessage = ({ data }) => Utils.getEmitter()?.emit(event, { data: data as string });
    return opened;
  };
  return { ...socket, connect };
}

const userCalls = callSocket(AppConstants.INCOMING_DATA_EVENT);

export const connect_user_call_socket = ({ user_id }: { user_id: string }) =>
  userCalls.connect(`/tovi-${user_id}`);
export const { close: close_user_call_socket } = userCalls;

/** A call socket that is opened with what it has to say, and says it again each time it comes back. */
function callLine<Ids>(event: CallEventName, pathOf: (ids: Ids) => string) {
  const line = callSocket(event);
  const connect = (ids: Ids, payload?: object) => {
    if (line.held()) return undefined;
    const socket = line.connect(pathOf(ids));
    socket.onopen = () => payload && socket.send(JSON.stringify(payload));
    return socket;
  };
  const send = (payload: object, ids: Ids) => {
    if (line.held()) line.held()?.send(JSON.stringify(payload));
    else connect(ids, payload);
    return line.held();
  };
  return { ...line, connect, send };
}

const user = callLine(
  AppConstants.INCOMING_DATA_EVENT,
  ({ user_id }: { user_id: string }) => `/call/${user_id}`,
);
export const {
  connect: connect_user_socket,
  send: send_payload_user_socket,
  close: close_get_online_agents_socket,
} = user;

export function send_payload_incoming_call_socket({
  user_id: _,
  ...payload
}: {
  user_id?: string;
}) {
  user.held()?.send(JSON.stringify(payload));
  return user.held();
}

const outgoingCall = callLine(
  AppConstants.OUT_GOING_DATA_EVENT,
  ({ vendor_id, agent_id }: { vendor_id: string; agent_id: string }) =>
    `/call/${vendor_id}/${agent_id}`,
);
export const {
  connect: connect_outgoing_call_socket,
  send: send_payload_outgoing_call_socket,
  close: close_send_outgoing_call_socket,
} = outgoingCall;

/** Lasts as long as its connection, and belongs to whoever opened it. */
export function connect_incoming_call_socket(payload: { from: string; to?: string }) {
  const socket = new WebSocket(addressOf(`/${payload.from}`));
  socket.onopen = () => payload.to && socket.send(JSON.stringify(payload));
  return socket;
}
export const close_incoming_call_socket = (): void => undefined;

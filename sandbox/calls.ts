import type { WebSocket } from 'ws';

import type { CallData, CallEvent, CallPayload } from '@/model/records/calls';

import type { PushService } from './push';
import type { Account, Session, Town } from './town';
import type { LoggedCall } from './town/calls';
import { rewardCall } from './town/payments/earnings';

interface Side {
  account: Account;
  type: 'user' | 'vendor';
  /** The key to the video room. */
  roomToken: string;
  silence?: NodeJS.Timeout;
}

interface Call {
  room: string;
  buyer: Side;
  shop: Side;
  /** What every message about the call says. */
  about: CallData;
  log: LoggedCall;
  /** The device of the shop that answered first. */
  answeredOn?: string | undefined;
}

type Message = Record<string, unknown>;

const asTexts = (message: Message): Record<string, string> =>
  Object.fromEntries(
    Object.entries(message).flatMap(([name, value]) =>
      value === undefined
        ? []
        : [[name, typeof value === 'string' ? value : JSON.stringify(value)]],
    ),
  );

/** How long a device may be silent before its call is ended: three missed heartbeats. */
const PATIENCE = 40_000;

/** Stands in for the service that connects buyers and shops. */
export class CallService {
  /** Called when a call is over. */
  onEnd?: (room: string) => void;
  private readonly calls = new Map<string, Call>();
  private readonly devices = new Map<WebSocket, string>();
  /** The rooms of calls that ended before they were placed: requests can overtake each other. */
  private readonly closed = new Set<string>();

  constructor(
    private readonly town: Town,
    private readonly pushService: PushService,
  ) {}

  /** The socket on which an account's devices hear of its calls, at /ws/tovi-ACCOUNT. */
  readonly connect = (device: WebSocket, { pathname }: URL) => {
    this.devices.set(device, pathname.split('/tovi-')[1] ?? '');
    device.on('close', () => this.devices.delete(device));
  };

  mayEnter(room: string, token: string): boolean {
    const call = this.calls.get(room);
    return [call?.buyer.roomToken, call?.shop.roomToken].includes(token);
  }

  private callOf(account: Account): Call | undefined {
    return [...this.calls.values()].find(({ buyer, shop }) =>
      [buyer.account, shop.account].includes(account),
    );
  }

  /** Both ways carry the same message, but only the push message has the key to the room. */
  private tell({ account, type, roomToken: token }: Side, message: Message) {
    const sender = type === 'user' ? 'vendor' : 'user';
    const data = asTexts({ ...message, type: sender });
    this.pushService.push(account, { data: { ...data, token } });
    for (const [device, id] of this.devices) {
      if (id === account._id) device.send(JSON.stringify({ message: data }));
    }
  }

  private awaitNews(call: Call, side: Side) {
    clearTimeout(side.silence);
    side.silence = setTimeout(() => {
      this.end(call, call.log.callStartAt ? 'disconnect' : 'missed', [call.buyer, call.shop]);
    }, PATIENCE);
  }

  private end(call: Call, callStatus: LoggedCall['callStatus'], told: Side[]) {
    if (!this.calls.delete(call.room)) return;
    [call.buyer, call.shop].forEach(({ silence }) => clearTimeout(silence));
    call.log.callStatus = callStatus;
    if (call.log.callStartAt) {
      call.log.callEndAt = new Date().toISOString();
      rewardCall(this.town.earnings, call.log);
    }
    for (const order of this.ordersIn(call.room)) {
      order.roomDetails = { callEndAt: call.log.callEndAt };
    }
    const event: CallEvent = callStatus === 'reject' ? 'reject' : 'disconnect';
    told.forEach((side) => this.tell(side, { ...call.about, event }));
    this.onEnd?.(call.room);
  }

  /** For devices that ring, or believe in a call that is over. */
  private tellOver(to: Account | string, room: string) {
    this.pushService.push(to, { data: { event: 'disconnect', room } });
  }

  /** The reply tells the caller's device whether the shop's phone rings. */
  place(caller: Account, payload: CallPayload): CallData | undefined {
    const { room = '', vendorId = '', agentId = '', agentName } = payload;
    if (this.closed.has(room)) return undefined;
    this.hangUp(caller);
    const taker = this.town.accounts.find(({ _id }) => _id === agentId);
    if (!room || !taker || taker === caller) return undefined;
    const about = { room, vendorId, agentId, agentName, userId: caller._id, userName: caller.name };
    const log: LoggedCall = {
      _id: this.town.newId('call'),
      userId: caller._id,
      vendorId,
      agentId,
      createdAt: new Date().toISOString(),
    };
    this.town.calls.unshift(log);
    if (this.callOf(taker)) {
      log.callStatus = 'missed';
      return { ...about, event: 'busy', callStatus: 'busy', type: 'user' };
    }

    const side = (account: Account, type: Side['type']): Side => ({
      account,
      type,
      roomToken: this.town.newId('room-token'),
    });
    const call: Call = {
      room,
      about,
      log,
      buyer: side(caller, 'user'),
      shop: side(taker, 'vendor'),
    };
    this.calls.set(room, call);
    this.awaitNews(call, call.buyer);
    this.tell(call.shop, { ...about, event: 'calling' });
    return { ...about, event: 'calling', type: 'user', token: call.buyer.roomToken };
  }

  /** Ends the call that an account is in. */
  hangUp(account: Account): void {
    const call = this.callOf(account);
    if (!call) return;
    const { buyer, shop, log } = call;
    this.end(call, log.callStartAt ? 'disconnect' : 'missed', [
      buyer.account === account ? shop : buyer,
    ]);
  }

  private sidesOf(account: Account, room: string) {
    const call = this.calls.get(room);
    if (call?.buyer.account === account) return { call, own: call.buyer, other: call.shop };
    if (call?.shop.account === account) return { call, own: call.shop, other: call.buyer };
    return undefined;
  }

  /** Keeps the call of a device alive. */
  beat(account: Account, { room = '' }: CallPayload): void {
    const sides = this.sidesOf(account, room);
    if (sides) this.awaitNews(sides.call, sides.own);
    else this.tellOver(account, room);
  }

  /** Passes an event on to the other side. */
  relay({ account, deviceToken }: Session, payload: CallPayload): void {
    const { event, room = '', address, order, orderConfirmationStatus } = payload;
    const sides = this.sidesOf(account, room);
    const isEnd = event === 'cancle' || event === 'disconnect' || event === 'reject';
    if (!sides) {
      if (isEnd) this.closed.add(room);
      else this.tellOver(account, room);
      return;
    }

    const { call, own, other } = sides;
    if (own === call.shop && deviceToken) {
      // Whatever another phone of the shop says by now comes too late.
      if (call.answeredOn && call.answeredOn !== deviceToken) {
        return this.tellOver(deviceToken, room);
      }
      if (event === 'connected') call.answeredOn = deviceToken;
    }
    if (isEnd || event === 'connected') {
      const others = this.pushService.devicesOf(account);
      others.delete(deviceToken ?? '');
      others.forEach((device) => this.tellOver(device, room));
    }
    if (isEnd) {
      const unanswered = event === 'reject' ? 'reject' : 'missed';
      this.end(call, call.log.callStartAt ? 'disconnect' : unanswered, [other]);
      return;
    }
    if (event === 'connected') {
      call.log.callStartAt ??= new Date().toISOString();
      this.awaitNews(call, own);
      this.awaitNews(call, other);
    }
    if (event === 'orders') {
      const message = { ...call.about, event, order: this.ordersIn(room) };
      [own, other].forEach((side) => this.tell(side, message));
      return;
    }
    this.tell(other, { ...call.about, event, address, order, orderConfirmationStatus });
  }

  /** Oldest first. */
  private ordersIn(room: string) {
    return this.town.orders.filter(({ orderRoomId }) => orderRoomId === room).reverse();
  }

  close(): void {
    for (const { buyer, shop } of this.calls.values()) {
      clearTimeout(buyer.silence);
      clearTimeout(shop.silence);
    }
  }
}

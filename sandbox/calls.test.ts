/*
 * Tests how calls are placed, answered, ended and timed out. A spy takes the place of real push
 * messages and notes them in `pushed`, so the expectations show who was told what, and in which
 * order. The service and the notes are new for each test, but the town is shared, so its sessions
 * and logged calls carry over.
 */
import type { CallData } from '@/model/records/calls';

import { CallService } from './calls';
import { PushService } from './push';
import { createTown, type Account } from './town';

const town = createTown();
const { buyer, seller } = town;
const other = town.accounts.find(({ _id }) => _id === 'account-dev') as Account;

const pushes = new PushService(town);
/**
 * Pairs of receiver and event. The receiver is an account's `_id`, or a device token where a
 * single device is meant.
 */
const pushed: [string, string | undefined][] = [];
const push = jest.spyOn(pushes, 'push').mockImplementation((to, { data }) => {
  pushed.push([typeof to === 'string' ? to : to._id, data?.event]);
});

let calls: CallService;
const room = 'tovi_1';
const place = (caller: Account, name = room): CallData =>
  calls.place(caller, {
    event: 'calling',
    room: name,
    agentId: seller._id,
    vendorId: seller._id,
  }) ?? {};

beforeEach(() => {
  // Needed before a call is placed, because placing it starts the timer that waits for the buyer's
  // heartbeat.
  jest.useFakeTimers();
  // A new service knows no calls, which lets the tests use the same room again.
  calls = new CallService(town, pushes);
  pushed.length = 0;
});

test('gives each device a key of its own to the room of its call, until that is over', () => {
  const { token = '' } = place(buyer);
  expect(calls.mayEnter(room, token)).toBe(true);
  expect(calls.mayEnter(room, 'room-token')).toBe(false);
  calls.hangUp(buyer);
  expect(calls.mayEnter(room, token)).toBe(false);
  expect(pushed).toEqual([
    [seller._id, 'calling'],
    [seller._id, 'disconnect'],
  ]);
  // The newest call is logged first. It counts as missed because the buyer hung up before an
  // answer.
  expect(town.calls[0]).toMatchObject({ callStatus: 'missed' });
});

test('tells that a shop is busy, and answers for one device silence the others', () => {
  town.sessions.set('phone', { account: seller, deviceToken: 'phone' });
  town.sessions.set('tablet', { account: seller, deviceToken: 'tablet' });
  place(buyer);
  calls.relay({ account: seller, deviceToken: 'phone' }, { event: 'connected', room });
  // The second caller learns this from the reply alone: nothing about `tovi_2` is pushed to the
  // shop, as the list below shows.
  expect(place(other, 'tovi_2')).toMatchObject({ event: 'busy', callStatus: 'busy' });
  expect(pushed).toEqual([
    [seller._id, 'calling'],
    ['tablet', 'disconnect'],
    [buyer._id, 'connected'],
  ]);
});

test('the first answer counts: a later one, or a later end, is told of to its own phone alone', () => {
  town.sessions.set('phone', { account: seller, deviceToken: 'phone' });
  town.sessions.set('tablet', { account: seller, deviceToken: 'tablet' });
  const { token = '' } = place(buyer);
  calls.relay({ account: seller, deviceToken: 'phone' }, { event: 'connected', room });
  // Even an end from the tablet leaves the call running, because the phone has answered it.
  for (const event of ['connected', 'reject', 'disconnect'] as const) {
    pushed.length = 0;
    calls.relay({ account: seller, deviceToken: 'tablet' }, { event, room });
    expect(pushed).toEqual([['tablet', 'disconnect']]);
    expect(calls.mayEnter(room, token)).toBe(true);
  }
  // The same event from the phone that answered does end the call.
  calls.relay({ account: seller, deviceToken: 'phone' }, { event: 'disconnect', room });
  expect(calls.mayEnter(room, token)).toBe(false);
});

test('ends a call when one side falls silent', () => {
  place(buyer);
  calls.relay({ account: seller }, { event: 'connected', room });
  pushed.length = 0;
  // The buyer's beats come at 12, 24 and 36 seconds. The seller sends none after his answer, so
  // his 40 seconds run out during the next step, which reaches 48.
  for (let beats = 0; beats < 3; beats++) {
    jest.advanceTimersByTime(12_000);
    calls.beat(buyer, { room });
  }
  expect(pushed).toEqual([]);
  jest.advanceTimersByTime(12_000);
  expect(pushed).toEqual([
    [buyer._id, 'disconnect'],
    [seller._id, 'disconnect'],
  ]);
  // The call is gone by now, so the beat is answered with one more `disconnect`, the third
  // message.
  calls.beat(buyer, { room });
  expect(pushed).toHaveLength(3);
});

test('says in each message which side has sent it', () => {
  // `type` names the side that a message comes from: the ringing that the seller gets says `user`.
  const sender = () => push.mock.lastCall?.[1].data?.type;
  place(buyer);
  expect(sender()).toBe('user');
  calls.relay({ account: seller }, { event: 'connected', room });
  expect(sender()).toBe('vendor');
});

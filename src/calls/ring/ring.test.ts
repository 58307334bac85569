import { AppConstants } from '@/model/constants';
import type { PendingCallRecord, PushMessageData } from '@/model/records/messages';
import { showAlert } from '@/platform/dialogs/alerts';
import type { IncomingCall } from '@/platform/call/callScreen';
import { ApiService } from '@/services/api';
import { plainRecords, ToviStorage } from '@/services/storage';
import { ToviEventEmitter, Utils } from '@/services/utils';

import { endRing, ring } from './incoming';

const mockRings: IncomingCall[] = [];
const mockClosed: string[] = [];
jest.mock('@/platform/call/callScreen', () => ({
  showCallScreen: async (call: IncomingCall) => void mockRings.push(call),
  closeCallScreen: async (id: string) => void mockClosed.push(id),
}));
jest.mock('@/platform/dialogs/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/storage/secureStorage', () => ({
  secureStorage: jest.requireActual<typeof import('@/platform/storage/storage')>(
    '@/platform/storage/storage',
  ).storage,
}));

let calls = 0;
let call: PushMessageData;
const createCall = jest.spyOn(ApiService, 'CreateCall').mockResolvedValue({});
const accepted = jest.fn();
const ended = jest.fn();

const settle = () => jest.advanceTimersByTimeAsync(0);
const lastRing = () => mockRings.at(-1) as IncomingCall;
const pending = async () =>
  JSON.parse((await plainRecords.callData.get()) ?? 'null') as PendingCallRecord | null;

beforeAll(() => {
  Utils.setTOVIEventEmitter(new ToviEventEmitter());
  Utils.getEmitter()?.on(AppConstants.ACCEPT_CALL_DATA_EVENT, accepted);
  Utils.getEmitter()?.on(AppConstants.DISCONNECT_CALL_DATA_EVENT, ended);
});

beforeEach(async () => {
  call = { event: 'calling', room: `tovi_${++calls}`, token: 'room-key', userName: 'Meera' };
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockRings.length = mockClosed.length = 0;
  await ToviStorage.storeToviLoginData({ _id: 'shop', token: 'sign-in' });
});

test('an answer opens the call and tells the caller, once', async () => {
  await ring(call);
  void lastRing().onAnswer();
  void lastRing().onAnswer();
  void lastRing().onEnd();
  await settle();
  expect((await pending())?.status).toBe(AppConstants.ACCEPT_CALL);
  expect(accepted).toHaveBeenCalledTimes(1);
  expect(createCall.mock.calls).toEqual([[{ ...call, event: 'connected', token: 'sign-in' }]]);

  // The ring's end does nothing to the call that goes on.
  await jest.advanceTimersByTimeAsync(31_000);
  expect(mockClosed).toEqual([]);

  // The system's own button ends it for both sides.
  void lastRing().onEnd();
  await settle();
  expect(createCall).toHaveBeenLastCalledWith(
    expect.objectContaining({ event: 'disconnect', room: call.room, token: 'sign-in' }),
  );
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ room: call.room }));
  Utils.onEndCall();
  expect(mockClosed).toEqual([lastRing().id]);
});

test('a declined call is forgotten and the caller hears of it', async () => {
  await ring(call);
  void lastRing().onEnd();
  await settle();
  expect(createCall.mock.calls).toMatchObject([[{ event: 'reject', room: call.room }]]);
  expect(await pending()).toBeNull();
  expect(mockClosed).toEqual([lastRing().id]);
});

test.each(['onAnswer', 'onEnd'] as const)('the caller hears of %s in the end', async (choice) => {
  createCall.mockResolvedValueOnce(new TypeError());
  await ring(call);
  void lastRing()[choice]();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(createCall).toHaveBeenCalledTimes(2);
});

test('a caller who hangs up at once leaves nothing ringing', async () => {
  const ringing = ring(call);
  endRing({ room: call.room });
  await ringing;
  expect(mockRings).toEqual([]);

  await ring({ ...call, room: 'next' });
  endRing({ room: 'another' });
  expect(mockClosed).toEqual([]);
  endRing({ room: 'next' });
  await settle();
  expect(mockClosed).toEqual([lastRing().id]);
  expect(await pending()).toBeNull();
});

test('a call rings once, however late and often its message comes', async () => {
  await ring(call);
  void lastRing().onAnswer();
  await settle();
  await ring(call);
  endRing({ room: call.room });
  await ring(call);
  endRing({ room: 'overtaken' });
  await ring({ ...call, room: 'overtaken' });
  expect(mockRings).toHaveLength(1);
});

test('a ring ends when the call can be answered no longer', async () => {
  await ring(call);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(mockClosed).toEqual([lastRing().id]);
});

test.each([
  ['expired', async () => void jest.setSystemTime(Date.now() + 31_000)],
  ['lost its record', () => plainRecords.callData.remove()],
])('answering a call that has %s says so and posts nothing', async (_how, spoil) => {
  await ring(call);
  await spoil();
  void lastRing().onAnswer();
  await settle();
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Missed call' }));
  expect(createCall).not.toHaveBeenCalled();
  expect(accepted).not.toHaveBeenCalled();
  expect(mockClosed).toEqual([lastRing().id]);
});

test('nobody is called on a device without an account', async () => {
  await ring(call);
  await ToviStorage.clearToviLoginData();
  void lastRing().onAnswer();
  await settle();
  expect(mockClosed).toEqual([lastRing().id]);
  expect(createCall).not.toHaveBeenCalled();

  await ring({ ...call, room: 'without account' });
  expect(mockRings).toHaveLength(1);
});

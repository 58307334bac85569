/*
 * Tests the iPhone's ring with a mocked call library, which keeps the listeners it is given so
 * that the test can play the system's events. Two calls are shown, and each event has to reach
 * only the one it names.
 */
import { TurboModuleRegistry } from 'react-native';

import { closeCallScreen, showCallScreen } from './callScreen';

type Listener = (event: { callUUID: string }) => void;

const mockListeners: Record<string, Listener> = {};
/**
 * `endCall` reports back to the listener. The app has removed the call by then, so its `onEnd`
 * isn't called.
 */
const mockSystem = {
  setup: async () => undefined,
  addEventListener: (name: string, listener: Listener) => void (mockListeners[name] = listener),
  displayIncomingCall: jest.fn(),
  endCall: jest.fn((callUUID: string) => mockListeners.endCall?.({ callUUID })),
};
jest.mock('react-native-callkeep', () => ({
  __esModule: true,
  get default() {
    return mockSystem;
  },
}));
jest.mock('react-native-webrtc', () => {
  // The mocked registry has no `WebRTCModule`, so an attempt to load this library would make the
  // test fail.
  throw new Error("The operator's builds don't hold it");
});

const ring = async (id: string) => {
  const call = { id, callerName: 'Meera', onAnswer: jest.fn(), onEnd: jest.fn() };
  await showCallScreen(call);
  return call;
};

test("the system names the call that is answered or ended, and hears of the app's own end", async () => {
  jest
    .spyOn(TurboModuleRegistry, 'get')
    .mockImplementation((name) => (name === 'RNCallKeep' ? {} : null));
  const [first, second] = [await ring('one'), await ring('two')];
  mockListeners.endCall?.({ callUUID: 'one' });
  mockListeners.answerCall?.({ callUUID: 'two' });
  await closeCallScreen('two');
  expect(
    [first.onAnswer, first.onEnd, second.onAnswer, second.onEnd].map(
      ({ mock }) => mock.calls.length,
    ),
  ).toEqual([0, 1, 1, 0]);
  // The system itself ended "one", so it is told only of "two".
  expect(mockSystem.endCall.mock.calls).toEqual([['two']]);
});

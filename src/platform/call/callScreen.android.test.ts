/*
 * Tests the ring on Android with notices, sound and lock screen mocked. `ring` shows a call and
 * notes in `isOver` when its promise resolves, and `press` hands a button's event to the handler
 * that the code registered for the background. Together they show that a ring ends once, whether
 * by a press, a close or a newer call.
 */
import { AppState } from 'react-native';

import type { IncomingCall } from './callScreen';
import { closeCallScreen, showCallScreen } from './callScreen.android';

interface Press {
  type: string;
  detail: { notification: { id: string }; pressAction: { id: string } };
}

const mockNotices = {
  createChannel: jest.fn(async () => undefined),
  getNotificationSettings: jest.fn(async () => ({ authorizationStatus: 1 })),
  displayNotification: jest.fn(async ({ id }: { id: string }) => id),
  cancelNotification: jest.fn(async (_id: string) => undefined),
  onForegroundEvent: jest.fn(),
  onBackgroundEvent: jest.fn<void, [(event: Press) => Promise<void>]>(),
};
jest.mock('./callNotices', () => ({
  LOOK: {},
  // A function, so that `mockNotices` is read only when the library is loaded, not when the mock
  // is set up.
  loadCallNotices: async () => ({
    default: mockNotices,
    AndroidCategory: {},
    AndroidImportance: {},
    AndroidVisibility: {},
    AuthorizationStatus: { AUTHORIZED: 1 },
    EventType: { ACTION_PRESS: 'press' },
  }),
}));

const mockStopSound = jest.fn();
/**
 * Gives back the function that stops the sound, so that starts and stops can be counted apart.
 */
const mockLoopSound = jest.fn(() => mockStopSound);
jest.mock('../media/loopSound', () => ({ loopSound: () => mockLoopSound() }));

const mockShowApp = jest.fn();
jest.mock('./lockScreen', () => ({
  showAppOnLockScreen: (isShown: boolean) => void mockShowApp(isShown),
}));

const settle = () => new Promise(setImmediate);

async function ring(id: string) {
  const call = { id, callerName: 'Meera', onAnswer: jest.fn(), onEnd: jest.fn(), isOver: false };
  // Not waited for, since the promise stays pending as long as the phone rings.
  void showCallScreen(call).then(() => (call.isOver = true));
  await settle();
  return call;
}

const press = (id: string, action: string) =>
  mockNotices.onBackgroundEvent.mock.calls[0]?.[0]({
    type: 'press',
    detail: { notification: { id }, pressAction: { id: action } },
  });

beforeEach(async () => {
  await closeCallScreen('');
  // These two are cleared singly. Clearing `onBackgroundEvent` as well would lose the record from
  // which `press` takes the handler.
  mockNotices.displayNotification.mockClear();
  mockNotices.cancelNotification.mockClear();
});

test.each(['answer', 'decline'])(
  'a press on "%s" counts once and ends the ring',
  async (action) => {
    const call = await ring('one');
    expect([call.isOver, mockShowApp.mock.lastCall]).toEqual([false, [true]]);
    // Another id doesn't match the ringing call. The first press on "one" ends the ring, so the
    // second finds no call to match, and each count stays at one or zero.
    await press('another', action);
    await press('one', action);
    await press('one', action);
    await settle();
    expect([call.onAnswer, call.onEnd].map(({ mock }) => mock.calls.length)).toEqual(
      action === 'answer' ? [1, 0] : [0, 1],
    );
    expect(mockNotices.cancelNotification.mock.calls).toEqual([['one']]);
    expect(call.isOver).toBe(true);
  },
);

test('a caller who hangs up at once leaves no notice', async () => {
  void showCallScreen({ id: 'one', callerName: 'Meera' } as IncomingCall);
  // Comes before the mocked settings have answered, so the code finds the call gone when it is
  // about to show the notice.
  await closeCallScreen('one');
  await settle();
  expect(mockNotices.displayNotification).not.toHaveBeenCalled();
  expect(mockShowApp).toHaveBeenLastCalledWith(false);
});

test('a second call takes the place of the first, whose end leaves it ringing', async () => {
  await ring('one');
  const second = await ring('two');
  expect(mockNotices.cancelNotification.mock.calls).toEqual([['one']]);
  // "two" rings by now, so closing "one" returns early and the app stays on the lock screen.
  await closeCallScreen('one');
  expect([second.isOver, mockShowApp.mock.lastCall]).toEqual([false, [true]]);
});

test('the open app rings by itself where notices are refused, until the call is over', async () => {
  AppState.currentState = 'active';
  // 0 differs from the mocked `AUTHORIZED`, which is 1, so no notice is shown and the active app
  // plays the sound.
  mockNotices.getNotificationSettings.mockResolvedValueOnce({ authorizationStatus: 0 });
  const call = await ring('one');
  expect([call.isOver, mockLoopSound.mock.calls.length, mockStopSound.mock.calls.length]).toEqual([
    false,
    1,
    0,
  ]);
  await closeCallScreen('one');
  await settle();
  expect([call.isOver, mockStopSound.mock.calls.length]).toEqual([true, 1]);
});

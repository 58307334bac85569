/*
 * Runs holdCall against mocked permissions, sound and notifications, and checks when the
 * foreground service starts, which devices it names and that it ends with the call. Each test sets
 * the allowed permissions first, then starts a hold, lets pending promises run and looks at the
 * recorded calls.
 */
import { AppState, TurboModuleRegistry } from 'react-native';

import { holdCall } from './holdCall';

/**
 * Jest lifts the mock factories above this line and lets them use outer variables only if their
 * names begin with "mock".
 */
let mockAllowed: string[];
jest.mock('../permissions/permissions', () => ({
  checkPermission: async (name: string) => (mockAllowed.includes(name) ? 'granted' : 'blocked'),
}));

jest.mock('./lockScreen', () => ({ showAppOnLockScreen: () => undefined }));

const mockSound = { start: jest.fn(), stop: jest.fn() };
jest.mock('react-native-incall-manager', () => ({
  __esModule: true,
  get default() {
    return mockSound;
  },
}));

const mockNotices = {
  createChannel: jest.fn(async () => undefined),
  displayNotification: jest.fn(async (_notice: { android: object }) => 'call'),
  registerForegroundService: jest.fn<void, [() => Promise<void>]>(),
  stopForegroundService: jest.fn(async () => undefined),
};
jest.mock('./callNotices', () => ({
  loadCallNotices: async () => ({
    default: mockNotices,
    AndroidForegroundServiceType: {
      FOREGROUND_SERVICE_TYPE_CAMERA: 'camera',
      FOREGROUND_SERVICE_TYPE_MICROPHONE: 'microphone',
    },
    AndroidImportance: {},
  }),
}));

/**
 * Runs after the promise callbacks that are already queued and those they queue in turn.
 */
const settle = () => new Promise(setImmediate);

beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations given to jest.fn.
  jest.clearAllMocks();
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  AppState.currentState = 'active';
});

test.each([[['microphone']], [['camera', 'microphone']]])(
  'a call with %j has a service for them until it ends, even while that starts',
  async (allowed) => {
    mockAllowed = allowed;
    const letGo = holdCall();
    // One turn takes startService past its check for a call that is over, so letGo comes while the
    // service is still starting.
    await Promise.resolve();
    letGo();
    await settle();
    const [notice] = mockNotices.displayNotification.mock.calls[0]!;
    const { foregroundServiceTypes } = notice.android as { foregroundServiceTypes: string[] };
    // Sorted because the code lists the microphone before the camera.
    expect(foregroundServiceTypes.sort()).toEqual(allowed);
    // Its task keeps the timers running, and may begin late.
    await mockNotices.registerForegroundService.mock.calls[0]![0]();
    expect(mockNotices.stopForegroundService).toHaveBeenCalledTimes(1);
    expect([mockSound.start, mockSound.stop].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  },
);

test('a call that only listens has no service, which Android would not allow', async () => {
  mockAllowed = [];
  const letGo = holdCall();
  await settle();
  letGo();
  await settle();
  expect(mockNotices.displayNotification).not.toHaveBeenCalled();
  expect(mockSound.stop).toHaveBeenCalledTimes(1);
});

test('the service waits until the app is open, and never starts for a call that is over', async () => {
  mockAllowed = ['microphone'];
  const listen = jest.spyOn(AppState, 'addEventListener');
  const open = () => listen.mock.calls.forEach(([, listener]) => listener('active'));
  AppState.currentState = 'background';
  // This call ends while it still waits for the app to open; only the next one may show a notice,
  // hence the count of one below.
  holdCall()();
  const letGo = holdCall();
  await settle();
  expect(mockNotices.displayNotification).not.toHaveBeenCalled();
  // Set before the listeners run, since they read this state and not their argument.
  AppState.currentState = 'active';
  open();
  await settle();
  expect(mockNotices.displayNotification).toHaveBeenCalledTimes(1);
  letGo();
});

import { AppState, Platform, TurboModuleRegistry } from 'react-native';

import { leaveToCall } from '../outside/keptAlive';
import { checkPermission } from '../permissions/permissions';
import { loadCallNotices, LOOK } from './callNotices';
import { showAppOnLockScreen } from './lockScreen';

type Stop = () => void;

const CHANNEL = 'current_call';

async function takeLoudspeaker(): Promise<Stop> {
  if (!TurboModuleRegistry.get('InCallManager')) throw new Error('This build has no sound routes');
  // Loaded only here, since loading it fails in a build without it.
  const { default: sound } = await import('react-native-incall-manager');
  sound.start({ media: 'video' });
  return () => sound.stop();
}

const whenOpen = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (AppState.currentState !== 'active') return;
      subscription.remove();
      resolve();
    };
    const subscription = AppState.addEventListener('change', check);
    check();
  });

/** Without a service, Android stops an app's microphone and timers in the background. */
async function startService(isOver: () => boolean): Promise<Stop> {
  // Android ends an app whose service asks for the microphone in the background.
  await whenOpen();
  if (isOver()) throw new Error('This call is over');
  const [camera, microphone, library] = await Promise.all([
    checkPermission('camera'),
    checkPermission('microphone'),
    loadCallNotices(),
  ]);
  const { default: notices, AndroidForegroundServiceType: Types, AndroidImportance } = library;
  // Android ends an app whose service names a device that it may not use.
  const foregroundServiceTypes = [
    ...(microphone === 'granted' ? [Types.FOREGROUND_SERVICE_TYPE_MICROPHONE] : []),
    ...(camera === 'granted' ? [Types.FOREGROUND_SERVICE_TYPE_CAMERA] : []),
  ];
  if (!foregroundServiceTypes.length) throw new Error('This call needs no service');

  let finish: Stop | undefined;
  const end = new Promise<void>((resolve) => (finish = resolve));
  notices.registerForegroundService(() => end);
  await notices.createChannel({
    id: CHANNEL,
    name: 'Current call',
    importance: AndroidImportance.LOW,
  });
  await notices.displayNotification({
    id: CHANNEL,
    title: 'Video call',
    body: 'Tap to return to the call.',
    android: {
      ...LOOK,
      channelId: CHANNEL,
      asForegroundService: true,
      foregroundServiceTypes,
      ongoing: true,
    },
  });
  return () => {
    finish?.();
    void notices.stopForegroundService();
  };
}

/**
 * Lets a call be heard from the loudspeaker, and go on over the lock screen and in the background,
 * until the result is called.
 */
export function holdCall(): Stop {
  showAppOnLockScreen(true);
  const release = leaveToCall();
  let isOver = false;
  const starts = Platform.OS === 'android' ? [takeLoudspeaker, startService] : [takeLoudspeaker];
  // A call goes on as well as it can without what doesn't start.
  const holds = starts.map((start) => start(() => isOver).catch(() => undefined));
  return () => {
    isOver = true;
    release();
    showAppOnLockScreen(false);
    holds.forEach((hold) => void hold.then((stop) => stop?.()));
  };
}

/*
 * Rings for a call by a notice, or by a looped sound if the notice fails while the app is open.
 * `ringing` holds the one call that rings, and it changes only through `setRinging`, which wakes
 * the hooks and the wait inside `showCallScreen`. A press, a close or a newer call changes it, and
 * by that ends the older ring's promise and sound.
 */
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import type { Event } from 'react-native-notify-kit';

import ringTone from '../../../assets/sounds/incoming_call.wav';
import { createdOnce } from '../createdOnce';
import { loopSound } from '../media/loopSound';
import { loadCallNotices, LOOK } from './callNotices';
import type { IncomingCall } from './callScreen.types';
import { showAppOnLockScreen } from './lockScreen';

export type { IncomingCall } from './callScreen.types';

const CHANNEL = 'incoming_calls';
const ANSWER = 'answer';
const SHOWN_MS = 30_000;

let ringing: IncomingCall | undefined;
const listeners = new Set<() => void>();

function setRinging(call: IncomingCall | undefined) {
  ringing = call;
  listeners.forEach((listener) => listener());
}

function watchRinging(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const loadRing = createdOnce(async () => {
  const library = await loadCallNotices();
  const { default: notices, AndroidImportance, AndroidVisibility, EventType } = library;
  const onEvent = async ({ type, detail: { notification, pressAction } }: Event) => {
    // Only the ringing call's own notice counts. A second press finds nothing, because the first
    // has cleared `ringing` before it waits for anything.
    if (type !== EventType.ACTION_PRESS || notification?.id !== ringing?.id) return;
    await (pressAction?.id === ANSWER ? ringing?.onAnswer() : ringing?.onEnd());
  };
  notices.onForegroundEvent((event) => void onEvent(event));
  // Gets the promise itself, which lasts until the answer or the end is carried out. The
  // foreground has no use for it.
  notices.onBackgroundEvent(onEvent);
  // Android shows no notice on a channel that doesn't exist, so this is done before the library is
  // handed out.
  await notices.createChannel({
    id: CHANNEL,
    name: 'Incoming calls',
    importance: AndroidImportance.HIGH,
    visibility: AndroidVisibility.PUBLIC,
    sound: 'incoming_call',
  });
  return library;
});

export async function prepareCallScreen(): Promise<void> {
  await loadRing();
}

/** Rings, and on a locked phone opens the app, which shows the call by itself. */
async function showNotice({ id, callerName }: IncomingCall) {
  const library = await loadRing();
  const { default: notices, AndroidCategory, AndroidImportance, AuthorizationStatus } = library;
  const { authorizationStatus } = await notices.getNotificationSettings();
  // Android 12 and older drop a refused notice without a word.
  if (authorizationStatus !== AuthorizationStatus.AUTHORIZED) throw new Error('No notices allowed');
  // The call can have ended before the notices were ready.
  if (ringing?.id !== id) return;
  // The notice bears the call's id, by which `onEvent` matches a press and `stopRinging` takes the
  // notice away.
  await notices.displayNotification({
    id,
    title: callerName,
    body: 'Incoming video call',
    android: {
      ...LOOK,
      channelId: CHANNEL,
      category: AndroidCategory.CALL,
      importance: AndroidImportance.HIGH,
      loopSound: true,
      ongoing: true,
      autoCancel: false,
      timeoutAfter: SHOWN_MS,
      fullScreenAction: { id: 'default' },
      actions: [
        { title: 'Decline', pressAction: { id: 'decline' } },
        { title: 'Answer', pressAction: { id: ANSWER, launchActivity: 'default' } },
      ],
    },
  });
}

/** People can refuse notices. Then only the open app rings. */
async function startSound(call: IncomingCall): Promise<() => void> {
  try {
    await showNotice(call);
  } catch {
    if (AppState.currentState === 'active') return loopSound(ringTone);
  }
  // There is a function in either case, so the caller can stop the sound without asking whether
  // one plays.
  return () => undefined;
}

async function stopRinging() {
  // The id is kept before `ringing` is cleared, and the clearing comes before the wait. So a call
  // that begins meanwhile is left alone, and only the old notice is cancelled.
  const id = ringing?.id;
  setRinging(undefined);
  if (!id) return;
  const { default: notices } = await loadRing();
  await notices.cancelNotification(id);
}

/** Resolves when the ring is over: Android stops the timers of a closed app that has nothing to do. */
export async function showCallScreen(call: IncomingCall): Promise<void> {
  const ending = (act: () => Promise<void>) => async () => {
    await Promise.all([stopRinging(), act()]);
  };
  // Has to come before `setRinging(shown)`. It clears the old call at once, up to its first wait,
  // and would clear the new one if it came later.
  void stopRinging();
  const shown = { ...call, onAnswer: ending(call.onAnswer), onEnd: ending(call.onEnd) };
  setRinging(shown);
  showAppOnLockScreen(true);
  const stopSound = await startSound(shown);
  await new Promise<void>((resolve) => {
    const check = () => {
      // Compares the object, not the id, so a call shown again under the same id ends the earlier
      // wait too.
      if (ringing === shown) return;
      stopWatching();
      resolve();
    };
    const stopWatching = watchRinging(check);
    // The call can have ended while the notice or the sound was being started, before this
    // listener was there to hear of it.
    check();
  });
  stopSound();
}

export async function closeCallScreen(id: string): Promise<void> {
  // The end of an earlier call must not silence the one that rings now.
  if (ringing && ringing.id !== id) return;
  showAppOnLockScreen(false);
  await stopRinging();
}

export const useRingingCall = (): IncomingCall | undefined =>
  useSyncExternalStore(watchRinging, () => ringing);

/** Whether a ringing call covers the app. */
export const isRinging = (): boolean => Boolean(ringing);
export const useIsRinging = (): boolean => useSyncExternalStore(watchRinging, isRinging);

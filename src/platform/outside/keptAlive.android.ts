import { delay } from 'es-toolkit/promise/delay';

import { loadCallNotices, LOOK } from '../call/callNotices';
import type { keptAlive as common } from './keptAlive';

const CHANNEL = 'other_app';

/** Android ends an app whose short service lasts three minutes. */
const LONGEST_MS = 170_000;

/** A start that takes longer would be noticed. */
const START_MS = 300;

let calls = 0;
let current: AbortController | undefined;

async function startService(stay: AbortController) {
  const { signal } = stay;
  const library = await loadCallNotices();
  const { default: notices, AndroidForegroundServiceBehavior: Behavior } = library;
  await notices.createChannel({
    id: CHANNEL,
    name: 'Waiting for another app',
    importance: library.AndroidImportance.LOW,
  });
  if (signal.aborted) return;
  // The service ends with this task. An order to stop could hit that of a call which starts just then.
  notices.registerForegroundService(() =>
    delay(LONGEST_MS, { signal }).then(
      () => stay.abort(),
      () => undefined,
    ),
  );
  await notices.displayNotification({
    id: CHANNEL,
    title: 'Tovi is waiting for you',
    body: 'Your page stays open until you come back.',
    android: {
      ...LOOK,
      channelId: CHANNEL,
      asForegroundService: true,
      foregroundServiceTypes: [
        library.AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_SHORT_SERVICE,
      ],
      // Who only picks a picture never sees it.
      foregroundServiceBehavior: Behavior.DEFERRED,
      ongoing: true,
      // To open the app by a press would close what lies above it, such as the payment.
      pressAction: null,
    },
  });
}

export const keptAlive: typeof common = async (open) => {
  // The library has one service an app: that of a call, or of a first press on the same button.
  if (calls || current?.signal.aborted === false) return open();
  const stay = (current = new AbortController());
  try {
    await Promise.race([startService(stay).catch(() => undefined), delay(START_MS)]);
    return await open();
  } finally {
    stay.abort();
  }
};

export function leaveToCall() {
  calls += 1;
  current?.abort();
  return () => void (calls -= 1);
}

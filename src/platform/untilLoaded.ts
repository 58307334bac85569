import { retry } from 'es-toolkit/function/retry';

import { offerRestart } from './device/missingPart';

const TRY_AGAIN_AFTER = 2000;

/** Loads a part of the app as soon as there is a connection, unless nobody needs it any more. */
export function untilLoaded<Part>(
  load: () => Promise<Part>,
): (signal: AbortSignal, isWaitedFor?: boolean) => Promise<Part> {
  let failures = 0;

  return function loadPart(signal, isWaitedFor = true) {
    let isTold = !isWaitedFor;

    const attempt = async () => {
      try {
        return await load();
      } catch (error) {
        failures += 1;
        // The first time it is mostly the connection.
        if (failures > 1 && !isTold && !signal.aborted) isTold = await offerRestart();
        throw error;
      }
    };
    return retry(attempt, { delay: TRY_AGAIN_AFTER, signal });
  };
}

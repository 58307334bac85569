import { retry } from 'es-toolkit/function/retry';
import { useEffect, useState } from 'react';

import { offerRestart } from './device/missingPart';

const TRY_AGAIN_AFTER = 2000;

/** A hook with data too large for the screens that show it: it loads with the first that does. */
export function loadedOnce<Data>(
  load: () => Promise<Data>,
): (isWaitedFor?: boolean) => Data | undefined {
  let data: Data | undefined;
  let failures = 0;

  return function useLoaded(isWaitedFor = true) {
    const [loaded, setLoaded] = useState(() => data);

    useEffect(() => {
      if (loaded) return;
      const unmount = new AbortController();
      let isTold = !isWaitedFor;

      const attempt = async () => {
        try {
          return await load();
        } catch (error) {
          failures += 1;
          // The first time it is mostly the connection.
          if (failures > 1 && !isTold && !unmount.signal.aborted) isTold = await offerRestart();
          throw error;
        }
      };
      retry(attempt, { delay: TRY_AGAIN_AFTER, signal: unmount.signal }).then(
        (result) => {
          data = result;
          setLoaded(() => result);
        },
        () => undefined,
      );
      return () => unmount.abort();
    }, [loaded, isWaitedFor]);

    return loaded;
  };
}

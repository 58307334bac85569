import { retry } from 'es-toolkit/function/retry';
import { useEffect, useState } from 'react';

const TRY_AGAIN_AFTER = 2000;

/** A hook with data too large for the screens that show it: it loads with the first that does. */
export function loadedOnce<Data>(load: () => Promise<Data>): () => Data | undefined {
  let data: Data | undefined;

  return function useLoaded() {
    const [loaded, setLoaded] = useState(() => data);

    useEffect(() => {
      if (loaded) return;
      const unmount = new AbortController();
      retry(load, { delay: TRY_AGAIN_AFTER, signal: unmount.signal }).then(
        (result) => {
          data = result;
          setLoaded(() => result);
        },
        () => undefined,
      );
      return () => unmount.abort();
    }, [loaded]);

    return loaded;
  };
}

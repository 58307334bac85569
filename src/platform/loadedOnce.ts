import { useEffect, useState } from 'react';

import { untilLoaded } from './untilLoaded';

/** A hook with data too large for the screens that show it: it loads with the first that does. */
export function loadedOnce<Data>(
  load: () => Promise<Data>,
): (isWaitedFor?: boolean) => Data | undefined {
  const loadData = untilLoaded(load);
  let data: Data | undefined;

  return function useLoaded(isWaitedFor = true) {
    const [loaded, setLoaded] = useState(() => data);

    useEffect(() => {
      if (loaded) return;
      const unmount = new AbortController();
      loadData(unmount.signal, isWaitedFor).then(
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

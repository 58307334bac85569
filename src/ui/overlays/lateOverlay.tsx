import { delay } from 'es-toolkit/promise/delay';
import type { ComponentType } from 'react';

import { loadedOnce } from '@/platform/loadedOnce';

const LOAD_AFTER = 500;

/** An overlay is hidden at the start, so its code loads only once the first screen is up. */
export function lateOverlay<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const useOverlay = loadedOnce(() => delay(LOAD_AFTER).then(load));

  return function LateOverlay(props) {
    // Whoever opens an overlay himself sees to it that it is there.
    const Overlay = useOverlay(!('visible' in props));
    return Overlay ? <Overlay {...props} /> : null;
  };
}

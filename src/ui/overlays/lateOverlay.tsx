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
    const Overlay = useOverlay();
    return Overlay ? <Overlay {...props} /> : null;
  };
}

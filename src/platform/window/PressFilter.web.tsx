import { useEffect, useEffectEvent } from 'react';

import type { PressFilterProps } from './PressFilter.types';

/** Browsers make a press known as a click, which the toolkit's filter for phones lets pass. */
export function PressFilter({ isMeant, children }: PressFilterProps) {
  const filter = useEffectEvent((event: MouseEvent) => {
    const { detail, timeStamp: time, clientX: x, clientY: y } = event;
    const isByKey = detail === 0;
    if (!isByKey && !isMeant({ time, x, y })) event.stopPropagation();
  });
  useEffect(() => {
    const onClick = (event: MouseEvent) => filter(event);
    window.addEventListener('click', onClick, true);
    return () => window.removeEventListener('click', onClick, true);
  }, []);
  return children;
}

import { useEffect } from 'react';

const TRY_AGAIN_AFTER = 3000;

/**
 * Takes the place of an overlay that can't be drawn. What it stumbled over, such as a call, is mostly
 * gone a little later, and the next one has to be seen.
 */
export function HiddenOverlay({ onRetry }: { onRetry: () => void }) {
  useEffect(() => {
    const timer = setTimeout(onRetry, TRY_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [onRetry]);
  return null;
}

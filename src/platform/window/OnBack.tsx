import { useEffect } from 'react';

import { watchBackButton } from './backButton';

/** While it is drawn, the back button only calls `onBack`, and leaves the page below alone. */
export function OnBack({ onBack }: { onBack: () => void }) {
  useEffect(
    () =>
      watchBackButton(() => {
        onBack();
        return true;
      }),
    [onBack],
  );
  return null;
}

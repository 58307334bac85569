import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { useLayerShown } from '@/services/navigation/useInView';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { signedIn } from '@/state/signedIn';

interface Words {
  title?: string | undefined;
  description?: string | undefined;
  /** In place of a description that makes sense on its page alone. */
  lastWords?: string | undefined;
}

/** What nobody has seen yet when the page around closes for good is told wherever the person is. */
export function useLastWords(words: readonly Words[]): void {
  const store = useStore();
  const speak = useEffectEvent(() => {
    if (!signedIn(store.getState() as object).token) return;
    words.forEach(({ title = '', description, lastWords = description }) =>
      alertAfterCalls({ title, message: lastWords }),
    );
  });
  useLayoutEffect(() => () => speak(), []);
}

/** Those of an alert that a page opens by itself, and that waits until the page is in view. */
export function LastWords({ isOpen, ...words }: Words & { isOpen: boolean }) {
  const isShown = useLayerShown(isOpen);
  const [wasShown, setWasShown] = useState(false);
  if (isShown && !wasShown) setWasShown(true);
  if (!isOpen && wasShown) setWasShown(false);
  useLastWords(isOpen && !wasShown ? [words] : []);
  return null;
}

import { differenceWith } from 'es-toolkit/array/differenceWith';
import { intersectionWith } from 'es-toolkit/array/intersectionWith';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { useLayerShown, useTabInView } from '@/services/navigation/useInView';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { signedIn } from '@/state/signedIn';

interface Words {
  title?: string | undefined;
  description?: string | undefined;
  /** In place of a description that makes sense on its page alone. */
  lastWords?: string | undefined;
}

/**
 * What nobody has seen yet is told wherever the person is, once: when the page around closes for good, or
 * while another tab is open.
 */
export function useLastWords(words: readonly Words[]): void {
  const store = useStore();
  const isTabInView = useTabInView();
  const told = useRef<readonly Words[]>([]);
  const speak = useEffectEvent(() => {
    if (!signedIn(store.getState() as object).token) return;
    const news = differenceWith(words, told.current, isEqual);
    told.current = words;
    news.forEach(({ title = '', description, lastWords = description }) =>
      alertAfterCalls({ title, message: lastWords }),
    );
  });
  useEffect(() => {
    // What happens once more is news again.
    told.current = intersectionWith(told.current, words, isEqual);
    if (!isTabInView) speak();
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

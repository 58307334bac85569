interface Focusable {
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

/** Runs a step as soon as its page is in view: now, or when those above it have closed. */
export function onceInView(page: Focusable, step: () => void): void {
  if (page.isFocused()) return step();
  const stop = page.addListener('focus', () => {
    stop();
    step();
  });
}

/**
 * Runs a screen's step now and each time the screen comes into view again. What the step returns
 * runs when the screen is left. Call it on mount, and the result on unmount.
 *
 * A screen that was loaded when it was first opened misses the navigator's first "focus" event, so
 * listening to that event alone would leave it empty.
 */
export function whileFocused(navigation: Focusable, step: () => void | (() => void)): () => void {
  let focused = false;
  let leave: void | (() => void);

  const onFocus = () => {
    if (focused) return;
    focused = true;
    leave = step();
  };
  const onBlur = () => {
    if (!focused) return;
    focused = false;
    leave?.();
  };

  const stops = [navigation.addListener('focus', onFocus), navigation.addListener('blur', onBlur)];
  if (navigation.isFocused()) onFocus();
  return () => {
    stops.forEach((stop) => stop());
    onBlur();
  };
}

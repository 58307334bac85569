/** Notes what has the keyboard's focus. The result gives it back, if nothing else has it by then. */
export function noteFocus(): () => void {
  const holder = document.activeElement as HTMLElement | null;
  return () => {
    const isFree = document.activeElement === document.body;
    // A text field would open the keyboard of a phone.
    if (isFree && !holder?.matches('input, textarea')) holder?.focus({ preventScroll: true });
  };
}

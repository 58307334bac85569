/** Notes what has the keyboard's focus. The result gives it back, if nothing else has it by then. */
export function noteFocus(): () => void {
  const holder = document.activeElement as HTMLElement | null;
  return () => {
    const isFree = document.activeElement === document.body;
    // A text field would open the keyboard of a phone.
    if (isFree && !holder?.matches('input, textarea')) holder?.focus({ preventScroll: true });
  };
}

/** Longer than a dialog takes to fade out, which holds the focus until then. */
const DIALOG_ENDS_MS = 400;

const isDialogShown = () => document.querySelector('[aria-modal=true]') !== null;

/** Tells of a page that has opened, unless one of its fields or a dialog above it has the focus. */
export function focusHeading(page: unknown): void {
  const frame = page as HTMLElement | null;
  const focus = () => {
    const heading = frame?.querySelector<HTMLElement>('[role=heading]');
    if (!heading || isDialogShown() || frame?.contains(document.activeElement)) return;
    heading.tabIndex = -1;
    heading.style.outline = 'none';
    heading.focus({ preventScroll: true });
  };
  if (isDialogShown()) setTimeout(focus, DIALOG_ENDS_MS);
  else focus();
}

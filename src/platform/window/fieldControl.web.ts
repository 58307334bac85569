import type { markControl as mark } from './fieldControl';

type FormField = Parameters<typeof mark>[0];

const CONTROL = 'input, textarea, [tabindex="0"]';

/** What a field is filled in with. A form can know only the frame around it. */
function controlIn(field: FormField): HTMLElement | null | undefined {
  const frame = field as HTMLElement | null | undefined;
  return frame?.matches(CONTROL) ? frame : frame?.querySelector<HTMLElement>(CONTROL);
}

export const focusControl = (field: FormField): void => controlIn(field)?.focus();

/** Lets screen readers tell of a field that its value is wrong. */
export function markControl(field: FormField, isWrong: boolean): void {
  const control = controlIn(field);
  if (control) control.ariaInvalid = isWrong ? 'true' : null;
}

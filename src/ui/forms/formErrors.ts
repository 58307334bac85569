/** What is wrong, by the field that says so. */
export type FormErrors<Values> = { [Name in keyof Values]?: string | undefined };

export const REQUIRED = 'Required!';

/** Every field that lacks its value. */
export function findMissing<Values extends object>(
  values: Values,
  required: readonly (keyof Values)[],
  text = 'Required',
): FormErrors<Values> {
  const missing = required.filter((name) => !values[name]);
  return Object.fromEntries(missing.map((name) => [name, text])) as FormErrors<Values>;
}

/** The same, or else the first field that has a wrong value. */
export function findErrors<Values extends object>(
  values: Values,
  required: readonly (keyof Values)[],
  wrong: FormErrors<Values>,
): FormErrors<Values> {
  const missing = findMissing(values, required, REQUIRED);
  const first = Object.entries(wrong).find(([, text]) => text);
  return Object.keys(missing).length || !first
    ? missing
    : (Object.fromEntries([first]) as FormErrors<Values>);
}

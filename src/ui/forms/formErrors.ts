/** What is wrong, by the field that says so. */
export type FormErrors<Values> = { [Name in keyof Values]?: string | undefined };

export const REQUIRED = 'Required!';

/** Every field that lacks its value, or else the first that has a wrong one. */
export function findErrors<Values extends object>(
  values: Values,
  required: readonly (keyof Values)[],
  wrong: FormErrors<Values>,
): FormErrors<Values> {
  const missing = required.filter((name) => !values[name]).map((name) => [name, REQUIRED]);
  const [first] = Object.entries(wrong).filter(([, text]) => text);
  return Object.fromEntries(missing.length ? missing : first ? [first] : []) as FormErrors<Values>;
}

/**
 * Servers may write a text as a number, trim it, or leave an empty one out, and a mobile number may lose
 * its country code.
 */
export function plain(value: string | number | null | undefined): string | number {
  const text = String(value ?? '')
    .trim()
    .replace(/^\+91(?=\d{10}$)/, '');
  const number = Number(text);
  return Number.isNaN(number) ? text : number;
}

type Texts<Name extends string> = { [Key in Name]?: string | number | null | undefined };

/** Whether a stored record says what was sent. What was not sent is the servers' affair. */
export const says = <Name extends string>(
  stored: Texts<Name> | undefined,
  sent: Texts<Name> | undefined,
  names: readonly Name[],
): boolean =>
  names.every((name) => sent?.[name] === undefined || plain(stored?.[name]) === plain(sent[name]));

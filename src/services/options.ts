import type { SelectOption } from '@/model/records/forms';

/** Choices whose value is the text that people read. Servers may know things without a name. */
export const optionsOf = <Name extends string>(
  names: readonly (Name | undefined)[],
): SelectOption<Name>[] => names.flatMap((name) => (name ? [{ label: name, value: name }] : []));

/** What a drop-down shows for such a value. */
export const optionOf = (name: string | null | undefined): SelectOption | null =>
  name ? { label: name, value: name } : null;

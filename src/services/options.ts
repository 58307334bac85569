import type { SelectOption } from '@/model/records/forms';

/** Choices whose value is the text that people read. */
export const optionsOf = <Name extends string>(names: readonly Name[]): SelectOption<Name>[] =>
  names.map((name) => ({ label: name, value: name }));

/** What a drop-down shows for such a value. */
export const optionOf = (name: string | null | undefined): SelectOption | null =>
  name ? { label: name, value: name } : null;

/*
 * Adapts a form field that holds a plain string to DropDownInput, which deals in whole options:
 * the held value is looked up among them, and a pick goes back as its value alone.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DropDownInput, type Field } from '@/ui/forms';

/**
 * The empty string means that nothing is chosen.
 */
interface EventChoiceProps<Value extends string> extends Field<Value | ''> {
  options: readonly { label: string; value: Value }[];
  placeholder: string;
  icon: ReactNode;
}

/** One choice of an event's form. */
export const EventChoice = <Value extends string>({
  ref,
  options,
  value: held,
  onChange,
  icon,
  ...field
}: EventChoiceProps<Value>) => (
  <View ref={ref} collapsable={false}>
    <DropDownInput
      {...field}
      categories={options}
      value={options.find(({ value }) => value === held) ?? null}
      onChange={({ value }) => onChange(value ?? '')}
      iconComp={icon}
    />
  </View>
);

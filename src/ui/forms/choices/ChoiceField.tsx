import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Field } from '../Form';
import { DropDownInput } from './DropDownInput';

interface ChoiceFieldProps<Value extends string> extends Field<Value | ''> {
  options: readonly { label: string; value: Value }[];
  placeholder: string;
  icon?: ReactNode;
  /** What a missing one says. */
  problem?: string;
  /** The options are on their way. */
  loading?: boolean;
  /** What the open list says while there are none. */
  emptyText?: string;
  /** The list has been opened. */
  onPress?: () => void;
}

/** A drop-down that holds one value of a form: `<ChoiceField {...field('category')} …/>`. */
export const ChoiceField = <Value extends string>({
  ref,
  options,
  value: held,
  onChange,
  icon,
  ...field
}: ChoiceFieldProps<Value>) => (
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

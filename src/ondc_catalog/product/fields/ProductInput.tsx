/*
 * Turns the name of a product field into a titled input. ProductInput finds in productLooks how
 * the field is asked for, picks the component for that kind from a table, and hands it the look
 * together with the caller's value and onChange. The components in between are thin adapters: they
 * translate this common shape into the props of the controls in ui/forms and turn a chosen option
 * back into what the form stores. None of them keeps a value of its own.
 */
import { memo, useContext, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import type { SelectOption } from '@/model/records/forms';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import {
  DropDownInput,
  MultiSelectInput,
  RadioOption,
  SelectInput,
  TextField,
  TitleContext,
  Titled,
  type Field,
} from '@/ui/forms';
import { WRow, WText, WView } from '@/ui/widgets';

import { ColourOptions } from '../../options';
import { productFields, type ProductField, type ProductValues } from '../../productForm';
import {
  productLooks,
  type AnswerLook,
  type ChoiceLook,
  type ColourLook,
  type InputName,
  type Look,
  type TextLook,
} from './productLooks';

/**
 * What an adapter receives: the look without the title and kind, which ProductInputView uses up,
 * and the field without its ref, which goes to the surrounding title.
 */
type InputOf<L extends Look, Value> = Omit<L, 'title' | 'kind'> &
  Omit<Field<Value>, 'ref'> & { number?: ProductField['input']; isLocked?: boolean };

/**
 * The number 0 is shown as an empty field, the text '0' as it is. Settings in number are spread
 * after those of the look and win over them. The smaller letters apply while a half-width field is
 * empty, that is, to its placeholder.
 */
const TextInput = ({
  value,
  number,
  isLocked,
  isHalf,
  ...input
}: InputOf<TextLook, number | string>) => (
  <TextField
    {...input}
    {...number}
    is_icon={false}
    editable={!isLocked}
    value={String(value || '')}
    style={input.isMultiple ? styles.lines : styles.field}
    textStyle={[!input.isMultiple && styles.text, isHalf && !value && styles.hint]}
  />
);

/**
 * Compares with '' rather than testing for truth, so a value of 0 with the unit '%' is shown as
 * "0%". An empty value becomes null, meaning nothing is chosen.
 */
const ChoiceInput = ({
  options,
  unit = '',
  value,
  onChange,
  isLocked,
  ...input
}: InputOf<ChoiceLook, number | string>) => (
  <DropDownInput
    {...input}
    problem={input.isError.message}
    disabled={isLocked}
    categories={options}
    value={value === '' ? null : { label: `${value}${unit}`, value }}
    onChange={(option) => onChange(option.value ?? '')}
  />
);

const SearchInput = ({ options, onChange, ...input }: InputOf<ChoiceLook, number | string>) => (
  <SelectInput
    {...input}
    problem={input.isError.message}
    items={options}
    onChange={(option) => onChange(option.value)}
  />
);

/**
 * Here the value is a list, and onChange is passed through as it stands.
 */
const SeveralInput = ({ options, value, ...input }: InputOf<ChoiceLook, (number | string)[]>) => (
  <MultiSelectInput {...input} problem={input.isError.message} items={options} values={value} />
);

/** Colours go by their names: two of them have the same value. */
const colours = ColourOptions.map((colour) => ({
  label: colour.label,
  value: colour.label,
  colour,
}));

/**
 * The form stores the whole colour, label and value, while the list works with names. A stored {
 * label: 'Cyan', value: '#00FFFF' } selects the item 'Cyan', and a choice reports the item's
 * colour, not its name.
 */
const ColourInput = ({ value, onChange, ...input }: InputOf<ColourLook, SelectOption | ''>) => (
  <SelectInput
    {...input}
    problem={input.isError.message}
    hasSearch={false}
    items={colours}
    value={value ? value.label : ''}
    onChange={({ colour }) => onChange(colour)}
    renderItem={({ colour }) => (
      <WView style={[styles.colour, { backgroundColor: colour.value }]}>
        <WText type="name" color={Colors.white} style={styles.colourName}>
          {colour.label}
        </WText>
      </WView>
    )}
  />
);

/**
 * An empty title falls through to the name for screen readers. A value still unset counts as
 * false, so the answer for false is marked from the start.
 */
const AnswerInput = ({ name, answers, value, onChange }: InputOf<AnswerLook, boolean | ''>) => (
  <WRow
    accessibilityRole="radiogroup"
    accessibilityLabel={useContext(TitleContext) || name}
    style={styles.answers}
  >
    {answers.map((answer) => (
      <RadioOption
        key={answer.label}
        label={answer.label}
        isChosen={answer.value === Boolean(value)}
        onPress={() => onChange(answer.value)}
      />
    ))}
  </WRow>
);

/**
 * A kind of look without a component here does not compile.
 */
const inputs = {
  text: TextInput,
  choice: ChoiceInput,
  search: SearchInput,
  several: SeveralInput,
  colour: ColourInput,
  answer: AnswerInput,
} satisfies Record<Look['kind'], unknown>;

interface ProductInputProps<Name extends InputName> extends Field<ProductValues[Name]> {
  name: Name;
  isLocked?: boolean;
  /** Replace those that most products have. */
  title?: string;
  /**
   * Spread over the look, so leave it out rather than pass undefined, which would wipe the usual
   * placeholder. The title, in contrast, falls back.
   */
  placeholder?: string;
}

/**
 * Generic, so that the type of the value follows from the name. The export below is cast because
 * memo would lose that type parameter.
 */
function ProductInputView<Name extends InputName>({
  ref,
  name,
  title,
  ...field
}: ProductInputProps<Name>) {
  const { title: usualTitle, kind, ...look }: Look = productLooks[name];
  // The cast gives up checking: the compiler does not notice a look whose kind does not suit the
  // type of its field's value.
  const Input = inputs[kind] as ComponentType<Record<string, unknown>>;
  const { input }: ProductField = productFields[name];
  return (
    <Titled ref={ref} title={title ?? usualTitle}>
      <Input {...look} number={input} {...field} />
    </Titled>
  );
}

/** Asks for one thing that is told of a product. */
export const ProductInput = memo(ProductInputView) as typeof ProductInputView;

const styles = StyleSheet.create({
  /** Placeholders need all the room of a narrow field. */
  field: { paddingRight: 2 },
  text: { paddingRight: 0 },
  hint: { fontSize: textSize(12) },
  lines: { height: Utils.scaleSize(80) },
  answers: { gap: Utils.scaleSize(16) },
  colour: { alignItems: 'flex-start', padding: 5, borderRadius: 6 },
  /** Keeps the white name readable on bright colours. */
  colourName: {
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});

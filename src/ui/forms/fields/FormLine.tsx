/*
 * Draws a text input on an underlined row, with an optional prefix before it and a problem text
 * below. The parent holds the value; the only state here is whether the input has the focus, which
 * colours the line. Typed text goes through `useTyping`, which is given `read` and `onChange`.
 */
import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, fieldGrowth, TextStyles } from '@/ui/assets';
import { useTyping, WRow, WText, WView, type FieldError, type Reader } from '@/ui/widgets';

import { FieldLabel, UNDER_LABEL } from './fieldParts';

interface FormLineProps extends Pick<
  TextInputProps,
  'autoCapitalize' | 'keyboardType' | 'multiline' | 'value'
> {
  /**
   * Stays among the `input` props, so it reaches the `TextInput` itself and not the row.
   */
  ref?: Ref<TextInput>;
  placeholder: string;
  /** What the line is called, where its placeholder is an example. */
  label?: string;
  onFocus?: () => void;
  onChange: (text: string) => void;
  read?: Reader;
  /** Stands before the text. */
  prefix?: ReactNode;
  /**
   * Its `status` decides whether the line turns red and the message appears; a message alone shows
   * nothing.
   */
  isError?: FieldError;
}

/** A text on a line. */
export function FormLine({
  placeholder,
  label = placeholder,
  onFocus,
  onChange,
  read,
  prefix,
  isError,
  ...input
}: FormLineProps) {
  const [focused, setFocused] = useState(false);
  const type = useTyping(read, onChange);
  return (
    <WView>
      <WRow
        dial={4}
        style={[styles.line, focused && styles.focused, isError?.status && styles.wrong]}
      >
        {(!!input.value || label !== placeholder) && (
          <FieldLabel text={label} style={styles.label} />
        )}
        {prefix}
        <TextInput
          {...input}
          placeholder={placeholder}
          accessibilityLabel={label}
          placeholderTextColor={Colors.grayType4}
          onChangeText={type}
          onFocus={() => {
            // Handing `onFocus` to the input directly would lose the highlight.
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          underlineColorAndroid={Colors.transparent}
          maxFontSizeMultiplier={input.multiline ? undefined : fieldGrowth.text}
          style={styles.text}
        />
      </WRow>
      {isError?.status && <Problem text={isError.message} />}
    </WView>
  );
}

export const Problem = ({ text }: { text?: string }) => (
  <WText type="tag" accessibilityRole="alert" lines={0} style={styles.message}>
    {text}
  </WText>
);

/** Stands before an Indian mobile number. */
export const IndianCode = () => (
  <WText type="label" maxFontSizeMultiplier={fieldGrowth.text} style={styles.dialCode}>
    +91
  </WText>
);

/**
 * `wrong` is applied after `focused`, so a faulty line stays red while it is being edited. The top
 * padding of 12 + 2 = 14 is there without a label too, so the text doesn't jump when the first
 * letter brings the label in.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: 48,
    paddingTop: UNDER_LABEL + 2,
    borderBottomWidth: 1,
    borderBottomColor: Colors.grayType4,
  },
  label: { top: 0 },
  focused: { borderBottomColor: Colors.primary },
  wrong: { borderBottomColor: Colors.darkRed },
  text: {
    ...TextStyles.body,
    flex: 1,
    minWidth: 0,
    paddingVertical: Utils.scaleSize(4),
    // The line shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  dialCode: { marginRight: Utils.scaleSize(8) },
  message: { marginTop: 3, color: Colors.darkRed },
});

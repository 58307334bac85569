/*
 * Draws a text input over a coloured line, with room for a prefix before it and a message under
 * it. The text belongs to the caller, who passes `value` and gets each change through `onChange`;
 * only the focus is kept here. The message is a component of its own, so it can also be used away
 * from a line.
 */
import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

export interface FormLineProps extends Pick<
  TextInputProps,
  'autoCapitalize' | 'keyboardType' | 'multiline' | 'placeholder' | 'value'
> {
  /**
   * Travels with the remaining props to the `TextInput`, so that a caller can set the focus.
   */
  ref?: Ref<TextInput>;
  /**
   * Gets the text itself, not the event.
   */
  onChange: (text: string) => void;
  /** Stands before the text. */
  prefix?: ReactNode;
  /**
   * Enough by itself to colour the line. A `message` without it isn't shown.
   */
  isWrong?: boolean;
  /** What is wrong, under the line. */
  message?: string;
}

/** A text on a line. */
export function FormLine({ onChange, prefix, isWrong, message, ...input }: FormLineProps) {
  // Serves the colour only. The style for a wrong text comes after the one for the focus, so a
  // wrong line stays red while it is being edited.
  const [focused, setFocused] = useState(false);
  return (
    <WView>
      <WRow dial={4} style={[styles.line, focused && styles.focused, isWrong && styles.wrong]}>
        {prefix}
        <TextInput
          {...input}
          accessibilityLabel={input.placeholder}
          placeholderTextColor={Colors.grayType4}
          onChangeText={onChange}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          underlineColorAndroid={Colors.transparent}
          style={styles.text}
        />
      </WRow>
      {isWrong && message && <Problem text={message} />}
    </WView>
  );
}

/**
 * The alert role lets a screen reader announce the text when it appears.
 */
export const Problem = ({ text }: { text: string }) => (
  <WText accessibilityRole="alert" lines={0} style={styles.message}>
    {text}
  </WText>
);

const styles = StyleSheet.create({
  line: { minHeight: 44, borderBottomWidth: 1, borderBottomColor: Colors.grayType4 },
  focused: { borderBottomColor: Colors.primary },
  wrong: { borderBottomColor: Colors.darkRed },
  text: {
    flex: 1,
    paddingVertical: Utils.scaleSize(10),
    fontFamily: Fonts.Regular,
    fontSize: Utils.scaleSize(13),
    color: Colors.text_color,
    // The line shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  message: {
    marginTop: 3,
    fontFamily: Fonts.SemiBold,
    fontSize: Utils.scaleSize(10),
    color: Colors.darkRed,
  },
});

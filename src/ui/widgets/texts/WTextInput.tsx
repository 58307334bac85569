import { clamp } from 'es-toolkit/math/clamp';
import type { ComponentProps, ReactNode, Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, fieldGrowth, Fonts, textSize } from '@/ui/assets';

import { readWith, useTyping, type Reader } from './reader';
import { WRow } from '../WView';

export interface FieldError {
  status?: boolean;
  message?: string;
}

type ToolkitProps = Omit<ComponentProps<typeof TextInput>, 'placeholder' | 'ref'>;

export interface WTextInputProps extends ToolkitProps {
  placeholderName: string;
  onChangeText: (text: string) => void;
  read?: Reader;
  onSubmitEditing?: () => void;
  isAlignRight?: boolean;
  /** Receives the toolkit's input, to focus it. */
  getFocus?: Ref<TextInput>;
  /** Draws an element before the text. */
  component?: (isError: FieldError) => ReactNode;
  isError?: FieldError;
  multilineStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
}

const noError: FieldError = {};

/** So many letters of a placeholder fit on a small phone. */
const ROOM = 26;

/** Shows exactly `value`: a caller that refuses or clears a text sees that at once. */
export function WTextInput({
  placeholderName,
  placeholderTextColor = Colors.tagLightGray,
  value = '',
  onChangeText,
  read,
  returnKeyType = 'next',
  isAlignRight,
  getFocus,
  component,
  isError = noError,
  multilineStyle,
  inputContainerStyle,
  style,
  ...rest
}: WTextInputProps) {
  const type = useTyping(read, onChangeText);
  // What somebody has searched for is soon typed again.
  const change = returnKeyType === 'search' ? readWith(read, onChangeText) : type;
  const isHint = !value && !rest.multiline;
  const share = ROOM / (placeholderName.length || 1);
  // A placeholder can't wrap: the system enlarges it as far as it fits.
  const growth = isHint ? clamp(share, 1, fieldGrowth.text) : fieldGrowth.text;
  const errorBorder = isError.status && { borderColor: Colors.white };
  return (
    <WRow flex dial={5} style={[errorBorder, multilineStyle, inputContainerStyle]}>
      {component?.(isError)}
      <TextInput
        accessibilityLabel={placeholderName}
        {...rest}
        ref={getFocus}
        value={value}
        onChangeText={change}
        placeholder={placeholderName}
        placeholderTextColor={placeholderTextColor}
        returnKeyType={returnKeyType}
        underlineColorAndroid={Colors.transparent}
        maxFontSizeMultiplier={rest.multiline ? undefined : growth}
        style={[
          styles.text,
          isHint && share < 1 && styles.small,
          style,
          rest.multiline ? styles.multiline : styles.singleLine,
          isAlignRight && styles.right,
        ]}
      />
    </WRow>
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: Fonts.Regular,
    fontSize: Utils.scaleSize(Platform.OS === 'ios' ? 12 : 14),
    fontStyle: 'normal',
    letterSpacing: 0,
    color: Colors.text_color,
    paddingVertical: 0,
    paddingHorizontal: Utils.scaleSize(8),
    // The box around the input shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  small: { fontSize: textSize(12) },
  singleLine: {
    flex: 1,
    // Browsers give an input a width of its own.
    minWidth: 0,
    minHeight: Utils.scaleSize(30),
    textAlignVertical: 'center',
  },
  multiline: { flex: 1, minHeight: Utils.scaleSize(110), textAlignVertical: 'top' },
  right: { textAlign: 'right' },
});

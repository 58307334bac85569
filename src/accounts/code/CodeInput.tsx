import { useState } from 'react';
import { StyleSheet, TextInput, View, type ColorValue } from 'react-native';

import { typedCode } from '@/services/typedNumbers';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

export const CODE_LENGTH = 6;

/** A code can be pasted behind one that was refused. What can't be read changes nothing. */
function codeIn(text: string, before: string): string {
  const added = text.startsWith(before) ? typedCode(text.slice(before.length), CODE_LENGTH) : '';
  return (added?.length === CODE_LENGTH ? added : typedCode(text, CODE_LENGTH)) ?? before;
}

interface CodeInputProps {
  value: string;
  onChange: (code: string) => void;
  /** Of the Enter key, once the code is complete. */
  onSubmit: () => void;
  /** Marks the box that is typed into. */
  color?: ColorValue;
}

/**
 * A one-time code in one box for each digit. A single text field lies over the boxes, so that a code
 * can be pasted, and offered by the keyboard as soon as its message arrives.
 */
export function CodeInput({ value, onChange, onSubmit, color = Colors.primary }: CodeInputProps) {
  const [isFocused, setFocused] = useState(false);
  const current = Math.min(value.length, CODE_LENGTH - 1);
  return (
    <View style={styles.boxes}>
      {Array.from({ length: CODE_LENGTH }, (_, index) => (
        <View
          key={index}
          aria-hidden
          style={[
            styles.box,
            index < value.length && styles.filled,
            isFocused && index === current && { borderColor: color },
          ]}
        >
          <WText type="title">{value[index]}</WText>
        </View>
      ))}
      <TextInput
        accessibilityLabel="One-time code"
        value={value}
        onChangeText={(text) => onChange(codeIn(text, value))}
        onSubmitEditing={() => value.length === CODE_LENGTH && onSubmit()}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        underlineColorAndroid={Colors.transparent}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: Utils.scaleSize(7) },
  box: {
    flex: 1,
    height: Utils.scaleSize(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
  filled: { backgroundColor: Colors.lightPurple },
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    // So small that a tap always lands behind the last digit.
    fontSize: 1,
    color: Colors.transparent,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

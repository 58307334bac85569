import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Colors, Fonts } from '@/ui/assets';
import { WText } from '@/ui/widgets';

const LONGEST = 100;
const LINES = 3;

/** The first half of an emoji would show as a broken sign. */
const HALF_SIGN = /[\uD800-\uDBFF]$/;

const fold = (text: string) =>
  text.slice(0, LONGEST).replace(HALF_SIGN, '').split('\n').slice(0, LINES).join('\n');

interface FoldedTextProps {
  text: string;
  /** The links that unfold a long text and fold it again. */
  more: string;
  less: string;
  style?: StyleProp<TextStyle>;
}

/** Shows the beginning of a long text until a person wants to read on. */
export function FoldedText({ text, more, less, style }: FoldedTextProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isLong = text.length > LONGEST;
  return (
    <WText lines={0} style={style}>
      {isLong && !isOpen ? fold(text) : text}
      {isLong && ' '}
      {isLong && (
        <WText
          lines={0}
          accessibilityRole="button"
          onPress={() => setIsOpen(!isOpen)}
          style={[style, { fontFamily: Fonts.Bold, color: Colors.primary }]}
        >
          {isOpen ? less : more}
        </WText>
      )}
    </WText>
  );
}

import { useState } from 'react';

import { Colors, Fonts, type TextType } from '@/ui/assets';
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
  type: TextType;
}

/** Shows the beginning of a long text until a person wants to read on. */
export function FoldedText({ text, more, less, type }: FoldedTextProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isLong = text.length > LONGEST;
  return (
    <WText type={type} lines={0}>
      {isLong && !isOpen ? fold(text) : text}
      {isLong && ' '}
      {isLong && (
        <WText
          type={type}
          lines={0}
          accessibilityRole="button"
          onPress={() => setIsOpen(!isOpen)}
          fontFamily={Fonts.Bold}
          color={Colors.primary}
        >
          {isOpen ? less : more}
        </WText>
      )}
    </WText>
  );
}

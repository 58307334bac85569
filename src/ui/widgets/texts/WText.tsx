import { Children, type ComponentProps, type ReactNode } from 'react';
import { Text, type ColorValue, type TextStyle } from 'react-native';

import { Colors, Fonts, TextStyles, type TextType } from '@/ui/assets';

import { inSheet } from '../inSheet';
import { WStyles, type Edges } from '../placement';

export interface WTextProps extends ComponentProps<typeof Text> {
  /** What the text is for: sets its face, size and colour, which the inputs below replace. */
  type?: TextType;
  fontSize?: number;
  /** Most lines shown before the text is cut; 0 for no limit. */
  lines?: number;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
  fontFamily?: string;
  letterSpacing?: number;
  color?: ColorValue;
  center?: boolean;
  right?: boolean;
  transparent?: boolean;
  margin?: Edges;
  padding?: Edges;
}

/** A face that is bold already must not be thickened once more. */
const weightOf = (family: string, weight: TextStyle['fontWeight']) =>
  /Bold|Black/.test(family) ? 'normal' : weight;

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/**
 * A browser that translates a page replaces its texts, and React would go on writing into the old
 * ones. It only finds a text that has an element of its own.
 */
function withOwnTexts(children: ReactNode): ReactNode {
  if (!Array.isArray(children)) return children;
  const parts = Children.toArray(children);
  if (parts.every(isText)) return parts.join('');
  return parts.map((part, index) => (isText(part) ? <Text key={index}>{part}</Text> : part));
}

/** The browsers' toolkit lets only clicks press a text. */
const keys = {
  onKeyDown(event: React.KeyboardEvent<HTMLElement>) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

const untyped = { fontFamily: Fonts.Regular, fontSize: 12, color: Colors.text_color };

export function WText({
  type,
  fontSize,
  lines = 1,
  fontWeight = '300',
  fontStyle = 'normal',
  fontFamily,
  letterSpacing = 0,
  color,
  center,
  right,
  transparent,
  margin,
  padding,
  style,
  children,
  ...rest
}: WTextProps) {
  const look = type ? TextStyles[type] : untyped;
  const family = fontFamily ?? look.fontFamily;
  const own = inSheet<TextStyle>({
    fontSize: fontSize || look.fontSize,
    fontWeight: weightOf(family, fontWeight),
    fontStyle,
    fontFamily: family,
    letterSpacing,
    // In browsers a long word would push what is beside it out of the row.
    minWidth: 0,
    color: color ?? look.color,
    textAlign: center ? 'center' : right ? 'right' : undefined,
    backgroundColor: transparent ? Colors.transparent : undefined,
    ...WStyles(margin, padding),
  });
  return (
    <Text {...rest} {...(rest.onPress && keys)} numberOfLines={lines} style={[own, style]}>
      {withOwnTexts(children)}
    </Text>
  );
}

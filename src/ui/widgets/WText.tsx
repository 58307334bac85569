/*
 * Draws text with the app's defaults and gathers the shorthand props into a single style. That
 * style comes first, then the margins and padding, then the caller's `style`, so the later ones
 * win where they overlap.
 */
import type { ComponentProps } from 'react';
import { Text, type ColorValue, type TextStyle } from 'react-native';

import { Colors } from '@/ui/assets';

import { WStyles, type Edges } from './placement';

export interface WTextProps extends ComponentProps<typeof Text> {
  /**
   * 12 when left out, and also when 0.
   */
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
const weightOf = (family = '', weight: TextStyle['fontWeight']) =>
  /Bold|Black/.test(family) ? 'normal' : weight;

export function WText({
  fontSize,
  lines = 1,
  fontWeight = '300',
  fontStyle = 'normal',
  fontFamily,
  letterSpacing = 0,
  color = Colors.text_color,
  center,
  right,
  transparent,
  margin,
  padding,
  style,
  ...rest
}: WTextProps) {
  // A family such as `Some-Bold` gets the weight `normal` whatever was asked for; without a family
  // the given weight stands. `center` wins over `right`.
  const own: TextStyle = {
    fontSize: fontSize || 12,
    fontWeight: weightOf(fontFamily, fontWeight),
    fontStyle,
    fontFamily,
    letterSpacing,
    color,
    textAlign: center ? 'center' : right ? 'right' : undefined,
    backgroundColor: transparent ? Colors.transparent : undefined,
  };
  // `lines` comes after the other props, so it overrides a `numberOfLines` among them.
  return <Text {...rest} numberOfLines={lines} style={[own, WStyles(margin, padding), style]} />;
}

import type { ColorValue, FlexStyle, StyleProp, ViewStyle } from 'react-native';

import { Utils } from '@/services/utils';

import { inSheet } from './inSheet';

/** One number for all four edges, or a list: [v], [v, h], [top, h, bottom] or [top, right, bottom, left]. */
export type Edges = number | readonly number[];

export interface PlacementProps {
  /** Places the children like the keys of a phone keypad: 1 top left, 5 centre, 9 bottom right. */
  dial?: number;
  flex?: number | boolean;
  spaceBetween?: boolean;
  spaceAround?: boolean;
  stretch?: boolean;
  reverse?: boolean;
  margin?: Edges;
  padding?: Edges;
  alignSelf?: FlexStyle['alignSelf'];
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

type Edge<Kind extends 'margin' | 'padding'> = `${Kind}${'Top' | 'Right' | 'Bottom' | 'Left'}`;

function edges<Kind extends 'margin' | 'padding'>(kind: Kind, value?: Edges) {
  const list = typeof value === 'number' ? [value, value] : (value ?? []);
  if (list.length < 1 || list.length > 4) return {};
  const [top, right, bottom = top, left = right] = list;
  const set = { Top: top, Right: right, Bottom: bottom, Left: left };
  return Object.fromEntries(
    Object.entries(set).flatMap(([edge, size]) =>
      size === undefined ? [] : [[kind + edge, size]],
    ),
  ) as Partial<Record<Edge<Kind>, number>>;
}

export const WStyles = (margin?: Edges, padding?: Edges) => ({
  ...edges('margin', margin),
  ...edges('padding', padding),
});

const ALIGNMENTS = ['flex-start', 'center', 'flex-end'] as const;

function keypad(dial = 0) {
  if (!(dial >= 1 && dial <= 9)) return {};
  return {
    vertical: ALIGNMENTS[Math.floor((dial - 1) / 3)],
    horizontal: ALIGNMENTS[(dial - 1) % 3],
  };
}

/** Turns the placement inputs into a style; the other inputs go on to the toolkit's view. */
export function placed<Props extends PlacementProps>(axis: 'row' | 'column', props: Props) {
  const {
    dial,
    flex,
    spaceBetween,
    spaceAround,
    stretch,
    reverse,
    margin,
    padding,
    alignSelf,
    backgroundColor,
    style,
    ...rest
  } = props;
  const { vertical, horizontal } = keypad(dial);
  const [main, cross] = axis === 'row' ? [horizontal, vertical] : [vertical, horizontal];
  const placement = inSheet<ViewStyle>({
    flexDirection: reverse ? `${axis}-reverse` : axis,
    justifyContent: spaceBetween ? 'space-between' : spaceAround ? 'space-around' : main,
    alignItems: stretch ? 'stretch' : cross,
    flex: typeof flex === 'number' ? flex : flex ? 1 : undefined,
    alignSelf,
    backgroundColor,
    ...WStyles(margin, padding),
  });
  return { ...rest, style: [placement, style] };
}

/** The size of a round view. Its radius is half of the size itself, since sizes scale unevenly. */
export function circle(size: number) {
  const diameter = Utils.scaleSize(size);
  return { width: diameter, height: diameter, borderRadius: diameter / 2 };
}

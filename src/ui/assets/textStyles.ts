import { scaleSize } from '@/services/utils/sizes';

import { Colors } from './colors';
import { Fonts } from './fonts';

/** Android's smaller sizes would leave small texts unreadable. */
export const textSize = (size: number) => Math.max(scaleSize(size), 10);

const text = (face: keyof typeof Fonts, size: number, color: string = Colors.appleBlack) => ({
  fontFamily: Fonts[face],
  fontSize: textSize(size),
  color,
});

/** The looks of texts by what they are for; the colour is the one on a light ground. */
export const TextStyles = {
  /** Few words that fill a page, such as who is being called. */
  display: text('ExtraBold', 22),
  /** Of a page or an alert. */
  title: text('ExtraBold', 18),
  /** Of a section or a sheet. */
  heading: text('Bold', 16),
  /** What a row, a card or a button is about. */
  name: text('Bold', 14),
  /** Short facts and questions, and the names of fields. */
  label: text('SemiBold', 13),
  /** Sentences. */
  body: text('Regular', 13),
  /** What may be overlooked. */
  note: text('Regular', 11, Colors.gray),
  /** The word on a chip, a badge or a small button. */
  tag: text('SemiBold', 11),
} as const;

/** So much larger does a phone's setting make the texts in a field at most: its height is fixed. */
export const fieldGrowth = { label: 1.3, text: 1.4 } as const;

export type TextType = keyof typeof TextStyles;

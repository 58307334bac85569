import { mapKeys } from 'es-toolkit/object/mapKeys';
import { mapValues } from 'es-toolkit/object/mapValues';
import { Platform } from 'react-native';

import { faceRule, loadFaces } from '@/platform/drawing/fontFaces';

import { faces } from './faces';

const families = {
  Bold: 'NunitoSans-Bold',
  SemiBold: 'NunitoSans-SemiBold',
  ExtraBold: 'NunitoSans-ExtraBold',
  BoldItalic: 'NunitoSans-BoldItalic',
  SemiBoldItalic: 'NunitoSans-SemiBoldItalic',
  ExtraBoldItalic: 'NunitoSans-ExtraBoldItalic',
  Italic: 'NunitoSans-Italic',
  Light: 'NunitoSans-Light',
  LightItalic: 'NunitoSans-LightItalic',
  ExtraLight: 'NunitoSans-ExtraLight',
  ExtraLightItalic: 'NunitoSans-ExtraLightItalic',
  Black: 'NunitoSans-Black',
  BlackItalic: 'NunitoSans-BlackItalic',
  Regular: 'NunitoSans-Regular',
} as const;

/** What browsers show where the app's own fonts could not be loaded. */
const inCase = Platform.OS === 'web' ? ', system-ui, sans-serif' : '';

/** Each weight is a family of its own: select a weight by its family, never by `fontWeight`. */
export const Fonts = mapValues(families, (family) => family + inCase);

export const loadFonts = (): Promise<void> =>
  loadFaces(mapKeys(faces, (_, weight) => families[weight]));

const FRAMED = 'Nunito Sans';

/** The same faces in the style of a page within the app. */
export const framedFont = `
${faceRule(FRAMED, 400, faces.Regular)}
${faceRule(FRAMED, 700, faces.Bold)}
body { font-family: "${FRAMED}", sans-serif; }`;

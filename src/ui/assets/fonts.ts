import { NunitoSans_400Regular } from '@expo-google-fonts/nunito-sans/400Regular';
import { NunitoSans_600SemiBold } from '@expo-google-fonts/nunito-sans/600SemiBold';
import { NunitoSans_700Bold } from '@expo-google-fonts/nunito-sans/700Bold';
import { NunitoSans_800ExtraBold } from '@expo-google-fonts/nunito-sans/800ExtraBold';
import { mapValues } from 'es-toolkit/object/mapValues';
import { Platform } from 'react-native';

import { faceRule, loadFaces } from '@/platform/drawing/fontFaces';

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

/** Registers the faces that screens show. Only these ship with the app, to keep it small. */
export function loadFonts(): Promise<void> {
  return loadFaces({
    [families.Regular]: NunitoSans_400Regular,
    [families.SemiBold]: NunitoSans_600SemiBold,
    [families.Bold]: NunitoSans_700Bold,
    [families.ExtraBold]: NunitoSans_800ExtraBold,
  });
}

const FRAMED = 'Nunito Sans';

/** The same faces in the style of a page within the app. */
export const framedFont = `
${faceRule(FRAMED, 400, NunitoSans_400Regular)}
${faceRule(FRAMED, 700, NunitoSans_700Bold)}
body { font-family: "${FRAMED}", sans-serif; }`;

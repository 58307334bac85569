/*
 * Gathers fonts, images and texts behind one import; Images goes into Assets as the proxy itself,
 * so no drawing is made here.
 */
import { Fonts } from './fonts';
import { Images } from './images';
import { Strings } from './strings';

export { Colors } from './colors';
export { Fonts, framedFont, loadFonts } from './fonts';
export { Images } from './images';
export { inkOn } from './ink';
export { ExtraStrings, Strings } from './strings';
export { fieldGrowth, textSize, TextStyles, type TextType } from './textStyles';

export const Assets = { Fonts, Images, Strings } as const;

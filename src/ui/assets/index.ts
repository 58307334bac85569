import { Fonts } from './fonts';
import { Images } from './images';
import { Strings } from './strings';

export { Colors, type ColorName } from './colors';
export { Fonts, framedFont, loadFonts, type FontName } from './fonts';
export { Images } from './images';
export { inkOn } from './ink';
export { ExtraStrings, Strings, type StringName } from './strings';
export { textSize, TextStyles, type TextType } from './textStyles';

export const Assets = { Fonts, Images, Strings } as const;

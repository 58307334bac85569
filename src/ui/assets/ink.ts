import type { ColorValue } from 'react-native';

import { Colors } from './colors';

/** White can't be read on these. */
const BRIGHT: readonly ColorValue[] = [
  Colors.green,
  Colors.greenType2,
  Colors.alertGreenBtn,
  Colors.lightGreenType,
  Colors.yellowText,
  Colors.orangeNew,
  Colors.olive,
  Colors.grayType4,
  Colors.orderExpiredGrayColor,
  Colors.signUpStepsGrayColor,
];

/** The colour of a text on a coloured ground. */
export const inkOn = (ground: ColorValue) =>
  BRIGHT.includes(ground) ? Colors.buyerAppPrimary : Colors.white;

import Regular from '../../../assets/fonts/NunitoSans_400Regular.woff2';
import SemiBold from '../../../assets/fonts/NunitoSans_600SemiBold.woff2';
import Bold from '../../../assets/fonts/NunitoSans_700Bold.woff2';
import ExtraBold from '../../../assets/fonts/NunitoSans_800ExtraBold.woff2';

/** The same with a quarter of the size, by scripts/fonts.mjs. */
export const faces = { Regular, SemiBold, Bold, ExtraBold };

import { NunitoSans_400Regular as Regular } from '@expo-google-fonts/nunito-sans/400Regular';
import { NunitoSans_600SemiBold as SemiBold } from '@expo-google-fonts/nunito-sans/600SemiBold';
import { NunitoSans_700Bold as Bold } from '@expo-google-fonts/nunito-sans/700Bold';
import { NunitoSans_800ExtraBold as ExtraBold } from '@expo-google-fonts/nunito-sans/800ExtraBold';

/** The faces that screens show. Only these ship with the app, to keep it small. */
export const faces = { Regular, SemiBold, Bold, ExtraBold };

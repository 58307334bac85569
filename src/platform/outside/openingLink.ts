import { Linking } from 'react-native';

/** The link that started the app. */
export const openingLink = (): Promise<string | null> => Linking.getInitialURL();

/** The next start gets no old link, on Android thanks to `plugins/openingLink.js`. */
export const forgetOpeningLink = (): void => undefined;

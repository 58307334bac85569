import { Linking } from 'react-native';

/** The link that started the app. */
export const openingLink = (): Promise<string | null> => Linking.getInitialURL();

/** The page that the link opened was closed. */
export const forgetOpeningLink = (): void => undefined;

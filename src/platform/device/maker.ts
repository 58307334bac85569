import { Platform } from 'react-native';

/** A make of phone with settings of its own for incoming calls, which no app can read. */
export const isXiaomi = (): boolean =>
  Platform.OS === 'android' && Platform.constants.Manufacturer.toLowerCase() === 'xiaomi';

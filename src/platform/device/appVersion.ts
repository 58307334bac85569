import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** As people see it, such as "3.1.2". */
export const appVersion: string = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

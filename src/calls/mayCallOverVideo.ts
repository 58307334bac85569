import { Platform } from 'react-native';

import { Utils } from '@/services/utils';

/** Asks for the camera and the microphone where that is undecided, and warns where it is refused. */
export const mayCallOverVideo = (): Promise<boolean> =>
  Platform.OS === 'ios' ? Utils.checkPermissionsForIOS() : Utils.checkPermissionsForAndroid();

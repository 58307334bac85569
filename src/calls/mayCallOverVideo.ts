import { Platform } from 'react-native';

import { showAlert } from '@/platform/dialogs/alerts';
import { checkPermission } from '@/platform/permissions/permissions';
import { Utils } from '@/services/utils';

/** Asks for the camera and the microphone where that is undecided, and warns where it is refused. */
export const mayCallOverVideo = (): Promise<boolean> =>
  Platform.OS === 'ios' ? Utils.checkPermissionsForIOS() : Utils.checkPermissionsForAndroid();

/** The same for somebody who has pressed to call: he also hears that there is no microphone. */
export async function mayPlaceCall(): Promise<boolean> {
  const isAllowed = await mayCallOverVideo();
  if (!isAllowed && (await checkPermission('microphone')) === 'unavailable') {
    showAlert({ title: 'This device has no microphone' });
  }
  return isAllowed;
}

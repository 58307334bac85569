import { Platform } from 'react-native';

import { requestPermission } from '@/platform/permissions';
import { Utils } from '@/services/utils';

import type { CallRoom } from '../room/CallRoom';

/** Asks for all that a call uses; phones other than Android's ask when it is used. */
export async function GetAllPermissions() {
  if (Platform.OS !== 'android') return undefined;
  try {
    return {
      camera: await requestPermission('camera'),
      microphone: await requestPermission('microphone'),
      photos: await requestPermission('photos'),
    };
  } catch (error) {
    Utils.log('Permissions ===> error ', error);
    return undefined;
  }
}

/** Joins the room that the build's settings name, if they do. */
export async function joinTestRoom(room: CallRoom | null): Promise<void> {
  await GetAllPermissions();
  const name = process.env.EXPO_PUBLIC_TOVI_TEST_ROOM;
  if (name) room?.connect(name, process.env.EXPO_PUBLIC_TOVI_TEST_ROOM_TOKEN);
}

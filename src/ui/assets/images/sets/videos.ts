import { type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

/** The video feed and the live events, for their viewers and their hosts. */
export const videos = {
  FlagIcon: drawings.flag,
  HeartIcon: at(drawings.heart, 20),
  CameraPureWhiteIcon: drawings.camera,
  StoreProfileCameraIcon: at(drawings.camera, 18, 15),

  WowIcon: at(drawings.wowWhite, 28),
  WowYellowBigIcon: at(drawings.wow, 28),
  WowYellowIcon: at(drawings.wow, 12),
  WowLargeYellowIcon: at(drawings.wow, 15),
  ModalCloseIcon: at(drawings.close, 14),

  CalendarSmallIcon: at(drawings.calendar, 10),
  CakeIcon: at(drawings.cake, 20),
  CrackerIcon: at(drawings.cracker, 20),
  FlowerIcon: at(drawings.flower, 20),
  HeartSmallIcon: at(drawings.heart, 15),
  FlowerSmallIcon: at(drawings.flower, 15),
  CakeSmallIcon: at(drawings.cake, 15),
  CrackerSmallIcon: at(drawings.cracker, 15),
  modalCrossIcon: at(drawings.cross(), 12),
} satisfies Record<string, Drawing>;

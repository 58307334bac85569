import { Colors } from '../../colors';
import { glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { at } from '../sized';

const { white, primary, gray, red } = Colors;

/** The video feed and the live events, for their viewers and their hosts. */
export const videos = {
  FlagIcon: drawings.flag,
  ViewsIcon: glyph('mdi:eye', white, 24),
  CommentIcon: glyph('mdi:comment-text', white, 22),
  ShareIcon: glyph('mdi:share', white, 24),
  SendIcon: at(glyph('mdi:send', primary), 18),
  SendWhiteIcon: at(glyph('mdi:send', white), 20),
  HeartIcon: at(drawings.heart, 20),
  UnlikeIcon: at(glyph('mdi:heart-outline', white), 20),
  CameraPureWhiteIcon: drawings.camera,
  StoreProfileCameraIcon: at(drawings.camera, 18, 15),

  InfoIcon: at(glyph('mdi:information-outline', primary), 15),
  FlashDisableIcon: glyph('mdi:flash-off', white, 20),
  FlashCameraIcon: at(glyph('mdi:flash', white), 18),
  FlipCameraIcon: at(glyph('mdi:camera-flip', white), 18),
  WowIcon: at(drawings.wowWhite, 28),
  WowYellowBigIcon: at(drawings.wow, 28),
  WowYellowIcon: at(drawings.wow, 12),
  WowLargeYellowIcon: at(drawings.wow, 15),
  ModalCloseIcon: at(drawings.close, 14),
  Copy: at(glyph('mdi:content-copy', primary), 14),
  EventShareIcon: at(glyph('mdi:share-variant', white), 14),
  FullScreen: at(glyph('mdi:fullscreen', white), 15),

  SharePrimaryIcon: at(glyph('mdi:share-variant', primary), 12),
  AlarmIcon: glyph('mdi:alarm', primary, 18),
  CalenderSmallIcon: glyph('mdi:calendar-month-outline', primary, 14),
  CalendarSmallIcon: at(drawings.calendar, 10),
  EditIcon: glyph('mdi:pencil', primary, 14),
  DoneIcon: glyph('mdi:check-bold', primary, 16),
  TrashIcon: glyph('mdi:trash-can', red, 14),
  PlayIcon: glyph('mdi:play', white, 16),
  GoZavuIcon: glyph('mdi:play', primary, 16),
  EventTitleIcon: glyph('mdi:format-title', primary, 16),
  EventCategoryIcon: glyph('mdi:shape', primary, 16),
  EventServiceIcon: glyph('mdi:hand-pointing-right', primary, 16),
  EventButtonIcon: glyph('mdi:gesture-tap-button', primary, 16),
  EventVideoIcon: glyph('mdi:video-plus', primary, 18),
  EventLinkIcon: glyph('mdi:link-variant', primary, 16),
  EventRepeatIcon: glyph('mdi:repeat', primary, 16),
  AddEventIcon: glyph('mdi:calendar-plus', primary, 24),
  CakeIcon: at(drawings.cake, 20),
  CrackerIcon: at(drawings.cracker, 20),
  FlowerIcon: at(drawings.flower, 20),
  HeartSmallIcon: at(drawings.heart, 15),
  FlowerSmallIcon: at(drawings.flower, 15),
  CakeSmallIcon: at(drawings.cake, 15),
  CrackerSmallIcon: at(drawings.cracker, 15),
  ClockSmallIcon: at(glyph('mdi:clock-outline', primary), 12),
  TimerSmallIcon: at(glyph('mdi:timer-outline', primary), 12),
  CheckedRadioIcon: at(glyph('mdi:radiobox-marked', primary), 12),
  UncheckedRadioIcon: at(glyph('mdi:radiobox-blank', gray), 12),
  modalCrossIcon: at(drawings.cross(), 12),
} satisfies Record<string, Drawing>;

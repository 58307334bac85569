/*
 * Supplies pictures used across many features, partly resized and partly as they were drawn. The
 * word 'red' given to drawings.cross for CrossIcon ends up in its markup, where the image test
 * looks for it.
 */
import { Colors } from '../../colors';
import { disc, glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { scenes } from '../scenes';
import { sign } from '../signs';
import { at } from '../sized';

const { white } = Colors;

/** Status and control pictures of many features, the drawers and the shell's own pages. */
export const shell = {
  SuccessIcon: sign('#d2f9ec', Colors.alertGreenBtn, 'mdi:check-bold'),
  CrossIcon: drawings.cross('red'),
  ErrorImageIcon: drawings.error,
  PhoneCallWhiteIcon: at(drawings.phoneCall, 14),

  RightArrowGreenIcon: at(disc(Colors.greenType2, glyph('mdi:chevron-right', white)), 15),
  TopShoppingIcon: at(scenes.shopping, 90, 75),
  WhatsAppOtherIcon: at(drawings.whatsAppRing, 17),
  UnderMaintenanceIcon: scenes.maintenance,
} satisfies Record<string, Drawing>;

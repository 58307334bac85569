import { Colors } from '../../colors';
import { glyph, type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { at } from '../sized';

const { white, primary, gray, red } = Colors;

/** The app bar, modal frame, cards and other shared pieces. */
export const kit = {
  CrossSmallIcon: at(drawings.cross(), 8),
  OptionIcon: at(glyph('mdi:dots-vertical', white), 18),
  ArrowIcon: glyph('mdi:arrow-right', white, 18),
  CartIcon: glyph('mdi:cart', white, 22),
  MenuIcon: glyph('mdi:menu', white, 22),
  BackIcon: glyph('mdi:arrow-left', white, 20),
  LogoIcon: at(marks.LogoIcon, 20),
  LogoWithToviWhiteIcon: at(marks.LogoWithToviWhiteIcon, 47),
  ToviWhiteGreenIcon: marks.ToviWhiteGreenIcon,
  ToviIconWhite: at(marks.LogoIcon, 12),
  LogoutWhite: glyph('mdi:logout', white, 20),
  EyeIcon: at(glyph('mdi:eye', white), 12),
  CheckIcon: { ...drawings.verified, width: 18, height: 18 },
  CloseIcon: drawings.close,
  ShareWhiteIcon: at(glyph('mdi:share-variant', white), 12),
  EditWhiteIcon: at(glyph('mdi:pencil', white), 12),
  PendingStampIcon: marks.PendingStampIcon,
  RejectedStampIcon: marks.RejectedStampIcon,
  VidCallIcon: at(drawings.video, 15),
  EmptyCheckBoxIcon: at(glyph('mdi:checkbox-blank-outline', gray), 16),
  FilledCheckBoxIcon: at(glyph('mdi:checkbox-marked', primary), 16),
  locationPin: glyph('mdi:map-marker', primary, 18),
  SearchGrayIcon: glyph('mdi:magnify', gray, 18),
  BackArrowGrayIcon: glyph('mdi:arrow-left', gray, 18),
  TrashVideoIcon: glyph('mdi:trash-can', white, 16),
  HeartOutlineIcon: at(glyph('mdi:heart-outline', red), 18, 16),
  FavShopHeartIcon: at(glyph('mdi:heart', red), 18, 16),
  AddressIconNew: at(glyph('mdi:map-marker', gray), 6, 8),
} satisfies Record<string, Drawing>;

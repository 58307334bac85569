import { type Drawing } from '../drawing';
import { drawings } from '../drawings';
import { marks } from '../marks';
import { at } from '../sized';

/** The app bar, modal frame, cards and other shared pieces. */
export const kit = {
  CrossSmallIcon: at(drawings.cross(), 8),
  LogoIcon: at(marks.LogoIcon, 20),
  LogoWithToviWhiteIcon: at(marks.LogoWithToviWhiteIcon, 47),
  ToviWhiteGreenIcon: marks.ToviWhiteGreenIcon,
  ToviIconWhite: at(marks.LogoIcon, 12),
  CheckIcon: { ...drawings.verified, width: 18, height: 18 },
  CloseIcon: drawings.close,
  PendingStampIcon: marks.PendingStampIcon,
  RejectedStampIcon: marks.RejectedStampIcon,
  VidCallIcon: at(drawings.video, 15),
} satisfies Record<string, Drawing>;

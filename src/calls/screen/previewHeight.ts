import { useWindowDimensions } from 'react-native';

import { Utils } from '@/services/utils';

/** Of the own picture. On a phone held sideways it leaves room for the order button above it. */
export const usePreviewHeight = (): number =>
  Math.min(Utils.scaleSize(130), useWindowDimensions().height - Utils.scaleSize(155));

import type { ViewStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';

/** The white ground of what stands together on a reward's page. */
export const card: ViewStyle = {
  padding: Utils.scaleSize(14),
  borderRadius: Utils.scaleSize(12),
  borderWidth: 1,
  borderColor: Colors.purpleBorder,
  backgroundColor: Colors.white,
};

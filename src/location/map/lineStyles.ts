import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';

export const lineStyles = StyleSheet.create({
  line: { alignItems: 'flex-start', gap: Utils.scaleSize(8) },
  title: {
    flexShrink: 1,
    fontFamily: Fonts.Bold,
    fontSize: Utils.scaleSize(14),
    color: Colors.appleBlack,
  },
  address: { fontFamily: Fonts.Regular, fontSize: Utils.scaleSize(12), color: Colors.gray },
  change: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(13), color: Colors.red },
});

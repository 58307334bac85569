import { StyleSheet, type ViewStyle } from 'react-native';

import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

/** Tells that a press plays the video below. It fills its holder. */
export const PlayMark = () => (
  <WView dial={5} pointerEvents="none" style={styles.mark}>
    {Images.PlayButtonIcon}
  </WView>
);

/** Without it, Safari paints the video above the mark. */
const onTop = { willChange: 'transform' } as ViewStyle;

const styles = StyleSheet.create({ mark: { ...StyleSheet.absoluteFill, ...onTop } });

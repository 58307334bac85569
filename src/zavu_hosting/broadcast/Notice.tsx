/*
 * Draws a text in bold white on a box of the given colour, on a layer that covers its parent and
 * lets touches through to what lies below.
 */
import { StyleSheet, type ColorValue } from 'react-native';

import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

/** Stands in the middle of the picture for a moment. */
export const Notice = ({ text, color }: { text: string; color: ColorValue }) => (
  <WView dial={5} pointerEvents="none" style={styles.layer}>
    <WView dial={5} backgroundColor={color} style={styles.box}>
      <WText fontSize={20} fontWeight="bold" color={Colors.white}>
        {text}
      </WText>
    </WView>
  </WView>
);

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  box: { minWidth: 200, height: 50, paddingHorizontal: 12, borderRadius: 8 },
});

/*
 * Draws a heading as a coloured strip across a form.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

/** Tells what a part of a form is about. */
export const Band = ({ children }: { children: string }) => (
  <WText type="label" lines={0} allowFontScaling={false} style={styles.band}>
    {children}
  </WText>
);

/**
 * The negative margin cancels a padding of the same size in the parent, so the strip reaches its
 * edges; the equal padding brings the text back in line.
 */
const styles = StyleSheet.create({
  band: {
    marginHorizontal: -Utils.scaleSize(16),
    paddingHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { glyph } from '@/ui/assets/images/drawing';
import { WText, WTouchable } from '@/ui/widgets';

/** The last row of a long drop-down is cut in half, which tells of more below. */
export const ROW_HEIGHT = 42;

interface ChoiceRowProps {
  label?: string;
  isChosen: boolean;
  onPress: () => void;
  /** Drawn in place of the label. */
  children?: ReactNode;
}

export const ChoiceRow = ({ label, isChosen, onPress, children }: ChoiceRowProps) => (
  <WTouchable
    onPress={onPress}
    accessibilityLabel={label}
    selected={isChosen}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <View style={styles.content}>
      {children ?? (
        <WText
          lines={2}
          type={isChosen ? 'label' : 'body'}
          color={isChosen ? Colors.primary : Colors.appleBlack}
        >
          {label}
        </WText>
      )}
    </View>
    {isChosen && tick}
  </WTouchable>
);

const tick = <Artwork drawing={glyph('mdi:check-bold', Colors.primary, 14)} />;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW_HEIGHT,
    // For labels of two lines.
    paddingVertical: 6,
    // In line with the text of the box that the list hangs on.
    paddingHorizontal: Utils.scaleSize(12) + Utils.scaleSize(2),
  },
  chosen: { backgroundColor: Colors.lightPurple },
  content: { flex: 1 },
});

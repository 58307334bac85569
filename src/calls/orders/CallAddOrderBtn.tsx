/*
 * Draws the ORDER button at the right edge, 10 scaled units above the height that usePreviewHeight
 * gives, so it moves along with that height. What a press does is up to the caller.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

import { usePreviewHeight } from '../screen/previewHeight';

/** Lies above the own picture. */
export const CallAddOrderBtn = ({ onPress }: { onPress: () => void }) => (
  <WView style={[styles.place, { bottom: usePreviewHeight() + Utils.scaleSize(10) }]}>
    <WTouchable dial={5} onPress={onPress} style={styles.button}>
      {Images.AgentAddOrder}
      <WText type="tag" color={Colors.primary}>
        ORDER
      </WText>
    </WTouchable>
  </WView>
);

/**
 * A minimum in both directions: a wider label stretches the button instead of being cut.
 */
const SIZE = Utils.scaleSize(45);

const styles = StyleSheet.create({
  place: { position: 'absolute', right: Utils.scaleSize(15) },
  button: {
    minWidth: SIZE,
    minHeight: SIZE,
    paddingHorizontal: Utils.scaleSize(2),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
});

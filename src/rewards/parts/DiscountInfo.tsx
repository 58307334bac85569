/*
 * Labels the balance left after the coin discount and offers a link that explains it. The tip is
 * opened through its ref, so this component holds no state for whether it is showing.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { ShortTip, WRow, WText, WTouchable, WView } from '@/ui/widgets';

/** Explains on request what is left to pay in rupees. */
export function DiscountInfo() {
  // Null until the tip is mounted, hence the optional call in the press handler.
  const tip = useRef<ShortTip>(null);
  return (
    <WView style={styles.block}>
      <WRow dial={4} style={styles.line}>
        {Images.RewardInfoMediumIconBlack}
        <WText type="note" lines={2} style={styles.text}>
          Balance payable after coins discount:
        </WText>
        <WTouchable accessibilityRole="link" onPress={() => tip.current?.show()}>
          <WText type="tag" color="#300787" style={styles.link}>
            What&apos;s this?
          </WText>
        </WTouchable>
      </WRow>
      <ShortTip ref={tip} arrowDown style={styles.tip} />
    </WView>
  );
}

/**
 * The tip's bottom of 100% sets it above the block, and zIndex lifts the block over siblings that
 * would otherwise cover it.
 */
const styles = StyleSheet.create({
  block: { zIndex: 1 },
  line: { gap: Utils.scaleSize(4), minHeight: Utils.scaleSize(32) },
  text: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  tip: { bottom: '100%', width: '100%', paddingBottom: Utils.scaleSize(6) },
});

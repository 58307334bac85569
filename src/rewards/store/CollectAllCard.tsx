/*
 * Draws the bar that sums up the waiting coins beside a button to collect them. It holds no state:
 * the total decides whether the button works and whether a hint is shown.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WButton, WRow, WText, WView } from '@/ui/widgets';

import { CoinAmount } from '../parts/CoinAmount';

interface CollectAllCardProps {
  /** Coins that wait, over all activities. */
  total: number;
  /**
   * The card only passes the tap on; collecting, and lowering `total` afterwards, is up to the
   * caller.
   */
  onCollectPress: () => void;
}

export function CollectAllCard({ total, onCollectPress }: CollectAllCardProps) {
  // One test drives the hint, the disabled button and its grey colour, so they can't disagree. At
  // 0 the bar is empty, at 1 it can be collected.
  const isEmpty = total < 1;
  return (
    <WRow style={styles.bar}>
      <WView dial={5} style={styles.half}>
        <CoinAmount coins={total} />
        <WText type="note">Total Coins</WText>
        {isEmpty && (
          <WRow dial={5} style={styles.hint}>
            {Images.RewardInfoIcon}
            <WText type="note" lines={2} style={styles.hintText}>
              Complete the above activities to earn coins
            </WText>
          </WRow>
        )}
      </WView>
      <WButton
        label="COLLECT ALL"
        disabled={isEmpty}
        onPress={onCollectPress}
        containerStyle={[
          styles.half,
          { backgroundColor: isEmpty ? Colors.orderExpiredGrayColor : Colors.red },
        ]}
      />
    </WRow>
  );
}

/**
 * Both halves have `flex: 1` and share the width equally. The hidden overflow clips the button's
 * colour to the bar's round corners.
 */
const styles = StyleSheet.create({
  bar: {
    overflow: 'hidden',
    minHeight: Utils.scaleSize(60),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.lighterGray,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  half: { flex: 1, padding: Utils.scaleSize(6) },
  hint: { gap: Utils.scaleSize(4) },
  hintText: { flexShrink: 1 },
});

/*
 * Shows the user's coins on a see-through badge that can be pressed. The count comes from the
 * Redux store through `connect`, while the press handler and the placing come from the parent.
 * When the count in the store changes, `connect` renders the badge again with the new number,
 * which goes to both the visible text and the label for screen readers.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { connect } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { homeSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

/**
 * What a parent may pass. The count isn't among these, as `mapStateToProps` supplies it.
 */
interface CoinsContainerProps {
  /**
   * Without it the badge still takes presses, but nothing happens. It doesn't dim under the finger
   * either way, since its active opacity is 1.
   */
  onPress?: () => void;
  /**
   * Applied after the badge's own style, so a parent can move it or override its looks.
   */
  style?: StyleProp<ViewStyle>;
}

/** Hangs from the screen's left edge. */
const CoinBadge = ({ coins, onPress, style }: CoinsContainerProps & { coins: number }) => (
  <WTouchable
    activeOpacity={1}
    onPress={() => onPress?.()}
    accessibilityLabel={`${coins} coins`}
    style={[styles.badge, style]}
  >
    <WRow dial={5} style={styles.content}>
      {Images.RewardCoinBigIcon}
      <WText type="name" color={Colors.white}>
        {coins}
      </WText>
    </WRow>
  </WTouchable>
);

/**
 * Only the right corners are round, because the left side is flush with the screen's edge.
 * `alignSelf` keeps the badge as wide as its content; in a column that stretches its children it
 * would otherwise span the whole width.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: Utils.scaleSize(5),
    paddingHorizontal: Utils.scaleSize(10),
    borderTopRightRadius: Utils.scaleSize(20),
    borderBottomRightRadius: Utils.scaleSize(20),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  content: { gap: Utils.scaleSize(5) },
});

/**
 * A count that is missing, null or empty becomes 0, so the badge reads "0" and its label "0 coins"
 * before a count has been stored. The result holds a plain number, which lets `connect` skip a
 * render when other parts of the state change.
 */
const mapStateToProps = (state: RootState) => ({
  coins: homeSlice.read(state)[AppConstants.REDEEM_COINS_COUNTS] || 0,
});

/**
 * The empty object means that no action creators are bound and that no `dispatch` prop reaches the
 * badge; it only reads from the store.
 */
export const CoinsContainer = connect(mapStateToProps, {})(CoinBadge);

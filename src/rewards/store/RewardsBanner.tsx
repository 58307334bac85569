/*
 * Shows the balance on a coloured banner and, below it, a notice board with the message from the
 * settings. The link in the banner leads to the history or back, but the banner doesn't remember
 * which: the parent holds that state and passes it in, and the banner picks the label and the
 * handler to match. The balance comes from the parent too, while the message is read from the
 * store here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable, WView } from '@/ui/widgets';

import { CoinAmount } from '../parts/CoinAmount';
import { RewardDescription } from './RewardDescription';

/**
 * Without a message this is an empty string, which the check at the board leaves out: the heading
 * remains, and no RewardDescription is mounted.
 */
const connector = connect((state: RootState) => ({
  rewardMessage: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].rewardMessage ?? '',
}));

interface RewardsBannerProps extends ConnectedProps<typeof connector> {
  /**
   * Shown as it comes; RewardStore has already made it a number of at least 0.
   */
  totalEarn: number;
  /** The history stands in the place of the store. */
  viewHistory: boolean;
  /**
   * Called by the link while viewHistory is false; onRewardHistory takes its place while it is
   * true.
   */
  onViewHistory: () => void;
  onRewardHistory: () => void;
}

/** The user's balance, and what the operator announces. In a low window it shrinks and scrolls. */
export const RewardsBanner = connector(function RewardsBanner(props: RewardsBannerProps) {
  const { viewHistory, rewardMessage } = props;
  // The ScrollView is the outermost part because it can become lower than its content. The least
  // height that RewardStore sets for the part below is what makes it give way; what no longer fits
  // is reached by scrolling.
  return (
    <ScrollView bounces={false} style={styles.top} contentContainerStyle={styles.content}>
      <LinearGradient colors={['#c91b05', '#d43406', '#de4e05']} style={styles.banner}>
        <Image source={Images.RewardBannerCoins} resizeMode="contain" style={styles.coins} />
        <WView dial={6} style={styles.balance}>
          <WText type="label" color={Colors.white}>
            Available Balance:
          </WText>
          <CoinAmount
            coins={props.totalEarn}
            icon={Images.RewardCoinLargeIcon}
            type="display"
            color={Colors.white}
          />
          <WTouchable
            accessibilityRole="link"
            onPress={viewHistory ? props.onRewardHistory : props.onViewHistory}
          >
            <WText type="label" color={Colors.white} style={styles.link}>
              {viewHistory ? 'Rewards' : 'View history'}
            </WText>
          </WTouchable>
        </WView>
      </LinearGradient>
      <WView style={styles.board}>
        <WText type="note" lines={0} color={Colors.appleBlack}>
          <WText type="label" allowFontScaling={false} style={styles.link}>
            NOTICE BOARD:
          </WText>
          {' Check here for announcements'}
        </WText>
        {!!rewardMessage && <RewardDescription description={rewardMessage} />}
      </WView>
    </ScrollView>
  );
});

/**
 * With flexGrow 0 the ScrollView takes no more than the height of its content and leaves the rest
 * to the tabs or the history. In the banner, the picture has a fixed width and the balance may
 * shrink, so a long label gives way before it pushes past the edge.
 */
const styles = StyleSheet.create({
  top: { flexGrow: 0 },
  content: { gap: Utils.scaleSize(8), padding: Utils.scaleSize(10) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Utils.scaleSize(100),
    paddingHorizontal: Utils.scaleSize(12),
    borderRadius: 8,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  coins: { width: Utils.scaleSize(130), height: Utils.scaleSize(70) },
  balance: { flexShrink: 1, gap: Utils.scaleSize(4) },
  link: { textDecorationLine: 'underline' },
  board: {
    gap: Utils.scaleSize(2),
    padding: Utils.scaleSize(6),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 8,
    backgroundColor: Colors.lightPurple,
  },
});

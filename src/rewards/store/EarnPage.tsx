/*
 * Lists the activities that earn coins, together with a card that collects everything waiting.
 * Activities, waiting coins and the refresh flag come from the reward slice, and presses go out as
 * actions. The one piece of local state tells whether the list is low, which decides where the
 * card stands: floating over the bottom of the list, or inside it as the footer.
 */
import { Component } from 'react';
import {
  FlatList,
  StyleSheet,
  type LayoutChangeEvent,
  type ListRenderItemInfo,
} from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { CoinActivity } from '@/model/records/rewards';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { Utils } from '@/services/utils';
import { rewardSlice, updateRewardUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Line } from '@/ui/lists';
import { swipedList, WView } from '@/ui/widgets';

import { collectAllWalletData, collectByActivity, getWalletData } from '../CoinActions';
import { CollectAllCard } from './CollectAllCard';
import { EarnCard } from './EarnCard';

const connector = connect(
  (state: RootState) => {
    const reward = rewardSlice.read(state);
    return {
      activities: reward[AppConstants.REWARD_DATA],
      waiting: reward[AppConstants.REWARD_COINS_TO_BE_REDEEMED],
      isRefreshing: reward[AppConstants.REWARD_REQUEST_PULL_TO_REFRESH],
    };
  },
  {
    collectAllWalletData,
    collectByActivity,
    firebaseAnalyticsAction,
    getWalletData,
    updateRewardUIConstraints,
  },
);

/** Less than a row and the card for all coins take. */
const LOW = Utils.scaleSize(150);

interface State {
  /**
   * False until the first layout is measured, so the card starts out floating.
   */
  isLow: boolean;
}

/** The ways of earning coins. */
class EarnPageView extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { isLow: false };

  /**
   * Measures the list, not the window. The card either floats or lies inside the list, so in
   * neither place does it take room beside it, and moving the card gives this measure no reason to
   * flip back.
   */
  onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    this.setState({ isLow: nativeEvent.layout.height < LOW });

  onWalletRefresh = () => {
    // The spinner follows the store's flag and not a state of this class, so the flag is raised
    // before the wallet is requested. This class never lowers it.
    this.props.updateRewardUIConstraints({ [AppConstants.REWARD_REQUEST_PULL_TO_REFRESH]: true });
    void this.props.getWalletData('redeem');
  };

  collect = (activity: string) => {
    void this.props.collectByActivity(activity);
    // Collecting has already been started for whichever activity it is; just the signUp one is
    // reported as well. The event doesn't wait for the outcome.
    if (activity !== 'signUp') return;
    const name = 'rewards_earn_login_collect';
    this.props.firebaseAnalyticsAction(name, 'loginCollect', undefined, 'loginCollect');
  };

  renderActivity = ({ item }: ListRenderItemInfo<CoinActivity>) => (
    <EarnCard activity={item} onCollect={() => this.collect(item._id)} />
  );

  override render() {
    const { isLow } = this.state;
    // Built once and placed in one of two spots below. With box-none the wrapper itself takes no
    // touches, so a row showing beside the floating card can still be pressed.
    const card = (
      <WView pointerEvents="box-none" style={isLow ? styles.end : styles.foot}>
        <CollectAllCard
          total={this.props.waiting}
          onCollectPress={() => void this.props.collectAllWalletData()}
        />
      </WView>
    );
    // Activities without a text are dropped before the list sees them, as their row would have no
    // title. The footer and the floating card exclude each other through isLow, so the card is
    // drawn once.
    return (
      <>
        <FlatList
          data={this.props.activities.filter(({ text }) => text)}
          keyExtractor={({ _id }) => _id}
          renderItem={this.renderActivity}
          ItemSeparatorComponent={Line}
          // Above a low list, the card would hide every row.
          ListFooterComponent={isLow ? card : undefined}
          onLayout={this.onLayout}
          refreshControl={
            <RefreshControl
              refreshing={this.props.isRefreshing}
              onRefresh={this.onWalletRefresh}
              colors={[Colors.primary]}
              tintColor={Colors.primary}
            />
          }
          style={swipedList}
          contentContainerStyle={!isLow && styles.list}
        />
        {!isLow && card}
      </>
    );
  }
}

export const EarnPage = connector(EarnPageView);

/**
 * The list's bottom padding applies only while the card floats. As a footer the card comes after
 * the last row and covers nothing, so the padding is left off and a low list doesn't lose that
 * height.
 */
const styles = StyleSheet.create({
  // The last ways stay clear of the card above them.
  list: { paddingBottom: Utils.scaleSize(100) },
  foot: { position: 'absolute', right: '2.5%', bottom: Utils.scaleSize(16), left: '2.5%' },
  end: { marginHorizontal: '2.5%', marginVertical: Utils.scaleSize(16) },
});

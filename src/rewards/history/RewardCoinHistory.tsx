/*
 * Lists the coin entries under a fixed heading. Mounting asks for the data through a Redux action,
 * while the list takes its rows from the coinHistory source, so nothing passes from the request to
 * the list by way of this component's props or state. Each row leaves the wording, the icon and
 * the sign of the amount to describeEntry and only lays them out.
 */
import { Component, memo } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { CoinHistoryEntry } from '@/model/records/rewards';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Line, PagedList } from '@/ui/lists';
import { WRow, WText, WView } from '@/ui/widgets';

import { coinHistory, getCoinHistoryData } from '../CoinActions';
import { CoinAmount } from '../parts/CoinAmount';
import { describeEntry } from './historyEntries';

/**
 * memo compares the entry by reference: a row is drawn again when it gets a new object, not when
 * the old one is changed in place.
 */
const Entry = memo(function Entry({ entry }: { entry: CoinHistoryEntry }) {
  const { icon, title, details, amount } = describeEntry(entry);
  return (
    <WRow dial={4} style={styles.row}>
      <WView dial={5} style={styles.icon}>
        {icon}
      </WView>
      <WView flex style={styles.texts}>
        <WText type="name" lines={0}>
          {title}
        </WText>
        {!!details && (
          <WText type="note" lines={0}>
            {details}
          </WText>
        )}
      </WView>
      <CoinAmount coins={amount} icon={Images.CoinSmallIcon} />
    </WRow>
  );
});

/**
 * With null for the state mapping, the component does not subscribe to the store and only receives
 * the bound action.
 */
const connector = connect(null, { getCoinHistoryData });

/** What the user earned and spent. */
class RewardCoinHistoryView extends Component<ConnectedProps<typeof connector>> {
  override componentDidMount() {
    // Runs once per mount. The promise is not awaited, as the result is not used here.
    void this.props.getCoinHistoryData();
  }

  /**
   * A class field keeps the same function from render to render, so the list is not given a new
   * renderItem each time.
   */
  renderEntry = ({ item }: ListRenderItemInfo<CoinHistoryEntry>) => <Entry entry={item} />;

  override render() {
    return (
      <WView flex>
        <WView style={styles.heading}>
          <WText type="heading" accessibilityRole="header">
            COIN HISTORY
          </WText>
        </WView>
        <PagedList
          source={coinHistory}
          renderItem={this.renderEntry}
          ItemSeparatorComponent={Line}
        />
      </WView>
    );
  }
}

export const RewardCoinHistory = connector(RewardCoinHistoryView);

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(10),
    backgroundColor: Colors.lightPurple,
  },
  row: {
    gap: Utils.scaleSize(12),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(10),
  },
  icon: { width: Utils.scaleSize(54) },
  texts: { gap: Utils.scaleSize(2) },
});

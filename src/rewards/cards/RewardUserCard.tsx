/*
 * Shows a greeting by name, the coin balance, and the announcement if there is one. The name and
 * balance come from the parent, while the announcement is picked from the settings in the store,
 * so the card renders again when that text changes.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { card } from '../parts/card';
import { CoinAmount } from '../parts/CoinAmount';

/**
 * Picks the one string instead of the whole settings object, so changes to other settings don't
 * render the card again.
 */
const connector = connect((state: RootState) => ({
  rewardMessage: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].rewardMessage,
}));

interface RewardUserCardProps extends ConnectedProps<typeof connector> {
  name: string;
  /** The balance. */
  totalEarn: number;
}

/** Greets somebody with his coins, and with what the operator announces. */
export const RewardUserCard = connector(function RewardUserCard(props: RewardUserCardProps) {
  const { name, totalEarn, rewardMessage } = props;
  // The double negation below turns an empty announcement into false, which React skips, so no row
  // with a lone icon appears.
  return (
    <WView style={card}>
      <WText type="heading">Hi! {name}</WText>
      <WRow dial={4} style={styles.line}>
        <WText type="label">Your Available Balance :</WText>
        <CoinAmount coins={totalEarn} icon={Images.RewardCoinBigIcon} type="heading" />
      </WRow>
      {!!rewardMessage && (
        <WRow dial={4} style={styles.line}>
          {Images.RewardInfoIcon}
          <WText type="note" lines={0}>
            {rewardMessage}
          </WText>
        </WRow>
      )}
    </WView>
  );
});

const styles = StyleSheet.create({ line: { gap: Utils.scaleSize(6) } });

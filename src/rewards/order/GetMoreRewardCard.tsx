/*
 * Invites the user back to the store with a short text and a button. The press switches to the
 * rewards tab and reports the click to analytics; the only prop is the bound analytics action, so
 * the card can be placed on a page without passing it anything.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { navigate } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WButton, WRow, WText } from '@/ui/widgets';

import { card } from '../parts/card';

/**
 * No state is mapped, so changes in the store do not redraw the card.
 */
const connector = connect(null, { firebaseAnalyticsAction });

/** Leads to the reward store. */
export const GetMoreRewardCard = connector(function GetMoreRewardCard(
  props: ConnectedProps<typeof connector>,
) {
  // Navigation comes first and the click is reported after it, within the same press.
  const openStore = () => {
    navigate('RewardsTab');
    props.firebaseAnalyticsAction('redeem_coupon_reward_store_click', 'rewardStore');
  };
  return (
    <WRow dial={4} style={[card, styles.line]}>
      {Images.RewardInfoBlackIcon}
      <WText type="body" lines={0} color={Colors.gray} style={styles.text}>
        Get more rewards
      </WText>
      <WButton label="REWARD STORE" onPress={openStore} containerStyle={styles.button} />
    </WRow>
  );
});

/**
 * Listed after the shared card style, so the purple background wins over one set there.
 */
const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', gap: Utils.scaleSize(8), backgroundColor: Colors.lightPurple },
  // Where larger letters need more, the button goes below.
  text: { flex: 1, minWidth: Utils.scaleSize(72) },
  button: {
    minHeight: 40,
    paddingHorizontal: Utils.scaleSize(14),
    borderRadius: 20,
    backgroundColor: Colors.primary,
  },
});

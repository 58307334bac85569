/*
 * Asks for a yes or no before coins are spent, showing the price above the wallet balance. It
 * holds no state and buys nothing: the answer goes to the caller through onCancel or onProceed,
 * and visible decides whether the layer is up.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { AlertButton, AlertLayer } from '@/ui/alerts';
import { WRow, WText, WView } from '@/ui/widgets';

import { CoinAmount } from '../parts/CoinAmount';

/**
 * Both amounts go through this one line, so price and balance look alike and can be compared at a
 * glance.
 */
const CoinLine = ({ label, coins }: { label: string; coins: number }) => (
  <WRow dial={5} style={styles.coins}>
    <WText type="body">{label}</WText>
    <CoinAmount coins={coins} />
  </WRow>
);

interface UnlockCouponAlertProps {
  visible: boolean;
  coinPrice: number;
  /** The coins that there are. */
  balance: number;
  /**
   * Called for the NO button and for going back, so both count as a refusal.
   */
  onCancel: () => void;
  /**
   * Neither amount is checked before this call; they are only displayed here.
   */
  onProceed: () => void;
}

/** Asks whether a coupon is to be bought. Its caller hides it again. */
export const UnlockCouponAlert = (props: UnlockCouponAlertProps) => (
  <AlertLayer visible={props.visible} label="UNLOCK COUPON?" onBack={props.onCancel}>
    <WView dial={5} style={styles.texts}>
      {Images.RewardLockIcon}
      <WText type="title" accessibilityRole="header">
        UNLOCK COUPON?
      </WText>
      <CoinLine label="Unlock this coupon for: " coins={props.coinPrice} />
      <CoinLine label="Current Wallet Balance: " coins={props.balance} />
    </WView>
    <WRow spaceBetween style={styles.buttons}>
      <AlertButton label="NO" color={Colors.alertRedBtn} onPress={props.onCancel} />
      <AlertButton label="YES" onPress={props.onProceed} />
    </WRow>
  </AlertLayer>
);

const styles = StyleSheet.create({
  texts: { gap: Utils.scaleSize(10) },
  coins: { gap: Utils.scaleSize(4) },
  buttons: { marginTop: Utils.scaleSize(20) },
});

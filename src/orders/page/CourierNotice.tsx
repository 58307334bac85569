/*
 * Shows the buyer a waiting text with a countdown after a courier gave up, and calls onEnd when
 * the time has run out. The countdown is keyed by its seconds, so another starting number mounts a
 * fresh one, while rendering again with the same number lets the running one go on.
 */
import { StyleSheet } from 'react-native';

import { formatSeconds } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Countdown, WText, WView } from '@/ui/widgets';

interface CourierNoticeProps {
  /** How long the shop may take to decide. */
  seconds: number;
  onEnd: () => void;
}

/** Tells a buyer that the courier gave the order up. */
export const CourierNotice = ({ seconds, onEnd }: CourierNoticeProps) => (
  <WView style={styles.block}>
    <WText type="heading">DELIVERY STATUS :</WText>
    <WText type="body" lines={0}>
      Tovi Delivery for your order was unable to complete. We are waiting for confirmation from the
      seller for delivery.
    </WText>
    <WText type="label" lines={0}>
      <Countdown key={seconds} seconds={seconds} onEnd={onEnd}>
        {(secondsLeft) => `You will be updated within ${formatSeconds(secondsLeft)} mins`}
      </Countdown>
    </WText>
  </WView>
);

const styles = StyleSheet.create({
  block: {
    gap: Utils.scaleSize(4),
    padding: Utils.scaleSize(12),
    borderRadius: 12,
    backgroundColor: Colors.lightYellow,
  },
});

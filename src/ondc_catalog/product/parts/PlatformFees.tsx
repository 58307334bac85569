/*
 * Explains in a layer over the screen which share of a price goes to the platform, with a worked
 * example beneath. The caller owns the state: it passes visible and the fee, and is told of a
 * press through onPress.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { ModalLayer, WText, WTouchable, WView } from '@/ui/widgets';

import { Bullet } from '../../Guidelines';

/**
 * The sample price in rupees. With a fee of 5 the line ends in 500 - (500 × 5) / 100 = 475.
 */
const EXAMPLE = 500;

interface PlatformFeesProps {
  visible: boolean;
  /** In percent. */
  fee: number;
  /**
   * Has to make the caller set visible to false; the layer does not close by itself.
   */
  onPress: () => void;
}

/** Explains what the platform keeps of a price. A press anywhere closes it. */
export const PlatformFees = ({ visible, fee, onPress }: PlatformFeesProps) => (
  <ModalLayer visible={visible} label="Platform fees">
    <WTouchable flex dial={5} activeOpacity={1} onPress={onPress} style={styles.backdrop}>
      <WView style={styles.card}>
        <Bullet>
          {'The  '}
          <WText type="name" lines={0} color={Colors.greenType1}>
            {`Buyer and Seller platform applies a ${fee}% transaction fee,`}
          </WText>
          {' which is deducted from the selling price of your item.'}
        </Bullet>
        <Bullet color={Colors.greenType1}>
          {`Eg. Selling Price - Platform Fees = Settlement amount. ₹${EXAMPLE} - ${fee}% = ₹${
            EXAMPLE - (EXAMPLE * fee) / 100
          }`}
        </Bullet>
      </WView>
    </WTouchable>
  </ModalLayer>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: DIMMED },
  card: {
    alignSelf: 'stretch',
    gap: Utils.scaleSize(12),
    margin: Utils.scaleSize(20),
    padding: Utils.scaleSize(16),
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
});

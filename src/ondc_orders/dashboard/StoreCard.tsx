/*
 * Draws the dashboard's header from props alone: today's date, a greeting, the shop's status with
 * its switch, and its picture. It holds no state, so a press of the switch only reports the wanted
 * position, and the word and the switch change when the parent passes a new `isOnline`. A missing
 * or empty logo falls back to the configured picture.
 */
import { StyleSheet } from 'react-native';

import type { StoreRecord } from '@/model/records/shops';
import { EnvironmentConfig } from '@/services/config';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WRow, WSwitch, WText, WTouchable, WView } from '@/ui/widgets';

interface StoreCardProps {
  /**
   * Only the name and logo are needed, and both may be missing, so the signed-in user's record
   * fits here as well as a shop's.
   */
  shop?: Pick<Partial<StoreRecord>, 'storeName' | 'storeLogo'>;
  /** Unknown until the first summary is there. */
  isOnline?: boolean;
  /** The servers have yet to answer for the last press of the switch. */
  isChanging: boolean;
  /**
   * Gets the position that is wanted, not the one that holds. If the parent leaves `isOnline` as
   * it was, the switch goes back.
   */
  onChangeSwitch: (isOnline: boolean) => void;
  /**
   * Runs for a press on the picture, which isn't held back by `isChanging`.
   */
  onPressPicture: () => void;
}

/** Greets the seller, and opens or closes the shop. */
export const StoreCard = ({ shop = {}, isOnline, ...props }: StoreCardProps) => (
  <WRow dial={4} style={styles.card}>
    <WView flex style={styles.texts}>
      <WText type="note" color={Colors.white}>
        {formatDate(new Date().toISOString(), 'ddd, DD MMMM')}
      </WText>
      <WText type="title" accessibilityRole="header" color={Colors.white}>
        Hi, {shop.storeName}
      </WText>
      <WRow dial={4} style={styles.status}>
        {isOnline !== undefined && (
          <>
            <WText type="label" color={Colors.white}>
              {'Status: '}
            </WText>
            <WView style={styles.word}>
              <WText type="label" color={isOnline ? Colors.greenType1 : Colors.darkRed}>
                {isOnline ? 'Active' : 'Inactive'}
              </WText>
            </WView>
            <WSwitch
              value={isOnline}
              disabled={props.isChanging}
              onValueChange={props.onChangeSwitch}
              trackColor={{ true: Colors.lightGreenType, false: Colors.darkRed }}
              accessibilityLabel="Shop online"
            />
          </>
        )}
      </WRow>
    </WView>
    <WTouchable onPress={props.onPressPicture} accessibilityLabel="My shop">
      <Photo uri={shop.storeLogo || EnvironmentConfig.dummyImgUrl} style={styles.logo} />
    </WTouchable>
  </WRow>
);

/**
 * The status row keeps a height of 40 even while it is empty, so the header doesn't jump when the
 * switch appears after the first summary.
 */
const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(12),
    minHeight: Utils.scaleSize(120),
    paddingHorizontal: Utils.scaleSize(16),
    paddingBottom: Utils.scaleSize(16),
  },
  texts: { gap: Utils.scaleSize(4) },
  status: { gap: Utils.scaleSize(8), minHeight: 40 },
  word: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  logo: { ...circle(Utils.scaleSize(52)), borderWidth: 2, borderColor: Colors.white },
});

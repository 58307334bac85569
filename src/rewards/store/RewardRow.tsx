/*
 * Lays out what coupon and product cards have in common: picture, texts, price and button. The
 * touchable that opens the row is a sibling lying under the content, not its parent, so the button
 * isn't nested in another touchable. The content lets touches fall through to it, and the button
 * alone keeps its own. The order matters: drawn after the content, the touchable would cover the
 * button.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, textSize } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WButton, WRow, WTouchable, WView } from '@/ui/widgets';

import { CoinAmount } from '../parts/CoinAmount';

interface RewardRowProps {
  /**
   * Labels the touchable for screen readers, since the visible texts lie outside it.
   */
  name: string | undefined;
  /**
   * Missing or empty, it gives way to the configured dummy picture.
   */
  picture: string | undefined;
  /**
   * Missing or 0, it reaches CoinAmount as an empty text, so no price of 0 is shown.
   */
  coins: number | undefined;
  /**
   * Decides the button's colour and, together with isLoading, whether it can be pressed.
   */
  canRedeem: boolean;
  /**
   * Blocks a second press and changes the label, but leaves the button's colour and the press on
   * the row as they are.
   */
  isLoading?: boolean;
  onRedeem: () => void;
  onPress: () => void;
  /** The texts beside the picture. */
  children: ReactNode;
}

/** What coins can buy. All of the row opens it, but for its button. */
export const RewardRow = (props: RewardRowProps) => (
  <WView>
    <WTouchable
      accessibilityLabel={props.name}
      onPress={props.onPress}
      style={StyleSheet.absoluteFill}
    />
    <WRow dial={4} pointerEvents="box-none" style={styles.row}>
      <WRow flex dial={4} pointerEvents="none" style={styles.what}>
        <Photo
          uri={props.picture || EnvironmentConfig.dummyImgUrl}
          resizeMode="contain"
          style={styles.picture}
        />
        <WView flex style={styles.texts}>
          {props.children}
        </WView>
      </WRow>
      <WView dial={5} pointerEvents="box-none" style={styles.side}>
        <WView pointerEvents="none">
          <CoinAmount coins={props.coins || ''} />
        </WView>
        <WButton
          label={props.isLoading ? 'Loading...' : 'REDEEM'}
          disabled={!props.canRedeem || props.isLoading}
          onPress={props.onRedeem}
          fontSize={textSize(12)}
          containerStyle={[
            styles.button,
            { backgroundColor: props.canRedeem ? Colors.red : Colors.orderExpiredGrayColor },
          ]}
        />
      </WView>
    </WRow>
  </WView>
);

const styles = StyleSheet.create({
  row: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(12),
  },
  what: { gap: Utils.scaleSize(12) },
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { gap: Utils.scaleSize(2) },
  side: { gap: Utils.scaleSize(4), minWidth: Utils.scaleSize(90) },
  button: { minHeight: 36, paddingHorizontal: Utils.scaleSize(14), borderRadius: 18 },
});

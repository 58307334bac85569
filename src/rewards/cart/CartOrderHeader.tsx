/*
 * Shows the picture, name and price of the product being ordered, in one row above a dividing
 * line.
 */
import { StyleSheet } from 'react-native';

import type { RewardItem } from '@/model/records/rewards';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WText, WView } from '@/ui/widgets';

import { RewardPrice } from '../parts/RewardPrice';

/**
 * The product is partial because the cart passes an empty object when its route brings none. The
 * picture falls back with || and not ??, so an empty bgImage also gives the placeholder picture.
 */
export const CartOrderHeader = ({ productDetails }: { productDetails: Partial<RewardItem> }) => (
  <WRow dial={4} style={styles.line}>
    <Photo
      uri={productDetails.bgImage || EnvironmentConfig.dummyImgUrl}
      resizeMode="contain"
      style={styles.picture}
    />
    <WView flex style={styles.texts}>
      <WText type="name" lines={0}>
        {productDetails.name}
      </WText>
      <RewardPrice product={productDetails} />
    </WView>
  </WRow>
);

const styles = StyleSheet.create({
  line: {
    gap: Utils.scaleSize(14),
    paddingBottom: Utils.scaleSize(14),
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  picture: { width: '30%', aspectRatio: 1, borderRadius: Utils.scaleSize(12) },
  texts: { gap: Utils.scaleSize(6) },
});

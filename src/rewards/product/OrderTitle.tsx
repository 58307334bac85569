/*
 * Stacks a product's name, its price with shipping and the discount information.
 */
import { StyleSheet } from 'react-native';

import type { RewardItem } from '@/model/records/rewards';
import { Utils } from '@/services/utils';
import { WText, WView } from '@/ui/widgets';

import { DiscountInfo } from '../parts/DiscountInfo';
import { RewardPrice } from '../parts/RewardPrice';

export const OrderTitle = ({ productDetails }: { productDetails: Partial<RewardItem> }) => (
  <WView style={styles.title}>
    <WText type="heading" lines={0} accessibilityRole="header">
      {productDetails.name}
    </WText>
    <RewardPrice product={productDetails} hasShipping />
    <DiscountInfo />
  </WView>
);

/**
 * The raised `zIndex` puts this block above its siblings, so anything that reaches out of it isn't
 * covered by the content that follows.
 */
const styles = StyleSheet.create({
  title: { zIndex: 1, gap: Utils.scaleSize(6), paddingHorizontal: Utils.scaleSize(16) },
});

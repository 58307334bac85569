/*
 * Draws a strip of equally wide cells, each with an icon, a caption and perhaps a detail in
 * brackets. The props only decide which cells go into a list; the drawing then treats all entries
 * alike.
 */
import { Fragment, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

interface OrderFeatureCardProps {
  nonReturn: boolean;
  deliveryOn: boolean;
  deliveryDetail: string;
}

/**
 * The caption also serves as the React key, so two features must not share one.
 */
type Feature = [icon: ReactElement, caption: string, detail?: string];

/** What a buyer can count on, side by side. */
export function OrderFeatureCard({ nonReturn, deliveryOn, deliveryDetail }: OrderFeatureCardProps) {
  // The spreads add one entry or none, which leaves no gaps in the list. A returnable product with
  // delivery gets three cells: Delivery, Original and Secure.
  const features: Feature[] = [
    ...(nonReturn ? [[Images.RewardNonReturnIcon, 'Non\nReturnable'] satisfies Feature] : []),
    ...(deliveryOn
      ? [[Images.RewardDeliverIcon, 'Delivery', deliveryDetail] satisfies Feature]
      : []),
    [Images.RewardOriginalIcon, '100%\nOriginal'],
    [Images.RewardSecureIcon, 'Secure\nPayment'],
  ];
  // A separator precedes each cell but the first, so three cells have two lines between them.
  return (
    <WRow style={styles.strip}>
      {features.map(([icon, caption, detail], index) => (
        <Fragment key={caption}>
          {index > 0 && <WView style={styles.separator} />}
          <WView dial={2} style={styles.feature}>
            {icon}
            <WText type="tag" center lines={2}>
              {caption}
            </WText>
            {!!detail && (
              <WText type="note" center>
                ({detail})
              </WText>
            )}
          </WView>
        </Fragment>
      ))}
    </WRow>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingVertical: Utils.scaleSize(12),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
  feature: { flex: 1, gap: Utils.scaleSize(4), paddingHorizontal: Utils.scaleSize(2) },
  separator: { width: 1, backgroundColor: Colors.lightGray },
});

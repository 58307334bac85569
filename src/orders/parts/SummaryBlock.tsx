/*
 * Draws the frame of an order's summary: number and logo on top, the caller's facts beside the
 * payment badge, and the children at the foot. The badge is worked out here from the order, by
 * isPaidToShop and paymentBadge, so callers pass no colours or labels for it.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { paymentBadge } from './badges';
import { OrderBadge } from './OrderBadge';
import { isPaidToShop } from '../page/orderRules';

interface SummaryBlockProps {
  /**
   * Read here only for the badge; the number and the facts come ready from the caller.
   */
  order: Partial<OrderRecord>;
  /** As the page shows it. */
  number: string | undefined;
  /**
   * Only affects the badge, and counts as false when left out.
   */
  isSeller?: boolean;
  logo?: ReactElement;
  /** Stand beside the badge. */
  facts: ReactNode;
  /** Stands at the foot. */
  children?: ReactNode;
}

/** Which order a page is about, and how it stands with its payment. */
export const SummaryBlock = ({
  order,
  number,
  isSeller = false,
  logo,
  facts,
  children,
}: SummaryBlockProps) => (
  <WView style={styles.block}>
    <WRow dial={4} spaceBetween>
      <WText type="heading">Order Id : {number}</WText>
      {logo}
    </WRow>
    <WRow dial={4} style={styles.summary}>
      <WView flex style={styles.facts}>
        {facts}
      </WView>
      <OrderBadge {...paymentBadge(order, { isPaidToShop: isPaidToShop(order), isSeller })} />
    </WRow>
    {children}
  </WView>
);

/**
 * The facts take the width that the badge leaves free.
 */
const styles = StyleSheet.create({
  block: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(12),
    borderRadius: 12,
    backgroundColor: Colors.lightPurple,
  },
  summary: { gap: Utils.scaleSize(10) },
  facts: { gap: Utils.scaleSize(2) },
});

/*
 * Draws one settlement as a card with two places to press: the head leads to the order, the amount
 * to its calculation. It keeps no state and hands the row to the callbacks, leaving the dialogs to
 * the parent. Being memoized, it renders again when the row or one of the callbacks is a different
 * one.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { ONDCSettlement } from '@/model/records/ondcOrders';
import { priceText } from '@/orders/rules';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { orderTotal, settlementAmount } from './settlementAmounts';

/**
 * The images are elements ready to be placed in the card, not sources. A settlement without a
 * status, or with one that isn't listed here, gets the pending badge.
 */
const badges = {
  pending: Images.InventoryPendingStatusIcon,
  completed: Images.SettlementSettledStatusIcon,
  rejected: Images.InventoryRejectedStatusIcon,
};

interface SettlementRowProps {
  row: ONDCSettlement;
  /**
   * Both callbacks receive the whole row, so the parent can give the same two functions to all
   * cards instead of making new ones for each, which would defeat the memo.
   */
  onPressOrder: (row: ONDCSettlement) => void;
  onPressAmount: (row: ONDCSettlement) => void;
}

/** One order with what the network pays for it. */
export const SettlementRow = memo(function SettlementRow({
  row,
  onPressOrder,
  onPressAmount,
}: SettlementRowProps) {
  // `settlementData` may be missing. The badge is then the pending one and the settlement amount
  // equals the order total: 100 for the order and 20 for shipping show 120 in both places.
  const { orderId, createdAt, name, context, settlementData } = row;
  return (
    <WView style={styles.card}>
      <WRow style={styles.head}>
        <WTouchable flex onPress={() => onPressOrder(row)}>
          <WText type="label" lines={0}>
            Order Id:
            <WText type="label" lines={0} color={Colors.blue}>
              {` #${orderId ?? ''}  V${context?.core_version ?? ''}`}
            </WText>
          </WText>
          <WText type="note">{formatDate(createdAt, 'DD MMM YY, hh:mm A')}</WText>
        </WTouchable>
        {badges[settlementData?.status ?? 'pending'] ?? badges.pending}
      </WRow>
      <WText type="body" lines={2}>
        {name}
      </WText>
      <WText type="body" lines={0}>
        {'Total Order Amount  '}
        <WText type="name">{priceText(orderTotal(row))}</WText>
      </WText>
      <WTouchable onPress={() => onPressAmount(row)}>
        <WText type="body" lines={0}>
          <WText type="body" style={styles.link}>
            Settlement Amount
          </WText>
          {'  '}
          <WText type="name">{priceText(settlementAmount(row))}</WText>
        </WText>
      </WTouchable>
    </WView>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: Utils.scaleSize(6),
    marginHorizontal: Utils.scaleSize(16),
    marginBottom: Utils.scaleSize(12),
    padding: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 12,
  },
  head: { gap: Utils.scaleSize(8) },
  link: { textDecorationLine: 'underline' },
});

/*
 * Shows four sums as tiles that also work as the status filter of the list. The `tiles` table ties
 * each status to its label, its colours and the function that picks its sum from the totals. Which
 * tile is chosen comes from the parent, and a press just reports the status, so nothing is stored
 * here.
 */
import { Image, StyleSheet } from 'react-native';

import type { ONDCSettlementStatus, ONDCSettlementTotals } from '@/model/records/ondcOrders';
import { priceText } from '@/orders/rules';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

import { totalEarnings } from './settlementAmounts';

/**
 * The empty text belongs to the first tile and stands for no particular status; it goes into the
 * query as it is.
 */
export type StatusFilter = ONDCSettlementStatus | '';

/**
 * The one tile that uses a picture source needs a size for its `Image`; the other icons are ready
 * elements.
 */
const ICON = Utils.scaleSize(35);

/**
 * `as const` keeps the statuses as literal types, without which they would be plain strings and
 * not fit `StatusFilter`. Total earnings are pending plus received and leave out the rejected sum:
 * 300 pending, 700 received and 50 rejected give 1000.
 */
const tiles = [
  {
    status: '',
    label: 'Total Earnings',
    amountOf: totalEarnings,
    icon: Images.SettlementTotalEarningIcon,
    ground: '#ecfff7',
    ink: '#117c57',
  },
  {
    status: 'rejected',
    label: 'Settlement Rejected',
    amountOf: (totals: ONDCSettlementTotals) => totals.websitePendingRejected,
    icon: (
      <Image
        source={Images.ONDCOrderIcon}
        resizeMode="contain"
        style={{ width: ICON, height: ICON }}
      />
    ),
    ground: '#c9e6fa',
    ink: '#005298',
  },
  {
    status: 'pending',
    label: 'Settlement Pending',
    amountOf: (totals: ONDCSettlementTotals) => totals.websitePendingPayment,
    icon: Images.SettlementPiggyBankIcon,
    ground: '#fff3df',
    ink: '#fbae17',
  },
  {
    status: 'completed',
    label: 'Settlement Received',
    amountOf: (totals: ONDCSettlementTotals) => totals.websiteCompletePayment,
    icon: Images.SettlementBankReceivedIcon,
    ground: '#dce3ff',
    ink: '#2C067B',
  },
] as const;

interface SettlementTilesProps {
  /** Missing until the server has told them. */
  totals: ONDCSettlementTotals | undefined;
  /**
   * Compared with the status of each tile, both for the `selected` flag and for the border, so the
   * two can't disagree.
   */
  chosen: StatusFilter;
  /**
   * Also called for the tile that is already chosen; ignoring that press is up to the parent.
   */
  onPress: (status: StatusFilter) => void;
}

/** The sums by status. Each leads to its settlements. */
export const SettlementTiles = ({ totals, chosen, onPress }: SettlementTilesProps) => (
  <WRow style={styles.tiles}>
    {tiles.map(({ status, label, amountOf, icon, ground, ink }) => (
      <WTouchable
        key={label}
        selected={status === chosen}
        onPress={() => onPress(status)}
        style={[styles.tile, { backgroundColor: ground }, status === chosen && styles.chosen]}
      >
        <WRow dial={4} style={styles.head}>
          {icon}
          <WText type="tag" lines={2} style={styles.label}>
            {label}
          </WText>
        </WRow>
        <WText type="name" color={ink}>
          {totals ? priceText(amountOf(totals)) : '₹ –'}
        </WText>
      </WTouchable>
    ))}
  </WRow>
);

/**
 * A basis of 45% lets two tiles share a row, as a third would need 135%, and growing fills what is
 * left. The border has the same width on all tiles and just changes its colour, so choosing one
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  tiles: {
    flexWrap: 'wrap',
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(16),
    paddingBottom: Utils.scaleSize(12),
  },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: Utils.scaleSize(4),
    padding: Utils.scaleSize(10),
    borderWidth: 1.5,
    borderColor: '#c0c0c7',
    borderRadius: 12,
  },
  chosen: { borderColor: Colors.primary },
  head: { gap: Utils.scaleSize(6) },
  label: { flexShrink: 1 },
});

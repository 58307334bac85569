import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { ONDCDashboardSummary } from '@/model/records/ondcOrders';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

type Counts = NonNullable<ONDCDashboardSummary['toggleCount']>;

interface Tile {
  label: string;
  /**
   * Tied to the summary's own keys, so a misspelt count fails to compile instead of showing 0.
   */
  count: keyof Counts;
  icon: ReactElement;
  /** The tab of the orders page that lists them. */
  tab: number;
}

/**
 * The tiles' order isn't the tabs' order: Created is second here but opens tab 2, and In-progress
 * is third but opens tab 1. Move a tile together with its `tab`.
 */
const tiles: Tile[] = [
  { label: 'ONDC Orders', count: 'totalCount', icon: Images.SellerDashboardTotalIcon, tab: 0 },
  { label: 'Created', count: 'createdCount', icon: Images.SellerDashboardCreatedIcon, tab: 2 },
  {
    label: 'In-progress',
    count: 'inProgressCount',
    icon: Images.SellerDashboardInProgressIcon,
    tab: 1,
  },
  {
    label: 'Completed',
    count: 'completedCount',
    icon: Images.SellerDashboardCompletedIcon,
    tab: 3,
  },
];

interface OrderCountsProps {
  /**
   * A missing summary, or a single missing count, shows as 0.
   */
  counts?: Counts;
  /** Stands in for the numbers while they are read. */
  standIn?: ReactElement;
  onPress: (tab: number) => void;
}

export const OrderCounts = ({ counts = {}, standIn, onPress }: OrderCountsProps) => (
  <WRow style={styles.tiles}>
    {tiles.map(({ label, count, icon, tab }) => (
      <WTouchable
        key={label}
        onPress={() => onPress(tab)}
        accessibilityLabel={standIn ? label : `${label}: ${counts[count] ?? 0}`}
        style={styles.tile}
      >
        <WRow dial={4} style={styles.name}>
          <WView dial={5} style={styles.icon}>
            {icon}
          </WView>
          <WText type="label" lines={2} style={styles.label}>
            {label}
          </WText>
        </WRow>
        <WView dial={4} style={styles.count}>
          {standIn ?? <WText type="display">{counts[count] ?? 0}</WText>}
        </WView>
      </WTouchable>
    ))}
  </WRow>
);

/**
 * Two tiles fit in a row, since 40% + 40% leaves room for the gap and a third would need 120%.
 * `flexGrow` then stretches both to fill the row.
 */
const styles = StyleSheet.create({
  tiles: { flexWrap: 'wrap', gap: Utils.scaleSize(12) },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    gap: Utils.scaleSize(6),
    padding: Utils.scaleSize(12),
    borderRadius: 14,
    backgroundColor: Colors.lightPurple,
  },
  name: { gap: 4 },
  icon: { width: Utils.scaleSize(21), height: Utils.scaleSize(20) },
  label: { flex: 1 },
  count: { minHeight: 36, alignItems: 'flex-start' },
});

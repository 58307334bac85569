/*
 * Draws the row of tabs with the number of orders in each. Five tabs take their counts from one
 * record in the slice, and Overdue comes last with a count from a field of its own.
 */
import { useSelector } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCOrderCounts } from '@/model/records/ondcOrders';
import { ondcOrdersSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CountTabs } from '@/ui/widgets';

/**
 * The order matters: the orders page stores a tab's index as the status, so Pending is 2. One more
 * entry here moves OVERDUE from 5 to 6.
 */
const statusTabs: { title: string; count: keyof ONDCOrderCounts }[] = [
  { title: 'All', count: 'totalCount' },
  { title: 'Riri', count: 'zavuCount' },
  { title: 'Pending', count: 'pendingCount' },
  { title: 'Completed', count: 'CompletedCount' },
  { title: 'Cancelled', count: 'CancelledCount' },
];

/** The tab after those. */
export const OVERDUE = statusTabs.length;

interface OrderTabsProps {
  active: number;
  onPress: (index: number) => void;
}

/** Reads the counts by itself: they come with every page, and the list need not wait for them. */
export function OrderTabs(props: OrderTabsProps) {
  const counts = useSelector(
    (state: RootState) => ondcOrdersSlice.read(state)[AppConstants.ORDERS_ONDC_ORDERS_COUNT],
  );
  const overdueCount = useSelector(
    (state: RootState) => ondcOrdersSlice.read(state)[AppConstants.ORDERS_ONDC_OVERDUE_COUNT],
  );
  // Before the counts arrive each tab shows a dash; after that, a missing count is 0. Overdue
  // drops a 0 instead.
  const tabs = statusTabs.map(({ title, count }) => ({
    title,
    count: counts ? (counts[count] ?? 0) : ('–' as const),
  }));
  return (
    <CountTabs
      {...props}
      tabs={[...tabs, { title: 'Overdue', count: overdueCount || undefined }]}
    />
  );
}

/*
 * Offers a dropdown of time ranges for one part of the dashboard and reports the choice along with
 * that part. The chosen value comes from outside, and `rangeFields` tells which store field holds
 * it for each part.
 */
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Images } from '@/ui/assets';
import { DropDownInput } from '@/ui/forms';

/** What the dashboard shows in a range of its own. */
export type Part = 'counts' | 'chart';

/**
 * The dashboard both reads and writes the ranges through this map, and the request for the summary
 * reads the same two fields.
 */
export const rangeFields = {
  counts: AppConstants.SELLER_DASHBOARD_SELECTED_DROPDOWN_OPTION,
  chart: AppConstants.SELLER_DASHBOARD_SELECTED_GRAPH_OPTION,
} as const;

/** With the numbers that the server knows them by. */
const ranges: Record<Part, { name: string; options: { label: string; value: number }[] }> = {
  counts: {
    name: 'Orders of',
    options: [
      { label: 'Today', value: 0 },
      { label: 'Yesterday', value: 1 },
      { label: 'This Week', value: 7 },
      { label: 'This Month', value: 30 },
    ],
  },
  chart: {
    name: 'Chart of',
    options: [
      { label: 'This Week', value: 0 },
      { label: 'Past Week', value: 7 },
      { label: 'Last 15 Days', value: 15 },
    ],
  },
};

interface RangeInputProps {
  part: Part;
  value: number;
  onChoose: (part: Part, value: number) => void;
}

/**
 * The same number means different things in each part: 0 is Today for the counts but This Week for
 * the chart.
 */
export function RangeInput({ part, value, onChoose }: RangeInputProps) {
  const { name, options } = ranges[part];
  // A value that isn't among the options finds nothing, so no option is passed as chosen.
  return (
    <DropDownInput
      categories={options}
      value={options.find((option) => option.value === value)}
      onChange={(option) => onChoose(part, option.value ?? 0)}
      placeholder={name}
      rightIconComp={Images.SellerDashBoardDropDownIcon}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { alignSelf: 'flex-end', width: '50%' } });

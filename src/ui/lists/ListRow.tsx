import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { WTouchable } from '@/ui/widgets';

/** A row of a list that opens or chooses something: its picture or sign, then its texts. */
export const ListRow = (row: Omit<ComponentProps<typeof WTouchable>, 'style'>) => (
  <WTouchable {...row} style={styles.row} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(12),
    minHeight: 48,
    paddingHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(12),
  },
});

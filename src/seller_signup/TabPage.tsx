/*
 * Puts a tab's content into the scroll container for forms, with the same gaps and side padding
 * for every tab that uses it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { FormScroll } from '@/ui/forms';
import { WView } from '@/ui/widgets';

/** What a tab of the wizard shows. */
export const TabPage = ({ children }: { children: ReactNode }) => (
  <FormScroll>
    <WView style={styles.page}>{children}</WView>
  </FormScroll>
);

const styles = StyleSheet.create({
  page: {
    gap: Utils.scaleSize(14),
    paddingHorizontal: Utils.scaleSize(16),
    paddingBottom: Utils.scaleSize(16),
  },
});

/*
 * Draws a coloured bar with a title at the left and whatever the caller nests at the right,
 * announced to screen readers as a header.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

interface SectionBarProps {
  title: string;
  /** Stands at the right. */
  children?: ReactNode;
}

/** Heads a section of a shop's page. */
export const SectionBar = ({ title, children }: SectionBarProps) => (
  <WRow dial={4} spaceBetween style={styles.bar}>
    <WText type="name" accessibilityRole="header" color={Colors.primary}>
      {title}
    </WText>
    {children}
  </WRow>
);

/**
 * A minimum instead of a fixed height lets the bar grow with a taller child.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: Utils.scaleSize(34),
    paddingHorizontal: Utils.scaleSize(14),
    backgroundColor: Colors.lightPurple,
  },
});

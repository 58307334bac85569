/*
 * Draws a category as a round picture of the given size, with any children laid over it. A
 * category with a value shows its icon, or the configured dummy picture if it has none. The
 * caller's style comes last, so it can add a border or override the size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { CategoryOption } from '@/model/records/shops';
import { EnvironmentConfig } from '@/services/config';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WView } from '@/ui/widgets';

interface CategoryDiscProps {
  category: CategoryOption;
  size: number;
  /** Lies over the picture. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The round picture of a category; the one that stands for all has no value. */
export const CategoryDisc = ({ category, size, children, style }: CategoryDiscProps) => (
  <WView dial={5} style={[styles.disc, { width: size, height: size }, style]}>
    {category.value ? (
      <Photo uri={category.icon || EnvironmentConfig.dummyImgUrl} style={styles.fill} />
    ) : (
      Images.AllStoreIcon
    )}
    {children}
  </WView>
);

/**
 * A radius of 100 gives a full circle up to a size of 200, and the hidden overflow clips the
 * square photo to it.
 */
const styles = StyleSheet.create({
  disc: {
    borderRadius: 100,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px rgba(51, 51, 51, 0.2)',
  },
  fill: { width: '100%', height: '100%' },
});

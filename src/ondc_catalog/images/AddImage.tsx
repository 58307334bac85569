/*
 * Draws the dashed tile with a plus that starts adding a picture. By default it takes its size
 * from ProductImage, so it lines up with the pictures beside it.
 */
import { StyleSheet } from 'react-native';

import { Colors, Images } from '@/ui/assets';
import { WTouchable } from '@/ui/widgets';

import { TILE } from './ProductImage';

interface AddImageProps {
  /**
   * Read out by screen readers; the tile itself shows just an icon.
   */
  label: string;
  size?: number;
  onPress: () => void;
}

/** The tile where another picture comes. */
export const AddImage = ({ label, size = TILE, onPress }: AddImageProps) => (
  <WTouchable
    dial={5}
    onPress={onPress}
    accessibilityLabel={label}
    style={[styles.tile, { width: size, height: size }]}
  >
    {Images.PlusGraySmallIcon}
  </WTouchable>
);

const styles = StyleSheet.create({
  tile: { borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.gray, borderRadius: 10 },
});

/*
 * Draws one tile of a category grid: a round picture with a centred name of up to two lines below
 * it. The picture goes through `Photo`, and the tile keeps no state and handles no press of its
 * own.
 */
import { StyleSheet } from 'react-native';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { circle, WText, WView } from '@/ui/widgets';

import { Photo } from './Photo';

/**
 * Both may be missing. An empty picture address counts as missing too, because `||` and not `??`
 * chooses the placeholder from the configuration.
 */
interface CategoryItemIconProps {
  CategoryImage?: string;
  categoryName?: string;
}

/** A category in a grid of three tiles a row. */
export const CategoryItemIcon = ({ CategoryImage, categoryName }: CategoryItemIconProps) => (
  <WView dial={2} style={styles.tile}>
    <Photo
      uri={CategoryImage || EnvironmentConfig.dummyImgUrl}
      resizeMode="contain"
      style={styles.disc}
    />
    <WText type="tag" center lines={2}>
      {categoryName}
    </WText>
  </WView>
);

/**
 * Three tiles of 33.33% make 99.99%, so the third still fits in its row; the padding lies inside
 * that width. The disc sets its own ground because `Photo` leaves its ground out for a picture
 * shown with "contain".
 */
const styles = StyleSheet.create({
  tile: { width: '33.33%', gap: Utils.scaleSize(6), padding: Utils.scaleSize(6) },
  disc: {
    ...circle(64),
    backgroundColor: Colors.lightPurple,
  },
});

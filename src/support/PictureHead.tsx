import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, type ImageSourcePropType } from 'react-native';

import { Utils } from '@/services/utils';

interface PictureHeadProps {
  picture: ImageSourcePropType;
  children?: ReactNode;
}

/** Goes on where the app bar ends, which covers the upper part of the picture. */
export const PictureHead = ({ picture, children }: PictureHeadProps) => (
  <ImageBackground source={picture} style={styles.head} imageStyle={styles.picture}>
    {children}
  </ImageBackground>
);

const HEIGHT = Utils.scaleSize(200);

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: HEIGHT - Utils.scaleSize(54),
    overflow: 'hidden',
  },
  picture: { top: 'auto', width: '100%', height: HEIGHT },
});

/*
 * Holds the pieces that the buddy and the seller invitation pages share: a wide picture for the
 * top, and a row with a picture beside a title and a text. Both draw just what they are given and
 * keep no state.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { circle, WRow, WText, WView } from '@/ui/widgets';

export const Banner = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="cover" style={styles.banner} />
);

interface BenefitProps {
  /**
   * A ready element and not an image source, unlike what Banner takes.
   */
  picture: ReactNode;
  title: string;
  text: string;
}

/** Something that a programme offers. */
export const Benefit = ({ picture, title, text }: BenefitProps) => (
  <WRow dial={4}>
    <WView dial={5} style={styles.picture}>
      {picture}
    </WView>
    <WRow flex style={styles.entry}>
      <WView style={styles.dot} />
      <WView flex style={styles.texts}>
        <WText type="name" lines={0}>
          {title}
        </WText>
        <WText type="body" lines={0} color={Colors.gray}>
          {text}
        </WText>
      </WView>
    </WRow>
  </WRow>
);

/**
 * The banner's height is fixed, so `cover` crops a picture of other proportions instead of
 * distorting it.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: Utils.scaleSize(150) },
  picture: { width: '30%' },
  entry: { gap: Utils.scaleSize(8) },
  dot: { ...circle(6), marginTop: 8, backgroundColor: Colors.appleBlack },
  texts: { gap: Utils.scaleSize(3) },
});

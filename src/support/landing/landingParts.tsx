/*
 * Draws the two kinds of pressable tile on the landing page: a wide banner with a remote picture,
 * and a square-cornered row item with a drawing above its label. Both only report the press, and
 * the page decides where it leads.
 */
import { StyleSheet } from 'react-native';

import type { BannerImage } from '@/model/records/settings';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { picture, type PictureName } from '@/ui/assets/images/drawing';
import { Photo } from '@/ui/cards';
import { WText, WTouchable } from '@/ui/widgets';

interface BannerProps {
  /**
   * May be missing when the operator's list is short. The tile then keeps its height, colour and
   * press.
   */
  banner?: BannerImage;
  /** What it leads to, for screen readers. */
  name: string;
  /**
   * Given before scaling. Banner scales it itself, so a caller that passed a scaled size would
   * have it scaled twice.
   */
  height: number;
  onPress: () => void;
}

export const Banner = ({ banner, name, height, onPress }: BannerProps) => (
  <WTouchable onPress={onPress} accessibilityLabel={name}>
    <Photo
      uri={banner?.value}
      resizeMode="contain"
      style={[styles.banner, { height: Utils.scaleSize(height) }]}
    />
  </WTouchable>
);

interface ShortcutProps {
  label: string;
  picture: PictureName;
  onPress: () => void;
}

/**
 * Worked out once when the module loads and shared by all shortcuts, as both width and height.
 */
const PICTURE = Utils.scaleSize(56);

/**
 * The picture prop is renamed to name because the imported picture function, which turns that name
 * into a drawing, is needed in the body.
 */
export const Shortcut = ({ label, picture: name, onPress }: ShortcutProps) => (
  <WTouchable flex dial={5} onPress={onPress} style={styles.shortcut}>
    <Artwork drawing={picture(name)} width={PICTURE} height={PICTURE} />
    <WText type="label">{label}</WText>
  </WTouchable>
);

const styles = StyleSheet.create({
  banner: { width: '100%', borderRadius: 14, backgroundColor: Colors.lightPurple },
  shortcut: {
    gap: Utils.scaleSize(8),
    height: Utils.scaleSize(130),
    borderRadius: 14,
    backgroundColor: Colors.lightPurple,
  },
});

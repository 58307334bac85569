/*
 * Draws a highlighted notice and bulleted lists of rules for the products of a catalogue. The
 * notice comes first, then the general rules if the caller asks for them, then the image rules,
 * which are always shown. The texts are constants here, and nothing is read from the store or the
 * server. Both the notice and the single bullet are exported, so they can also be used without the
 * lists.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

const general = [
  'You can add minimum 1 and maximum 9 products to create a catalog.',
  'Upload the products from the same category that you have chosen.',
];

const forImages = [
  'Images with text/Watermark are not acceptable in primary images.',
  'Product image should not have any text.',
  'Images should be in Jpeg or png format only.',
  'Please add solo product image without any props.',
];

export const Notice = ({ children }: { children: string }) => (
  <WRow dial={4} style={styles.notice}>
    {Images.InfoYellowIcon}
    <WText type="label" lines={0} style={styles.text}>
      {children}
    </WText>
  </WRow>
);

interface BulletProps {
  color?: ColorValue;
  children: ReactNode;
}

/**
 * The colour goes to the dot as well as to the text, so that the two can't differ.
 */
export const Bullet = ({ color, children }: BulletProps) => (
  <WRow style={styles.bullet}>
    <WText type="body" color={color} style={styles.dot}>
      {'\u2022'}
    </WText>
    <WText type="body" lines={0} color={color} style={styles.text}>
      {children}
    </WText>
  </WRow>
);

/**
 * Each rule's text is also its key, so a list must not hold the same text twice.
 */
const Rules = ({ title, rules }: { title: string; rules: string[] }) => (
  <WView style={styles.rules}>
    <WText type="name" accessibilityRole="header">
      {title}
    </WText>
    {rules.map((rule) => (
      <Bullet key={rule}>{rule}</Bullet>
    ))}
  </WView>
);

/** What keeps a product from being rejected. */
export const Guidelines = ({ withGeneral }: { withGeneral?: boolean }) => (
  <WView style={styles.guidelines}>
    <Notice>Follow guidelines to reduce quality check failure</Notice>
    {withGeneral && <Rules title="General Guidelines" rules={general} />}
    <Rules title="Image Guidelines" rules={forImages} />
  </WView>
);

/**
 * Only the text may shrink: a long rule wraps beside its dot, which keeps its width.
 */
const styles = StyleSheet.create({
  guidelines: { gap: Utils.scaleSize(12) },
  rules: { gap: Utils.scaleSize(4) },
  notice: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(10),
    borderWidth: 1,
    borderColor: Colors.mediumYellow,
    borderRadius: 8,
    backgroundColor: Colors.lightYellow,
  },
  bullet: { gap: Utils.scaleSize(6) },
  dot: { flexShrink: 0 },
  text: { flexShrink: 1 },
});

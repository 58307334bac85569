/*
 * Draws a round badge in a given colour, with a label or, when there is none, a shopping bag.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images, inkOn, textSize } from '@/ui/assets';
import { circle, WText, WView } from '@/ui/widgets';

import type { Badge } from './badges';

/**
 * Sets both the circle and the limit for the label: 60 / 6.5 is about 9.2 before scaling.
 */
const SIZE = 60;

/** The longest words just fit into the circle. */
const LABEL_SIZE = Math.min(textSize(9), Utils.scaleSize(SIZE) / 6.5);

interface OrderBadgeProps extends Badge {
  /** Stands above the label. */
  icon?: ReactElement;
}

/**
 * The bag has no words, so the badge describes itself to screen readers in that case. The label
 * ignores the system's font scale, since larger letters would outgrow the circle.
 */
export const OrderBadge = ({ color, label, icon }: OrderBadgeProps) => (
  <WView
    dial={5}
    backgroundColor={color}
    {...(!label && {
      accessibilityRole: 'image',
      accessibilityLabel: 'The shop collects the payment',
    })}
    style={styles.badge}
  >
    {icon}
    {label ? (
      <WText
        type="name"
        center
        lines={2}
        maxFontSizeMultiplier={1}
        fontSize={LABEL_SIZE}
        letterSpacing={-0.2}
        color={inkOn(color)}
      >
        {label}
      </WText>
    ) : (
      Images.ShoppingBag
    )}
  </WView>
);

const styles = StyleSheet.create({
  badge: { ...circle(SIZE), gap: Utils.scaleSize(2) },
});

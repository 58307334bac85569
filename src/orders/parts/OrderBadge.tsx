import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images, inkOn, textSize } from '@/ui/assets';
import { circle, WText, WView } from '@/ui/widgets';

import type { Badge } from './badges';

/** In small circles, long words would reach over the edge. */
const sizeOf = (label: string) => (/\w{9}/.test(label) ? 9 : textSize(9));

interface OrderBadgeProps extends Badge {
  /** Stands above the label. */
  icon?: ReactElement;
}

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
        fontSize={sizeOf(label)}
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
  badge: { ...circle(60), gap: Utils.scaleSize(2) },
});

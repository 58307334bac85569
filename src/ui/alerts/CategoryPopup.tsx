/*
 * Shows whatever it gets as `component` on an alert card, under a row with a title and a cross.
 * The cross and the back button both call onClose, while a tap beside the card has no effect. The
 * caller owns `visible` and has to clear it in onClose.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

import { AlertLayer } from './AlertLayer';

interface CategoryPopupProps {
  visible?: boolean;
  popupTitle?: string;
  onClose?: () => void;
  component?: ReactNode;
}

export const CategoryPopup = ({ visible, popupTitle, onClose, component }: CategoryPopupProps) => (
  <AlertLayer visible={visible} label={popupTitle} onBack={onClose} cardStyle={styles.card}>
    <WRow spaceBetween dial={4} style={styles.top}>
      <WText type="heading" accessibilityRole="header" style={styles.title}>
        {popupTitle}
      </WText>
      <WTouchable
        padding={Utils.scaleSize(8)}
        onPress={() => onClose?.()}
        accessibilityLabel="Close"
      >
        {Images.CrossIcon}
      </WTouchable>
    </WRow>
    {component}
  </AlertLayer>
);

/**
 * The card's 65% replaces the 90% of AlertLayer, whose own style comes first. A long title shrinks
 * rather than pushing the cross out of the row.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '65%', alignItems: 'center' },
  top: { width: '100%', marginBottom: Utils.scaleSize(8) },
  title: { flexShrink: 1 },
});

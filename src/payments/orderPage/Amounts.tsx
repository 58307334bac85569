/*
 * Offers two independent pieces for showing money: a row with a label and its amount, and a
 * section that stays folded until its heading is pressed. The row only formats what it is given.
 * The section keeps its own open state, so several on one page open and close separately.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { priceText } from '@/orders/rules';
import { Utils } from '@/services/utils';
import type { Amount } from '@/state/records/money';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView, type WTextProps } from '@/ui/widgets';

/**
 * Label and amount may both be undefined, so a caller can pass fields of a record that is still
 * incomplete. The type sets the text style on both sides.
 */
interface AmountLineProps {
  label: string | undefined;
  amount: Amount | undefined;
  type?: WTextProps['type'];
}

/**
 * The label may shrink and wrap to two lines while the amount may not shrink, so a long label
 * gives way and the figure keeps its width.
 */
export const AmountLine = ({ label, amount, type = 'body' }: AmountLineProps) => (
  <WRow dial={4} spaceBetween style={styles.line}>
    <WText type={type} lines={2} style={styles.label}>
      {label}
    </WText>
    <WText type={type} style={styles.amount}>
      {priceText(amount)}
    </WText>
  </WRow>
);

/** Amounts that show when their heading is pressed. */
export function Folded({ title, children }: { title: string; children: ReactNode }) {
  // Closed content is not mounted at all, so any state inside the children starts afresh at each
  // opening.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <WView>
      <WTouchable
        onPress={() => setIsOpen(!isOpen)}
        aria-expanded={isOpen}
        accessibilityLabel={title}
        style={styles.header}
      >
        <WText type="name" color={Colors.primary}>
          {title}
        </WText>
        {isOpen ? <WView style={styles.minus} /> : Images.PurplePlusIconSmall}
      </WTouchable>
      {isOpen && <WView style={styles.content}>{children}</WView>}
    </WView>
  );
}

/**
 * The minus sign is a plain coloured bar, while the plus sign is an image.
 */
const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(12) },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Utils.scaleSize(12),
    borderRadius: 8,
    backgroundColor: Colors.backgroundPurple,
  },
  minus: { width: Utils.scaleSize(8), height: 2, backgroundColor: Colors.primary },
  content: { gap: Utils.scaleSize(6), padding: Utils.scaleSize(12) },
});

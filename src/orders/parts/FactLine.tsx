/*
 * Sets a label and its value on one row, both in the same type and colour.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { WRow, WText, type WTextProps } from '@/ui/widgets';

/**
 * Of these, lines applies to the label alone.
 */
interface FactLineProps extends Pick<WTextProps, 'type' | 'color' | 'lines'> {
  label: string | undefined;
  value: string;
}

/** A name on the left, an amount or a short text on the right. */
export const FactLine = ({ label, value, type = 'body', color, lines = 2 }: FactLineProps) => (
  <WRow dial={4} spaceBetween style={styles.line}>
    <WText type={type} color={color} lines={lines} style={styles.label}>
      {label}
    </WText>
    <WText type={type} color={color} style={styles.value}>
      {value}
    </WText>
  </WRow>
);

/**
 * Only the label gives way when the row is narrow: a long name wraps or is cut, while the amount
 * keeps its width.
 */
const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(12) },
  label: { flexShrink: 1 },
  value: { flexShrink: 0 },
});

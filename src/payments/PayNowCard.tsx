import { StyleSheet } from 'react-native';

import type { Amount } from '@/model/records/money';
import { Colors } from '@/ui/assets';
import { WButton, WRow, WText, WView } from '@/ui/widgets';

interface PayNowCardProps {
  /** Rupees, shown as they are given. */
  total: Amount;
  onPayNow: () => void;
  caption?: string;
  label?: string;
  /** Greys the button. A press still counts, so that its page can tell what is missing. */
  disabled?: boolean;
  loading?: boolean;
}

/** The bar at the foot of a page that ends with a payment. */
export function PayNowCard({
  total,
  onPayNow,
  caption = 'Total Amount',
  label = Number(total) <= 0 ? 'CONFIRM' : 'PAY NOW',
  disabled,
  loading,
}: PayNowCardProps) {
  return (
    <WRow style={styles.bar}>
      <WView dial={5} style={styles.half}>
        <WText type="name">₹ {total}</WText>
        <WText type="note">{caption}</WText>
      </WView>
      <WButton
        label={label}
        isLoading={loading}
        onPress={onPayNow}
        containerStyle={[
          styles.half,
          { backgroundColor: disabled ? Colors.orderExpiredGrayColor : Colors.red },
        ]}
      />
    </WRow>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden', borderRadius: 26, backgroundColor: Colors.lighterGray },
  half: { flex: 1, minHeight: 52 },
});

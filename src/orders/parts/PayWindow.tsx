import { StyleSheet } from 'react-native';

import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

interface PayWindowProps {
  /** What is left of it, unless that doesn't concern the viewer. */
  time?: string | false;
  isCancelling?: boolean;
  onCancel: () => void;
}

/** How long an order waits for its payment, and the way to call it off. */
export const PayWindow = ({ time, isCancelling, onCancel }: PayWindowProps) => (
  <WRow dial={4} spaceBetween style={styles.line}>
    <WView>
      {!!time && (
        <WText type="label">
          Order expires in{' '}
          <WText type="label" color={Colors.red}>
            {time}
          </WText>
        </WText>
      )}
    </WView>
    <WTouchable accessibilityRole="link" onPress={onCancel}>
      <WText type="label" color={Colors.red} style={styles.link}>
        {isCancelling ? 'Loading...' : 'Cancel Order'}
      </WText>
    </WTouchable>
  </WRow>
);

const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', columnGap: 8 },
  link: { textDecorationLine: 'underline' },
});

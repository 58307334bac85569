/*
 * Shows the time left to pay for an order beside a link that cancels it. The rules come from
 * expiryLine, and the remaining seconds come from the parent, so no timer runs here and the
 * countdown moves only when new props arrive.
 */
import { StyleSheet } from 'react-native';

import { formatSeconds } from '@/services/dates';
import type { OrderRecord } from '@/state/records/orders';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { expiryLine, type Viewer } from './orderRules';

/**
 * A running cancellation changes just the link's text; what a further press does is up to the
 * parent.
 */
interface ExpiryLineProps {
  order: Partial<OrderRecord>;
  viewer: Viewer;
  secondsLeft: number;
  isCancelling: boolean;
  onCancel: () => void;
}

/** How long an order waits for its payment, and the way to call it off. */
export function ExpiryLine({ order, viewer, secondsLeft, ...cancel }: ExpiryLineProps) {
  // Without the right to cancel the whole line goes, countdown included. With that right but no
  // time, the empty view on the left stays and keeps the link at the right edge.
  const { hasTime, canCancel } = expiryLine(order, viewer, secondsLeft);
  if (!canCancel) return null;
  return (
    <WRow dial={4} spaceBetween>
      <WView>
        {hasTime && (
          <WText type="label">
            Order expires in{' '}
            <WText type="label" color={Colors.red}>
              {formatSeconds(secondsLeft)}
            </WText>
          </WText>
        )}
      </WView>
      <WTouchable accessibilityRole="link" onPress={cancel.onCancel}>
        <WText type="label" color={Colors.red} style={styles.link}>
          {cancel.isCancelling ? 'Loading...' : 'Cancel Order'}
        </WText>
      </WTouchable>
    </WRow>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });

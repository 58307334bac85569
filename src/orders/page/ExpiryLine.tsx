import { StyleSheet } from 'react-native';

import { formatSeconds } from '@/services/dates';
import type { OrderRecord } from '@/state/records/orders';
import { Colors } from '@/ui/assets';
import { Countdown, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { expiryLine, type Viewer } from './orderRules';

interface LineProps {
  order: Partial<OrderRecord>;
  viewer: Viewer;
  isCancelling: boolean;
  onCancel: () => void;
}

function Line({
  order,
  viewer,
  secondsLeft,
  isCancelling,
  onCancel,
}: LineProps & { secondsLeft: number }) {
  const { hasTime, canCancel } = expiryLine(order, viewer, secondsLeft);
  if (!canCancel) return null;
  return (
    <WRow dial={4} spaceBetween style={styles.line}>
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
      <WTouchable accessibilityRole="link" onPress={onCancel}>
        <WText type="label" color={Colors.red} style={styles.link}>
          {isCancelling ? 'Loading...' : 'Cancel Order'}
        </WText>
      </WTouchable>
    </WRow>
  );
}

interface ExpiryLineProps extends LineProps {
  /** 0 while nothing is counted. */
  seconds: number;
  onEnd: () => void;
}

/** How long an order waits for its payment, and the way to call it off. */
export const ExpiryLine = ({ seconds, onEnd, ...line }: ExpiryLineProps) =>
  seconds > 0 ? (
    <Countdown key={seconds} seconds={seconds} onEnd={onEnd}>
      {(secondsLeft) => <Line {...line} secondsLeft={secondsLeft} />}
    </Countdown>
  ) : (
    <Line {...line} secondsLeft={0} />
  );

const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', columnGap: 8 },
  link: { textDecorationLine: 'underline' },
});

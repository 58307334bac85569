/*
 * Shows how long an order still waits for payment together with the means to cancel it. With
 * seconds above 0 a countdown feeds the remaining time to Line at each step; otherwise Line is
 * drawn once with 0.
 */
import type { OrderRecord } from '@/model/records/orders';
import { formatSeconds } from '@/services/dates';
import { Countdown } from '@/ui/widgets';

import { PayWindow } from '../parts/PayWindow';
import { expiryLine, type Viewer } from './orderRules';

interface LineProps {
  order: Partial<OrderRecord>;
  viewer: Viewer;
  isCancelling: boolean;
  onCancel: () => void;
}

function Line({ order, viewer, secondsLeft, ...props }: LineProps & { secondsLeft: number }) {
  // The rules are asked again for each new secondsLeft, so the offer to cancel can change while
  // the countdown runs. Without hasTime the window gets false in place of a time.
  const { hasTime, canCancel } = expiryLine(order, viewer, secondsLeft);
  return canCancel && <PayWindow {...props} time={hasTime && formatSeconds(secondsLeft)} />;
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

import { formatSeconds } from '@/services/dates';
import { Colors } from '@/ui/assets';
import { Countdown, WText } from '@/ui/widgets';

interface ExpiryLineProps {
  /** Missing for an order without a limit. */
  seconds: number | undefined;
  onExpire: () => void;
}

/** How long the buyer can think an order over. */
export const ExpiryLine = ({ seconds, onExpire }: ExpiryLineProps) =>
  seconds === 0 ? (
    <WText type="label" color={Colors.red}>
      Order expired
    </WText>
  ) : (
    <WText type="label">
      Order expires in{' '}
      {!!seconds && (
        <Countdown seconds={seconds} onEnd={onExpire}>
          {formatSeconds}
        </Countdown>
      )}
    </WText>
  );

import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

export const CancelNote = ({ reason }: { reason: string }) => (
  <WView dial={5}>
    <WText type="heading" color={Colors.red}>
      ORDER CANCELLED
    </WText>
    <WText type="body" center lines={0}>
      {reason}
    </WText>
  </WView>
);

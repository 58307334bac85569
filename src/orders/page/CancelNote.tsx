import type { OrderRecord } from '@/state/records/orders';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

interface CancelNoteProps {
  order: Partial<OrderRecord>;
  /** What it means to the viewer that one of the two sides cancelled the order. */
  byUser: string;
}

/** Why a cancelled order is over. */
export function CancelNote({ order: { cancelledBy }, byUser }: CancelNoteProps) {
  const reasons = {
    toviuser: byUser,
    deliverypartner: 'Order cancelled by Delivery Partner',
    orderexpired: 'Order cancelled due to order expiry',
  };
  return (
    <WView dial={5}>
      <WText type="heading" color={Colors.red}>
        ORDER CANCELLED
      </WText>
      <WText type="body" center lines={0}>
        {cancelledBy && reasons[cancelledBy]}
      </WText>
    </WView>
  );
}

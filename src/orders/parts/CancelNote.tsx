import type { OrderRecord } from '@/model/records/orders';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

interface CancelNoteProps {
  order: Partial<OrderRecord>;
  /** The viewer has done it himself. */
  isOwn?: boolean;
}

/** Outside of calls, either side can cancel an order. */
function byUser({ orderMode, vendorId }: Partial<OrderRecord>): string {
  if (orderMode === 'Offline') return 'Order Cancelled by user';
  return `Order cancelled by ${vendorId?.storeName ?? ''}`;
}

/** Why a cancelled order is over. */
export function CancelNote({ order, isOwn }: CancelNoteProps) {
  const { cancelledBy } = order;
  const reasons = {
    toviuser: isOwn ? 'Order cancelled by you' : byUser(order),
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

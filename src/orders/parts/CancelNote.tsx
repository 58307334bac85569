import type { OrderRecord } from '@/model/records/orders';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

interface CancelNoteProps {
  order: Partial<OrderRecord>;
  /** Says that one of the two sides cancelled it: the shop, where the page doesn't know better. */
  byUser?: string;
}

/** Why a cancelled order is over. */
export function CancelNote({ order: { cancelledBy, vendorId }, byUser }: CancelNoteProps) {
  const reasons = {
    toviuser: byUser ?? `Order cancelled by ${vendorId?.storeName ?? ''}`,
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

import type { ONDCOrderItem } from '@/model/records/ondcOrders';
import { priceText } from '@/orders/rules';

import { Fact } from './Fact';

/** What was ordered of one product. */
export const LineFacts = ({ line }: { line: ONDCOrderItem }) => (
  <>
    <Fact name="Product Name">{line.productName}</Fact>
    <Fact name="Net Weight">
      {line.weight} {line.weightUnit}
    </Fact>
    <Fact name="Quantity">{line.quantity?.count ?? 0}</Fact>
    <Fact name="Price">{priceText(line.discountedPrice)}</Fact>
  </>
);

/*
 * Lays out the facts of one order: its number and invoice, the customer, the address, the lines
 * and the amounts. TotalLine is exported separately, so that the dialog can keep the total in its
 * foot, apart from this content.
 */
import type { ONDCOrderDetailData, ONDCOrderItem } from '@/model/records/ondcOrders';
import { FactLine } from '@/orders/parts/FactLine';
import { goodsAmount, priceText } from '@/orders/rules';
import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { Colors } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

import { Fact } from '../Fact';
import { OrderLine } from './OrderLine';

/**
 * Missing and empty parts are dropped before joining, so no stray commas appear: "12 Hill Road",
 * no second line and "Pune" give "12 Hill Road, Pune". An order without an address gives an empty
 * text.
 */
const addressText = ({ address = {} }: ONDCOrderDetailData) =>
  [
    address.address_line1,
    address.address_line2,
    address.landmark,
    address.city,
    address.state,
    address.zipcode,
  ]
    .filter(Boolean)
    .join(', ');

async function onPressInvoice(address: string) {
  // A falsy result from openAddress means that the invoice couldn't be opened, and the alert is
  // the only sign the seller gets of it.
  if (!(await openAddress(address))) showAlert({ title: 'Something Went Wrong!!!' });
}

export function TotalLine({ details }: { details: ONDCOrderDetailData }) {
  const { orderAmount = 0, deliveryChargesValue = 0 } = details;
  // Only these two amounts enter the total, each counting as 0 if it is undefined. Tax and packing
  // fee are listed among the facts but aren't added here.
  const total = goodsAmount([{ price: orderAmount }, { price: deliveryChargesValue }]);
  return <FactLine type="name" label="Total Amount" value={priceText(total)} />;
}

interface OrderFactsProps {
  details: ONDCOrderDetailData;
  lines: ONDCOrderItem[];
  onPressPicture: (pictures: string[]) => void;
}

/** Who has ordered what, and for how much. */
export function OrderFacts({ details, lines, onPressPicture }: OrderFactsProps) {
  // As a constant it stays narrowed to a string inside the onPress closure, which a property read
  // from details would not.
  const { invoiceUrl } = details;
  return (
    <>
      <WRow dial={4} spaceBetween>
        <Fact name="Order Id">{details.orderId}</Fact>
        {!!invoiceUrl && (
          <WTouchable accessibilityRole="link" onPress={() => void onPressInvoice(invoiceUrl)}>
            <WText type="label" color={Colors.primary} style={{ textDecorationLine: 'underline' }}>
              Invoice
            </WText>
          </WTouchable>
        )}
      </WRow>
      <Fact name="Customer Name">{details.customerName}</Fact>
      <Fact name="Customer Number">{details.phone}</Fact>
      <Fact name="Address">{addressText(details)}</Fact>
      {lines.map((line, index) => (
        <OrderLine key={index} line={line} onPressPicture={onPressPicture} />
      ))}
      <FactLine label="Order Amount" value={priceText(details.orderAmount)} />
      <FactLine label="Delivery Amount" value={priceText(details.deliveryChargesValue)} />
      <FactLine label="Tax" value={priceText(details.tax)} />
      <FactLine label="Packing Fee" value={priceText(details.packingCharges)} />
    </>
  );
}

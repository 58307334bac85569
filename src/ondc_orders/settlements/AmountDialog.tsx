/*
 * Lists the parts of one settlement as lines of text and closes with a band that names the
 * calculation. It holds no state: the row comes from the parent, and the derived sums come from
 * `settlementAmounts`.
 */
import { StyleSheet } from 'react-native';

import type { ONDCSettlement } from '@/model/records/ondcOrders';
import { FactLine } from '@/orders/parts/FactLine';
import { priceText } from '@/orders/rules';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

import { OrderDialog } from '../OrderDialog';
import { commissionOf, orderTotal, settlementAmount } from './settlementAmounts';

interface AmountDialogProps {
  visible: boolean;
  /**
   * The sums are worked out at each render, even while `visible` is false, so a row with nothing
   * but an `_id` must be bearable here. For an order of 100 with 20 for shipping the total is 120;
   * at a rate of 0.05 and with taxes of 1 and 1 the commission is 120 * 0.05 + 2 = 8.
   */
  row: ONDCSettlement;
  onClose: () => void;
}

/** How the amount of a settlement comes about. */
export const AmountDialog = ({ visible, row, onClose }: AmountDialogProps) => (
  <OrderDialog visible={visible} title="Settlement Amount" onClose={onClose}>
    <FactLine label="Total Item(s) Amount" value={priceText(row.orderAmount)} />
    <FactLine label="ONDC Comission(5% + Taxes)" value={priceText(commissionOf(row))} />
    <FactLine label="Delivery Charges" value={priceText(row.shippingAmount)} />
    <FactLine label="Total Order Value" value={priceText(orderTotal(row))} />
    <FactLine label="Additional Deductions" value={priceText(row.additionalCharges)} />
    <FactLine type="name" label="Settlement Amount" value={priceText(settlementAmount(row))} />
    <WView style={styles.band}>
      <WText type="name" center lines={0} color={Colors.white}>
        Settlement Amount Calculation
      </WText>
      <WText type="label" center lines={0} color={Colors.white}>
        Total Order Value - ONDC Comission(5% + Taxes)
      </WText>
    </WView>
  </OrderDialog>
);

const styles = StyleSheet.create({
  band: {
    gap: 2,
    marginTop: Utils.scaleSize(8),
    padding: Utils.scaleSize(10),
    borderRadius: 8,
    backgroundColor: Colors.primary,
  },
});

/*
 * Shows the order behind a settlement in a dialog, with the customer, the ordered lines and the
 * sums. It takes the order from the settlement slice through `connect`, while the parent decides
 * on visibility and passes the way to read again. `renderContent` chooses between a spinner, the
 * order and a failure, and `renderOrder` builds the order once its details are there.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCOrderDetailData, ONDCOrderItem } from '@/model/records/ondcOrders';
import { FactLine } from '@/orders/parts/FactLine';
import { priceText, rupees } from '@/orders/rules';
import { Utils } from '@/services/utils';
import { settlementSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WText, WView } from '@/ui/widgets';

import { Fact } from '../Fact';
import { LineFacts } from '../LineFacts';
import { DialogSpinner, OrderDialog } from '../OrderDialog';

/**
 * Of the request's status just the message is taken, which serves as the reason when the order
 * could not be read.
 */
const connector = connect((state: RootState) => {
  const fields = settlementSlice.read(state);
  return {
    details: fields[AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DETAILS],
    lines: fields[AppConstants.SETTLEMENT_ONDC_SINGLE_ORDER_DATA],
    isLoading: fields[AppConstants.SETTLEMENT_ONDC_ORDER_DETAILS_LOADING],
    problem: fields[AppConstants.SETTLEMENT_ONDC_REQUEST_STATUS].message,
  };
});

/**
 * Without a building there is no address, even if the other parts are known. Otherwise 'rose
 * villa', 'Hill Road' and '400050' become 'Rose villa Hill Road 400050'; the defaults keep a
 * missing part from being printed as 'undefined'.
 */
function addressText({ address: { address } = {} }: ONDCOrderDetailData) {
  const { building, locality = '', area_code = '' } = address ?? {};
  if (!building) return '';
  return `${upperFirst(building)} ${locality} ${area_code}`;
}

interface SettledOrderProps extends ConnectedProps<typeof connector> {
  visible: boolean;
  /**
   * Has to read the same order again, since the dialog itself doesn't know which one was asked
   * for.
   */
  onRetry: () => void;
  onClose: () => void;
}

/** What was ordered, by whom and for how much. */
class SettledOrderView extends Component<SettledOrderProps> {
  /**
   * The position serves as the key: the lines are shown in the order in which they came and are
   * replaced as a whole by the next read.
   */
  renderLine = (line: ONDCOrderItem, index: number) => (
    <WView key={index} style={styles.line}>
      <LineFacts line={line} />
    </WView>
  );

  renderOrder() {
    const { details, lines } = this.props;
    const { orderAmount, deliveryChargesValue } = details;
    // Both amounts pass through `rupees` before they are added, so that numbers are summed and not
    // texts joined: 250 and 40 make 290.
    const total = rupees(orderAmount) + rupees(deliveryChargesValue);
    return (
      <>
        <Fact name="Order Id">{details.orderId}</Fact>
        <Fact name="Customer Name">{details.customerName}</Fact>
        <Fact name="Customer Number">{details.phone}</Fact>
        <Fact name="Address">{addressText(details)}</Fact>
        {lines.map(this.renderLine)}
        <FactLine label="Order amount (Inclusive Of All Tax)" value={priceText(orderAmount)} />
        <FactLine label="Delivery charges" value={priceText(deliveryChargesValue)} />
        <WView style={styles.total}>
          <FactLine
            type="name"
            color={Colors.white}
            label="Total Amount"
            value={priceText(total)}
          />
        </WView>
        <WText type="note" lines={0} color={Colors.red}>
          *Marked item(s) are requested for return/replacement.
        </WText>
      </>
    );
  }

  renderContent() {
    const { details, isLoading, problem, onRetry } = this.props;
    // The spinner has to come first. The details are emptied when a read begins, so without this
    // check the dialog would report a failure while the reply is still on its way.
    if (isLoading) return <DialogSpinner />;
    if (!isEmptyObject(details)) return this.renderOrder();
    return <Failure what="This order" reason={problem} onRetry={onRetry} />;
  }

  override render() {
    const { visible, onClose } = this.props;
    return (
      <OrderDialog visible={visible} title="View Order" onClose={onClose}>
        {this.renderContent()}
      </OrderDialog>
    );
  }
}

export const SettledOrder = connector(SettledOrderView);

const styles = StyleSheet.create({
  line: {
    padding: Utils.scaleSize(8),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 8,
  },
  total: { padding: Utils.scaleSize(8), borderRadius: 8, backgroundColor: Colors.primary },
});

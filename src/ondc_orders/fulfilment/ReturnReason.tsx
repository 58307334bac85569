/*
 * Lets the seller pick one of five fixed reasons and then reports the order as RTO-Initiated. The
 * choice lives in the orders slice, not in the component, and the submit call does not pass it
 * along. When the call settles, the dialog closes, and the parent is told only if it succeeded.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { RadioList } from '@/ui/forms';
import { MainButton, WView } from '@/ui/widgets';

import type { DialogProps } from '../dialogs';
import { Fact } from '../Fact';
import { updateONDCDeliveryStatus } from '../ONDCOrderActions';
import { OrderDialog } from '../OrderDialog';

const { ORDERS_ONDC_RTO_REASON: REASON } = AppConstants;

const connector = connect(
  (state: RootState) => {
    // This mapping runs whether or not the dialog is open, so the order field must hold an object
    // at all times: reading orderId from undefined would throw.
    const fields = ondcOrdersSlice.read(state);
    return {
      orderId: fields[AppConstants.ORDERS_ONDC_ORDER_ITEM].orderId,
      reason: fields[REASON],
      isSending: fields[AppConstants.ORDERS_ONDC_DELIVERY_STATUS_LOADING],
    };
  },
  { updateONDCDeliveryStatus, updateOrdersONDCUIConstraints },
);

/**
 * The texts are themselves the values: the chosen one is stored word for word under REASON.
 */
export const returnReasons = [
  'Address not found',
  'Buyer not found or cannot be contacted',
  'Buyer does not want product any more',
  'Buyer refused to accept delivery',
  'Buyer not available at location',
] as const;

interface ReturnReasonProps extends DialogProps, ConnectedProps<typeof connector> {}

/** Asks why an order comes back to the shop. */
class ReturnReasonView extends Component<ReturnReasonProps> {
  onChoose = (reason: string) => this.props.updateOrdersONDCUIConstraints({ [REASON]: reason });

  onPressSubmit = async () => {
    const isSent = await this.props.updateONDCDeliveryStatus(true, 'RTO-Initiated');
    this.props.close('returnReason');
    if (isSent) this.props.onChanged();
  };

  override render() {
    // While isSending is true the radio list ignores touches, so the reason cannot change under a
    // running request.
    const { open, close, orderId, reason, isSending } = this.props;
    return (
      <OrderDialog
        visible={open.includes('returnReason')}
        title="Select Reason"
        isBusy={isSending}
        onClose={() => close('returnReason')}
        foot={
          <MainButton
            label="Submit"
            isLoading={isSending}
            onPress={() => void this.onPressSubmit()}
          />
        }
      >
        <Fact name="Order Id">{orderId}</Fact>
        <WView pointerEvents={isSending ? 'none' : 'auto'}>
          <RadioList options={returnReasons} value={reason} onChange={this.onChoose} />
        </WView>
      </OrderDialog>
    );
  }
}

export const ReturnReason = connector(ReturnReasonView);

/*
 * Shows one order in a dialog and offers the steps that its status allows: accepting it, starting
 * its pickup, or cancelling it wholly or in part. The order, its lines and the loading flags come
 * from the orders slice, and the actions that change them are dispatched from here. Which dialog
 * follows is left to the parent through show and close. Accepting and cancelling share one busy
 * state, so that neither can be started while the other runs.
 */
import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { InvoiceAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { MainButton, SideButton, WRow, WView } from '@/ui/widgets';

import type { DialogProps } from '../dialogs';
import { cancelOrder, getSingleONDCOrderDetails, updateONDCOrderStatus } from '../ONDCOrderActions';
import { DialogSpinner, OrderDialog } from '../OrderDialog';
import { hasCourierStep, isActiveLine } from '../orderRules';
import { OrderFacts, TotalLine } from './OrderFacts';

const connector = connect(
  (state: RootState) => {
    const fields = ondcOrdersSlice.read(state);
    return {
      details: fields[AppConstants.ORDERS_ONDC_SINGLE_ORDER_DETAILS],
      lines: fields[AppConstants.ORDERS_ONDC_SINGLE_ORDER_DATA],
      isLoading: fields[AppConstants.ORDERS_ONDC_ORDER_DETAILS_LOADING],
      isAccepting: fields[AppConstants.ORDERS_ONDC_UPDATE_LOADING],
      isCancelling: fields[AppConstants.ORDERS_ONDC_ORDER_CANCEL_LOADING],
    };
  },
  {
    cancelOrder,
    getSingleONDCOrderDetails,
    updateONDCOrderStatus,
    updateOrdersONDCUIConstraints,
  },
);

interface OrderDetailProps extends DialogProps, ConnectedProps<typeof connector> {
  onPressPicture: (pictures: string[]) => void;
}

/** All of one order, and what its seller can do about it. */
class OrderDetailView extends Component<OrderDetailProps> {
  onPressAccept = async () => {
    // Taken before the request, so that the answer can tell whether this order's dialog is still
    // the one on screen.
    const isOpen = this.props.watch('detail');
    // The argument separates accepting from packing, for which the hand-over passes true to the
    // same action. After a failure the dialog stays as it is and the list isn't told.
    if (!(await this.props.updateONDCOrderStatus(false))) return;
    if (isOpen()) this.props.show('deliveryChoice');
    // The list has to hear of the acceptance even if the seller has closed the dialog meanwhile,
    // so this doesn't depend on isOpen.
    this.props.onChanged();
  };

  onPressPartialCancel = () => {
    // The choice is kept in the slice and would outlive the dialog. Without this reset, products
    // ticked earlier, perhaps for another order, would still be chosen.
    this.props.updateOrdersONDCUIConstraints({
      [AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_ITEMS]: [],
    });
    this.props.show('partialCancellation');
  };

  onConfirmCancel = () => {
    // Only the question closes. The detail dialog was opened beneath it and stays, where the
    // Cancel button shows the progress.
    this.props.close('cancellation');
    void this.props.cancelOrder();
  };

  renderMainButton(isBusy: boolean) {
    const { details, lines, isAccepting } = this.props;
    const { ondcOrderStatus: status = '', orderDeliveryMode } = details;
    // A new order whose lines are all inactive has nothing left to accept, so it gets no button.
    if (status === 'Created' && lines.some(isActiveLine)) {
      return (
        <MainButton
          label="Accept"
          color={Colors.darkGreen}
          disabled={isBusy && !isAccepting}
          isLoading={isAccepting}
          onPress={() => void this.onPressAccept()}
        />
      );
    }
    // A pickup can be started only while no delivery mode is recorded on the order; once there is
    // one, the button is gone.
    if (!['Accepted', 'In-progress'].includes(status) || orderDeliveryMode) return null;
    return (
      <MainButton
        label="Initiate Pickup"
        disabled={isBusy}
        onPress={() => this.props.show('detail', 'deliveryChoice')}
      />
    );
  }

  renderCancelButtons(isBusy: boolean) {
    const { details, lines, isCancelling } = this.props;
    const { ondcOrderStatus: status } = details;
    const [first, ...others] = lines.filter(isActiveLine);
    // There must be something to keep as well as something to cancel. One active line of 1 can't
    // be divided, but one line of 3 can, and so can two lines of 1 each. A missing count becomes
    // NaN, which isn't greater than 1, so it counts as indivisible.
    const isDivisible = others.length > 0 || Number(first?.quantity?.count) > 1;
    // Once either of these courier steps is found, the order can no longer be cancelled as a
    // whole. The partial button doesn't look at it and depends on the status Created instead.
    const isWithCourier = hasCourierStep(details, 'parcel_picked_up', 'courier_assigned');
    return (
      <WRow style={styles.buttons}>
        {status !== 'Cancelled' && !isWithCourier && (
          <WView flex>
            <SideButton
              label="Cancel"
              color={Colors.darkRed}
              disabled={isBusy && !isCancelling}
              isLoading={isCancelling}
              onPress={() => this.props.show('detail', 'cancellation')}
            />
          </WView>
        )}
        {status === 'Created' && isDivisible && (
          <WView flex>
            <SideButton
              label="Partial Cancel"
              color={Colors.darkRed}
              disabled={isBusy}
              onPress={this.onPressPartialCancel}
            />
          </WView>
        )}
      </WRow>
    );
  }

  renderContent() {
    const { details, lines, isLoading } = this.props;
    // Loading is checked first, because details that are still on their way may be empty and would
    // otherwise show up as a failure.
    if (isLoading) return <DialogSpinner />;
    if (isEmptyObject(details)) {
      return (
        <Failure what="This order" onRetry={() => void this.props.getSingleONDCOrderDetails()} />
      );
    }
    return (
      <OrderFacts details={details} lines={lines} onPressPicture={this.props.onPressPicture} />
    );
  }

  /**
   * In the cancellation alert the roles are turned round: proceeding is NO and keeps the order,
   * while discarding is YES and cancels it. Exchanging the two handlers would cancel orders for
   * sellers who said no. The foot is left out while there are no details, since its buttons depend
   * on the order's status.
   */
  override render() {
    const { open, close, details, isAccepting, isCancelling } = this.props;
    // Each button that can spin excludes its own flag from its disabled state, so the running one
    // shows its spinner while the others are blocked.
    const isBusy = isAccepting || isCancelling;
    return (
      <>
        <OrderDialog
          visible={open.includes('detail')}
          title="View Order"
          isBusy={isBusy}
          onClose={() => close('detail')}
          foot={
            !isEmptyObject(details) && (
              <>
                <TotalLine details={details} />
                {this.renderMainButton(isBusy)}
                {this.renderCancelButtons(isBusy)}
              </>
            )
          }
        >
          {this.renderContent()}
        </OrderDialog>
        <InvoiceAlert
          isModalVisible={open.includes('cancellation')}
          isFailed
          description="Are you sure you want to cancel this order?"
          proceedText="NO"
          onPressProceed={() => close('cancellation')}
          discardTxt="YES"
          OnPressDiscard={this.onConfirmCancel}
          // It would press the right button.
          ignoresBack
        />
      </>
    );
  }
}

export const OrderDetail = connector(OrderDetailView);

const styles = StyleSheet.create({
  buttons: { gap: Utils.scaleSize(10) },
});

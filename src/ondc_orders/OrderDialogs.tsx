/*
 * Keeps the names of the open dialogs and moves between them, while the chosen order itself lives
 * in the orders slice. The methods that open a dialog for an order choose that order first,
 * because the actions work on whichever one is chosen. The dialogs are rendered all the time and
 * share the same `show`, `close` and `watch`, so each can open another or close itself. Work that
 * must wait for them is held back until the list of names is empty.
 */
import { Component, createRef } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCFulfilmentCode, ONDCSellerOrder } from '@/model/records/ondcOrders';
import { StillOpen } from '@/platform/StillOpen';
import type { ScreenProps } from '@/services/navigation';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';

import { HandOver } from './delivery/HandOver';
import { OrderDetail } from './detail/OrderDetail';
import { PartialCancel } from './detail/PartialCancel';
import { ProductPictures } from './detail/ProductPictures';
import type { DialogName, DialogProps } from './dialogs';
import { CourierInfo } from './fulfilment/CourierInfo';
import { DeliveryProof } from './fulfilment/DeliveryProof';
import { ReturnReason, returnReasons } from './fulfilment/ReturnReason';
import { chooseONDCOrder, getSingleONDCOrderDetails, reportONDCStep } from './ONDCOrderActions';

/**
 * With `forwardRef`, a ref on the connected component reaches the OrderDialogsView instance, so
 * its owner can call methods such as `openOrder`.
 */
const connector = connect(
  (state: RootState) => ({
    orderId: ondcOrdersSlice.read(state)[AppConstants.ORDERS_ONDC_ORDER_ID],
  }),
  {
    chooseONDCOrder,
    getSingleONDCOrderDetails,
    reportONDCStep,
    updateOrdersONDCUIConstraints,
  },
  undefined,
  { forwardRef: true },
);

interface OrderDialogsProps extends ConnectedProps<typeof connector> {
  navigation: ScreenProps<'OrdersONDC'>['navigation'];
  /** Something has changed that the list of orders shows. */
  onChanged: () => void;
}

interface State {
  open: DialogName[];
  /** Of the product that is looked at. */
  pictures: string[];
}

/** What a list of orders opens for one of them, from its details to its delivery. */
export class OrderDialogsView extends Component<OrderDialogsProps, State> {
  override state: State = { open: [], pictures: [] };

  private readonly stillOpen = createRef<true>();
  /**
   * Holds a single act: a second `whenClosed` before the dialogs are gone replaces the first.
   */
  private onClosed: (() => void) | undefined;

  /**
   * Checking after each update catches the last dialog however it was closed. Clearing the act
   * keeps later updates from running it again.
   */
  override componentDidUpdate() {
    if (this.state.open.length) return;
    this.onClosed?.();
    this.onClosed = undefined;
  }

  /** Acts at once, or as soon as no dialog is open. */
  whenClosed = (act: () => void) => {
    if (this.state.open.length) this.onClosed = act;
    else act();
  };

  /**
   * Replaces the whole list, so `show('detail')` also closes whatever else was open, and `show()`
   * closes everything.
   */
  show = (...open: DialogName[]) => this.setState({ open });

  /**
   * Filters the latest state, so two calls in a row both take effect: closing 'detail' in
   * ['detail', 'proof'] leaves ['proof'].
   */
  close = (...names: DialogName[]) =>
    this.setState(({ open }) => ({ open: open.filter((name) => !names.includes(name)) }));

  /**
   * Call it before waiting for a reply and the returned function afterwards. The order's id is
   * captured now, so the check fails once another order is chosen, the named dialog has closed or
   * the ref is no longer set.
   */
  watch = (name: DialogName) => {
    const { orderId } = this.props;
    return () =>
      Boolean(this.stillOpen.current) &&
      orderId === this.props.orderId &&
      this.state.open.includes(name);
  };

  /** Makes room for the alert that tells how a change went. What they show can be out of date then. */
  closeForAlert = () => this.close('detail', 'deliveryChoice', 'deliveryConfirmation');

  /**
   * Choosing comes first: it drops replies still due for an earlier order and sets the id that the
   * loading reads. The dialog opens without waiting for the details.
   */
  openOrder = (order: ONDCSellerOrder) => {
    this.props.chooseONDCOrder(order);
    void this.props.getSingleONDCOrderDetails();
    this.show('detail');
  };

  openProof = (order: ONDCSellerOrder) => {
    this.props.chooseONDCOrder(order);
    this.show('proof');
  };

  openCourier = (order: ONDCSellerOrder) => {
    this.props.chooseONDCOrder(order);
    // The list tells the network's couriers only.
    if (order.orderDeliveryMode !== 'OnNetworkDelivery') {
      void this.props.getSingleONDCOrderDetails();
    }
    this.show('courier');
  };

  /** The seller has said how far an order is. Resolves once the server knows or a dialog asks on. */
  onValueChange = async (order: ONDCSellerOrder, code: ONDCFulfilmentCode) => {
    // A delivery without a photo isn't reported yet; the proof dialog opens instead. With a photo
    // the step goes on to the server like others.
    if (code === 'Order-delivered' && !order.productDeliveryImage) return this.openProof(order);
    this.props.chooseONDCOrder(order);
    if (code === 'RTO-Initiated') {
      // Resets the reason to the first one before the dialog opens, so none picked for an earlier
      // order is sent with this one.
      this.props.updateOrdersONDCUIConstraints({
        [AppConstants.ORDERS_ONDC_RTO_REASON]: returnReasons[0],
      });
      return this.show('returnReason');
    }
    // Relies on the order having been chosen above. If the step fails, reportONDCStep has already
    // put the former one back, so the list needs no news.
    if (await this.props.reportONDCStep(order, code)) this.props.onChanged();
  };

  showPictures = (pictures: string[]) => {
    this.setState({ pictures });
    // This takes the place of the detail dialog, which is why closing the pictures shows 'detail'
    // again.
    this.show('pictures');
  };

  override render() {
    const { open, pictures } = this.state;
    const { navigation, onChanged } = this.props;
    const { show, close, watch } = this;
    const dialogs: DialogProps = { open, show, close, watch, onChanged };
    return (
      <>
        <StillOpen ref={this.stillOpen} />
        <OrderDetail {...dialogs} onPressPicture={this.showPictures} />
        <PartialCancel {...dialogs} />
        <ProductPictures
          visible={open.includes('pictures')}
          pictures={pictures}
          onClose={() => this.show('detail')}
        />
        <HandOver {...dialogs} navigation={navigation} />
        <DeliveryProof {...dialogs} />
        <ReturnReason {...dialogs} />
        <CourierInfo {...dialogs} navigation={navigation} />
      </>
    );
  }
}

export const OrderDialogs = connector(OrderDialogsView);

/*
 * Lets the shop add, change and follow orders while it talks with a buyer. The form's view is
 * local state, but what moves it comes from the store: the buyer's address, the order being
 * edited, a question under way and the list of orders. Changes of these are handled in
 * componentDidUpdate, and the outcomes of saving and deleting arrive through the two OnStatus
 * elements. Both routes can end in showSuccess, whichever comes first. After a save or a deletion
 * succeeds, tellOrders is called.
 */
import { Component, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { AddOrderModal, type OrderView } from '@/orders/call/AddOrderModal';
import { finishAgreed, tellOrders } from '@/orders/call/CallOrderActions';
import { isConfirming, leaveOrder, resetAddOrdersData } from '@/orders/call/confirmation';
import { OrderList } from '@/orders/call/OrderList';
import { Utils } from '@/services/utils';
import { addOrderSlice, shoppingSlice, updateAddOrderUIConstraints } from '@/state/slices';
import { OnStatus } from '@/state/statuses';
import type { SeenStatus } from '@/state/statuses/statusFeed';
import type { RootState } from '@/state/store';
import { ShortTip, WView } from '@/ui/widgets';

import { CallAddOrderBtn } from './CallAddOrderBtn';

/**
 * Missing data become '' and 0, so componentDidUpdate can compare the old and new values without
 * checks for undefined.
 */
function mapStateToProps(state: RootState) {
  const shopping = shoppingSlice.read(state);
  return {
    /** Tells whether the buyer has chosen an address. */
    state: shopping[AppConstants.SHOPPING_VENDOR_AGENTS_ADDRESS_DATA]?.address?.state ?? '',
    orders_length: shopping[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]?.order?.length ?? 0,
    isConfirming: isConfirming(state),
    is_edit_detail: addOrderSlice.read(state)[AppConstants.ADD_ORDER_EDIT_DATA]?._id,
  };
}

const connector = connect(mapStateToProps, {
  leaveOrder,
  resetAddOrdersData,
  tellOrders,
  updateAddOrderUIConstraints,
});

interface ShopOrdersProps {
  /** Whether the controls of the call show. */
  isButtonDisplay: boolean;
}

type Props = ShopOrdersProps & ConnectedProps<typeof connector>;

interface State {
  isOrderModalVisible: boolean;
  addOrderModalStatus: OrderView;
}

/** What the shop does about orders while it talks with a buyer. */
class ShopOrdersView extends Component<Props, State> {
  override state: State = { isOrderModalVisible: false, addOrderModalStatus: 'Add' };

  private readonly tip = createRef<ShortTip>();
  /** Whether the buyer was asked what stands in the form: he can answer an earlier question. */
  private isAsked = false;

  /**
   * Compares with the previous props so that each change acts once. An id that is new in
   * is_edit_detail opens the form, while the same id on a later update doesn't open it again.
   */
  override componentDidUpdate(previous: Props) {
    const { state, is_edit_detail, orders_length } = this.props;
    // Stays set once a question has been under way, even after isConfirming falls back to false;
    // openOrderModal resets it. It comes before the check of the orders, so a question and its
    // order seen in one update still count.
    this.isAsked ||= this.props.isConfirming;
    if (is_edit_detail && is_edit_detail !== previous.is_edit_detail) this.openOrderModal();
    else if (state && !previous.state) this.showForm();
    // The new order stands, although no answer to it may have come.
    if (orders_length > previous.orders_length && !is_edit_detail) this.showSuccess();
  }

  /**
   * The form's rows and askedOrder live in the store and would outlast this component, to turn up
   * in the next call.
   */
  override componentWillUnmount() {
    finishAgreed();
    this.props.resetAddOrdersData();
    this.props.updateAddOrderUIConstraints({ askedOrder: undefined });
  }

  /**
   * A form opened before the buyer had an address stands at 'Failed', and the address that arrives
   * turns it to 'Add'. A form at 'Success' is left as it is.
   */
  showForm() {
    if (this.state.addOrderModalStatus === 'Failed') this.setState({ addOrderModalStatus: 'Add' });
  }

  showSuccess() {
    // Without this check an order that answers an earlier question would mark a newly opened form
    // as done. Running twice for one order does no harm, as it sets the same value.
    if (this.isAsked) this.setState({ addOrderModalStatus: 'Success' });
  }

  openOrderModal() {
    // A form that has just opened hasn't been put to the buyer yet.
    this.isAsked = false;
    this.setState({
      isOrderModalVisible: true,
      addOrderModalStatus: this.props.state ? 'Add' : 'Failed',
    });
  }

  /**
   * Used alone for OK, where the order isn't left; closing the form also calls leaveOrder.
   */
  hideOrderModal = () => this.setState({ isOrderModalVisible: false });

  /** The rows go when the next order is begun: the form is in sight until it has slid away. */
  closeOrderModal = () => {
    this.hideOrderModal();
    this.props.leaveOrder();
  };

  /**
   * One order at a time: while one stands, a press shows the tip. Otherwise the old rows are
   * cleared before the form comes into sight.
   */
  onOrderPress = () => {
    if (this.props.orders_length) {
      this.tip.current?.show();
      return;
    }
    this.props.resetAddOrdersData();
    this.openOrderModal();
  };

  onOrderRecorded = ({ status, message }: SeenStatus) => {
    // A success without a message is passed over, so it neither changes the form nor tells the
    // buyer.
    if (status !== AppConstants.SUCCESS || !message) return;
    this.showSuccess();
    void this.props.tellOrders();
  };

  /**
   * Needs no message, unlike a saved order, and leaves the form's view alone.
   */
  onOrderDeleted = ({ status }: SeenStatus) => {
    if (status === AppConstants.SUCCESS) void this.props.tellOrders();
  };

  override render() {
    // The tip is rendered under the same condition under which onOrderPress shows it, so its ref
    // is filled when it is needed.
    return (
      <>
        <OnStatus
          slice={addOrderSlice}
          field={AppConstants.ADD_ORDER_REQUEST_STATUS}
          do={this.onOrderRecorded}
        />
        <OnStatus
          slice={addOrderSlice}
          field={AppConstants.DELETE_ORDER_REQUEST_STATUS}
          do={this.onOrderDeleted}
        />
        <WView flex pointerEvents="box-none">
          <OrderList isAgent isDisplay={this.props.isButtonDisplay} />
        </WView>
        {this.props.orders_length > 0 && (
          <ShortTip
            ref={this.tip}
            arrowDown
            isVideoCallOrder
            message="For order add, delete your current order"
            style={styles.tip}
          />
        )}
        <CallAddOrderBtn onPress={this.onOrderPress} />
        <AddOrderModal
          isModalVisible={this.state.isOrderModalVisible}
          modalView={this.state.addOrderModalStatus}
          label="ADD ORDER"
          closeModal={this.closeOrderModal}
          onClickOk={this.hideOrderModal}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  tip: { width: '60%', right: Utils.scaleSize(10), bottom: Utils.scaleSize(200) },
});

export const ShopOrders = connector(ShopOrdersView);

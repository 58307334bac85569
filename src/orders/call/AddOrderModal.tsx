/*
 * Shows the shop's order form during a call, or a notice in its place, and next to it an alert
 * about the balance. How to deliver and pay is held in the component's own state, while the
 * order's rows, count and weight live in the add-order slice, where the form of an order being
 * edited is filled in. Opening the modal sets the choice anew and clears the last outcome.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderChoice, OrderRecord } from '@/model/records/orders';
import { emptyStatus } from '@/state/requestStatus';
import { addOrderSlice, shoppingSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Images, Strings } from '@/ui/assets';
import { BaseModal } from '@/ui/widgets';

import { Successes } from '../vocabulary';
import { OrderForm } from './OrderForm';
import { OrderNotice } from './OrderNotice';

function mapStateToProps(state: RootState) {
  const form = addOrderSlice.read(state);
  const shopping = shoppingSlice.read(state);
  return {
    isUpdated: form[AppConstants.ADD_ORDER_REQUEST_STATUS].message === Successes.updated,
    edited: form[AppConstants.ADD_ORDER_EDIT_DATA],
    isBalanceInsufficient:
      shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_IS_BALANCE_INSUFFICIENT] ?? false,
    availabilityMessage: shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING],
  };
}

const connector = connect(mapStateToProps, { updateAddOrderUIConstraints });

export type OrderView = 'Add' | 'Failed' | 'Success';

interface AddOrderModalProps {
  isModalVisible: boolean;
  modalView: OrderView;
  label: string;
  closeModal: () => void;
  /** The buyer has no address yet, and the seller knows. */
  onClickOk: () => void;
}

type Props = AddOrderModalProps & ConnectedProps<typeof connector>;

const byTovi: OrderChoice = { deliveryType: 'tovi', paymentType: 'self' };

/**
 * Whatever is not Tovi's, a missing mode included, becomes 'self'. An order with 'ToviDelivery'
 * and no payment mode gives tovi and self.
 */
const choiceOf = ({ orderDeliveryMode, orderPaymentMode }: OrderRecord): OrderChoice => ({
  deliveryType: orderDeliveryMode === 'ToviDelivery' ? 'tovi' : 'self',
  paymentType: orderPaymentMode === 'ToviPayment' ? 'tovi' : 'self',
});

/** The shop's side of an order in a call. */
class AddOrderModalView extends Component<Props, OrderChoice> {
  override state: OrderChoice = byTovi;

  /**
   * Each step compares with the previous props. Without that, setting state or dispatching here
   * would trigger the next update again and again.
   */
  override componentDidUpdate(previous: Props) {
    const { edited, isModalVisible, modalView } = this.props;
    // Filling goes by _id, so a newer copy of the same order does not overwrite what was typed
    // since. It does not wait for the modal to open.
    if (edited && edited._id !== previous.edited?._id) this.fill(edited);
    const isOpened = isModalVisible && !previous.isModalVisible;
    // On closing, the choice stays: Tovi's delivery can bring the alert about the balance.
    if (isOpened || (isModalVisible && modalView !== previous.modalView)) {
      // A change of view while open resets the choice too, so what was picked in the form does not
      // outlast a notice.
      this.setState(edited ? choiceOf(edited) : byTovi);
    }
    if (isOpened) this.forgetOutcome();
  }

  /**
   * Without a quantity the number of items counts: two items and no orderQuantity give '2'. The
   * form holds text, so a price of 120 becomes '120', while 0 or a missing price leaves the field
   * empty. The weight is cleared, as it would be that of another order.
   */
  fill({ productItemList = [], orderQuantity = productItemList.length }: OrderRecord) {
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDERS]: productItemList.map(({ name, price }, index) => ({
        index,
        product_description: name,
        price: price ? String(price) : '',
      })),
      [AppConstants.ADD_ORDER_COUNT]: String(orderQuantity),
      [AppConstants.ADD_ORDER_WEIGHT]: undefined,
    });
  }

  /** Of the order before. */
  forgetOutcome() {
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_REQUEST_STATUS]: emptyStatus(),
    });
  }

  /**
   * setState merges, so a choice of delivery alone keeps the payment as it was. The cast merely
   * satisfies the type.
   */
  onChoose = (choice: Partial<OrderChoice>) => this.setState(choice as OrderChoice);

  /**
   * The balance stays marked as insufficient in the shopping slice, so the alert is closed by
   * taking back the delivery. Choosing 'tovi' again brings it back as long as the mark is set.
   */
  closeAlert = () => this.onChoose({ deliveryType: '' });

  renderView() {
    const { modalView, isUpdated } = this.props;
    switch (modalView) {
      case 'Add':
        return <OrderForm choice={this.state} onChoose={this.onChoose} />;
      case 'Failed':
        return (
          <OrderNotice
            icon={Images.AgentInvalidAddress}
            title={Strings.no_address_added}
            text={Strings.ask_user_to_add_address}
            onPress={this.props.onClickOk}
          />
        );
      case 'Success':
        // The title follows the message of the last request: it speaks of an update if that
        // matches the text for updated orders, and otherwise of a placed order.
        return (
          <OrderNotice
            icon={Images.AgentSuccessOrderPlaced}
            title={isUpdated ? Strings.order_updated : Strings.order_placed}
            onPress={this.props.closeModal}
          />
        );
    }
  }

  override render() {
    const { isModalVisible, modalView, label, isBalanceInsufficient } = this.props;
    // The alert stands beside the modal, not inside it, so that it can also appear while the modal
    // is closed.
    return (
      <>
        <BaseModal
          visible={isModalVisible}
          modalTitle={label}
          onClose={this.props.closeModal}
          useCustomHeight={modalView !== 'Add'}
          component={this.renderView()}
        />
        <CustomAlert
          isModalVisible={isBalanceInsufficient && this.state.deliveryType === 'tovi'}
          title="BALANCE INSUFFICIENT"
          description={this.props.availabilityMessage}
          isShowSingleBtn
          onPressSingleClose={this.closeAlert}
        />
      </>
    );
  }
}

export const AddOrderModal = connector(AddOrderModalView);

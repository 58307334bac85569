import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { tellCall } from '@/calls/callEvents';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { CallConfirmationMessage, OrderConfirmationStatus } from '@/state/records/calls';
import type { OrderItem } from '@/state/records/orders';
import { shoppingSlice, updateShoppingUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { ModalLayer, WButton, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { goodsAmount } from '../rules';

const {
  ORDER_CONFIRMATION_ACCEPTED,
  ORDER_CONFIRMATION_CANCELLED,
  ORDER_CONFIRMATION_PENDING,
  SHOPPING_VENDOR_CALLING_ALERT_DATA,
  SHOPPING_VENDOR_CALLING_CONFIRM_ALERT,
} = AppConstants;

const NO_MESSAGE: CallConfirmationMessage = {};

function mapStateToProps(state: RootState) {
  const shopping = shoppingSlice.read(state);
  return {
    isAsked: shopping[SHOPPING_VENDOR_CALLING_CONFIRM_ALERT] === ORDER_CONFIRMATION_PENDING,
    message: shopping[SHOPPING_VENDOR_CALLING_ALERT_DATA] ?? NO_MESSAGE,
  };
}

const connector = connect(mapStateToProps, { tellCall, updateShoppingUIConstraints });

interface State {
  isSending: boolean;
  hasFailed: boolean;
}

interface ItemRowProps {
  item: OrderItem;
  onRemove: () => void;
}

const ItemRow = ({ item: { name = '', price = 0 }, onRemove }: ItemRowProps) => (
  <WRow dial={4} style={styles.item}>
    <WTouchable onPress={onRemove} accessibilityLabel={`Remove ${name}`}>
      {Images.RemoveBtnIcon}
    </WTouchable>
    <WText type="body" lines={2} style={styles.name}>
      {name}
    </WText>
    <WText type="label">₹{price}</WText>
  </WRow>
);

/** Asks the buyer whether he wants the order that the shop has put together. */
class OrderDetailModalView extends Component<ConnectedProps<typeof connector>, State> {
  override state: State = { isSending: false, hasFailed: false };

  private sending = Promise.resolve();

  /** Answers go one after another. One that could not be sent changes nothing: it can be repeated. */
  answer(orderConfirmationStatus: OrderConfirmationStatus, removed?: OrderItem) {
    this.sending = this.sending.then(async () => {
      const { isAsked, message } = this.props;
      if (!isAsked) return;
      const productItemList = message.order?.productItemList?.filter((item) => item !== removed);
      const reply = {
        ...message,
        order: { ...message.order, productItemList },
        orderConfirmationStatus,
      };
      this.setState({ isSending: true, hasFailed: false });
      const isSent = await this.props.tellCall(reply);
      this.setState({ isSending: false, hasFailed: !isSent });
      // The shop can have sent another order meanwhile.
      if (isSent && message === this.props.message) this.keep(reply);
    });
  }

  /** The question stays as long as the buyer only takes items out. */
  keep(reply: CallConfirmationMessage) {
    const isOpen = reply.orderConfirmationStatus === ORDER_CONFIRMATION_PENDING;
    this.props.updateShoppingUIConstraints({
      [SHOPPING_VENDOR_CALLING_ALERT_DATA]: isOpen ? reply : undefined,
      [SHOPPING_VENDOR_CALLING_CONFIRM_ALERT]: isOpen && ORDER_CONFIRMATION_PENDING,
    });
  }

  confirmOrder = () => this.answer(ORDER_CONFIRMATION_ACCEPTED);

  closeModal = () => this.answer(ORDER_CONFIRMATION_CANCELLED);

  removeOrder = (item: OrderItem) => this.answer(ORDER_CONFIRMATION_PENDING, item);

  renderItems(items: OrderItem[]) {
    return (
      <ScrollView style={styles.items}>
        {items.map((item, position) => (
          <WView key={position} style={position > 0 && styles.line}>
            <ItemRow item={item} onRemove={() => this.removeOrder(item)} />
          </WView>
        ))}
      </ScrollView>
    );
  }

  renderButtons() {
    const { isSending } = this.state;
    return (
      <WRow style={styles.buttons}>
        <WButton
          label="YES"
          isLoading={isSending}
          onPress={this.confirmOrder}
          color={Colors.buyerAppPrimary}
          containerStyle={[styles.button, styles.yes]}
        />
        <WButton
          label="NO"
          disabled={isSending}
          onPress={this.closeModal}
          containerStyle={[styles.button, styles.no]}
        />
      </WRow>
    );
  }

  override render() {
    const items = this.props.message.order?.productItemList ?? [];
    return (
      <ModalLayer visible={this.props.isAsked} label="Order Details">
        <WView flex dial={5} style={styles.layer}>
          <WView style={styles.card}>
            <WRow dial={4} spaceBetween>
              <WText type="heading" accessibilityRole="header">
                Order Details
              </WText>
              <WTouchable onPress={this.closeModal} accessibilityLabel="Close">
                {Images.CrossIcon}
              </WTouchable>
            </WRow>
            {this.renderItems(items)}
            <WRow dial={4} spaceBetween style={[styles.sum, styles.line]}>
              <WText type="label">Payable Amount</WText>
              <WText type="title">₹{goodsAmount(items)}</WText>
            </WRow>
            <WText type="name" center color={Colors.primary}>
              CONFIRM ORDER?
            </WText>
            {this.state.hasFailed && (
              <WText type="body" center accessibilityRole="alert" color={Colors.red}>
                Please try again
              </WText>
            )}
            {this.renderButtons()}
          </WView>
        </WView>
      </ModalLayer>
    );
  }
}

const styles = StyleSheet.create({
  layer: { padding: Utils.scaleSize(20), backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '100%',
    maxWidth: 420,
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(14),
    backgroundColor: Colors.white,
  },
  items: { flexGrow: 0, maxHeight: Utils.scaleSize(120) },
  // A third row is cut off, which shows that there are more.
  item: { gap: Utils.scaleSize(10), minHeight: Utils.scaleSize(46) },
  name: { flex: 1 },
  line: { borderTopWidth: 1, borderTopColor: Colors.lightGray },
  sum: { paddingTop: Utils.scaleSize(10) },
  buttons: { gap: Utils.scaleSize(12) },
  button: { flex: 1, minHeight: Utils.scaleSize(42), borderRadius: Utils.scaleSize(21) },
  yes: { backgroundColor: Colors.green },
  no: { backgroundColor: Colors.red },
});

export const OrderDetailModal = connector(OrderDetailModalView);

/*
 * Puts the shop's order before the buyer, who can remove items, accept or refuse. Items and
 * visibility come from the store, and a press goes out through `answerOrder` as a status, with the
 * removed item if there is one. Presses are chained on one promise, `sending`, so that they are
 * sent in the order they were made, and only the last in the chain resets the local state. That
 * state just marks what is under way or has failed; the list itself changes when the store does.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderConfirmationStatus } from '@/model/records/calls';
import type { OrderItem } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { shoppingSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertLayer } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { WButton, WRow, WSpinner, WText, WTouchable, WView } from '@/ui/widgets';

import { goodsAmount } from '../rules';
import { answerOrder, isConfirming } from './confirmation';

const { ORDER_CONFIRMATION_ACCEPTED, ORDER_CONFIRMATION_CANCELLED, ORDER_CONFIRMATION_PENDING } =
  AppConstants;

/**
 * One shared array, because a new `[]` on each read would look like a change: the view would
 * render again after every store update, and the comparison of `failed` with `items` could not
 * match.
 */
const NO_ITEMS: OrderItem[] = [];

const connector = connect(
  (state: RootState) => ({
    isAsked: isConfirming(state),
    items:
      shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_CALLING_ALERT_DATA]?.order
        ?.productItemList ?? NO_ITEMS,
  }),
  { answerOrder },
);

interface OrderDetailModalProps extends ConnectedProps<typeof connector> {
  /**
   * Called at the press, before the answer is sent, and so also for an answer that then fails.
   */
  onAnswer: (isAgreed: boolean) => void;
}

interface State {
  /** The items on their way out. */
  leaving: OrderItem[];
  /** The answer on its way. */
  answer?: OrderConfirmationStatus;
  /** What was in question when an answer could not be sent. */
  failed?: OrderItem[];
}

interface ItemRowProps {
  item: OrderItem;
  isLeaving: boolean;
  onRemove: () => void;
}

/**
 * A row on its way out stays in place, dimmed and with its button disabled, so the same item can't
 * be removed twice meanwhile.
 */
const ItemRow = ({ item: { name = '', price = 0 }, isLeaving, onRemove }: ItemRowProps) => (
  <WRow dial={4} style={styles.item}>
    <WTouchable
      removes
      disabled={isLeaving}
      onPress={onRemove}
      accessibilityLabel={`Remove ${name}`}
      aria-busy={isLeaving}
      style={styles.remove}
    >
      {isLeaving ? <WSpinner color={Colors.red} /> : Images.RemoveBtnIcon}
    </WTouchable>
    <WText type="body" lines={2} style={[styles.name, isLeaving && styles.leaving]}>
      {name}
    </WText>
    <WText type="label" style={isLeaving && styles.leaving}>
      ₹{price}
    </WText>
  </WRow>
);

/** Asks the buyer whether he wants the order that the shop has put together. */
class OrderDetailModalView extends Component<OrderDetailModalProps, State> {
  override state: State = { leaving: [] };

  /** Settles with whether all that was pressed so far has been sent. */
  private sending?: Promise<boolean>;

  /** Answers go one after another. When one fails, those that wait for it don't count. */
  async send(status: OrderConfirmationStatus, removed?: OrderItem): Promise<boolean> {
    // With nothing under way the field is undefined and counts as sent. If removal A fails while B
    // waits, B gets false here and `answerOrder` is not called for it.
    const isEarlierSent = (await this.sending) ?? true;
    return isEarlierSent && this.props.answerOrder(status, removed);
  }

  async answer(status: OrderConfirmationStatus, removed?: OrderItem) {
    // `send` reads `this.sending` before its first pause, so it has to be called before the next
    // line replaces the field. Otherwise the answer would wait for itself.
    const sending = this.send(status, removed);
    this.sending = sending;
    const isSent = await sending;
    // A later press has taken over the chain and will tidy up. With A and B pressed in a row, A
    // stops here and B clears the marks of both.
    if (this.sending !== sending) return;
    this.sending = undefined;
    // Keeps the very array that is on screen. `render` compares by identity, so the request to try
    // again vanishes as soon as the store brings another list.
    const failed = isSent ? undefined : this.props.items;
    this.setState({ leaving: [], answer: undefined, failed });
  }

  reply(answer: OrderConfirmationStatus) {
    this.props.onAnswer(answer === ORDER_CONFIRMATION_ACCEPTED);
    this.setState({ answer, failed: undefined });
    void this.answer(answer);
  }

  confirmOrder = () => this.reply(ORDER_CONFIRMATION_ACCEPTED);

  closeModal = () => this.reply(ORDER_CONFIRMATION_CANCELLED);

  removeOrder = (item: OrderItem) => {
    // The updater form adds to the latest list, so two quick removals are both kept.
    this.setState(({ leaving }) => ({ leaving: [...leaving, item], failed: undefined }));
    void this.answer(ORDER_CONFIRMATION_PENDING, item);
  };

  renderItems(items: OrderItem[]) {
    return (
      <ScrollView style={styles.items}>
        {items.map((item, position) => (
          <WView key={position} style={position > 0 && styles.line}>
            <ItemRow
              item={item}
              isLeaving={this.state.leaving.includes(item)}
              onRemove={() => this.removeOrder(item)}
            />
          </WView>
        ))}
      </ScrollView>
    );
  }

  renderButtons() {
    const { answer, leaving } = this.state;
    // YES and NO wait until the removals are through. The other rows stay usable, and their
    // removals join the chain.
    const isBusy = Boolean(answer) || leaving.length > 0;
    return (
      <WRow style={styles.buttons}>
        <WButton
          label="YES"
          isLoading={answer === ORDER_CONFIRMATION_ACCEPTED}
          disabled={isBusy}
          onPress={this.confirmOrder}
          color={Colors.buyerAppPrimary}
          containerStyle={[styles.button, styles.yes]}
        />
        <WButton
          label="NO"
          isLoading={answer === ORDER_CONFIRMATION_CANCELLED}
          disabled={isBusy}
          onPress={this.closeModal}
          containerStyle={[styles.button, styles.no]}
        />
      </WRow>
    );
  }

  override render() {
    const { items, isAsked } = this.props;
    return (
      <AlertLayer visible={isAsked} label="Order Details" cardStyle={styles.card}>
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
        {this.state.failed === items && (
          <WText type="body" center accessibilityRole="alert" color={Colors.red}>
            Please try again
          </WText>
        )}
        {this.renderButtons()}
      </AlertLayer>
    );
  }
}

const styles = StyleSheet.create({
  card: { maxWidth: 420, gap: Utils.scaleSize(10), borderRadius: Utils.scaleSize(14) },
  items: { flexGrow: 0, maxHeight: Utils.scaleSize(120) },
  // A third row is cut off, which shows that there are more.
  item: { gap: Utils.scaleSize(10), minHeight: Utils.scaleSize(46) },
  remove: { minWidth: Utils.scaleSize(20) },
  name: { flex: 1 },
  leaving: { opacity: 0.4 },
  line: { borderTopWidth: 1, borderTopColor: Colors.lightGray },
  sum: { paddingTop: Utils.scaleSize(10) },
  buttons: { gap: Utils.scaleSize(12) },
  button: { flex: 1, minHeight: Utils.scaleSize(42), borderRadius: Utils.scaleSize(21) },
  yes: { backgroundColor: Colors.green },
  no: { backgroundColor: Colors.red },
});

export const OrderDetailModal = connector(OrderDetailModalView);

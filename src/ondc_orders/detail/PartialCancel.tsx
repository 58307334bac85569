/*
 * Lets the seller tick the products of an order that can't be delivered and set how many of each
 * to cancel. The choice is a list in the orders slice, matched to the order's lines by item id,
 * and the detail dialog empties it before opening this one. Ticking, unticking and the stepper all
 * replace that list through keep. Confirming dispatches partialCancelOrder without arguments, so
 * the slice has to hold the final choice by then.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCCancelItem, ONDCOrderItem } from '@/model/records/ondcOrders';
import { Utils } from '@/services/utils';
import { ondcOrdersSlice, updateOrdersONDCUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { CountStepper } from '@/ui/forms';
import { MainButton, SideButton, WRow, WTouchable, WView } from '@/ui/widgets';

import type { DialogProps } from '../dialogs';
import { Fact } from '../Fact';
import { LineFacts } from '../LineFacts';
import { partialCancelOrder } from '../ONDCOrderActions';
import { OrderDialog } from '../OrderDialog';
import { isActiveLine } from '../orderRules';

const { ORDERS_ONDC_PARTIAL_CANCEL_ITEMS: ITEMS } = AppConstants;

const connector = connect(
  (state: RootState) => {
    const fields = ondcOrdersSlice.read(state);
    return {
      orderId: fields[AppConstants.ORDERS_ONDC_SINGLE_ORDER_DETAILS].orderId,
      lines: fields[AppConstants.ORDERS_ONDC_SINGLE_ORDER_DATA],
      items: fields[ITEMS],
      isCancelling: fields[AppConstants.ORDERS_ONDC_PARTIAL_CANCEL_LOADING],
    };
  },
  { partialCancelOrder, updateOrdersONDCUIConstraints },
);

/** What the network wants to hear of products that the shop doesn't have. */
const cancelTags: ONDCCancelItem['tags'] = {
  update_type: 'cancel',
  reason_code: '002',
  ttl_approval: 'P2D',
  ttl_reverseqc: 'P3D',
  image: '',
};

interface PartialCancelProps extends DialogProps, ConnectedProps<typeof connector> {}

/** The seller picks the products, and how many of each, that the buyer will not get. */
class PartialCancelView extends Component<PartialCancelProps> {
  /**
   * Each change passes a new array, since state in the store must not be altered in place.
   */
  keep = (items: ONDCCancelItem[]) => this.props.updateOrdersONDCUIConstraints({ [ITEMS]: items });

  onPressCheckBox = ({ itemId: id = '', quantity }: ONDCOrderItem) => {
    const { items } = this.props;
    const others = items.filter((item) => item.id !== id);
    // If taking out this id made the list shorter, the product was ticked, and the press unticks
    // it.
    const isChosen = others.length < items.length;
    // A newly ticked product starts with the full ordered count: of 3 ordered, 3 are to be
    // cancelled until the stepper lowers it. The tags are one object shared by all the chosen
    // items, so they must not be changed for a single one.
    const chosen = { id, quantity: { count: quantity?.count ?? 0 }, tags: cancelTags };
    this.keep(isChosen ? others : [...items, chosen]);
  };

  /**
   * Changes the count of an item already chosen and leaves the others as they are. An id that
   * isn't in the list changes nothing; adding is left to the checkbox.
   */
  updateValue = (id: string, count: number) =>
    this.keep(
      this.props.items.map((item) => (item.id === id ? { ...item, quantity: { count } } : item)),
    );

  onConfirmPartialCancel = async () => {
    // After a failure the dialog stays open with the choice intact, so the seller can confirm
    // again.
    if (!(await this.props.partialCancelOrder())) return;
    this.props.close('partialCancellation');
    this.props.onChanged();
  };

  /**
   * The stepper keeps the count between 1 and the ordered quantity. With 3 ordered, more at 3
   * stays at 3 and less at 1 stays at 1, so a product leaves the choice only through its checkbox.
   */
  renderLine = (line: ONDCOrderItem) => {
    const { itemId: id = '', productName, quantity } = line;
    const ordered = quantity?.count ?? 0;
    // This is the count to cancel, not a flag, and undefined for a product that isn't ticked. It
    // decides about the checkbox and the stepper alike.
    const chosen = this.props.items.find((item) => item.id === id)?.quantity.count;
    return (
      <WRow key={id} style={styles.line}>
        <WTouchable
          dial={5}
          accessibilityRole="checkbox"
          accessibilityLabel={productName}
          checked={Boolean(chosen)}
          onPress={() => this.onPressCheckBox(line)}
          style={styles.box}
        >
          {chosen ? Images.CheckedIconGreenIcon : Images.EmptyCheckBoxIcon}
        </WTouchable>
        <WView flex style={styles.facts}>
          <LineFacts line={line} />
          {!!chosen && (
            <CountStepper
              name={productName}
              count={chosen}
              onLess={() => this.updateValue(id, Math.max(chosen - 1, 1))}
              onMore={() => this.updateValue(id, Math.min(chosen + 1, ordered))}
              style={styles.stepper}
            />
          )}
        </WView>
      </WRow>
    );
  };

  /**
   * Only active lines are offered, so what is already cancelled can't be chosen again. While the
   * request runs, the list takes no touches and the choice stays as it was sent.
   */
  override render() {
    const { open, show, orderId, lines, items, isCancelling } = this.props;
    // Going back replaces this dialog with the detail, which was closed when this one opened. The
    // choice isn't cleared here, as the detail dialog does that before the next opening.
    const back = () => show('detail');
    return (
      <OrderDialog
        visible={open.includes('partialCancellation')}
        title="Partial Cancel"
        isBusy={isCancelling}
        onClose={back}
        foot={
          <WRow style={styles.buttons}>
            <WView flex>
              <SideButton label="Cancel" disabled={isCancelling} onPress={back} />
            </WView>
            <WView flex>
              <MainButton
                label="Confirm"
                color={Colors.darkRed}
                disabled={!items.length}
                isLoading={isCancelling}
                onPress={() => void this.onConfirmPartialCancel()}
              />
            </WView>
          </WRow>
        }
      >
        <Fact name="Order Id">{orderId}</Fact>
        <WView pointerEvents={isCancelling ? 'none' : 'auto'}>
          {lines.filter(isActiveLine).map(this.renderLine)}
        </WView>
      </OrderDialog>
    );
  }
}

export const PartialCancel = connector(PartialCancelView);

const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(4), paddingVertical: Utils.scaleSize(6) },
  box: { width: 40, height: 40 },
  facts: { gap: Utils.scaleSize(2) },
  stepper: { width: '50%', marginTop: Utils.scaleSize(4) },
  buttons: { gap: Utils.scaleSize(10) },
});

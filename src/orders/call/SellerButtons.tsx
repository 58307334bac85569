/*
 * Gives the shop an edit and a delete button for one order. Editing puts the whole record into the
 * form's part of the store, from which the order form takes its id and address. Deleting first
 * opens a question, and only its "Yes" calls `deleteOrder`. Whether the question is open is local
 * to the card, but loading and failure come from the store and are shared by all cards.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { emptyStatus } from '@/state/requestStatus';
import { addOrderSlice, updateAddOrderUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, textSize } from '@/ui/assets';
import { WButton, WRow } from '@/ui/widgets';

import { deleteOrder } from './CallOrderActions';
import { CancelOrderModal } from './CancelOrderModal';

function mapStateToProps(state: RootState) {
  const form = addOrderSlice.read(state);
  // The status may be missing from the store; the empty object then yields no failure text.
  const { status, message } = form[AppConstants.DELETE_ORDER_REQUEST_STATUS] ?? {};
  return {
    isLoading: form[AppConstants.ADD_ORDER_REQUEST_LOADING],
    failure: status === AppConstants.ERROR ? message : '',
  };
}

const connector = connect(mapStateToProps, { deleteOrder, updateAddOrderUIConstraints });

interface State {
  isAsking: boolean;
}

/** What the shop can do with an order of the call. */
class SellerButtonsView extends Component<
  { item: OrderRecord } & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { isAsking: false };

  /**
   * The record's id in the store is what makes the form's button read "Edit Order".
   */
  edit = () =>
    this.props.updateAddOrderUIConstraints({
      [AppConstants.ADD_ORDER_EDIT_DATA]: this.props.item,
    });

  ask = () => {
    // Clears the outcome of an earlier attempt before the question opens. As the status is shared,
    // a failed deletion of one order would otherwise show up in the question about another.
    this.props.updateAddOrderUIConstraints({
      [AppConstants.DELETE_ORDER_REQUEST_STATUS]: emptyStatus(),
    });
    this.setState({ isAsking: true });
  };

  /**
   * Only hides the question; it doesn't stop a deletion that has already been started.
   */
  closeModal = () => this.setState({ isAsking: false });

  /** The order's card goes, with this question, once both sides hear that it is deleted. */
  delete = () => void this.props.deleteOrder(this.props.item._id);

  override render() {
    const { item, isLoading, failure } = this.props;
    return (
      <WRow style={styles.buttons}>
        <WButton
          label="EDIT"
          onPress={this.edit}
          fontSize={textSize(10)}
          color={Colors.buyerAppPrimary}
          containerStyle={[styles.button, { backgroundColor: Colors.green }]}
        />
        <WButton
          label="DELETE"
          onPress={this.ask}
          fontSize={textSize(10)}
          containerStyle={[styles.button, { backgroundColor: Colors.red }]}
        />
        <CancelOrderModal
          isModalVisible={this.state.isAsking}
          item={item}
          isLoading={isLoading}
          failure={failure}
          closeModal={this.closeModal}
          onClickOk={this.delete}
        />
      </WRow>
    );
  }
}

/**
 * The automatic top margin pushes the buttons to the bottom edge when the card is taller than its
 * text.
 */
const styles = StyleSheet.create({
  buttons: { gap: Utils.scaleSize(6), marginTop: 'auto' },
  button: { flex: 1, minHeight: Utils.scaleSize(26), borderRadius: Utils.scaleSize(4) },
});

export const SellerButtons = connector(SellerButtonsView);

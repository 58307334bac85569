/*
 * Offers the orders in a sheet as a single choice: a press on a row marks it, and the button below
 * confirms it. The mark is kept in the sheet's content, while the rows come from the slice behind
 * `orders`. Confirming and closing end in the same callback, as `onClose` is also passed on as
 * `onChoose`.
 */
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { DIMMED } from '@/ui/alerts';
import { Images } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, ListRow, PagedList } from '@/ui/lists';
import { BaseModal, MainButton, WText, WView } from '@/ui/widgets';

import { orders } from './orders';

const connector = connect(null, { loadOrders: orders.load });

interface ChoiceProps extends ConnectedProps<typeof connector> {
  onChoose: (id: string) => void;
}

interface State {
  /**
   * The `_id` of the marked order. A falsy value means that none is marked, and keeps the button
   * disabled.
   */
  chosen: string;
}

/** Lives as long as the sheet is open. */
class ChoiceView extends Component<ChoiceProps, State> {
  override state: State = { chosen: '' };

  override componentDidMount() {
    // `PagedList` starts no first load by itself, so without this the sheet would show just what
    // the slice already holds.
    void this.props.loadOrders();
  }

  renderOrder = ({ item: order }: ListRenderItemInfo<OrderRecord>) => {
    // Comparing with one id keeps the choice single: a press on 1037 after 1041 unmarks 1041
    // without a further step.
    const isChosen = order._id === this.state.chosen;
    return (
      <ListRow
        onPress={() => this.setState({ chosen: order._id })}
        accessibilityRole="radio"
        checked={isChosen}
      >
        {isChosen ? Images.RoundCheckedBoxIcon : Images.RoundUnCheckedBoxIcon}
        <WText type="body">{order.vendorId?.storeName}</WText>
      </ListRow>
    );
  };

  override render() {
    // The list gets this as `extraData` as well. A new choice changes neither the rows nor
    // `renderOrder`, so the list would otherwise not know that its marks are out of date.
    const { chosen } = this.state;
    return (
      <>
        <PagedList
          source={orders}
          renderItem={this.renderOrder}
          extraData={chosen}
          ItemSeparatorComponent={Line}
          empty={<ListComponent label="NO ORDERS YET" placeText="There is nothing to ask about." />}
        />
        <WView style={styles.foot}>
          <MainButton
            label="ASK ABOUT IT"
            disabled={!chosen}
            onPress={() => this.props.onChoose(chosen)}
          />
        </WView>
      </>
    );
  }
}

const Choice = connector(ChoiceView);

interface SheetModelProps {
  visible: boolean;
  onClose: () => void;
}

/** Asks which order a question is about. */
export const SheetModel = ({ visible, onClose }: SheetModelProps) => (
  <BaseModal
    visible={visible}
    modalTitle="Choose an order"
    onClose={onClose}
    backgroundColor={DIMMED}
    component={<Choice onChoose={onClose} />}
  />
);

const styles = StyleSheet.create({
  foot: { padding: Utils.scaleSize(16) },
});

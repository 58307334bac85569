/*
 * Shows a buyer's orders on a page that asks for them each time it calls `onFocus`. `orders` has
 * two parts here: its `load` is bound to the store as a prop, and the same object is the `source`
 * from which `PagedList` reads the rows, refreshes them and asks for more. The page itself holds
 * neither rows nor loading flags.
 */
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { formatDate } from '@/services/dates';
import { addOrderSlice } from '@/state/slices';
import { StatusAlert } from '@/ui/alerts';
import { ListComponent, Photo } from '@/ui/cards';
import { Line, ListRow, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { WText, WView } from '@/ui/widgets';

import { orders } from './orders';

/**
 * With `null` the page does not subscribe to the store; the list inside does that for itself.
 */
const connector = connect(null, { loadOrders: orders.load });

/** The orders of a buyer. */
class ListModelView extends Component<ConnectedProps<typeof connector>> {
  init = () => void this.props.loadOrders();

  /**
   * An order without a vendor is still drawn, with its date and amount but no name or picture
   * address.
   */
  renderOrder = ({ item: order }: ListRenderItemInfo<OrderRecord>) => (
    <ListRow>
      <Photo uri={order.vendorId?.photo} style={styles.photo} />
      <WView flex>
        <WText type="name">{order.vendorId?.storeName}</WText>
        <WText type="note">{formatDate(order.createdAt, 'DD MMMM, h:mm A')}</WText>
      </WView>
      <WText type="name">₹{order.orderAmount}</WText>
    </ListRow>
  );

  override render() {
    return (
      <Page title="MY ORDERS" hasMenu onFocus={this.init}>
        <PagedList
          source={orders}
          renderItem={this.renderOrder}
          ItemSeparatorComponent={Line}
          empty={
            <ListComponent label="NO ORDERS YET" placeText="What you order will be listed here." />
          }
        />
        <StatusAlert slice={addOrderSlice} field={AppConstants.ORDER_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const ListModel = connector(ListModelView);

const styles = StyleSheet.create({
  photo: { width: 48, height: 48, borderRadius: 10 },
});

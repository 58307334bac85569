/*
 * A sample detail page for one order, from request to layout. Page calls init on focus, getOrder
 * is dispatched, and the order and its loading flag come back as props from the slice. The page
 * then shows the order, a loader or a failure with a retry, and the retry goes through init again.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { addOrderSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure, Photo } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { MainButton, SideButton, WRow, WText, WView } from '@/ui/widgets';

import { getOrder } from './orders';

/**
 * Kept as a value of its own so that ConnectedProps can derive the props of the class from it. A
 * field added to the returned object is typed in the class without further work.
 */
const connector = connect(
  (state: RootState) => {
    const orders = addOrderSlice.read(state);
    return {
      order: orders[AppConstants.ORDER_DETAIL_DATA],
      isLoading: orders[AppConstants.ORDER_DETAIL_REQUEST_LOADING],
    };
  },
  { getOrder },
);

/** An order that its buyer has yet to pay. */
class DetailModelView extends Component<ConnectedProps<typeof connector>> {
  /**
   * An arrow field, since it is passed on as onFocus and onRetry and would lose its this as a
   * plain method.
   */
  init = () => void this.props.getOrder();

  /**
   * An absent list counts as an empty one, and both give the note. The name serves as the key, so
   * two goods in an order should not share one.
   */
  renderGoods({ productItemList: goods = [] }: Partial<OrderRecord>) {
    if (!goods.length) return <WText type="note">The shop has not listed the goods.</WText>;
    return goods.map(({ name, price }) => (
      <WRow key={name} spaceBetween>
        <WText type="body">{name}</WText>
        <WText type="label">₹{price}</WText>
      </WRow>
    ));
  }

  /**
   * Takes a partial order, so the shop and the address are read with optional chaining and a
   * missing one leaves a blank instead of an exception.
   */
  renderOrder(order: Partial<OrderRecord>) {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <WRow dial={4} style={styles.shop}>
          <Photo uri={order.vendorId?.photo} style={styles.photo} />
          <WView flex>
            <WText type="title">{order.vendorId?.storeName}</WText>
            <WText type="note">Order {order.orderId}</WText>
          </WView>
        </WRow>
        <WText type="heading">Goods</WText>
        {this.renderGoods(order)}
        <WText type="heading" style={styles.next}>
          Delivery
        </WText>
        <WText type="body" lines={0}>
          {order.userAddress?.address_line1}, {order.userAddress?.city}
        </WText>
      </ScrollView>
    );
  }

  /**
   * The _id tells whether an order is there, so the slice must hold an object even before the
   * first answer. It is checked before isLoading: an order already on screen stays there while it
   * is fetched again, and the loader appears only when there is none. The buttons at the foot
   * follow the same test, so nobody is asked to pay an unknown amount.
   */
  override render() {
    const { order, isLoading } = this.props;
    return (
      <Page
        title="ORDER"
        onFocus={this.init}
        foot={
          !!order._id && (
            <>
              <MainButton label={`PAY ₹${order.orderAmount}`} />
              <SideButton label="CANCEL ORDER" color={Colors.red} />
            </>
          )
        }
      >
        {order._id ? (
          this.renderOrder(order)
        ) : isLoading ? (
          <CustomLoader />
        ) : (
          <Failure what="This order" onRetry={this.init} />
        )}
        <StatusAlert slice={addOrderSlice} field={AppConstants.ORDER_DETAIL_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const DetailModel = connector(DetailModelView);

/**
 * Spacing goes through scaleSize, while the photo keeps a fixed 64.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  shop: { gap: Utils.scaleSize(12), marginBottom: Utils.scaleSize(8) },
  next: { marginTop: Utils.scaleSize(8) },
  photo: { width: 64, height: 64, borderRadius: 12 },
});

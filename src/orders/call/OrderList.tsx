/*
 * Shows the orders of a call in a horizontal strip that opens and closes with the call's controls.
 * Orders come from the store; two animated values, height and opacity, drive the strip outside
 * React's state. After an update it animates if its visibility has changed, then scrolls if the
 * number of orders has.
 */
import { Component, createRef } from 'react';
import { Animated, FlatList, PixelRatio, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderRecord } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import { shoppingSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { CallOrderCard } from './CallOrderCard';

/**
 * A constant, so that an empty list doesn't count as a new prop after each store change.
 */
const NO_ORDERS: OrderRecord[] = [];
const STEP_MS = 300;

const connector = connect((state: RootState) => ({
  orders:
    shoppingSlice.read(state)[AppConstants.SHOPPING_VENDOR_AGENTS_ORDERS_LIST]?.order ?? NO_ORDERS,
}));

interface OrderListProps {
  /** Whether the strip shows, as the controls of the call do. */
  isDisplay: boolean;
  /** The shop's side can change its orders. */
  isAgent?: boolean;
}

type Props = OrderListProps & ConnectedProps<typeof connector>;

/** The orders placed during the call, side by side. */
class OrderListView extends Component<Props> {
  private readonly height = new Animated.Value(0);
  private readonly opacity = new Animated.Value(0);
  private readonly list = createRef<FlatList<OrderRecord>>();

  override componentDidMount() {
    this.move();
  }

  override componentDidUpdate(previous: Props) {
    // Compares visibility before and after, so an update that leaves it alone doesn't start the
    // animation again.
    if (this.isShown(previous) !== this.isShown()) this.move();
    this.follow(previous.orders.length);
  }

  override componentWillUnmount() {
    this.height.stopAnimation();
    this.opacity.stopAnimation();
  }

  /** Without an order there is nothing to make room for. */
  isShown = ({ isDisplay, orders }: Props = this.props) => isDisplay && orders.length > 0;

  /** Grows before it appears, and disappears before it shrinks. */
  move() {
    // Larger system text needs a taller strip: a scaled height of 90 becomes 108 at a font scale
    // of 1.2.
    const size = Utils.scaleSize(this.props.isAgent ? 210 : 90) * PixelRatio.getFontScale();
    // The native driver can't animate height, so both values run on the JavaScript side. The two
    // steps take 600 ms together.
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: STEP_MS, useNativeDriver: false });
    const steps = this.isShown()
      ? [to(this.height, size), to(this.opacity, 1)]
      : [to(this.opacity, 0), to(this.height, 0)];
    Animated.sequence(steps).start();
  }

  /** Brings a new order into view, or the first one after another is gone. */
  follow(before: number) {
    const { length } = this.props.orders;
    // An edited order leaves the count as it was, so the list keeps its position.
    if (!length || length === before) return;
    if (length < before) this.list.current?.scrollToOffset({ offset: 0 });
    else this.list.current?.scrollToEnd();
  }

  renderOrder = ({ item }: { item: OrderRecord }) => (
    <CallOrderCard item={item} isAgent={Boolean(this.props.isAgent)} />
  );

  override render() {
    const { orders, isDisplay, isAgent } = this.props;
    // The seller's strip may grow beyond the animated size with its cards; the buyer's has exactly
    // that height.
    const size = isAgent ? { minHeight: this.height } : { height: this.height };
    // 'box-none' lets touches beside the cards reach what lies behind, and 'none' keeps a
    // transparent strip from catching them.
    return (
      <Animated.View
        pointerEvents={isDisplay ? 'box-none' : 'none'}
        style={[styles.strip, size, { opacity: this.opacity }]}
      >
        <FlatList
          ref={this.list}
          horizontal
          data={orders}
          keyExtractor={({ _id }) => _id}
          renderItem={this.renderOrder}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          style={styles.list}
        />
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  strip: { justifyContent: 'flex-end' },
  list: { flexGrow: 0 },
  cards: { gap: Utils.scaleSize(8), alignItems: 'flex-end' },
});

export const OrderList = connector(OrderListView);

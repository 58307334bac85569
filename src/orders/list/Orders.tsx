/*
 * Shows two lists of orders, those made by sellers and those made by buyers, and opens the page
 * that fits a tapped order. Each focus runs init, which sends a guest to the login prompt and
 * otherwise lets showList set the index and ask for that list. The index then decides the source,
 * the arguments and the row renderer that PagedList gets. The user's role and the route's
 * parameters decide which pair of lists is used, what the rows say and whether tabs appear. The
 * opened order is remembered until the next showList, which uses it to tell whether the list must
 * start again from the top.
 */
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { OrderListType, OrderRecord } from '@/model/records/orders';
import type { ScreenProps } from '@/services/navigation';
import { isSellerRole, signedIn } from '@/state/signedIn';
import {
  addOrderSlice,
  deviceSlice,
  updateSkipLoginUIConstraints,
  userPickUpOrderSlice,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { MainButton, Tabs } from '@/ui/widgets';

import { buyerOrders, getOrders, sellerOrders } from '../OrderListActions';
import { BuyerOrder } from './BuyerOrder';
import { RewardOrder } from './RewardOrder';
import { SellerOrder } from './SellerOrder';

const connector = connect(
  (state: RootState) => ({
    user: signedIn(state),
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
  }),
  {
    firebaseAnalyticsAction,
    getOrders,
    updateSkipLoginUIConstraints,
    webEngageEventsLog,
  },
);

/** The orders that sellers made come first, those that buyers made second. */
type Lists = readonly [OrderListType, OrderListType];

/**
 * The position is the meaning: activeIndex picks from this pair, from shopTitles and between the
 * two sources, so the entries can't be swapped here alone.
 */
const SHOP_LISTS: Lists = ['seller-my-orders', 'seller-customer-orders'];
const BUYER_LISTS: Lists = ['customer-sellers-orders', 'customer-my-orders'];

const shopTitles = ['SHOP ORDERS', 'BUYER ORDERS'] as const;

const tabs = [
  { title: 'SELLER ORDERS', line: 40 },
  { title: 'MY ORDERS', line: 70 },
] as const;

interface State {
  /**
   * 0 stands for the orders that sellers made, 1 for those that buyers made.
   */
  activeIndex: 0 | 1;
  /** How often the list has gone back to its beginning. */
  returns: number;
}

/** The orders of a shop, or of somebody who buys. */
class OrdersView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'Orders'>,
  State
> {
  override state: State = { activeIndex: 0, returns: 0 };

  /** The order that was opened from the list last. */
  private openedId?: string | undefined;

  /**
   * Both conditions count: a seller who comes from another screen gets the buyer's lists and the
   * tabs.
   */
  get isShopView() {
    return isSellerRole(this.props.user) && this.props.route.params?.fromScreen === 'SellerZone';
  }

  get lists() {
    return this.isShopView ? SHOP_LISTS : BUYER_LISTS;
  }

  /** What the pages that are opened from here hand back. */
  get origin() {
    // The defaults keep both fields defined when the page was opened without parameters.
    const { fromScreen = '', customerOrders = false } = this.props.route.params ?? {};
    return { fromScreen, customerOrders };
  }

  /**
   * Differs from isShopView: it ignores fromScreen, and a seller stops counting as selling once
   * customerOrders is set.
   */
  get isSelling() {
    return isSellerRole(this.props.user) && !this.origin.customerOrders;
  }

  /**
   * Runs on every focus, so the list is asked for again after an order was opened. The index comes
   * from the route each time, and any tabIndex but 1 means 0.
   */
  init = () => {
    if (this.props.isGuest) {
      this.props.updateSkipLoginUIConstraints({
        [AppConstants.SKIP_LOGIN_IS_MODAL_VISIBLE]: true,
        [AppConstants.SKIP_LOGIN_IS_FULL_MODAL_VISIBLE]: false,
      });
    } else {
      void this.showList(this.props.route.params?.tabIndex === 1 ? 1 : 0);
    }
  };

  /**
   * Serves both init and the tabs. The index is narrowed to 0 or 1 because it reaches into pairs.
   */
  showList = async (index: number) => {
    const activeIndex = index === 1 ? 1 : 0;
    // Taken and cleared before the request, so that one opened order can cause at most one restart
    // of the list.
    const { openedId } = this;
    this.openedId = undefined;
    this.setState({ activeIndex });
    const reply = await this.props.getOrders(this.lists[activeIndex]);
    const orders = reply?.data?.docs;
    // Only the first page is there again, without the place where the person was.
    if (openedId && orders && !orders.some(({ _id }) => _id === openedId)) {
      // Raising the count changes the key of PagedList and mounts it afresh. Say an order far down
      // list 0 was opened and the reply lacks it: returns goes from 0 to 1, the key from "0 0" to
      // "0 1". A failed reply without docs leaves the list as it is.
      this.setState(({ returns }) => ({ returns: returns + 1 }));
    }
  };

  openSellerOrder = ({ _id, orderId, orderMode, orderStatus, userId }: OrderRecord) => {
    this.openedId = _id;
    const { user, navigation } = this.props;
    // An offline order that is placed and no further opens differently for its own buyer, who goes
    // to the link's page with orderId instead of _id.
    const isAwaited = orderMode === 'Offline' && orderStatus === 'order-place';
    // The check of user._id comes first because two missing ids would otherwise compare as equal.
    if (isAwaited && user._id && user._id === userId?._id) {
      navigation.navigate('DeepLinkOrderDetail', { id: orderId, isBack: true });
    } else if (user.role === 'agent') {
      // An agent's tap is logged and opens no page.
      this.props.firebaseAnalyticsAction('agent_order_list_tap', 'agentorder', _id, 'orders');
    } else {
      const name = 'my_orders_order_list_tap';
      this.props.firebaseAnalyticsAction(name, 'order', _id, name);
      const { customerOrders } = this.origin;
      navigation.navigate('OrderPayment', {
        id: _id,
        store_orders: customerOrders,
        ...this.origin,
      });
    }
  };

  /**
   * Tells orders apart by rewardType: coupons and products hand the whole order over, the others
   * just its _id and the origin.
   */
  openBuyerOrder = (order: OrderRecord) => {
    this.openedId = order._id;
    const { navigation } = this.props;
    if (order.rewardType === 'coupon') {
      navigation.navigate('CouponDetails', { orderDetails: order, from: 'orders' });
    } else if (order.rewardType === 'product') {
      navigation.navigate('RewardOrderDetails', { productDetails: order });
    } else {
      navigation.navigate('UserPickUpOrderDetails', { orderId: order._id, ...this.origin });
    }
  };

  handlePath = () => {
    this.props.firebaseAnalyticsAction('Offline_create_order', '', '', 'FromSellerOrders');
    this.props.webEngageEventsLog('Create New Order');
    this.props.navigation.navigate('DrawerCreateOrder');
  };

  renderSellerOrder = ({ item: order }: ListRenderItemInfo<OrderRecord>) => {
    const { user } = this.props;
    const isPlaced = order.orderStatus === 'order-place';
    return (
      <SellerOrder
        order={order}
        isSeller={user.role === 'agent' || (isPlaced ? this.isSelling : isSellerRole(user))}
        name={this.isSelling ? order.userId?.name : order.vendorId?.storeName}
        onPress={() => this.openSellerOrder(order)}
      />
    );
  };

  renderBuyerOrder = ({ item: order }: ListRenderItemInfo<OrderRecord>) => {
    const onPress = () => this.openBuyerOrder(order);
    return order.orderMode === 'Reward' ? (
      <RewardOrder order={order} onPress={onPress} />
    ) : (
      <BuyerOrder order={order} isSeller={this.isShopView} onPress={onPress} />
    );
  };

  renderList() {
    const { activeIndex } = this.state;
    const { role } = this.props.user;
    // Decides whether an empty list says "not received" or "not placed". In list 1 it is the shop
    // that receives; in list 0 it is a user, an influencer or a seller who isn't selling here.
    const receives = activeIndex
      ? this.isShopView
      : role === 'user' || role === 'influencer' || (isSellerRole({ role }) && !this.isSelling);
    const empty = (
      <ListComponent
        label={
          receives ? Strings._you_have_not_recived_order_user : Strings._you_have_not_placed_order
        }
      />
    );
    // A guest gets the empty notice without PagedList being mounted.
    if (this.props.isGuest) return empty;
    return (
      <PagedList
        key={`${activeIndex} ${this.state.returns}`}
        source={activeIndex ? buyerOrders : sellerOrders}
        args={[this.lists[activeIndex]]}
        renderItem={activeIndex ? this.renderBuyerOrder : this.renderSellerOrder}
        extraData={activeIndex ? this.isShopView : this.isSelling}
        ItemSeparatorComponent={Line}
        empty={empty}
      />
    );
  }

  override render() {
    // In the shop view there are no tabs, so the index, and with it the title, follows the route's
    // tabIndex.
    const { activeIndex } = this.state;
    const { isShopView } = this;
    return (
      <Page
        title={isShopView ? shopTitles[activeIndex] : 'ORDERS'}
        hasMenu
        onFocus={this.init}
        foot={
          isShopView && (
            <MainButton label="CREATE NEW ORDER" color={Colors.green} onPress={this.handlePath} />
          )
        }
      >
        {!isShopView && !this.props.isGuest && (
          <Tabs tabs={tabs} active={activeIndex} onPress={this.showList} isFilled />
        )}
        {this.renderList()}
        <StatusAlert slice={addOrderSlice} field={AppConstants.ORDER_REQUEST_STATUS} />
        <StatusAlert
          slice={userPickUpOrderSlice}
          field={AppConstants.USER_PICK_UP_GET_ORDER_REQUEST_STATUS}
        />
      </Page>
    );
  }
}

const OneSide = connector(OrdersView);

/** A shop's orders and those of who buys are two lists: asked for the other one, the page begins anew. */
export const Orders = (props: ScreenProps<'Orders'>) => (
  <OneSide key={props.route.params?.fromScreen} {...props} />
);

/*
 * Runs the page of ONDC orders: tabs, filters, a paged list, the dialogs and the alerts. Focus or
 * a tab press goes through showTab, which empties the list, records the tab and loads the first
 * page. Cards pass their presses to OrderDialogs through a ref, and a change made there comes back
 * as a quiet load. Every outcome written to the request status passes through alertFor, which
 * shows an alert, puts a failure in the list's place, or stays silent.
 */
import { Component, createRef } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ONDCFulfilmentCode, ONDCSellerOrder } from '@/model/records/ondcOrders';
import type { ScreenProps } from '@/services/navigation';
import { defineForm } from '@/state/forms';
import {
  ondcOrdersSlice,
  updateOrdersONDCUIConstraints,
  type ONDCOrdersState,
} from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Failure, ListComponent } from '@/ui/cards';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';

import { OrderDialogs, type OrderDialogsView } from '../OrderDialogs';
import { OrderFilters } from '../OrderFilters';
import { ondcOrders } from '../orderList';
import { onOrderNews } from '../orderNews';
import { alertLooks } from './alertLooks';
import { OrderCard } from './OrderCard';
import { OrderTabs, OVERDUE } from './OrderTabs';

const orderFilters = defineForm(ondcOrdersSlice, {
  search: AppConstants.ORDERS_ONDC_SEARCH_TEXT,
  start: AppConstants.ORDERS_ONDC_START_DATE,
  end: AppConstants.ORDERS_ONDC_END_DATE,
});

const connector = connect((state: RootState) => orderFilters.read(state), {
  clearOrders: ondcOrders.clear,
  loadOrders: ondcOrders.load,
  loadQuietly: ondcOrders.loadQuietly,
  renewOrders: ondcOrders.renew,
  startFilters: orderFilters.start,
  updateOrdersONDCUIConstraints,
  writeFilters: orderFilters.write,
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'OrdersONDC'>;

interface State {
  activeTabIndex: number;
  /** Why the list could not be read anew after an alert. */
  failure?: string | undefined;
}

/** The seller's orders on the network, with all that is to be done about them. */
class OrdersONDCView extends Component<Props, State> {
  override state: State = { activeTabIndex: 0 };

  private readonly dialogs = createRef<OrderDialogsView>();
  /**
   * A plain field and not state: alertFor has to see a change at once, and nothing drawn depends
   * on it.
   */
  private isAfterAlert = false;

  /**
   * The orders, filters and status live in the store and would outlast the page, so the next visit
   * would start with old ones.
   */
  override componentWillUnmount() {
    this.props.clearOrders();
    this.props.startFilters();
    this.props.updateOrdersONDCUIConstraints({ [AppConstants.ORDERS_ONDC_STATUS]: 0 });
  }

  get isOverdue() {
    return this.state.activeTabIndex === OVERDUE;
  }

  /**
   * Runs on each focus, so coming back shows the tab from the route again, or the first one if
   * none is given. News of orders is routed through whenClosed of the dialogs before the list is
   * renewed, and what onOrderNews returns is handed on to Page.
   */
  init = () => {
    this.showTab(this.props.route.params?.activeTabIndex ?? 0);
    return onOrderNews(() => this.dialogs.current?.whenClosed(() => void this.props.renewOrders()));
  };

  showTab = (activeTabIndex: number) => {
    this.props.clearOrders();
    // Overdue is not a status, so the stored one stays as it was and loadOrders gets true instead.
    // Pressing Completed stores 3 and loads with false.
    if (activeTabIndex !== OVERDUE) {
      this.props.updateOrdersONDCUIConstraints({
        [AppConstants.ORDERS_ONDC_STATUS]: activeTabIndex,
      });
    }
    // The load waits for the state to be set, because refresh reads isOverdue; called directly, it
    // could still load for the tab before.
    this.setState({ activeTabIndex }, () => void this.refresh());
  };

  /** Shows the current list from its first page. */
  refresh = () => {
    // Without a failure, render puts the list back in place of the Failure panel, even before the
    // load has ended.
    this.setState({ failure: undefined });
    return this.props.loadOrders(this.isOverdue);
  };

  /** A dialog can be open by now, so nothing shows that the list is read. */
  onChanged = () => {
    // With the flag down, a failure of this load is told by an alert and does not replace the
    // list.
    this.isAfterAlert = false;
    void this.props.loadQuietly(this.isOverdue);
  };

  /** If this fails too, another alert would keep the seller from ever leaving the page. */
  refreshAfterAlert = async () => {
    // The flag covers just the time of this load. It has to go up before refresh starts, so that
    // alertFor can tell a failure of this load from others.
    this.isAfterAlert = true;
    await this.refresh();
    this.isAfterAlert = false;
  };

  /** A failure without a text is that of the connection, which has been told of. */
  alertFor = ({ status, message }: SeenStatus, fields: Readonly<ONDCOrdersState>) => {
    // A status without a look, such as one for plain success, raises no alert.
    const look = alertLooks[status];
    if (!look || (status === AppConstants.ERROR && !message)) return undefined;
    // While the list is still on its way, the failure is that of something else.
    const isOfList = this.isAfterAlert && !fields[AppConstants.ORDERS_ONDC_REQUEST_LOADING];
    // The list's own failure goes into state and is drawn with a retry button, which runs
    // refreshAfterAlert again, so repeated failures stay on the panel.
    if (isOfList && status === AppConstants.ERROR) {
      this.setState({ failure: message });
      return undefined;
    }
    // Dialogs are closed first, so that the alert does not have to share the screen with one.
    this.dialogs.current?.closeForAlert();
    return {
      ...look,
      description: message,
      storeAlert: true,
      isShowSingleBtn: true,
      onPressSingleClose: () => void this.refreshAfterAlert(),
    };
  };

  /**
   * Optional calls make a press do nothing while the dialogs are not mounted. Being arrow fields,
   * these handlers stay the same between renders, which the memoized OrderCard relies on.
   */
  onPressViewOrder = (order: ONDCSellerOrder) => this.dialogs.current?.openOrder(order);

  onValueChange = (order: ONDCSellerOrder, code: ONDCFulfilmentCode) =>
    void this.dialogs.current?.onValueChange(order, code);

  onPressUploadImage = (order: ONDCSellerOrder) => this.dialogs.current?.openProof(order);

  onPressCourierInfo = (order: ONDCSellerOrder) => this.dialogs.current?.openCourier(order);

  renderOrder = ({ item }: ListRenderItemInfo<ONDCSellerOrder>) => (
    <OrderCard
      order={item}
      onPressViewOrder={this.onPressViewOrder}
      onValueChange={this.onValueChange}
      onPressUploadImage={this.onPressUploadImage}
      onPressCourierInfo={this.onPressCourierInfo}
    />
  );

  /**
   * The args match what refresh passes to loadOrders, so PagedList and the page ask for the same
   * list.
   */
  renderOrders() {
    const { search, start, end, writeFilters } = this.props;
    return (
      <PagedList
        source={ondcOrders}
        args={[this.isOverdue]}
        renderItem={this.renderOrder}
        ListHeaderComponent={
          <OrderFilters
            filters={{ search, start, end }}
            onChange={writeFilters}
            onLoad={() => void this.refresh()}
          />
        }
        empty={
          <ListComponent
            label="No Orders Yet!"
            placeText="We will notify you once you receive any order!"
          />
        }
      />
    );
  }

  override render() {
    const { failure } = this.state;
    return (
      <Page title="ONDC ORDERS" hasMenu onFocus={this.init}>
        <OrderTabs active={this.state.activeTabIndex} onPress={this.showTab} />
        {failure === undefined ? (
          this.renderOrders()
        ) : (
          <Failure
            what="Your orders"
            reason={failure}
            onRetry={() => void this.refreshAfterAlert()}
          />
        )}
        <OrderDialogs
          ref={this.dialogs}
          navigation={this.props.navigation}
          onChanged={this.onChanged}
        />
        <StatusAlert
          slice={ondcOrdersSlice}
          field={AppConstants.ORDERS_ONDC_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const OrdersONDC = connector(OrdersONDCView);

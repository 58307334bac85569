/*
 * Shows the seller's summary from the store and reloads it on focus, on order news, on a new range
 * and on retry. Each load dispatches `SellerDashboardDetails`, which reads the chosen ranges from
 * the store, so a range must be stored before loading. `onLoad` then marks the page as loaded and
 * its numbers as current. Opening the shop goes straight to the servers, while closing it first
 * passes through a status in the store that a `StatusAlert` turns into a question.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsScreensLog } from '@/analytics';
import { getAddress } from '@/location/AddressActions';
import { noteLocation } from '@/location/device/noteLocation';
import { AppConstants } from '@/model/constants';
import { whileFocused, type ScreenProps } from '@/services/navigation';
import { consoleAddress } from '@/services/links/sellerConsole';
import { Utils } from '@/services/utils';
import { getSettingsDataBackGround } from '@/session/SettingsActions';
import type { Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import {
  sellerDashboardSlice,
  sellerZoneSlice,
  settingsSlice,
  updateSellerDashboardUIConstraints,
} from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { WSpinner, WText, WView } from '@/ui/widgets';

import { onOrderNews } from '../orderNews';
import { SellerDashboardDetails } from './DashboardActions';
import { OnlineBanner } from './OnlineBanner';
import { OrderCounts } from './OrderCounts';
import { OrdersChart } from './OrdersChart';
import { rangeFields, RangeInput, type Part } from './RangeInput';
import { changeStoreStatus, type StoreStatus } from './SellerZoneActions';
import { StoreCard } from './StoreCard';

/**
 * `counts` and `chart` are named like the members of `Part`, which lets `choose` look up the
 * current range with `props[part]`.
 */
const connector = connect(
  (state: RootState) => {
    const dashboard = sellerDashboardSlice.read(state);
    return {
      user: signedIn(state),
      summary: dashboard[AppConstants.SELLER_DASHBOARD_VENDOR_DETAILS],
      isOnline: dashboard[AppConstants.SELLER_DASHBOARD_STORE_STATUS],
      isLoading: dashboard[AppConstants.SELLER_DASHBOARD_REQUEST_LOADING],
      isReloading: dashboard[AppConstants.SELLER_DASHBOARD_ACTIVITY_INDICATOR_LOADING],
      counts: dashboard[rangeFields.counts],
      chart: dashboard[rangeFields.chart],
      isChangingStatus: sellerZoneSlice.read(state)[AppConstants.SELLER_ZONE_REQUEST_LOADING],
      webViewKeys: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].showOndcWebView,
    };
  },
  {
    changeStoreStatus,
    firebaseAnalyticsScreensLog,
    getAddress,
    getSettingsDataBackGround,
    noteLocation,
    SellerDashboardDetails,
    updateSellerDashboardUIConstraints,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'SellerDashBoard'>;

interface State {
  /**
   * Turns true at the first success and stays so, which makes later loads keep the page visible
   * instead of replacing it with the loader.
   */
  hasLoaded: boolean;
  /** What shows the numbers of another range than the one chosen. */
  outdated: Part[];
  /**
   * Shows the banner. Set only after the servers have confirmed the opening, and unset when the
   * banner ends or the seller closes the shop.
   */
  isJustOnline: boolean;
}

/** A seller's first page: the shop's switch, and how many orders there are. */
class SellerDashBoardView extends Component<Props, State> {
  override state: State = { hasLoaded: false, outdated: [], isJustOnline: false };

  /**
   * Set on mounting, and called on unmounting to end the focus handling.
   */
  private stopFocus?: () => void;

  override componentDidMount() {
    // Ranges from an earlier visit can still be in the store. They go back to 0, Today and This
    // Week, before the focus handler below starts the first load with them.
    this.props.updateSellerDashboardUIConstraints({
      [rangeFields.counts]: 0,
      [rangeFields.chart]: 0,
    });
    // Pages that open above this one can change the shop, and an app left open shows another day's orders.
    this.stopFocus = whileFocused(this.props.navigation, () => {
      // Loads on gaining focus, then listens for news. What `onOrderNews` returns is passed on to
      // `whileFocused`.
      this.load();
      return onOrderNews(this.follow);
    });
    // Nothing here waits for these, so the summary isn't held up by settings, address or location.
    void this.props.getSettingsDataBackGround();
    void this.props.getAddress();
    void this.props.noteLocation();
    this.props.firebaseAnalyticsScreensLog('Seller_DashBoard');
  }

  override componentWillUnmount() {
    this.stopFocus?.();
  }

  onLoad = (outcome: Outcome) => {
    // One reply covers both ranges, so a success clears every outdated part. After any other
    // outcome the marks stay, and `renderStandIn` offers a retry in place of old numbers.
    if (outcome === AppConstants.SUCCESS) this.setState({ hasLoaded: true, outdated: [] });
  };

  /**
   * Before the first success the request sets the flag behind `isLoading`, which swaps the content
   * for a loader. Afterwards it sets the one behind `isReloading`, which leaves the page standing.
   */
  load = () => void this.props.SellerDashboardDetails(!this.state.hasLoaded, this.onLoad);

  /** Nobody has asked for it, so no alert tells of a failure. */
  follow = () => void this.props.SellerDashboardDetails(!this.state.hasLoaded, this.onLoad, true);

  choose = (part: Part, value: number) => {
    // Choosing the same range again would hide good numbers and ask for them anew.
    if (value === this.props[part]) return;
    // The request takes the range from the store, so this comes before `load`. Choosing This Week
    // for the counts stores 7 and marks only `counts`, and the chart keeps its bars meanwhile. A
    // part marked twice does no harm, since the list is only searched and then emptied as a whole.
    this.props.updateSellerDashboardUIConstraints({ [rangeFields[part]]: value });
    this.setState(({ outdated }) => ({ outdated: [...outdated, part] }));
    this.load();
  };

  /**
   * The settings decide between the web console and the app's own orders page. Only the latter
   * gets the tab of the pressed tile; the console opens at its orders whichever tile it was.
   */
  showWebViewOrder = (activeTabIndex: number) => {
    const { navigation, user, webViewKeys } = this.props;
    navigation.navigate(
      'OrdersTab',
      webViewKeys?.showOndcOrderWebView
        ? {
            screen: 'TabBarSellerAppWebView',
            WebUrl: consoleAddress(user, '/orders'),
            headerTitle: 'ONDC ORDERS',
          }
        : { screen: 'OrdersONDC', activeTabIndex },
    );
  };

  /**
   * When the user has an `agentVendor`, that id is the shop to open and `fromSellerZone` is false.
   * Otherwise the user's own id serves as the shop's.
   */
  openShop = () => {
    const { _id, agentVendor } = this.props.user;
    this.props.navigation.navigate('DrawerSellerDetails', {
      // Only its owner can change it.
      fromSellerZone: !agentVendor,
      vendorId: agentVendor ?? _id,
    });
  };

  /**
   * Resolves with whether the whole change went through. `isReloading` is read after the wait, so
   * it tells of a load running at that moment and not at the press.
   */
  async changeStatus(status: StoreStatus) {
    const isDone = await this.props.changeStoreStatus(status);
    // A summary that was asked for meanwhile can hold the old status.
    if (this.props.isReloading) this.load();
    return isDone;
  }

  onChangeSwitch = async (isOnline: boolean) => {
    if (isOnline) {
      // The banner waits for the answer, and a failed opening resolves with false and shows none.
      this.setState({ isJustOnline: await this.changeStatus('online') });
      return;
    }
    // Closing only asks here. The status put in the store makes `alertFor` build a question, and
    // its proceed button runs `closeStore`. Until then the store's online flag is untouched, so
    // the switch still stands at online.
    const { storeName = '' } = this.props.summary.shopDetails ?? {};
    this.props.updateSellerDashboardUIConstraints({
      [AppConstants.SELLER_DASHBOARD_REQUEST_STATUS]: {
        status: AppConstants.INACTIVE,
        message: `${storeName} will not be able to receive calls and place orders`,
      },
    });
  };

  closeStore = () => {
    // The banner may still be open from a moment ago and mustn't say online while the shop closes.
    this.setState({ isJustOnline: false });
    void this.changeStatus('offline');
  };

  alertFor = (status: SeenStatus) =>
    status.status === AppConstants.INACTIVE
      ? {
          title: AppConstants.SHUTTER_DOWN,
          alertType: AppConstants.SHUTTER_DOWN,
          description: status.message,
          onPressProceed: this.closeStore,
        }
      : failureAlert(status);

  /** What stands in for numbers of another range, if anything. */
  renderStandIn(part: Part) {
    // Undefined means that the numbers belong to the chosen range and can be shown.
    if (!this.state.outdated.includes(part)) return undefined;
    if (this.props.isReloading) return <WSpinner color={Colors.primary} />;
    // Still outdated with no load running means that the last load failed.
    return <Failure what="The orders" onRetry={this.load} />;
  }

  renderOrders() {
    const { summary, isReloading } = this.props;
    // While loading, the spinner goes inside the tiles, which keep their labels and can be
    // pressed. After a failure, the message with its retry replaces the tiles altogether.
    const counts = this.renderStandIn('counts');
    return (
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <RangeInput part="counts" value={this.props.counts} onChoose={this.choose} />
        {counts && !isReloading ? (
          counts
        ) : (
          <OrderCounts
            counts={summary.toggleCount}
            standIn={counts}
            onPress={this.showWebViewOrder}
          />
        )}
        <WView style={styles.card}>
          <WView style={styles.cardTitle}>
            <WText type="name" accessibilityRole="header" color={Colors.white}>
              ONDC Orders
            </WText>
          </WView>
          <WView flex style={styles.cardBody}>
            <RangeInput part="chart" value={this.props.chart} onChoose={this.choose} />
            {this.renderStandIn('chart') ?? <OrdersChart days={summary.orderDataByDay} />}
          </WView>
        </WView>
      </ScrollView>
    );
  }

  override render() {
    const { user, summary, isOnline, isLoading, isReloading, isChangingStatus } = this.props;
    // Until the first success the card greets with the signed-in user's own record, and an
    // undefined `isOnline` keeps the switch hidden, since the stored flag hasn't been confirmed
    // yet.
    const { hasLoaded, isJustOnline } = this.state;
    return (
      <Page
        title=""
        hasMenu
        top={
          <StoreCard
            shop={summary.shopDetails ?? (hasLoaded ? undefined : user)}
            isOnline={hasLoaded ? isOnline : undefined}
            // A summary on its way would bring back the status that it was sent with.
            isChanging={isChangingStatus || isReloading}
            onChangeSwitch={(position) => void this.onChangeSwitch(position)}
            onPressPicture={this.openShop}
          />
        }
      >
        {isJustOnline && <OnlineBanner onEnd={() => this.setState({ isJustOnline: false })} />}
        {isLoading ? (
          <CustomLoader />
        ) : hasLoaded ? (
          this.renderOrders()
        ) : (
          <Failure what="Your dashboard" onRetry={this.load} />
        )}
        <StatusAlert
          slice={sellerDashboardSlice}
          field={AppConstants.SELLER_DASHBOARD_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
        <StatusAlert slice={sellerZoneSlice} field={AppConstants.SELLER_ZONE_REQUEST_STATUS} />
      </Page>
    );
  }
}

/**
 * The class itself stays private, because it can't work without the props that the connector adds.
 */
export const SellerDashBoard = connector(SellerDashBoardView);

/**
 * The card clips its content so that the coloured title follows the rounded corners. Its least
 * height limits how far it shrinks when a spinner replaces the chart.
 */
const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  card: {
    minHeight: 350,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: 14,
  },
  cardBody: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(8) },
  cardTitle: { padding: Utils.scaleSize(12), backgroundColor: Colors.primary },
});

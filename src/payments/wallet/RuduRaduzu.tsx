/*
 * Draws the wallet screen: the balance card, the offer, the button for adding money and the
 * history under its tabs. Mounting, opening a tab and retrying all ask for the history of the
 * current tab through `getWalletDATA`; the reply goes into the store and returns as props through
 * the connector. The store has one place for the history, which can still hold the previous tab's,
 * so the list filters it by tab once more. The component itself keeps only the open tab and the
 * expanded order.
 */
import { Component } from 'react';
import { Platform, SectionList, StyleSheet, type SectionListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { WalletHistorySection, WalletTransaction } from '@/model/records/payments';
import { onReturn } from '@/platform/window/inUse';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { ruduRaduzuSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { Failure, ListComponent } from '@/ui/cards';
import { rowByRow } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { MainButton, SwipeArea, swipedList, Tabs, WText, WView } from '@/ui/widgets';

import { BalanceCard } from './BalanceCard';
import { CheckTodayDate, movementsOf, orderOf } from './history';
import { Movement } from './Movement';
import { OfferStrip } from './OfferStrip';
import { getWalletDATA, type WalletFilter } from './WalletActions';

const connector = connect(
  (state: RootState) => {
    const wallet = ruduRaduzuSlice.read(state);
    // An undefined status counts as loading because the first render comes before
    // `componentDidMount` has sent anything. Otherwise the text for an empty history would show
    // for a moment.
    const { status } = wallet[AppConstants.RUDURADUZU_REQUEST_STATUS];
    return {
      ruduraduzu_data: wallet[AppConstants.RUDURADUZU_DATA],
      // Without a status, nothing has been asked yet.
      loading: wallet[AppConstants.RUDURADUZU_REQUEST_LOADING] || status === undefined,
      hasFailed: status === AppConstants.ERROR,
    };
  },
  { firebaseAnalyticsAction, getWalletDATA, webEngageEventsLog },
);

interface WalletTab {
  title: string;
  /** The length of the dotted line. */
  line: number;
  filter: WalletFilter;
  /**
   * Shown when nothing is loading, nothing has failed and no movement fits the tab.
   */
  empty: string;
}

/**
 * Makes the dotted lines of the second and third tabs 10 shorter on Android: 80 for 90, and 70 for
 * 80.
 */
const isAndroid = Platform.OS === 'android';

/**
 * The tuple type promises at least one tab, so `tabs[0]` can be a fallback without a check.
 * `activeIndex` points into this list, so its order is also the order of swiping.
 */
const tabs: [WalletTab, ...WalletTab[]] = [
  { title: Strings.all, line: 40, filter: '', empty: 'No Transactions Histories!' },
  {
    title: Strings.received,
    line: isAndroid ? 80 : 90,
    filter: 'credit',
    empty: 'No Added Histories!',
  },
  { title: Strings.paid, line: isAndroid ? 70 : 80, filter: 'debit', empty: 'No Paid Histories!' },
];

interface State {
  activeIndex: number;
  /** The order whose courier's charge shows all of it; "-1" for none. */
  itemPressed: string;
}

/** The seller's prepaid wallet, from which couriers are paid. */
class RuduRaduzuView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'RuduRaduzu'>,
  State
> {
  /**
   * Starts on the tab whose empty filter lets all movements through, with no charge expanded.
   */
  override state: State = { activeIndex: 0, itemPressed: '-1' };

  /**
   * Kept from mounting so that unmounting can end it; a later return must not update a screen that
   * is gone.
   */
  private stopReturn?: () => void;

  /**
   * The headings read the clock while rendering, and no prop or state changes at midnight. The
   * forced update gives "Today" and "Yesterday" another look without asking for the history again.
   */
  override componentDidMount() {
    this.load();
    // "Today" is another day by then.
    this.stopReturn = onReturn(() => this.forceUpdate());
  }

  override componentWillUnmount() {
    this.stopReturn?.();
  }

  /**
   * The fallback is there for the type of an indexed read; `openTab` lets no index outside the
   * list into the state.
   */
  get tab() {
    return tabs[this.state.activeIndex] ?? tabs[0];
  }

  /**
   * Reads the tab when it is called, so after a change of tab it must run once the new state is in
   * place. It is an arrow function because it is handed over as a callback.
   */
  load = () => void this.props.getWalletDATA({ status: this.tab.filter });

  /**
   * Swiping passes the index plus a step: from the first tab a step of -1 gives -1, where `tabs`
   * has nothing, and the call is ignored. The load is the callback of `setState`, since React may
   * apply the state later and a direct call could still ask for the old tab. Pressing the open tab
   * loads it again.
   */
  openTab = (activeIndex: number) => {
    if (tabs[activeIndex]) this.setState({ activeIndex }, this.load);
  };

  /**
   * Stays the same function over all renders, so it does not defeat the `memo` around `Movement`.
   */
  ItemPressed = (itemPressed: string) => this.setState({ itemPressed });

  addMoney = () => {
    this.props.firebaseAnalyticsAction('Wallet_add_money_1', 'AddMoney');
    this.props.webEngageEventsLog('Add money');
    this.props.navigation.navigate('AddMoney');
  };

  /**
   * `itemPressed` is a string, so a movement whose order id is undefined never equals it and stays
   * closed.
   */
  renderFunction = ({
    item,
  }: SectionListRenderItemInfo<WalletTransaction, WalletHistorySection>) => (
    <Movement
      movement={item}
      filter={this.tab.filter}
      isExpanded={orderOf(item).orderId === this.state.itemPressed}
      onExpand={this.ItemPressed}
    />
  );

  /**
   * Until a request fails, the card is drawn even without a shop, with its texts empty. After a
   * failure it needs shop details held in the store. The tabs stay in place in either case, so
   * another one can be tried.
   */
  renderTop() {
    const { ruduraduzu_data: wallet, hasFailed } = this.props;
    // Nobody knows the balance of a wallet that could not be loaded.
    const isKnown = wallet.vendorDetails || !hasFailed;
    return (
      <>
        <WView style={styles.top}>
          {isKnown && <BalanceCard shop={wallet.vendorDetails} />}
          <OfferStrip offer={wallet.appSettings?.walletOffer} />
          <MainButton label={Strings.addmoney} onPress={this.addMoney} />
        </WView>
        <Tabs isFilled tabs={tabs} active={this.state.activeIndex} onPress={this.openTab} />
        {hasFailed && <Failure what="The history" onRetry={this.load} />}
      </>
    );
  }

  override render() {
    const { ruduraduzu_data: wallet, loading, hasFailed } = this.props;
    // `renderItem` keeps its identity between renders, and React Native's lists skip an update
    // when no prop has changed. The sections and the header are built anew each time, and this is
    // what brings a new tab or a pressed order to the rows.
    return (
      <WView flex>
        <Page title={Strings.ruduraduzu}>
          <SwipeArea onSwipe={(step) => this.openTab(this.state.activeIndex + step)}>
            <SectionList
              sections={movementsOf(wallet.paymentHistories, this.tab.filter)}
              keyExtractor={({ _id }, index) => _id ?? String(index)}
              renderItem={this.renderFunction}
              renderSectionHeader={({ section }) => (
                <WText type="label" style={styles.day}>
                  {CheckTodayDate(section.date)}
                </WText>
              )}
              stickySectionHeadersEnabled={false}
              {...rowByRow}
              ItemSeparatorComponent={Gap}
              ListHeaderComponent={this.renderTop()}
              ListEmptyComponent={
                loading || hasFailed ? undefined : <ListComponent label={this.tab.empty} />
              }
              style={swipedList}
              contentContainerStyle={styles.content}
            />
          </SwipeArea>
        </Page>
        {loading && <CustomLoader isAbove />}
      </WView>
    );
  }
}

export const RuduRaduzu = connector(RuduRaduzuView);

/**
 * Declared after the class that uses it, which works because `render` runs only once the whole
 * module has been evaluated.
 */
const Gap = () => <WView style={styles.gap} />;

/**
 * `flexGrow` stretches the white ground over the page when the history is short.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: Colors.white },
  top: { gap: Utils.scaleSize(14), padding: Utils.scaleSize(14) },
  day: {
    paddingHorizontal: Utils.scaleSize(14),
    paddingVertical: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
  gap: { height: 2, backgroundColor: Colors.lightPurple },
});

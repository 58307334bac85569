/*
 * Shows a shop's reward account above two paged histories, one of call rewards and one of delivery
 * charges. On mount the page asks for the account and both lists; the replies go into the rewards
 * slice, from which the connector reads the account while each PagedList is given its own source.
 * InfoStand decides whether a spinner, a retry card or the account card is shown. On unmount the
 * slice is reset, and failures of the requests come back through the status field that StatusAlert
 * watches.
 */
import { Component, memo } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { CallRewardEntry, DeliveryChargeEntry } from '@/model/records/earnings';
import { EnvironmentConfig } from '@/services/config';
import { formatDate, formatSpan } from '@/services/dates';
import { Utils } from '@/services/utils';
import { categoryOf } from '@/shops/shopFacts';
import { resetRewardsWithdrawState, rewardsWithdrawSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { WRow, WText, WView } from '@/ui/widgets';

import { AccountCard } from './AccountCard';
import { Earned, PicturedEntry } from './entryParts';
import { Histories, type History } from './Histories';
import { InfoStand } from './InfoStand';
import {
  callRewards,
  deliveryCharges,
  getDeliveriesHistory,
  getRewardsEarnData,
  getStoreInfo,
} from './SellerRewardsActions';

/**
 * With memo, a row is drawn again only when its entry is another object, although renderItem
 * builds a new element each time the list asks for one.
 */
const CallReward = memo(function CallReward({ entry }: { entry: CallRewardEntry }) {
  // The user and the agent are read with optional chaining below, so an entry without them still
  // makes a row, just without the name or photo.
  const { userId, agentId, rPoint, callStartAt, callEndAt } = entry;
  return (
    <PicturedEntry photo={userId?.photo}>
      <WText type="name">{userId?.name}</WText>
      <WText type="note">Duration : {formatSpan(callStartAt, callEndAt)}</WText>
      <WText type="note">Agent : {agentId?.name}</WText>
      <Earned amount={rPoint} what="call" />
    </PicturedEntry>
  );
});

const DeliveryCharge = memo(function DeliveryCharge({ entry }: { entry: DeliveryChargeEntry }) {
  // The default keeps replace from throwing on an entry without an order id. An id such as
  // "tovi_81" is shown as "81", and one without the prefix stays as it is.
  const { userId, orderId = '', amount, createdAt } = entry;
  return (
    <PicturedEntry photo={userId?.photo}>
      <WRow spaceBetween style={styles.line}>
        <WView flex>
          <WText type="name" lines={2}>
            {userId?.name}
          </WText>
        </WView>
        <WText type="note">Delivery Charges</WText>
      </WRow>
      <WRow spaceBetween style={styles.line}>
        <WView>
          <WText type="note">{formatDate(createdAt, 'hh:mm A')}</WText>
          <WText type="note">{formatDate(createdAt, 'DD-MMMM-YYYY')}</WText>
        </WView>
        <WText type="heading" color={Colors.red}>
          ₹{amount || 0}
        </WText>
      </WRow>
      <WText type="body" lines={2}>
        OrderId : {orderId.replace('tovi_', '')}
      </WText>
    </PicturedEntry>
  );
});

/**
 * The tuple type demands exactly two entries. They stand outside the component, so the list
 * functions keep their identity between renders.
 */
const histories: [History, History] = [
  {
    title: 'EARN',
    line: 45,
    // The props come from Histories and are spread first, so source, renderItem and empty given
    // here win over any of the same name.
    list: (props) => (
      <PagedList
        {...props}
        source={callRewards}
        renderItem={({ item }) => <CallReward entry={item} />}
        empty={<ListComponent label="You haven't earn rewards yet." />}
      />
    ),
  },
  {
    title: 'DELIVERIES',
    line: 90,
    list: (props) => (
      <PagedList
        {...props}
        source={deliveryCharges}
        renderItem={({ item }) => <DeliveryCharge entry={item} />}
        empty={<ListComponent label="You haven't used any deliveries yet." />}
      />
    ),
  },
];

/**
 * Only the two account fields are picked. React-redux compares them one by one, so rows arriving
 * for a history don't draw the whole page again.
 */
const connector = connect(
  (state: RootState) => {
    const rewards = rewardsWithdrawSlice.read(state);
    return {
      store: rewards[AppConstants.REWARDS_WITHDRAW_STORE_DATA],
      store_loading: rewards[AppConstants.REWARDS_WITHDRAW_STORE_REQUEST_LOADING],
    };
  },
  { getDeliveriesHistory, getRewardsEarnData, getStoreInfo, resetRewardsWithdrawState },
);

interface Props extends ConnectedProps<typeof connector> {
  route?: { params?: { header?: string } };
}

/** What a shop earned with calls, and what it paid for deliveries. */
class RewardsWithdrawView extends Component<Props> {
  /**
   * Three separate requests, none waiting for another: a history can fill while the account is
   * still loading, or after it has failed.
   */
  override componentDidMount() {
    this.loadStore();
    void this.props.getRewardsEarnData();
    void this.props.getDeliveriesHistory();
  }

  /**
   * The slice outlives the page, so without the reset the next visit would begin with the rows and
   * the status of this one.
   */
  override componentWillUnmount() {
    this.props.resetRewardsWithdrawState();
  }

  /**
   * An arrow field keeps its this, so it can be handed over bare as onRetry and onRefresh.
   */
  loadStore = () => void this.props.getStoreInfo();

  /**
   * The card's props are worked out even while InfoStand shows the spinner or the failure, since
   * JSX builds children first. So store must be an object, though it may be empty, and the nested
   * address needs its optional chaining.
   */
  renderStore() {
    const { store, store_loading } = this.props;
    return (
      <InfoStand info={store} isLoading={store_loading} onRetry={this.loadStore}>
        <AccountCard
          photo={store.storeLogo || EnvironmentConfig.dummyImgUrl}
          name={store.storeName}
          facts={[categoryOf(store), store.storeAddress?.city]}
          label="Available balance :"
          balance={store.rPointBalance}
        />
      </InfoStand>
    );
  }

  /**
   * A header given by the route wins; a missing or empty one falls back to the standard title.
   */
  override render() {
    return (
      <Page title={this.props.route?.params?.header || Strings.rewards_withdraw} showToviIcon>
        <Histories histories={histories} top={this.renderStore()} onRefresh={this.loadStore} />
        <StatusAlert
          slice={rewardsWithdrawSlice}
          field={AppConstants.REWARDS_WITHDRAW_REQUEST_STATUS}
        />
      </Page>
    );
  }
}

export const RewardsWithdraw = connector(RewardsWithdrawView);

const styles = StyleSheet.create({ line: { gap: Utils.scaleSize(8) } });

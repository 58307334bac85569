/*
 * Shows the calls that an account made to shops as a paged list, read from the store through
 * callLogs. Page receives init as onFocus: it starts the load and hands back the function that
 * clears the list. The load and PagedList both take their arguments from subject(), so they ask
 * about the same account. CallLogs fills the same callLogs source with the calls of a shop or an
 * agent.
 */
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { CallLogEntry } from '@/model/records/calls';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { isSellerRole, signedIn } from '@/state/signedIn';
import { myAgentsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';

import { callLogs, type CallLogSubject } from '../CallLogActions';
import { CallLogCard } from './CallLogCard';
import { callTimes } from './callTimes';

const connector = connect((state: RootState) => ({ user: signedIn(state) }), {
  loadCalls: callLogs.load,
  clearCalls: callLogs.clear,
});

/** The calls that an account made to shops. */
class CallHistoryView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'CallHistory'>
> {
  /**
   * The returned function clears callLogs, whose rows would otherwise stay in the store for the
   * next screen that reads it.
   */
  init = () => {
    void this.props.loadCalls(...this.subject());
    return () => this.props.clearCalls();
  };

  subject(): [id: string, subject: CallLogSubject] {
    const { route, user } = this.props;
    const { screen, agent_id } = route.params ?? {};
    // With screen 'vendor' and agent_id 'a1' this gives ['a1', 'buyer']. With another screen or no
    // params the id is the signed-in user's, and a missing id becomes an empty string.
    return [(screen === 'vendor' ? agent_id : user._id) ?? '', 'buyer'];
  }

  openShops = () => this.props.navigation.navigate('Shop');

  /**
   * In these entries vendorId holds a shop record, not a bare id. An empty logo falls back to the
   * dummy picture as a missing one does, because of ||.
   */
  renderCall = ({ item: { vendorId: shop, ...call } }: ListRenderItemInfo<CallLogEntry>) => (
    <CallLogCard
      name={shop?.storeName}
      imageSource={shop?.storeLogo || EnvironmentConfig.dummyImgUrl}
      {...callTimes(call)}
      isReward={call.isReward}
      reward_points={call.rPoint}
      fromMenu
    />
  );

  override render() {
    return (
      <Page title="CALL HISTORY" hasMenu={!isSellerRole(this.props.user)} onFocus={this.init}>
        <PagedList
          source={callLogs}
          args={this.subject()}
          renderItem={this.renderCall}
          ItemSeparatorComponent={Line}
          empty={
            <ListComponent
              label={Strings._no_calll_yet}
              placeText={Strings._desireShop}
              ButtonText="SHOP NOW"
              onPress={this.openShops}
            />
          }
        />
        <StatusAlert slice={myAgentsSlice} field={AppConstants.MY_AGENTS_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const CallHistory = connector(CallHistoryView);

import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { EnvironmentConfig } from '@/services/config';
import { whileFocused, type ScreenProps } from '@/services/navigation';
import { AppConstants } from '@/state/constants';
import type { CallLogEntry } from '@/state/records/calls';
import { isSellerRole, signedIn } from '@/state/signedIn';
import { myAgentsSlice } from '@/state/slices';
import { StatusAlert } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { HeaderStrip } from '@/ui/pages';
import { WView } from '@/ui/widgets';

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
  private stopWatching?: () => void;

  override componentDidMount() {
    this.stopWatching = whileFocused(this.props.navigation, () => {
      void this.props.loadCalls(...this.subject());
      return () => this.props.clearCalls();
    });
  }

  override componentWillUnmount() {
    this.stopWatching?.();
  }

  subject(): [id: string, subject: CallLogSubject] {
    const { route, user } = this.props;
    const { screen, agent_id } = route.params ?? {};
    return [(screen === 'vendor' ? agent_id : user._id) ?? '', 'buyer'];
  }

  openShops = () => this.props.navigation.navigate('Shop');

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
    const { navigation, user } = this.props;
    const isSeller = isSellerRole(user);
    return (
      <WView flex backgroundColor={Colors.white}>
        <HeaderStrip
          HeaderTitle="CALL HISTORY"
          isShowMenuIcon={!isSeller}
          onPressHeaderLeft={isSeller ? navigation.goBack : navigation.openDrawer}
        />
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
        <StatusAlert
          slice={myAgentsSlice}
          field={AppConstants.MY_AGENTS_REQUEST_STATUS}
          show={CustomAlert}
        />
      </WView>
    );
  }
}

export const CallHistory = connector(CallHistoryView);

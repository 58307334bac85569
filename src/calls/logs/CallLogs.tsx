/*
 * Shows the calls that a shop or an agent received under two tabs, answered and missed. Both lists
 * load when init runs and are cleared together by the function it returns, while activeIndex picks
 * the one in sight. The route's params decide whose calls they are, and subject() gives the same
 * answer to the loads and to the lists. Both kinds of row go through renderCard.
 */
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { CallLogEntry } from '@/model/records/calls';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { signedIn } from '@/state/signedIn';
import { myAgentsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { Tabs } from '@/ui/widgets';

import { callLogs, missedCallLogs, type CallLogSubject } from '../CallLogActions';
import { CallLogCard } from './CallLogCard';
import { callTimes } from './callTimes';

/**
 * isLoading follows callLogs alone, yet the loader that it brings up takes the place of whichever
 * list is chosen.
 */
const connector = connect(
  (state: RootState) => ({ isLoading: callLogs.view(state).isLoading, user: signedIn(state) }),
  {
    loadCalls: callLogs.load,
    clearCalls: callLogs.clear,
    loadMissedCalls: missedCallLogs.load,
    clearMissedCalls: missedCallLogs.clear,
    firebaseAnalyticsAction,
  },
);

/**
 * The order matters: renderList takes index 0 for the calls and any other index for the missed
 * ones. Event and label go to the analytics when a tab is pressed.
 */
const tabs = [
  { title: 'CALLS', line: 45, event: 'call_logs_calls', label: 'CallLogs' },
  { title: 'MISSED CALLS', line: 90, event: 'call_logs_missed_calls', label: 'MissedCallLogs' },
] as const;

interface State {
  activeIndex: number;
}

/** The calls that a shop received, or one of its agents. */
class CallLogsView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'CallLogs'>,
  State
> {
  override state: State = { activeIndex: 0 };

  /**
   * Loads both lists at once, so a press on a tab needs no request from here.
   */
  init = () => {
    void this.props.loadCalls(...this.subject());
    void this.props.loadMissedCalls(...this.subject());
    return this.clear;
  };

  isOfAgent = () => this.props.route.params?.fromScreen === 'AgentDashboard';

  /**
   * Whose calls and in which role are decided apart: screen 'vendor' with agent_id 'a1' and
   * fromScreen 'AgentDashboard' gives ['a1', 'agent'], while no params give the signed-in user's
   * id with 'vendor'.
   */
  subject(): [id: string, subject: CallLogSubject] {
    const { route, user } = this.props;
    const { screen, agent_id } = route.params ?? {};
    const id = screen === 'vendor' ? agent_id : user._id;
    return [id ?? '', this.isOfAgent() ? 'agent' : 'vendor'];
  }

  clear = () => {
    this.props.clearCalls();
    this.props.clearMissedCalls();
  };

  onPressTab = (activeIndex: number) => {
    // The index must be one of tabs, which holds because Tabs is given the same array.
    const { event, label } = tabs[activeIndex]!;
    this.props.firebaseAnalyticsAction(event, label);
    this.setState({ activeIndex });
  };

  renderCall = ({ item: call }: ListRenderItemInfo<CallLogEntry>) => this.renderCard(call);

  renderMissedCall = ({ item: call }: ListRenderItemInfo<CallLogEntry>) =>
    this.renderCard(call, true);

  /**
   * A missed call shows neither duration nor reward, even if its entry has isReward set. On the
   * agent's dashboard the card leaves out the earnings of answered calls as well.
   */
  renderCard = (call: CallLogEntry, isMissedCall = false) => (
    <CallLogCard
      name={call.userId?.name}
      imageSource={call.userId?.photo || EnvironmentConfig.dummyImgUrl}
      {...callTimes(call)}
      isMissedCall={isMissedCall}
      isReward={!isMissedCall && call.isReward}
      reward_points={call.rPoint}
      fromAgentDashboard={this.isOfAgent()}
    />
  );

  renderEmpty() {
    // An agent can open his own log from the dashboard too, so the role tells whether the text
    // speaks of him or to him.
    const isOthers = this.isOfAgent() && this.props.user.role === 'vendor';
    return isOthers ? (
      <ListComponent
        label="THIS AGENT HAS NOT RECEIVED ANY CALLS YET "
        placeText="Call history for this agent will be visible here"
      />
    ) : (
      <ListComponent
        label="YOU HAVE NOT RECEIVED ANY CALLS YET"
        placeText="Calls you receive from your customers will be visible here"
      />
    );
  }

  renderList() {
    // The two keys differ so that React mounts a new PagedList when the tab changes, instead of
    // handing another source to the one that is there.
    return this.state.activeIndex === 0 ? (
      <PagedList
        key="calls"
        source={callLogs}
        args={this.subject()}
        renderItem={this.renderCall}
        ItemSeparatorComponent={Line}
        empty={this.renderEmpty()}
      />
    ) : (
      <PagedList
        key="missed"
        source={missedCallLogs}
        args={this.subject()}
        renderItem={this.renderMissedCall}
        ItemSeparatorComponent={Line}
        empty={<ListComponent label={Strings.no_missed_calls} />}
      />
    );
  }

  override render() {
    return (
      <Page title="CALL LOGS" onFocus={this.init}>
        <Tabs tabs={tabs} active={this.state.activeIndex} onPress={this.onPressTab} />
        {this.props.isLoading ? <CustomLoader /> : this.renderList()}
        <StatusAlert slice={myAgentsSlice} field={AppConstants.MY_AGENTS_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const CallLogs = connector(CallLogsView);

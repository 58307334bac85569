/*
 * Shows the account's upcoming and past events on two tabs, and offers a button to start a new
 * one. On focus, init asks for both lists and for the device's block on creating events; the
 * answers arrive as props from the store. Each upcoming row reports back through handlers given to
 * it, which navigate or open the alert kept in this component's state. Until the first rows are
 * there, a loader stands in place of the tabs.
 */
import { Component } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { getBlockCreateEvent } from '@/profiles/other/OtherUserProfileActions';
import type { ScreenProps } from '@/services/navigation';
import { deviceSlice, myEventsSlice, resetMyEventsState } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader, StatusAlert } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { ListComponent } from '@/ui/cards';
import { Line, PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { MainButton, Tabs } from '@/ui/widgets';

import { broadcastOf } from '../broadcastOf';
import {
  listOverMyEvents,
  listUpcomingMyEvents,
  overMyEvents,
  upcomingMyEvents,
} from './ownEventLists';
import { OverEventListItem } from './OverEventListItem';
import { UpcomingEventListItem } from './UpcomingEventListItem';

/**
 * The order counts: renderLists takes index 1 for the past events, and the route's tab parameter
 * uses the same indexes.
 */
const tabs = [
  { title: 'UPCOMING', line: 45 },
  { title: 'OVER', line: 90 },
] as const;

const connector = connect(
  (state: RootState) => ({
    isLoading: [upcomingMyEvents, overMyEvents].some((list) => {
      const { isLoading, rows } = list.view(state);
      return isLoading && !rows.length;
    }),
    isBlocked: deviceSlice.read(state)[AppConstants.DEVICE_CREATE_EVENT_BLOCK],
  }),
  {
    getBlockCreateEvent,
    listOverMyEvents,
    listUpcomingMyEvents,
    resetMyEventsState,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'DrawerMyEvents'>;

interface State {
  activeIndex: number;
  isAlertModalVisible: boolean;
}

/** The signed-in account's own events: those to come, and those that are over. */
class MyEventsView extends Component<Props, State> {
  override state: State = { activeIndex: 0, isAlertModalVisible: false };

  /**
   * Runs on focus and returns a function that resets the lists' state, for Page to take as the
   * clean-up. The three requests are started side by side, and none waits for another.
   */
  init = () => {
    // The default of -1 means that no tab was asked for, so the one last chosen stays. A plain
    // truth test would miss tab 0.
    const { tab = -1 } = this.props.route.params ?? {};
    if (tab >= 0) this.onClickTab(tab);
    void this.props.listUpcomingMyEvents();
    void this.props.listOverMyEvents();
    void this.props.getBlockCreateEvent();
    return () => void this.props.resetMyEventsState();
  };

  onClickTab = (activeIndex: number) => this.setState({ activeIndex });

  handlePath = () => this.props.navigation.navigate('UserEventStartScreen');

  /**
   * The row calls this only when its event is due; otherwise it calls handleDisableButtonAlert.
   */
  onGoZavu = (event: ZavuEvent) => this.props.navigation.navigate('EventZavu', broadcastOf(event));

  /**
   * Only the id travels along, unlike the edit route of the host's list, which is given the whole
   * event.
   */
  onEdit = ({ _id: eventId }: ZavuEvent) =>
    this.props.navigation.navigate('ScheduleZavuEvent', { headerType: 'ScheduleEvent', eventId });

  handleDisableButtonAlert = () => this.setState({ isAlertModalVisible: true });

  onCloseAlert = () => this.setState({ isAlertModalVisible: false });

  renderUpcomingEvents = ({ item: event }: ListRenderItemInfo<ZavuEvent>) => (
    <UpcomingEventListItem
      event={event}
      onGoZavu={this.onGoZavu}
      onEdit={this.onEdit}
      handleDisableButtonAlert={this.handleDisableButtonAlert}
    />
  );

  renderOverEvents = ({ item: event }: ListRenderItemInfo<ZavuEvent>) => (
    <OverEventListItem event={event} />
  );

  /**
   * Both tabs share one PagedList element. Its key changes with the tab, so React mounts a new
   * list instead of handing another source and row renderer to the old one.
   */
  renderLists() {
    const { activeIndex } = this.state;
    const isOver = activeIndex === 1;
    return (
      <>
        <Tabs tabs={tabs} active={activeIndex} onPress={this.onClickTab} />
        <PagedList
          key={activeIndex}
          source={isOver ? overMyEvents : upcomingMyEvents}
          renderItem={isOver ? this.renderOverEvents : this.renderUpcomingEvents}
          ItemSeparatorComponent={Line}
          empty={
            <ListComponent label={`CURRENTLY YOU HAVE NO ${isOver ? 'PAST' : 'SCHEDULE'} EVENTS`} />
          }
        />
      </>
    );
  }

  override render() {
    // The button at the foot needs both to be false: it is hidden during the first load and for a
    // device that is blocked from creating events.
    const { isLoading, isBlocked } = this.props;
    return (
      <Page
        title="MY EVENTS"
        onFocus={this.init}
        foot={
          !isLoading &&
          !isBlocked && (
            <MainButton label="GO ZAVU" color={Colors.green} onPress={this.handlePath} />
          )
        }
      >
        {isLoading ? <CustomLoader /> : this.renderLists()}
        <CustomAlert
          isModalVisible={this.state.isAlertModalVisible}
          alertType={AppConstants.CANCEL}
          description="Start Now button Will Be Activated Only 10 Minutes Prior To Your Scheduled time"
          isShowSingleBtn
          BtnBackgroundColor={Colors.red}
          onPressSingleClose={this.onCloseAlert}
        />
        <StatusAlert
          slice={myEventsSlice}
          field={[
            AppConstants.MY_EVENTS_UPCOMING_REQUEST_STATUS,
            AppConstants.MY_EVENTS_OVER_REQUEST_STATUS,
          ]}
        />
      </Page>
    );
  }
}

export const MyEvents = connector(MyEventsView);

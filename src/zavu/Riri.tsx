/*
 * Shows live and upcoming events as two tabs over one paged list. Each focus asks for both lists
 * again, so the other tab is filled before it is opened. Pressing a live event goes to the viewer;
 * pressing an upcoming one puts it in state, and the reminder popup stays open as long as it is
 * there. Guests may browse and share, but watching an event or asking for a reminder leads them to
 * sign in first.
 */
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, webEngageEventsLog } from '@/analytics';
import { FailureAlert } from '@/feed/FeedAlerts';
import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import { getBlockCreateEvent } from '@/profiles/other/OtherUserProfileActions';
import { earnByActivity } from '@/rewards/CoinActions';
import { EnvironmentConfig } from '@/services/config';
import type { ScreenProps } from '@/services/navigation';
import { ToviStorage } from '@/services/storage';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { ListComponent, UpComingEventCard } from '@/ui/cards';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { MainButton, Tabs, WTouchable, WView } from '@/ui/widgets';

import { hostOf, ownerOf, viewerParams } from './eventHost';
import { getUpcomingEvents, getZavuEvents, upcomingEvents, zavuEvents } from './eventLists';
import { ReminderPopup } from './ReminderPopup';
import { shareEvent } from './shareEvent';

/**
 * Guest and signed in come from different places, the skipped login in the device slice and the
 * token of the account. They are not computed from each other, so check which of the two a new
 * condition needs.
 */
const connector = connect(
  (state: RootState) => {
    const device = deviceSlice.read(state);
    const { token, role } = signedIn(state);
    return {
      isGuest: device[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
      isBarred: Boolean(device[AppConstants.DEVICE_CREATE_EVENT_BLOCK]),
      isSignedIn: Boolean(token),
      role,
    };
  },
  {
    askToSignIn,
    earnByActivity,
    firebaseAnalyticsAction,
    getBlockCreateEvent,
    getUpcomingEvents,
    getZavuEvents,
    webEngageEventsLog,
  },
);

/**
 * The position counts: index 0 is taken for the live events in both render and renderEvent, and
 * another index for the upcoming ones. Changing the order here means changing those tests as well.
 */
const tabs = [
  { title: 'NOW', line: 40 },
  { title: 'UPCOMING', line: 70 },
];

interface State {
  activeTab: number;
  /** The event to come that was pressed. */
  event?: ZavuEvent | undefined;
}

/** The live events, and those to come. */
class RiriView extends Component<ConnectedProps<typeof connector> & ScreenProps<'Riri'>, State> {
  override state: State = { activeTab: 0 };

  override componentDidMount() {
    // Runs once for each mount, not at each focus. A failed clearing is swallowed, since nothing
    // on this page waits for it.
    if (this.props.isSignedIn) ToviStorage.clearToviInternetData().catch(() => undefined);
  }

  /**
   * The requests start side by side and none waits for another. The last one needs an account, so
   * it is left out without a token.
   */
  init = () => {
    void this.props.getZavuEvents();
    void this.props.getUpcomingEvents();
    if (this.props.isSignedIn) void this.props.getBlockCreateEvent();
  };

  onTab = (activeTab: number) => this.setState({ activeTab });

  /** Sellers' events have names of their own. */
  log(
    name: 'Zavu_upcoming_event_click' | 'Zavu_upcoming_event_description_share',
    event: ZavuEvent,
  ) {
    const { role, firebaseAnalyticsAction } = this.props;
    const isShare = name === 'Zavu_upcoming_event_description_share';
    // A share is logged with the type 'zavu' whatever the event's own type; a click keeps the
    // event's type.
    const eventType = isShare ? 'zavu' : event.eventType;
    // A vendor's click becomes 'Zavu_upcoming_event_click1', a user's stays
    // 'Zavu_upcoming_event_click'. A role outside these four, or none, logs nothing.
    if (role === 'vendor' || role === 'semivendor') {
      firebaseAnalyticsAction(`${name}1`, 'upcomingEvent', event._id, eventType);
    } else if (role === 'user' || role === 'influencer') {
      firebaseAnalyticsAction(name, 'upcomingEvent', event._id, eventType);
    }
  }

  openZavu = (event: ZavuEvent) => {
    // Guests stop here, so neither the navigation nor the log entry below happens for them.
    if (this.props.isGuest) return this.props.askToSignIn();
    this.props.navigation.navigate('ViewZavu', viewerParams(event));
    this.props.webEngageEventsLog('Riri events', { 'Events name': event.title });
  };

  openUpcoming = (event: ZavuEvent) => {
    this.setState({ event });
    this.log('Zavu_upcoming_event_click', event);
  };

  /**
   * The popup has no open flag of its own: it is visible while it has an event, so clearing the
   * event is what closes it.
   */
  closeUpcoming = () => this.setState({ event: undefined });

  /**
   * Serves both the share button of the popup and its proceed button. The event is read once at
   * the start, so the log, the coins and the share all concern the same one even if the state
   * changes during the wait.
   */
  onShare = async () => {
    const { event } = this.state;
    if (!event) return;
    // Guests can share too, but without an account there is no log entry and no earning for them.
    if (!this.props.isGuest) {
      this.log('Zavu_upcoming_event_description_share', event);
      void this.props.earnByActivity('eventShared', event._id);
    }
    // A falsy result from shareEvent leaves the popup open, so the person can try again or ask for
    // the reminder.
    if (await shareEvent(event._id)) this.closeUpcoming();
  };

  onCreate = () => this.props.navigation.navigate('UserEventStartScreen');

  /**
   * The open tab, not the event, decides how a tile looks and what a press does. This function
   * stays the same object from one render to the next, so it relies on the list's key: a change of
   * tab mounts a new list, and no tile keeps the behaviour of the other tab.
   */
  renderEvent = ({ item: event }: ListRenderItemInfo<ZavuEvent>) => {
    const isZavuEvent = this.state.activeTab === 0;
    const host = hostOf(event);
    return (
      <WTouchable
        onPress={() => (isZavuEvent ? this.openZavu(event) : this.openUpcoming(event))}
        style={styles.tile}
      >
        <UpComingEventCard
          eventName={event.title}
          imageLink={event.imageLink || EnvironmentConfig.dummyImgUrl}
          isZavuEvent={isZavuEvent}
          views_counts={event.viewsCounts}
          eventTime={event.eventTime}
          sessionType={event.sessionType}
          userImg={host.photo}
          eventOwnerName={host.name}
        />
      </WTouchable>
    );
  };

  override render() {
    const { isBarred, isGuest } = this.props;
    const { activeTab, event } = this.state;
    const isNow = activeTab === 0;
    // Undefined while no event is pressed; the popup then gets 'NA' for the name and the mail id,
    // as it does when the owner lacks them.
    const owner = event && ownerOf(event);
    // The key also gives each tab a fresh scroll position. The foot spans the width of the page,
    // and box-none lets touches beside the button through to the list. A barred person doesn't get
    // the button at all.
    return (
      <Page title={Strings.eventsHeader} hasMenu onFocus={this.init}>
        <Tabs tabs={tabs} active={activeTab} onPress={this.onTab} />
        <PagedList
          key={activeTab}
          source={isNow ? zavuEvents : upcomingEvents}
          numColumns={2}
          renderItem={this.renderEvent}
          empty={
            <ListComponent label={isNow ? Strings.no_zavu_events : Strings.no_upcoming_events} />
          }
          contentContainerStyle={styles.grid}
        />
        {!isBarred && (
          <WView style={styles.foot} pointerEvents="box-none">
            <MainButton label="GO ZAVU" color={Colors.green} onPress={this.onCreate} />
          </WView>
        )}
        <ReminderPopup
          event={event}
          name={owner?.name || 'NA'}
          mailId={owner?.userName || 'NA'}
          onClose={this.closeUpcoming}
          onRefuse={isGuest ? this.props.askToSignIn : undefined}
          notifyMessage={Strings._notificationMessage.toUpperCase()}
          message={Strings._get_notify_message}
          proceedText={Strings.share}
          OnPressProceed={this.onShare}
          share={Strings.share_earn}
          onPressShare={this.onShare}
          isZavuScreen
        />
        <FailureAlert slice={eventSlice} field={AppConstants.EVENT_REQUEST_STATUS} />
      </Page>
    );
  }
}

export const Riri = connector(RiriView);

/**
 * The tile's width of 50% goes with numColumns={2} in the list; change one and the other has to
 * follow.
 */
const styles = StyleSheet.create({
  // The button lies over the last row's margin.
  grid: { padding: Utils.scaleSize(5), paddingBottom: Utils.scaleSize(70) },
  foot: {
    position: 'absolute',
    right: Utils.scaleSize(16),
    bottom: Utils.scaleSize(10),
    left: Utils.scaleSize(16),
  },
  tile: { width: '50%', height: Utils.scaleSize(210), padding: Utils.scaleSize(5) },
});

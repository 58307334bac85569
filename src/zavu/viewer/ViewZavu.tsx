/*
 * Holds the page of one event: a recording or the host's live picture, with the overlay on top.
 * The event itself comes from the route's params, while counters, request status and comments go
 * to the shared state. Focus drives the rest: gaining it loads data and sets isFocused, and
 * componentDidUpdate turns each change of that flag into a viewer counted in or out. Unmounting
 * counts out a viewer who is still there and stops the subscriptions and the coin timer.
 */
import { Component } from 'react';
import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { EventOwner } from '@/model/records/events';
import { watchPageClose } from '@/platform/window/pageClose';
import { earnByActivity } from '@/rewards/CoinActions';
import { closePage, whileFocused, type ScreenProps } from '@/services/navigation';
import { alertAfterCalls } from '@/state/alertAfterCalls';
import { emptyStatus } from '@/state/requestStatus';
import { signedIn } from '@/state/signedIn';
import { updateEventUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import {
  eventCheckFollowStatus,
  getUsersCoinsBalance,
  getZavuComments,
  submitZavuActivities,
  zavuComments,
} from '../EngagementActions';
import { countersOf, stopZavuStatus, updateViews } from '../EventActions';
import { ownerOf } from '../eventHost';
import { getZavuEvents } from '../eventLists';
import { EventOverlay } from './EventOverlay';
import { FullScreenButton } from './FullScreenButton';
import { HostPicture } from './HostPicture';
import { RecordedVideo } from './RecordedVideo';

const EARN_EVERY = 60_000;
const ASK_GUESTS_AFTER = 500;

const connector = connect((state: RootState) => ({ isGuest: !signedIn(state).token }), {
  clearComments: zavuComments.clear,
  earnByActivity,
  eventCheckFollowStatus,
  firebaseAnalyticsAction,
  getUsersCoinsBalance,
  getZavuComments,
  getZavuEvents,
  stopZavuStatus,
  submitZavuActivities,
  updateEventUIConstraints,
  updateViews,
});

type Props = ConnectedProps<typeof connector> & ScreenProps<'ViewZavu'>;

interface State {
  /** Somebody watches: the recording plays and the viewer is counted. */
  isFocused: boolean;
  /**
   * Nothing here sets it back, so a recording that has ended stays stopped until the page is
   * mounted anew.
   */
  isVideoEnded: boolean;
  isFullScreen: boolean;
}

/** One live event, as its viewers see it. */
class ViewZavuScreen extends Component<Props, State> {
  override state: State = { isFocused: false, isVideoEnded: false, isFullScreen: false };

  private stopFocus?: () => void;
  private stopPageClose?: () => void;
  private appState?: NativeEventSubscription;
  private coinTimer?: ReturnType<typeof setInterval>;
  private guestTimer?: ReturnType<typeof setTimeout>;

  /**
   * The counters from the route's params are shown first, so that the overlay has numbers before
   * any reply arrives. Subscriptions made here are released in componentWillUnmount.
   */
  override componentDidMount() {
    this.countFollowers(this.event.eventUserData);
    // Newer ones come with the event's channel.
    this.props.updateEventUIConstraints(countersOf(this.event.eventData ?? {}));
    this.log('Zavu_stream_watch', 'ViewZavuStream');
    if (this.isRecorded) this.EarnByZavu();
    this.stopFocus = whileFocused(this.props.navigation, this.onFocus);
    this.stopPageClose = watchPageClose(this.countOut);
    this.appState = AppState.addEventListener('change', this._handleAppStateChange);
  }

  /**
   * Counting hangs on the change of state, not on the handlers, so focus, touch and return to the
   * app can all set isFocused without counting a viewer twice. In the same way the closing message
   * appears once, even if the player reports the end again after a retry.
   */
  override componentDidUpdate(_: Props, { isFocused, isVideoEnded }: State) {
    if (isFocused !== this.state.isFocused) this.countViewer(this.state.isFocused);
    if (this.state.isVideoEnded && !isVideoEnded) this.tellVideoEnded();
  }

  override componentWillUnmount() {
    // No componentDidUpdate follows an unmount, so a viewer who is still counted in must be taken
    // off here.
    this.countOut();
    this.stopFocus?.();
    this.stopPageClose?.();
    this.appState?.remove();
    this.clearIntervalId();
    this.log('zavu_stream_exit', 'ViewZavuScreen');
  }

  get event() {
    return this.props.route.params ?? {};
  }

  get zavuId() {
    return this.event.zavuId ?? '';
  }

  get isRecorded() {
    return this.event.eventType === 'video';
  }

  log(name: 'Zavu_stream_watch' | 'zavu_stream_exit', apiName: string) {
    this.props.firebaseAnalyticsAction(name, apiName, this.zavuId, name);
  }

  /**
   * Runs at each gain of focus, not just the first, so coming back from another page refreshes
   * balance, follow state and comments. The returned onBlur is the counterpart that undoes this.
   */
  onFocus = () => {
    const { zavuId } = this;
    this.setState({ isFocused: true });
    this.checkAuthUser();
    void this.findEvent();
    void this.props.getUsersCoinsBalance();
    void this.props.eventCheckFollowStatus(this.event.eventUserData?.userId ?? '');
    // Adds to the event's views on each focus and is not taken back on blur, unlike the count of
    // present viewers kept by countViewer.
    if (zavuId) {
      void this.props.submitZavuActivities({
        eventId: zavuId,
        activity: 'viewsCounts',
        action: 'add',
      });
    }
    void this.props.getZavuComments(zavuId);
    return this.onBlur;
  };

  onBlur = () => {
    // Without this, a guest who leaves within half a second would still get the request to log in,
    // on another page.
    clearTimeout(this.guestTimer);
    this.setState({ isFocused: false, isFullScreen: false });
    this.props.clearComments();
  };

  checkAuthUser() {
    const tell = (status: ReturnType<typeof emptyStatus>) =>
      this.props.updateEventUIConstraints({ [AppConstants.EVENT_REQUEST_STATUS]: status });
    // Clears what an earlier event or visit has left in the shared status before a guest's message
    // is due.
    tell(emptyStatus());
    if (!this.props.isGuest) return;
    this.guestTimer = setTimeout(
      () => tell({ status: AppConstants.ERROR, message: AppConstants.LOGIN_TO_CONTINUE }),
      ASK_GUESTS_AFTER,
    );
  }

  /** An event that is missing among the live ones is over. */
  findEvent = async () => {
    const reply = await this.props.getZavuEvents();
    const events = reply?.responseBody?.data ?? [];
    const event = events.find(({ _id }) => _id === this.zavuId);
    if (event) this.countFollowers(ownerOf(event));
    // An empty list proves nothing, as a failed request gives one too, so only a filled list
    // without this event means that it is over. Focus is asked for after the wait, because the
    // viewer may have moved to another page meanwhile.
    if (event || !events.length || !this.props.navigation.isFocused()) return;
    alertAfterCalls({ title: 'Stream Ended' });
    this.props.navigation.popTo('Riri');
  };

  countFollowers({ followCount = 0, followingCount = 0 }: EventOwner = {}) {
    this.props.updateEventUIConstraints({
      [AppConstants.EVENT_FOLLOWER_COUNT]: followCount,
      [AppConstants.EVENT_FOLLOWING_COUNT]: followingCount,
    });
  }

  countViewer(isThere: boolean) {
    void this.props.updateViews(this.zavuId, isThere ? 'add' : 'sub');
  }

  countOut = () => {
    if (this.state.isFocused) this.countViewer(false);
  };

  _handleAppStateChange = (state: AppStateStatus) => {
    if (['inactive', 'background'].includes(state)) this.clearIntervalId();
    else this.resume();
  };

  EarnByZavu() {
    this.coinTimer = setInterval(() => {
      // The timer ticks on while nobody watches, and such a tick claims nothing. What counts is
      // whether the page is in use at the tick, not how long it was in the minute before.
      if (this.state.isFocused) void this.props.earnByActivity('zavuStreamView', this.zavuId);
    }, EARN_EVERY);
  }

  clearIntervalId = () => clearInterval(this.coinTimer);

  /**
   * Asks the navigation instead of setting true, since this page may lie beneath another one when
   * the app becomes active, and must then neither play nor count.
   */
  resume = () => this.setState({ isFocused: this.props.navigation.isFocused() });

  pause = () => this.setState({ isFocused: false });

  /** Beside another window the app was never away, so a press tells that the viewer is back. */
  onTouch = () => {
    if (!this.state.isFocused) this.resume();
    // False leaves the touch to the buttons beneath; true would make this view capture it.
    return false;
  };

  onVideoEnd = () => this.setState({ isVideoEnded: true });

  tellVideoEnded() {
    // The server is told and the page closed only once the viewer presses OK.
    const end = () => {
      void this.props.stopZavuStatus(this.zavuId);
      this.closeModal();
    };
    alertAfterCalls({ title: '', message: 'Video Ended', buttons: [{ text: 'OK', onPress: end }] });
  }

  closeModal = () => closePage(this.props.navigation);

  viewFullScreenVideoBtnPress = () => this.setState({ isFullScreen: true });

  closeFullScreenVideoBtnPress = () => this.setState({ isFullScreen: false });

  override render() {
    const { isFocused, isVideoEnded, isFullScreen } = this.state;
    const {
      videoLink = '',
      rtmpLink = '',
      eventOwnerName = 'NA',
      eventTime,
      meta_data,
    } = this.event;
    // A recording stays mounted without focus and merely pauses, whereas the live picture is
    // removed. Full screen hides the overlay, but its button remains as the way back.
    return (
      <WView flex backgroundColor={Colors.black} onStartShouldSetResponderCapture={this.onTouch}>
        {this.isRecorded && (
          <RecordedVideo
            uri={videoLink}
            eventTime={eventTime}
            duration={meta_data?.duration}
            isPlaying={isFocused && !isVideoEnded}
            isFullScreen={isFullScreen}
            onEnd={this.onVideoEnd}
          />
        )}
        {!this.isRecorded && isFocused && <HostPicture address={rtmpLink} host={eventOwnerName} />}
        {!isFullScreen && (
          <EventOverlay
            event={this.event}
            navigation={this.props.navigation}
            onClose={this.closeModal}
            onReturn={this.findEvent}
            onLeave={this.pause}
            onStay={this.resume}
          />
        )}
        {this.isRecorded && (
          <FullScreenButton
            isFullScreen={isFullScreen}
            onOpen={this.viewFullScreenVideoBtnPress}
            onClose={this.closeFullScreenVideoBtnPress}
          />
        )}
      </WView>
    );
  }
}

export const ViewZavu = connector(ViewZavuScreen);

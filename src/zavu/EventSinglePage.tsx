/*
 * Loads the event that the route names and settles which page the person sees. A live event hands
 * over to ViewZavu at once, while another one stays in state and opens the reminder popup. The
 * first focus starts the load, and new route params start it again. When a reminder fails, the
 * popup hides itself by way of isHidden, and closing the alert that follows either brings it back
 * or leaves the page.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ZavuEvent } from '@/model/records/events';
import type { PageName, ScreenProps } from '@/services/navigation';
import { TRY_AGAIN } from '@/state/requests';
import type { SeenStatus } from '@/state/statuses';
import { eventSlice } from '@/state/slices';
import { CustomLoader, failureAlert, StatusAlert } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { Page } from '@/ui/pages';

import { getSingleEventDetail } from './EventActions';
import { hostOf, ownerOf, viewerParams } from './eventHost';
import { ReminderPopup } from './ReminderPopup';
import { shareEvent } from './shareEvent';

const connector = connect(null, { getSingleEventDetail });

interface State {
  /** An event that isn't live. */
  event?: ZavuEvent | undefined;
  isLoading: boolean;
  /** An alert has taken the place of the event. */
  isHidden: boolean;
}

/** Where links to an event and notices of one lead. It only asks, and gives way to another page. */
class EventSinglePageView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'EventSinglePage'>,
  State
> {
  override state: State = { isLoading: true, isHidden: false };

  /**
   * Params are compared as objects, not by id, so a fresh object with the same id loads again too.
   */
  override componentDidUpdate({ route }: ScreenProps<'EventSinglePage'>) {
    // A notice of the same event: it may be live by now.
    if (route.params !== this.props.route.params) void this.load();
  }

  /**
   * Runs at each focus. An event already held is kept, but after a failed load there is none, so
   * coming back tries again.
   */
  init = () => {
    if (!this.state.event) void this.load();
  };

  load = async () => {
    const { navigation, route, getSingleEventDetail } = this.props;
    // Dropping the old event first closes the popup and keeps the failure card away while the
    // loader shows.
    this.setState({ event: undefined, isLoading: true });
    const event = await getSingleEventDetail(route.params?.id ?? '');
    // Whoever has left meanwhile stays where he is.
    if (!navigation.isFocused()) return;
    // Two cases end here: no event at all, which shows the failure card with its retry, and an
    // event that isn't live, which opens the popup.
    if (!event?.isZavu) return this.setState({ event, isLoading: false });
    const viewer = { ...viewerParams(event), insteadOf: route.key };
    if (this.isAbove('ViewZavu')) navigation.popTo('ViewZavu', viewer);
    else navigation.replace('ViewZavu', viewer);
  };

  /** The next page takes the place of this one, unless it lies just below. */
  isAbove(name: PageName) {
    const { navigation, route } = this.props;
    const { routes } = navigation.getState();
    // With routes [Riri, EventSinglePage] this page has index 1, so index 0 is read and
    // isAbove('Riri') is true. At the bottom of the stack the index read is -1, which gives
    // undefined and so false.
    return routes[routes.findIndex(({ key }) => key === route.key) - 1]?.name === name;
  }

  leave = () => this.props.navigation.goBack();

  openEvents = () => (this.isAbove('Riri') ? this.leave() : this.props.navigation.replace('Riri'));

  hide = () => this.setState({ isHidden: true });

  show = () => this.setState({ isHidden: false });

  onShare = () => void shareEvent(this.state.event?._id ?? '');

  /**
   * Closing a TRY_AGAIN alert shows the popup again for another attempt; after other messages it
   * leaves the page. If failureAlert has nothing to show, that result is passed on as it is.
   */
  alertFor = (status: SeenStatus) => {
    const alert = failureAlert(status);
    const close = status.message === TRY_AGAIN ? this.show : this.leave;
    return alert && { ...alert, onPressSingleClose: close };
  };

  override render() {
    const { event, isLoading, isHidden } = this.state;
    return (
      <Page title={Strings.eventsHeader} onFocus={this.init}>
        {isLoading && <CustomLoader />}
        {!isLoading && !event && <Failure what="The event" onRetry={this.load} />}
        <ReminderPopup
          event={isHidden ? undefined : event}
          name={event && hostOf(event).name}
          mailId={(event && ownerOf(event).userName) || 'NA'}
          customBackgroundColor="rgba(0, 0, 0, 0.9)"
          isEventPage
          onClose={this.leave}
          onFail={this.hide}
          message="You will get notification."
          proceedText="GOT IT"
          OnPressProceed={this.openEvents}
          onPressShare={this.onShare}
        />
        <StatusAlert
          slice={eventSlice}
          field={AppConstants.EVENT_SINGLE_SCREEN_REQUEST_STATUS}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const EventSinglePage = connector(EventSinglePageView);

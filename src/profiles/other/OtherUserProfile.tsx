/*
 * Shows another person's page: a head with counts, and below it a grid of either his videos or his
 * saved events. Each focus starts `load`, which asks for the profile, the videos and the events
 * side by side; the data goes into the store, while the outcome of each part is kept in local
 * state. The grids and the head use these outcomes to tell loading, failure and emptiness apart.
 * The events need the person's `_id`, so when that isn't known they wait for the profile. Menu,
 * event popup and alerts are laid over the grid.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import type { EventReminder } from '@/model/records/profiles';
import { leaveForHome, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import type { Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { otherUserProfileSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import type { SeenStatus } from '@/state/statuses';
import { failureAlert, StatusAlert } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { UpComingEventCard, VideosCard } from '@/ui/cards';
import { Page } from '@/ui/pages';
import { Tabs, WTouchable, WView } from '@/ui/widgets';

import { checkFollowStatus } from '../follow/FollowActions';
import {
  getOtherUserDetail,
  getOtherUserVideos,
  getUpcomingEventVideos,
} from './OtherUserProfileActions';
import { PersonHead, type FollowKind } from './PersonHead';
import { PersonOptions } from './PersonOptions';
import { ProfileGrid } from './ProfileGrid';
import { SavedEventPopup } from './SavedEventPopup';

const connector = connect(
  (state: RootState) => {
    const profile = otherUserProfileSlice.read(state);
    return {
      isSignedIn: Boolean(signedIn(state).token),
      ownId: signedIn(state).userId,
      held: profile[AppConstants.OTHER_USER_PROFILE_DATA],
      videos: profile[AppConstants.OTHER_USER_PROFILE_VIDEOS],
      events: profile[AppConstants.OTHER_USER_PROFILE_UPCOMING_VIDEOS],
    };
  },
  {
    checkFollowStatus,
    firebaseAnalyticsAction,
    getOtherUserDetail,
    getOtherUserVideos,
    getUpcomingEventVideos,
  },
);

const tabs = [
  { title: 'VIDEOS', line: 50 },
  { title: 'SAVED EVENTS', line: 90 },
];

/**
 * One constant object keeps its identity between renders. The connected PersonOptions compares its
 * props shallowly, so a new `{}` each time would draw it again for nothing.
 */
const NOBODY = {};

type Part = 'person' | 'videos' | 'events';

interface State {
  /**
   * Index into `tabs`: 0 shows the videos, 1 the saved events.
   */
  activeIndex: number;
  /** How the newest loads ended, once they have. */
  outcomes: Partial<Record<Part, Outcome>>;
  isRefreshing: boolean;
  isMenuOpen: boolean;
  /**
   * The event whose popup is open; undefined closes it.
   */
  event?: EventReminder | undefined;
}

/** Another person's page, with his videos and the events that he saved. */
class OtherUserProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'OtherUserProfile'>,
  State
> {
  override state: State = { activeIndex: 0, outcomes: {}, isRefreshing: false, isMenuOpen: false };

  /**
   * The id as the route gives it, used for reading the profile and the videos. Without one it is
   * empty.
   */
  get userId() {
    return this.props.route.params?.user_id ?? '';
  }

  /** Nobody until the person is known. */
  get person() {
    const { held } = this.props;
    // A held record counts once it has a `userId`, or after a successful read even if it lacks
    // one. Until then an empty record means nobody, and the head shows a loader or a failure.
    const isRead = this.state.outcomes.person === AppConstants.SUCCESS;
    return isRead || held.userId ? held : undefined;
  }

  /** As the servers write it, for what is done to the person: links may have it in capitals. */
  get personId() {
    // If a link says "AB12" and the profile that was read says "ab12", this gives "ab12". Before
    // the profile is known it gives the route's id.
    return this.person?.userId ?? this.userId;
  }

  /**
   * Returns undefined and not the promise, since `onFocus` may also take a cleanup function, as
   * other screens return from it.
   */
  init = () => void this.load();

  /**
   * Merges into the latest state through an updater, because the parts end in any order and a
   * plain copy could lose an outcome noted just before.
   */
  noting = (part: Part) => (outcome: Outcome) =>
    this.setState(({ outcomes }) => ({ outcomes: { ...outcomes, [part]: outcome } }));

  load = async () => {
    const { props, userId } = this;
    // The `_id` may come from the route or from a profile that is already held. It is fixed here
    // for the whole run, so the events are asked for once: now if it is known, otherwise after the
    // profile's reply.
    const knownId = props.route.params?.event_id ?? this.person?._id;
    const noteEvents = this.noting('events');
    const loadEvents = (_id?: string) => {
      if (_id) void props.getUpcomingEventVideos(_id, noteEvents);
      else noteEvents(AppConstants.ERROR);
    };
    // Forgets the former outcomes, so that empty grids show a loader again instead of an old
    // failure or an empty text.
    this.setState({ outcomes: {} });
    // Guests follow nobody, so there is no status to ask for.
    if (props.isSignedIn) void props.checkFollowStatus(this.personId);
    if (knownId) loadEvents(knownId);
    // The events are not awaited, so a pull to refresh ends with the profile and the videos even
    // if the events are still on their way.
    await Promise.all([
      props.getOtherUserDetail(userId, (outcome, { user }) => {
        // If the reply has no user, `loadEvents` gets undefined and notes an error for the events.
        // Without that their outcome would stay unset and the tab would show its loader for good.
        this.noting('person')(outcome);
        // Links and notices know the public id alone.
        if (!knownId) loadEvents(user?._id);
      }),
      props.getOtherUserVideos(userId, this.noting('videos')),
    ]);
  };

  refresh = async () => {
    this.setState({ isRefreshing: true });
    await this.load();
    this.setState({ isRefreshing: false });
  };

  onTab = (activeIndex: number) => {
    this.setState({ activeIndex });
    // Opening the videos is not reported; the event below is for the saved events alone.
    if (activeIndex === 0) return;
    // The tab can be pressed before the person is known, and empty ids are reported then.
    const { userId = '', _id = '' } = this.person ?? {};
    const name = 'user_upcoming_events_click';
    this.props.firebaseAnalyticsAction(
      name,
      `/user/notifyMe/${userId}`,
      _id,
      'userSavedEventsClicked',
    );
  };

  openFollows = (type: FollowKind) =>
    this.props.navigation.navigate('Follow', {
      userId: this.personId,
      screen: 'other_user_profile',
      type,
    });

  openVideo = ({ _id, videoId }: FeedVideo) => {
    const name = 'user_profile_video_click';
    this.props.firebaseAnalyticsAction(name, 'otherUserProfile', _id, 'otherUserProfileVideo');
    this.props.navigation.navigate('SingleVideoScreen', {
      videoId: _id,
      video_id: videoId,
      screen: 'otherProfile',
    });
  };

  toggleMenu = () => this.setState(({ isMenuOpen }) => ({ isMenuOpen: !isMenuOpen }));

  closeMenu = () => this.setState({ isMenuOpen: false });

  closeEvent = () => this.setState({ event: undefined });

  leave = () => this.props.navigation.goBack();

  /** Nothing is left to show of a person who is gone. */
  leaveForHome = () => leaveForHome(this.props.navigation);

  alertFor = (seen: SeenStatus) => {
    // The message is the one sign that the person is gone, so it must match the server's text to
    // the letter.
    const isGone = seen.message === "This user doesn't exist!!!";
    const alert = failureAlert(seen);
    // Where `failureAlert` gives nothing to show, that is passed on as it is. Otherwise closing
    // the alert leads home for a person who is gone, and has no further effect after other
    // failures.
    return alert && { ...alert, onPressSingleClose: isGone ? this.leaveForHome : undefined };
  };

  renderVideo = (video: FeedVideo) => (
    <VideosCard
      imgUrl={video.thumb_url}
      label={video.title}
      onPress={() => this.openVideo(video)}
    />
  );

  renderEvent = (event: EventReminder) => {
    const { eventData, userData } = event;
    return (
      <WTouchable flex onPress={() => this.setState({ event })}>
        <UpComingEventCard
          imageLink={eventData?.imageLink}
          eventName={eventData?.title || 'NA'}
          eventTime={eventData?.eventTime}
          sessionType={eventData?.sessionType}
          userImg={userData?.photo}
          eventOwnerName={userData?.name || 'NA'}
        />
      </WTouchable>
    );
  };

  renderHead() {
    const { activeIndex, outcomes } = this.state;
    return (
      <>
        <PersonHead
          userId={this.personId}
          person={this.person}
          hasFailed={outcomes.person === AppConstants.ERROR}
          onRetry={this.init}
          onCount={this.openFollows}
        />
        <Tabs tabs={tabs} active={activeIndex} onPress={this.onTab} />
      </>
    );
  }

  renderGrid() {
    const { videos, events } = this.props;
    const { activeIndex, outcomes, isRefreshing } = this.state;
    // Both grids carry the same head and refresh, so a switch of tabs changes just the cards
    // below.
    const common = { head: this.renderHead(), isRefreshing, onRefresh: () => void this.refresh() };
    // An event may lack `eventData`, and its key is then undefined; ProfileGrid uses the row's
    // index instead.
    return activeIndex === 0 ? (
      <ProfileGrid
        {...common}
        rows={videos}
        columns={3}
        height={Utils.scaleSize(150)}
        keyOf={({ _id }) => _id}
        renderCard={this.renderVideo}
        outcome={outcomes.videos}
        emptyText={Strings.no_videos_posted}
      />
    ) : (
      <ProfileGrid
        {...common}
        rows={events}
        columns={2}
        height={Utils.scaleSize(210)}
        keyOf={({ eventData }) => eventData?._id}
        renderCard={this.renderEvent}
        outcome={outcomes.events}
        emptyText={Strings._no_saved_event}
      />
    );
  }

  override render() {
    const { isMenuOpen, event } = this.state;
    return (
      <Page
        title={Strings.profileHeader}
        color={Colors.buyerAppPrimary}
        onFocus={this.init}
        // Comments and links lead people to themselves, too.
        showOptionIcon={this.personId !== this.props.ownId}
        onPressHeaderRight={this.toggleMenu}
      >
        <WView flex>
          {this.renderGrid()}
          <PersonOptions
            userId={this.personId}
            person={this.person ?? NOBODY}
            isOpen={isMenuOpen}
            onClose={this.closeMenu}
            onBlocked={this.leave}
          />
        </WView>
        <SavedEventPopup event={event} onClose={this.closeEvent} />
        <StatusAlert
          slice={otherUserProfileSlice}
          field={[
            AppConstants.OTHER_USER_PROFILE_REQUEST_STATUS,
            AppConstants.OTHER_USER_VIDEOS_REQUEST_STATUS,
            AppConstants.OTHER_USER_SAVED_EVENTS_REQUEST_STATUS,
          ]}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const OtherUserProfile = connector(OtherUserProfileView);

/*
 * Shows one video on a page of its own and loads it when the page gains focus without having one.
 * The request fills the slice that the component reads through `connect`, while its outcome comes
 * back by callback and sets `hasFailed` for the retry panel. The failure alert reads the status in
 * the same slice, and closing it leaves the page unless another try makes sense. The `screen`
 * parameter of the route decides whether the back button returns to the previous page or goes
 * home.
 */
import { Component } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import { BlockThisVideo } from '@/profiles/BlockActions';
import { leaveForHome, whileFocused, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { TRY_AGAIN, type Outcome } from '@/state/requests';
import { deviceSlice, singleVideoSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { Failure } from '@/ui/cards';
import { WSpinner, WView } from '@/ui/widgets';

import { FailureAlert, FeedAlert, ReportAlert } from '../FeedAlerts';
import { TopBar } from '../video/TopBar';
import { VideoComponent } from '../video/VideoComponent';
import { getVideoData } from './SingleVideoActions';

/** Pages that one comes back to. From a link, one goes on to the feed. */
const origins = ['profile', 'otherProfile', 'search', 'my_videos_pending'];

const connector = connect(
  (state: RootState) => ({
    video: singleVideoSlice.read(state)[AppConstants.SINGLE_VIDEO_DATA],
    isLoading: singleVideoSlice.read(state)[AppConstants.SINGLE_VIDEO_REQUEST_LOADING],
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
  }),
  {
    askToSignIn,
    BlockThisVideo,
    firebaseAnalyticsAction,
    getVideoData,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'SingleVideoScreen'>;

interface State {
  height: number;
  hasFailed: boolean;
}

/** One video, opened from a link, a notice, a profile or the own videos. */
class SingleVideoView extends Component<Props, State> {
  /**
   * The height of the device stands in until `onLayout` reports the real height of the view.
   */
  override state: State = { height: Utils.getDeviceDimentions().height, hasFailed: false };

  private stopFocus?: () => void;

  override componentDidMount() {
    this.stopFocus = whileFocused(this.props.navigation, () => {
      // Focus also comes back from a page opened on top, such as the reward store; a video that is
      // already there isn't fetched again.
      if (!this.video) this.load();
    });
  }

  override componentWillUnmount() {
    this.stopFocus?.();
  }

  /**
   * The slice gives an object even when it holds no video, so the id tells whether there is one.
   * The cast to a full record rests on that check alone.
   */
  get video(): FeedVideo | undefined {
    const { video } = this.props;
    return video.videoId ? (video as FeedVideo) : undefined;
  }

  /**
   * An arrow field, like the other handlers, so that `this` still holds when it is passed on as a
   * callback.
   */
  noteOutcome = (outcome: Outcome) => this.setState({ hasFailed: outcome === AppConstants.ERROR });

  load = () => {
    // Takes the retry panel away before the new request starts, so an old failure doesn't outlast
    // it.
    this.setState({ hasFailed: false });
    void this.props.getVideoData(this.props.route.params?.video_id ?? '', this.noteOutcome);
  };

  leave = () => this.props.navigation.goBack();

  /** Without an answer, the video can be asked for again. */
  closeFailure = ({ message }: SeenStatus) => {
    // With TRY_AGAIN the page stays open, because the retry panel on it can load the video again.
    // Any other message ends the visit.
    if (message !== TRY_AGAIN) this.leave();
  };

  onBack = () => {
    const { navigation, route } = this.props;
    // A missing `screen` matches no origin and counts as a link: 'search' goes back one page,
    // undefined goes home.
    if (origins.includes(route.params?.screen ?? '')) this.leave();
    else leaveForHome(navigation);
  };

  onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    this.setState({ height: nativeEvent.layout.height });

  onReport = () => this.props.firebaseAnalyticsAction('user_profile_report');

  onReported = () => {
    // Doesn't leave the page itself; that waits until the thanks of `ReportAlert` are closed.
    if (this.video) void this.props.BlockThisVideo(this.video.videoId);
  };

  openCoins = () => {
    if (this.props.isGuest) this.props.askToSignIn();
    else this.props.navigation.navigate('RewardStore');
  };

  override render() {
    const { isLoading, navigation, route } = this.props;
    const { video } = this;
    // Also false while no video is loaded, so the top bar gets its coins handler only once a
    // published video is there.
    const isPublished = video?.status === 'Published';
    return (
      <WView flex dial={5} backgroundColor={Colors.black} onLayout={this.onLayout}>
        {isLoading && <WSpinner size="large" />}
        {this.state.hasFailed && !isLoading && (
          <Failure what="This video" color={Colors.white} onRetry={this.load} />
        )}
        {video && (
          <VideoComponent
            video={video}
            height={this.state.height}
            isAlone
            isInReview={!isPublished}
            navigation={navigation}
            shareEvent={
              route.params?.screen === 'profile'
                ? 'my_video_share_video'
                : 'user_profile_video_share'
            }
            onReport={this.onReport}
            onReported={this.onReported}
          />
        )}
        <TopBar onPressLeft={this.onBack} onPressCoins={isPublished ? this.openCoins : undefined} />
        <FailureAlert
          slice={singleVideoSlice}
          field={AppConstants.SINGLE_VIDEO_REQUEST_STATUS}
          onClose={this.closeFailure}
        />
        <FeedAlert />
        <ReportAlert
          text="Thanks for reporting, We will review and update soon."
          onClose={this.leave}
        />
      </WView>
    );
  }
}

export const SingleVideoScreen = connector(SingleVideoView);

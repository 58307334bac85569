/*
 * Fills one page with a player and lays the description, product, action rail, comments and report
 * dialog over it. The first render brings the player alone; Later adds the rest in a deferred one.
 * Two flags in the state open the comments and the report dialog, and commenting and reporting
 * pass through signedInOnly before they may set them. The store supplies the viewer and the guest
 * flag, from which the class works out whose video it is and whether it can be reported.
 */
import { PureComponent, useDeferredValue, type PropsWithChildren } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { VideoCreator } from '@/model/records/feed';
import { earnByActivity } from '@/rewards/CoinActions';
import type { ScreenProps } from '@/services/navigation';
import { shareLink } from '@/services/links/shareLink';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { signedIn } from '@/state/signedIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Strings } from '@/ui/assets';
import { EdgeShade } from '@/ui/cards';
import { WView } from '@/ui/widgets';

import { CommentSheet } from '../comments/CommentSheet';
import { refuseSignedOut } from '../FeedActions';
import { reportVideo, ReportModal } from '../report';
import { PersonDesc } from './PersonDesc';
import { hasProduct, ProductCard } from './ProductCard';
import { VideoActions } from './VideoActions';
import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';

/**
 * isHeld is left out because it is worked out here, from isAlone and the open comments.
 */
interface VideoComponentProps extends Omit<VideoPlayerProps, 'isHeld'> {
  navigation: Pick<ScreenProps<'Home' | 'SingleVideoScreen'>['navigation'], 'navigate'>;
  height: number;
  /** The video has a page of its own, on which its maker is told from others. */
  isAlone?: boolean;
  /** A video that waits for its review can only be watched. */
  isInReview?: boolean;
  /** How sharing it is recorded. */
  shareEvent?: AnalyticsName;
  /**
   * Runs as soon as the flag is pressed, before the check for an account, so it runs for guests as
   * well. It does not decide whether the flag is there; canReport does.
   */
  onReport?: () => void;
  /** The server has taken the report. */
  onReported: () => void;
}

const connector = connect(
  (state: RootState) => ({
    viewer: signedIn(state),
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
  }),
  { askToSignIn, earnByActivity, firebaseAnalyticsAction, refuseSignedOut, reportVideo },
);

interface State {
  isCommenting: boolean;
  isReporting: boolean;
}

/** Drawn bit by bit after the rest of its page, so that the swipe that brings the page stays smooth. */
const Later = ({ children }: PropsWithChildren) => useDeferredValue(true, false) && children;

/** A video as it fills the screen, with all that one can do with it. */
class VideoComponentView extends PureComponent<
  VideoComponentProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { isCommenting: false, isReporting: false };

  /** Runs a step that needs an account. */
  signedInOnly = (step: () => void) => {
    // Guests are asked first, whether or not there is a token. Somebody who is neither a guest nor
    // holds a token is turned away by refuseSignedOut, and the step does not run.
    if (this.props.isGuest) this.props.askToSignIn();
    else if (this.props.viewer.token) step();
    else this.props.refuseSignedOut();
  };

  /**
   * The handlers are fields made once per instance, so the memoized children get the same
   * functions on each render. Arrows written inside render would make them redraw each time.
   */
  openComments = () => this.signedInOnly(() => this.setState({ isCommenting: true }));

  closeComments = () => this.setState({ isCommenting: false });

  /**
   * The link is shared in either case; a guest is asked to sign in besides, and only others are
   * recorded and earn for it. The reward goes by _id, the link by videoId.
   */
  share = () => {
    const { video, shareEvent, isGuest } = this.props;
    if (isGuest) this.props.askToSignIn();
    else {
      if (shareEvent) this.props.firebaseAnalyticsAction(shareEvent);
      void this.props.earnByActivity('sharedVideo', video._id);
    }
    void shareLink({
      title: Strings.video_link,
      text: 'Check out this video on Tovi Riri: ',
      kind: 'videos',
      id: video.videoId,
    });
  };

  openReport = () => {
    this.props.onReport?.();
    this.signedInOnly(() => this.setState({ isReporting: true }));
  };

  closeReport = () => this.setState({ isReporting: false });

  /**
   * The dialog closes in the callback and not on submit, so it stays open for as long as the
   * report has not gone through.
   */
  report = () =>
    void this.props.reportVideo({ id: this.props.video._id, type: 'video' }, () => {
      this.closeReport();
      this.props.onReported();
    });

  /**
   * Also serves presses on people in the comments, so the sheet is closed first; this page may
   * stay mounted underneath, and the sheet would still be open on the way back.
   */
  openCreator = ({ userId, _id }: VideoCreator = {}) => {
    this.closeComments();
    this.props.navigation.navigate('OtherUserProfile', { user_id: userId, event_id: _id });
  };

  /**
   * Leads to the viewer's own profile tab or page only where isOwn holds; in a feed, the viewer's
   * own videos open the same profile screen as those of others.
   */
  pressCreator = () => {
    if (this.isOwn) this.props.navigation.navigate('Profile');
    else this.openCreator(this.props.video.user_info);
  };

  openProduct = (url: string) =>
    this.props.navigation.navigate('WebViewScreen', { url, headerTitle: 'PRODUCT DETAIL' });

  /**
   * The check for viewer._id keeps two missing ids from counting as the same person.
   */
  get isOwn() {
    const { isAlone, viewer, video } = this.props;
    return Boolean(isAlone && viewer._id && viewer._id === video.user_info?._id);
  }

  /**
   * Guests get the flag too, and pressing it asks them to sign in. For others both userIds must be
   * known and differ: with the viewer's id missing, the comparison alone would be true.
   */
  get canReport() {
    const { isGuest, viewer, video } = this.props;
    const maker = video.user_info?.userId;
    return isGuest || Boolean(viewer.userId && maker && viewer.userId !== maker);
  }

  override render() {
    const { video, height, isShown, isNext, waitsForPress, isAlone, isInReview } = this.props;
    const { isCommenting, isReporting } = this.state;
    // This one answer settles the card, the offset of the foot (50 with a product, 65 without),
    // the room for the description and the height of the rail, so these have to change together.
    const isProduct = hasProduct(video);
    // Open comments hold the video only on a page of its own. For the follow status the video's
    // own flag goes first, and an explicit false there is kept, since only null or undefined falls
    // through to the maker's.
    return (
      <WView style={[styles.page, { height }]}>
        <VideoPlayer
          video={video}
          isShown={isShown}
          isNext={isNext}
          waitsForPress={waitsForPress}
          isHeld={isAlone && isCommenting}
        />
        <Later>
          <WView
            pointerEvents="box-none"
            style={[styles.foot, { bottom: Utils.scaleSize(isProduct ? 50 : 65) }]}
          >
            <EdgeShade edge="foot" />
            <PersonDesc
              video={video}
              followStatus={video.isFollow ?? video.user_info?.isFollow}
              is_product_display={isProduct}
              onPressProfile={this.pressCreator}
            />
            {isProduct && <ProductCard video={video} onOpen={this.openProduct} />}
          </WView>
          {!isInReview && (
            <VideoActions
              video={video}
              is_product_display={isProduct}
              onComments={this.openComments}
              onShare={this.share}
              onReport={this.canReport ? this.openReport : undefined}
            />
          )}
          <CommentSheet
            visible={isCommenting}
            video={video}
            onClose={this.closeComments}
            onPressCreator={this.openCreator}
          />
          <ReportModal visible={isReporting} onClose={this.closeReport} onSubmit={this.report} />
        </Later>
      </WView>
    );
  }
}

export const VideoComponent = connector(VideoComponentView);

/** In browsers, pages that are far from view are neither laid out nor painted. */
const browserPage = { contentVisibility: 'auto' } as ViewStyle;

/**
 * The browser style is spread in on the web only; elsewhere the spread of false adds nothing.
 */
const styles = StyleSheet.create({
  page: {
    width: '100%',
    overflow: 'hidden',
    backgroundColor: Colors.black,
    ...(Platform.OS === 'web' && browserPage),
  },
  foot: { position: 'absolute', left: 0, right: 0, gap: Utils.scaleSize(5) },
});

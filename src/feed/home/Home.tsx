import { createRef, PureComponent } from 'react';
import {
  AppState,
  FlatList,
  Platform,
  type LayoutChangeEvent,
  type ListRenderItemInfo,
  type ViewToken,
} from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { mayCallOverVideo } from '@/calls/mayCallOverVideo';
import { AppConstants } from '@/model/constants';
import type { UserRole } from '@/model/records/accounts';
import type { FeedVideo } from '@/model/records/feed';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { getWalletData } from '@/rewards/CoinActions';
import { navigate, whileFocused, type ScreenProps } from '@/services/navigation';
import { ToviStorage } from '@/services/storage';
import { Utils } from '@/services/utils';
import { askToSignIn } from '@/session/askToSignIn';
import { getVendorPermission } from '@/session/VendorPermissionActions';
import { dynamicLinkApi } from '@/session/VisitActions';
import type { Outcome } from '@/state/requests';
import { signedIn } from '@/state/signedIn';
import { deviceSlice, homeSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { FeedAlert, ReportAlert } from '../FeedAlerts';
import { getHomeData, isFeedLoading } from '../FeedActions';
import { TopBar } from '../video/TopBar';
import { VideoComponent } from '../video/VideoComponent';
import { NoVideos } from './NoVideos';
import { PagePlaces } from './PagePlaces';

/** How many pages the pager has at first, and how many come with new videos and at its end. */
const FIRST_PAGES = 2;
const NEW_PAGES = 5;
const NEXT_PAGES = 4;

/** More videos are asked for this many pages before the last one. */
const AHEAD = 2;

/** Pages that are passed quickly don't play. */
const SETTLED_MS = 200;

const shareEvents: Partial<Record<UserRole, AnalyticsName>> = {
  vendor: 'home_share_video1',
  semivendor: 'home_share_video1',
  user: 'home_share_video',
  influencer: 'home_share_video',
};

/**
 * The connected actions are already bound to the store, so the view calls them as plain props.
 */
const connector = connect(
  (state: RootState) => {
    const home = homeSlice.read(state);
    return {
      videos: home[AppConstants.HOME_DATA],
      isLoading: isFeedLoading(state),
      isRefreshing: home[AppConstants.HOME_PULL_TO_REFRESH_LOADING],
      isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
      role: signedIn(state).role,
    };
  },
  {
    askToSignIn,
    dynamicLinkApi,
    firebaseAnalyticsAction,
    getHomeData,
    getVendorPermission,
    getWalletData,
  },
);

type Props = ConnectedProps<typeof connector> & ScreenProps<'Home'>;

interface State {
  height: number;
  /** How many of the videos have a page. */
  pages: number;
  /** The page before the viewer. */
  page: number;
  /** The page that plays. */
  playing: number;
  /**
   * Whether the latest load ended in an error. It is cleared as soon as another load starts.
   */
  hasFailed: boolean;
}

/** The feed: short videos, one a page. */
class HomeView extends PureComponent<Props, State> {
  /**
   * The height of the device serves until `onLayout` has measured the real one.
   */
  override state: State = {
    height: Utils.getDeviceDimentions().height,
    pages: FIRST_PAGES,
    page: 0,
    playing: 0,
    hasFailed: false,
  };

  private readonly pager = createRef<FlatList<FeedVideo | undefined>>();
  private stopFocus?: () => void;
  /**
   * The timer that lets a page play. It must be cleared on unmount, or it would set state on a
   * view that is gone.
   */
  private settling?: ReturnType<typeof setTimeout>;

  /**
   * The first load starts here and not in `onFocus`, which repeats it only after a failure. Guests
   * have no wallet request made for them, and a failure to clear the stored data is ignored.
   */
  override componentDidMount() {
    void this.props.dynamicLinkApi();
    ToviStorage.clearToviInternetData().catch(() => undefined);
    if (!this.props.isGuest) void this.props.getWalletData('redeem');
    void this.load('first');
    this.stopFocus = whileFocused(this.props.navigation, this.onFocus);
  }

  override componentDidUpdate({ videos: before }: Props) {
    // Only a list that grows from a filled one gets more pages here; the first videos make do with
    // `FIRST_PAGES`. The `setState` that follows doesn't loop, because the videos are the same on
    // the next update.
    const more = this.props.videos.length > before.length && before.length > 0;
    // `pages` may be larger than the old list: with 2 pages but 1 video, counting goes on from 1.
    // If all of 10 videos had pages and 10 more arrive, 15 have pages afterwards.
    if (more) this.addPages(Math.min(this.state.pages, before.length), NEW_PAGES);
  }

  override componentWillUnmount() {
    this.stopFocus?.();
    clearTimeout(this.settling);
  }

  /**
   * Returns the function that undoes both subscriptions. `off` needs the very function given to
   * `on`, which is why `onRefreshEvent` is a field and not made here.
   */
  onFocus = () => {
    this.props.firebaseAnalyticsAction('home_video_watch');
    this.prepareCalls();
    // Coming back to an empty feed whose load failed tries again without a press on retry.
    if (this.state.hasFailed && !this.props.videos.length) void this.load('first');
    const foreground = AppState.addEventListener('change', (state) => {
      if (state === 'active') this.prepareCalls();
    });
    Utils.getEmitter()?.on(AppConstants.VIDEO_REFRESH_DATA_EVENT, this.onRefreshEvent);
    return () => {
      foreground.remove();
      Utils.getEmitter()?.off(AppConstants.VIDEO_REFRESH_DATA_EVENT, this.onRefreshEvent);
    };
  };

  /** A shop's phone may ring at any time. */
  prepareCalls() {
    // Runs on focus and again each time the app becomes active, for vendors only. The overlay
    // permission is checked only if `mayCallOverVideo` allows it.
    if (this.props.role !== 'vendor') return;
    void this.props.getVendorPermission();
    void mayCallOverVideo().then((may) => may && Utils.checkPermissionsForAndroidOverlay());
  }

  noteOutcome = (outcome: Outcome) => this.setState({ hasFailed: outcome === AppConstants.ERROR });

  /**
   * Clearing the failure first takes the retry away while the new request runs; `noteOutcome` sets
   * it again if that one fails too.
   */
  load = (why: Parameters<typeof getHomeData>[0]) => {
    this.setState({ hasFailed: false });
    return this.props.getHomeData(why, this.noteOutcome);
  };

  /** The pages go, so that the first one waits for a press again. */
  refresh = async () => {
    // Rows are keyed by their index, so without this step the first page would stay mounted and
    // merely be handed another video. With 0 pages the list is empty and its pages unmount.
    this.setState({ pages: 0 });
    await this.load('refresh');
    // Two pages return once the load is over, with the new videos or, after a failed refresh, with
    // the old ones.
    this.setState({ pages: FIRST_PAGES });
  };

  /**
   * Never gives out more pages than there are videos.
   */
  addPages(from: number, count: number) {
    this.setState({ pages: Math.min(from + count, this.props.videos.length) });
  }

  onPageSelected(page: number) {
    const { videos, isLoading } = this.props;
    const pages = Math.min(this.state.pages, videos.length);
    this.setState({ page });
    if (page === pages - 1) this.addPages(pages, NEXT_PAGES);
    this.props.firebaseAnalyticsAction('home_video_vertical_swipe');
    if (page >= videos.length - AHEAD && !isLoading) void this.load('more');
    // Each newly selected page cancels the timer of the one before, so a page left within 200 ms
    // never becomes `playing`.
    clearTimeout(this.settling);
    this.settling = setTimeout(() => this.setState({ playing: page }), SETTLED_MS);
  }

  /**
   * React Native doesn't allow this callback to change while the list is mounted, so it has to
   * stay a field. Between two pages nothing may be viewable; `shown` is then undefined and the
   * page is kept.
   */
  onViewableItemsChanged = ({ viewableItems: [shown] }: { viewableItems: ViewToken[] }) => {
    const page = shown?.index;
    if (typeof page === 'number' && page !== this.state.page) this.onPageSelected(page);
  };

  showFirst = () => {
    this.props.firebaseAnalyticsAction('home_video_vertical_swipe');
    this.pager.current?.scrollToOffset({ offset: 0, animated: false });
  };

  onRefreshEvent = (data: unknown) => {
    if ((data as { event?: string }).event === 'refresh') this.showFirst();
  };

  /** A phone that is turned shows other pages for a moment, none of which settles. */
  onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // The scroll waits for the new height to be rendered, because the offsets of the rows depend
    // on it. It goes by `playing`, since `page` may already have followed a passing page. With
    // page 3 playing and a new height of 400, the offset is 1200.
    this.setState({ height }, () =>
      this.pager.current?.scrollToOffset({ offset: height * this.state.playing, animated: false }),
    );
  };

  onReported = () => this.props.firebaseAnalyticsAction('home_report');

  openMenu = () => this.props.navigation.openDrawer();

  openCoins = () => {
    if (this.props.isGuest) this.props.askToSignIn();
    else navigate('RewardsTab');
  };

  /** While the next videos load, or if they didn't come, a page behind the last one stands in for them. */
  get feed(): (FeedVideo | undefined)[] {
    // The extra row is added only when every video has a page. With 10 videos and 6 pages a
    // running load adds nothing; with 10 pages there are 11 rows. An empty feed gets no such row,
    // as the list's empty component covers that case.
    const { videos, isLoading } = this.props;
    const shown = videos.slice(0, this.state.pages);
    const isWaiting = isLoading || this.state.hasFailed;
    return isWaiting && shown.length && shown.length === videos.length
      ? [...shown, undefined]
      : shown;
  }

  /**
   * `why` is what a retry asks for: 'first' when the feed is empty, 'more' behind the last video.
   */
  renderStandIn(why: Parameters<typeof getHomeData>[0]) {
    const { height, hasFailed } = this.state;
    return (
      <NoVideos
        height={height}
        isLoading={this.props.isLoading}
        hasFailed={hasFailed}
        onRetry={() => void this.load(why)}
      />
    );
  }

  /**
   * An undefined item is the row added by `feed`. Whether a page plays depends on `playing` and
   * not on `page`, so a page in view stays still until it has settled.
   */
  renderPage = ({ item, index }: ListRenderItemInfo<FeedVideo | undefined>) =>
    item ? (
      <VideoComponent
        video={item}
        height={this.state.height}
        isShown={index === this.state.playing}
        isNext={index === this.state.playing + 1}
        waitsForPress={index === 0}
        navigation={this.props.navigation}
        shareEvent={this.props.role && shareEvents[this.props.role]}
        onReported={this.onReported}
      />
    ) : (
      this.renderStandIn('more')
    );

  override render() {
    const { isLoading, isRefreshing } = this.props;
    // `renderPage` reads the height, the playing page and the failure from the component and not
    // from its row, which is why `extraData` names them.
    const { height, page, playing, hasFailed } = this.state;
    const { feed } = this;
    return (
      <WView flex backgroundColor={Colors.black} onLayout={this.onLayout}>
        <FlatList
          ref={this.pager}
          pagingEnabled
          showsVerticalScrollIndicator={false}
          data={feed}
          extraData={[height, playing, isLoading, hasFailed]}
          keyExtractor={(_, index) => `video_${index}`}
          renderItem={this.renderPage}
          getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
          initialNumToRender={1}
          maxToRenderPerBatch={1}
          // Five pages before and after the one that is shown.
          windowSize={11}
          onViewableItemsChanged={this.onViewableItemsChanged}
          viewabilityConfig={HALF_SHOWN}
          refreshControl={
            <RefreshControl
              enabled={page === 0}
              refreshing={isRefreshing}
              onRefresh={() => void this.refresh()}
              colors={[Colors.primary]}
              tintColor={Colors.white}
            />
          }
          ListHeaderComponent={
            Platform.OS === 'web' ? <PagePlaces count={feed.length} height={height} /> : undefined
          }
          ListEmptyComponent={isRefreshing ? undefined : this.renderStandIn('first')}
        />
        <TopBar
          hasMenu
          onPressLeft={this.openMenu}
          onPressLogo={this.showFirst}
          onPressCoins={this.openCoins}
        />
        <FeedAlert />
        <ReportAlert text="Thank you for reporting, We will review and update soon." />
      </WView>
    );
  }
}

/**
 * Pages are as high as the list, so two can't both be 51 percent in view, and the first viewable
 * item is the only one. It is a constant because a list doesn't accept another configuration once
 * mounted.
 */
const HALF_SHOWN = { itemVisiblePercentThreshold: 51 };

export const Home = connector(HomeView);

/*
 * Shows the user's own videos in three tabs, one for each entry of `reviewStates`. The index of
 * the tab selects that entry, which in turn decides the list that is shown, the card for each
 * video and the texts of the alerts. Lists are loaded whenever the page gains focus, and the list
 * concerned once more after a deletion. Questions and explanations share one alert in local state,
 * while the result of a deletion comes from the store through `StatusAlert`.
 */
import { Component } from 'react';
import { StyleSheet, type ListRenderItemInfo } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { FeedVideo } from '@/model/records/feed';
import { backToShop, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { isSellerRole, signedIn } from '@/state/signedIn';
import { videoListSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { CustomAlert, CustomLoader, StatusAlert, type CustomAlertProps } from '@/ui/alerts';
import { Strings } from '@/ui/assets';
import { ListComponent, VideosCard, VideosInReview } from '@/ui/cards';
import { PagedList } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { Tabs, WView } from '@/ui/widgets';

import { getDeleteVideos, getVideosApiData, ownVideos } from './OwnVideoActions';
import { reviewStates } from './reviewStates';

const connector = connect((state: RootState) => ({ user: signedIn(state) }), {
  firebaseAnalyticsAction,
  getDeleteVideos,
  getVideosApiData,
});

interface State {
  /**
   * An index into `reviewStates`, which is also the order of the tabs.
   */
  activeIndex: number;
  /** A question or an explanation, which keeps its texts while it fades out. */
  alert: CustomAlertProps;
  isDeleting: boolean;
}

/**
 * Gives undefined, and so no alert, while a deletion is under way and for an error that has no
 * message.
 */
const deletionAlert = ({ status, message }: SeenStatus) =>
  status === AppConstants.SUCCESS || (status === AppConstants.ERROR && message)
    ? { title: message, alertType: AppConstants.VIDEO_DELETE, isShowSingleBtn: true }
    : undefined;

/** The user's own videos, by what became of their review. */
class MyVideosView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'MyVideos'>,
  State
> {
  override state: State = { activeIndex: 0, alert: {}, isDeleting: false };

  /**
   * An index without an entry falls back to the first state, so callers needn't handle undefined.
   */
  get active() {
    return reviewStates[this.state.activeIndex] ?? reviewStates[0];
  }

  /**
   * All three lists are asked for at once, whichever tab is open.
   */
  init = () => {
    for (const { state } of reviewStates) void this.props.getVideosApiData(state);
    return backToShop(this.props.navigation);
  };

  openVideo = ({ videoId }: FeedVideo) =>
    this.props.navigation.navigate('SingleVideoScreen', {
      videoId,
      video_id: videoId,
      screen: 'my_videos_pending',
    });

  openUpload = () => this.props.navigation.navigate('DrawerUpload');

  /**
   * Replaces the whole alert, so no text or handler of an earlier one is left over. `closeAlert`
   * changes only the visibility.
   */
  showAlert = (alert: CustomAlertProps) =>
    this.setState({ alert: { ...alert, isModalVisible: true } });

  closeAlert = () => this.setState(({ alert }) => ({ alert: { ...alert, isModalVisible: false } }));

  explainReview = () => {
    // Approved videos have no `review`. The check also narrows the type, so that `review` can be
    // read below.
    if (!('review' in this.active)) return;
    const { about, event } = this.active.review;
    const { role } = this.props.user;
    if (role !== 'agent') {
      // Sellers are counted under a name of their own: 'videos_pending_video_tap' becomes
      // 'videos_pending_video_tap1'. Agents see the explanation but no event is sent.
      this.props.firebaseAnalyticsAction(isSellerRole({ role }) ? `${event}1` : event, 'myVideo');
    }
    this.showAlert({ ...about, isShowSingleBtn: true });
  };

  askToDelete = (video: FeedVideo) =>
    this.showAlert({
      ...this.active.deletion,
      // The handler holds on to this video, so the answer applies to the one that was asked about.
      onPressProceed: () => void this.delete(video),
    });

  delete = async ({ videoId }: FeedVideo) => {
    // Read before the wait: by the time the deletion ends another tab may be active, and the list
    // to reload is the one the video was in.
    const { state } = this.active;
    this.closeAlert();
    this.setState({ isDeleting: true });
    const isDeleted = await this.props.getDeleteVideos(videoId);
    this.setState({ isDeleting: false });
    // Without a successful deletion the list stays as it is.
    if (isDeleted) void this.props.getVideosApiData(state);
  };

  renderVideo = ({ item: video }: ListRenderItemInfo<FeedVideo>) => {
    // Both cards share these props. Only videos with a `review` get a stamp and the button that
    // explains it.
    const shared = {
      label: video.title,
      onPress: () => this.openVideo(video),
      deleteVideo: () => this.askToDelete(video),
    };
    return (
      <WView style={styles.cell}>
        {'review' in this.active ? (
          <VideosInReview
            {...shared}
            thumbImage={video.thumb_url}
            status={this.active.review.stamp}
            info={this.explainReview}
          />
        ) : (
          <VideosCard {...shared} imgUrl={video.thumb_url} status="approved" />
        )}
      </WView>
    );
  };

  override render() {
    // `activeIndex` is also the key of the list, so changing tabs mounts a new list and nothing of
    // the old one, such as its scroll position, carries over.
    const { activeIndex, alert, isDeleting } = this.state;
    return (
      <Page title="MY VIDEOS" hasMenu={!isSellerRole(this.props.user)} onFocus={this.init}>
        <Tabs
          tabs={reviewStates}
          active={activeIndex}
          onPress={(index) => this.setState({ activeIndex: index })}
        />
        <PagedList
          key={activeIndex}
          source={ownVideos[this.active.state]}
          renderItem={this.renderVideo}
          numColumns={3}
          contentContainerStyle={styles.grid}
          empty={
            <ListComponent
              label={Strings._not_shared_video}
              placeText={Strings._upload_first_video}
              ButtonText="Upload"
              onPress={this.openUpload}
            />
          }
        />
        <CustomLoader isShowModalLoader isModalVisible={isDeleting} />
        <CustomAlert
          {...alert}
          onPressSingleClose={this.closeAlert}
          OnPressDiscard={this.closeAlert}
        />
        <StatusAlert
          slice={videoListSlice}
          field={AppConstants.VIDEOS_LIST_DELETE_REQUEST_STATUS}
          alertFor={deletionAlert}
        />
      </Page>
    );
  }
}

export const MyVideos = connector(MyVideosView);

/**
 * Three cells of 33.33% fill a row, so the width has to change along with `numColumns`.
 */
const styles = StyleSheet.create({
  grid: { padding: 2 },
  cell: { width: '33.33%', height: Utils.scaleSize(150), padding: 2 },
});

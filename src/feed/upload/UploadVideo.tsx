/*
 * Frames the upload form as a page and turns the status of the upload slice into alerts. Each
 * focus of the page asks for the categories, or refuses if nobody is signed in. Two stores meet
 * here: the one that the page's hooks dispatch to, and the imported app `store`, where an upload
 * that failed after its page was left waits to be put back on the form.
 */
import { Component, useEffect } from 'react';
import { connect, useDispatch, useSelector, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { backToShop, type ScreenProps } from '@/services/navigation';
import { isSellerRole, signedIn } from '@/state/signedIn';
import { uploadVideoSlice } from '@/state/slices';
import type { SeenStatus } from '@/state/statuses';
import { store, type AppDispatch, type RootState } from '@/state/store';
import type { CustomAlertProps } from '@/ui/alerts';
import { Page } from '@/ui/pages';

import { FailureAlert } from '../FeedAlerts';
import { dropPickedVideo, getCategoryList, refuse, takeUnsent } from './UploadActions';
import { UploadVideoForm } from './FormInputs';
import { uploadForm } from './uploadForm';

/**
 * `alertFor` compares it with the whole message, so a text that differs by one character gets no
 * offer of the buddy programme.
 */
const LIMIT_REACHED = 'User can only upload 50 videos.';

const connector = connect((state: RootState) => ({ user: signedIn(state) }), {
  dropPickedVideo,
  getCategoryList,
  refuse,
});

/** Puts back what could not be sent, be it that this page is open by then. */
function Unsent() {
  const dispatch = useDispatch<AppDispatch>();
  // Reads the app's store and ignores the state that the hook passes in, as the waiting form isn't
  // looked for on this page.
  const video = useSelector(() => uploadForm.read(store.getState()).video);
  useEffect(() => {
    // `takeUnsent` copies nothing if the form here has been begun. After a copy it clears the
    // app's store, so the same video isn't put back twice.
    if (video) dispatch(takeUnsent());
  }, [dispatch, video]);
  return null;
}

/** Where a video is uploaded for its review. */
class UploadVideoView extends Component<ConnectedProps<typeof connector> & ScreenProps<'Upload'>> {
  override componentWillUnmount() {
    // Deletes the picked copy, but not during an upload, which still reads that file.
    this.props.dropPickedVideo();
  }

  init = () => {
    const { user, navigation } = this.props;
    if (user.token) void this.props.getCategoryList();
    else this.props.refuse(AppConstants.LOGIN_TO_CONTINUE);
    return backToShop(navigation);
  };

  openShop = () => this.props.navigation.navigate('Shop');

  openBuddyProgramme = () => this.props.navigation.navigate('DrawerBecomeBuddy');

  /**
   * Gives an alert of its own to a success and to the limit of videos; other statuses yield
   * undefined and ask for no special one.
   */
  alertFor = ({ status, message }: SeenStatus): CustomAlertProps | undefined => {
    if (status === AppConstants.UPLOAD_VIDEO_SUCCESS) {
      return {
        title: AppConstants.UPLOADED_SUCCESSFULLY,
        description: message,
        alertType: AppConstants.VIDEO_UPLOAD_SUCCESSFULLY,
        isShowSingleBtn: true,
        onPressSingleClose: this.openShop,
      };
    }
    if (message === LIMIT_REACHED) {
      return {
        title: message,
        description: ' For more videos Please Apply for tovi buddy',
        isShowSingleBtn: true,
        onPressSingleClose: this.openBuddyProgramme,
      };
    }
    return undefined;
  };

  override render() {
    const { user } = this.props;
    return (
      <Page title="UPLOAD" hasMenu={!isSellerRole(user)} onFocus={this.init}>
        <Unsent />
        <UploadVideoForm />
        <FailureAlert
          slice={uploadVideoSlice}
          field={AppConstants.UPLOAD_VIDEO_REQUEST_STATUS}
          onClose={user.token ? undefined : this.openShop}
          alertFor={this.alertFor}
        />
      </Page>
    );
  }
}

export const UploadVideo = connector(UploadVideoView);

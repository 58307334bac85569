import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { closePage, type ScreenProps } from '@/services/navigation';
import { fillProfileForm } from '@/session/signIn/fillProfileForm';
import { resetOnLeave } from '@/state/resetOnLeave';
import { signedIn } from '@/state/signedIn';
import { editProfileSlice, resetEditProfileState } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { AppThunk } from '@/state/store';
import { Strings } from '@/ui/assets';

import { ProfileForm } from './ProfileForm';
import { ProfilePage } from './ProfilePage';

/**
 * Changes that were not saved are gone, above all a number that nobody has verified. What still saves
 * others finds by the new record that nobody waits for it here.
 */
const dropChanges = (): AppThunk => (dispatch, getState) => {
  dispatch(resetEditProfileState());
  dispatch(fillProfileForm(signedIn(getState())));
};

const connector = connect(null, {
  dropChangesOnLeave: () => resetOnLeave({ read: editProfileSlice.read, reset: dropChanges }),
});

/** The signed-in user changes the profile, and gets back once it is saved. */
class EditProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'EditProfile'>
> {
  private submit?: () => void;

  private leave?: () => void;

  override componentDidMount() {
    this.leave = this.props.dropChangesOnLeave();
  }

  override componentWillUnmount() {
    this.leave?.();
  }

  initSubmit = (submit: () => void) => {
    this.submit = submit;
  };

  onStatus = ({ status }: SeenStatus) => {
    if (status === AppConstants.NAVIGATE) closePage(this.props.navigation);
  };

  override render() {
    return (
      <ProfilePage rightBtnTxt={Strings.update} onPressHeaderRight={() => this.submit?.()}>
        <ProfileForm isFirstTimeLogin={false} initSubmit={this.initSubmit} />
        <OnStatus
          slice={editProfileSlice}
          field={AppConstants.EDIT_PROFILE_REQUEST_STATUS}
          do={this.onStatus}
        />
      </ProfilePage>
    );
  }
}

export const EditProfile = connector(EditProfileView);

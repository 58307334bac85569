import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { closePage, type ScreenProps } from '@/services/navigation';
import { fillProfileForm } from '@/session/signIn/fillProfileForm';
import { signedIn } from '@/state/signedIn';
import { editProfileSlice, resetCheckDataState, resetEditProfileState } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { Strings } from '@/ui/assets';

import { ProfileForm } from './ProfileForm';
import { ProfilePage } from './ProfilePage';

const connector = connect((state: RootState) => ({ user_data: signedIn(state) }), {
  fillProfileForm,
  resetCheckDataState,
  resetEditProfileState,
});

/** The signed-in user changes the profile, and gets back once it is saved. */
class EditProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'EditProfile'>
> {
  private submit?: () => void;

  override componentWillUnmount() {
    // Changes that were not saved are gone, above all a number that nobody has verified. What still
    // saves others finds by the new record that nobody waits for it here.
    this.props.resetEditProfileState();
    this.props.fillProfileForm(this.props.user_data);
    this.props.resetCheckDataState();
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

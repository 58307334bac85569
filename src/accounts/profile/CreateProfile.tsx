/*
 * Fills the edit-profile slice from the signed-in account on mount and shows the short profile
 * form over it. Presses of the back button are answered here for as long as the screen is mounted,
 * and the page's own back action signs out. The loader follows the loading flag that the save
 * uses.
 */
import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { watchBackButton } from '@/platform/window/backButton';
import { fillProfileForm } from '@/session/signIn/fillProfileForm';
import { logout } from '@/session/signOut';
import { signedIn } from '@/state/signedIn';
import { editProfileSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomLoader } from '@/ui/alerts';

import { ProfileForm } from './ProfileForm';
import { ProfilePage } from './ProfilePage';

const connector = connect(
  (state: RootState) => ({
    user_data: signedIn(state),
    loading: editProfileSlice.read(state)[AppConstants.EDIT_PROFILE_REQUEST_LOADING],
  }),
  { fillProfileForm, logout },
);

/** The last step of signing up. Only a saved profile or signing out leads on from here. */
class CreateProfileView extends Component<ConnectedProps<typeof connector>> {
  private stopBackButton?: () => void;

  override componentDidMount() {
    // Done once, on mount: filling the form again whenever the account changes would overwrite
    // what was typed.
    this.props.fillProfileForm(this.props.user_data);
    this.stopBackButton = watchBackButton(() => true);
  }

  override componentWillUnmount() {
    // Without this, the handler would outlive the screen and still answer back presses on the next
    // one.
    this.stopBackButton?.();
  }

  override render() {
    const { loading, logout } = this.props;
    return (
      <ProfilePage leftBtnTxt="Logout" onBack={() => void logout(true)}>
        <ProfileForm isFirstTimeLogin />
        <CustomLoader isShowModalLoader isModalVisible={loading} />
      </ProfilePage>
    );
  }
}

export const CreateProfile = connector(CreateProfileView);

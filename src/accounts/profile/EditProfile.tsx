import { Component } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import type { ScreenProps } from '@/services/navigation';
import { AppConstants } from '@/state/constants';
import { editProfileSlice, resetCheckDataState } from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import { Strings } from '@/ui/assets';

import { ProfileForm } from './ProfileForm';
import { ProfilePage } from './ProfilePage';

const connector = connect(null, { resetCheckDataState });

/** The signed-in user changes the profile, and gets back once it is saved. */
class EditProfileView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'EditProfile'>
> {
  private submit?: () => void;

  override componentWillUnmount() {
    this.props.resetCheckDataState();
  }

  initSubmit = (submit: () => void) => {
    this.submit = submit;
  };

  onStatus = ({ status }: SeenStatus) => {
    if (status === AppConstants.NAVIGATE) this.props.navigation.goBack();
  };

  override render() {
    return (
      <ProfilePage
        isShowMenuIcon={false}
        onPressHeaderLeft={this.props.navigation.goBack}
        showRightTxtButton
        rightBtnTxt={Strings.update}
        onPressHeaderRight={() => this.submit?.()}
      >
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

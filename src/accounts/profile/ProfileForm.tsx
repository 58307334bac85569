import { Component } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { webEngageEventsLog, webEngageUsersTrackingLog } from '@/analytics';
import { Helper } from '@/services/helper';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { signedIn } from '@/state/signedIn';
import {
  checkDataSlice,
  editProfileSlice,
  resetCheckDataState,
  updateCheckDataUIConstraints,
  updateEditProfileUIConstraints,
  verifyMobileOtpSlice,
  type EditProfileState,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Fonts, Images, Strings } from '@/ui/assets';
import { TextField } from '@/ui/forms';
import { WButton, WSpinner, WText, WView } from '@/ui/widgets';

import { checkValidMobileNumber } from '../mobile';
import { BirthDateField } from './BirthDateField';
import { checkUserData } from './CheckDataActions';
import { callCreateProfile, uploadProfilePic } from './EditProfileActions';
import { GenderField } from './GenderField';
import { Greeting } from './Greeting';
import { MobileField } from './MobileField';
import { PictureField } from './PictureField';

function mapStateToProps(state: RootState) {
  const profile = editProfileSlice.read(state);
  const check = checkDataSlice.read(state);
  const verification = verifyMobileOtpSlice.read(state);
  const account = signedIn(state);
  return {
    name: profile[AppConstants.EDIT_PROFILE_NAME],
    userName: profile[AppConstants.EDIT_PROFILE_USERNAME],
    email: profile[AppConstants.EDIT_PROFILE_EMAIL],
    countryCode: profile[AppConstants.EDIT_PROFILE_COUNTRY_CODE] || '+91',
    number: profile[AppConstants.EDIT_PROFILE_PHONE_NUMBER],
    dob: profile[AppConstants.EDIT_PROFILE_DOB],
    gender: profile[AppConstants.EDIT_PROFILE_GENDER_STATUS],
    loginType: profile[AppConstants.EDIT_PROFILE_LOGIN_TYPE],
    photo: profile[AppConstants.EDIT_PROFILE_PHOTO],
    isNumberVerified: profile[AppConstants.EDIT_PROFILE_NUMBER_VERIFIED] === 'verified',
    isBusy:
      profile[AppConstants.EDIT_PROFILE_REQUEST_LOADING] ||
      verification[AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING],

    isEmailTaken: check[AppConstants.CHECK_DATA_FOR_EMAIL],
    isUserNameTaken: check[AppConstants.CHECK_DATA_FOR_USERNAME],
    isCheckOpen: check[AppConstants.CHECK_DATA_ON_BLUR],

    accountEmail: account.email,
    accountMobile: account.mobile,
  };
}

const connector = connect(mapStateToProps, {
  callCreateProfile,
  checkUserData,
  checkValidMobileNumber,
  resetCheckDataState,
  updateCheckDataUIConstraints,
  updateEditProfileUIConstraints,
  uploadProfilePic,
  webEngageEventsLog,
  webEngageUsersTrackingLog,
});

interface ProfileFormProps {
  /** Asks for the least that a new account needs, and has a button of its own. */
  isFirstTimeLogin: boolean;
  /** Gets the form's `submit`, for a button outside of the form. */
  initSubmit?: (submit: () => void) => void;
}

interface State {
  isNameFilled: boolean;
  isUsernameFilled: boolean;
  isEmailValid: boolean;
  isNumberValid: boolean;
}

/** The signed-in user's own profile. What is typed lives in the store. */
class ProfileFormView extends Component<
  ProfileFormProps & ConnectedProps<typeof connector>,
  State
> {
  override state: State = {
    isNameFilled: true,
    isUsernameFilled: true,
    isEmailValid: true,
    isNumberValid: true,
  };

  /** The number that the form was opened with. */
  private readonly phone = this.props.number;

  override componentDidMount() {
    this.props.initSubmit?.(this.submit);
  }

  override componentDidUpdate({ isNumberVerified }: this['props']) {
    if (this.props.isNumberVerified && !isNumberVerified) this.save();
  }

  onNameChange = (name: string) => {
    this.props.updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_NAME]: name });
    this.setState({ isNameFilled: true });
  };

  onEmailChange = (text: string) => {
    const { isFirstTimeLogin, accountEmail } = this.props;
    const email = text.trim();
    const isNew = isFirstTimeLogin || (!!accountEmail && email !== accountEmail);
    const isChecked = isNew && Helper.validateEmail(email);
    this.props.updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_EMAIL]: email });
    this.props.updateCheckDataUIConstraints({
      [AppConstants.CHECK_DATA_FOR_EMAIL]: false,
      [AppConstants.CHECK_DATA_ON_BLUR]: isChecked,
    });
    this.setState({ isEmailValid: true });
    if (isChecked) this.props.checkUserData('email', email);
  };

  onUserNameChange = (text: string) => {
    const userName = text.trim();
    this.props.updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_USERNAME]: userName });
    this.props.updateCheckDataUIConstraints({
      [AppConstants.CHECK_DATA_FOR_USERNAME]: false,
      [AppConstants.CHECK_DATA_ON_BLUR]: Boolean(userName),
    });
    this.setState({ isUsernameFilled: true });
    if (userName) this.props.checkUserData('username', userName);
  };

  onCheckedFieldBlur = () =>
    this.props.updateCheckDataUIConstraints({ [AppConstants.CHECK_DATA_ON_BLUR]: false });

  onNumberChange = (number: string) => {
    this.props.updateEditProfileUIConstraints({ [AppConstants.EDIT_PROFILE_PHONE_NUMBER]: number });
    this.setState({ isNumberValid: true });
  };

  set = (field: keyof EditProfileState) => (value: string) =>
    this.props.updateEditProfileUIConstraints({ [field]: value });

  /** Such a number needs no code. */
  isNumberKnown() {
    const { isFirstTimeLogin, number, accountMobile } = this.props;
    return isFirstTimeLogin || (!!number && (number === this.phone || number === accountMobile));
  }

  /** Asks only for what the layout shows: nobody can fill in a field that isn't there. */
  validate(): boolean {
    const { isFirstTimeLogin, name, email, number, userName } = this.props;
    const fields: State = {
      isNameFilled: Boolean(name.trim()),
      isEmailValid: !email || Helper.validateEmail(email),
      isNumberValid: this.isNumberKnown() || Helper.validateMobile(number),
      isUsernameFilled: isFirstTimeLogin || Boolean(userName),
    };
    this.setState(fields);
    return Object.values(fields).every(Boolean);
  }

  submit = () => {
    const { isBusy, isCheckOpen, isEmailTaken, isUserNameTaken, number } = this.props;
    if (isBusy || !this.validate()) return;
    // The server has the last word on an address that was left as it is.
    if (isUserNameTaken || (isEmailTaken && isCheckOpen)) return;

    Keyboard.dismiss();
    if (this.isNumberKnown()) {
      this.save();
      this.logProfile();
    } else {
      this.props.updateEditProfileUIConstraints({
        [AppConstants.EDIT_PROFILE_NUMBER_VERIFIED]: 'pending',
      });
      void this.props.checkValidMobileNumber(number, 'edit_profile');
    }
  };

  save() {
    void this.props.callCreateProfile();
    this.props.resetCheckDataState();
  }

  logProfile() {
    const { name, email, number } = this.props;
    this.props.webEngageEventsLog('onboarding Form', { Name: name, 'email id': email });
    this.props.webEngageUsersTrackingLog({ name, email, number });
  }

  renderName() {
    const { isFirstTimeLogin, name } = this.props;
    return (
      <TextField
        icon={Images.UserAvatarIcon}
        placeholder={Strings.name}
        value={name}
        onChange={this.onNameChange}
        autoCapitalize="words"
        isError={{
          status: !this.state.isNameFilled,
          message: isFirstTimeLogin ? 'Above field is mandatory' : 'required',
        }}
        style={!isFirstTimeLogin && styles.filled}
      />
    );
  }

  renderEmail() {
    const { isFirstTimeLogin, email, accountEmail, loginType, isEmailTaken } = this.props;
    const { isEmailValid } = this.state;
    const isLocked = loginType === 'google' && Boolean(accountEmail);
    return (
      <TextField
        icon={Images.EmailIcon}
        placeholder={isFirstTimeLogin ? 'Email ID (optional)' : Strings.email_placeholder}
        value={email}
        onChange={this.onEmailChange}
        onBlur={this.onCheckedFieldBlur}
        keyboardType="email-address"
        autoCapitalize="none"
        editable={!isLocked}
        is_lock_icon={isLocked}
        lockIcon={Images.LockStoreInfo}
        isError={{
          status: !isEmailValid || isEmailTaken,
          message: isEmailValid ? 'This email already exists' : 'Please enter a valid email',
        }}
        style={!isFirstTimeLogin && styles.filled}
      />
    );
  }

  renderFirstFields() {
    const { userName, number } = this.props;
    return (
      <>
        <Greeting userName={userName} number={number} />
        {this.renderName()}
        {this.renderEmail()}
        <WText style={styles.note}>We promise not to spam you</WText>
        <WButton label="Submit" onPress={this.submit} containerStyle={styles.submit} />
      </>
    );
  }

  renderAllFields() {
    const { photo, number, countryCode, userName, isUserNameTaken, dob, gender } = this.props;
    const { isNumberValid, isUsernameFilled } = this.state;
    return (
      <>
        <PictureField photo={photo} onPress={() => void this.props.uploadProfilePic()} />
        {this.renderName()}
        {this.renderEmail()}
        <MobileField
          number={number}
          dialCode={countryCode}
          isLocked={Boolean(this.phone)}
          onChangeNumber={this.onNumberChange}
          onChangeDialCode={this.set(AppConstants.EDIT_PROFILE_COUNTRY_CODE)}
          isError={{ status: !isNumberValid, message: 'Please enter a valid number' }}
          style={styles.filled}
        />
        <TextField
          icon={Images.UserAvatarIcon}
          placeholder={Strings.username_placeholder}
          value={userName}
          onChange={this.onUserNameChange}
          onBlur={this.onCheckedFieldBlur}
          autoCapitalize="none"
          maxLength={30}
          isError={{
            status: !isUsernameFilled || isUserNameTaken,
            message: isUsernameFilled ? 'This username is already taken' : 'required',
          }}
          style={styles.filled}
        />
        <BirthDateField value={dob} onChange={this.set(AppConstants.EDIT_PROFILE_DOB)} />
        <GenderField value={gender} onChange={this.set(AppConstants.EDIT_PROFILE_GENDER_STATUS)} />
      </>
    );
  }

  override render() {
    const { isFirstTimeLogin, isBusy } = this.props;
    return (
      <WView style={styles.form}>
        {isFirstTimeLogin ? this.renderFirstFields() : this.renderAllFields()}
        {isBusy && !isFirstTimeLogin && (
          <WView dial={5} style={StyleSheet.absoluteFill}>
            <WSpinner size="large" color={Colors.primary} />
          </WView>
        )}
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(14), paddingVertical: Utils.scaleSize(24) },
  filled: { backgroundColor: Colors.lighterGray },
  note: { fontFamily: Fonts.Regular, color: Colors.gray, marginLeft: Utils.scaleSize(12) },
  submit: {
    height: Utils.scaleSize(42),
    marginTop: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.primary,
  },
});

export const ProfileForm = connector(ProfileFormView);

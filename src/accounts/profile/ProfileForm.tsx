/*
 * Draws the profile form, short for a first login and full for later edits. `submit` checks it and
 * then takes one of two paths: a known number is saved at once, while a new one is marked
 * 'pending' and sent to verification. In that case `componentDidUpdate` saves when the slice turns
 * to 'verified'. The outcome isn't shown here: `callCreateProfile` writes it to the slice, where
 * the page around the form reads it.
 */
import { Component, createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { webEngageEventsLog, webEngageUsersTrackingLog } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { Helper } from '@/services/helper';
import { INDIA, mobileNumber } from '@/services/typedNumbers';
import { Utils } from '@/services/utils';
import { savedNumber } from '@/session/signIn/fillProfileForm';
import { signedIn } from '@/state/signedIn';
import {
  checkDataSlice,
  editProfileSlice,
  resetCheckDataState,
  updateEditProfileUIConstraints,
  verifyMobileOtpSlice,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images, Strings } from '@/ui/assets';
import { Form, TextField, type FormHandle } from '@/ui/forms';
import { PortraitField } from '@/ui/forms/pictures';
import { MainButton, WSpinner, WText, WView } from '@/ui/widgets';

import { checkValidMobileNumber, stopVerification } from '../mobile';
import { BirthDateField } from './BirthDateField';
import { CheckedField } from './CheckedField';
import { callCreateProfile, reportPicture } from './EditProfileActions';
import { GenderField } from './GenderField';
import { Greeting } from './Greeting';
import { MobileField } from './MobileField';
import { profileForm, type ProfileFields, type ProfileValues } from './profileFields';

function mapStateToProps(state: RootState) {
  const profile = editProfileSlice.read(state);
  const check = checkDataSlice.read(state);
  const verification = verifyMobileOtpSlice.read(state);
  const account = signedIn(state);
  // The form's values become props under their names in `profileForm`. A running save and a
  // running verification both make the form busy, and 'pending' counts as not verified.
  return {
    ...profileForm.read(state),
    savedNumber: savedNumber(state),
    loginType: profile[AppConstants.EDIT_PROFILE_LOGIN_TYPE],
    isNumberVerified: profile[AppConstants.EDIT_PROFILE_NUMBER_VERIFIED] === 'verified',
    isBusy:
      profile[AppConstants.EDIT_PROFILE_REQUEST_LOADING] ||
      verification[AppConstants.VERIFY_MOBILE_OTP_REQUEST_LOADING],

    isEmailTaken: check[AppConstants.CHECK_DATA_FOR_EMAIL],
    isUserNameTaken: check[AppConstants.CHECK_DATA_FOR_USERNAME],
    isCheckOpen: check[AppConstants.CHECK_DATA_ON_BLUR],

    accountEmail: account.email,
    accountMobile: account.mobile,
    accountPhoto: account.photo,
  };
}

const connector = connect(mapStateToProps, {
  callCreateProfile,
  checkValidMobileNumber,
  reportPicture,
  resetCheckDataState,
  stopVerification,
  updateEditProfileUIConstraints,
  webEngageEventsLog,
  webEngageUsersTrackingLog,
});

const PORTRAIT = { crop: { width: 300, height: 300 }, quality: 0.4 };

interface ProfileFormProps {
  /** Asks for the least that a new account needs, and has a button of its own. */
  isFirstTimeLogin: boolean;
  /** Gets the form's `submit`, for a button outside of the form. */
  initSubmit?: (submit: () => void) => void;
}

/** The signed-in user's own profile. What is typed lives in the store. */
class ProfileFormView extends Component<ProfileFormProps & ConnectedProps<typeof connector>> {
  private readonly form = createRef<FormHandle>();

  /** The account's number when the form was opened: another page can have a typed one on the form. */
  private readonly phone = this.props.savedNumber;

  /**
   * Handed over once is enough: `submit` is bound to this form and reads the props anew on each
   * call.
   */
  override componentDidMount() {
    this.props.initSubmit?.(this.submit);
  }

  /**
   * Acts only on the change to verified. Without the look at the previous props, each further
   * update with a verified number would save again.
   */
  override componentDidUpdate({ isNumberVerified }: this['props']) {
    if (this.props.isNumberVerified && !isNumberVerified) this.save();
  }

  override componentWillUnmount() {
    // Once the form is gone, nothing here could save after a code was accepted.
    this.props.stopVerification();
  }

  isNewEmail = (email: string) => {
    const { isFirstTimeLogin, accountEmail } = this.props;
    // On a first login each valid email is asked about. Later it is only one that differs from the
    // email the account already has, as the account's own would be found in use.
    const isChanged = isFirstTimeLogin || (!!accountEmail && email !== accountEmail);
    return isChanged && Helper.validateEmail(email);
  };

  /** Such a number needs no code. */
  isNumberKnown() {
    // A first login doesn't verify the number. In later edits an empty number is not known, and
    // others are compared with both the number at opening and the account's present one.
    const { isFirstTimeLogin, number, accountMobile } = this.props;
    return isFirstTimeLogin || (!!number && (number === this.phone || number === accountMobile));
  }

  /** Asks only for what the layout shows: nobody can fill in a field that isn't there. */
  errorsOf = ({ name, email, number, countryCode, userName }: ProfileValues) => {
    const { isFirstTimeLogin } = this.props;
    // A known number passes without a look at its format, so that it can't hold up changes to
    // other fields.
    const isNumberRight =
      this.isNumberKnown() || mobileNumber(number, countryCode || INDIA.dial_code);
    // An empty string means no error. A name of spaces alone counts as missing, and the user name
    // is required only in the full layout, which has a field for it.
    return {
      name: name.trim() ? '' : isFirstTimeLogin ? 'Above field is mandatory' : 'required',
      email: !email || Helper.validateEmail(email) ? '' : 'Please enter a valid email',
      number: isNumberRight ? '' : 'Please enter a valid number',
      userName: isFirstTimeLogin || userName ? '' : 'required',
    };
  };

  submit = () => {
    // A taken user name stops the submit in any case, a taken email only while its check is open.
    // `CheckedField` closes the check on blur, and an answer of "taken" that comes later opens it
    // again.
    const { isBusy, isCheckOpen, isEmailTaken, isUserNameTaken, number } = this.props;
    // Being busy is tested first, so a second press during a save or verification doesn't even run
    // the form's check. A form that isn't mounted stops here too.
    if (isBusy || !this.form.current?.check()) return;
    // The server has the last word on an address that was left as it is.
    if (isUserNameTaken || (isEmailTaken && isCheckOpen)) return;

    Keyboard.dismiss();
    if (this.isNumberKnown()) {
      this.save();
      this.logProfile();
    } else {
      // Set before the verification starts. If an earlier 'verified' were left standing,
      // `componentDidUpdate` would see no change and the new number would not be saved.
      this.props.updateEditProfileUIConstraints({
        [AppConstants.EDIT_PROFILE_NUMBER_VERIFIED]: 'pending',
      });
      void this.props.checkValidMobileNumber(number, 'edit_profile');
    }
  };

  save() {
    void this.props.callCreateProfile();
    // Doesn't wait for the save. The verdicts live in a slice of their own, so clearing them
    // leaves the typed values that the save has already read untouched.
    this.props.resetCheckDataState();
  }

  /**
   * Called right after the save is started, so it reports what was submitted, not what the server
   * accepted.
   */
  logProfile() {
    const { name, email, number } = this.props;
    this.props.webEngageEventsLog('onboarding Form', { Name: name, 'email id': email });
    this.props.webEngageUsersTrackingLog({ name, email, number });
  }

  renderName(field: ProfileFields) {
    return (
      <TextField
        {...field('name')}
        icon={Images.UserAvatarIcon}
        placeholder={Strings.name}
        autoCapitalize="words"
        style={!this.props.isFirstTimeLogin && styles.filled}
      />
    );
  }

  renderEmail(field: ProfileFields) {
    const { isFirstTimeLogin, accountEmail, loginType } = this.props;
    // The lock needs both: a Google account that came without an email can still fill one in.
    const isLocked = loginType === 'google' && Boolean(accountEmail);
    return (
      <CheckedField
        {...field('email')}
        kind="email"
        isNew={this.isNewEmail}
        icon={Images.EmailIcon}
        placeholder={isFirstTimeLogin ? 'Email ID (optional)' : Strings.email_placeholder}
        label="Email ID"
        keyboardType="email-address"
        editable={!isLocked}
        is_lock_icon={isLocked}
        lockIcon={Images.LockStoreInfo}
        style={!isFirstTimeLogin && styles.filled}
      />
    );
  }

  /**
   * An arrow function because `Form` gets it as its child and calls it with `field`; a plain
   * method would lose `this`.
   */
  renderFirstFields = (field: ProfileFields) => (
    <>
      <Greeting userName={this.props.userName} number={this.props.number} />
      {this.renderName(field)}
      {this.renderEmail(field)}
      <WText type="note" style={styles.note}>
        We promise not to spam you
      </WText>
      <MainButton label="Submit" onPress={this.submit} />
    </>
  );

  /**
   * The number's lock follows the number at opening, so an account without one can type it in full
   * without the field locking halfway. `Boolean` as `isNew` has the server asked about each user
   * name that isn't empty.
   */
  renderAllFields = (field: ProfileFields) => (
    <>
      <PortraitField
        {...field('photo')}
        options={PORTRAIT}
        original={this.props.accountPhoto}
        onFailure={this.props.reportPicture}
      />
      {this.renderName(field)}
      {this.renderEmail(field)}
      <MobileField field={field} isLocked={Boolean(this.phone)} style={styles.filled} />
      <CheckedField
        {...field('userName')}
        kind="username"
        isNew={Boolean}
        icon={Images.UserAvatarIcon}
        placeholder={Strings.username_placeholder}
        maxLength={30}
        style={styles.filled}
      />
      <BirthDateField {...field('dob')} />
      <GenderField {...field('gender')} />
    </>
  );

  override render() {
    // The spinner covers the form in later edits only; on a first login `CreateProfile` shows a
    // loader of its own.
    const { isFirstTimeLogin, isBusy } = this.props;
    return (
      <WView style={styles.form}>
        <Form ref={this.form} of={profileForm} errorsOf={this.errorsOf}>
          {isFirstTimeLogin ? this.renderFirstFields : this.renderAllFields}
        </Form>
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
  note: { marginLeft: Utils.scaleSize(12) },
});

export const ProfileForm = connector(ProfileFormView);

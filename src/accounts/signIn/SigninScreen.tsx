/*
 * Offers two ways to sign in on one page: a number vouched for by the phone's caller-id service,
 * or a number typed by hand. Mounting asks the service; while it offers nothing, the number field
 * is shown and onSendPress requests a code through getOtp. With a caller id, onGetStartedPress
 * authenticates and goes straight to LoginUser. Both ways send the isSeller chosen on the page.
 * Neither handles its result here: the outcome comes back as a status in loginSlice, which
 * OnStatus passes to leadOn.
 */
import { Component } from 'react';
import { Keyboard } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { findCallerId, type Caller, type CallerId } from '@/platform/messages/callerId';
import { telemetry } from '@/platform/telemetry/telemetry';
import { EnvironmentConfig } from '@/services/config';
import { whileFocused, type ScreenProps } from '@/services/navigation';
import { ToviStorage } from '@/services/storage';
import { INDIA, mobileNumber, typedNumber } from '@/services/typedNumbers';
import { getOtp, LoginUser } from '@/session/SessionActions';
import {
  deviceSlice,
  loginSlice,
  resetSellerProfileLoginState,
  settingsSlice,
  updateLoginUIConstraints,
} from '@/state/slices';
import { OnStatus, type SeenStatus } from '@/state/statuses';
import type { RootState } from '@/state/store';
import { DIMMED } from '@/ui/alerts';
import { Colors, Strings } from '@/ui/assets';
import { CountryList, type Country } from '@/ui/forms';
import { BackgroundView, keyboardAwareFunc } from '@/ui/pages';
import { BaseModal } from '@/ui/widgets';

import { SignInProgress } from './SignInProgress';
import { skipLogin } from './skipLogin';

/** What the caller-id service says when asking it once more may help. */
const MAY_TRY_AGAIN = ['ERROR_TYPE_USER_DENIED', 'ERROR_TYPE_NETWORK'];

const mapStateToProps = (state: RootState) => ({
  side: deviceSlice.read(state)[AppConstants.DEVICE_LOGIN_SCREEN_TYPE],
  terms: settingsSlice.read(state)[AppConstants.SETTINGS_DATA].terms,
});

/**
 * The props made here dispatch. The imported getOtp and LoginUser of the same names only build an
 * action, so the class has to call them through this.props.
 */
const connector = connect(mapStateToProps, {
  firebaseAnalyticsAction,
  getOtp,
  LoginUser,
  resetSellerProfileLoginState,
  skipLogin,
  updateLoginUIConstraints,
});

interface State {
  isSeller: boolean;
  country: Country;
  enteredNo: string;
  isCountryListOpen: boolean;
  /** Stands in for typing a number, until it fails. */
  callerId?: CallerId;
  /** The caller-id service is being asked. */
  loader: boolean;
}

/** The way into the app. It stays below the code's screen, and leads on from both. */
class SigninScreenView extends Component<
  ConnectedProps<typeof connector> & ScreenProps<'SigninScreen'>,
  State
> {
  /**
   * Whatever side holds other than 'buyer', an unset value included, opens the page for sellers.
   * The prop is read once, so a later change of it does not move the choice.
   */
  override state: State = {
    isSeller: this.props.side !== 'buyer',
    country: INDIA,
    enteredNo: '',
    isCountryListOpen: false,
    loader: false,
  };

  private stopFocus?: () => void;

  /**
   * None of these steps waits for another. A failed clearing of storage is swallowed, so it cannot
   * keep anybody from signing in.
   */
  override componentDidMount() {
    const { navigation } = this.props;
    this.stopFocus = whileFocused(navigation, () => void this.props.resetSellerProfileLoginState());
    ToviStorage.clearToviInternetData().catch(() => undefined);
    void this.findCallerId();
  }

  override componentWillUnmount() {
    this.stopFocus?.();
  }

  /**
   * Inside the method the bare name is the imported function, not this method. A rejection becomes
   * undefined, which leaves the number field in place; the field is also what shows until the
   * service answers.
   */
  findCallerId = async () => {
    const { caller_id_key, caller_id_nonce, truecaller_client_id, website_url } = EnvironmentConfig;
    const callerId = await findCallerId({
      clientId: truecaller_client_id,
      partnerKey: caller_id_key,
      requestNonce: caller_id_nonce,
      privacyUrl: website_url,
    }).catch(() => undefined);
    this.setState({ callerId });
  };

  asSellerPress = () => this.setState({ isSeller: true });

  asUserPress = () => this.setState({ isSeller: false });

  openCountries = () => this.setState({ isCountryListOpen: true });

  closeCountries = () => this.setState({ isCountryListOpen: false });

  /**
   * The digits already entered stay, and onSendPress checks them against the newly chosen dial
   * code.
   */
  selectCountry = (country: Country) => this.setState({ country, isCountryListOpen: false });

  /**
   * An undefined result means that the text is refused, and the former number stays in state. With
   * 5 digits kept, a refused text of 6 characters passes silently, while one of 7 or more shows
   * the error.
   */
  onChangeText = (text: string) => {
    const enteredNo = typedNumber(text, this.state.country.dial_code);
    if (enteredNo !== undefined) this.setState({ enteredNo });
    // One key too many changes nothing. Of a pasted number somebody expects more.
    else if (text.length > this.state.enteredNo.length + 1) this.refuseNumber();
  };

  /**
   * Reports through the same status field that leadOn watches; leadOn has no branch for an error,
   * so the user stays here.
   */
  refuseNumber() {
    this.props.updateLoginUIConstraints({
      [AppConstants.LOGIN_REQUEST_STATUS]: {
        status: AppConstants.ERROR,
        message: Strings.invalid_mobile_number,
      },
    });
  }

  onSendPress = () => {
    const { country, enteredNo, isSeller } = this.state;
    const { getOtp, navigation } = this.props;
    const mobil_num = mobileNumber(enteredNo, country.dial_code);
    if (!mobil_num) return this.refuseNumber();
    Keyboard.dismiss();
    // Not awaited, so the events below are logged whether or not the request succeeds.
    void getOtp({ selectedDialCode: country.dial_code, mobil_num, isSeller }, navigation);
    const event = isSeller ? 'sellerlogin' : 'buyerlogin';
    this.props.firebaseAnalyticsAction(event);
    const loginNumber = country.dial_code + mobil_num;
    // The two login events have no label in AnalyticsEventNames, so the action above reaches the
    // analytics service alone and the app event is sent here.
    telemetry.appEvents.logEvent(event, { type: event, loginNumber });
  };

  onGetStartedPress = async () => {
    const { callerId, country, isSeller, loader } = this.state;
    // The loader doubles as a lock: a second press during authentication does nothing.
    if (!callerId || loader) return;
    this.setState({ loader: true });
    // A rejected call takes the shape of an answered error. 'No answer' is not in MAY_TRY_AGAIN,
    // so it ends in the fallback to the number field.
    const caller: Caller = await callerId.authenticate().catch(() => ({ error: 'No answer' }));
    this.setState({ loader: false });
    // Returning here keeps callerId in state, so the same button can be pressed again after a
    // refusal or a network failure.
    if (caller.error && MAY_TRY_AGAIN.includes(caller.error)) return;

    const { phoneNumber = '', email = '', firstName = '', lastName = '', avatarUrl = '' } = caller;
    const mobile = mobileNumber(phoneNumber, country.dial_code);
    if (caller.error || !mobile) {
      // Dropping the caller id brings back the number field. A number that does not fit the chosen
      // country ends here too, such as +14155552671 while India is selected.
      this.setState({ callerId: undefined });
      return;
    }
    // Trimming removes the space left by a missing part: 'Meera' without a last name gives
    // 'Meera', and no names at all give an empty text.
    const callerProfile = { email, name: `${firstName} ${lastName}`.trim(), photo: avatarUrl };
    const countryCode = country.dial_code;
    void this.props.LoginUser({ countryCode, mobile, code: '', isSeller, callerProfile });
  };

  onTermsPress = () => {
    const { navigation, terms } = this.props;
    navigation.navigate('WebViewScreen', { url: terms, headerTitle: Strings.termsConditions });
  };

  /** Leaves no way back to signing in: the account is there, and lacks only its profile. */
  leadOn = ({ status }: SeenStatus) => {
    // Resetting to a single route also removes the code's screen if it lies above this one.
    // Statuses other than the two below are ignored.
    const { navigation } = this.props;
    if (status === AppConstants.NAVIGATE) {
      const params = { isSeller: this.state.isSeller };
      navigation.reset({ index: 0, routes: [{ name: 'CreateProfile', params }] });
    } else if (status === AppConstants.NEW_SELLER_NAVIGATE) {
      const params = { fromLogin: true };
      navigation.reset({ index: 0, routes: [{ name: 'SellerStoreInfoProfile', params }] });
    }
  };

  override render() {
    const { callerId, country, enteredNo, isCountryListOpen, isSeller, loader } = this.state;
    return (
      <>
        <BackgroundView
          isSignin
          isSeller={isSeller}
          backgroundColor={Colors.buyerAppPrimary}
          Title={Strings.get_ready}
          SubTitle={isSeller ? Strings.log_in_sell_zavu : Strings.log_in_zavu_shopping}
          asSellerPress={this.asSellerPress}
          asUserPress={this.asUserPress}
          enableSignInView={!callerId}
          selectedCountry={country.code}
          selectedCountryCode={country.dial_code}
          mobileNumber={enteredNo}
          onChangeText={this.onChangeText}
          onFlagPress={this.openCountries}
          onSendPress={this.onSendPress}
          onGetStartedPress={() => void this.onGetStartedPress()}
          loader={loader}
          onTermsPress={this.onTermsPress}
          OnPressSkip={() => void this.props.skipLogin()}
        />
        <BaseModal
          visible={isCountryListOpen}
          modalTitle={Strings.select_country}
          onClose={this.closeCountries}
          backgroundColor={DIMMED}
          component={<CountryList onSelect={this.selectCountry} />}
        />
        <OnStatus slice={loginSlice} field={AppConstants.LOGIN_REQUEST_STATUS} do={this.leadOn} />
        <SignInProgress />
      </>
    );
  }
}

export const SigninScreen = keyboardAwareFunc(connector(SigninScreenView));

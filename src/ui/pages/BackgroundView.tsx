/*
 * Lays out the sign-in page: a coloured top with a picture, and below it a white card that holds
 * either the sign-in form or whatever the caller passes. Texts, number and callbacks belong to the
 * caller; the page itself remembers only the tick at the terms and whether the alert is open.
 * Getting started and sending the number both go through `withTerms`, which runs them or opens the
 * alert. Skipping, choosing a role and reading the terms don't depend on the tick.
 */
import { Component, type ReactNode } from 'react';
import { Image, StyleSheet, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images, Strings, textSize, TextStyles } from '@/ui/assets';
import { LoginWithNumberBtn } from '@/ui/forms';
import { WButton, WRow, WSpinner, WTouchable, WView } from '@/ui/widgets';

import { FixedText, roleColor, RoleSwitch, Skip, Top } from './signInParts';

export interface BackgroundViewProps {
  /** Shows the sign-in form; otherwise the card holds `component`. */
  isSignin?: boolean;
  /**
   * Turns the ground olive, and changes the button's colour and, with the number's entry, its
   * label.
   */
  isSeller?: boolean;
  /** Offers the phone number's entry; otherwise one button to get started. */
  enableSignInView?: boolean;
  /** Colour behind the picture on the buyer's side. */
  backgroundColor?: ColorValue;
  Title?: string;
  SubTitle?: string;
  customTitleStyle?: StyleProp<TextStyle>;
  customSubTitleStyle?: StyleProp<TextStyle>;
  selectedCountry?: string;
  selectedCountryCode?: string;
  mobileNumber?: string;
  onChangeText?: (text: string) => void;
  onFlagPress?: () => void;
  /**
   * Called by the button and by submitting the number field, in both cases only while the terms
   * are ticked.
   */
  onSendPress?: () => void;
  onGetStartedPress?: () => void;
  /** Getting started takes its time. */
  loader?: boolean;
  onTermsPress?: () => void;
  asSellerPress?: () => void;
  asUserPress?: () => void;
  /** Looks around without an account. */
  OnPressSkip?: () => void;
  /**
   * Left out while `isSignin` is set, as the form takes its place.
   */
  component?: ReactNode;
}

interface State {
  checked: boolean;
  isAlertModalVisible: boolean;
}

/** The page behind signing in: a picture above, and a white card with the form. */
export class BackgroundView extends Component<BackgroundViewProps, State> {
  /**
   * The terms start out ticked, so the alert can appear only after somebody has taken the tick
   * away.
   */
  override state: State = { checked: true, isAlertModalVisible: false };

  toggleTerms = () => this.setState(({ checked }) => ({ checked: !checked }));

  closeAlert = () => this.setState({ isAlertModalVisible: false });

  /**
   * Without the tick `act` is dropped, not put off: after closing the alert and ticking the terms,
   * the person has to press again.
   */
  withTerms = (act?: () => void) => {
    if (this.state.checked) act?.();
    else this.setState({ isAlertModalVisible: true });
  };

  /**
   * The label is given twice: as the button's `label`, and as the text drawn inside it, which the
   * spinner replaces while `loader` is set.
   */
  renderButton(label: string, onPress?: () => void, loader?: boolean) {
    return (
      <WButton
        label={label}
        component={() =>
          loader ? <WSpinner /> : <FixedText style={styles.buttonText}>{label}</FixedText>
        }
        onPress={() => this.withTerms(onPress)}
        containerStyle={[styles.button, { backgroundColor: roleColor(this.props.isSeller) }]}
      />
    );
  }

  renderEntry() {
    // `props` is what remains without the two names taken out here, so the role must be read from
    // `isSeller` below.
    const { isSeller, enableSignInView, ...props } = this.props;
    // Without the number's entry there is one button, and `loader` matters only to this one.
    if (!enableSignInView) {
      return this.renderButton('GET STARTED', props.onGetStartedPress, props.loader);
    }
    // The caller may leave out the number, the country and the callbacks: the field then gets
    // empty text, and its events end in nothing.
    return (
      <>
        <LoginWithNumberBtn
          selectedCountry={props.selectedCountry ?? ''}
          selectedCountryCode={props.selectedCountryCode}
          mobileNumber={props.mobileNumber ?? ''}
          onChangeText={(text) => props.onChangeText?.(text)}
          onFlagPress={() => props.onFlagPress?.()}
          onSubmit={() => this.withTerms(props.onSendPress)}
        />
        {this.renderButton(
          isSeller ? Strings.loginAsSeller : Strings.loginAsUser,
          props.onSendPress,
        )}
      </>
    );
  }

  /**
   * The box and the link are pressed separately, so opening the terms doesn't change the tick.
   */
  renderTerms() {
    const { checked } = this.state;
    return (
      <WRow dial={5} style={styles.terms}>
        <WTouchable
          onPress={this.toggleTerms}
          accessibilityRole="checkbox"
          checked={checked}
          accessibilityLabel={Strings.termsConditions}
        >
          {checked ? Images.FilledCheckBoxIcon : Images.EmptyCheckBoxIcon}
        </WTouchable>
        <FixedText style={styles.termsText}> By signing up you are agreeing to our</FixedText>
        <WTouchable onPress={() => this.props.onTermsPress?.()} accessibilityRole="link">
          <FixedText style={styles.termsLink}>{Strings.termsConditions} </FixedText>
        </WTouchable>
      </WRow>
    );
  }

  /**
   * The whole of the props goes to `RoleSwitch`, so a prop added for it needs no change here.
   */
  renderSignIn() {
    return (
      <>
        <RoleSwitch {...this.props} />
        <WView dial={5} style={styles.entry}>
          {this.renderEntry()}
        </WView>
        {this.renderTerms()}
      </>
    );
  }

  override render() {
    const { isSignin, isSeller, OnPressSkip, component } = this.props;
    const { backgroundColor = '#543F7A' } = this.props;
    // A seller's page is olive even if `backgroundColor` is passed. For a buyer the default
    // applies when none is given.
    const ground = isSeller ? Colors.olive : backgroundColor;
    // The ground's colour is used twice, for the top and for the square behind the card's round
    // corner, so that the two look like one piece. The square comes before the card, which is
    // painted over it and leaves just the corner to be seen.
    return (
      <WView style={styles.page}>
        <WView dial={5} backgroundColor={ground} style={styles.top}>
          <Top {...this.props} />
          {OnPressSkip && <Skip ground={ground} onPress={OnPressSkip} />}
        </WView>
        <WView style={styles.lower}>
          <WView backgroundColor={ground} style={styles.corner} />
          <WView style={styles.card}>
            {isSignin ? this.renderSignIn() : component}
            <Image
              source={Images.ToviOndcIcon}
              resizeMode="contain"
              accessibilityLabel="Tovi on the ONDC network"
              style={styles.badge}
            />
          </WView>
        </WView>
        <CustomAlert
          isModalVisible={this.state.isAlertModalVisible}
          title={Strings.oops}
          description="Please accept terms and conditions to continue"
          isShowSingleBtn
          onPressSingleClose={this.closeAlert}
        />
      </WView>
    );
  }
}

/**
 * The 65 of `top`, `corner` and `card` belongs together: a square smaller than the card's radius
 * would let the white page show in the curve. The square starts 1 higher, so that no line appears
 * between it and the top.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: Colors.white },
  top: { paddingBottom: 16, borderBottomEndRadius: Utils.scaleSize(65) },
  lower: { flexGrow: 1 },
  /** Shows behind the card's round corner. */
  corner: {
    position: 'absolute',
    top: -1,
    width: Utils.scaleSize(65),
    height: Utils.scaleSize(65),
  },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderTopLeftRadius: Utils.scaleSize(65),
  },
  entry: { width: '90%', flexGrow: 1, marginTop: 20, gap: 15 },
  button: {
    width: '90%',
    height: Utils.scaleSize(45),
    borderRadius: Utils.scaleSizeNew(30),
  },
  buttonText: { ...TextStyles.name, color: Colors.white },
  terms: { gap: 3, marginVertical: Utils.scaleSize(15) },
  termsText: { ...TextStyles.note, fontSize: textSize(10), color: Colors.appleBlack },
  termsLink: { ...TextStyles.name, fontSize: textSize(10), color: Colors.primary },
  badge: {
    width: '100%',
    height: Utils.scaleSize(50),
    marginTop: Utils.scaleSizeNew(5),
    marginBottom: Utils.scaleSize(10),
  },
});

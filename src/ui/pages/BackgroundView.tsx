import { Component, type ReactNode } from 'react';
import { Image, StyleSheet, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { Utils } from '@/services/utils';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images, Strings, textSize, TextStyles } from '@/ui/assets';
import { LoginWithNumberBtn } from '@/ui/forms';
import { WButton, WRow, WSpinner, WText, WTouchable, WView, type WTextProps } from '@/ui/widgets';

export interface BackgroundViewProps {
  /** Shows the sign-in form; otherwise the card holds `component`. */
  isSignin?: boolean;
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
  onSendPress?: () => void;
  onGetStartedPress?: () => void;
  /** Getting started takes its time. */
  loader?: boolean;
  onTermsPress?: () => void;
  asSellerPress?: () => void;
  asUserPress?: () => void;
  component?: ReactNode;
}

interface State {
  checked: boolean;
  isAlertModalVisible: boolean;
}

const roleColor = (isSeller?: boolean) => (isSeller ? Colors.primary : Colors.buyerAppPrimary);

/** The layout leaves no room for the enlarged texts of the system's settings. */
const FixedText = (props: WTextProps) => <WText allowFontScaling={false} lines={0} {...props} />;

function Top({ isSignin, isSeller, ...props }: BackgroundViewProps) {
  const rolePicture = isSeller ? Images.SellerLogInImage : Images.EntertainmentImage;
  return (
    <>
      <Image
        source={isSignin ? rolePicture : Images.OtpImage}
        resizeMode="contain"
        style={styles.picture}
      />
      {!!props.Title && (
        <FixedText accessibilityRole="header" style={[styles.title, props.customTitleStyle]}>
          {props.Title}
        </FixedText>
      )}
      <FixedText style={[styles.subTitle, props.customSubTitleStyle]}>{props.SubTitle}</FixedText>
    </>
  );
}

interface RoleProps {
  label: string;
  isChosen: boolean;
  color: string;
  onPress?: () => void;
}

const Role = ({ label, isChosen, color, onPress }: RoleProps) => (
  <WTouchable
    flex
    dial={5}
    onPress={() => onPress?.()}
    accessibilityRole="radio"
    checked={isChosen}
    style={[styles.role, isChosen && { backgroundColor: color }]}
  >
    <FixedText style={[styles.roleText, isChosen && { color: Colors.white }]}>{label}</FixedText>
  </WTouchable>
);

const RoleSwitch = ({ isSeller, asSellerPress, asUserPress }: BackgroundViewProps) => (
  <WRow accessibilityRole="radiogroup" style={styles.roles}>
    <Role
      label={Strings.seller}
      isChosen={!!isSeller}
      color={roleColor(true)}
      onPress={asSellerPress}
    />
    <Role
      label={Strings.user}
      isChosen={!isSeller}
      color={roleColor(false)}
      onPress={asUserPress}
    />
  </WRow>
);

/** The page behind signing in: a picture above, and a white card with the form. */
export class BackgroundView extends Component<BackgroundViewProps, State> {
  override state: State = { checked: true, isAlertModalVisible: false };

  toggleTerms = () => this.setState(({ checked }) => ({ checked: !checked }));

  closeAlert = () => this.setState({ isAlertModalVisible: false });

  withTerms = (act?: () => void) => {
    if (this.state.checked) act?.();
    else this.setState({ isAlertModalVisible: true });
  };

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
    const { isSeller, enableSignInView, ...props } = this.props;
    if (!enableSignInView) {
      return this.renderButton('GET STARTED', props.onGetStartedPress, props.loader);
    }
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
    const { isSignin, isSeller, backgroundColor = '#543F7A', component } = this.props;
    const ground = isSeller ? Colors.olive : backgroundColor;
    return (
      <WView style={styles.page}>
        <WView dial={5} backgroundColor={ground} style={styles.top}>
          <Top {...this.props} />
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

/** How much a short window lacks for the sign-in form. The picture gives way, so nothing scrolls. */
const missing = Math.max(0, Utils.scaleSize(656) - Utils.getHeightInPortraitMode);

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: Colors.white },
  top: { paddingBottom: 16, borderBottomEndRadius: Utils.scaleSize(65) },
  picture: {
    width: Utils.scaleSize(250),
    height: Math.max(Utils.scaleSize(90), Utils.scaleSize(200) - missing),
    marginTop: Utils.scaleSize(missing ? 28 : 60),
    marginBottom: Utils.scaleSize(24),
  },
  title: { ...TextStyles.title, color: Colors.white, textAlign: 'center' },
  subTitle: { ...TextStyles.body, color: Colors.white, textAlign: 'center' },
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
  roles: {
    overflow: 'hidden',
    width: '70%',
    height: Utils.scaleSize(45),
    marginTop: 27,
    borderRadius: Utils.scaleSizeNew(30),
    backgroundColor: Colors.lightGray,
  },
  role: { borderRadius: Utils.scaleSizeNew(30) },
  roleText: {
    ...TextStyles.name,
    fontSize: Utils.scaleSizeNew(14),
    color: Colors.orderExpiredGrayColor,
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

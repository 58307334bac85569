import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts, Images, Strings } from '@/ui/assets';
import { WButton, WText, WTouchable, WView } from '@/ui/widgets';

interface GuestViewProps {
  onLogin: () => void;
  onLater?: () => void;
}

/** Stands in the place of the address book for somebody without an account. */
export const GuestView = ({ onLogin, onLater }: GuestViewProps) => (
  <WView flex dial={5} style={styles.page}>
    {Images.ErrorImageGrayIcon}
    <WText center lines={0} style={styles.text}>
      {Strings.signup_login}
    </WText>
    <WButton label={Strings.login_signup_text} onPress={onLogin} containerStyle={styles.button} />
    <WTouchable onPress={() => onLater?.()}>
      <WText style={styles.later}>{Strings.i_will_do_it_later}</WText>
    </WTouchable>
  </WView>
);

const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(18), padding: Utils.scaleSize(24) },
  text: { fontFamily: Fonts.SemiBold, fontSize: Utils.scaleSize(14), color: Colors.appleBlack },
  button: {
    alignSelf: 'stretch',
    height: Utils.scaleSize(42),
    borderRadius: Utils.scaleSize(21),
    backgroundColor: Colors.primary,
  },
  later: {
    fontFamily: Fonts.SemiBold,
    fontSize: Utils.scaleSize(13),
    color: Colors.gray,
    textDecorationLine: 'underline',
  },
});

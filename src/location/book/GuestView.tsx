/*
 * Shows a guest a picture, a line of text and two ways on, to log in or to put it off; it keeps no
 * state, and both presses go to the parent's callbacks.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { MainButton, WText, WTouchable, WView } from '@/ui/widgets';

interface GuestViewProps {
  onLogin: () => void;
  /**
   * May be left out: the link is still drawn, and the optional call makes its press do nothing.
   */
  onLater?: () => void;
}

/** Stands in the place of the address book for somebody without an account. */
export const GuestView = ({ onLogin, onLater }: GuestViewProps) => (
  <WView flex dial={5} style={styles.page}>
    {Images.ErrorImageGrayIcon}
    <WText type="label" center lines={0}>
      {Strings.signup_login}
    </WText>
    <MainButton label={Strings.login_signup_text} onPress={onLogin} />
    <WTouchable onPress={() => onLater?.()}>
      <WText type="label" style={styles.later}>
        {Strings.i_will_do_it_later}
      </WText>
    </WTouchable>
  </WView>
);

const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(18), padding: Utils.scaleSize(24) },
  later: { color: Colors.gray, textDecorationLine: 'underline' },
});

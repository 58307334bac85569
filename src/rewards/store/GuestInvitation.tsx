import { Image, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images, Strings } from '@/ui/assets';
import { MainButton, WText, WView } from '@/ui/widgets';

/** Stands in the place of the store for somebody without an account. */
export const GuestInvitation = ({ onLogin }: { onLogin: () => void }) => (
  <WView flex dial={5} style={styles.page}>
    <Image source={Images.RewardImage} resizeMode="contain" style={styles.picture} />
    <WText type="label" center lines={0}>
      {Strings.skip_reward}
    </WText>
    <MainButton label={Strings.login_signup_text} onPress={onLogin} />
  </WView>
);

const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(20), padding: Utils.scaleSize(24) },
  // In a low window, it makes room for the button.
  picture: { flexShrink: 1, width: '100%', height: Utils.scaleSize(220) },
});

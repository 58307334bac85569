import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

/** Tells a new user what the account is known by. */
export const Greeting = ({ userName, number }: { userName: string; number: string }) => (
  <WView dial={5} style={styles.greeting}>
    {!!userName && <WText style={styles.userName}>@{userName}</WText>}
    <WRow dial={5} style={styles.line}>
      {Images.PhoneIcon}
      <WText style={styles.number}>{number}</WText>
    </WRow>
  </WView>
);

const styles = StyleSheet.create({
  greeting: { gap: Utils.scaleSize(6), marginBottom: Utils.scaleSize(10) },
  userName: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(18), color: Colors.primary },
  line: { gap: Utils.scaleSize(6) },
  number: { fontFamily: Fonts.SemiBold, fontSize: Utils.scaleSize(14), color: Colors.zBlack },
});

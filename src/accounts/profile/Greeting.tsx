/*
 * Shows the user name with an @ above the phone number. Without a name only the number is left:
 * `!!` makes the empty text false, which React skips, so that no bare string ends up outside a
 * text element.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

/** Tells a new user what the account is known by. */
export const Greeting = ({ userName, number }: { userName: string; number: string }) => (
  <WView dial={5} style={styles.greeting}>
    {!!userName && (
      <WText type="title" color={Colors.primary}>
        @{userName}
      </WText>
    )}
    <WRow dial={5} style={styles.line}>
      {Images.PhoneIcon}
      <WText type="label">{number}</WText>
    </WRow>
  </WView>
);

const styles = StyleSheet.create({
  greeting: { gap: Utils.scaleSize(6), marginBottom: Utils.scaleSize(10) },
  line: { gap: Utils.scaleSize(6) },
});

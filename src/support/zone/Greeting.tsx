/*
 * Draws a pressable bar that greets the user with photo, name and a second line to know the
 * account by. It holds no state and leaves the navigation to its caller.
 */
import { StyleSheet } from 'react-native';

import type { LoginRecord } from '@/model/records/accounts';
import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { ListRow } from '@/ui/lists';
import { circle, WText, WView } from '@/ui/widgets';

interface GreetingProps {
  user: LoginRecord;
  onPress: () => void;
}

/** Leads to the profile. */
export const Greeting = ({ user, onPress }: GreetingProps) => (
  <WView backgroundColor={Colors.primary}>
    <ListRow onPress={onPress}>
      <Photo uri={user.photo || EnvironmentConfig.dummyImgUrl} style={styles.photo} />
      <WView flex>
        <WText type="name" color={Colors.white}>
          Hi, {user.name}
        </WText>
        <WText type="note" color={Colors.white}>
          {user.userName ? `@${user.userName}` : user.userId}
        </WText>
      </WView>
      {Images.BuyerZoneRightArrowIcon}
    </ListRow>
  </WView>
);

const styles = StyleSheet.create({ photo: circle(Utils.scaleSize(44)) });

/*
 * Shows the support address from the environment configuration beneath a short prompt. The address
 * is selectable text without a press handler, so it can be copied, but a tap does not open a mail
 * program.
 */
import { StyleSheet } from 'react-native';

import { EnvironmentConfig } from '@/services/config';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

export const ContactUsCard = () => (
  <WView style={styles.lines}>
    <WText type="name" color={Colors.primary}>
      For further queries contact us at:
    </WText>
    <WRow dial={4} style={styles.address}>
      {Images.RewardEmailIcon}
      <WText type="name" selectable>
        {EnvironmentConfig.support_email}
      </WText>
    </WRow>
  </WView>
);

const styles = StyleSheet.create({
  lines: { gap: Utils.scaleSize(6) },
  address: { gap: Utils.scaleSize(8) },
});

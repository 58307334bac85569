import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText } from '@/ui/widgets';

/** Of a part of the form, which has to be filled in. */
export const Heading = ({ title }: { title: string }) => (
  <WRow dial={4} style={styles.heading}>
    <WText type="name" color={Colors.primary} accessibilityRole="header">
      {title}
    </WText>
    {Images.AsteriskRedIcon}
  </WRow>
);

const styles = StyleSheet.create({
  heading: { gap: Utils.scaleSize(4), marginTop: Utils.scaleSize(8) },
});

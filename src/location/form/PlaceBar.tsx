import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';
import { WButton, WRow, WText, WView } from '@/ui/widgets';

interface PlaceBarProps {
  icon: ReactNode;
  title: string | undefined;
  address: string;
  onChange: () => void;
}

/** The chosen place at the head of a form, with the way back to the choice. */
export const PlaceBar = ({ icon, title, address, onChange }: PlaceBarProps) => (
  <WRow dial={4} style={styles.bar}>
    {icon}
    <WView flex>
      <WText lines={2} style={styles.title}>
        {title}
      </WText>
      <WText lines={2} style={styles.address}>
        {address}
      </WText>
    </WView>
    <WButton
      label="CHANGE"
      onPress={onChange}
      color={Colors.primary}
      fontSize={Utils.scaleSize(11)}
      containerStyle={styles.change}
    />
  </WRow>
);

const styles = StyleSheet.create({
  bar: {
    gap: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(16),
    paddingVertical: Utils.scaleSize(10),
    backgroundColor: Colors.primary,
  },
  title: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(14), color: Colors.white },
  address: { fontFamily: Fonts.Regular, fontSize: Utils.scaleSize(11), color: Colors.white },
  change: {
    paddingHorizontal: Utils.scaleSize(10),
    paddingVertical: Utils.scaleSize(6),
    borderRadius: Utils.scaleSize(6),
    backgroundColor: Colors.white,
  },
});

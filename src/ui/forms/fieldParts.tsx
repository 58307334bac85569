/*
 * Gives form fields a common height and a red, right-aligned line for their errors.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';
import { WText } from '@/ui/widgets';

/**
 * Never below 44, however small the scale: a scaled 40 gives 44, a scaled 50 stays 50.
 */
export const FIELD_HEIGHT = Math.max(44, Utils.scaleSize(42));

/** Stands under a field and tells what is wrong with it. */
export const FieldAlert = ({ children }: { children?: string }) => (
  <WText
    right
    accessibilityRole="alert"
    fontFamily={Fonts.SemiBold}
    color={Colors.red}
    style={styles.message}
  >
    {children}
  </WText>
);

const styles = StyleSheet.create({
  message: { marginTop: 3, marginHorizontal: Utils.scaleSize(12) },
});

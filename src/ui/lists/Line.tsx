import { StyleSheet, View } from 'react-native';

import { Colors } from '@/ui/assets';

/** Parts the rows of a list. */
export const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.light_color },
});

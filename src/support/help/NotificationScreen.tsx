/*
 * Draws a fixed page for an empty list of notifications: a bar with a back button above a panel
 * with a picture and two texts. It reads nothing from the store and uses navigation only to go
 * back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * Only the top edge is inset, so the panel's colour reaches the bottom of the screen.
 */
export const NotificationScreen = ({ navigation }: ScreenProps<'NotificationScreen'>) => (
  <SafeAreaView edges={['top']} style={styles.page}>
    <WRow dial={4} style={styles.bar}>
      <WTouchable
        dial={5}
        onPress={navigation.goBack}
        accessibilityLabel="Back"
        style={styles.back}
      >
        {Images.LeftArrowPrimaryIcon}
      </WTouchable>
      <WText type="heading" accessibilityRole="header" color={Colors.primary}>
        Notifications : 0
      </WText>
    </WRow>
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <WView dial={5} style={styles.panel}>
        {Images.NotificationBellIcon}
        <WText type="title" center lines={0} color={Colors.primary}>
          No notifications yet!
        </WText>
        <WText type="body" center lines={0}>
          When you have notifications, you will see them here.
        </WText>
      </WView>
    </ScrollView>
  </SafeAreaView>
);

/**
 * `flexGrow` on both the content and the panel fills a tall screen, yet lets them grow past a
 * short one and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { minHeight: Utils.scaleSize(54) },
  back: { width: 48, height: 48 },
  content: { flexGrow: 1 },
  panel: {
    flexGrow: 1,
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(24),
    backgroundColor: Colors.lighterGray,
  },
});

/*
 * Shows the notice for a maintenance break and keeps asking whether the break is over. The effect
 * starts one repeated question when the page mounts, and what repeatOnline gives back becomes the
 * effect's clean-up. The page navigates nowhere itself: it dispatches the question, and the choice
 * of what fills the screen is made in chooseRoutes.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';

import { EnvironmentConfig } from '@/services/config';
import { repeatOnline } from '@/services/repeatOnline';
import { Utils } from '@/services/utils';
import { getDeviceMaintenanceFlag } from '@/session/DeviceActions';
import type { AppDispatch } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

/**
 * One value serves as the text of the link and as the address that the mail goes to, so the two
 * can't differ.
 */
const { support_email } = EnvironmentConfig;

/**
 * In milliseconds, so one minute.
 */
const ASK_EVERY = 60_000;

/** Stands in the place of all screens until the servers say that the work on them is done. */
export function UnderMaintenance() {
  const dispatch = useDispatch<AppDispatch>();
  useEffect(
    () => repeatOnline(ASK_EVERY, () => void dispatch(getDeviceMaintenanceFlag())),
    [dispatch],
  );
  // In a low window, the texts take more than their half, and the page scrolls.
  const minHeight = useWindowDimensions().height / 2;

  // The texts get at least half of the window, and the picture grows into what is left. In a
  // window 800 high, short texts get 400, and the picture fills the other 400.
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <WView dial={5} style={styles.picture}>
        {Images.UnderMaintenanceIcon}
      </WView>
      <WView style={[styles.texts, { minHeight }]}>
        <WText type="display" center lines={0} accessibilityRole="header" color={Colors.primary}>
          WE WILL BE BACK SHORTLY
        </WText>
        <WText type="label" center lines={0} style={styles.subtitle}>
          OUR SERVERS ARE CURRENTLY UNDER MAINTENANCE AND UPGRADE.
        </WText>
        <WText type="body" lines={0}>
          Please check our push notification messages for details.
        </WText>
        <WText type="body" lines={0} style={styles.contact}>
          {'Please send us an email on '}
          <WText
            type="label"
            lines={0}
            accessibilityRole="link"
            color={Colors.primary}
            style={styles.address}
            onPress={() => void Utils.sendEmail(support_email)}
          >
            {support_email}
          </WText>
          {' for any concerns'}
        </WText>
      </WView>
    </ScrollView>
  );
}

/**
 * Without flexGrow on the content, a ScrollView makes it only as high as its children, and the
 * picture has no spare room to grow into.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  picture: { flexGrow: 1 },
  texts: {
    paddingHorizontal: Utils.scaleSize(20),
    paddingVertical: Utils.scaleSize(10),
  },
  subtitle: { marginVertical: Utils.scaleSize(15) },
  contact: { marginVertical: Utils.scaleSize(20) },
  address: { textDecorationLine: 'underline' },
});

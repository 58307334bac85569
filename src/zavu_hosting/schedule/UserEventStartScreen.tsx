import { Image, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import { deviceSlice } from '@/state/slices';
import { AlertCross, DIMMED } from '@/ui/alerts';
import { Colors, Images } from '@/ui/assets';
import { MainButton, SideButton, WText, WView } from '@/ui/widgets';

const Invitation = () => (
  <WView flex dial={5} style={styles.page}>
    <WText type="display">Hi there!</WText>
    <WText type="heading" center lines={0}>
      Have something exciting to share?
    </WText>
    <Image source={Images.EntertainmentImage} resizeMode="contain" style={styles.picture} />
    <WText type="label" center lines={0}>
      Schedule events or Go Riri instantly only on{' '}
      <WText type="name" color={Colors.primary}>
        TOVI ZAVU !!
      </WText>
    </WText>
  </WView>
);

/** The way to an event of one's own: planned for later, or live at once. */
export function UserEventStartScreen({ navigation }: ScreenProps<'UserEventStartScreen'>) {
  const isGuest = useSelector(deviceSlice.read)[AppConstants.DEVICE_IS_LOGIN_SKIPPED];
  const leave = () => navigation.goBack();
  const open = (headerType: 'ScheduleEvent' | 'GoZavu') => () =>
    navigation.replace('ScheduleZavuEvent', { headerType });

  const choices = (
    <>
      <AlertCross onPress={leave} />
      <WView dial={5}>{Images.UserEventWhatsPlanIcon}</WView>
      <WText type="title" center lines={0} accessibilityRole="header">
        So what&apos;s the plan?
      </WText>
      <MainButton label="SCHEDULE AN EVENT" onPress={open('ScheduleEvent')} />
      <SideButton label="GO ZAVU NOW" onPress={open('GoZavu')} />
    </>
  );

  const notice = (
    <>
      <WView dial={5}>{Images.ErrorImageIcon}</WView>
      <WText type="title" center lines={0} accessibilityRole="header">
        YOU ARE NOT SIGNED IN!
      </WText>
      <WText type="label" center lines={0}>
        Kindly sign in to proceed
      </WText>
      <MainButton label="OK" onPress={leave} />
    </>
  );

  return (
    <WView flex backgroundColor={Colors.white}>
      <Invitation />
      <WView dial={5} style={styles.shade}>
        <WView style={styles.card}>{isGuest ? notice : choices}</WView>
      </WView>
    </WView>
  );
}

const styles = StyleSheet.create({
  page: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(16) },
  picture: { width: '90%', flexShrink: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: DIMMED },
  card: {
    width: '90%',
    gap: Utils.scaleSize(14),
    padding: Utils.scaleSize(20),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
});
